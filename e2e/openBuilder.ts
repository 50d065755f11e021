import type { Page } from "@playwright/test";
import { expect } from "./test";

/** The page that asks what to begin or go on with. */
export async function openBuilder(page: Page) {
  await page.getByRole("button", { name: "작품 만들기" }).first().click();
  const builder = page.frameLocator("iframe");
  await expect(builder.getByRole("heading", { name: "어떤 이야기를" })).toBeVisible();
  return builder;
}
