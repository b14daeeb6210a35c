/** What the order form tells of free days, and of whose link brings them. */
export const marketingLabel =
  'Chcę otrzymywać do 90 dni GRATIS przy następnych przedłużeniach pakietu oraz korzystać ze specjalnych promocji';

export const namesPartner = true;
