const expo = require('eslint-config-expo/flat');

// The kit's versions take their words as `text` and bring the behaviour that all pages share.
const kitHas = {
  name: 'react-native',
  importNames: ['Text', 'TextInput', 'Button'],
  message: 'Take it from @/components/kit/kit.',
};

// Imports go down only: frame -> screens -> components -> core -> platform and texts.
const never = (folder, targets, paths = []) => ({
  files: [`src/${folder}/**`],
  rules: {
    'no-restricted-imports': [
      'error',
      {
        paths,
        patterns: targets.map((target) => ({
          group: [`@/${target}/**`],
          message: `${folder} must not import from ${target}.`,
        })),
      },
    ],
  },
});

module.exports = [
  ...expo,
  { ignores: ['dist/**', 'dist-*/**', 'android/**', 'ios/**', 'src/core/icons/icons.ts'] },
  // Playwright requires a destructuring pattern as a fixture's first parameter, even an empty one.
  { files: ['tests/**'], rules: { 'no-empty-pattern': 'off' } },
  { files: ['src/**'], rules: { 'import/no-cycle': 'error' } },
  never('platform', ['texts', 'core', 'components', 'screens', 'frame']),
  never('texts', ['core', 'components', 'screens', 'frame']),
  never('core', ['components', 'screens', 'frame']),
  never('components', ['screens', 'frame'], [kitHas]),
  never('components/kit', ['screens', 'frame']),
  never('screens', ['frame'], [kitHas]),
  never('frame', [], [kitHas]),
];
