/*
 * Checks who receives an address, the system, the app or nobody, and which addresses count as
 * secure. `openURL` is mocked, so nothing really opens.
 */
import { Linking } from "react-native";
import { isSecureUrl, openExternal, setAppLinkOpener } from "./openExternal";

const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
const openAppLink = jest.fn((address: string) => address.includes("feed"));
setAppLinkOpener(openAppLink);

test.each([
  ["https://a.example/x", "system"],
  ["HTTP://a.example", "system"],
  ["mailto:help@a.example", "system"],
  ["sms:0200000100", "system"],
  ["market://details?id=a", "system"],
  ["zorlicharacter://feed/7", "app"],
  ["https://localhost/feed/7", "app"],
  ["zorlicharacter://nowhere", "none"],
  ["javascript:alert(1)", "none"],
  [" javascript:alert(1)//https://a.example", "none"],
  ["intent://a#Intent;end", "none"],
  ["file:///etc/hosts", "none"],
  ["data:text/html,x", "none"],
])("%p is opened by: %s", async (address, receiver) => {
  openURL.mockClear();
  // True for the system and the app alike; the count of calls tells them apart.
  expect(await openExternal(address)).toBe(receiver !== "none");
  expect(openURL).toHaveBeenCalledTimes(receiver === "system" ? 1 : 0);
});

// `localhost.a.example` merely begins like the local host, so the whole name has to match.
test.each([
  ["https://a.example", true],
  ["http://localhost:4600/web/help", true],
  ["http://a.example", false],
  ["http://localhost.a.example", false],
  ["help", false],
])("whether %p is secure: %p", (address, expected) => expect(isSecureUrl(address)).toBe(expected));
