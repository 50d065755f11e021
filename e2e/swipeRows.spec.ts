/*
 * Drives the swipeable rows of the list catalogue page through a real browser. The first test runs
 * once for each gesture in `drags` and reads how far two rows have moved from their resting
 * places; the second reaches the same actions without swiping. Both compare the text of `swipes`,
 * which collects the actions in the order they ran. Since that text grows within a test, each
 * expectation builds on the steps before it.
 */
import { drags, dragUntil, getMiddle } from "./drag";
import { expect, test } from "./test";

for (const [name, drag] of Object.entries(drags)) {
  test(`a ${name} opens one row at a time, and the next press only closes it`, async ({ openSignedIn }) => {
    const page = await openSignedIn("/catalogue/lists");
    const log = page.getByTestId("swipes");
    const first = page.getByRole("button", { name: "1번 대화방", exact: true });
    const second = page.getByRole("button", { name: "2번 대화방", exact: true });
    await second.scrollIntoViewIfNeeded();
    // The resting places are measured after scrolling, because they serve both as starting points
    // for the drags and as zero for `getOffsets`.
    const [one, two] = [await getMiddle(first), await getMiddle(second)];
    const getOffsets = async () => [(await getMiddle(first)).x - one.x, (await getMiddle(second)).x - two.x];

    const mute = page.getByRole("button", { name: "알림" });
    const pin = page.getByRole("button", { name: "고정" });
    const pullFirst = () => drag(page, one, { x: one.x - 190, y: one.y });
    await dragUntil(page, pullFirst, mute);
    // The pull covers 190 pixels, yet the row comes to rest at -160. Polling allows for the
    // movement after the release.
    await expect.poll(getOffsets).toEqual([-160, 0]);
    await dragUntil(page, () => drag(page, two, { x: two.x + 120, y: two.y }), pin);
    // Opening the second row has to close the first, hence 0 beside the 80.
    await expect.poll(getOffsets).toEqual([0, 80]);
    await expect(log).toHaveText("");
    await pin.click();
    await expect.poll(getOffsets).toEqual([0, 0]);
    await expect(log).toHaveText("고정 2번 대화방");

    await dragUntil(page, pullFirst, mute);
    await expect.poll(getOffsets).toEqual([-160, 0]);
    // The tap lands on the second row while the first is open. It may close that row but not open
    // a room: the final log has no "열기 2번 대화방".
    await page.touchscreen.tap(two.x, two.y);
    await expect.poll(getOffsets).toEqual([0, 0]);
    // The focus of the tap may follow later.
    await expect(second).toBeFocused();
    await first.press("Enter");
    await expect(log).toHaveText("고정 2번 대화방, 열기 1번 대화방");
  });
}

test("swipe actions are also available by long press, right click and keyboard", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/lists");
  const log = page.getByTestId("swipes");
  const menu = page.getByRole("menu");
  const first = page.getByRole("button", { name: "1번 대화방", exact: true });
  await first.scrollIntoViewIfNeeded();
  const middle = await getMiddle(first);

  // Start and end are the same point, so this is a press in place and not a swipe.
  await drags.finger(page, middle, middle, 350);
  await page.getByRole("menuitem", { name: "삭제" }).tap();
  await expect(log).toHaveText("삭제 1번 대화방");
  // The menu must be gone before the next way of opening it is tried, or its items could be taken
  // for those of the new one.
  await expect(menu).toHaveCount(0);
  await first.click({ button: "right" });
  await page.getByRole("menuitem", { name: "고정" }).click();
  await expect(log).toHaveText("삭제 1번 대화방, 고정 1번 대화방");
  await expect(menu).toHaveCount(0);

  await first.focus();
  await page.keyboard.press("Tab");
  await expect(page.getByRole("button", { name: "더 보기, 1번 대화방" })).toBeFocused();
  await page.keyboard.press("Enter");
  // Wait until the menu has the focus.
  await expect(menu.getByRole("menuitem").first()).toBeFocused();
  await page.getByRole("menuitem", { name: "알림" }).press("Enter");
  await expect(log).toHaveText("삭제 1번 대화방, 고정 1번 대화방, 알림 1번 대화방");
});
