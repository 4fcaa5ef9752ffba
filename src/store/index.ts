import { combineReducers, configureStore as createStore, type Reducer } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { all, fork } from 'redux-saga/effects';

import { authReducer, loginReducer, watchAuth } from './auth';
import { homeplateReducer, watchHomeSaga } from './homeplate';
import { notificationReducer } from './notifications';
import { orientationReducer } from './orientation';
import { watchPostCardSaga } from './postCard';
import { scoreCardTickerReducer } from './scoreCardTicker';

const reducers = {
  auth: authReducer,
  login: loginReducer,
  homeplate: homeplateReducer,
  notifications: notificationReducer,
  scoreCardTicker: scoreCardTickerReducer,
  varnoTVComment: scoreCardTickerReducer,
  orientationSreen: orientationReducer,
};

export type StoreState = {
  [Slice in keyof typeof reducers]: ReturnType<(typeof reducers)[Slice]>;
};

function* rootSaga() {
  yield all([watchAuth, watchHomeSaga, watchPostCardSaga].map((watch) => fork(watch)));
}

/** Called once, by the root module. */
export function configureStore() {
  const runner = createSagaMiddleware();
  const store = createStore({
    reducer: combineReducers(reducers) as unknown as Reducer<StoreState>,
    // Requests carry their callbacks, which no check for plain data lets through.
    middleware: (standard) =>
      standard({ thunk: false, serializableCheck: false, immutableCheck: false }).concat(runner),
  });
  runner.run(rootSaga);
  return store;
}

export type Store = ReturnType<typeof configureStore>;
