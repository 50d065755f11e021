/*
 * Creates a character and changes it before leaving the builder, then reads the sheet and rankings
 * of an existing one. The helpers repeat an action until its result is visible, and build chains
 * them up to the creation button, which it leaves to the test. The first test also counts requests
 * in the backend, since the page alone wouldn't reveal that something was sent twice.
 */
import type { Locator, Page } from "@playwright/test";
import { expect, test } from "./test";

const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: typeof name === "string" }).last();

/** Presses until `next` appears, since moving elements ignore presses. */
const press = (target: Locator, next: Locator) =>
  expect(async () => {
    if (!(await next.isVisible())) await target.click({ timeout: 3000 });
    await expect(next).toBeVisible({ timeout: 3000 });
  }).toPass();

/** Repeats the press, since a sheet ignores presses while it opens. */
const close = (page: Page, title: string, name = "확인") =>
  expect(async () => {
    // Once the title is gone, a retry no longer presses, as the button of that name could then
    // belong to something else.
    if (await page.getByText(title).isVisible()) await button(page, name).click({ timeout: 1000 });
    await expect(page.getByText(title)).toBeHidden({ timeout: 1500 });
  }).toPass();

async function choose(page: Page, kind: "종족" | "클래스") {
  await press(button(page, new RegExp(`^${kind},`)), page.getByRole("dialog", { name: `${kind} 선택` }));
  await expect(async () => {
    // The field's new name is the proof that the choice was taken over.
    await button(page, "랜덤 선택").click({ timeout: 3000 });
    await expect(button(page, new RegExp(`^${kind},`))).toHaveAccessibleName(`${kind}, ???`, {
      timeout: 3000,
    });
  }).toPass();
}

/** Completes the builder up to the button that creates the character. */
async function build(page: Page, characterName: string) {
  const name = page.getByRole("textbox", { name: "이름" });
  await press(button(page, "플레이"), name);
  await name.fill(characterName);
  await press(button(page, "다음"), button(page, /^종족,/));
  await choose(page, "종족");
  await choose(page, "클래스");
  await press(button(page, "다음"), page.getByRole("textbox", { name: "캐릭터 설정" }));
  // The guide has to be closed before build returns, because it would lie over the creation
  // button.
  await press(button(page, "다음"), page.getByText("결핍은 뜻밖의 축복으로 이어집니다"));
  await close(page, "결핍은 뜻밖의 축복으로 이어집니다");
}

test("a new character is created once, and can be redistributed and rerolled", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ answers: { speed: 50 } });
  const page = await openSignedIn("/arpg", "user-haneul");
  await build(page, "보리차");
  await press(button(page, /^캐릭터 생성/), page.getByText("1회 무료!"));

  // The first time is free. The button is disabled during the request.
  await backend.operate({ faults: [{ path: "/stats/redistribute", delayMs: 500 }] });
  const redistribute = button(page, /^랜덤 재분배/);
  await expect(redistribute).toHaveAccessibleName("랜덤 재분배, 페빗 0개");
  await expect(redistribute).toBeEnabled();
  // The three clicks are over well within the 500 ms by which the answer is delayed. The second
  // and third therefore meet a disabled button.
  await redistribute.click({ clickCount: 3, delay: 60 });
  // The free attempt is used up, so the price rises from 0 to 5.
  await expect(redistribute).toHaveAccessibleName("랜덤 재분배, 페빗 5개");
  await expect(redistribute).toBeEnabled();
  expect(await backend.getRequests("/stats/redistribute")).toHaveLength(1);
  await press(button(page, "캐릭터 재생성"), page.getByText("현재 종족"));
  // Starts listening before the click, since the response could otherwise pass unnoticed.
  const rolled = page.waitForResponse(/\/reroll$/);
  await button(page, /^리롤/).click();
  await rolled;
  // The sheet stays open after a reroll and needs closing.
  await expect(page.getByText("현재 종족")).toBeVisible();
  await close(page, "현재 종족", "닫기");

  // The browser's back button asks for confirmation, too.
  await page.goBack();
  await expect(page.getByText("이름은 이미 새겨졌습니다")).toBeVisible();
  // The character exists already, so leaving leads to the list that contains it.
  await press(button(page, "나가기"), button(page, /^보리차, 레벨/));
  await page.goBack();
  await expect(button(page, "플레이")).toBeVisible();
  const paid = await backend.getRequests("POST /api/gen/games/starlight-chronicle/character-cards");
  // Neither the retried press nor the way back through the browser has created a second character.
  expect(paid).toHaveLength(1);
});

test("the sheet shows updates, and both rankings contain the player's entry", async ({ openSignedIn }) => {
  const page = await openSignedIn("/arpg/starlight-chronicle/card-seori");
  // close does nothing when the title isn't there yet, so the warning has to be awaited first.
  await expect(page.getByText("콘텐츠 경고")).toBeVisible();
  await close(page, "콘텐츠 경고");
  await press(button(page, "서리 캐릭터 시트"), page.getByText("성좌와의 관계").last());
  await press(button(page, /^성좌와의 관계/), page.getByText("밥 먹을 때 한 숟갈을"));
  await close(page, "밥 먹을 때 한 숟갈을");
  await press(page.getByRole("tab", { name: "스킬" }), page.getByText("인사하고 치기"));
  await page.goBack();

  await press(button(page, /^랭킹/), page.getByText("두부장군"));
  // The wheel acts on what lies under the pointer, so the mouse is placed over the list in each
  // round. Rows that are only added while scrolling are found too, as the locator searches again.
  const scrollTo = (row: Locator) =>
    expect(async () => {
      await page.mouse.move(200, 400);
      await page.mouse.wheel(0, 4000);
      await expect(row).toBeInViewport({ timeout: 700 });
    }).toPass({ intervals: [100] });
  // The anchor matters: without it, the pattern would also fit a rank such as 140위.
  await scrollTo(button(page, /^40위, 서리/));
  // The second ranking has an order of its own, so the same character has another rank there.
  await page.getByRole("tab", { name: "능력치" }).click();
  // The player's own rank follows the first 100.
  await scrollTo(button(page, /^120위, 서리/));
});
