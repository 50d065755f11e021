import { drawPage } from "./html";

/** Page that shows the app in a phone-sized iframe and keeps the address bar in sync. */
export const drawFramePage = () =>
  drawPage({
    title: "타비오",
    style: `
body { display: grid; place-items: center; background: light-dark(#E9E7E4, #050505); }
iframe { width: 390px; height: min(844px, calc(100dvh - 48px)); border: 0; border-radius: 36px; background: var(--surface);
  box-shadow: 0 0 0 10px light-dark(#1A1918, #27272A), 0 24px 60px rgba(0, 0, 0, .25); }`,
    body: `<iframe title="타비오" allow="clipboard-write"></iframe>`,
    script: `
const frame = document.querySelector("iframe");
// Parse it like the browser, which removes tabs and converts "\\" to "/".
const wanted = Object.assign(document.createElement("a"), { href: decodeURIComponent(location.hash.slice(1)) || "/" });
frame.src = wanted.origin === location.origin ? wanted.href : "/";
setInterval(() => {
  const at = frame.contentWindow.location;
  if (at.origin !== location.origin) return;
  document.title = frame.contentDocument.title;
  const address = at.pathname + at.search;
  if (address !== location.pathname + location.search) history.replaceState(null, "", address);
}, 500);`,
  });
