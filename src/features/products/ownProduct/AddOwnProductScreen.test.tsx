/*
 * Checks the own product form down to the requests it sends: saving during a photo upload, taking
 * out a unit, and repeating a save whose answer got lost. The photo picker is mocked, so a test
 * hands over a photo by calling the captured `choosePhoto`. The store is shared by the tests, so
 * each loads the products it depends on.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { PhotoPicker } from '@/components/photo/PhotoPicker';
import { navigate } from '@/core/navigation/navigate';
import { store } from '@/core/store/store';
import type { OwnProduct } from '../records';
import { loadOwnItems } from '../store';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import AddOwnProductScreen from './AddOwnProductScreen';

let choosePhoto: React.ComponentProps<typeof PhotoPicker>['onPhoto'];
jest.mock('@/components/photo/PhotoPicker', () => ({
  PhotoPicker: ({ onPhoto }: React.ComponentProps<typeof PhotoPicker>) => {
    // Taken anew on each render, so a test calls the handler of the latest one.
    choosePhoto = onPhoto;
    return null;
  },
}));

/**
 * The code begins with zeros and must stay text; as a number it would lose them.
 */
const cake: OwnProduct = {
  id: 8,
  title: 'Ciasto',
  brand: '',
  gtin: '00012348',
  macro_energy: 310,
  macro_fats: 12.5,
  macro_carbohydrates: 40,
  macro_proteins: 5,
  image: null,
  allow_public: true,
  variants: [],
};
const PHOTO = 'diet/diary/user/product/photo/8';
const PRODUCT = 'diet/diary/user/product/8';

test('a save right after a new photo keeps that photo, and what was typed meanwhile', async () => {
  store.dispatch(loadOwnItems({ products: [cake] }));
  openScreens({ Home: null, DietLogAddOwnProduct: AddOwnProductScreen });
  await act(async () => navigate('DietLogAddOwnProduct', { id: 8 }));
  answer(PHOTO, { Product: { ...cake, image: { uri: 'https://x.pl/8.jpg' } } });
  answer(PRODUCT, { Product: cake });

  // Keeps the photo's answer back, so that the save is pressed while the upload is still under
  // way.
  const release = holdAnswers(PHOTO);
  await act(async () => void choosePhoto({ dataUri: 'data:image/jpeg;base64,AA' } as never));
  fireEvent.changeText(screen.getByLabelText(/^Nazwa produktu/), 'Ciasto babci');
  fireEvent.press(screen.getByRole('button', { name: 'Zapisz zmiany' }));
  await settle();
  // Both actions take turns under 'products', so the save may not go out before the photo is done.
  // It reads the stored picture when its turn comes, and so sends the new address instead of an
  // empty one.
  expect(requestsTo(PRODUCT)).toEqual([]);
  release();
  await settle();
  expect(requestsTo(PRODUCT)).toMatchObject([
    {
      data: {
        name: 'Ciasto babci',
        gtin: '00012348',
        image: 'https://x.pl/8.jpg',
        allow_public: true,
        variants: [],
      },
    },
  ]);
});

test('a unit taken out of a product loses its weight, and the others keep theirs', async () => {
  openScreens({ Home: null, DietLogAddOwnProduct: AddOwnProductScreen });
  await act(async () => navigate('DietLogAddOwnProduct', { id: 8 }));
  const variants = [
    { name: 'kubek', weight: 250 },
    { name: 'porcja', weight: 150 },
  ];
  // Loaded after the form was opened: the units have to reach fields that are already on screen.
  await act(async () => {
    store.dispatch(loadOwnItems({ products: [{ ...cake, variants }] }));
  });
  // The weight takes whole grams, so '180,5 g' must end up as 180.
  fireEvent.changeText(screen.getByLabelText('porcja, g'), '180,5 g');
  fireEvent.press(screen.getByRole('button', { name: 'Pokaż więcej wariantów' }));
  await settle();
  expect(screen.getByText('180 g')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('checkbox', { name: 'kubek' }));

  answer(PRODUCT, { Product: cake });
  // `hidden` lets the query find the button even while the open list of units hides it from
  // accessibility.
  fireEvent.press(screen.getByRole('button', { name: 'Zapisz zmiany', hidden: true }));
  await settle();
  expect(requestsTo(PRODUCT)).toMatchObject([
    { data: { name: 'Ciasto', variants: [{ name: 'porcja', weight: 180 }] } },
  ]);
});

test('a new product whose answer got lost is not made twice', async () => {
  const NEW = 'diet/diary/user/product';
  // Product 8 has the same energy as the one about to be made. It has to be known beforehand, or
  // it could be taken for the new one.
  store.dispatch(loadOwnItems({ products: [cake] }));
  openScreens({ Home: null, DietLogAddOwnProduct: AddOwnProductScreen });
  await act(async () => navigate('DietLogAddOwnProduct'));
  const type = (label: RegExp, text: string) =>
    fireEvent.changeText(screen.getByLabelText(label), text);
  const save = async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Dodaj produkt' }));
    await settle();
  };
  type(/^Nazwa produktu/, 'Ciasto');
  type(/^Wartość energetyczna/, '310');
  for (const nutrient of [/^Tłuszcze/, /^Węglowodany/, /^Białka/]) type(nutrient, '12,5');
  // The product may have been made although no answer came, which is the case the next save must
  // handle.
  loseConnection(NEW);
  await save();

  // Now the list also holds product 9: its id is new and its energy matches the typed 310, so it
  // is taken as the one made by the first save.
  answer('/user/meals-and-products', { products: [cake, { ...cake, id: 9 }] });
  answer(`${NEW}/9`, { Product: { ...cake, id: 9 } });
  await save();
  // No second creation; the typed values go to product 9 as a change instead.
  expect(requestsTo(NEW)).toHaveLength(1);
  expect(requestsTo(`${NEW}/9`)).toMatchObject([{ data: { name: 'Ciasto', macro_fats: 12.5 } }]);
});
