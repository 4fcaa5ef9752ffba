import { apiEndpoints } from '../../src/config/endpoints';
import { on, refuse, say } from '../http';
import { personWith, seenPost } from '../views';

/** What people find wrong. */

on.post(apiEndpoints.reportPostcard, ({ postcard, reason, selectedReason }, viewer) => {
  const { reports } = seenPost(postcard, viewer);
  if (!reason?.trim()) refuse('Please tell us what is wrong.');
  if (reports.some(({ by }) => by === viewer._id)) refuse('You have reported this post already.');
  reports.push({ by: viewer._id, reason, selectedReason });
  return say('Thank you. We’ll have a look at it.');
});

on.getOne(apiEndpoints.postcardReportDetails, (id, viewer) => ({
  result: seenPost(id, viewer).reports.map(({ by, reason, selectedReason }) => {
    const { display_name, username, picture } = personWith(by);
    const who = { user_display_name: display_name, username, user_image: picture };
    return { reported_details: [{ ...who, reason, selectedReason }] };
  }),
}));
