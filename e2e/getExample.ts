import type { Page } from "@playwright/test";

/** An example of a showcase, by its heading. */
export const getExample = (page: Page, heading: string) =>
  page.getByText(heading, { exact: true }).locator("xpath=../..");
