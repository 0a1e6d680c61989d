import { enableProdMode } from '@angular/core';
import { platformBrowser } from '@angular/platform-browser';
import { GuardsCheckStart, Router } from '@angular/router';
import { filter, firstValueFrom } from 'rxjs';
import { AppModule } from './app.module';
import { missingPacks } from './compatibility/packs';
import { environment } from './framework/environment';
import { whenIdle } from './framework/when-idle';

if (environment.production) enableProdMode();

const packs = Promise.all(missingPacks(window).map((load) => load()));

platformBrowser()
  .bootstrapModule(AppModule)
  .then(({ injector }) => whenFirstScreenIsDrawn(injector.get(Router)))
  .then(() => packs)
  .then(() => import('library/loader'))
  .then(({ defineCustomElements }) => defineCustomElements(window))
  .catch((error) => console.error(error));

/**
 * The library defines some 200 tags at once. The sign-in form needs none, and its user shouldn't wait for them; a
 * screen whose guard asks the back end shows the library's loader meanwhile.
 */
async function whenFirstScreenIsDrawn(router: Router): Promise<void> {
  if (!router.navigated)
    await firstValueFrom(router.events.pipe(filter((event) => event instanceof GuardsCheckStart)));
  await whenIdle();
}
