/*
 * Takes reports on posts and fan zones and shows them again as entries. `report` works on whatever
 * has a `reports` list, and `asEntries` turns such a list into the answer. Finding the thing, and
 * deciding who may read its reports, is left to the lookups the routes call.
 */
import { apiEndpoints } from '../../src/config/endpoints';
import type { ReportEntry } from '../../src/types/records';
import type { Report } from '../../src/types/requests';
import { memberRoutes, refuse, say } from '../http';
import { ownZone, personWith, reportsOn, seenPost, zoneWith } from '../views';
import type { Person, Reports } from '../world';

/** What people find wrong. */

type Reported = { reports: Reports };

/**
 * Checks first and adds last, so a refused report leaves the list as it was. A reason made of
 * blanks counts as none, and each person has one report per thing.
 */
function report({ reports }: Reported, what: string, words: Report, viewer: Person) {
  const { reason, selectedReason } = words;
  if (!reason?.trim()) refuse('Please tell us what is wrong.');
  if (reports.some(({ by }) => by === viewer._id))
    refuse(`You have reported this ${what} already.`);
  reports.push({ by: viewer._id, reason, selectedReason });
  return say('Thank you. We’ll have a look at it.');
}

const asEntries = (reports: Reports): ReportEntry[] =>
  reports.map(({ by, reason, selectedReason }) => {
    // Only the id is stored, so name and picture are those of today and not of the day of the
    // report.
    const { display_name, username, picture } = personWith(by);
    const who = { user_display_name: display_name, username, user_image: picture };
    return { reported_details: [{ ...who, reason, selectedReason }] };
  });

memberRoutes.post(apiEndpoints.reportPostcard, ({ postcard, ...words }, viewer) =>
  report(seenPost(postcard, viewer), 'post', words, viewer),
);
memberRoutes.getOne(apiEndpoints.postcardReportDetails, (id, viewer) => ({
  result: asEntries(reportsOn(seenPost(id, viewer), viewer)),
}));

memberRoutes.post(apiEndpoints.reportFanzone, ({ zoneId, ...words }, viewer) =>
  report(zoneWith(zoneId), 'fan zone', words, viewer),
);
memberRoutes.getOne(apiEndpoints.zoneReportDetails, (id, viewer) => ({
  result: asEntries(ownZone(id, viewer).reports),
}));
