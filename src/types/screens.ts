import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { MainPages } from './routes';

/** What a page of the main stack is given. */
export type ScreenProps<Name extends keyof MainPages> = NativeStackScreenProps<MainPages, Name>;
