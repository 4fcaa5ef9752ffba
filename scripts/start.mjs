import './endWithStarter.mjs';
import {
  checkSettings,
  giveUp,
  install,
  isPortFree,
  openInBrowser,
  readSettings,
  say,
  startNode,
} from './tools.mjs';

install();
readSettings();
checkSettings();

const serverPort = process.env.SERVER_PORT || '4100';
const appPort = process.env.APP_PORT || '8081';
for (const [name, port] of [
  ['SERVER_PORT', serverPort],
  ['APP_PORT', appPort],
]) {
  if (!isPortFree(port)) {
    giveUp(`Port ${port} is in use. End what runs there, or choose another: ${name}=… npm start`);
  }
}

const server = `http://localhost:${serverPort}`;
const app = `http://localhost:${appPort}`;
// The page comes from the bundler's port, so the app must be told where the server is.
process.env.EXPO_PUBLIC_API_HOST_LIVE ||= server;
process.env.APP_URL = app;

const programs = [
  startNode('scripts/server.mjs'),
  startNode('node_modules/expo/bin/cli', 'start', '--port', appPort),
];
programs.forEach((program) => program.on('exit', (code) => process.exit(code ?? 0)));

const start = Date.now();
say('Bundling the app: up to half a minute the first time …');
const page = await askUntilAnswered(app);
const script = page.match(/src="([^"]+\.bundle[^"]*)"/)?.[1];
if (script) await askUntilAnswered(app + script.replaceAll('&amp;', '&'));
say(`Ready after ${Math.round((Date.now() - start) / 1000)} s: ${server}/phone`);
openInBrowser(`${server}/phone`);

async function askUntilAnswered(address) {
  for (;;) {
    const reply = await fetch(address).catch(() => undefined);
    if (reply) return reply.text();
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
}
