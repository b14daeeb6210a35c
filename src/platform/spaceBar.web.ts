const ROLES = ['checkbox', 'radio', 'switch', 'tab'];

/**
 * The space bar presses what somebody ticks or chooses, as everywhere in a browser. The kit hears it on
 * buttons alone.
 */
document.addEventListener('keydown', (event) => {
  const control = event.target;
  if (event.key !== ' ' || event.defaultPrevented || !(control instanceof HTMLDivElement)) return;
  if (!ROLES.includes(control.getAttribute('role') ?? '')) return;
  event.preventDefault(); // or the page would scroll
  if (!event.repeat) control.click();
});
