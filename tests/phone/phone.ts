import { existsSync } from 'node:fs';
import { extname, join } from 'node:path';
import type { Page, Route } from '@playwright/test';
import { startServer } from '../../backend/server.ts';
import { expect, test as base } from '../fixtures';
import { answersOf, type Options, Refusal } from './answers';
import { bridgeTo, type Platform } from './bridge';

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

declare const Capacitor: { fromNative(result: object): void };
declare const cordova: {
  callbackFromNative(id: string, isSuccess: boolean, status: number, answer: unknown[], keep: boolean): void;
};

/**
 * Runs the app as a phone does: the browser is its web view, Capacitor's own bridge leads out of it, and `answers`
 * take the place of native code. What the app keeps on the phone outlasts its restarts.
 */
export class Phone {
  readonly settings = new Map<string, string>();
  readonly secrets = new Map<string, string>();
  /** The passwords that only a finger or face gives out. */
  readonly passwords = new Map<string, string>();
  network = { connected: true, connectionType: 'wifi' };

  /** The links that the app handed to other apps. */
  readonly opened: string[] = [];
  /** Every call to a plugin, such as "StatusBar.setStyle". */
  readonly calls: { name: string; options: Options }[] = [];
  /** What went wrong in the page or on its console. */
  readonly errors: string[] = [];

  /** The page that the app opened over itself, in sight or not. */
  window: Page | undefined;
  windowListener = '';
  private listeners: Call[] = [];

  readonly page: Page;
  readonly platform: Platform;
  private readonly backEnd: string;
  readonly answers;

  constructor(page: Page, platform: Platform, backEnd: string) {
    this.page = page;
    this.platform = platform;
    this.backEnd = backEnd;
    this.answers = answersOf(this);
    page.on('pageerror', ({ message }) => this.errors.push(message));
    page.on('console', (line) => line.type() === 'error' && this.errors.push(line.text()));
  }

  /** Installs the app. */
  async install(): Promise<void> {
    if (!existsSync(APP)) throw new Error('"npx ng build --configuration native" builds the app for phones.');
    await this.page.context().route('**/*', (route) => this.serve(route));
    await this.page.exposeFunction('callNative', (call: string) => this.receive(JSON.parse(call) as Call));
    await this.page.addInitScript(bridgeTo(this.platform, ORIGIN));
  }

  /** Starts the app, anew when it runs. */
  async start(): Promise<void> {
    this.listeners = [];
    await this.page.goto(ORIGIN);
  }

  /** Calls the insurer's host, whichever name the app knows it by. */
  async ask(address: string, request: RequestInit = {}): Promise<Response> {
    const { pathname, search } = new URL(address);
    return fetch(this.backEnd + pathname + search, request);
  }

  /** Opens a page over the app and reports its loads. */
  async openWindow(url: string): Promise<void> {
    const window = (this.window = await this.page.context().newPage());
    const report = (type: string) =>
      this.answerCordova(this.windowListener, { type, url: window.url() }, true);
    window.on('request', (request) => request.isNavigationRequest() && void report('loadstart'));
    window.on('load', () => void report('loadstop'));
    await window.goto(url);
  }

  /** Raises an event of a plugin, such as "Network.networkStatusChange". */
  async raise(event: string, data: object): Promise<void> {
    for (const { callbackId, pluginId, options } of this.listeners)
      if (`${pluginId}.${options.eventName}` === event)
        await this.page.evaluate((result) => Capacitor.fromNative(result), {
          callbackId,
          success: true,
          save: true,
          data,
        });
  }

  /** The app's files lie on the phone, which takes every path without an extension for a screen of the app. */
  private async serve(route: Route): Promise<void> {
    const { origin, pathname } = new URL(route.request().url());
    if (origin !== ORIGIN) {
      const answer = await this.ask(route.request().url(), { headers: await route.request().allHeaders() });
      return route.fulfill({
        status: answer.status,
        headers: Object.fromEntries(answer.headers),
        body: Buffer.from(await answer.arrayBuffer()),
      });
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
    this.calls.push({ name, options });
    return this.answers[name]?.(options);
  }

  private async answerCordova(callbackId: string, answer: unknown, isMoreToCome: boolean): Promise<void> {
    await this.page.evaluate(([id, value, keep]) => cordova.callbackFromNative(id, true, 1, [value], keep), [
      callbackId,
      answer,
      isMoreToCome,
    ] as const);
  }
}

export const test = base.extend<{ platform: Platform; phone: Phone }>({
  platform: ['android', { option: true }],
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
    expect(phone.errors).toEqual([]);
  },
});

export { expect };
