import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

import { checkSettings, giveUp, install, readSettings } from './tools.mjs';

// Both folders are written anew. A lost key can't be made again; that of the template is everybody's.
const [key] = ['android', 'ios']
  .filter((folder) => existsSync(folder))
  .flatMap((folder) => readdirSync(folder, { recursive: true }).map((file) => join(folder, file)))
  .filter((file) => /\.(jks|keystore|p12|p8|pfx)$/i.test(file))
  .filter((file) => file !== join('android', 'app', 'debug.keystore'));
if (key) giveUp(`${key} would be deleted. Keep your keys outside of android/ and ios/.`);

install();
readSettings();
checkSettings();
const { status } = spawnSync('npx', ['expo', 'prebuild', '--no-install', '--clean'], {
  stdio: 'inherit',
});
process.exit(status ?? 1);
