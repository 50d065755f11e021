/*
 * Tests the web pages that the app shows in an iframe, such as login, events, the creator
 * application and the verification. `page` finds the app's own controls and `getPage(page)` those
 * within the frame, so each step shows which side is acting. Both sides talk through
 * `postMessage`; some tests put a foreign site into the frame to check that its messages have no
 * effect. Routes and faults are set before the page that needs them opens, since they only affect
 * later requests.
 */
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import type { Page, Route } from "@playwright/test";
import { expect, test } from "./test";

/**
 * The locator looks up the frame again for each action, so it keeps working after the frame
 * navigates or is replaced.
 */
const getPage = (page: Page) => page.frameLocator("iframe");
const openSignInPage = async (page: Page) => {
  await page.goto("/");
  await page.getByRole("button", { name: "다른 방법으로 시작하기" }).click();
};

/** Each ends on the login page that returns the session. */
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
    // Wait for the popup before clicking, or it could open before anyone listens. The promise is
    // only awaited after the click, as awaiting it here would block the test.
    const popup = page.waitForEvent("popup");
    await getPage(page).getByRole("button", { name: "Google로 계속하기" }).click();
    await (await popup).getByRole("button", { name: "서지우" }).click();
  },
  "a mailed code": async (page) => {
    await openSignInPage(page);
    await getPage(page).getByRole("link", { name: "이메일로 계속하기" }).click();
    await getPage(page).getByRole("button", { name: "인증번호 받기" }).click();
    // The page itself shows the mail. Its text is read before the failed attempt, and the six
    // digits are taken from it afterwards.
    const mail = await getPage(page)
      .getByText(/인증번호 \d{6}/)
      .innerText();
    // A wrong code must show an error and leave the form usable, so that the right code still
    // works on the second try.
    await getPage(page).getByLabel("인증번호").fill("000000");
    await getPage(page).getByRole("button", { name: "로그인" }).click();
    await expect(getPage(page).getByRole("alert").last()).toContainText("맞지 않아요");
    await getPage(page)
      .getByLabel("인증번호")
      .fill(/\d{6}/.exec(mail)?.[0] ?? "");
    await getPage(page).getByRole("button", { name: "로그인" }).click();
  },
};

// Each entry becomes a test of its own, and all of them must end with the same text on the MY tab.
for (const [method, signIn] of Object.entries(METHODS)) {
  test(`signing in with ${method} lands in the app`, async ({ page }) => {
    await signIn(page);
    await page.getByRole("tab", { name: "MY" }).click();
    await expect(page.getByText("지우개가루")).toBeVisible();
  });
}

test("the login screen's picture keeps its size when it changes", async ({ page }) => {
  await page.goto("/");
  const picture = page.getByRole("button", { name: "다른 그림 보기" });
  const before = await picture.locator("img").getAttribute("src");
  await picture.click();
  // Reading an attribute or a box fails if the locator matches two images, so wait until just one
  // is there.
  await expect(picture.locator("img")).toHaveCount(1);
  await expect(picture.locator("img")).not.toHaveAttribute("src", before ?? "");
  expect(await picture.locator("img").boundingBox()).toEqual(await picture.boundingBox());
});

test("a device without Google services shows a message and other ways to log in", async ({
  page,
  backend,
}) => {
  // The fault makes the availability check answer 404, which the app must turn into a message.
  // After it is confirmed, the login page must still be open.
  await backend.operate({ faults: [{ path: "/google/availability", status: 404 }] });
  await openSignInPage(page);
  await getPage(page).getByRole("button", { name: "Google로 계속하기" }).click();
  await expect(page.getByText("Play Services Not Available")).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await expect(getPage(page).getByText("이메일로 계속하기")).toBeVisible();
});

test("going back uses the page's history first, then closes the screen", async ({ page }) => {
  await openSignInPage(page);
  await getPage(page).getByRole("link", { name: "이용약관" }).click();
  await expect(getPage(page).getByRole("heading", { name: "이용약관" })).toBeVisible();
  const back = page.getByRole("button", { name: "뒤로 가기" });
  // The first press returns from the terms to the login page within the frame. Only the second
  // one, with no page left to return to, leads back to the app's start screen.
  await back.click();
  await expect(getPage(page).getByText("이메일로 계속하기")).toBeVisible();
  await back.click();
  await expect(page.getByRole("button", { name: "카카오 계정으로 시작하기" })).toBeVisible();
});

/** A page of another site that sends these messages and shows the answers. */
async function serveForeignPage(messages: object[]) {
  // The page appends each answer it gets to its own text, where a test can find it. The last line
  // adds a marker after one second, which tells the tests that an answer had time to arrive.
  const script = `
    addEventListener("message", ({ data }) => document.body.append("answer: " + data));
    for (const message of ${JSON.stringify(messages)}) parent.postMessage(JSON.stringify(message), "*");
    setTimeout(() => document.body.append("waited long enough"), 1000);`;
  const server = createServer((_request, answer) => {
    answer.setHeader("Content-Type", "text/html").end(`<body><script>${script}</script>`);
  });
  // Port 0 lets the system choose a free port, so parallel tests don't collide. The address is
  // only known once the server listens.
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  const { port } = server.address() as AddressInfo;
  return {
    // A redirect gives the frame's document the origin of the local server. Answering the route
    // with the HTML directly would keep the app's address, and the page wouldn't count as foreign.
    answerInstead: (route: Route) =>
      route.fulfill({ status: 302, headers: { Location: `http://127.0.0.1:${port}/` } }),
    stop: () => server.close(),
  };
}

test("the login screen ignores tokens from other sites", async ({ page, backend }) => {
  // The first message carries a session that the backend has really issued, so an invalid token
  // can't be the reason why it is ignored.
  const foreign = await serveForeignPage([
    { id: 1, name: "authenticate", payload: await backend.signIn() },
    { id: 2, name: "get_access_token" },
    { body: { args: ["tavio_google_login", { callback_url: `${backend.url}/web/sso/welcome` }] } },
  ]);
  await page.route("**/web/sso/?theme=*", foreign.answerInstead);
  await openSignInPage(page);
  // Wait for the marker first: `toBeHidden` succeeds at once if nothing is there yet, so it would
  // prove nothing before the messages were handled.
  await expect(getPage(page).getByText("waited long enough")).toBeVisible();
  await expect(getPage(page).getByText("answer:")).toBeHidden();
  await page.getByRole("button", { name: "뒤로 가기" }).click();
  await expect(page.getByRole("button", { name: "카카오 계정으로 시작하기" })).toBeVisible();
  // The third message asks for the Google login, which would have opened a second page.
  expect(page.context().pages()).toHaveLength(1);
  foreign.stop();
});

test("other sites inside the app get no token and can't control the app", async ({ page, openSignedIn }) => {
  // Covers requests that would return data, show something in the app, navigate, or run a script
  // through a `javascript:` address.
  const foreign = await serveForeignPage([
    { id: 1, name: "get_access_token" },
    { id: 2, name: "get_app" },
    { name: "show_toast", payload: { title: "foreign toast" } },
    { name: "go_back" },
    { name: "open_page", payload: { url: "javascript:document.body.append('unsafe')" } },
  ]);
  await page.route("**/web/event/first-story", foreign.answerInstead);
  await openSignedIn("/event/first-story");
  await expect(getPage(page).getByText("waited long enough")).toBeVisible();
  // One pattern covers both failures: an answer to the frame, and the text that the `javascript:`
  // address would add.
  await expect(getPage(page).getByText(/answer:|unsafe/)).toBeHidden();
  await expect(page.getByText("foreign toast")).toBeHidden();
  foreign.stop();
});

test("the event page opens screens of the app, the help and the customer chat", async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn("/event/first-story");
  const event = getPage(page);
  await event.getByRole("link", { name: "꼭 읽어 주세요" }).click();
  await event.getByRole("button", { name: "이벤트로 돌아가기" }).click();
  await event.getByRole("link", { name: "추천 이야기 보러 가기" }).click();
  await expect(page).toHaveURL(/\/info\/winter-duke$/);
  // Back on the event page, `event` can be used again even if the frame is a new one.
  await page.goBack();

  await event.getByRole("link", { name: "꼭 읽어 주세요" }).click();
  await event.getByRole("button", { name: "고객센터에 물어보기" }).click();
  await expect(page.getByRole("heading", { name: "고객센터" })).toBeVisible();
  await page.getByRole("button", { name: "고객센터 채팅" }).click({ position: { x: 55, y: 30 } });
  const talk = page.getByRole("dialog").frameLocator("iframe");
  await expect(talk.getByText("무엇을 도와드릴까요?")).toBeVisible();
  // Retry, as the sheet may still be opening.
  const message = talk.getByPlaceholder("메시지를 입력하세요");
  await message.fill("페빗를 환불받고 싶어요");
  await message.press("Enter");
  await expect(talk.getByText("주문 번호가 있으면 함께 알려 주세요")).toBeVisible();
});

test("links to other sites open outside of the app, unsafe ones don't open", async ({
  backend,
  openSignedIn,
}) => {
  const page = await openSignedIn("/creator");
  // Sends the message from within the page's frame, as its own scripts would. The target origin is
  // the frame's own, so the browser only delivers it if the app has the same origin.
  const open = (url: string) =>
    getPage(page)
      .locator("main")
      .evaluate(
        (_main, payload) => {
          const text = JSON.stringify({ name: "open_link", payload });
          window.parent.postMessage(text, location.origin);
        },
        { url },
      );
  // These are sent before the allowed link, so that the final count of pages also covers them.
  for (const url of ["javascript:document.title='unsafe'", "data:text/html,unsafe", "file:///etc/hosts"]) {
    await open(url);
  }
  const popup = page.waitForEvent("popup");
  // Another host name is another site.
  const elsewhere = `${backend.url.replace("localhost", "127.0.0.1")}/web/company`;
  await open(elsewhere);
  await expect(await popup).toHaveURL(elsewhere);
  // The app and the one popup make two; a third page would mean that an unsafe address had opened.
  expect(page.context().pages()).toHaveLength(2);
  expect(await page.title()).not.toBe("unsafe");
});

test("a change of the theme reaches an open page without a reload", async ({ page, openSignedIn }) => {
  await openSignedIn("/creator");
  const plan = getPage(page).getByLabel("어떤 이야기를 쓰고 싶나요?");
  // The typed text is the proof: a reload would empty the field, so it must still be there after
  // the colours change.
  await plan.fill("겨울 성에서 깨어난 집사의 이야기");
  await expect(getPage(page).locator("html")).toHaveCSS("color-scheme", "light");
  await page.emulateMedia({ colorScheme: "dark" });
  await expect(getPage(page).locator("html")).toHaveCSS("color-scheme", "dark");
  await expect(plan).toHaveValue("겨울 성에서 깨어난 집사의 이야기");

  await getPage(page).getByRole("button", { name: "신청하기" }).click();
  await expect(page.getByText("크리에이터 신청을 보냈어요")).toBeVisible();
  await getPage(page).getByRole("button", { name: "돌아가기" }).click();
  await expect(page.getByRole("tab", { name: "MY" })).toBeVisible();
});

test("the login pages follow the theme", async ({ page, openSignedIn }) => {
  await openSignedIn("/my-info");
  await page.getByRole("button", { name: "회원 탈퇴" }).click();
  await expect(getPage(page).locator("html")).toHaveCSS("color-scheme", "light");
  await page.emulateMedia({ colorScheme: "dark" });
  await expect(getPage(page).locator("html")).toHaveCSS("color-scheme", "dark");
});

test("minors aren't verified as adults, and the page closes", async ({ page, openSignedIn }) => {
  await openSignedIn("/pass-verification");
  const form = getPage(page);
  await form.getByLabel("이름").fill("서지우");
  await form.getByLabel("휴대폰 번호").fill("010-1234-5678");
  await form.getByRole("checkbox").check();
  // The rejection comes first, so the form must accept a second request. Someone born on
  // 2020-05-17 turns 19 in 2039, and someone born in 1999 is already an adult.
  for (const [birth, answer] of [
    ["20200517", "만 19세 이상만 인증할 수 있어요"],
    ["19990517", "본인인증을 마쳤어요"],
  ] as const) {
    await form.getByLabel("생년월일 8자리").fill(birth);
    await form.getByRole("button", { name: "인증 요청하기" }).click();
    await expect(form.getByText(answer)).toBeVisible();
  }
  await form.getByRole("button", { name: "닫기" }).click();
  await expect(page.getByRole("tab", { name: "MY" })).toBeVisible();
});

test("a page that fails to load can be retried", async ({ page, openSignedIn }) => {
  // Aborted requests act like a lost network. The route is removed before the button is pressed,
  // so that the retry can succeed.
  await page.route("**/web/creator/**", (route) => route.abort());
  await openSignedIn("/creator");
  await expect(page.getByText("일시적인 네트워크 오류입니다")).toBeVisible();
  await page.unroute("**/web/creator/**");
  await page.getByRole("button", { name: "새로고침" }).click();
  await expect(getPage(page).getByText("독자를 만나 보세요")).toBeVisible();
});
