/** For a button that heads a part of a screen: a phone knows one role, and adds that it can be pressed. */
export const headingRole = { accessibilityRole: 'header' } as const;
