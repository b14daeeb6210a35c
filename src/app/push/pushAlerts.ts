/*
 * Turns the text of a push message into a banner, with a function for each look. Each passes
 * `showPushAlert` a loader for its view and the options that differ; that lays them over the
 * shared defaults and calls `showBanner`. A plain message can go to `showPushAlert` directly,
 * without a view.
 */
import type { ComponentType } from 'react';
import { Easing } from 'react-native';
import { showBanner, type BannerOptions } from '@/components/alerts/bannerQueue';

/**
 * The outer call only fixes the name, which must be an export of `alertViews`; the import starts
 * when the returned function is called.
 */
const alertView =
  (name: keyof typeof import('./alertViews')) => async (): Promise<ComponentType<any>> =>
    (await import('./alertViews'))[name];

type PushText = { title: string; body: string };
type WithProps = { componentProps: Record<string, unknown> };
/** The message arrived while the app was in the foreground. */
type InApp = { inApp: boolean };

/** All push alerts stay until they are closed, and wait their turn unless they are told otherwise. */
export function showPushAlert({ title, body }: PushText, options: BannerOptions = {}): void {
  // `options` is spread last, so a caller's value wins: for irrigation with `inApp` true, 'reset'
  // replaces 'standby'.
  showBanner({
    title,
    description: body,
    duration: 0,
    queueMode: 'standby',
    showAnimationDuration: 800,
    showEasing: Easing.bounce,
    ...options,
  });
}

const queueModeOf = ({ inApp }: InApp) => (inApp ? 'reset' : 'standby');

export const showIrrigation = (alert: PushText & InApp) =>
  showPushAlert(alert, {
    announcement: alert.body, // it shows no title
    loadView: alertView('IrrigationAlert'),
    queueMode: queueModeOf(alert),
    hideOnPress: false,
  });

/**
 * `text` may carry more fields than its type names, but `showPushAlert` picks out only `title` and
 * `body`.
 */
export const showInfo = ({ componentProps, ...text }: PushText & WithProps) =>
  showPushAlert(text, {
    loadView: alertView('InfoAlert'),
    componentProps,
  });

export const showBadges = ({ componentProps, ...text }: PushText & WithProps) =>
  showPushAlert(text, {
    loadView: alertView('Badges'),
    componentProps,
    isCard: true,
  });

export const showMeasurements = (text: PushText) =>
  showPushAlert(text, {
    loadView: alertView('MeasurementsAlert'),
    hideOnPress: false,
  });

export const showPartnership = (text: PushText) =>
  showPushAlert(text, {
    loadView: alertView('PartnershipAlert'),
    hideOnPress: false,
  });

export const showChat = (text: PushText) =>
  showPushAlert(text, {
    loadView: alertView('ChatAlert'),
    hideOnPress: false,
  });

export const showSocial = ({ componentProps, ...alert }: PushText & InApp & WithProps) =>
  showPushAlert(alert, {
    loadView: alertView('SocialAlert'),
    componentProps,
    queueMode: queueModeOf(alert),
  });
