import { dirname, relative, resolve } from 'node:path';
import angular from 'angular-eslint';
import tseslint from 'typescript-eslint';

/**
 * What each folder of the app may import, besides itself; `library` is what the component library offers. Routes name
 * other screens only to load them later.
 */
const mayImport = {
  device: [],
  framework: ['device', 'package.json'],
  http: ['device', 'framework'],
  services: ['http', 'device', 'framework', 'library'],
  guards: ['services', 'http', 'device', 'framework', 'library'],
  shared: ['services', 'http', 'device', 'framework', 'library'],
  pages: ['shared', 'services', 'http', 'device', 'framework', 'guards', 'library'],
};

/** Names the folder that decides who may import a file: `pages/login`, `services`, `components`, … */
function layer(file) {
  const [top, folder, screen] = relative(import.meta.dirname, file).split(/[\\/]/);
  if (top !== 'app') return top;
  return folder === 'pages' ? `pages/${screen}` : folder;
}

const oneWay = {
  create(context) {
    const from = layer(context.filename);
    const check = (node) => {
      const [, isRelative, library] = /^(\.)|^(library)\b/.exec(node.source?.value) ?? [];
      if (!isRelative && !library) return;
      const to = library ?? layer(resolve(dirname(context.filename), node.source.value));
      const allowed = mayImport[from.split('/')[0]];
      if (allowed && to !== from && !allowed.includes(to))
        context.report({ node, message: `${from} must not import from ${to}.` });
      if (from === 'components' && to !== from)
        context.report({ node, message: 'The library knows nothing of the app.' });
    };
    return {
      ImportDeclaration: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
};

export default tseslint.config(
  { ignores: ['dist', '.angular', '.stencil', 'android', 'ios', 'components/components.d.ts'] },
  {
    files: ['**/*.ts', '**/*.tsx'],
    extends: [tseslint.configs.recommended],
    plugins: { house: { rules: { 'one-way': oneWay } } },
    rules: {
      'house/one-way': 'error',
      '@typescript-eslint/no-unused-expressions': ['error', { allowShortCircuit: true }],
    },
  },
  {
    files: ['app/**/*.ts'],
    ignores: ['app/device/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: '@angular/core',
              importNames: ['resource'],
              message:
                'Its code would come with the first screen, a fifth of a second later on a slow phone.',
            },
          ],
          patterns: [
            {
              group: ['@capacitor*', '@capacitor*/*', '@aparajita/*', '@capgo/*', '@capawesome/*'],
              message: 'Only device/ touches a device plugin.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['app/**/*.ts'],
    extends: [angular.configs.tsRecommended],
    processor: angular.processInlineTemplates,
    rules: { '@angular-eslint/prefer-on-push-component-change-detection': 'off' },
  },
  // The root component is declared in the root module; every screen is standalone.
  { files: ['app/app.component.ts'], rules: { '@angular-eslint/prefer-standalone': 'off' } },
  {
    files: ['app/**/*.html'],
    extends: [angular.configs.templateRecommended, angular.configs.templateAccessibility],
  },
  {
    files: ['components/**/*.tsx'],
    rules: { '@typescript-eslint/no-unused-vars': ['error', { varsIgnorePattern: '^(h|Fragment)$' }] },
  },
);
