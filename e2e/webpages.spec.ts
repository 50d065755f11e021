import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

const getPage = (page: Page) => page.frameLocator("iframe");
const openSignInPage = async (page: Page) => {
  await page.goto("/");
  await page.getByRole("button", { name: "다른 방법으로 시작하기" }).click();
};

/** Each ends on the sign-in pages, which hand the session over. */
const METHODS: Record<string, (page: Page) => Promise<void>> = {
  Kakao: async (page) => {
    await page.goto("/");
    await page.getByRole("button", { name: "카카오 계정으로 시작하기" }).click();
  },
  Apple: async (page) => {
    await openSignInPage(page);
    await getPage(page).getByRole("link", { name: "Apple로 계속하기" }).click();
  },
  Google: async (page) => {
    await openSignInPage(page);
    const popup = page.waitForEvent("popup");
    await getPage(page).getByRole("button", { name: "Google로 계속하기" }).click();
    await (await popup).getByRole("button", { name: "서지우" }).click();
  },
  "a mailed code": async (page) => {
    await openSignInPage(page);
    await getPage(page).getByRole("link", { name: "이메일로 계속하기" }).click();
    await getPage(page).getByRole("button", { name: "인증번호 받기" }).click();
    const mail = await getPage(page)
      .getByText(/인증번호 \d{6}/)
      .innerText();
    await getPage(page).getByLabel("인증번호").fill("000000");
    await getPage(page).getByRole("button", { name: "로그인" }).click();
    await expect(getPage(page).getByRole("alert").last()).toContainText("맞지 않아요");
    await getPage(page)
      .getByLabel("인증번호")
      .fill(/\d{6}/.exec(mail)?.[0] ?? "");
    await getPage(page).getByRole("button", { name: "로그인" }).click();
  },
};

for (const [method, signIn] of Object.entries(METHODS)) {
  test(`signing in with ${method} lands in the app`, async ({ page }) => {
    await signIn(page);
    await page.getByRole("tab", { name: "MY" }).click();
    await expect(page.getByText("지우개가루")).toBeVisible();
  });
}

test("going back leads through the page's own history, then out of the screen", async ({ page }) => {
  await openSignInPage(page);
  await getPage(page).getByRole("link", { name: "이용약관" }).click();
  await expect(getPage(page).getByRole("heading", { name: "이용약관" })).toBeVisible();
  const back = page.getByRole("button", { name: "뒤로 가기" });
  await back.click();
  await expect(getPage(page).getByText("이메일로 계속하기")).toBeVisible();
  await back.click();
  await expect(page.getByRole("button", { name: "카카오 계정으로 시작하기" })).toBeVisible();
});

/** A page of somebody else who knows how to speak with the app. It shows the answers it gets. */
async function serveForeignPage(messages: object[]) {
  const script = `
    addEventListener("message", ({ data }) => document.body.append("answer: " + data));
    for (const message of ${JSON.stringify(messages)}) parent.postMessage(JSON.stringify(message), "*");
    setTimeout(() => document.body.append("waited long enough"), 1000);`;
  const server = createServer((_request, answer) => {
    answer.setHeader("Content-Type", "text/html").end(`<body><script>${script}</script>`);
  });
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  const { port } = server.address() as AddressInfo;
  return { url: `http://127.0.0.1:${port}/`, stop: () => server.close() };
}

test("a foreign page among the sign-in pages opens no session", async ({ page, backend }) => {
  const foreign = await serveForeignPage([
    { id: 1, name: "authenticate", payload: await backend.signIn() },
    { id: 2, name: "get_app" },
    { body: { args: ["tavio_google_login", { callback_url: `${backend.url}/web/sso/welcome` }] } },
  ]);
  await page.route("**/web/sso/?theme=*", (route) =>
    route.fulfill({ status: 302, headers: { Location: foreign.url } }),
  );
  await openSignInPage(page);
  await expect(getPage(page).getByText("waited long enough")).toBeVisible();
  await expect(getPage(page).getByText("answer:")).toBeHidden();
  await page.getByRole("button", { name: "뒤로 가기" }).click();
  await expect(page.getByRole("button", { name: "카카오 계정으로 시작하기" })).toBeVisible();
  expect(page.context().pages()).toHaveLength(1);
  foreign.stop();
});
