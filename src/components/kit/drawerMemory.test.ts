import { drawerMemory } from './drawerMemory';

// The positions at which the finger starts and ends each drag, in a window 800 high.
test.each([
  ['a pull past two fifths of the window opens', [60, 330], true],
  ['a pull to two fifths does not', [60, 320], false],
  ['an open drawer pushed up 175 stays open', [60, 700, 590, 415], true],
  ['pushed up further it closes', [60, 700, 590, 414], false],
])('%s', (_, positions, opens) => {
  const restsOpen = drawerMemory({ closed: 120, open: 800 });
  expect(positions.map(restsOpen).at(-1)).toBe(opens);
});
