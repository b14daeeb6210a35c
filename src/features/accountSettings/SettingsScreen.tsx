import { EmptyScreen } from '@/core/navigation/EmptyScreen';

export default function SettingsScreen() {
  return <EmptyScreen />;
}
