/*
 * Runs `isFirstPartyUrl` and the sign-in functions on addresses built from the environment's own
 * URLs, so the rows hold for whatever hosts are configured. The near misses differ from an
 * accepted address in one part: host, scheme, port or user name.
 */
import { ENV } from "@/platform/env";
import { isFirstPartyUrl } from "./pages";

const { hostname, origin } = new URL(ENV.WEBVIEW_URL);

test.each([
  [`${ENV.SSO_WEBVIEW_URL}/pass?type=safety`, true],
  [`${ENV.PRODUCT_WEB_URL}/event/first-story`, true],
  [`https://${hostname}/store`, true],
  [`https://web.${hostname}/`, true],
  [`https://evil-${hostname}/`, false],
  [`https://${hostname}.evil.example/`, false],
  [`https://evil.example/?next=${origin}`, false],
  [`http://web.${hostname}/`, false],
  [`http://${hostname}:9999/`, false],
  [`${origin.replace("//", "//user@evil.example/")}`, false],
  ["javascript:alert(1)", false],
  ["not an address", false],
])("%s is a first-party page: %s", (address, isOwn) => {
  expect(isFirstPartyUrl(address)).toBe(isOwn);
});

test.each([
  ["https://login.tavio.example/", "https://login.tavio.example"],
  ["/v2/sso", `${origin}/v2/sso`],
  ["", ENV.SSO_WEBVIEW_URL],
  ["http://login.tavio.example", ENV.SSO_WEBVIEW_URL],
  ["javascript:alert(1)", ENV.SSO_WEBVIEW_URL],
])("the configured address %j moves the sign-in pages to %s", (address, base) => {
  // The first accepted address stays in a module variable. Loading a new copy for each row keeps
  // one row's address from deciding the next.
  jest.isolateModules(() => {
    const pages = jest.requireActual<typeof import("./pages")>("./pages");
    expect(pages.resolveSignInBase(address)).toBe(base);
    // The base URL doesn't change again.
    expect(pages.resolveSignInBase()).toBe(base);
    // `${base}/unregister` has a single slash because the base is stored without its trailing one.
    expect(pages.isSignInPage(`${base}/unregister`)).toBe(true);
    expect(pages.isSignInPage("https://evil.example/")).toBe(false);
  });
});
