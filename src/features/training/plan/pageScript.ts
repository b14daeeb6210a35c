/** The page has to be drawn before it can be scrolled to a place. */
const FOCUS_DELAY_MS = 600;
/** A heading that is a link may move the page a moment after its press. */
const JUMP_MS = 100;

/**
 * Follows the page of a plan.
 * - Removes what the page shows under a mouse: on a phone it would open beside the exercise.
 * - Keeps headings, which link to "#", from scrolling to the top.
 * - Opens the routine of this name, with "" the first one, and without a name none.
 */
export const pageScript = (routineName?: string): string => `
<script>
(function () {
  addEventListener('click', function (event) {
    if (window.$) $('.item-exercise').off('hover mouseenter mouseleave');
    if (event.target.closest('a[href="#"]')) event.preventDefault();
  }, true);
  var name = ${asScriptText(routineName ?? null)};
  if (name === null) return;
  var headings = document.querySelectorAll('.screen-extended a.grid-title-collapse');
  var heading = Array.from(headings).find(function (link) {
    return link.textContent.includes(name);
  });
  if (!heading) return;
  setTimeout(function () {
    heading.click();
    setTimeout(function () {
      scrollTo({ top: heading.getBoundingClientRect().top + scrollY, behavior: 'smooth' });
    }, ${JUMP_MS});
  }, ${FOCUS_DELAY_MS});
})();
</script>`;

/** No text can end the script or begin another one. */
const asScriptText = (value: string | null) => JSON.stringify(value).replaceAll('<', '\\u003c');
