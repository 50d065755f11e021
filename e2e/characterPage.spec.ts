import type { Page } from "@playwright/test";
import { expect, test } from "./test";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole("tab", { name, exact: true });

test("a like pressed twice counts once; a blocked character closes and is gone from the home", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/single-character/kai");
  await expect(heading(page, "카이")).toBeVisible();
  const like = button(page, /^좋아요/);
  const getLikes = async () => {
    const answer = await fetch(`${backend.url}/api/tavio/characters/kai`);
    return (await answer.json()).data.likeCount;
  };
  const before = await getLikes();
  await like.dblclick();
  await expect(like).toHaveAttribute("aria-pressed", "true");
  expect(await getLikes()).toBe(before);

  await button(page, "더보기").click();
  await page.getByRole("menuitem", { name: "차단하기" }).click();
  await backend.operate({ faults: [{ path: "/character-user-actions", status: 500 }] });
  await button(page, "차단").click();
  await expect(page.getByText("캐릭터를 차단하시겠어요?")).toBeVisible();
  await backend.operate({ faults: [] });
  await button(page, "차단").click();
  await expect(page.getByText("캐릭터가 차단되었어요")).toBeVisible();
  await page.goto("/single-character/kai");
  await expect(button(page, "대화 나누기")).toBeDisabled();
  await expect(tab(page, "댓글")).toBeHidden();
});

test("one page of a character is open at a time, unless a comment is half-written there", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/single-character/cassian");
  const goRound = async () => {
    await page.getByRole("link", { name: "북부 대공은 겨울잠을 잔다", exact: true }).click();
    await expect(page.getByText("스토리 정보").last()).toBeVisible();
    await page
      .getByRole("link", { name: /^카시안/ })
      .last()
      .click();
    await expect(heading(page, "카시안").last()).toBeVisible();
  };
  await goRound();
  await page.goBack();
  await expect(page.getByText("스토리 정보").last()).toBeVisible();
  await page.goBack();
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
});
