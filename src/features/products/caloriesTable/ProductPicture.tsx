import { IngredientPicture } from '@/components/IngredientPicture';

/** A product in a list: its picture, or an empty square of the same size. */
export const ProductPicture = ({ img }: { img?: string | null }) => (
  <IngredientPicture img={img || null} size={40} />
);
