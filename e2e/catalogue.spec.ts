import { expect, test } from "./test";

test("the catalogue finds a component, shows it at its own address and takes changed properties", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/catalogue");
  await page.getByRole("button", { name: "목록" }).click();
  await page.getByLabel("찾기").fill("avat");
  await page.getByRole("button", { name: "Avatar" }).click();
  await expect(page).toHaveURL(/\/catalogue\/Avatar$/);
  await expect(page.getByText("Dark Mode")).toBeVisible();

  await page.getByRole("button", { name: "조절" }).click();
  await page.getByRole("switch", { name: "showThemeToggle" }).click();
  await expect(page.getByText("Dark Mode")).toBeHidden();

  await page.goto(page.url().replace("/Avatar", ""));
  await expect(page.getByText("Size Variants"), "it opens on the last one seen").toBeVisible();
});
