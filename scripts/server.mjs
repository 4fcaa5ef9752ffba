import { watch } from 'node:fs';

import './endWithStarter.mjs';
import { install, readSettings, startNode } from './tools.mjs';

install();
readSettings();

/** The local server starts anew whenever a file changes that it is made of. */
const start = () => startNode('--import', 'tsx', 'server/main.ts');

let server = start();
let isChanging = false;
function restart() {
  if (isChanging) return;
  isChanging = true;
  const next = () => {
    isChanging = false;
    server = start();
  };
  const isOver = server.exitCode !== null || server.signalCode !== null;
  if (isOver) next();
  else server.once('exit', next).kill();
}
for (const folder of ['server', 'src/config', 'src/types']) {
  watch(folder, { recursive: true }, restart);
}
