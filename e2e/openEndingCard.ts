import { expect, type Page } from "@playwright/test";

/** Retries the press, since the list of a newly opened chat still scrolls. */
export async function openEndingCard(page: Page, card: string) {
  const createButton = page.getByRole("button", { name: /^나만의 엔딩 카드 만들기/ }).last();
  await expect(async () => {
    if (!(await createButton.isVisible()))
      await page.getByRole("button", { name: card, exact: true }).click({ timeout: 3000 });
    await expect(createButton).toBeVisible({ timeout: 3000 });
  }).toPass();
  return createButton;
}
