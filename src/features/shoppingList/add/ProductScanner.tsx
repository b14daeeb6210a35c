import { CodeScanner } from '@/components/scanner/CodeScanner';
import { searchProductsCodeAPI } from '@/features/products/requests';
import type { AddableProduct } from './AddableProducts';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  add: (product: AddableProduct) => Promise<void>;
};

/** Puts the product of a barcode on the list, and closes once it is there. */
export function ProductScanner({ isOpen, onClose, add }: Props) {
  return (
    <CodeScanner
      isOpen={isOpen}
      onClose={onClose}
      lookUp={async (code) => {
        const { Product: product } = await searchProductsCodeAPI(code);
        if (product) await add({ id: product.id, title: product.value, img: product.img });
        return product;
      }}
      onFound={onClose}
    />
  );
}
