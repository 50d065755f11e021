/*
 * Takes posts through writing, editing, commenting, liking, reporting and deletion. Faults in the
 * backend make a request fail first, then they are cleared and the same action has to work. The
 * steps of a test build on each other: the post written at the start of the first test is the one
 * edited, commented on and deleted later. Presses that may come too early are repeated until their
 * result shows.
 */
import { expect, test } from "./test";

test("a user writes, edits and deletes a post, and a failed post keeps its text", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/me");
  await page.getByRole("button", { name: /^지우개가루/ }).tap();
  await page.getByRole("tab", { name: "피드" }).tap();
  await expect(page.getByText("아직 작성된 피드가 없어요")).toBeVisible();
  await page.getByRole("button", { name: "글쓰기" }).tap();

  // Locators search again at each use, so these two also serve the editor when it is opened for
  // the edit.
  const field = page.getByLabel("피드 내용");
  const publish = page.getByRole("button", { name: "게시", exact: true });
  await expect(publish).toBeDisabled();
  await field.fill("비 오는 날의 **첫 글**");
  await backend.operate({ faults: [{ path: "/feeds", status: 500 }] });
  await publish.tap();
  await expect(page.getByText("오류가 발생했어요")).toBeVisible();
  await expect(field).toHaveValue("비 오는 날의 **첫 글**");
  await backend.operate({ faults: [] });
  // Going back with unpublished text brings up a question, and this answer returns to the editor.
  await page.goBack();
  await page.getByRole("button", { name: "계속 작성" }).tap();
  // The short timeout lets a blocked tap give up after half a second, so the loop can try again.
  await expect(async () => {
    await publish.tap({ timeout: 500 });
    await expect(page.getByText("게시물이 올라갔어요")).toBeVisible({ timeout: 1000 });
  }).toPass();
  // A count of one shows that the failed attempt left no post behind.
  await expect(page.getByText("1건")).toBeVisible();

  await page.getByText("첫 글").tap();
  await expect(page.getByLabel("댓글 쓰기")).toBeVisible();
  const openMenu = async (item: string) => {
    const row = page.getByRole("menuitem", { name: item });
    await expect(async () => {
      // Taps only while the item is hidden, so a retry doesn't disturb a menu that is already
      // open. The button can occur more than once in the page, and last() avoids the error for
      // several matches.
      if (!(await row.isVisible()))
        await page.getByRole("button", { name: "피드 메뉴" }).last().tap({ timeout: 1000 });
      await expect(row).toBeVisible({ timeout: 1000 });
    }).toPass();
    await row.tap();
  };
  await openMenu("수정하기");
  // Unchanged text can't be published.
  await expect(publish).toBeDisabled();
  await field.fill("고친 글");
  await publish.tap();
  await expect(page.getByText("게시물이 수정되었어요")).toBeVisible();
  await expect(page.getByText("고친 글").last()).toBeVisible();

  // The list below shows the new number of comments.
  await page.getByLabel("댓글 쓰기").fill("1등");
  await page.getByRole("button", { name: "등록" }).tap();
  await expect(page.getByText("댓글이 등록되었어요")).toBeVisible();
  await page.getByRole("button", { name: "댓글 메뉴" }).tap();
  await page.getByRole("menuitem", { name: "삭제하기" }).tap();
  await page.getByRole("button", { name: "삭제", exact: true }).tap();
  await expect(page.getByText("댓글을 삭제했어요")).toBeVisible();
  await page.goBack();
  // One comment added and one deleted bring the list back to 0.
  await expect(page.getByRole("button", { name: "댓글 0" })).toBeVisible();
  await page.getByText("고친 글").tap();

  // No question about the unsent comment, since its post was deleted.
  await page.getByLabel("댓글 쓰기").fill("아, 잠깐만");
  await openMenu("삭제하기");
  await page.getByRole("button", { name: "확인" }).tap();
  await expect(page.getByText("아직 작성된 피드가 없어요")).toBeVisible();
});

test("a user likes, comments on and reports a post, and a failed like is undone", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/feed/post-nari-4");
  // Matches 428 as well as 429, so the locator still finds the button after its number has
  // changed.
  const like = page.getByRole("button", { name: /^좋아요 42\d$/ });
  await backend.operate({ faults: [{ path: "/like", status: 500 }] });
  await like.tap();
  await expect(page.getByText("오류가 발생했어요")).toBeVisible();
  // The failed like must leave the old number, not 429.
  await expect(like).toHaveAccessibleName("좋아요 428");
  await backend.operate({ faults: [] });
  await expect(async () => {
    // A second tap on a pressed button would take the like back, so a retry looks at the state
    // first.
    if ((await like.getAttribute("aria-pressed")) !== "true") await like.tap();
    await expect(like).toHaveAccessibleName("좋아요 429", { timeout: 500 });
  }).toPass();

  await page.getByLabel("댓글 쓰기").fill("콩떡이 안부 묻고 갑니다");
  await page.getByRole("button", { name: "등록" }).tap();
  await expect(page.getByText("5건")).toBeAttached();

  await page.getByRole("button", { name: "피드 메뉴" }).tap();
  // This post belongs to someone else, so it can be reported but not edited.
  await expect(page.getByRole("menuitem", { name: "수정하기" })).toHaveCount(0);
  await page.getByRole("menuitem", { name: "신고하기" }).tap();
  await page.getByText("잘못된 정보가 있어요").tap();
  await page.getByRole("button", { name: "제출하기" }).tap();
  await expect(page.getByText("신고가 제출되었어요")).toBeVisible();
});

test("a deleted post closes its screen", async ({ openSignedIn }) => {
  const page = await openSignedIn("/feed/nowhere");
  await expect(page.getByText("피드가 삭제됐어요")).toBeVisible();
  await expect(page.getByLabel("댓글 쓰기")).toHaveCount(0);
});
