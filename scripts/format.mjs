import { spawnSync } from 'node:child_process';

import { install } from './tools.mjs';

install();
const { status } = spawnSync('npx', ['prettier', '--write', '.'], { stdio: 'inherit' });
process.exit(status ?? 1);
