import { Linking } from 'react-native';

import { openLink } from './openLink';

const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
beforeEach(() => open.mockClear());

// what is tapped, in a text of a person, what opens
test.each([
  ['https://varno.test/rules?year=2026', false, 'https://varno.test/rules?year=2026'],
  ['HTTP://varno.test', false, 'HTTP://varno.test'],
  ['varno.test', false, undefined],
  ['https://', false, undefined],
  ['https:varno.test', false, undefined],
  ['tel:18005551234', true, undefined],
  ['javascript:alert(1)', true, undefined],
  ['intent://scan/#Intent;end', true, undefined],
  ['file:///etc/hosts', true, undefined],
  ['maya@varno.test', false, undefined],
  ['maya@varno.test', true, 'mailto:maya@varno.test'],
  ['mailto:maya@varno.test', true, 'mailto:maya@varno.test'],
  ['mailto:maya@varno.test?cc=all@varno.test', true, undefined],
])('%s (from a person: %s) opens %s', (address, orMail, opened) => {
  openLink(address, { orMail });
  expect(open.mock.calls).toEqual(opened ? [[opened]] : []);
});
