/** Opens a session for somebody and hands its tokens to the app that shows the page. */
export const SIGN_IN_SCRIPT = `
function postToApp(message) {
  const text = JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  // Only the page that framed us receives it; which pages may do so is settled by a header.
  else parent.postMessage(text, new URL(document.referrer || location.href).origin);
}
async function signIn(userId) {
  const answer = await fetch("/api/auth/v2/session", {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ userId }),
  });
  if (!answer.ok) throw new Error("no session");
  postToApp({ name: "authenticate", payload: await answer.json() });
}
`;
