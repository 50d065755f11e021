/** How a page speaks with the app that shows it. In a browser the app shows it in a frame. */
const phone = window.ReactNativeWebView;
const frame = !phone && parent !== window ? parent : undefined;
const frameOrigin = location.ancestorOrigins?.[0] ?? new URL(document.referrer || location.href).origin;

const waiting = new Map();
const listeners = new Map();
let lastId = 0;

function post(message) {
  const text = JSON.stringify(message);
  if (phone) phone.postMessage(text);
  // Only the page that framed us receives it; which pages may do so is settled by a header.
  else frame?.postMessage(text, frameOrigin);
}

export const tellApp = (name, payload = {}) => post({ name, payload });

/** Asks the app; nothing when no app shows the page. */
export function askApp(name, payload = {}) {
  if (!phone && !frame) return Promise.resolve(undefined);
  return new Promise((resolve) => {
    lastId += 1;
    waiting.set(lastId, resolve);
    post({ id: lastId, name, payload });
  });
}

export const onAppMessage = (name, listener) => listeners.set(name, listener);

/** A command for the screen that shows the page. */
export const commandApp = (method, ...args) => post({ type: "bridge", body: { method, args } });

export function openPage(address) {
  const { href } = new URL(address, location.href);
  if (frame) post({ name: "open_page", payload: { url: href } });
  else location.href = href;
}

export function stepBack() {
  if (frame) post({ name: "step_back" });
  else history.back();
}

const PATIENCE_MS = 3000;
/** Longer than any answer takes. Only a write that can't be sent again is waited for then. */
const LONGEST_MS = 10_000;

/** Asks again: an answer that is lost while another screen lies over the page must not hold up what is saved. */
async function getToken() {
  const late = Symbol();
  for (;;) {
    const patience = new Promise((resolve) => setTimeout(resolve, PATIENCE_MS, late));
    const answer = await Promise.race([askApp("get_access_token"), patience]);
    if (answer !== late) return answer;
  }
}

/** Calls a service in the name of the person who is signed in to the app. Sent again under its key, a write is done once. */
export async function request(method, path, body, key) {
  const token = await getToken();
  const answer = await fetch(path, {
    method,
    headers: {
      "Content-Type": "application/json",
      ...(token && { Authorization: `Bearer ${token}` }),
      ...(key && { "Idempotency-Key": key }),
    },
    body: body && JSON.stringify(body),
    signal: method === "GET" || key ? AbortSignal.timeout(LONGEST_MS) : undefined,
  }).catch(() => {
    throw new Error("인터넷 연결을 확인한 뒤 다시 시도해 주세요");
  });
  const content = await answer.json().catch(() => undefined);
  if (!answer.ok) {
    const { userMessage, message, code, data } = content ?? {};
    // An English message is for developers.
    const reason = [userMessage, message].find((text) => /[가-힣]/.test(text));
    throw Object.assign(new Error(reason ?? "요청을 처리하지 못했어요"), {
      code,
      data,
      status: answer.status,
    });
  }
  return content;
}

const applyTheme = (theme) => {
  if (theme === "dark" || theme === "light") document.documentElement.style.colorScheme = theme;
};
// The app names its theme in the first address alone.
const firstTheme = new URLSearchParams(location.search).get("theme");
if (firstTheme) sessionStorage.setItem("page-theme", firstTheme);
applyTheme(sessionStorage.getItem("page-theme"));
onAppMessage("theme_changed", ({ theme }) => applyTheme(theme));

addEventListener("message", ({ data, source, origin }) => {
  // The phone's own messages have no source.
  if (source && (source !== frame || origin !== frameOrigin)) return;
  const { id, name, payload } = JSON.parse(data);
  if (name) listeners.get(name)?.(payload);
  waiting.get(id)?.(payload);
  waiting.delete(id);
});

addEventListener("click", (event) => {
  const link = event.target.closest?.("a[href]");
  if (!frame || !link || link.target === "_blank" || link.getAttribute("href").startsWith("#")) return;
  event.preventDefault();
  openPage(link.href);
});

void askApp("get_app").then((app) => applyTheme(app?.theme));
