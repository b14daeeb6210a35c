import { EmptyScreen } from '@/core/navigation/EmptyScreen';

export default function CompleteProfile() {
  return <EmptyScreen />;
}
