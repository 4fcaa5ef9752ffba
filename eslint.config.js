const expo = require('eslint-config-expo/flat');

module.exports = [
  ...expo,
  { rules: { 'import/no-named-as-default-member': 'off' } },
  { ignores: ['dist/*', 'node_modules/*', 'android/*', 'ios/*', '.expo/*', 'server/media/*'] },
];
