import { platformBrowser } from '@angular/platform-browser';
import { defer, firstValueFrom, retry } from 'rxjs';
import { AppModule } from './app.module';
import { missingPacks } from './compatibility/packs';
import { FirstScreen } from './framework/first-screen';
import { whenIdle } from './framework/when-idle';

const packs = Promise.all(missingPacks(window).map((load) => load()));

platformBrowser()
  .bootstrapModule(AppModule)
  .then(({ injector }) => injector.get(FirstScreen).drawn)
  .then(whenIdle)
  .then(() => packs)
  .then(defineTags)
  .catch((error) => console.error(error));

/** First the library's tags that the screens place, then the others, a few whenever the phone has nothing else to do. */
async function defineTags(): Promise<void> {
  const load = defer(() => Promise.all([import('library/loader'), import('library/tags')]));
  // No screen is whole without them: a network that is gone is waited for.
  const [{ defineCustomElements }, { otherTags, otherThemes }] = await firstValueFrom(
    load.pipe(retry({ delay: 1000 })),
  );
  await defineCustomElements(window, { exclude: otherTags });
  // Before the app's styles, which may change them.
  document.head.prepend(Object.assign(document.createElement('style'), { textContent: otherThemes }));
  const few = 20;
  for (let defined = 0; defined < otherTags.length; defined += few) {
    await whenIdle();
    await defineCustomElements(window, { exclude: otherTags.slice(defined + few) });
  }
}
