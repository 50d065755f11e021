/*
 * Checks small controls on a catalogue page: a slider, radio rows that contain a button, and a
 * header with a long title. Every test starts from a freshly opened page whose slider shows 1.50,
 * and measures positions in the browser where the layout matters.
 */
import { drags, getMiddle } from "./drag";
import { expect, test } from "./test";

test.beforeEach(async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/SmallParts");
  await expect(page.getByText("1.50배")).toBeVisible();
});

test("a slider reacts to drags, taps and keys", async ({ page }) => {
  const slider = page.getByRole("slider", { name: "확대" });
  await slider.scrollIntoViewIfNeeded();
  const box = await slider.boundingBox();
  if (!box) throw new Error("The slider isn't drawn");
  const y = box.y + box.height / 2;
  const getValue = async () => Number(await slider.getAttribute("aria-valuenow"));

  await page.mouse.move(box.x + box.width * 0.25, y);
  await page.mouse.down();
  await page.mouse.move(box.x + box.width * 0.4, y, { steps: 5 });
  await page.mouse.move(box.x + box.width / 2, y, { steps: 5 });
  // The slider runs from 1 to 3, so its middle is 1 + 0.5 × 2 = 2. The value is read with the
  // button still held, which shows that it follows the drag.
  await expect.poll(getValue).toBeCloseTo(2, 1);
  // Goes 50 pixels past the right end. The value must stop at 3.
  await page.mouse.move(box.x + box.width + 50, y, { steps: 5 });
  await page.mouse.up();
  await expect.poll(getValue).toBe(3);

  await page.touchscreen.tap(box.x + box.width / 2, y);
  await expect.poll(getValue).toBeCloseTo(2, 1);
  await slider.press("ArrowRight");
  await expect.poll(getValue).toBeCloseTo(2.1, 1);
  await slider.press("Home");
  await expect.poll(getValue).toBe(1);
  // At the lowest value the last inner element must start at the slider's left edge, to within
  // half a pixel.
  await expect.poll(async () => (await slider.locator("div").last().boundingBox())?.x).toBeCloseTo(box.x, 0);
});

test("scrolling over a slider keeps its value", async ({ page }) => {
  const slider = page.getByRole("slider", { name: "확대" });
  await slider.scrollIntoViewIfNeeded();
  const before = await getMiddle(slider);
  // Starts 80 pixels right of the middle, away from the place for 1.5, so a slider that took the
  // touch would change its value.
  const from = { x: before.x + 80, y: before.y };
  await drags.finger(page, from, { x: from.x, y: from.y - 150 });
  await expect.poll(async () => (await getMiddle(slider)).y).toBeLessThan(before.y - 50);
  await expect(slider).toHaveAttribute("aria-valuenow", "1.5");
  await expect(page.getByText("1.50배")).toBeVisible();
});

test("a row's own button is focusable and doesn't press the row", async ({ page }) => {
  const row = page.getByRole("radio", { name: "스토리" });
  const other = page.getByRole("radio", { name: "캐릭터" });
  await other.click();
  await expect(other).toBeChecked();
  await row.focus();
  await page.keyboard.press("Tab");
  await expect(page.getByRole("button", { name: "미리 보기" }).first()).toBeFocused();
  await page.keyboard.press("Enter");
  await expect(other).toBeChecked();
  await row.press("Space");
  await expect(row).toBeChecked();
  // Selects the other row again. Otherwise the check after Enter would pass thanks to Space.
  await other.click();
  await row.press("Enter");
  await expect(row).toBeChecked();
});

test("a long title doesn't cover the buttons", async ({ page }) => {
  const header = page.getByRole("heading", { name: /^아주 길어서/ });
  const [title, back] = [
    await header.boundingBox(),
    await page.getByRole("button", { name: "뒤로 가기" }).last().boundingBox(),
  ];
  // A missing back button gives NaN, which fails the comparison. A fallback of 0 would let it
  // pass.
  expect(title?.x).toBeGreaterThanOrEqual((back?.x ?? Number.NaN) + (back?.width ?? 0));
});
