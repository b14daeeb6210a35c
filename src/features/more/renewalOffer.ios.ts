/**
 * On iOS the bundler picks this button text over renewalOffer.ts.
 */
export const renewalOffer =
  'Przedłuż plan i dalej realizuj wyznaczone cele z pomocą naszych ekspertów!';
