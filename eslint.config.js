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

/** The folders of `services/`, each of which may import those before it; `rules` are the files beside them. */
const subjects = [
  'rules',
  'phone',
  'session',
  'overlays',
  'screens',
  'links',
  'documents',
  'notifications',
  'tasks',
  'clients',
].map((subject) => `services/${subject}`);
subjects.forEach((subject, at) => (mayImport[subject] = [...mayImport.services, ...subjects.slice(0, at)]));

/** Names the folder that decides who may import a file: `pages/login`, `services/tasks`, `components`, … */
function layer(file) {
  const [top, folder, part] = relative(import.meta.dirname, file).split(/[\\/]/);
  if (top !== 'app') return top;
  if (folder === 'pages') return `pages/${part}`;
  if (folder !== 'services') return folder;
  return subjects.find((subject) => subject === `services/${part}`) ?? 'services/rules';
}

const oneWay = {
  create(context) {
    const from = layer(context.filename);
    const check = (node) => {
      const [, isRelative, library] = /^(\.)|^(library)\b/.exec(node.source?.value) ?? [];
      if (!isRelative && !library) return;
      const to = library ?? layer(resolve(dirname(context.filename), node.source.value));
      const allowed = mayImport[from] ?? mayImport[from.split('/')[0]];
      if (allowed && to !== from && !allowed.some((folder) => `${to}/`.startsWith(`${folder}/`)))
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
    languageOptions: { parserOptions: { projectService: true } },
    rules: {
      'house/one-way': 'error',
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-misused-promises': ['error', { checksVoidReturn: false }],
      '@typescript-eslint/no-unnecessary-type-assertion': 'error',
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
    rules: {
      '@angular-eslint/prefer-on-push-component-change-detection': ['error', { allowExplicitOnPush: false }],
    },
  },
  // The root component is declared in the root module; every screen is standalone.
  { files: ['app/app.component.ts'], rules: { '@angular-eslint/prefer-standalone': 'off' } },
  {
    files: ['app/**/*.html'],
    extends: [angular.configs.templateRecommended, angular.configs.templateAccessibility],
  },
  {
    files: ['components/**/*.tsx'],
    rules: {
      '@typescript-eslint/no-unused-vars': ['error', { varsIgnorePattern: '^(h|Fragment)$' }],
      // Stencil checks them with an older TypeScript, which needs more of them.
      '@typescript-eslint/no-unnecessary-type-assertion': 'off',
    },
  },
);
