// Makes src/core/icons/icons.ts from the drawings beside it. Run it after changing a drawing;
// with --check it changes nothing and fails when the module is out of date.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';

const drawings = new URL('../src/core/icons/drawings/', import.meta.url);
const module = new URL('../src/core/icons/icons.ts', import.meta.url);

// Each of these pictures has two names. The screens use at most one of them.
const secondNames = {
  DeviceLight: 'DeviceLightCopy',
  PremiseHomeLight: 'NavigatorHomeLight',
  VectorDark: 'BottomSheetBigCheck',
};

const files = readdirSync(drawings)
  .filter((file) => file.endsWith('.svg'))
  .sort();

const text = [
  '// Made by `node bin/gen-svg.mjs` from the files in drawings/. Change those, not this.',
  "import { icon } from './icon';",
  '',
  ...files.map((file) => {
    const drawing = readFileSync(new URL(file, drawings), 'utf8').trim();
    return `export const SvgIcon${file.slice(0, -4)} = icon(${JSON.stringify(drawing)});`;
  }),
  ...Object.entries(secondNames).map(([name, first]) => `export const SvgIcon${name} = SvgIcon${first};`),
  '',
].join('\n');

if (!process.argv.includes('--check')) {
  writeFileSync(module, text);
} else if (readFileSync(module, 'utf8') !== text) {
  console.error('src/core/icons/icons.ts is out of date: run `node bin/gen-svg.mjs`.');
  process.exit(1);
}
