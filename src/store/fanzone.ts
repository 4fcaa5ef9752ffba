import type { Middleware } from 'redux';

import * as rest from '../api/zones';
import { inThisSession, sessionEnds } from '../services/endOfSession';
import { isRefusal } from '../services/failures';
import { uniqueTime } from '../services/uniqueTime';
import type { HttpReply } from '../types/api';
import type { FanZone, Id, KnownZone, ZoneFollowRequest } from '../types/records';
import type { Answer, NewZone, OneZone, Result, ZoneChanges, ZoneDetails } from '../types/requests';
import { useActionListener } from './hooks';
import { leagueTeamsActions } from './leagueTeams';
import {
  asItCame,
  envelope,
  mustAccept,
  payload,
  requestsOf,
  result,
  tagged,
  watchRequests,
} from './request';

/** State of fan zones, shared by screens. */
type FanzoneState = {
  /** The page of the fan-zone tab: 0 explore, 1 my zones, 2 favourites. */
  tabIndex: number;
  /** Who asks to follow the zone that was looked at last. */
  followRequests: ZoneFollowRequest[];
  requestCount?: number;
  fanzoneFavList: FanZone[];
};

/** An invitation into a zone, or somebody's request to follow one. */
export type ZoneRequestAnswered = { type: 'ZONE_REQUEST_ANSWERED'; request: Id };

type ZoneArrived = { type: 'FANZONE_DETAILS_SUCCESS'; reqcount?: number; zone: KnownZone };

/** The viewer has changed it. That shows even if the zone itself gets lost on its way afterwards. */
type ZoneEdited = { type: 'FANZONE_EDITED'; zone: KnownZone };

export const zoneEdited = (zone: KnownZone) =>
  ({ type: 'FANZONE_EDITED', zone }) satisfies ZoneEdited;

type FanzoneAction =
  | { type: 'SET_FANZONE_TAB_INDEX'; payload: number }
  | ZoneArrived
  | ZoneEdited
  | { type: 'FANZONE_CREATED' }
  | { type: 'FANZONE_FOLLOW_REQUEST_SUCCESS'; data?: ZoneFollowRequest[] }
  | { type: 'FANZONE_FAV_SUCCESS'; data?: FanZone[] }
  | ZoneRequestAnswered
  /** The live events ask for this one. */
  | { type: 'FANZONE_REQUEST_ARRIVED'; params: Id };

export const setFanzoneTabIndex = (payload: number) =>
  ({ type: 'SET_FANZONE_TAB_INDEX', payload }) satisfies FanzoneAction;

const atStart: FanzoneState = {
  tabIndex: 0,
  requestCount: 0,
  followRequests: [],
  fanzoneFavList: [],
};

/** The same list if none of its zones has changed. */
const upToDate = (zones: FanZone[], zone: KnownZone) =>
  zones.some(({ _id }) => _id === zone._id)
    ? zones.map((one) => (one._id === zone._id ? { ...one, ...zone } : one))
    : zones;

/**
 * For a page that keeps zones of its own: it shows what visits and changes elsewhere have brought. A list
 * also hears of new zones.
 */
export const useZoneNews = (
  change: (next: (zones: FanZone[]) => FanZone[]) => void,
  renew?: () => void,
) =>
  useActionListener((action) => {
    if (action.type === 'FANZONE_CREATED') renew?.();
    if (action.type !== 'FANZONE_DETAILS_SUCCESS' && action.type !== 'FANZONE_EDITED') return;
    change((zones) => upToDate(zones, (action as ZoneArrived | ZoneEdited).zone));
  });

export function fanzoneReducer(zones = atStart, action: FanzoneAction): FanzoneState {
  switch (action.type) {
    case 'SET_FANZONE_TAB_INDEX':
      return { ...zones, tabIndex: action.payload };
    case 'FANZONE_DETAILS_SUCCESS':
      return {
        ...zones,
        requestCount: action.reqcount,
        fanzoneFavList: upToDate(zones.fanzoneFavList, action.zone),
      };
    case 'FANZONE_EDITED':
      return { ...zones, fanzoneFavList: upToDate(zones.fanzoneFavList, action.zone) };
    case 'FANZONE_FOLLOW_REQUEST_SUCCESS':
      return {
        ...zones,
        requestCount: action.data?.length,
        followRequests: action.data ?? [],
      };
    case 'FANZONE_FAV_SUCCESS':
      return { ...zones, fanzoneFavList: action.data ?? zones.fanzoneFavList };
    default:
      return zones;
  }
}

const request = requestsOf<FanzoneAction>();

/** Two answers in quick succession concern two requests: neither replaces the other. */
const answer = {
  concurrent: true,
  stores: (_reply: HttpReply, { request_id: request }: Answer): ZoneRequestAnswered => ({
    type: 'ZONE_REQUEST_ANSWERED',
    request,
  }),
};

/** New zones that were sent, and that may stand though no answer has come. */
const unanswered = new Set<string>();
// Whose log-in has run out may send theirs again.
sessionEnds.subscribe((how) => how === 'log-out' && unanswered.clear());

/**
 * No address deletes a zone. Where only the answer got lost, the zone is found among those created: at once
 * or, without a network, before a second try.
 */
async function createOnce(zone: NewZone) {
  const form = JSON.stringify(zone);
  const find = inThisSession(() => findCreated(zone));
  const created = unanswered.has(form) ? await find() : undefined;
  unanswered.add(form);
  const reply =
    created ??
    (await mustAccept(rest.createFanZone)(zone).catch(async (failure) => {
      if (isRefusal(failure)) unanswered.delete(form);
      else {
        const found = await find().catch(() => undefined);
        if (found) return found;
      }
      throw failure;
    }));
  unanswered.delete(form);
  return reply;
}

async function findCreated({ name, description, league, channel_id }: NewZone) {
  const query = { page: 1, perPage: 12, league, channel_id, searchTerm: name };
  const reply = await rest.zonesCreated(query);
  const same = result(reply).find((one) => one.name === name);
  const details = same && result(await rest.fanzoneDetails(same._id)).zoneDetail;
  return details?.description === description ? reply : undefined;
}

/** When the newest details of each zone were asked for, or the viewer changed it. */
const newestDetails = new Map<Id, number>();

export const noteZoneEdits: Middleware = () => (next) => (action) => {
  const { type, zone } = action as ZoneEdited;
  if (type === 'FANZONE_EDITED') newestDetails.set(zone._id, uniqueTime());
  return next(action);
};

/** Answers may overtake each other. One that was asked for earlier is out of date: it is asked for again. */
async function fetchDetails(zone: Id): ReturnType<typeof rest.fanzoneDetails> {
  const askedAt = uniqueTime();
  const reply = await rest.fanzoneDetails(zone);
  if (askedAt < (newestDetails.get(zone) ?? 0)) return fetchDetails(zone);
  newestDetails.set(zone, askedAt);
  return reply;
}

/** The latest details of a zone, for the store and all pages that show it. */
const detailsArrived = (reply: HttpReply<Result<ZoneDetails>>): ZoneArrived => {
  const { zoneDetail: zone } = result(reply);
  return {
    type: 'FANZONE_DETAILS_SUCCESS',
    reqcount: zone.follow_requests?.length,
    // Missing in the record if the chat is gone.
    zone: { chat_info: undefined, ...zone },
  };
};

export const fanzoneActions = {
  // One zone
  createFanzone: request('CREATE_FANZONE', createOnce, {
    stores: () => ({ type: 'FANZONE_CREATED' }),
    mapResult: envelope,
    concurrent: true,
  }),
  editFanzone: request(
    'EDIT_FANZONE',
    mustAccept(({ zone_id, ...changes }: OneZone & ZoneChanges) =>
      rest.editfanzoneDetails(changes, zone_id),
    ),
    {
      stores: (_reply, { zone_id: _id, ...changes }) => zoneEdited({ _id, ...changes }),
      mapResult: envelope,
      concurrent: true,
    },
  ),
  getFanzoneDetails: request('FANZONE_DETAILS', fetchDetails, {
    // Events may come faster than answers: none replaces what the page waits for.
    concurrent: true,
    stores: detailsArrived,
    mapResult: payload,
    mapError: asItCame,
  }),
  /** Live events send it. */
  recountFollowRequests: request('FANZONE_REQUEST_ARRIVED', fetchDetails, {
    stores: detailsArrived,
  }),
  getFanzoneFeeds: request('FANZONE_FEEDS', rest.getFanzoneFeeds, { mapResult: payload }),
  getFanzeonGallery: request('FANZONE_GALLERY', rest.zoneGallery, { mapResult: payload }),
  reportFanzone: request('REPORT_FANZONE', mustAccept(rest.reportFanzoneApi), {
    ...tagged('REPORT_FANZONE'),
    concurrent: true,
  }),

  // Its followers
  getFollowersList: request('FANZONE_FOLLOWERS_LIST', rest.zoneFollowers, { mapResult: payload }),
  removeFanzoneFollower: request('REMOVE_FANZONE_FOLLOWER', mustAccept(rest.removeZoneFollower), {
    concurrent: true,
    mapResult: envelope,
  }),
  getFollowerRequests: request('FANZONE_FOLLOW_REQUEST', rest.getFollowerRequests, {
    stores: (reply) => ({ type: 'FANZONE_FOLLOW_REQUEST_SUCCESS', data: result(reply) }),
    mapResult: result,
  }),
  answerFollowRequest: request(
    'ANSWER_FOLLOW_REQUEST',
    mustAccept(rest.acceptRejectFollowRequest),
    {
      ...answer,
      /** For the snackbar. */
      mapResult: ({ data }, { operation }) =>
        data.message ?? (operation === 'accept' ? 'Request accepted' : 'Request rejected'),
    },
  ),

  // Invitations
  getFanzoneTeammatesList: request('FANZONE_TEAMMATES_LIST', rest.zoneTeammates, {
    mapResult: payload,
  }),
  inviteTeammate: request('FANZONE_TEAMMATE_INVITE', mustAccept(rest.zoneTeammateInvite), {
    concurrent: true,
  }),
  cancelInvitation: request(
    'CANCEL_FANZONE_TEAMMATE_INVITE',
    mustAccept(rest.zoneCancelTeammateInvitation),
    { concurrent: true },
  ),
  getZoneInvites: request('FANZONE_INVITES_RECEIVED', rest.fanzoneInviteReceived, {
    mapResult: payload,
  }),
  respondToInvitation: request('RESPOND_TO_INVITATION', mustAccept(rest.respondToInvitation), {
    ...answer,
    mapResult: payload,
  }),

  // Somebody's zones and the teams they belong to
  getFavZones: request('FANZONE_FAV_LIST', rest.zoneFavs, {
    // The home plate shows the first of all: neither a later page nor what a search has found.
    stores: (reply, { page, league, channel_id, searchTerm }) => ({
      type: 'FANZONE_FAV_SUCCESS',
      data: page > 1 || league || channel_id || searchTerm ? undefined : result(reply),
    }),
    mapResult: payload,
  }),
  getFollowingZones: request('FANZONE_FOLLOWING_LIST', rest.zoneFollowing, { mapResult: payload }),
  getCreatedZones: request('CREATED_FANZONE_LIST', rest.zonesCreated, { mapResult: payload }),
  getLockerRoomZones: request('LOCKERROOM_FANZONE_LIST', rest.zonesLockerRoom, {
    mapResult: payload,
  }),
  getConnectedZones: request('CONNECTED_ZONES', rest.getConnectedZones, { mapResult: payload }),
  getFavChannels: request('FAV_CHANNELS_LIST', rest.favChannels, { mapResult: payload }),
  getFollowingChannels: request('FOLLOWING_CHANNELS_LIST', rest.followingChannels, {
    mapResult: payload,
  }),
  getCreatedChannels: request('CREATED_CHANNELS_LIST', rest.createdChannels, {
    // The server has other names for them here than in the two lists above.
    mapResult: (reply) => ({
      result: result(reply).map(({ channel_id: _id, channel_name: name, league }) => ({
        _id,
        name,
        league,
      })),
    }),
  }),

  // Kept because the backend has them: no page sends these.
  getFanzeonReportDetails: request('FANZONE_REPORT_DETAILS', rest.zoneReportDetails, {
    mapResult: result,
  }),
};
export const watchFanzoneSaga = watchRequests({ ...fanzoneActions, ...leagueTeamsActions });
