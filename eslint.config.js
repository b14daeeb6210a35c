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

module.exports = defineConfig([
  { ignores: ['dist/**', 'build/**', 'android/**', 'ios/**', 'src/assets/**', 'test-results/**'] },
  expo,
  ...layerRules,
]);
