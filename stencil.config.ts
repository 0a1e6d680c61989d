import { globSync } from 'node:fs';
import { basename } from 'node:path';
import type { Config } from '@stencil/core';
import { angularComponents } from './components/build/angular.ts';
import { writeLook } from './components/build/look.ts';
import { stylesheets } from './components/build/stylesheets.ts';

/** The tags that the app's screens place: only these get an Angular component, which checks their properties. */
const placed = [
  'tw-bottom-navigation-bar',
  'tw-divider',
  'tw-link-with-icon',
  'tw-loader',
  'tw-notifications-box',
  'tw-primary-button',
  'tw-progress-bar',
  'tw-smart-menu',
  'tw-sticky-box',
  'tw-swiper',
];
const tags = globSync('components/*/*/*.tsx').map((file) => basename(file, '.tsx'));

export const config: Config = {
  namespace: 'tidewell',
  buildDist: true,
  sourceMap: false,
  srcDir: 'components',
  tsconfig: 'tsconfig.components.json',
  globalStyle: 'components/core/base.css',
  globalScript: 'components/core/start.ts',
  plugins: [stylesheets],
  extras: { enableImportInjection: true },
  outputTargets: [
    // Not emptied, so that the app's own watching build always finds it whole.
    { type: 'dist', dir: 'dist/library', esmLoaderPath: 'loader', empty: false },
    { type: 'custom', name: 'look', generator: () => writeLook('components', 'dist/library-look') },
    angularComponents(placed, tags),
  ],
};
