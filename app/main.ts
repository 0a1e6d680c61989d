import { enableProdMode } from '@angular/core';
import { platformBrowser } from '@angular/platform-browser';
import { AppModule } from './app.module';
import { missingPacks } from './compatibility/packs';
import { environment } from './framework/environment';

if (environment.production) enableProdMode();

platformBrowser()
  .bootstrapModule(AppModule)
  .catch((error) => console.error(error));

// The library's tags are defined beside the boot; screens that are drawn before are upgraded then.
void Promise.all(missingPacks(window).map((load) => load()))
  .then(() => import('library/loader'))
  .then(({ defineCustomElements }) => defineCustomElements(window));
