/** A browser takes the heading from around the button. */
export const headingRole = {};
