import type { ImageKey } from '@/core/images';
import type { ChallengeRecord } from './records';
import { categories } from './tables';

type Description = { title: string; color?: string; img?: ImageKey };

/** How a challenge shows: as its category does, or as the user has named and coloured it. */
export function describeChallenge({
  challenge,
  custom_title,
  custom_color,
}: ChallengeRecord): Description {
  const category = categories.find(({ api_type }) => api_type === challenge);
  if (category) return { title: category.label, color: category.bg, img: category.img };
  return { title: custom_title ?? '', color: custom_color };
}
