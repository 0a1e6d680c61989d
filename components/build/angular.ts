import { resolve } from 'node:path';
import type { OutputTargetCustom } from '@stencil/core/internal';
import { angularOutputTarget } from '@stencil/angular-output-target';

const proxies = resolve('dist/library-angular/proxies.ts');
const directives = resolve('dist/library-angular/directives.ts');

/** Angular components for these tags, as `DIRECTIVES` of "library/angular", which the app declares. */
export function angularComponents(tags: string[], all: string[]): OutputTargetCustom {
  const target = angularOutputTarget({
    componentCorePackage: 'library',
    outputType: 'component',
    directivesProxyFile: proxies,
    directivesArrayFile: directives,
    excludeComponents: all.filter((tag) => !tags.includes(tag)),
  });
  return {
    ...target,
    async generator(config, compiler, build, docs) {
      await target.generator(config, compiler, build, docs);
      // The generated code doesn't keep the app's TypeScript rules, and who declares a class must find it exported.
      await compiler.fs.writeFile(proxies, `// @ts-nocheck\n${await compiler.fs.readFile(proxies)}`);
      await compiler.fs.writeFile(
        directives,
        `export * from './proxies';\n${await compiler.fs.readFile(directives)}`,
      );
    },
  };
}
