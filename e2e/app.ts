import { test as base, expect, type Locator, type Page, type Route } from '@playwright/test';
import { spawn } from 'node:child_process';

import type { WorldSeed } from '../server/dev';
import type { ChatCalls } from '../src/config/chatEndpoints';
import type { ChatEvents } from '../src/types/chat';

export { expect, type Locator, type Page, type Route };

/** A server of a worker's own, on a port that is free. It serves the built app, too. */
export class LocalServer {
  constructor(readonly address: string) {}

  private async tell(path: string, body: object = {}) {
    const reply = await fetch(`${this.address}/dev/${path}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
    if (!reply.ok) throw new Error(`/dev/${path}: ${await reply.text()}`);
    return reply;
  }

  reset = () => this.tell('reset');
  /** More people, zones and posts, sketched as in `server/world/`. */
  seed = (seed: WorldSeed) => this.tell('seed', seed);
  /** The next answers of an address come late. */
  delay = (path: string, delay: number, times?: number) =>
    this.tell('mock-response', { path, delay, times });
  /** An address fails, until the next reset or so many times; at once, or after a while. */
  fail = (path: string, status = 500, times?: number, delay?: number) =>
    this.tell('mock-response', { path, status, times, delay });
  /** An address gives this body instead of its own; at once, or after a while. */
  answer = (path: string, body: object, times?: number, delay?: number) =>
    this.tell('mock-response', { path, body, times, delay });
  expire = (kind: 'access' | 'refresh') => this.tell(`expire/${kind}`);
  /** Gives the number of phones that heard it: right after a start, none does. */
  send = (event: string, payload: unknown, room?: string) =>
    this.tellPhones('event', { event, payload, room });
  /** A phone joins in a moment after its first screen stands. Before, it hears of nothing that happens. */
  waitForPhones = (count: number) =>
    expect.poll(() => this.send('commonNotifications', {})).toBe(count);
  private tellPhones = async (path: string, body: object): Promise<number> =>
    (await (await this.tell(path, body)).json()).heardBy;
  /** Somebody does in the chat what a person can do there, or asks. Gives the service's answer. */
  chat = async <Call extends keyof ChatCalls>(
    as: string,
    call: Call,
    ...[sent]: Parameters<ChatCalls[Call]>
  ): Promise<ReturnType<ChatCalls[Call]>> => (await this.tell('chat', { as, call, sent })).json();
  /** Likewise for the chat. */
  chatEvent = <Event extends keyof ChatEvents>(to: string, event: Event, told: ChatEvents[Event]) =>
    this.tellPhones('chat-event', { to, event, told });
  /** The chat's line is cut. The app calls again by itself. */
  cutChat = () => this.tell('chat-cut');
}

const WANTED_IN_CONSOLE = [
  // The browser's own lines for a refused request and a missing network.
  /^Failed to load resource: the server responded with a status of/,
  /net::ERR_INTERNET_DISCONNECTED/,
  // Whoever leaves a video before it begins.
  /^AbortError: The play\(\) request was interrupted/,
  // A video without a network.
  /^NotSupportedError: The element has no supported sources/,
];

type Fixtures = {
  /** Somebody else's phone, or another one of the same person's. It ends with the test, so that nobody stays on. */
  newPhone: () => Promise<Page>;
  quietConsole: void;
};

export const test = base.extend<Fixtures, { server: LocalServer }>({
  server: [
    // eslint-disable-next-line no-empty-pattern -- the runner reads the pattern
    async ({}, provide) => {
      const child = spawn('node', ['--import', 'tsx', 'server/main.ts'], {
        env: { ...process.env, SERVER_PORT: '0' },
        stdio: ['ignore', 'pipe', 'inherit'],
      });
      const address = await new Promise<string>((resolve, reject) => {
        child.stdout.on('data', (text) => {
          const found = String(text).match(/http:\/\/[\d.]+:\d+/)?.[0];
          if (found) resolve(found.replace('127.0.0.1', 'localhost'));
        });
        child.on('exit', () => reject(new Error('The local server ended.')));
      });
      await provide(new LocalServer(address));
      child.kill();
    },
    { scope: 'worker' },
  ],

  baseURL: async ({ server }, provide) => {
    await server.reset();
    await provide(server.address);
  },

  async newPhone({ browser, baseURL }, provide) {
    const phones: Page[] = [];
    await provide(async () => {
      const phone = await browser.newPage({ baseURL });
      phones.push(phone);
      return phone;
    });
    await Promise.all(phones.map((phone) => phone.close()));
  },

  /** A warning or an error in the console fails the journey. */
  quietConsole: [
    async ({ page }, provide) => {
      const lines: string[] = [];
      const note = (text: string) => {
        if (!WANTED_IN_CONSOLE.some((line) => line.test(text))) lines.push(text);
      };
      page.on('console', (message) => {
        if (['warning', 'error'].includes(message.type())) note(message.text());
      });
      page.on('pageerror', (error) => note(String(error)));
      await provide();
      expect(lines).toEqual([]);
    },
    { auto: true },
  ],
});
