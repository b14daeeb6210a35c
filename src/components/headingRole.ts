/**
 * For a button that heads a part of a screen. A phone takes only one role, and adds by itself that the
 * heading can be pressed.
 */
export const headingRole = { accessibilityRole: 'header' } as const;
