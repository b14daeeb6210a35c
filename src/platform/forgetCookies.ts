import { TurboModuleRegistry, type TurboModule } from 'react-native';

interface Networking extends TurboModule {
  clearCookies(callback: (wereThere: boolean) => void): void;
}

/**
 * Every request brings back what the service has put into its cookies, and on Android also what web pages have
 * put there.
 */
export function forgetCookies(): void {
  TurboModuleRegistry.get<Networking>('Networking')?.clearCookies(() => undefined);
}
