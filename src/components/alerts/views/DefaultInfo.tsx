/*
 * Draws a toast with a copy icon for type 'copy' and none otherwise.
 */
import { Toast } from './Toast';

type Props = { title: string; type?: string };

export function DefaultInfo({ title, type }: Props) {
  return <Toast title={title} icon={type === 'copy' ? 'copy' : undefined} />;
}
