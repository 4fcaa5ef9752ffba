import { spawnSync } from 'node:child_process';

import {
  checkSettings,
  exportTrial,
  exportWeb,
  findBrowser,
  install,
  readSettings,
  run,
  say,
} from './tools.mjs';

install();
readSettings();
checkSettings();
process.env.BROWSER_PATH = findBrowser();

say('Types, lint, format, unit tests and the apps for the journeys');
const outcomes = await Promise.all([
  run('types', 'npx', ['tsc', '--noEmit']),
  run('lint', 'npx', ['eslint', '.', '--max-warnings', '0']),
  run('format', 'npx', ['prettier', '--check', '.']),
  run('unit tests', 'npx', ['jest']).then((outcome) => {
    console.log(outcome.output.match(/^Tests:.*$/m)?.[0] ?? '');
    return outcome;
  }),
  exportWeb(),
  exportTrial(),
]);
if (!outcomes.every(({ succeeded }) => succeeded)) process.exit(1);

say('Journeys in the browser');
const { status } = spawnSync('npx', ['playwright', 'test'], { stdio: 'inherit' });
process.exit(status ?? 1);
