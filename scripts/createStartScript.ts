/**
 * Script that starts the app. If the app's scripts failed to load, it shows a message and retries. If they no longer
 * exist after a release, it reloads the page.
 */
export const createStartScript = (start: string) => `<script type="module">
const start = () => { ${start} };
const load = (src) => new Promise((onload, onerror) => {
  document.head.append(Object.assign(document.createElement("script"), { src, onload, onerror }));
});
const waitForConnection = (ms) => new Promise((end) => {
  setTimeout(end, ms);
  addEventListener("online", end, { once: true });
});
async function retryStart() {
  const scripts = Array.from(document.querySelectorAll("script[defer]"), (script) => script.getAttribute("src"));
  const messageTimer = setTimeout(() => { document.querySelector("#splash p").hidden = false; }, 1000);
  for (let pause = 1000; ;) {
    try {
      for (const src of scripts) await load(src);
      clearTimeout(messageTimer);
      return start();
    } catch {}
    const page = await fetch(location, { cache: "no-cache" }).then((answer) => answer.ok && answer.text(), () => "");
    if (page && !page.includes(scripts[0])) return location.reload();
    const isOnline = await waitForConnection(pause);
    pause = isOnline ? 1000 : Math.min(pause * 2, 16000);
  }
}
window.hasLoadError ? retryStart() : start();
</script>`;
