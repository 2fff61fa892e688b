import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript';
import importX from 'eslint-plugin-import-x';
import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

/** From the roof to the ground: a folder imports from those after it, never from those before. */
const layers = ['app', 'features', 'domain', 'ui', 'state', 'api', 'core', 'platform'];
const zones = layers.flatMap((layer, floor) => {
  const above = [...layers.slice(0, floor), 'standin', 'e2e'];
  return above.map((from) => ({ target: `./${layer}`, from: `./${from}`, message: `${layer}/ stands below ${from}/.` }));
});

export default tseslint.config(
  { ignores: ['node_modules', 'dist', 'android', 'ios', '.expo', '.cache'] },
  ...tseslint.configs.recommended,
  reactHooks.configs.flat['recommended-latest'],
  {
    plugins: { 'import-x': importX },
    settings: { 'import-x/resolver-next': [createTypeScriptImportResolver()] },
    rules: {
      'import-x/no-restricted-paths': ['error', { zones }],
      'import-x/no-cycle': ['error', { maxDepth: 3 }],
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      '@typescript-eslint/no-require-imports': 'off',
      'no-console': ['error', { allow: ['warn', 'error'] }],
    },
  },
  {
    files: ['app/**', 'features/**'],
    ignores: ['**/*.test.*'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'react-native',
              importNames: ['Alert', 'BackHandler', 'Modal', 'RefreshControl', 'TextInput', 'ToastAndroid'],
              allowTypeImports: true,
              message: 'Browsers lack it, or the app has its own: see ui/ and platform/.',
            },
          ],
        },
      ],
    },
  },
  { files: ['**/*.{js,cjs,mjs}', 'standin/**', 'e2e/**'], rules: { 'no-console': 'off' } },
);
