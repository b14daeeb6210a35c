/** The page has to be drawn before it can be scrolled to a place. */
const FOCUS_DELAY_MS = 600;

/**
 * Stands behind the plan's page. It takes away what the page shows under a mouse, which on a phone
 * would open beside the exercise, and opens the routine of that name. Without a name none opens, with an
 * empty one the first.
 */
export const pageScript = (routineName?: string): string => `
<script>
(function () {
  addEventListener('click', function () {
    if (window.$) $('.item-exercise').off('hover mouseenter mouseleave');
  }, true);
  var name = ${asScriptText(routineName ?? null)};
  if (name === null) return;
  var headings = document.querySelectorAll('.screen-extended a.grid-title-collapse');
  var heading = Array.from(headings).find(function (link) {
    return link.textContent.includes(name);
  });
  if (!heading) return;
  setTimeout(function () {
    scrollTo({ top: heading.getBoundingClientRect().top + scrollY, behavior: 'smooth' });
    heading.click();
  }, ${FOCUS_DELAY_MS});
})();
</script>`;

/** No text can end the script or begin another one. */
const asScriptText = (value: string | null) => JSON.stringify(value).replaceAll('<', '\\u003c');
