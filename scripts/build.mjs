import { checkSettings, exportPhones, exportWeb, install, readSettings } from './tools.mjs';

install();
readSettings();
checkSettings();
// One after the other: each uses all processors.
for (const build of [exportWeb, exportPhones]) {
  const { succeeded } = await build();
  if (!succeeded) process.exit(1);
}
