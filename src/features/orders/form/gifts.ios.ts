/** On iOS a purchase promises no free days and names nobody. */
export const marketingLabel = 'Chcę korzystać ze specjalnych promocji';

export const namesPartner = false;
