import { applyMiddleware, combineReducers, legacy_createStore, type Reducer } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { all, fork } from 'redux-saga/effects';

import { authReducer, loginReducer, watchAuth } from './auth';
import { breakingNewsReducer, watchBreakingNewsSaga } from './breakingNews';
import { commentReducer, watchCommentSagas } from './comments';
import { addPostReducer, watchAddNewPost } from './createPost';
import { customFeedReducer, watchCustomFeeds } from './customFeed';
import * as discovery from './discovery';
import { fanzoneReducer, noteZoneEdits, watchFanzoneSaga } from './fanzone';
import { clearFeeds, homeplateReducer, watchHomeSaga } from './homeplate';
import { publishActions } from './hooks';
import { leagueTeamsReducer } from './leagueTeams';
import { lockerRoomReducer, watchLockerRoomSaga } from './lockerRoom';
import { keepNotificationCount, notificationReducer, watchNotificationSaga } from './notifications';
import { onboardingReducer, watchOnboardingInfo } from './onboarding';
import { orientationReducer } from './orientation';
import { postCardReducer, watchPostCardSaga } from './postCard';
import { keepLastingUpdates } from './postUpdates';
import { profilesReducer } from './profiles';
import { relationsReducer } from './relations';
import { checkRequests, type RequestAction } from './request';
import { scoreCardTickerReducer } from './scoreCardTicker';
import { searchReducer, watchSearchSaga } from './search';
import { watchSettingsSaga } from './settings';
import { watchVarnoTvCommentSagas } from './varnoTv';

const reducers = {
  auth: authReducer,
  login: loginReducer,
  onboarding: onboardingReducer,
  homeplate: homeplateReducer,
  createPost: addPostReducer,
  customFeed: customFeedReducer,
  lockerRoom: lockerRoomReducer,
  profiles: profilesReducer,
  relations: relationsReducer,
  postCard: postCardReducer,
  trendingFeeds: discovery.trendingFeedReducer,
  forYouFeeds: discovery.forYouFeedReducer,
  verifiedUserfeeds: discovery.verifiedUserFeedReducer,
  highLights: discovery.highLightsReducer,
  channels: discovery.channelsReducer,
  search: searchReducer,
  explore: discovery.exploreReducer,
  comments: commentReducer,
  notifications: notificationReducer,
  breakingNews: breakingNewsReducer,
  fanzone: fanzoneReducer,
  leagueTeams: leagueTeamsReducer,
  scoreCardTicker: scoreCardTickerReducer,
  // No page reads this one.
  varnoTVComment: scoreCardTickerReducer,
  orientationSreen: orientationReducer,
};

const watchers = [
  watchAuth,
  watchOnboardingInfo,
  watchHomeSaga,
  watchAddNewPost,
  watchLockerRoomSaga,
  watchPostCardSaga,
  watchCommentSagas,
  watchCustomFeeds,
  discovery.watchTrendingSaga,
  discovery.watchForYouSaga,
  discovery.watchVerifiedUserFeedsSaga,
  discovery.watchHighLightsSaga,
  discovery.watchChannelsSaga,
  watchSearchSaga,
  discovery.watchExploreSaga,
  watchNotificationSaga,
  watchSettingsSaga,
  watchBreakingNewsSaga,
  watchFanzoneSaga,
  watchVarnoTvCommentSagas,
];

export type StoreState = {
  [Slice in keyof typeof reducers]: ReturnType<(typeof reducers)[Slice]>;
};

/** A slice that accepts any action type has no actions of its own: it listens to others. */
type Named<Action> = Action extends { type: infer Type }
  ? string extends Type
    ? never
    : Action
  : never;

/** All actions of the store. */
export type StoreAction =
  Named<Parameters<(typeof reducers)[keyof typeof reducers]>[1]> | RequestAction<any, any, any>;
export type Dispatch = (action: StoreAction) => void;

const together = combineReducers(reducers) as unknown as Reducer<StoreState, StoreAction>;

/** The data of a person goes with the session. These slices belong to the phone. */
const reduce: Reducer<StoreState, StoreAction> = (state, action) => {
  if (action.type === 'SIGN_IN' && state && !state.auth.userToken) {
    // A guest's feed holds people whom the member may have blocked.
    const homeplate = homeplateReducer(state.homeplate, clearFeeds());
    return together({ ...state, homeplate }, action);
  }
  if (action.type !== 'SIGN_OUT' || !state) return together(state, action);
  const { auth, scoreCardTicker, orientationSreen } = state;
  return together({ auth, scoreCardTicker, orientationSreen } as StoreState, action);
};

function* rootSaga() {
  yield all(watchers.map((watch) => fork(watch)));
}

/** Called once, by the root module. */
export function configureStore() {
  const runner = createSagaMiddleware();
  const middleware = applyMiddleware(
    checkRequests(watchers),
    runner,
    keepLastingUpdates,
    keepNotificationCount,
    noteZoneEdits,
    publishActions,
  );
  const store = legacy_createStore(reduce, middleware);
  runner.run(rootSaga);
  return store;
}

export type Store = ReturnType<typeof configureStore>;
