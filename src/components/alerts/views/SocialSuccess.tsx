/*
 * Draws a toast whose icon follows its type; a type that the table lacks leaves the title alone.
 */
import type { IconName } from '@/components/Icon';
import { Toast } from './Toast';

type Props = { title: string; type?: string };

const icons: Record<string, IconName> = {
  like: 'heart',
  post: 'square-outline',
  comment: 'chatbubble-outline',
};

export function SocialSuccess({ title, type = '' }: Props) {
  return <Toast title={title} icon={icons[type]} />;
}
