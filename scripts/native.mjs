import { spawnSync } from 'node:child_process';

import { checkSettings, install, readSettings } from './tools.mjs';

install();
readSettings();
checkSettings();
const template = 'expo-template-bare-minimum@57.0.28';
const { status } = spawnSync(
  'npx',
  ['expo', 'prebuild', '--no-install', '--clean', '--template', template],
  { stdio: 'inherit' },
);
process.exit(status ?? 1);
