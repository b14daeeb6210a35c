import { isKeptAs, isRounded } from '@/core/api/isKeptAs';
import { sendOnce } from '@/core/api/sendOnce';
import { sendChange } from '@/core/api/sendChange';
import { findById } from '@/core/lists/findById';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import type { OwnProduct, OwnProductValues, SentImage } from '../records';
import {
  createOwnProductAPI,
  getOwnAllAPI,
  removeOwnProductAPI,
  updateOwnProductAPI,
  updateOwnProductImageAPI,
} from '../requests';
import { removeOwnProduct, updateOwnProduct } from '../store';
import { getOwnAll } from './getOwnAll';
import { inTurnOfOwn } from './inTurnOfOwn';
import { knownIds } from './knownIds';

/** Takes over what was saved; when the answer didn't tell, all is read anew. */
const takeOver =
  ({ product }: { product?: OwnProduct }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (product) dispatch(updateOwnProduct(product));
    else await dispatch(getOwnAll(true)).catch(() => undefined);
  };

/**
 * Saves one of the user's own products. One without an id is new: `key`, which its form has made, sees
 * to it that it is made once. The photo of one that is there, and who may see it, stay as they are.
 */
export const v22addOrUpdateProduct = (
  values: OwnProductValues,
  id: RecordId | undefined,
  key: string,
): AppThunk<Promise<void>> =>
  inTurnOfOwn('products', async (dispatch, getState) => {
    const isSame = ({ macro_energy }: OwnProduct) => isRounded(macro_energy, values.macro_energy);
    const held = () => getState().products.ownProducts;
    const stored = findById(held(), id); // read here and no earlier, since a new photo may have been sent just before
    const { image = null, allow_public = false } = stored ?? {};
    const answer = id
      ? await changeProduct({ ...values, image: image?.uri ?? '', allow_public }, id)
      : await sendOnce(key, {
          send: () => createOwnProductAPI(values),
          held: () => dispatch(knownIds('ownProducts')),
          find: async (isNew) => {
            const { products } = await getOwnAllAPI();
            const product = products.find((own) => isNew(own) && isSame(own));
            return product && { product };
          },
          isShown: (isNew) => held().some((own) => isNew(own) && isSame(own)),
          change: async (made) =>
            made.product ? updateOwnProductAPI(values, made.product.id) : made,
        });
    await dispatch(takeOver(answer));
  });

const changeProduct = (values: OwnProductValues, id: RecordId) =>
  sendChange({
    send: () => updateOwnProductAPI(values, id),
    find: async () => {
      const product = findById((await getOwnAllAPI()).products, id);
      return product && isSaved(product, values) ? { product } : undefined;
    },
  });

/** Picture and `allow_public` aren't compared: the form changes neither. */
function isSaved(
  product: OwnProduct,
  { name, variants, image: _, allow_public: __, ...fields }: OwnProductValues,
): boolean {
  const weightOf = (unit: string) => product.variants.find((one) => one.name === unit)?.weight;
  return (
    isKeptAs(product.title, name) &&
    Object.entries(fields).every(
      ([field, value]) =>
        value === undefined || isKeptAs(product[field as keyof OwnProduct], value),
    ) &&
    product.variants.length === variants.length &&
    variants.every((variant) => isKeptAs(weightOf(variant.name), variant.weight))
  );
}

/** Changes the picture of an own product; null removes it. */
export const v22updateProductImage = (image: SentImage, id: RecordId): AppThunk<Promise<void>> =>
  inTurnOfOwn('products', async (dispatch, getState) => {
    const before = findById(getState().products.ownProducts, id)?.image?.uri;
    const answer = await sendChange({
      send: () => updateOwnProductImageAPI(image, id),
      find: async () => {
        const product = findById((await getOwnAllAPI()).products, id);
        const now = product?.image?.uri;
        const isChanged = image ? now !== undefined && now !== before : now === undefined;
        return product && isChanged ? { product } : undefined;
      },
      isRefusalFinal: true,
    });
    await dispatch(takeOver(answer));
  });

export const v22removeOwnProduct = (id: RecordId): AppThunk<Promise<void>> =>
  inTurnOfOwn('products', async (dispatch) => {
    await sendChange({
      send: () => removeOwnProductAPI(id),
      find: async () => {
        const { products } = await getOwnAllAPI();
        return findById(products, id) ? undefined : true;
      },
    });
    dispatch(removeOwnProduct(id));
  });
