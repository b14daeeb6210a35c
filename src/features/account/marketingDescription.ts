import { settings } from '@/core/settings';

/** What somebody agrees to who wants to hear of offers. */
export const marketingDescription = `Wyrażam zgodę na otrzymywanie informacji o nowościach i promocjach na podane przeze mnie dane do kontaktu. Przyjmuję do wiadomości, że administratorem moich danych osobowych jest Kvoran spółka z ograniczoną odpowiedzialnością spółka komandytowa z siedzibą ${settings.registeredAddress}. Mam świadomość, że niniejszą zgodę mogę wycofać w dowolnym momencie bez wpływu na zgodność przetwarzania sprzed jej wycofania.`;
