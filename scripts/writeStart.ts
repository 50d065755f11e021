/**
 * The page's last script, which starts the app. Where a cut line has swallowed the app's own, nobody else could help:
 * it says so when that lasts, and asks for them again until they come. After a release they never will, but then the
 * server has a page that names others.
 */
export const writeStart = (start: string) => `<script type="module">
const start = () => { ${start} };
const load = (src) => new Promise((onload, onerror) => {
  document.head.append(Object.assign(document.createElement("script"), { src, onload, onerror }));
});
const rest = (ms) => new Promise((end) => {
  setTimeout(end, ms);
  addEventListener("online", end, { once: true });
});
async function startLater() {
  const scripts = Array.from(document.querySelectorAll("script[defer]"), (script) => script.getAttribute("src"));
  const word = setTimeout(() => { document.querySelector("#splash p").hidden = false; }, 1000);
  for (let pause = 1000; ;) {
    try {
      for (const src of scripts) await load(src);
      clearTimeout(word);
      return start();
    } catch {}
    const page = await fetch(location, { cache: "no-cache" }).then((answer) => answer.ok && answer.text(), () => "");
    if (page && !page.includes(scripts[0])) return location.reload();
    const isBack = await rest(pause);
    pause = isBack ? 1000 : Math.min(pause * 2, 16000);
  }
}
window.isCut ? startLater() : start();
</script>`;
