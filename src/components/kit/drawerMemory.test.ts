import { drawerMemory } from './drawerMemory';

// The positions at which the finger starts and ends each drag, in a window 800 high.
test.each([
  ['a closed drawer pulled down past two fifths of the window opens', [60, 330], true],
  ['a closed drawer pulled down to two fifths closes again', [60, 320], false],
  ['an open drawer pushed up by 175 stays open', [60, 700, 590, 415], true],
  ['an open drawer pushed up further closes', [60, 700, 590, 414], false],
])('%s', (_, positions, opens) => {
  const restsOpen = drawerMemory({ closed: 120, open: 800 });
  expect(positions.map(restsOpen).at(-1)).toBe(opens);
});
