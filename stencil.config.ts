import { rmSync } from 'node:fs';
import type { Config } from '@stencil/core';
import { angularComponents } from './components/build/angular.ts';
import { writeLook } from './components/build/look.ts';
import { stylesheets } from './components/build/stylesheets.ts';

// Generated, and needless to the compiler: one that is out of date would only fail its build.
rmSync('components/components.d.ts', { force: true });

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
    // Not emptied, so that the app's own watching build always finds it whole.
    { type: 'dist', dir: 'dist/library', esmLoaderPath: 'loader', empty: false },
    { type: 'custom', name: 'look', generator: () => writeLook('components', 'dist/library-look') },
    angularComponents('app/**/*.{html,ts}'),
  ],
};
