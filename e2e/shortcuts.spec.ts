import type { Page } from "@playwright/test";
import { expect, test } from "./test";

const ROOM = "/episode-chat/winter-duke/chat-winter-duke";

const getPanel = (page: Page) => page.getByRole("region", { name: "단축어" });
const openPanel = (page: Page) => page.getByRole("button", { name: "단축어", exact: true }).click();

async function openHub(page: Page) {
  await openPanel(page);
  await getPanel(page).getByRole("tab", { name: "단축어 허브" }).click();
  await getPanel(page).getByRole("button", { name: "더 많은 단축어 보기 →" }).click();
  await expect(page.getByRole("heading", { name: "단축어 허브" })).toBeVisible();
}

async function search(page: Page, name: string) {
  await page.getByLabel("단축어 이름 검색").fill(name);
  await page.getByLabel("단축어 이름 검색").press("Enter");
}

test("a shortcut is created, published and used; errors are shown at their fields", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/episode-chat/winter-duke", "user-haneul");
  await openPanel(page);
  await getPanel(page).getByRole("tab", { name: "내 단축어", exact: true }).click();
  await getPanel(page).getByRole("button", { name: "추가하기" }).click();
  const save = page.getByRole("button", { name: "추가", exact: true });
  const name = page.getByLabel("단축어 이름");
  await expect(save).toBeDisabled();
  // Names have no spaces and at most ten letters; server errors are shown at their fields.
  await name.pressSequentially("별 똥별)이떨어지는밤에");
  await expect(name).toHaveValue("별똥별)이떨어지는밤");
  await page.getByLabel("설명").fill("하늘을 올려다봐요");
  await page.getByLabel("프롬프트 본문").fill("별똥별이 떨어진다.\n두 사람이 같은 소원을 빌게 해 줘.");
  await save.click();
  await expect(page.getByText("띄어쓰기와 닫는 괄호는 쓸 수 없어요")).toBeVisible();
  // Leaving with unsaved changes asks first.
  await page.goBack();
  await page.getByRole("button", { name: "계속 작성" }).click();
  await expect(name).toHaveValue("별똥별)이떨어지는밤");
  await name.fill("별똥별");
  await expect(page.getByText("띄어쓰기와 닫는 괄호는 쓸 수 없어요")).toBeHidden();

  await page.getByRole("checkbox", { name: "단축어 허브에 공개" }).click();
  await save.click();
  await page.getByRole("button", { name: "공개하기" }).click();
  await expect(page.getByText("단축어가 추가되었어요")).toBeVisible();
  await getPanel(page)
    .getByRole("button", { name: /^\/별똥별/ })
    .click();
  await expect(page.getByTestId("shortcut-chip")).toHaveText("/별똥별");
});

test("a shortcut is sent with its message and kept when that is edited", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ answers: { speed: 20 } });
  const page = await openSignedIn(ROOM);
  const input = page.getByLabel("메시지", { exact: true });
  const chip = page.getByTestId("shortcut-chip");
  const getSent = async () => {
    const { accessToken } = await backend.signIn();
    const response = await page.request.get(
      `${backend.url}/api/gen/v3/chats/chat-winter-duke/messages?limit=9`,
      {
        headers: { Authorization: `Bearer ${accessToken}` },
      },
    );
    const { messages } = (await response.json()).data;
    return messages.find(({ role }: { role: string }) => role === "user").content;
  };
  await openPanel(page);
  await getPanel(page)
    .getByRole("button", { name: /^\/느리게/ })
    .click();
  await expect(chip).toHaveText("/느리게");
  await page.getByRole("button", { name: "보내기", exact: true }).click();
  await expect.poll(getSent).toMatch(/^\(shortcut:own-\d:느리게\)/);
  await expect(page.getByRole("button", { name: "이어서 진행", exact: true })).toBeEnabled();

  await page.getByText("/느리게").last().click({ button: "right" });
  await page.getByRole("menuitem", { name: "수정", exact: true }).click();
  await expect(chip).toBeVisible();
  await input.press("End");
  await input.pressSequentially("걷는다");
  await expect(chip).toHaveText("/느리게");
  await page.getByRole("button", { name: "수정 완료", exact: true }).click();
  await expect.poll(getSent).toMatch(/^\(shortcut:own-\d:느리게\).*걷는다$/);
});

test("a shortcut of another user is found, reported and imported", async ({ openSignedIn, backend }) => {
  const { accessToken } = await backend.signIn("user-haneul");
  await fetch(`${backend.url}/api/gen/shortcut-commands`, {
    method: "POST",
    headers: { Authorization: `Bearer ${accessToken}`, "Content-Type": "application/json" },
    body: JSON.stringify({
      name: "별똥별",
      description: "하늘",
      prompt: "같은 소원을 빌게 해 줘.",
      isPublic: true,
    }),
  });
  const page = await openSignedIn(ROOM);
  await openHub(page);
  await search(page, " 별똥별 ");
  await expect(page.getByText("단축어 1개")).toBeVisible();
  const card = page.getByTestId("hub-shortcut");
  await expect(card).toContainText("밤하늘서점");
  await card.getByRole("button", { name: "/별똥별 더보기" }).click();
  await page.getByRole("menuitem", { name: "신고" }).click();
  await page.getByText("성적인 내용이 있어요").click();
  await page.getByRole("button", { name: "제출하기" }).click();
  await expect(page.getByText("신고가 제출되었어요")).toBeVisible();
  expect(await backend.getReceived("moderation")).toMatchObject([{ by: "user-jiu", type: "sexual" }]);
  await card.getByRole("button", { name: /^\/별똥별,/ }).click();
  await expect(page.getByText("같은 소원을 빌게 해 줘.").filter({ visible: true })).toBeVisible();
  await page.getByRole("button", { name: "내 단축어에 담기" }).click();
  await expect(page.getByText("내 단축어에 담았어요")).toBeVisible();
  await expect(page.getByRole("heading", { name: "단축어 허브" })).toBeVisible();
});

test("own shortcuts are edited, pinned and deleted in their list", async ({ openSignedIn }) => {
  const page = await openSignedIn("/me");
  await page.getByText("채팅방 설정").click();
  await page.getByText("내 단축어").click();
  const rows = page.getByTestId("my-shortcut");
  const choose = async (name: string, entry: string) => {
    await page.getByRole("button", { name: `/${name} 더보기` }).click();
    await page.getByRole("menuitem", { name: entry, exact: true }).click();
  };
  await choose("요약", "수정");
  const save = page.getByRole("button", { name: "저장" });
  const description = page.getByLabel("설명");
  await expect(save).toBeDisabled();
  await description.fill("세 줄 정리");
  // Leaving is blocked while the form is being saved.
  let answer = () => {};
  const isPressed = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route("**/shortcut-commands/*", async (route) => {
    await isPressed;
    await route.continue();
  });
  const sent = page.waitForRequest("**/shortcut-commands/*");
  await save.click();
  await sent;
  await page.getByRole("button", { name: "뒤로 가기" }).last().click();
  await page.goBack();
  await expect(page.getByText("변경사항이 저장되지 않아요")).toBeHidden();
  await expect(description).toBeVisible();
  answer();
  await expect(page.getByText("수정한 내용이 정상적으로 반영되었어요")).toBeVisible();
  await expect(page.getByText("변경사항이 저장되지 않아요")).toHaveCount(0);
  await choose("요약", "고정");
  await expect(rows.first()).toContainText("세 줄 정리");
  await choose("요약", "삭제");
  await page.getByRole("button", { name: "삭제", exact: true }).click();
  await expect(rows.first()).toContainText("/속마음");
  await expect(page.getByText("4/50")).toBeVisible();
});
