import { test as base, type Page } from "@playwright/test";
import type { ScenarioName } from "../backend/scenarios";
import { loadNextBackend, startBackend, type TestBackend } from "../testing/startBackend";

type Fixtures = {
  /** How the world begins: `test.use({ scenario: "newcomer" })`. */
  scenario: ScenarioName;
  /** This journey's own backend, with the operator's switches. */
  backend: TestBackend;
  /** What a guest has said they like; with null they are asked on the home. */
  guestPreference: "male" | "female" | "all" | null;
  /** Opens the app as somebody who is signed in already. */
  openSignedIn: (path?: string, userId?: string) => Promise<Page>;
};

export const test = base.extend<Fixtures>({
  scenario: ["default", { option: true }],
  backend: async ({ scenario }, use) => {
    const backend = await startBackend({ scenario, webRoot: "dist/web" });
    loadNextBackend();
    await use(backend);
    await backend.stop();
  },
  baseURL: async ({ backend }, use) => use(backend.url),
  guestPreference: ["all", { option: true }],
  storageState: async ({ backend, guestPreference: targetPreference }, use) => {
    const value = JSON.stringify({ state: { targetPreference }, version: 0 });
    const localStorage = targetPreference
      ? [{ name: "tavio-app-storage\\user-target-preference", value }]
      : [];
    await use({ cookies: [], origins: [{ origin: new URL(backend.url).origin, localStorage }] });
  },
  openSignedIn: async ({ page, backend }, use) => {
    await use(async (path = "/", userId) => {
      const { accessToken, refreshToken } = await backend.signIn(userId);
      await page.goto("/icon.svg");
      await page.evaluate(
        ([access, refresh]) => {
          localStorage.setItem("device\\access-token", access);
          localStorage.setItem("device\\refresh-token", refresh);
        },
        [accessToken, refreshToken] as const,
      );
      await page.goto(path);
      return page;
    });
  },
});

export { expect } from "@playwright/test";
