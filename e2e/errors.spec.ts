/*
 * Checks how the app recovers when a screen can't load, either because the network is gone or
 * because the code it asks for no longer exists.
 */
import { expect, test } from "./test";

test("a screen that fails to load doesn't affect others and recovers with the network", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn();
  // The home beneath may have failed, too.
  const failure = page.getByRole("alert").getByText("일시적인 네트워크 오류입니다");
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
  await page.context().setOffline(true);
  await page.getByRole("tab", { name: "MY" }).click();
  await expect(failure).toBeVisible();

  await page.getByRole("button", { name: "새로고침" }).click();
  await expect(failure).toBeVisible();
  await page.getByRole("button", { name: "이전 페이지" }).click();
  await expect(page.getByRole("tab", { name: "홈", selected: true })).toBeVisible();

  await page.getByRole("tab", { name: "MY" }).click();
  // The screen was opened offline, and nobody presses the refresh button: the return of the
  // network alone must load it.
  await page.context().setOffline(false);
  await expect(page.getByText("지우개가루")).toBeVisible();
});

test("an outdated page reloads when its code is missing", async ({ page, openSignedIn }) => {
  let openings = 0;
  page.on("domcontentloaded", () => {
    if (!page.url().endsWith(".svg")) openings += 1;
  });
  // The screen's code is missing during the first opening and served from the second on, so only a
  // reload can help.
  await page.route("**/MyProfileScreen-*.js", (route) =>
    openings > 1 ? route.continue() : route.fulfill({ status: 404 }),
  );
  // Opening the page works as usual. Any other request for the root gets a document that names a
  // different script, which marks the running page as outdated.
  await page.route("**/", (route) =>
    route.request().isNavigationRequest()
      ? route.continue()
      : route.fulfill({ body: '<script src="/_expo/static/js/new/index-new.js">' }),
  );
  await openSignedIn();
  await page.getByRole("tab", { name: "MY" }).click();
  await expect(page.getByText("지우개가루")).toBeVisible();
  // The first opening and one reload; more would mean that the page keeps reloading.
  expect(openings).toBe(2);
});
