/** Only the first two numbers count: nobody is called to the store for a small correction. */
export function isNeeded(installed: string, inStore: string): boolean {
  const [major = 0, minor = 0] = installed.split('.').map(Number);
  const [newMajor = 0, newMinor = 0] = inStore.split('.').map(Number);
  return newMajor > major || (newMajor === major && newMinor > minor);
}
