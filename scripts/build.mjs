import {
  checkSettings,
  exportPhones,
  exportTrial,
  exportWeb,
  install,
  readSettings,
} from './tools.mjs';

install();
readSettings();
checkSettings();
const builds = { web: exportWeb, phones: exportPhones, trial: exportTrial };
const chosen = process.argv.slice(2);
// One after the other: each uses all processors.
for (const name of chosen.length > 0 ? chosen : ['web', 'phones']) {
  const { succeeded } = await builds[name]();
  if (!succeeded) process.exit(1);
}
