import { execFileSync, spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

// Every program that is started from here inherits it.
process.env.EXPO_NO_TELEMETRY = '1';

export const say = (text) => console.log(`\x1b[1m${text}\x1b[0m`);

export function giveUp(text) {
  console.error(text);
  process.exit(1);
}

/** Installs what the lock file says, when it says something new. */
export function install() {
  const wanted = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  const mark = 'node_modules/.installed';
  if (existsSync(mark) && readFileSync(mark, 'utf8') === wanted) return;
  say('Installing packages (about a minute) …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], { stdio: 'inherit' });
  if (status !== 0) giveUp('The packages could not be installed: see above.');
  writeFileSync(mark, wanted);
}

/** Settings of the file .env; what the shell says comes first. */
export function readSettings() {
  if (!existsSync('.env')) return;
  for (const line of readFileSync('.env', 'utf8').split('\n')) {
    const [, name, value] = line.match(/^\s*([\w]+)\s*=\s*(.*?)\s*$/) ?? [];
    if (name) process.env[name] ??= value.replace(/^(['"])(.*)\1$/, '$2');
  }
}

/** Says what is wrong with a setting before anything is built with it. */
export function checkSettings() {
  const { status, stderr } = spawnSync('node', ['--import', 'tsx', 'src/config/settings.ts'], {
    encoding: 'utf8',
  });
  if (status !== 0) giveUp(stderr.match(/^SettingError: (.*)$/m)?.[1] ?? stderr);
}

// Debian's packages. The first draws no window of its own, which takes a third less of the processor.
const packages = ['chromium-headless-shell', 'chromium'];
const browsers = [
  ...packages,
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
];

const onPath = (program) => spawnSync('which', [program], { encoding: 'utf8' }).stdout.trim();

/** The browser for the tests: a setting's, one that is there, or a package. */
export function findBrowser() {
  const found = process.env.BROWSER_PATH || browsers.map(onPath).find(Boolean);
  if (found) return found;
  if (process.getuid?.() === 0 && onPath('apt-get')) {
    say('Installing Chromium for the browser tests …');
    spawnSync('apt-get', ['update'], { stdio: 'ignore' });
    for (const name of packages) {
      spawnSync('apt-get', ['install', '-y', '--no-install-recommends', name], {
        stdio: 'inherit',
        env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      });
      if (onPath(name)) return onPath(name);
    }
  }
  giveUp('The tests need Chromium or Chrome: install one, or name it in BROWSER_PATH.');
}

/** Starts a Node program that ends when we do, whatever ended us. */
export const startNode = (...args) =>
  spawn(process.execPath, ['--import', './scripts/endWithStarter.mjs', ...args], {
    stdio: 'inherit',
  });

/** Runs a program to its end and says how long it took. Its output shows only when it fails. */
export function run(title, program, args, options = {}) {
  const start = Date.now();
  return new Promise((resolve) => {
    const child = spawn(program, args, {
      ...options,
      env: { ...process.env, ...options.env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    child.stdout.on('data', (text) => (output += text));
    child.stderr.on('data', (text) => (output += text));
    child.on('close', (code) => {
      const seconds = ((Date.now() - start) / 1000).toFixed(0);
      console.log(`${code === 0 ? '✓' : '✗'} ${title} (${seconds} s)`);
      if (code !== 0) console.log(output);
      resolve({ succeeded: code === 0, output });
    });
  });
}

// A bundle without the parts that nothing imports: a third smaller.
const smaller = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' };

export const exportWeb = () =>
  run('web app', 'npx', ['expo', 'export', '--platform', 'web', '--output-dir', 'dist/web'], {
    env: smaller,
  });

/** Any other page of ours in the browser, as one script. */
export const bundleForWeb = (entry, output) =>
  run(
    entry,
    'npx',
    [
      ...['expo', 'export:embed', '--platform', 'web', '--dev', 'false'],
      ...['--entry-file', entry, '--bundle-output', output],
    ],
    { env: smaller },
  );

export const exportPhones = () =>
  run('Android and iOS bundles', 'npx', [
    ...['expo', 'export', '--platform', 'android', '--platform', 'ios'],
    ...['--source-maps', '--output-dir', 'dist/phones'],
  ]);

/** The same in plain text, for the tests that run it without a phone. */
export const exportTrial = () =>
  run(
    'phone apps',
    'npx',
    [
      ...['expo', 'export', '--platform', 'android', '--platform', 'ios'],
      ...['--no-bytecode', '--no-minify', '--output-dir', 'dist/trial'],
    ],
    { env: { EXPO_PUBLIC_API_HOST_LIVE: 'http://localhost:4100' } },
  );

export function openInBrowser(address) {
  const opener = process.platform === 'darwin' ? 'open' : 'xdg-open';
  if (!onPath(opener)) return;
  spawn(opener, [address], { stdio: 'ignore', detached: true }).unref();
}

export const isPortFree = (port) => {
  try {
    execFileSync('node', [
      '-e',
      `require('net').createServer().once('error',()=>process.exit(1)).listen(${port},()=>process.exit(0))`,
    ]);
    return true;
  } catch {
    return false;
  }
};
