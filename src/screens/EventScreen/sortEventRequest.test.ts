/*
 * Checks `sortEventRequest` with a table of platform, address and expected decision. The same
 * address may appear for both platforms, as the playlist does, because the outcome depends on the
 * platform.
 */
import { ENV } from "@/platform/env";
import { sortEventRequest } from "./sortEventRequest";

/**
 * Taken from the configuration, so the first-party cases hold for whichever host is set.
 */
const { host } = new URL(ENV.PRODUCT_WEB_URL);
const playlist = "https://www.youtube.com/playlist?list=1";
const intent = (query: string) => `intent://open?${query}#Intent;scheme=shop;end`;
/**
 * Has no `opens` key; `toEqual` treats a missing key and an undefined one as equal.
 */
const stays = { loads: true };
/**
 * A null address is a different result: the request is blocked and nothing is opened, as for the
 * malformed escape `%E0%A4%A`.
 */
const opens = (address: string | null) => ({ loads: false, opens: address });

test.each([
  ["android", `http://${host}/event/a`, stays],
  ["ios", `https://${ENV.SHARE_HOST}/event/a`, stays],
  ["ios", playlist, opens(playlist)],
  ["android", playlist, stays],
  [
    "android",
    "https://go.tavio.example/info/winter-duke?from=event",
    opens("zorlicharacter:///info/winter-duke?from=event"),
  ],
  ["ios", "http://link.tavio.example", opens("zorlicharacter://")],
  ["android", "https://go.tavio.example.evil.example/info/1", stays],
  [
    "android",
    intent("a=1&url=https%3A%2F%2Fshop.example%2F%3Fid%3D1&b=2"),
    opens("https://shop.example/?id=1"),
  ],
  ["android", intent("returnurl=first&url=second"), opens("first")],
  ["android", intent("url=%E0%A4%A"), opens(null)],
  ["android", intent("a=1"), opens(null)],
  ["ios", intent("url=x"), stays],
  ["ios", "https://news.example/", stays],
] as const)("on %s %s", (platform, address, decision) => {
  expect(sortEventRequest(address, platform)).toEqual(decision);
});
