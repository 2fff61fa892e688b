/*
 * Turns the folder structure into lint rules, and keeps out of the app's code what phones cannot
 * run. The lists at the top are data: layers and feature folders become zones of forbidden
 * imports, and missing functions become restricted names. The exported configuration then applies
 * them block by block. Where several blocks fit a file, the later one wins, so the order matters.
 */
import { readdirSync } from 'node:fs';
import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript';
import importX from 'eslint-plugin-import-x';
import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

/** From the roof to the ground: a folder imports from those after it, never from those before. */
const layers = ['app', 'features', 'domain', 'ui', 'state', 'api', 'core', 'platform'];
const floors = layers.flatMap((layer, floor) => {
  const above = [...layers.slice(0, floor), 'standin', 'e2e'];
  return above.map((from) => ({
    target: `./${layer}`,
    from: `./${from}`,
    message: `${layer}/ stands below ${from}/.`,
  }));
});
/**
 * The folders are read whenever the configuration loads, so a new feature gets its wall without an
 * entry here. `except` is relative to `from` and lets a feature import its own files.
 */
const walls = readdirSync(new URL('features', import.meta.url)).map((feature) => ({
  target: `./features/${feature}`,
  from: './features',
  except: [`./${feature}`],
  message: 'No feature imports another: open its scene by key, or move what both need to domain/.',
}));
/**
 * By the order of the layers alone, `ui` could import both, as they come after it.
 */
const kit = {
  target: './ui',
  from: ['./api', './state'],
  message: 'The kit knows no business: this belongs in domain/.',
};

const appCode = layers.map((layer) => `${layer}/**/*.{ts,tsx}`);
const tests = ['**/*.test.*'];

/** The type check accepts these, and the browser has them; the phones' engine does not. */
const notOnPhones = "The phones' engine lacks it.";
/**
 * A property alone is reported on any object, as in `list.toSorted()`; with an object, only on
 * that one. `Intl` works the other way round: what is not listed is reported.
 */
const missingMembers = [
  { property: 'toSorted' },
  { object: 'Object', property: 'groupBy' },
  { object: 'Map', property: 'groupBy' },
  { object: 'Array', property: 'fromAsync' },
  { object: 'globalThis', property: 'crypto' },
  { object: 'Intl', allowProperties: ['Collator', 'NumberFormat', 'DateTimeFormat'] },
].map((member) => ({ ...member, message: notOnPhones }));
/**
 * Catches `map.values().filter(f)`, where a method is called on the iterator itself.
 * `[...map.values()].filter(f)` passes, and so does `Object.keys(x).map(f)`, because `Object.keys`
 * gives a real list.
 */
const iteratorHelpers = {
  selector:
    'MemberExpression[property.name=/^(map|filter|take|drop|flatMap|reduce|toArray|forEach|some|every|find)$/]' +
    ' > CallExpression.object[callee.property.name=/^(keys|values|entries|matchAll)$/][callee.object.name!="Object"]',
  message: `${notOnPhones} Spread the iterator into a list first.`,
};
/** In a style; `fontWeight` itself is told the weight as an argument. */
const thinOnAndroid = {
  selector: 'Property[key.name="fontWeight"][value.value="600"]',
  message: "Android draws it like 400: take fontWeight('600') of ui/theme.",
};

export default tseslint.config(
  { ignores: ['node_modules', 'dist', 'android', 'ios', '.expo', '.cache'] },
  ...tseslint.configs.recommended,
  reactHooks.configs.flat['recommended-latest'],
  {
    plugins: { 'import-x': importX },
    settings: { 'import-x/resolver-next': [createTypeScriptImportResolver()] },
    rules: {
      'import-x/no-restricted-paths': ['error', { zones: [...floors, ...walls, kit] }],
      'import-x/no-cycle': ['error', { maxDepth: 3 }],
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      '@typescript-eslint/no-require-imports': 'off',
      'no-console': ['error', { allow: ['warn', 'error'] }],
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: import.meta.dirname } },
    rules: { '@typescript-eslint/no-floating-promises': 'error' },
  },
  {
    files: appCode,
    ignores: tests,
    // What React Compiler cannot translate it leaves as it is, without a word, and the screen is drawn too often.
    rules: { 'react-hooks/todo': 'error', 'react-hooks/invariant': 'error', 'react-hooks/rule-suppression': 'error' },
  },
  {
    files: appCode,
    ignores: [...tests, '**/*.web.*'],
    rules: {
      'no-restricted-properties': ['error', ...missingMembers],
      'no-restricted-globals': ['error', ...['crypto', 'Iterator'].map((name) => ({ name, message: notOnPhones }))],
      'no-restricted-syntax': ['error', iteratorHelpers, thinOnAndroid],
    },
  },
  {
    files: ['app/**', 'features/**', 'domain/**'],
    ignores: tests,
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
