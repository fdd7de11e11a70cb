/*
 * Tests the generated icon module in two ways: that it matches its drawings and that each exported
 * icon renders something. A table then checks which size an icon takes from its props.
 */
import { execFileSync } from 'node:child_process';
import { render } from '@testing-library/react-native';
import type { IconProps } from './icon';
import * as icons from './icons';

test('the module is up to date with the drawings', () => {
  // A non-zero exit code makes `execFileSync` throw, which fails the test.
  execFileSync('node', ['bin/gen-svg.mjs', '--check'], { stdio: 'pipe' });
});

test('every drawing can be read', () => {
  // Keeps the icons that render nothing, so that a failure lists their names.
  const unread = Object.entries(icons).filter(([, Icon]) => render(<Icon />).toJSON() === null);
  expect(unread.map(([name]) => name)).toEqual([]);
});

const { SvgIconSettingsLight: Gear, SvgIconVisibilityVisible: Eye } = icons;

test.each<[string, (props: IconProps) => React.ReactNode, IconProps, object]>([
  ['its own size', Gear, {}, { width: 18, height: 18 }],
  [
    'its own size, whatever the style says',
    Gear,
    { style: { width: 40, height: 40 } },
    { width: 18, height: 18 },
  ],
  ['its own size where the caller gives none', Gear, { width: undefined }, { width: 18, height: 18 }],
  ["the caller's size", Gear, { width: '100%', height: 30 }, { width: '100%', height: 30 }],
  ['the size of its parent where it has none', Eye, {}, { width: '100%', height: '100%' }],
])('an icon takes %s', (_, Icon, props, size) => {
  expect(render(<Icon {...props} testID="icon" />).getByTestId('icon')).toHaveStyle(size);
});
