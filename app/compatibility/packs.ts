type Pack = () => Promise<unknown>;

/** The loaders of what the running web view lacks, in the order in which they are started. */
export function missingPacks(view: Window): Pack[] {
  const web = view as Window & typeof globalThis;
  return [
    { present: hasCustomElements, load: () => import('./custom-elements') },
    { present: hasLanguageFeatures, load: () => import('./language-features') },
    { present: hasCssVariables, load: () => import('./css-variables') },
  ]
    .filter(({ present }) => !present(web))
    .map(({ load }) => load);
}

type Web = Window & typeof globalThis;

function hasCustomElements(web: Web): boolean {
  const element = web.Element?.prototype;
  return (
    !!web.customElements &&
    (!element || ['closest', 'matches', 'remove'].every((operation) => operation in element))
  );
}

function hasLanguageFeatures(web: Web): boolean {
  return (
    typeof web.Object.assign === 'function' &&
    !!web.Object.entries &&
    !!web.Array.prototype.find &&
    !!web.Array.prototype.includes &&
    !!web.String.prototype.startsWith &&
    !!web.String.prototype.endsWith &&
    (!web.NodeList || !!web.NodeList.prototype.forEach) &&
    !!web.fetch &&
    resolvesUrls(web) &&
    typeof web.WeakMap !== 'undefined'
  );
}

/** Some old web views lose the escape of a path that is set on a resolved URL. */
function resolvesUrls(web: Web): boolean {
  try {
    const url = new web.URL('b', 'http://a');
    url.pathname = 'c%20d';
    return url.href === 'http://a/c%20d' && !!url.searchParams;
  } catch {
    return false;
  }
}

function hasCssVariables(web: Web): boolean {
  return !!web.CSS?.supports?.('color', 'var(--c)');
}
