/*
 * Shows a toast for a result: the type picks the icon, and an error message that isn't blank
 * stands in small print below the title, inside the box that Toast draws.
 */
import { StyleSheet } from 'react-native';
import type { IconName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Toast } from './Toast';

export type BaseInfoProps = {
  type?: 'success' | 'error' | 'info';
  /** Small print under the title. */
  errorMessage?: string | null;
};

/**
 * There is no entry for 'info', so a toast of that type has its title alone.
 */
const icons: Record<string, IconName> = { success: 'checkmark-done', error: 'alert-circle' };

export function BaseInfo({
  title,
  type = 'info',
  errorMessage,
}: BaseInfoProps & { title: string }) {
  return (
    <Toast title={title} icon={icons[type]}>
      {typeof errorMessage === 'string' && errorMessage !== '' && (
        <Text style={styles.errorMessage}>{errorMessage}</Text>
      )}
    </Toast>
  );
}

const styles = StyleSheet.create({
  errorMessage: { fontSize: 12, textAlign: 'center', color: '#fff' },
});
