import { rmSync } from 'node:fs';
import type { Config } from '@stencil/core';
import { angularComponents } from './components/build/angular.ts';
import { writeLook } from './components/build/look.ts';
import { stylesheets } from './components/build/stylesheets.ts';

// Generated, and needless to the compiler: one that is out of date would only fail its build.
rmSync('components/components.d.ts', { force: true });

/** Pages rely on the names of the events, and nobody publishes the package: advice on them would hide what matters. */
function withoutAdvice({ logger }: Config): void {
  const print = logger!.printDiagnostics;
  logger!.printDiagnostics = (found, folder) =>
    print(
      found.filter(
        ({ level, messageText }) => level === 'error' || !/@Event|event name|package\.json/.test(messageText),
      ),
      folder,
    );
}

export const config: Config = {
  namespace: 'tidewell',
  buildDist: true,
  sourceMap: false,
  srcDir: 'components',
  tsconfig: 'tsconfig.components.json',
  globalStyle: 'components/core/base.css',
  globalScript: 'components/core/start.ts',
  plugins: [stylesheets],
  // Larger than the whole library: a page that shows diagrams names its file in an import map.
  rollupConfig: { inputOptions: { external: ['mermaid'] } },
  extras: { enableImportInjection: true },
  outputTargets: [
    // Not emptied while somebody develops, so that the app's own watching build always finds it whole.
    { type: 'dist', dir: 'dist/library', esmLoaderPath: 'loader', empty: !process.argv.includes('--watch') },
    {
      type: 'custom',
      name: 'look',
      validate: withoutAdvice,
      generator: () => writeLook('components', 'dist/library-look'),
    },
    angularComponents('app/**/*.{html,ts}'),
  ],
};
