// Messages between a page and the app. Phones show the page in a web view, browsers in an iframe.
const webView = window.ReactNativeWebView;
const parentWindow = !webView && parent !== window ? parent : undefined;
const parentOrigin = location.ancestorOrigins?.[0] ?? new URL(document.referrer || location.href).origin;

const pendingRequests = new Map();
const listeners = new Map();
let lastId = 0;

function post(message) {
  const text = JSON.stringify(message);
  if (webView) webView.postMessage(text);
  // The header `frame-ancestors` limits which sites can be the parent.
  else parentWindow?.postMessage(text, parentOrigin);
}

export const tellApp = (name, payload = {}) => post({ name, payload });

/** Sends a request to the app. Resolves with undefined when the page is open outside the app. */
export function askApp(name, payload = {}) {
  if (!webView && !parentWindow) return Promise.resolve(undefined);
  return new Promise((resolve) => {
    lastId += 1;
    pendingRequests.set(lastId, resolve);
    post({ id: lastId, name, payload });
  });
}

export const onAppMessage = (name, listener) => listeners.set(name, listener);

/** Sends a navigation request to the screen that shows the page. */
export const commandApp = (method, ...args) => post({ type: "bridge", body: { method, args } });

export function openPage(address) {
  const { href } = new URL(address, location.href);
  if (parentWindow) post({ name: "open_page", payload: { url: href } });
  else location.href = href;
}

export function stepBack() {
  if (parentWindow) post({ name: "step_back" });
  else history.back();
}

const TOKEN_TIMEOUT_MS = 3000;
/** Doesn't apply to writes without an idempotency key, since they can't be repeated. */
const REQUEST_TIMEOUT_MS = 10_000;

/** Repeats the request until it is answered: answers can get lost while another screen covers the page. */
async function getToken() {
  const timeout = Symbol();
  for (;;) {
    const timer = new Promise((resolve) => setTimeout(resolve, TOKEN_TIMEOUT_MS, timeout));
    const answer = await Promise.race([askApp("get_access_token"), timer]);
    if (answer !== timeout) return answer;
  }
}

/** Calls a service as the signed-in user. With an idempotency key, a repeated write runs once. */
export async function request(method, path, body, key) {
  const token = await getToken();
  const response = await fetch(path, {
    method,
    headers: {
      "Content-Type": "application/json",
      ...(token && { Authorization: `Bearer ${token}` }),
      ...(key && { "Idempotency-Key": key }),
    },
    body: body && JSON.stringify(body),
    signal: method === "GET" || key ? AbortSignal.timeout(REQUEST_TIMEOUT_MS) : undefined,
  }).catch(() => {
    throw new Error("인터넷 연결을 확인한 뒤 다시 시도해 주세요");
  });
  const content = await response.json().catch(() => undefined);
  if (!response.ok) {
    const { userMessage, message, code, data } = content ?? {};
    // English messages are for developers.
    const reason = [userMessage, message].find((text) => /[가-힣]/.test(text));
    throw Object.assign(new Error(reason ?? "요청을 처리하지 못했어요"), {
      code,
      data,
      status: response.status,
    });
  }
  return content;
}

const applyTheme = (theme) => {
  if (theme === "dark" || theme === "light") document.documentElement.style.colorScheme = theme;
};
// Only the first page's address has the theme.
const initialTheme = new URLSearchParams(location.search).get("theme");
if (initialTheme) sessionStorage.setItem("page-theme", initialTheme);
applyTheme(sessionStorage.getItem("page-theme"));
onAppMessage("theme_changed", ({ theme }) => applyTheme(theme));

addEventListener("message", ({ data, source, origin }) => {
  // Messages in a web view have no source.
  if (source && (source !== parentWindow || origin !== parentOrigin)) return;
  const { id, name, payload } = JSON.parse(data);
  if (name) listeners.get(name)?.(payload);
  pendingRequests.get(id)?.(payload);
  pendingRequests.delete(id);
});

addEventListener("click", (event) => {
  const link = event.target.closest?.("a[href]");
  if (!parentWindow || !link || link.target === "_blank" || link.getAttribute("href").startsWith("#")) return;
  event.preventDefault();
  openPage(link.href);
});

void askApp("get_app").then((app) => applyTheme(app?.theme));
