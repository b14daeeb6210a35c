/** Where the REST service answers. A phone build must be told; this is the emulator's way home. */
export const serviceOrigin = process.env.EXPO_PUBLIC_SERVICE_ORIGIN ?? 'http://10.0.2.2:4100';
