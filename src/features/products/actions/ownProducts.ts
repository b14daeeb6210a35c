import { inTurn } from '@/core/api/inTurn';
import { sendOnce } from '@/core/api/sendOnce';
import { sendChange } from '@/core/api/sendChange';
import { findById } from '@/core/lists/findById';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import type { OwnProductValues, SentImage } from '../records';
import {
  createOwnProductAPI,
  getOwnAllAPI,
  removeOwnProductAPI,
  updateOwnProductAPI,
  updateOwnProductImageAPI,
} from '../requests';
import { removeOwnProduct, updateOwnProduct, updateOwnProductImage } from '../store';
import { knownIds } from './knownIds';

/**
 * Saves one of the user's own products. One without an id is new: `key`, which its form has made, sees
 * to it that it is made once.
 */
export const v22addOrUpdateProduct =
  (values: OwnProductValues, id: RecordId | undefined, key: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn('own products', async () => {
      const answer = id
        ? await updateOwnProductAPI(values, id)
        : await sendOnce(key, {
            send: () => createOwnProductAPI(values),
            held: () => dispatch(knownIds('ownProducts')),
            find: async (isNew) => {
              const { products = [] } = await getOwnAllAPI();
              const made = products.find(
                (product) => isNew(product) && product.title.trim() === values.name.trim(),
              );
              return made && { Product: made };
            },
            change: ({ Product }) => updateOwnProductAPI(values, Product.id),
          });
      dispatch(updateOwnProduct(answer));
    });

/** Changes the picture of an own product; null removes it. */
export const v22updateProductImage =
  (image: SentImage, id: RecordId): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn('own products', async () => {
      dispatch(updateOwnProductImage(await updateOwnProductImageAPI(image, id)));
    });

export const v22removeOwnProduct =
  (id: RecordId): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn('own products', async () => {
      await sendChange({
        send: () => removeOwnProductAPI(id),
        find: async () => {
          const { products = [] } = await getOwnAllAPI();
          return findById(products, id) ? undefined : true;
        },
      });
      dispatch(removeOwnProduct(id));
    });
