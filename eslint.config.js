const expo = require('eslint-config-expo/flat');

// The kit's own take `text`, and bring what all pages have in common.
const kitHas = {
  name: 'react-native',
  importNames: ['Text', 'TextInput', 'Button'],
  message: 'Take it from @/components/kit/kit.',
};

// Who may import whom: frame -> screens -> components -> core -> platform and texts.
const never = (folder, targets, paths = []) => ({
  files: [`src/${folder}/**`],
  rules: {
    'no-restricted-imports': [
      'error',
      {
        paths,
        patterns: targets.map((target) => ({
          group: [`@/${target}/**`],
          message: `${folder} stands below ${target}.`,
        })),
      },
    ],
  },
});

module.exports = [
  ...expo,
  { ignores: ['dist/**', 'dist-*/**', 'android/**', 'ios/**', 'src/core/icons/icons.ts'] },
  // A test's fixtures name what they need by a pattern, also when that is nothing.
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
