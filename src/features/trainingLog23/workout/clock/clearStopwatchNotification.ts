/** Takes back what the rest clock has shown and scheduled; a failure is nobody's concern. */
export async function clearStopwatchNotification(): Promise<void> {}
