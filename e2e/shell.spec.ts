import { expect, test } from "./test";

test("the first load stays small", async ({ page }) => {
  let bytes = 0;
  page.on("requestfinished", async (request) => {
    bytes += (await request.sizes()).responseBodySize;
  });
  await page.goto("/", { waitUntil: "networkidle" });
  await expect(page.getByRole("button", { name: "카카오 계정으로 시작하기" })).toBeVisible();
  expect(bytes).toBeGreaterThan(100_000);
  expect(bytes).toBeLessThan(700_000);
});

test("the theme follows the system until the user selects one", async ({ openSignedIn }) => {
  const page = await openSignedIn();
  const getBackground = () =>
    page.getByRole("tab", { name: "MY" }).evaluate((tab) => {
      let element: Element | null = tab;
      while (element && getComputedStyle(element).backgroundColor === "rgba(0, 0, 0, 0)")
        element = element.parentElement;
      return element && getComputedStyle(element).backgroundColor;
    });
  const light = "rgb(255, 255, 255)";
  const dark = "rgb(10, 10, 10)";

  await expect.poll(getBackground).toBe(light);
  await page.emulateMedia({ colorScheme: "dark" });
  await expect.poll(getBackground).toBe(dark);

  await page.getByRole("tab", { name: "MY" }).click();
  await page.getByRole("button", { name: "설정", exact: true }).click();
  await page.getByRole("button", { name: "테마" }).click();
  await page.getByRole("radio", { name: "라이트 모드" }).click();
  await page.goto("/me");
  await expect.poll(getBackground).toBe(light);
});

test("pressing the chat tab again switches between stories and characters", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn();
  const getCategory = () =>
    page.evaluate(
      () =>
        JSON.parse(localStorage.getItem("tavio-app-storage\\episode_chat-room-list") ?? "null")?.state
          .selectedChatRoomListTab,
    );
  const chat = page.getByRole("tab", { name: "채팅" });
  await chat.click();
  expect(await getCategory()).not.toBe("character");
  await chat.click();
  await expect.poll(getCategory).toBe("character");

  const getPresses = async () =>
    (await backend.getReceived("mixpanel")).filter(({ event }) => event === "click_tab");
  await expect.poll(getPresses).toHaveLength(1);
  expect((await getPresses())[0]?.properties).toMatchObject({
    tab_name: "ChatRoomListScreen",
    screen_name: "HomeScreen",
  });
});

test("on a computer the app is shown in a phone-sized frame", async ({ browser, backend }) => {
  const page = await browser.newPage({
    viewport: { width: 1280, height: 900 },
    isMobile: false,
    hasTouch: false,
  });
  await page.goto(backend.url);
  const app = page.frameLocator("iframe");
  await expect(app.getByRole("button", { name: "카카오 계정으로 시작하기" })).toBeVisible();
  await app.getByRole("button", { name: "카카오 계정으로 시작하기" }).click();
  await expect(app.getByRole("tab", { name: "홈" })).toBeVisible();
  await page.close();
});
