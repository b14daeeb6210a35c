/** Phones run the animation beside the script thread. */
export const animationDriver = { useNativeDriver: true };
