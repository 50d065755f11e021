/*
 * Presses the button for a new work and returns a locator into the builder's iframe once its
 * heading shows.
 */
import type { Page } from "@playwright/test";
import { expect } from "./test";

/** Opens the builder's start page. */
export async function openBuilder(page: Page) {
  await page.getByRole("button", { name: "작품 만들기" }).first().click();
  const builder = page.frameLocator("iframe");
  await expect(builder.getByRole("heading", { name: "어떤 이야기를" })).toBeVisible();
  return builder;
}
