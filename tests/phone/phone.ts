import { existsSync } from 'node:fs';
import { extname, join } from 'node:path';
import type { Page, Route } from '@playwright/test';
import { startServer } from '../../backend/server.ts';
import { expect, test as base } from '../fixtures';
import { answersOf, type Options, refuse, Refusal } from './answers';
import { bridgeTo, type Platform, runIn } from './bridge';

/** Where the build for phones lies, and where a phone shows it. */
const APP = 'dist/phone/browser';
const ORIGIN = 'https://localhost';

const userAgents: Record<Platform, string> = {
  android:
    'Mozilla/5.0 (Linux; Android 15; Pixel 8) AppleWebKit/537.36 (KHTML, like Gecko) Version/4.0 Chrome/140.0.0.0 Mobile Safari/537.36',
  ios: 'Mozilla/5.0 (iPhone; CPU iPhone OS 18_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Mobile/15E148',
};

/** A call as the bridge sends it: to a plugin of Capacitor, or to one of Cordova. */
interface Call {
  callbackId: string;
  pluginId: string;
  methodName: string;
  options: Options;
  type?: 'cordova';
  service: string;
  action: string;
  actionArgs: string[];
}

/**
 * Runs the app as a phone does: the browser is its web view, Capacitor's own bridge leads out of it, and `answers`
 * take the place of native code. What the app keeps on the phone outlasts its restarts.
 */
export class Phone {
  readonly settings = new Map<string, string>();
  readonly secrets = new Map<string, string>();
  /** The passwords that only a finger or face gives out. */
  readonly passwords = new Map<string, string>();
  readonly files = new Map<string, File>();
  /** What the camera and the file picker give. */
  photo = new File([Uint8Array.of(0xff, 0xd8, 0xff)], 'Fachada.jpeg', { type: 'image/jpeg' });
  document = new File(['%PDF-1.4'], 'Contrato.pdf', { type: 'application/pdf' });
  network: 'wifi' | 'none' = 'wifi';

  /** The links and files that the app handed to other apps. */
  readonly opened: string[] = [];
  private readonly calls: [method: string, options: Options][] = [];
  /** What went wrong in the page or on its console. */
  readonly errors: string[] = [];

  /** The page that the app opened over itself, in sight or not. */
  window: Page | undefined;
  windowListener = '';
  private listeners: Call[] = [];
  private readonly waiting: [string, object][] = [];

  page: Page;
  readonly platform: Platform;
  private readonly backEnd: string;
  readonly answers;

  constructor(page: Page, platform: Platform, backEnd: string) {
    this.page = page;
    this.platform = platform;
    this.backEnd = backEnd;
    this.answers = answersOf(this);
  }

  /** Has the page run the app as a phone would. */
  async install(): Promise<void> {
    if (!existsSync(APP)) throw new Error('"npx ng build --configuration native" builds the app for phones.');
    const context = this.page.context();
    context.on('weberror', (failure) => this.errors.push(failure.error().message));
    context.on('console', (line) => line.type() === 'error' && this.errors.push(line.text()));
    await context.route('**/*', (route) => this.serve(route));
    await context.exposeFunction('callNative', (call: string) => this.receive(JSON.parse(call) as Call));
    await context.addInitScript(bridgeTo(this.platform, ORIGIN));
  }

  async start(): Promise<void> {
    await this.page.goto('/');
  }

  /** Ends the app and starts it anew, in a new `phone.page`. */
  async restart(): Promise<void> {
    const last = this.page.context();
    const browser = last.browser()!;
    await last.close();
    this.listeners = [];
    this.window = undefined;
    this.page = await (await browser.newContext()).newPage();
    await this.install();
    await this.start();
  }

  /** Calls the insurer's host, whichever name the app knows it by. */
  async ask(address: string, request: RequestInit = {}): Promise<Response> {
    const { pathname, search } = new URL(address);
    return fetch(this.backEnd + pathname + search, request);
  }

  /** Loads a page into the one window over the app, and reports its loads. */
  async openWindow(url: string): Promise<void> {
    if (!this.window) {
      const window = (this.window = await this.page.context().newPage());
      const report = (type: string, address: string) =>
        this.answerCordova(this.windowListener, { type, url: address }, true);
      window.on('request', (load) => load.isNavigationRequest() && void report('loadstart', load.url()));
      window.on('load', () => void report('loadstop', window.url()));
    }
    await this.window.goto(url);
  }

  /** What each call of a method, such as "StatusBar.setStyle", gave along. */
  callsOf(method: string): Options[] {
    return this.calls.filter(([called]) => called === method).map(([, options]) => options);
  }

  /** Has native code reject the next call of a method. */
  refuseNext(method: string, ...reason: Parameters<typeof refuse>): void {
    const answer = this.answers[method];
    this.answers[method] = () => {
      this.answers[method] = answer;
      refuse(...reason);
    };
  }

  /** Loses the network, or finds it again. */
  async connect(network: 'wifi' | 'none'): Promise<void> {
    this.network = network;
    await this.raise('Network.networkStatusChange', { connectionType: network });
  }

  /** Taps a notification, which may start the app. Android hands on only its data. */
  async tapNotification(title: string, body: string, data: object): Promise<void> {
    const notification = this.platform === 'ios' ? { title, body, data } : { data };
    await this.raise('FirebaseMessaging.notificationActionPerformed', { actionId: 'tap', notification });
  }

  /** Presses Android's key or, where the app doesn't listen, goes back in the history. */
  async pressBack(): Promise<void> {
    if (!this.listenersOf('App.backButton').length) return void (await this.page.goBack());
    await this.tell('Capacitor.triggerEvent', 'backbutton', 'document');
  }

  /** Raises an event of a plugin, such as "Keyboard.keyboardDidShow", now or for its first listener. */
  async raise(event: string, data: object): Promise<void> {
    const listeners = this.listenersOf(event);
    if (!listeners.length) this.waiting.push([event, data]);
    for (const { callbackId } of listeners)
      await this.tell('Capacitor.fromNative', { callbackId, success: true, data });
  }

  private listenersOf(event: string): Call[] {
    return this.listeners.filter(({ pluginId, options }) => `${pluginId}.${options.eventName}` === event);
  }

  /** The app's files lie on the phone, which takes every path without an extension for a screen of the app. */
  private async serve(route: Route): Promise<void> {
    const { origin, pathname } = new URL(route.request().url());
    if (origin !== ORIGIN) {
      const answer = await this.ask(route.request().url(), { headers: route.request().headers() });
      return route.fulfill({
        status: answer.status,
        headers: Object.fromEntries(answer.headers),
        body: Buffer.from(await answer.arrayBuffer()),
      });
    }
    const [, address] = /^\/_capacitor_(?:file|content)_(.+)/.exec(pathname) ?? [];
    if (address) {
      const file = ['', 'file://', 'content:/'].map((start) => this.files.get(start + address)).find(Boolean);
      if (!file) return route.fulfill({ status: 404 });
      // Phones tell a file's type by its ending.
      const contentType = extname(address) ? file.type : undefined;
      return route.fulfill({ body: Buffer.from(await file.arrayBuffer()), contentType });
    }
    const path = join(APP, extname(pathname) ? decodeURIComponent(pathname) : 'index.html');
    return route.fulfill(existsSync(path) ? { path } : { status: 404 });
  }

  /** Takes a call as native code does and gives the result for the bridge, if it gets one. */
  private async receive(call: Call): Promise<object | undefined> {
    const { callbackId, methodName, options, pluginId } = call;
    if (call.type === 'cordova') {
      const { service, action, actionArgs: args } = call;
      const answer = await this.answer(`${service}.${action}`, { callbackId, args } as Options);
      await this.answerCordova(callbackId, answer, action === 'open');
    } else if (methodName === 'addListener') {
      this.listeners.push(call);
      for (const [event, data] of this.waiting.splice(0)) await this.raise(event, data);
    } else if (methodName === 'removeListener') {
      this.listeners = this.listeners.filter((listener) => listener.callbackId !== options.callbackId);
    } else {
      try {
        return { callbackId, success: true, data: await this.answer(`${pluginId}.${methodName}`, options) };
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
        return { callbackId, success: false, error: { message: error.message, code: error.code } };
      }
    }
    return undefined;
  }

  private async answer(name: string, options: Options): Promise<unknown> {
    this.calls.push([name, options]);
    return this.answers[name]?.(options);
  }

  private answerCordova(callbackId: string, answer: unknown, isMoreToCome: boolean): Promise<void> {
    return this.tell('cordova.callbackFromNative', callbackId, true, 1, [answer], isMoreToCome);
  }

  /** Calls a function of the bridge. */
  private async tell(name: string, ...values: unknown[]): Promise<void> {
    await runIn(this.page, `${name}(...${JSON.stringify(values)})`);
  }
}

export const test = base.extend<{ platform: Platform; phone: Phone }>({
  platform: ['android', { option: true }],
  baseURL: ORIGIN,
  userAgent: ({ platform }, use) => use(userAgents[platform]),
  // The insurer's host has pages of its own, and the app is on the phone.
  server: [
    async ({}, use) => {
      const server = await startServer();
      await use(server);
      await server.close();
    },
    { scope: 'worker' },
  ],
  phone: async ({ page, platform, server }, use) => {
    const phone = new Phone(page, platform, server.url);
    await phone.install();
    await use(phone);
    await phone.page.context().close();
    expect(phone.errors).toEqual([]);
  },
});

export { expect };
