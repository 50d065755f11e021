import { expect, type Page } from "@playwright/test";

/** In a room that has just been opened: while it still finds its place, a press goes astray. */
export async function openEndingCard(page: Page, card: string) {
  const make = page.getByRole("button", { name: /^나만의 엔딩 카드 만들기/ }).last();
  await expect(async () => {
    if (!(await make.isVisible()))
      await page.getByRole("button", { name: card, exact: true }).click({ timeout: 3000 });
    await expect(make).toBeVisible({ timeout: 3000 });
  }).toPass();
  return make;
}
