/* eslint-disable no-var */
// Runs before everything else, in words that a Node of any age can read.
var wanted = require('../package.json').engines.node.match(/\d+/g);
var found = process.versions.node.split('.');
var lead = 0;
for (var i = 0; i < wanted.length && lead === 0; i++) lead = found[i] - wanted[i];
if (lead < 0) {
  console.error('Varno needs Node ' + wanted.join('.') + ' or newer. This is ' + found.join('.'));
  process.exit(1);
}
