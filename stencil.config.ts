import type { Config } from '@stencil/core';
import { angularOutputTarget } from '@stencil/angular-output-target';

/** Library stylesheets count lengths on a root font of 10 px; the page keeps the browser's own 16 px. */
const remFromTen = {
  name: 'rem-from-ten',
  pluginType: 'css',
  transform: (css: string, id: string) =>
    id.endsWith('.css')
      ? css.replace(
          /(?<![\w-])(-?\d*\.?\d+)rem\b/g,
          (_, length: string) => `${+(+length * 0.625).toFixed(5)}rem`,
        )
      : null,
};

export const config: Config = {
  namespace: 'tidewell',
  srcDir: 'components',
  tsconfig: 'tsconfig.library.json',
  globalStyle: 'components/core/base.css',
  plugins: [remFromTen],
  extras: { enableImportInjection: true },
  outputTargets: [
    { type: 'dist', dir: 'dist/library', esmLoaderPath: 'loader' },
    angularOutputTarget({
      componentCorePackage: 'library',
      outputType: 'component',
      directivesProxyFile: 'dist/library-angular/proxies.ts',
      directivesArrayFile: 'dist/library-angular/directives.ts',
    }),
  ],
};
