/*
 * Checks the collection of endings that opens from a chat's settings: collected ones show their
 * cards, the others only a hint. From a card the tests go on to ordering a custom one, choosing
 * the primary one and deleting, with faults switched on just before the request that should fail.
 * Where a screen or dialog may still be moving, the steps are repeated with short timeouts until
 * one round succeeds.
 */
import type { Page } from "@playwright/test";
import { openEndingCard } from "./openEndingCard";
import { expect, test } from "./test";

const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: typeof name === "string" });

async function openCollection(page: Page) {
  await button(page, "채팅방 설정").click();
  // The pattern ends at the bracket, so the count behind it may be any.
  await page.getByText(/^엔딩 컬렉션\(/).click();
  await expect(page.getByRole("tab", { name: "처음부터" })).toBeVisible();
}

test("the collection shows collected endings, and hints for the others", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  await openCollection(page);
  // Polls, as the request may go out after the collection is shown, and expects exactly one.
  await expect.poll(() => backend.getRequests("/winter-duke/check")).toHaveLength(1);

  await button(page, "신부, 하루, 아직 모으지 못한 엔딩").last().tap();
  await expect(page.getByText(/하품이 날/)).toBeVisible();
  // The hint comes from what is already loaded; no cards are requested for an ending that isn't
  // collected.
  expect(await backend.getRequests("/base-endings/")).toEqual([]);
  await page.goBack();

  await button(page, "봄까지 이상 없음").last().tap();
  const first = button(page, "봄까지 이상 없음 카드, 에필로그 보기");
  await first.first().tap();
  await expect(page.getByText(/봄의 첫날, 나는/).first()).toBeVisible();
  // The note belongs to a neighbouring card of the carousel, which the arrow key brings into view.
  await expect(page.getByText("등급이 변경된 엔딩이예요")).not.toBeInViewport();
  await page.keyboard.press("ArrowRight");
  await expect(page.getByText("등급이 변경된 엔딩이예요")).toBeInViewport();

  await button(page, "모아 보기").tap();
  // A tap during the change of screens can get lost. A round counts only if the carousel, with its
  // button back to the overview, is there afterwards.
  await expect(async () => {
    await button(page, "봄까지 이상 없음").last().tap({ timeout: 1000 });
    await expect(button(page, "모아 보기")).toBeVisible({ timeout: 1000 });
  }).toPass();
  // The carousel may still be fading out.
  await expect(page.getByText("등급이 변경된 엔딩이예요").last()).toBeInViewport();
});

test("a collection that fails to load can be retried", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  await openCollection(page);
  // Switched on after the collection has opened, so only the cards of the chosen ending fail to
  // load.
  await backend.operate({ faults: [{ path: "/base-endings/", status: 500 }] });
  await button(page, "봄까지 이상 없음").last().tap();
  await expect(page.getByText("목록을 불러오지 못했어요")).toBeVisible();
  await backend.operate({ faults: [] });
  await button(page, "다시 시도").tap();
  await expect(button(page, "봄까지 이상 없음 카드, 에필로그 보기").first()).toBeVisible();
});

test("errors of ordering a card and of its status are shown", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  await openCollection(page);
  await button(page, "봄까지 이상 없음").last().tap();
  const order = async (method: "POST" | "GET", failure: string) => {
    // With POST the order itself fails; with GET the order is accepted and asking for its status
    // fails. Both must end in a message.
    await backend.operate({ faults: [{ path: "/ending-cards/custom", method, status: 500 }] });
    await button(page, /^이미지 재생성/).click();
    await button(page, "생성").click();
    await expect(page.getByText(failure)).toBeVisible();
    await backend.operate({ faults: [] });
    // The button has to be usable again before the next round can order.
    await expect(button(page, /^이미지 재생성/)).toBeEnabled({ timeout: 15_000 });
  };
  await order("POST", "이미지 생성에 실패했어요.\n다시 시도해 주세요.");
  await order("GET", "이미지 생성에 실패했어요");
});

test("the default card becomes the primary one again, and the custom card is deleted", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ answers: { speed: 20 } });
  const page = await openSignedIn("/episode-chat/class-3-7/chat-class-3-7");
  await (await openEndingCard(page, "엔딩 카드 5월 1일 크게 보기")).click();
  await button(page, "생성").click();
  await expect(button(page, /^이미지 재생성/)).toBeEnabled({ timeout: 15_000 });

  const library = page.getByRole("dialog", { name: "엔딩 이미지 목록" });
  await button(page, "엔딩 이미지 목록").click();
  const choose = library.getByRole("button", { name: "대표이미지 설정" });
  await expect(library.getByRole("radio", { name: "나만의 엔딩 이미지 2" })).toBeChecked();
  // The new custom card is already the primary one, so there is nothing to set until another is
  // chosen.
  await expect(choose).toBeDisabled();
  await library.getByRole("radio", { name: "제작자 엔딩 이미지 1" }).click();
  await choose.click();
  await expect(page.getByText("대표 이미지를 변경했어요")).toBeVisible();
  await expect(library).toBeHidden();

  // The dialog has only just closed, so opening it is repeated until it stays visible.
  await expect(async () => {
    await button(page, "엔딩 이미지 목록").click({ timeout: 1000 });
    await expect(library).toBeVisible({ timeout: 1000 });
  }).toPass();
  await library.getByRole("button", { name: "선택 삭제" }).click();
  // One card can't be deleted. The custom one can be picked here because the creator's card was
  // made the primary one before.
  await expect(library.getByText("삭제 불가")).toBeVisible();
  await library.getByRole("checkbox", { name: "나만의 엔딩 이미지 2" }).click();
  await library.getByRole("button", { name: "1개 삭제" }).click();
  // The exact name keeps this apart from "1개 삭제" and "선택 삭제".
  await button(page, "삭제").click();
  await expect(page.getByText("엔딩 카드를 삭제했어요")).toBeVisible();
  // With the custom card gone, making one is offered again.
  await expect(button(page, /^나만의 엔딩 카드 만들기/)).toBeVisible();
});

// The group limits the larger scenario to the test inside it.
test.describe("with many cards", () => {
  test.use({ scenario: "manyEndingCards" });

  test("a card on a later page opens at its position", async ({ openSignedIn }) => {
    const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
    await openCollection(page);
    await page.getByRole("tab", { name: "나만의 엔딩 카드" }).click();
    const wanted = button(page, "25번째 봄");
    // The exact name matters: "1번째 봄" is also a part of "11번째 봄" and "21번째 봄".
    await expect(button(page, "1번째 봄")).toBeVisible();
    await expect(async () => {
      // The wheel acts on what lies under the pointer, so the pointer is put over the list first.
      // Each round scrolls 900 pixels further, which gives later pages time to load.
      await page.mouse.move(195, 600);
      await page.mouse.wheel(0, 900);
      await expect(wanted).toBeInViewport({ timeout: 300 });
    }).toPass();
    await wanted.click();
    await expect(page.getByRole("heading", { name: "25번째 봄" })).toBeVisible();
    await expect(button(page, "25번째 봄 카드, 에필로그 보기")).toBeInViewport();
  });
});
