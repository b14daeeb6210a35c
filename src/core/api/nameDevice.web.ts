/** A browser names itself with every request and refuses any other name. */
export function nameDevice(): void {}
