/**
 * The renewal button's text outside iOS, broken into two lines.
 */
export const renewalOffer = 'Przedłuż plan przed zakończeniem \ni zyskaj do 90 dni gratis!';
