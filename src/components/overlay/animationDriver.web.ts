/** The browser has one thread for both. */
export const animationDriver = { useNativeDriver: false };
