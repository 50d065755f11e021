/*
 * Checks the notices and blocks that are controlled from outside while the app is open: minimum
 * version, maintenance, outages and recommended updates. The tests change settings in the backend
 * and expect the open page to follow without being reloaded. Only the outage notice needs help,
 * from a fake clock that brings its next refresh forward. The last test makes its change on the
 * operator's page in a second tab instead.
 */
import { expect, test } from "./test";

test("the app is blocked below the minimum version and reloads after the update", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/settings");
  const settings = page.getByRole("heading", { name: "설정" });
  await expect(settings).toBeVisible();
  // The app's version lies between the two minimums: 9.0.0 blocks it and 1.0.0 lets it in again.
  await backend.operate({ minVersion: { android: "9.0.0" } });
  await expect(page.getByText("타비오이 새로워졌어요")).toBeVisible();
  await expect(settings).toBeHidden();

  await backend.operate({ minVersion: { android: "1.0.0" } });
  // The app comes back on the home and not on the settings, which shows that it has started anew.
  await expect(page.getByText("오늘의 인기")).toBeAttached();
  await expect(settings).toBeHidden();
});

test("maintenance blocks one platform and shows its end", async ({ openSignedIn, backend }) => {
  await backend.operate({ maintenance: { ios: true, startTime: "03:00" } });
  const page = await openSignedIn();
  const home = page.getByRole("tab", { name: "홈" });
  await expect(home).toBeVisible();

  await backend.operate({ maintenance: { android: true } });
  await expect(page.getByText("시스템 점검 중이에요!")).toBeVisible();
  // A start without an end isn't shown.
  await expect(page.getByText("03:00")).toBeHidden();
  // Settings from earlier calls remain: android is still blocked, and the 03:00 expected below
  // comes from the first call.
  await backend.operate({ maintenance: { title: "잠시만요", subTitle: "곧 돌아와요 ", endTime: "05:00" } });
  await expect(page.getByText("잠시만요")).toBeVisible();
  await expect(page.getByText("곧 돌아와요 03:00 ~ 05:00")).toBeVisible();

  await backend.operate({ maintenance: { android: false } });
  await expect(home).toBeVisible();
});

test("an outage notice is shown until it is closed", async ({ openSignedIn, backend, page }) => {
  const FLAG = "contents-fe-service-error-alert";
  const announce = (app: object, isOn = true) =>
    backend.operate({ flags: { [FLAG]: { isOn, payload: { app } } } });
  // Jumps 121 seconds ahead, so a refresh due within that time runs at once.
  const nextRefresh = () => page.clock.fastForward(121_000);
  // Must precede the opening of the app, whose timers would otherwise run on the real clock.
  await page.clock.install();
  await announce({ id: 7, label: "채팅이 느려요", title: "원인을 찾고 있어요" });
  await openSignedIn();
  await expect(page.getByText("채팅이 느려요")).toBeVisible();
  await expect(page.getByText("원인을 찾고 있어요")).toBeVisible();
  await page.getByRole("tab", { name: "MY" }).click();
  // The pressable area is larger than the icon.
  const icon = await page.getByRole("button", { name: "닫기" }).boundingBox();
  // Clicks 6 pixels to the left of the icon. If the icon had no box, the click would land at -6,
  // 12 and the notice would stay, so the test would fail.
  await page.mouse.click((icon?.x ?? 0) - 6, (icon?.y ?? 0) + 12);
  await expect(page.getByText("채팅이 느려요")).toBeHidden();
  await page.reload();
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
  await expect(page.getByText("채팅이 느려요")).toBeHidden();

  // Closing is remembered by id: 7 stays hidden after the reload, while 8 is a new notice.
  await announce({ id: 8, title: "결제가 안 돼요" });
  await nextRefresh();
  await expect(page.getByText("결제가 안 돼요")).toBeVisible();
  await announce({ id: 8, title: "결제가 안 돼요" }, false);
  await nextRefresh();
  await expect(page.getByText("결제가 안 돼요")).toBeHidden();
});

test("a recommended update is offered once", async ({ openSignedIn, backend, page }) => {
  const offer = page.getByText("신규 업데이트 안내");
  await openSignedIn();
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
  await backend.operate({ recommendedVersion: { android: "2.0.0" } });
  await expect(offer).toBeVisible();
  await page.getByRole("button", { name: "취소" }).click();
  await expect(offer).toBeHidden();

  // The app would also show no offer before its data has arrived, so the check has to wait for
  // this answer. Listening starts before the reload to catch it.
  const answered = page.waitForResponse((answer) => answer.url().includes("/services/documents"));
  await page.reload();
  await answered;
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
  await expect(offer).toBeHidden();
  // The refusal holds for 2.0.0 only, so a higher version is offered again.
  await backend.operate({ recommendedVersion: { android: "2.1.0" } });
  await expect(offer).toBeVisible();
});

test("changes on the operator's page reach the open app", async ({ openSignedIn, context, baseURL }) => {
  const page = await openSignedIn();
  const home = page.getByRole("tab", { name: "홈" });
  await expect(home).toBeVisible();
  const operator = await context.newPage();
  await operator.goto(`${baseURL}/operator`);
  const maintenance = operator.getByRole("group", { name: "점검" });
  await maintenance.getByLabel("제목").fill("금방 올게요");
  // The label occurs more than once in this group.
  await maintenance.getByLabel("Android").first().check();
  await expect(page.getByText("금방 올게요")).toBeVisible();
  await maintenance.getByLabel("Android").first().uncheck();
  await expect(home).toBeVisible();
});
