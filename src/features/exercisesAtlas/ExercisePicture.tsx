import { Picture } from '@/components/Picture';
import type { AtlasExercise } from './records';

type Props = { image: AtlasExercise['image']; height: number };

/** The atlas's pictures are wider than high; cut to a square they lose heads and barbells. */
const RATIO = 395 / 305;

/** An exercise in a row; nothing for one without a picture. */
export const ExercisePicture = ({ image, height }: Props) =>
  image.includes('https://') ? (
    <Picture
      uri={image}
      placeholder="navExercisesAtlas"
      style={{ height, width: Math.round(height * RATIO), borderRadius: 8 }}
    />
  ) : null;
