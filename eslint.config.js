const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

/** The layers from above to below; each may use only those below it. */
const layers = ['app', 'features', 'components', 'core', 'platform'];

const layerRules = layers.slice(1).map((layer, index) => ({
  files: [`src/${layer}/**`],
  ignores: ['**/*.test.*', '**/testing/**'],
  rules: {
    'no-restricted-imports': [
      'error',
      {
        patterns: [
          {
            // `core` holds the one store, so it alone knows what the features' slices hold.
            regex: `^@/(${layers.slice(0, index + 1).join('|')})/${layer === 'core' ? '(?!\\w+/store$)' : ''}`,
            message: `src/${layer} stands beneath it: see ARCHITECTURE.md.`,
          },
        ],
      },
    ],
  },
}));

/** What the app has a module of its own for, which does more than React Native's. */
const ownModules = {
  Modal: '@/components/overlay/AppWindow',
  BackHandler: '@/platform/backButton',
};

const ownModuleRule = {
  files: ['src/**'],
  ignores: [
    '**/*.test.*',
    ...Object.values(ownModules).map((path) => `${path.replace('@', 'src')}*`),
  ],
  rules: {
    'no-restricted-syntax': [
      'error',
      ...Object.entries(ownModules).map(([name, path]) => ({
        selector: `ImportDeclaration[source.value="react-native"] > ImportSpecifier[imported.name="${name}"]`,
        message: `Use ${path} instead.`,
      })),
    ],
  },
};

module.exports = defineConfig([
  { ignores: ['dist/**', 'build/**', 'android/**', 'ios/**', 'src/assets/**', 'test-results/**'] },
  expo,
  ...layerRules,
  ownModuleRule,
]);
