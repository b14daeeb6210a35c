import type { Ref } from 'react';
import type { View, ViewProps } from 'react-native';

/** Phones bring their own ways to move through a list. */
export const listKeys: ViewProps = { role: 'list' };
export const focusWhenShown: Ref<View> = null;
