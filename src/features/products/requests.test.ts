import { answer } from '@/testing/answerRequests';
import { searchProductsCodeAPI } from './requests';

test.each([null, undefined, {}, [], ''])(
  'a barcode answered with %j is unknown',
  async (Product) => {
    answer('/diet/diary/5901234123457', { Product });
    expect(await searchProductsCodeAPI('5901234123457')).toEqual({ Product: null });
  },
);
