import { spawnSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';

import { bundleForWeb, exportWeb, findBrowser, install, readSettings, say } from './tools.mjs';

install();
readSettings();
process.env.BROWSER_PATH = findBrowser();

say('The web app, and plain pages to measure it against');
const plainPages = 'dist/web/bench';
const builds = [
  exportWeb,
  () => {
    mkdirSync(plainPages, { recursive: true });
    writeFileSync(
      `${plainPages}/index.html`,
      '<!doctype html><style>html, body, #root { display: flex; flex: 1; height: 100%; margin: 0 }</style><div id="root"></div><script src="plainPages.js"></script>',
    );
    return bundleForWeb('bench/plainPages.tsx', `${plainPages}/plainPages.js`);
  },
];
for (const build of builds) {
  const { succeeded } = await build();
  if (!succeeded) process.exit(1);
}

say('The app on a slow phone (about five minutes) …');
const { status } = spawnSync('npx', ['playwright', 'test', '--config', 'bench'], {
  stdio: 'inherit',
});
process.exit(status ?? 1);
