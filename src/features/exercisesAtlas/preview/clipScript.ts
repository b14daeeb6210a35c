/**
 * Stands behind an exercise's page. Where its clip can't be loaded, the page says so; the clip is
 * tried again at a press, and by itself once the connection is back. The picture that stands for it
 * meanwhile takes no more room than the clip. Who wants less motion starts it by a press.
 */
export const clipScript = `
<style>
video { aspect-ratio: 16 / 9; }
.retry { position: absolute; top: 48vw; left: 50%; transform: translate(-50%, -50%); min-height: 44px; padding: 10px 20px; border: 0; border-radius: 22px; background: #092d47; color: #fff; font: 600 15px sans-serif; white-space: nowrap; }
</style>
<script>
var waits = matchMedia('(prefers-reduced-motion: reduce)').matches;
document.querySelectorAll('video').forEach(function (clip) {
  if (waits) {
    clip.autoplay = false;
    clip.controls = true;
    clip.pause();
  }
  var button = document.createElement('button');
  button.className = 'retry';
  button.textContent = 'Wczytaj film ponownie';
  function retry() {
    if (!button.isConnected) return;
    button.remove();
    clip.load();
  }
  function offerRetry() { clip.after(button); }
  clip.addEventListener('error', offerRetry, true); // a source's failure doesn't rise to its clip
  clip.addEventListener('loadeddata', function () { button.remove(); });
  // For a failure before this script ran. Until it ends, a clip that is fine has no source yet either.
  setTimeout(function () {
    if (clip.networkState === HTMLMediaElement.NETWORK_NO_SOURCE) offerRetry();
  });
  button.addEventListener('click', retry);
  addEventListener('online', retry);
});
</script>`;
