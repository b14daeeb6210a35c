import { EmptyScreen } from '@/core/navigation/EmptyScreen';

export default function EditScreen() {
  return <EmptyScreen />;
}
