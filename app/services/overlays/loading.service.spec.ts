import { LoadingService } from './loading.service';
import type { Loader } from './loading.service';

const soon = () => new Promise((resolve) => setTimeout(resolve));

/** A loader whose tag may be defined after it is placed. */
function place(tag: string) {
  const loader = document.createElement(tag) as Loader;
  const define = () => {
    let isShown = false;
    customElements.define(
      tag,
      class extends HTMLElement {
        create = async () => void (isShown = true);
        dismiss = async () => void (isShown = false);
        get isShown() {
          return isShown;
        }
      },
    );
    customElements.upgrade(loader);
  };
  const service = new LoadingService();
  service.registerGlobalLoader(loader);
  const isShown = async () => {
    await soon();
    return (loader as Loader & { isShown?: boolean }).isShown ?? false;
  };
  return { service, define, isShown };
}

it('the loader stays until the last user is done, and spare hides do no harm', async () => {
  const { service, define, isShown } = place('loader-counted');
  define();
  service.show();
  service.show();
  service.hide();
  expect(await isShown()).toBe(true);
  service.hide();
  service.hide();
  expect(await isShown()).toBe(false);
  service.show();
  expect(await isShown()).toBe(true);
  service.show();
  service.reset();
  expect(await isShown()).toBe(false);
});

it.each([
  ['still pending', 'loader-late', 1, true],
  ['already done', 'loader-too-late', 2, false],
])('what is %s when the library arrives decides', async (_, tag, hides, expected) => {
  const { service, define, isShown } = place(tag);
  service.show();
  service.show();
  for (let i = 0; i < hides; i++) service.hide();
  define();
  expect(await isShown()).toBe(expected);
});

it('without a registered loader each caller is told', () => {
  expect(() => new LoadingService().hide()).toThrow(/registerGlobalLoader\(\).*hide\(\) function/);
});
