/** For a button that heads a part of a screen: phones take one role, and say that it can be pressed. */
export const headingRole = { accessibilityRole: 'header' } as const;
