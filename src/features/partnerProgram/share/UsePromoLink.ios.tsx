/** On iPhones a friend's link opens the maker's site. */
export const UsePromoLink = () => null;
