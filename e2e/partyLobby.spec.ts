/*
 * Follows users into a party and out of it: filtering the lobby, creating a party, joining by
 * link, being turned away, reporting and leaving. Windows come signed in from openSignedIn, except
 * for the guest of the link test, whose tokens are written into local storage by hand. New users
 * meet one introduction over the form and another over the room, so tests that fill in the form
 * call skipGuide first, and those that go on into the room call closePlayGuide after it.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

/** Closes the introduction that new users see over the form; `closePlayGuide` the one over the room. */
const skipGuide = (page: Page) => page.getByRole("button", { name: "건너뛰기" }).click();
/**
 * Has to be called after entering, as the guide lies over the room and its input.
 */
const closePlayGuide = (page: Page) => page.getByRole("button", { name: "확인했어요" }).click();
/**
 * The exact match keeps out fields whose longer name merely contains 이름.
 */
const nameField = (page: Page) => page.getByRole("textbox", { name: "이름", exact: true });

test("a user filters parties by genre and joins one with a unique name", async ({ openSignedIn }) => {
  const page = await openSignedIn("/party-chat-lobby");
  await page.getByRole("button", { name: "장르 선택" }).click();
  await page.getByRole("checkbox", { name: "미스터리" }).click();
  await page.getByRole("button", { name: "확인" }).click();
  await expect(page.getByRole("button", { name: "미스터리", exact: true })).toBeVisible();

  // The lobby's list is animated; the full list isn't and has the same filter.
  await page.getByRole("button", { name: "열린 파티챗 모두 보기" }).click();
  // Waits for a party that fits the filter before the next line looks for one that doesn't; a list
  // that is still empty would pass that check.
  await expect(page.getByRole("button", { name: /무전기 앞에 .* 더보기/ })).toBeVisible();
  await expect(page.getByRole("button", { name: /금화 한 닢 .* 더보기/ })).toHaveCount(0);
  await page.getByRole("link", { name: /삼촌 정체 오늘은 밝힌다/ }).click();
  await page.getByRole("button", { name: "파티챗 시작하기" }).click();

  await skipGuide(page);
  // A name that is already taken in this party; the refusal comes on 입장하기, not while typing.
  await nameField(page).fill("탄산중독");
  await page.getByRole("button", { name: "입장하기" }).click();
  await expect(page.getByText("이미 사용 중인 이름이에요")).toBeVisible();
  await nameField(page).fill("막내조카");
  // Typing another name has to clear the message before the form is submitted again.
  await expect(page.getByText("이미 사용 중인 이름이에요")).toHaveCount(0);
  await page.getByRole("button", { name: "입장하기" }).click();
  await closePlayGuide(page);
  await expect(page.getByText("막내조카님이 들어왔어요")).toBeVisible();
});

test("a host creates a party, and a user joins by its link", async ({
  openSignedIn,
  backend,
  browser,
  context,
}) => {
  // Keeps automatic companions out of the new party.
  await backend.operate({ partyCompanions: 0 });
  // The test reads the copied link back from the clipboard, which needs the browser's permission.
  await context.grantPermissions(["clipboard-read", "clipboard-write"]);
  const host = await openSignedIn("/info/zombie-stew");
  await host.getByRole("button", { name: "파티챗 만들기" }).click();
  await skipGuide(host);
  await nameField(host).fill("김치도둑");
  await host.getByRole("button", { name: "파티챗 만들기" }).click();
  await host.getByRole("button", { name: "확인" }).click();
  await host.getByRole("button", { name: "초대 링크 복사" }).click();
  await expect(host.getByText("링크가 복사되었어요")).toBeVisible();
  const link = await host.evaluate(() => navigator.clipboard.readText());
  await host.getByRole("button", { name: "채팅방 입장하기" }).click();
  await closePlayGuide(host);

  // A context of its own keeps the guest's storage, and so the session, apart from the host's.
  const guest = await (await browser.newContext()).newPage();
  const { accessToken, refreshToken } = await backend.signIn("user-haneul");
  // Opened for its origin alone, since the tokens have to be stored there before the link loads
  // the app.
  await guest.goto(`${backend.url}/icon.svg`);
  await guest.evaluate(
    ([access, refresh]) => {
      localStorage.setItem("device\\access-token", access);
      localStorage.setItem("device\\refresh-token", refresh);
    },
    [accessToken, refreshToken] as const,
  );
  await guest.goto(link);
  await expect(guest.getByText("김치도둑")).toBeVisible();
  await guest.getByRole("button", { name: "파티챗 시작하기" }).click();
  await skipGuide(guest);
  await nameField(guest).fill("두부한모");
  await guest.getByRole("button", { name: "입장하기" }).click();
  await closePlayGuide(guest);

  await expect(host.getByText("두부한모님이 들어왔어요")).toBeVisible();
  await guest.getByPlaceholder("유저톡 보내기").fill("문 좀 열어 주세요");
  await guest.getByRole("button", { name: "보내기", exact: true }).click();
  await expect(host.getByText("문 좀 열어 주세요")).toBeVisible();
});

test("closed and full parties can't be joined", async ({ openSignedIn }) => {
  const page = await openSignedIn("/party-chat/party-over");
  await expect(page.getByText("파티챗이 삭제됐어요")).toBeVisible();
  await page.getByRole("button", { name: "메인 홈으로 가기" }).click();
  // Waits until home is shown, so that the next navigation doesn't cut off the one begun by the
  // button.
  await page.getByRole("tab", { name: "홈", selected: true }).waitFor();
  await page.goto("/party-chat/party-spring");
  // A full party can still be opened; it turns the user away on this press.
  await page.getByRole("button", { name: "파티챗 시작하기" }).click();
  await expect(page.getByText("최대 인원을 초과한 파티챗은 입장이 불가능해요")).toBeVisible();
});

test("a party is reported from its invitation, and several parties are left at once", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/party-chat/party-rules");
  await page.getByRole("button", { name: "더보기" }).click();
  await page.getByRole("menuitem", { name: "신고하기" }).click();
  await page.getByRole("button", { name: "신고 사유 선택" }).click();
  await page.getByRole("menuitem", { name: "스팸, 광고, 도배 방이에요" }).click();
  await page.getByRole("button", { name: "제출" }).click();
  await expect(page.getByText("신고가 접수되었어요")).toBeVisible();

  await page.goto("/chat-list");
  await page.getByRole("tab", { name: "파티챗" }).first().click();
  await page.getByRole("button", { name: "편집" }).click();
  // Anchored at the start only, because a row's name may go on after the title.
  for (const title of [/^규칙 하나씩 맡아서 지키기/, /^비 오는 날만 모여요/]) {
    const row = page.getByRole("checkbox", { name: title });
    // A new screen ignores the second press of a double tap.
    await expect(async () => {
      // A row that is already checked isn't pressed again, as that would clear it. The short
      // timeouts let a lost press be repeated soon.
      if (!(await row.isChecked())) await row.click({ timeout: 1000 });
      await expect(row).toBeChecked({ timeout: 500 });
    }).toPass();
  }
  await page.getByRole("button", { name: "삭제하기" }).click();
  await expect(page.getByText("파티챗 2개 삭제할까요?")).toBeVisible();
  // The confirmation has a button of the same name as the list, and the last one in the document
  // is the one in the question.
  await page.getByRole("button", { name: "삭제하기" }).last().click();
  await expect(page.getByText("채팅방이 삭제되었어요")).toBeVisible();
  await expect(page.getByText("비 오는 날만 모여요")).toHaveCount(0);
});

test("leaving a party form asks first, and a failed form can be submitted again", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/info/zombie-stew");
  await page.getByRole("button", { name: "파티챗 만들기" }).click();
  await skipGuide(page);
  await nameField(page).fill("김치도둑");
  // Going back from a form with input asks first; 계속 작성 stays, and the test goes on with the same
  // form.
  await page.goBack();
  await page.getByRole("button", { name: "계속 작성" }).click();

  const create = async () => {
    await page.getByRole("button", { name: "파티챗 만들기" }).click();
    await page.getByRole("button", { name: "확인" }).click();
  };
  // Makes the creation fail on the server until the empty list below lifts the fault.
  await backend.operate({ faults: [{ path: "/gen/party-chats", method: "POST", status: 500 }] });
  await create();
  await expect(page.getByText("오류가 발생했어요")).toBeVisible();
  await backend.operate({ faults: [] });
  // Each round presses both buttons again until the party is announced as open.
  await expect(async () => {
    await create();
    await expect(page.getByText("파티챗이 열렸어요!")).toBeVisible();
  }).toPass();

  await page.goto("/info/zombie-stew");
  // A count of exactly 1 shows that neither the failed request nor a repeated press has left
  // another party.
  await expect(page.getByText("지우개가루의 파티챗")).toHaveCount(1);
});

test("the filter of the party list shrinks while scrolling", async ({ openSignedIn }) => {
  const page = await openSignedIn("/party-chat-lobby");
  await page.getByRole("button", { name: "열린 파티챗 모두 보기" }).click();
  // The lobby has a filter of the same name, so the later one in the document is taken.
  const filter = page.getByRole("button", { name: "장르 선택" }).last();
  // Gives 0 while the button has no box, for example when it isn't visible.
  const top = async () => (await filter.boundingBox())?.y ?? 0;
  const before = await top();
  // The wheel acts on what lies under the pointer, so the mouse is moved over the list first.
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 200);
  // The list scrolls by 200, but the button has to settle just 12 pixels higher, for example at
  // 108 after 120, instead of scrolling away. Polling allows for the time this takes.
  await expect.poll(async () => before - (await top())).toBe(12);
});
