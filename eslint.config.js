const expo = require('eslint-config-expo/flat');

// Who may import whom: screens -> components -> core -> platform and texts.
// core/navigation and the files that stand directly in core draw with the components, and so aren't listed here.
const never = (folder, ...targets) => ({
  files: [`src/${folder}/**`],
  rules: {
    'no-restricted-imports': [
      'error',
      {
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
  never('platform', 'texts', 'core', 'components', 'screens'),
  never('texts', 'core', 'components', 'screens'),
  never('core/backend', 'components', 'screens'),
  never('core/session', 'components', 'screens'),
  never('core/reporting', 'components', 'screens'),
  never('core/sizes', 'components', 'screens'),
  never('components', 'screens'),
];
