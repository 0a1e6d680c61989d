import { existsSync, globSync, readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';

export type Platform = 'android' | 'ios';

const read = (path: string): string => readFileSync(`node_modules/${path}`, 'utf8');
const dependencies = Object.keys(
  (JSON.parse(readFileSync('package.json', 'utf8')) as { dependencies: object }).dependencies,
);

/** How native code declares a plugin's name (its first group that is found) and each of its methods. */
const declarations = {
  android: {
    name: /@CapacitorPlugin(?:\(\s*name = "(\w+)")?[^]*?\bclass (\w+)/,
    method: /@PluginMethod(?:\(.*\))?\s[^]*?(?:void|fun) (\w+)/g,
  },
  ios: {
    name: /jsName = "(\w+)"|CAP_PLUGIN\(\w+, "(\w+)"/,
    method:
      /(?:(?:CAPPluginMethod|\.init)\(name: "|CAP_PLUGIN_METHOD\(|\.init\((?:selector: )?#selector\()(\w+)/g,
  },
};

/** The methods of the installed plugins, as their native code declares them. */
function methodsOf(platform: Platform): Record<string, string[]> {
  const { name, method } = declarations[platform];
  const files = globSync([
    `node_modules/{${dependencies.join()}}/${platform}/**/*.{java,kt,swift,m}`,
    `node_modules/@capacitor/${platform}/**/{plugin,Plugins}/*.{java,swift}`,
  ]);
  return Object.fromEntries(
    files.flatMap((file) => {
      const source = readFileSync(file, 'utf8');
      const [, ...names] = name.exec(source) ?? [];
      const plugin = names.find(Boolean);
      return plugin ? [[plugin, [...source.matchAll(method)].map(([, own]) => own)]] : [];
    }),
  );
}

/** The scripts of Cordova's plugins, under the names that they ask for each other by. */
function cordovaPlugins(platform: Platform): string {
  const modules = dependencies
    .filter((plugin) => existsSync(`node_modules/${plugin}/plugin.xml`))
    .flatMap((plugin) => {
      const [, own] = read(`${plugin}/plugin.xml`).split(`<platform name="${platform}">`);
      const scripts = /<js-module src="(.+)" name="(.+)">\s*<clobbers target="(.+)" \/>/g;
      return [...own.split('</platform>')[0].matchAll(scripts)].map(([, file, name, place]) => ({
        entry: { id: `${plugin}.${name}`, file, pluginId: plugin, clobbers: [place] },
        code: read(`${plugin}/${file}`),
      }));
    });
  const define = (id: string, code: string) =>
    `cordova.define('${id}', function (require, exports, module) {\n${code}\n});`;
  return [
    define('cordova/plugin_list', `module.exports = ${JSON.stringify(modules.map(({ entry }) => entry))};`),
    ...modules.map(({ entry, code }) => define(entry.id, code)),
  ].join('\n');
}

/** Where the page finds native code. Each call goes out as a text; its answer comes back to the bridge. */
const entrances = {
  android: 'window.androidBridge = { postMessage: send };',
  ios: 'window.webkit = { messageHandlers: { bridge: { postMessage: (call) => send(JSON.stringify(call)) } } };',
};

/** What a phone runs in the page before the page's own scripts: Capacitor's bridge with all plugins, and Cordova's. */
export function bridgeTo(platform: Platform, origin: string): string {
  const [bridge] = globSync(`node_modules/@capacitor/${platform}/**/native-bridge.js`);
  return `if (self === top && location.origin === '${origin}') {
    window.Capacitor = { DEBUG: false, isLoggingEnabled: false, Plugins: {} };
    window.WEBVIEW_SERVER_URL = '${origin}';
    const send = (call) => callNative(call).then((answer) => answer && Capacitor.fromNative(answer));
    ${entrances[platform]}
    ${readFileSync(bridge, 'utf8')}
    Capacitor.PluginHeaders = Object.entries(${JSON.stringify(methodsOf(platform))}).map(([name, own]) => {
      const methods = new Set([...own, 'removeAllListeners', 'checkPermissions', 'requestPermissions']);
      const call = (method) => [method, (options) => Capacitor.nativePromise(name, method, options)];
      const addListener = (event, listener) => Capacitor.addListener(name, event, listener);
      Capacitor.Plugins[name] = { ...Object.fromEntries([...methods].map(call)), addListener };
      const headers = [...methods].map((method) => ({ name: method, rtype: 'promise' }));
      return { name, methods: [...headers, { name: 'addListener' }, { name: 'removeListener' }] };
    });
    ${read('@capacitor/core/cordova.js')}
    ${cordovaPlugins(platform)}
  }`;
}

/** Runs a script in a page. One that was left meanwhile hears nothing, and answers nothing. */
export async function runIn(page: Page | undefined, script: string): Promise<unknown> {
  try {
    return await page?.evaluate(script);
  } catch (error) {
    if (/context was destroyed|has been closed/.test(String(error))) return undefined;
    throw error;
  }
}
