import { openExternal, setAppLinkOpener } from "./openExternal";

test("each address goes where it belongs, and unsafe ones nowhere", async () => {
  const openTab = jest.spyOn(window, "open").mockReturnValue(null);
  const openInApp = jest.fn(() => true);
  setAppLinkOpener(openInApp);

  expect(await openExternal("https://a.b/c")).toBe(true);
  expect(await openExternal("mailto:a@b.c")).toBe(true);
  expect(openTab.mock.calls.map(([url]) => url)).toEqual(["https://a.b/c", "mailto:a@b.c"]);
  expect(await openExternal("zorlicharacter://story/1")).toBe(true);
  expect(openInApp).toHaveBeenCalledWith("zorlicharacter://story/1");

  const unsafe = [
    "javascript:alert(1)",
    " javascript:alert(1)",
    "data:text/html,x",
    "file:///etc",
    "intent://x",
    "/page",
    "",
  ];
  for (const address of unsafe) expect([address, await openExternal(address)]).toEqual([address, false]);
  expect(openTab).toHaveBeenCalledTimes(2);
  expect(openInApp).toHaveBeenCalledTimes(1);
});
