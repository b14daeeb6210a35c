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

/** Cut off, the universal time is yesterday's day for the first hours after midnight. */
const noUniversalDay = {
  selector: 'MemberExpression > CallExpression.object[callee.property.name="toISOString"]',
  message: 'Days are in local time: use toDay of @/core/dates/day.',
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
      noUniversalDay,
      ...Object.entries(ownModules).map(([name, path]) => ({
        selector: `ImportDeclaration[source.value="react-native"] > ImportSpecifier[imported.name="${name}"]`,
        message: `Use ${path} instead.`,
      })),
    ],
  },
};

/**
 * React's compiler passes over a component that holds what it can't read yet, and this then draws all
 * below it anew each time.
 */
const compiledRule = {
  files: ['src/**'],
  rules: { 'react-hooks/todo': 'error', 'react-hooks/invariant': 'error' },
};

/** What isn't waited for may still be under way when its outcome is used, and its failure reaches nobody. */
const awaitedRule = {
  files: ['**/*.ts', '**/*.tsx'],
  languageOptions: { parserOptions: { projectService: true } },
  rules: { '@typescript-eslint/no-floating-promises': 'error' },
};

module.exports = defineConfig([
  { ignores: ['dist/**', 'build/**', 'android/**', 'ios/**', 'src/assets/**', 'test-results/**'] },
  expo,
  { rules: { 'no-restricted-syntax': ['error', noUniversalDay] } },
  ...layerRules,
  ownModuleRule,
  compiledRule,
  awaitedRule,
]);
