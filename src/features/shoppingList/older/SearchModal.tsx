/*
 * Joins the catalogue search to one list, so that found products can be added to it or taken off.
 * `AddableProducts` gets the search rows together with a map from title to product id, built from
 * the list at each render, and so follows the store after each change. Adding and removing go
 * through the thunks of `./actions`.
 */
import { manageErrors } from '@/core/errors/manageErrors';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { CatalogueSearchModal } from '@/features/products/search/CatalogueSearchModal';
import { removeProduct, updateProduct } from './actions';
import { AddableProducts, toRows } from '../add/AddableProducts';
import type { ShoppingListRecord } from '../records';

type Props = { isOpen: boolean; onClose: () => void; list: ShoppingListRecord };

/** Puts products on a list that was made by hand. */
export function SearchModal({ isOpen, onClose, list: { id: listId, products } }: Props) {
  const dispatch = useAppDispatch();
  // Of two products with one title the first counts.
  const onList = new Map([...products].reverse().map(({ title, id }) => [title, id]));
  // An empty query passes undefined and not an empty result, which keeps "nothing asked" apart
  // from "nothing found". `clear` runs only when a change succeeds; a failure goes to
  // `manageErrors` and leaves the query alone.
  return (
    <CatalogueSearchModal
      isOpen={isOpen}
      onClose={onClose}
      label="Dodaj produkt"
      placeholder="Dodaj produkt..."
      closeLabel="Dalej"
    >
      {({ query, results, clear }) => (
        <AddableProducts
          found={query === '' ? undefined : toRows(results, query)}
          onList={onList}
          add={({ title, img }) =>
            dispatch(updateProduct({ listId, title, img: img || null })).then(clear, manageErrors)
          }
          remove={(id) => dispatch(removeProduct({ listId, id })).then(clear, manageErrors)}
        />
      )}
    </CatalogueSearchModal>
  );
}
