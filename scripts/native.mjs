import { spawnSync } from 'node:child_process';

import { checkSettings, install, readSettings } from './tools.mjs';

install();
readSettings();
checkSettings();
const { status } = spawnSync('npx', ['expo', 'prebuild', '--no-install', '--clean'], {
  stdio: 'inherit',
});
process.exit(status ?? 1);
