/*
 * Offers script updates from the test backend and checks when the app restarts into them and that
 * it stays usable when they fail. The stored label tells whether an update was installed. Most
 * tests replace the page's clock before the app opens, so that minutes pass at once; the backend's
 * delays still take real time. The offer too must be set before opening the app.
 */
import type { Page } from "@playwright/test";
import { setVisibility } from "./setVisibility";
import { expect, test } from "./test";

const PROGRESS = "최신 버전을 다운로드 중입니다";

/**
 * Gives an empty string while no update is stored, so callers can compare it without handling
 * null.
 */
const getLabel = (page: Page) =>
  page.evaluate(() => localStorage.getItem("tavio-app-storage\\code-push-metadata") ?? "");

test("a mandatory update shows its progress and runs after a restart", async ({
  openSignedIn,
  backend,
  page,
}) => {
  await backend.operate({ scriptUpdate: { label: "v12", isMandatory: true } });
  await openSignedIn();
  await expect(page.getByText(PROGRESS)).toBeVisible();
  await expect(page.getByRole("tab", { name: "홈" })).toBeHidden();
  // `openSignedIn` has already waited for its own page loads, so this one is the restart.
  await page.waitForEvent("load");
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
  await expect(page.getByText(PROGRESS)).toBeHidden();
  await expect
    .poll(() => backend.getReceived("updates/confirm"))
    .toEqual([{ label: "v12", platform: "android" }]);

  // Waiting starts before the click; a quick request could otherwise be missed.
  const request = page.waitForRequest((each) => each.url().includes("/api/tavio/"));
  await page.getByRole("tab", { name: "MY" }).click();
  expect((await request).headers()["code-push-version"]).toBe("v12");
});

test("an optional update is installed after some minutes in the background", async ({
  openSignedIn,
  backend,
  page,
}) => {
  await page.clock.install();
  await backend.operate({ scriptUpdate: { label: "v13", isMandatory: false } });
  const downloaded = page.waitForEvent("requestfinished", (each) => each.url().includes("/packages/v13"));
  await openSignedIn();
  await downloaded;
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();

  await setVisibility(page, "hidden");
  // 100 seconds in the background leave the app as it is. The 181 seconds of the second absence
  // bring the restart.
  await page.clock.fastForward(100_000);
  await setVisibility(page, "visible");
  expect(await getLabel(page)).toBe("");
  await setVisibility(page, "hidden");
  // Registered before the clock moves, because the restart may come while it does.
  const restarted = page.waitForEvent("load");
  await page.clock.fastForward(181_000);
  await restarted;
  expect(await getLabel(page)).toContain("v13");
});

for (const [name, fault] of [
  ["fails", { status: 500 }],
  ["takes too long", { delayMs: 1000 }],
] as const) {
  test(`the app can be used after a mandatory update ${name}`, async ({ openSignedIn, backend, page }) => {
    const finished = { count: 0 };
    page.on("requestfinished", (request) => {
      // A response with status 500 counts as finished too, so both kinds of fault can reach the
      // same count.
      if (request.url().includes("/packages/")) finished.count += 1;
    });
    await page.clock.install();
    await backend.operate({
      scriptUpdate: { label: "v14", isMandatory: true },
      faults: [{ path: "/packages/", ...fault }],
    });
    await openSignedIn("/settings");
    await expect(page.getByText(PROGRESS)).toBeVisible();
    await expect(async () => {
      // Moves the app's time in steps of five seconds and looks for the message after each. One
      // big jump could pass over the moment in which it is shown.
      await page.clock.fastForward(5000);
      await expect(page.getByText("업데이트에 실패했어요. 앱을 다시 실행해주세요")).toBeVisible({
        timeout: 200,
      });
    }).toPass({ intervals: [100] });
    await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();

    // Late downloads must not restart the app.
    await expect.poll(() => finished.count).toBe(3);
    // Read after the third download has finished, so a late one has had its chance to store a
    // label.
    expect(await getLabel(page)).toBe("");
  });
}

test("the app can be used after the connection is lost during a mandatory update", async ({
  openSignedIn,
  backend,
  page,
}) => {
  await page.clock.install();
  await backend.operate({
    scriptUpdate: { label: "v15", isMandatory: true },
    faults: [{ path: "/packages/", delayMs: 1000, drop: "before" }],
  });
  await openSignedIn();
  await expect(page.getByText(PROGRESS)).toBeVisible();
  // The connection is cut once the progress is visible, so the app already knows of the update and
  // is waiting for it.
  await page.context().setOffline(true);
  await expect(async () => {
    await page.clock.fastForward(5000);
    await expect(page.getByRole("tab", { name: "홈" })).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [100] });
});
