/*
 * Gathers the addresses of web pages the app shows. Paths are joined to `widgetBaseURL` without a
 * slash between, so the base has to end in one.
 */
import { API_HOST_LIVE, SPORTSBOOK_URL } from '../settings';
import { widgetBaseURL } from './address';

/**
 * `otherSite` ends in an open query: the page's address is appended, percent-encoded.
 */
export const web = {
  termsAndConditionWebUrl: `${widgetBaseURL}terms-and-conditions`,
  privacyPolicyWebUrl: `${widgetBaseURL}privacy-policy`,
  pressBoxWidget: `${widgetBaseURL}pressbox-mobile/`,
  varnoTourney: `${widgetBaseURL}varno-tourney-mobile-v2`,
  scoreCardTickerWidget: `${widgetBaseURL}scorecardticker-mobile/`,
  teamScheduleWidget: `${widgetBaseURL}teamschedule-mobile/`,
  lmtWidget: `${widgetBaseURL}lmt-mobile/`,
  sportBook: SPORTSBOOK_URL,
  /** The local server's alone: a page of another site, for browsers. */
  otherSite: `${API_HOST_LIVE}/dev/page?address=`,
};
