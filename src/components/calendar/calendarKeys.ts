import type { ViewProps } from 'react-native';

/** Phones bring their own ways to move from day to day. */
export const calendarKeys: ViewProps = {};
export const tabStop = (_isStop: boolean): ViewProps => ({});
