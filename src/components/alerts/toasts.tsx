/*
 * Draws short messages at the top of the screen: the views turn a `type` into an icon and hand it
 * with the title to one shared box. SlidingBanner renders them and passes `title` beside the
 * entries of `componentProps`, from which `type` and `errorMessage` come. They hold no state and
 * set no timer; closing is left to the banner around them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon, type IconName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';

/** The toasts of `BaseNotify` and `themedToasts`; their code loads with the first of them. */

type Kind = { title: string; type?: string };

export type BaseInfoProps = {
  type?: 'success' | 'error' | 'info';
  /** Small print under the title. */
  errorMessage?: string | null;
};

/**
 * "info" has no entry, so the lookup gives undefined and the toast is drawn without an icon.
 */
const baseIcons: Record<string, IconName> = { success: 'checkmark-done', error: 'alert-circle' };

export const BaseInfo = ({
  title,
  type = 'info',
  errorMessage,
}: BaseInfoProps & { title: string }) => (
  <Toast title={title} icon={baseIcons[type]}>
    {typeof errorMessage === 'string' && errorMessage !== '' && (
      <Text style={styles.errorMessage}>{errorMessage}</Text>
    )}
  </Toast>
);

export const DefaultInfo = ({ title, type }: Kind) => (
  <Toast title={title} icon={type === 'copy' ? 'copy' : undefined} />
);

/** The partner program's look like the app's own. */
export const PpSuccess = DefaultInfo;

const socialIcons: Record<string, IconName> = {
  like: 'heart',
  post: 'square-outline',
  comment: 'chatbubble-outline',
};

/**
 * An unknown type, or none, also means no icon.
 */
export const SocialSuccess = ({ title, type = '' }: Kind) => (
  <Toast title={title} icon={socialIcons[type]} />
);

type ToastProps = { title: string; icon?: IconName; children?: ReactNode };

/** The dark box that all toasts share. */
function Toast({ title, icon, children }: ToastProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.box, { marginTop: top + 10 }]}>
      <View style={styles.row}>
        {icon && <Icon name={icon} size={24} color={WHITE} />}
        <TextSemiBold style={styles.title}>{title}</TextSemiBold>
      </View>
      {children}
    </View>
  );
}

/**
 * Has to stand above `styles`, which reads it while the module loads; Toast reads it only when it
 * renders.
 */
const WHITE = '#ffffffe6';

/**
 * The box takes 94% of the width up to 500 points: about 338 on a window 360 wide, and 500 from
 * about 532 on.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    alignSelf: 'center',
    gap: 4,
    width: '94%',
    maxWidth: 500,
    marginBottom: 10,
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#ffffff26', // sets it off from a dark screen
    borderRadius: 12,
    backgroundColor: '#262626f2',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  errorMessage: { fontSize: 12, textAlign: 'center', color: '#fff' },
  title: { flexShrink: 1, fontSize: 16, textAlign: 'center', color: WHITE },
});
