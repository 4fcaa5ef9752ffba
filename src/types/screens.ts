import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import type { MainPages } from './routes';

/** What a page of the main stack is given. */
export type ScreenProps<Name extends keyof MainPages> = NativeStackScreenProps<MainPages, Name>;

/** A screen for each page of a stack, which takes what the page is told. */
export type ScreensOf<Pages extends ParamListBase> = {
  [Name in keyof Pages]: ComponentType<NativeStackScreenProps<Pages, Name>>;
};
