/*
 * Walks through the character builder and the list of finished cards. The first test goes through
 * the steps one by one to check validation and kept input, while fillDraft runs through them
 * quickly for the test that needs a complete draft. Both rely on press, which ties each click to
 * the element that must follow it. Flags and faults in the backend produce the card limit and the
 * failures.
 */
import type { Locator, Page } from "@playwright/test";
import { expect, test } from "./test";

/**
 * Playwright ignores exact for a regular expression, so it is set for strings only. The last match
 * is taken because a name may occur more than once in the page.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: typeof name === "string" }).last();

/** Presses until `next` appears, since moving elements ignore presses. */
const press = (page: Page, name: string | RegExp, next: Locator) =>
  expect(async () => {
    // Several steps have a button named 다음, so pressing again after `next` has appeared could skip
    // a step.
    if (!(await next.isVisible())) await button(page, name).click({ timeout: 3000 });
    await expect(next).toBeVisible({ timeout: 3000 });
  }).toPass();

async function readGuide(page: Page) {
  const guide = page.getByRole("dialog", { name: "특성 안내" });
  await press(page, "다음", guide);
  await guide.getByRole("button", { name: "확인" }).click();
  // Waits until the guide is gone, since it would cover the fields behind it.
  await expect(guide).toHaveCount(0);
}

/** Completes all steps of the builder. */
async function fillDraft(page: Page, text: string, isFirst = true) {
  const name = page.getByRole("textbox", { name: "이름" });
  // The entry button has one of two names. The anchors keep out the button that creates the
  // character, whose name goes on with a price.
  await press(page, /^(플레이|캐릭터 생성)$/, name);
  await name.fill(text);
  await press(page, "다음", button(page, /^종족,/));
  for (const kind of ["종족", "클래스"]) {
    // The accessible name holds the kind, a comma and the current value, so this pattern fits
    // before and after the choice. A random choice shows as ???.
    const picker = new RegExp(`^${kind},`);
    const sheet = page.getByRole("dialog", { name: `${kind} 선택` });
    await press(page, picker, sheet);
    await sheet.getByRole("button", { name: "랜덤 선택" }).click();
    await expect(button(page, picker)).toHaveAccessibleName(`${kind}, ???`);
  }
  await press(page, "다음", page.getByRole("textbox", { name: "캐릭터 설정" }));
  // The guide opens only on the first pass. Waiting for it in a second draft would run into the
  // timeout.
  if (isFirst) await readGuide(page);
  else await press(page, "다음", page.getByRole("textbox", { name: "축복 특성 상" }));
}

test("the character builder validates and keeps its fields", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/", "user-haneul");
  await page.getByRole("link", { name: /별무리 연대기/ }).click();
  const name = page.getByRole("textbox", { name: "이름" });
  await press(page, "플레이", name);

  await name.fill("ㅋ");
  await expect(page.getByText("2자 이상 12자 이하로 입력해주세요")).toBeVisible();
  await expect(button(page, "다음")).toBeDisabled();
  await name.fill("두부장군");
  // A taken name is only noticed on pressing 다음, because that check asks the backend.
  await press(page, "다음", page.getByText("이미 누군가의 운명을"));
  await name.fill("보리차");
  await backend.operate({ faults: [{ path: "/name/exists", status: 500 }] });
  await press(page, "다음", page.getByText("이름을 확인하지 못했어요"));
  await backend.operate({ faults: [] });

  const brood = button(page, /^종족,/);
  // Enter moves on like the button does, now that the name can be checked again.
  await name.press("Enter");
  await expect(brood).toBeVisible();
  const sheet = page.getByRole("dialog", { name: "종족 선택" });
  await press(page, /^종족,/, sheet);
  await sheet.getByRole("radio", { name: /늦둥이/ }).click();
  // This option only brings up a message. The earlier choice stays, as the name of the field shows
  // after the sheet is confirmed.
  await sheet.getByRole("radio", { name: /찾는이/ }).click();
  await expect(page.getByText("감춰진 형상은 뜻이 아닌 확률로")).toBeVisible();
  await button(page, "선택").click();
  await expect(brood).toHaveAccessibleName("종족, 늦둥이");
  await press(page, /^클래스,/, page.getByRole("dialog", { name: "클래스 선택" }));
  await button(page, "랜덤 선택").click();
  await expect(button(page, /^클래스,/)).toHaveAccessibleName("클래스, ???");

  const concept = page.getByRole("textbox", { name: "캐릭터 설정" });
  await press(page, "다음", concept);
  await concept.fill("국수는 끝까지 먹는다.");
  await press(page, "뒤로 가기", brood);
  await press(page, "다음", concept);
  await expect(concept).toHaveValue("국수는 끝까지 먹는다.");

  await readGuide(page);
  const create = button(page, "캐릭터 생성, 페빗 50개");
  const penalty = page.getByRole("textbox", { name: "패널티 특성 상" });
  // With 4 or -1 points the button stays disabled, with 3 it is enabled. `as const` keeps each
  // entry a pair, so isAllowed is a boolean and not a union with string.
  for (const [points, isAllowed] of [
    ["4", false],
    ["-1", false],
    ["3", true],
  ] as const) {
    await penalty.fill(points);
    await expect(create).toBeEnabled({ enabled: isAllowed });
  }
});

test("the card list shows an error, its limit and the deletion of a card", async ({
  openSignedIn,
  backend,
}) => {
  // Set before the page opens, so that its first request for the cards already fails. The limit
  // equals the user's two cards, and deleting one makes room for another.
  await backend.operate({
    flags: { "contents-fe-arpg-config": { isOn: true, payload: { maxCharacterCount: 2 } } },
    faults: [{ path: "/character-cards", status: 500 }],
  });
  const page = await openSignedIn("/arpg/starlight-chronicle/cards");
  await expect(page.getByText("캐릭터를 불러오지 못했어요")).toBeVisible();
  await backend.operate({ faults: [] });
  const card = page.getByRole("button", { name: /^단비, 레벨/ });
  await press(page, "다시 시도", card);

  const another = button(page, "새 캐릭터");
  await expect(another).toHaveCount(0);
  await press(page, "캐릭터 생성", page.getByText("캐릭터는 최대 2개까지 생성할 수 있어요"));
  await press(page, "단비 더보기", page.getByText("삭제하기"));
  await page.getByText("삭제하기").click();
  await button(page, "확인").click();
  await expect(another).toBeVisible();
  await expect(card).toHaveCount(0);
});

test("a failed creation shows a toast and can be repeated", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/arpg", "user-haneul");
  // Only POST fails, so the cards can still be loaded.
  await backend.operate({
    answers: { speed: 50 },
    faults: [{ path: "/character-cards", method: "POST", status: 500 }],
  });
  await fillDraft(page, "결명자");
  await press(page, /^캐릭터 생성/, page.getByText("운명의 끈이 끊어졌습니다. 다시 시도하세요."));
  await backend.operate({ faults: [] });
  // The same name is accepted again, so the failed creation must not have reserved it.
  await fillDraft(page, "결명자", false);
  await press(page, /^캐릭터 생성/, button(page, "완료"));
  await expect(page.getByText("결명자").last()).toBeVisible();

  await press(page, "완료", button(page, "나가기"));
  await button(page, "나가기").click();
  // Exactly one card: the failed attempt left none.
  await expect(page.getByRole("button", { name: /^결명자, 레벨 1/ })).toHaveCount(1);
  await page.goBack();
  await expect(button(page, "플레이")).toBeVisible();
});
