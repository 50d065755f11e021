/*
 * Walks a new user through the onboarding form, from sign-in over its three steps to the offer of
 * a first story. The tests chain the same helpers in order: agree fills the first step, then
 * toSecond and toThird press 다음 and wait for the next title, so later actions can't land on the
 * old step. Each test disturbs that path differently, by a reload, a failed request, a double
 * click or a chat begun before signing up. The last one covers a guest, who is asked for a
 * preference instead.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

test.use({ scenario: "newcomer" });

const signIn = (page: Page) => page.getByRole("button", { name: "카카오 계정으로 시작하기" }).click();
/**
 * Matches the whole name. Playwright would otherwise accept any button whose name contains the
 * text, and a click on several matches fails.
 */
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const nameField = (page: Page) => page.getByRole("textbox", { name: "이름" });

async function agree(page: Page) {
  const consent = page.getByRole("checkbox", { name: /이용자 수칙/ });
  await consent.click();
  await button(page, "확인").click();
  // Checked after the confirmation, not after the click, so consent that gets lost on confirming
  // fails here.
  await expect(consent).toBeChecked();
}

async function goOn(page: Page, title: string) {
  await button(page, "다음").click();
  await expect(page.getByText(title)).toBeVisible();
}
const toSecond = (page: Page) => goOn(page, "조금만 더 알려 주세요");
const toThird = (page: Page) => goOn(page, "찾으시는 콘텐츠에 대해 알려주세요");

test("the onboarding form survives a reload and going back", async ({ page }) => {
  await page.goto("/");
  await signIn(page);
  await expect(nameField(page)).toHaveValue("새봄");
  await agree(page);
  await toSecond(page);
  await page.getByRole("radio", { name: "선택 안 함" }).click();
  await button(page, "이전").click();
  await nameField(page).fill("봄봄!");
  // Pressed directly, since toSecond would wait for the second step. The "!" in the name has to
  // keep the user on this one.
  await button(page, "다음").click();
  await expect(page.getByText(/이름에는 공백/)).toBeVisible();
  // Typed but not submitted, so the reload proves that the draft itself is kept and wins over 새봄
  // from the sign-in.
  await nameField(page).fill("봄봄");

  await page.reload();
  await expect(nameField(page)).toHaveValue("봄봄");
  await page.goBack();
  await expect(page.getByText("해당 계정에서")).toBeVisible();
  // Cancelling stays on the first step, from which toSecond goes on.
  await button(page, "취소").click();
  await toSecond(page);
  // Chosen before the step back, the refused name and the reload, so the answer has outlived all
  // three.
  await expect(page.getByRole("radio", { name: "선택 안 함" })).toBeChecked();
});

test("the onboarding form is kept after a failed request", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/", "user-saebom");
  await agree(page);
  await toSecond(page);
  await toThird(page);
  const start = button(page, "시작하기");
  const genre = page.getByRole("checkbox", { name: "무협" });
  await expect(start).toBeDisabled();
  await genre.click();
  // Set just before the press, so the steps up to here run without faults.
  await backend.operate({ faults: [{ path: "profiles/onboarding", method: "POST", status: 503 }] });
  await start.click();
  await expect(page.getByText("오류가 발생했어요")).toBeVisible();
  await expect(genre).toBeChecked();
  // An empty list lifts the fault. The second press then has to succeed without anything being
  // filled in again.
  await backend.operate({ faults: [] });

  await start.click();
  await expect(page.getByText(/새봄님을 위한 첫 이야기/)).toBeVisible();
  await button(page, "직접 둘러볼래요!").click();
  await expect(page.getByText(/웰컴 페빗 500개 지급 완료!/)).toBeVisible();
});

test("a new user receives the welcome pebbits once and opens a first story", async ({ openSignedIn }) => {
  const page = await openSignedIn("/", "user-saebom");
  await agree(page);
  await toSecond(page);
  await toThird(page);
  await page.getByRole("checkbox", { name: "무협" }).click();
  // Both clicks of the double click may send the form; the balance of 500 at the end shows that
  // the gift was granted once.
  await button(page, "시작하기").dblclick();
  await expect(page.getByText(/새봄님을 위한 첫 이야기/)).toBeVisible();

  await page.goBack();
  await expect(page.getByText(/새봄님을 위한 첫 이야기/)).toBeVisible();
  await button(page, "대화하기").first().click();
  await expect(page).toHaveURL(/episode-chat/);
  await expect(page.getByText(/웰컴 페빗 500개 지급 완료!/)).toBeVisible();
  await page.getByRole("dialog").getByRole("button", { name: "닫기" }).click();
  await expect(page.getByText(/웰컴 페빗/)).toBeHidden();
  await page.goBack();
  await page.getByRole("tab", { name: "MY" }).click();
  await expect(page.getByText("500개", { exact: true })).toBeVisible();
});

test("a user who signed up for a chat returns to it with the typed message", async ({ page }) => {
  await page.goto("/info/winter-duke");
  await button(page, "대화 나누기").click();
  await page.getByLabel("메시지", { exact: true }).fill("들어갈게요");
  // Sending as a guest leads to sign-in, so the typed text has to survive it and all three steps.
  await button(page, "보내기").click();
  await signIn(page);
  await expect(nameField(page)).toHaveValue("새봄");
  await agree(page);
  await toSecond(page);
  await toThird(page);
  await page.getByRole("checkbox", { name: "로맨스 판타지" }).click();
  await button(page, "시작하기").click();
  await expect(page.getByText(/웰컴 페빗 500개 지급 완료!/)).toBeVisible();
  await expect(page).toHaveURL(/episode-chat\/winter-duke/);
  await page.getByRole("dialog").getByRole("button", { name: "닫기" }).click();
  await expect(page.getByLabel("메시지", { exact: true })).toHaveValue("들어갈게요");
});

test.describe("a guest without a preference", () => {
  // Applies to this describe block alone.
  test.use({ guestPreference: null });

  test("is asked once, on the home", async ({ page }) => {
    const question = page.getByRole("dialog", { name: "어떤 콘텐츠를 추천해드릴까요?" });
    await page.goto("/info/winter-duke");
    // Waits for the page to be shown first, because a count of 0 also holds on a page that is
    // still empty.
    await expect(page.getByRole("heading", { name: /겨울/ }).first()).toBeVisible();
    await expect(question).toHaveCount(0);
    await button(page, "뒤로 가기").click();
    await expect(question).toBeVisible();
    await expect(button(page, "추천받기")).toBeDisabled();
    await page.getByRole("radio", { name: "여성향" }).click();
    await button(page, "추천받기").click();
    await expect(question).toHaveCount(0);
    await page.reload();
    // The same wait as above: without it, the missing question would prove nothing right after the
    // reload.
    await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
    await expect(question).toHaveCount(0);
  });
});
