// Draws the pictures of art/ into the files that the app carries. Run it by hand after a change:
//   node scripts/renderArt.mjs [part of a name]
// An SVG's width and height are the pixels of its picture. Needs pngquant on the PATH.
import { execFileSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { chromium } from '@playwright/test';

import { findBrowser } from './tools.mjs';

const [wanted = ''] = process.argv.slice(2);

const faces = {
  Montserrat: 'montserrat/900Black_Italic/Montserrat_900Black_Italic',
  Inter: 'inter/800ExtraBold/Inter_800ExtraBold',
};
const fonts = Object.entries(faces).map(([name, file]) => {
  const data = readFileSync(`node_modules/@expo-google-fonts/${file}.ttf`, 'base64');
  return `@font-face { font-family: ${name}; src: url(data:font/ttf;base64,${data}) }`;
});
const motifs = readFileSync('art/motifs.svg', 'utf8');

const compact = (png) =>
  execFileSync('pngquant', ['--quality=70-96', '--speed=1', '--strip', '-'], {
    input: png,
    maxBuffer: 1e8,
  });

const save = (file, content) => {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
};

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();
for (const source of readdirSync('art', { recursive: true })) {
  const name = source.replace(/\.svg$/, '');
  if (name === source || name === 'motifs' || !name.includes(wanted)) continue;

  const svg = readFileSync(`art/${source}`, 'utf8').replaceAll('../motifs.svg#', '#');
  const [width, height] = ['width', 'height'].map((side) =>
    Number(svg.match(`${side}="(\\d+)"`)[1]),
  );
  await page.setViewportSize({ width, height });
  await page.setContent(
    `<style>${fonts.join('')} body { margin: 0 } svg { position: absolute }</style>${motifs}${svg}`,
  );
  await page.evaluate(() => document.fonts.ready);

  const jpeg = (quality) => page.screenshot({ type: 'jpeg', quality });
  if (name === 'share/invitation') {
    const text = `data:image/jpeg;base64,${(await jpeg(40)).toString('base64')}`;
    save('src/theme/invitationPicture.ts', `export const invitationPicture =\n  '${text}';\n`);
  } else if (name.startsWith('site/')) {
    // These stand on the maker's site, not in the app.
    save(`server/site/assets/images/${name.slice(5)}.jpg`, await jpeg(80));
  } else if (name === 'main/lockerroom_cover') {
    save(`src/assets/images/${name}.jpg`, await jpeg(80));
  } else {
    save(`src/assets/images/${name}.png`, compact(await page.screenshot({ omitBackground: true })));
  }
}
await browser.close();
