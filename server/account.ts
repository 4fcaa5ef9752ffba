import { apiEndpoints } from '../src/config/endpoints';
import { on, open, refuse, say } from './http';
import { makeTokens, ownerOfRefreshToken } from './tokens';
import { people, type Person } from './world';

const signedInUser = (person: Person) => ({
  id: person._id,
  username: person.username,
  name: person.name,
  display_name: person.display_name,
  email: person.email,
  picture: person.picture,
  country: person.country,
  role: person.role,
  status: person.status,
  verified: person.verified,
  first_time_login: person.first_time_login,
  official_zone_id: person.official_zone_id,
  jersey_name: person.jersey_name,
});

open.get(apiEndpoints.fetchCSRFToken, () => ({ csrfToken: 'only-for-development' }));

open.post(apiEndpoints.login, ({ email, password }) => {
  const person = people.find((one) => one.email === email);
  if (person?.password !== password) refuse('Incorrect email or password.', 401);
  return { response: { token: makeTokens(person._id), user: signedInUser(person) } };
});

open.post(apiEndpoints.refreshToken, (_sent, _viewer, request) => {
  const { email, refreshToken } = request.query as { email?: string; refreshToken?: string };
  const person = ownerOfRefreshToken(refreshToken);
  if (!person || person.email !== email) refuse('Please log in again.', 401);
  return { response: makeTokens(person._id) };
});

open.post(apiEndpoints.logout, () => say('Logged out.'));

on.post(apiEndpoints.reactivateAccount, (_sent, viewer) => {
  viewer.status = 1;
  return say('Welcome back!');
});
