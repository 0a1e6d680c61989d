import { globSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import type { OutputTargetCustom } from '@stencil/core/internal';
import { angularOutputTarget } from '@stencil/angular-output-target';
import { themesOf } from './look.ts';

const proxies = resolve('dist/library-angular/proxies.ts');
const directives = resolve('dist/library-angular/directives.ts');
const tags = resolve('dist/library-angular/tags.ts');
const themes = resolve('dist/library-angular/themes.css');

/**
 * Angular components, as `DIRECTIVES` of "library/angular", for the tags that these templates place; they check the
 * tags' properties. While somebody develops, every tag has one, since a template may place another at any time.
 * `otherTags` of "library/tags" names the tags that can wait, since no template needs them, and `otherThemes` is what they
 * need from the document; "themes.css" has it for the rest.
 */
export function angularComponents(templates: string): OutputTargetCustom {
  const target = angularOutputTarget({
    componentCorePackage: 'library',
    outputType: 'component',
    inlineProperties: true,
    directivesProxyFile: proxies,
    directivesArrayFile: directives,
  });
  return {
    ...target,
    async generator(config, compiler, build, docs) {
      const placed = globSync(templates).flatMap((file) =>
        readFileSync(file, 'utf8').match(/(?<=<)tw-[\w-]+/g),
      );
      const components = build.components.filter(({ tagName }) => config.devMode || placed.includes(tagName));
      await target.generator(
        config,
        compiler,
        Object.create(build, { components: { value: components } }),
        docs,
      );
      // The generated code doesn't keep the app's TypeScript rules, and who declares a class must find it exported.
      await compiler.fs.writeFile(proxies, `// @ts-nocheck\n${await compiler.fs.readFile(proxies)}`);
      await compiler.fs.writeFile(
        directives,
        `export * from './proxies';\n${await compiler.fs.readFile(directives)}`,
      );

      const others = build.components
        .filter(({ tagName, dependents }) => ![tagName, ...dependents].some((tag) => placed.includes(tag)))
        .map(({ tagName }) => tagName);
      const otherThemes = await themesOf('components', (tag) => others.includes(tag));
      await compiler.fs.writeFile(
        tags,
        `export const otherTags: string[] = ${JSON.stringify(others)};
export const otherThemes = ${JSON.stringify(otherThemes)};\n`,
      );
      await compiler.fs.writeFile(themes, await themesOf('components', (tag) => !others.includes(tag)));
    },
  };
}
