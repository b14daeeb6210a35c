import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { RootState } from '@/core/store/rootReducer';
import type { RouteName } from './RouteParams';

/** What a feature shows inside a main tab. A `title` among the route's parameters goes first. */
export type StackScreens = {
  [Name in RouteName]?: {
    screen: ComponentType<any>;
    title?: string;
    options?: NativeStackNavigationOptions;
    /** The screen is there only as long as this holds. */
    when?: (state: RootState) => boolean;
  };
};
