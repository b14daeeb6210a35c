/*
 * Sends each change to the service first and puts the answer into the store afterwards, all within
 * the 'own products' turn. A request that fails skips the dispatch, so the store keeps what it
 * had.
 */
import { inTurn } from '@/core/api/inTurn';
import type { AppThunk } from '@/core/store/AppThunk';
import type { AnyId, OwnProductValues, SentImage } from '../records';
import {
  createOwnProductAPI,
  removeOwnProductAPI,
  updateOwnProductAPI,
  updateOwnProductImageAPI,
} from '../requests';
import {
  ActionRemoveOwnProduct,
  ActionUpdateOwnProductImage,
  ActionUpdateOwnProducts,
} from '../store';

/** Saves one of the user's own products; without an id it is a new one. */
export const v22addOrUpdateProduct =
  (values: OwnProductValues, id?: AnyId | null): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn('own products', async () => {
      // An empty, null or zero id counts as no id, so the product is created.
      const { Product } = await (id
        ? updateOwnProductAPI(values, id)
        : createOwnProductAPI(values));
      // The store takes the product as the service answered it, not the values that were sent.
      dispatch(ActionUpdateOwnProducts({ updatedProducts: [Product] }));
    });

/** Changes the picture of an own product; null removes it. */
export const v22updateProductImage =
  (image: SentImage, id: AnyId): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn('own products', async () => {
      const { Product } = await updateOwnProductImageAPI(image, id);
      dispatch(ActionUpdateOwnProductImage({ Product, id }));
    });

export const v22removeOwnProduct =
  (id: AnyId): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn('own products', async () => {
      // The id leaves the store only after this request has succeeded.
      await removeOwnProductAPI(id);
      dispatch(ActionRemoveOwnProduct({ id }));
    });
