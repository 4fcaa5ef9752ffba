const expo = require('eslint-config-expo/flat');

/** The folders of `src/` as docs/architecture.md lists them. None imports from one further down. */
const floors = [
  ['types'],
  ['config'],
  ['platform'],
  ['services'],
  ['api'],
  ['store'],
  ['icons', 'theme', 'components'],
  ['screens', 'chat'],
  ['navigation'],
];
const pathsOf = (folders) => folders.map((folder) => `./src/${folder}`);

module.exports = [
  ...expo,
  { rules: { 'import/no-named-as-default-member': 'off' } },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      // Of the bundler's assets: the usual list lacks the browser's fonts.
      '@typescript-eslint/no-require-imports': [
        'warn',
        { allow: ['\\.(jpg|mp3|png|ttf|wav|woff2)$'] },
      ],
    },
  },
  {
    files: ['src/**'],
    ignores: ['src/platform/*', 'src/components/Text*.tsx', 'src/store/hooks.ts', '**/*.test.tsx'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          name: 'react-native',
          importNames: [
            'Image',
            'Modal',
            'Pressable',
            'Text',
            'TextInput',
            'TouchableHighlight',
            'TouchableNativeFeedback',
            'TouchableOpacity',
            'TouchableWithoutFeedback',
          ],
          allowTypeImports: true,
          message: 'We have our own: docs/architecture.md says where.',
        },
        {
          name: 'react-redux',
          importNames: ['useDispatch', 'useSelector', 'useStore'],
          message: 'src/store/hooks.ts has them for our store.',
        },
      ],
    },
  },
  {
    files: ['src/**'],
    ignores: ['**/*.test.*'],
    rules: {
      'import/no-restricted-paths': [
        'error',
        {
          zones: floors.slice(0, -1).map((floor, index) => ({
            target: pathsOf(floor),
            from: pathsOf(floors.slice(index + 1).flat()),
            message: 'Imports run one way only: docs/architecture.md says which.',
          })),
        },
      ],
    },
  },
  { ignores: ['dist/*', 'node_modules/*', 'android/*', 'ios/*', '.expo/*', 'server/media/*'] },
];
