/*
 * Drives the memory screens of a chat room against a test backend: editing, adding and deleting
 * memories, saving a paid summary, and the layout of the settings while collections load.
 * openMemory waits until the room can take a message and then goes through the settings row.
 * backend.operate changes the backend's answers and faults between steps, so a fault has to be set
 * before the click that triggers its request.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

/**
 * exact matters for string names, where it keeps "수정" from matching longer names that contain it;
 * Playwright ignores it for a regular expression.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const expectReady = (page: Page) =>
  expect(page.getByRole("button", { name: /^(보내기|이어서 진행)$/ })).toBeEnabled({ timeout: 45_000 });

async function openMemory(page: Page) {
  await expectReady(page);
  await button(page, "채팅방 설정").click();
  await button(page, /^요약 메모리/).click();
}

test.beforeEach(({ backend }) => backend.operate({ answers: { speed: 40 } }));

test("an edited memory is used in the next answer", async ({ openSignedIn }) => {
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  await openMemory(page);
  await button(page, "첫 삼 분 더 보기").click();
  await page.getByRole("menuitem", { name: "수정", exact: true }).click();
  // Nothing has changed yet, so saving is disabled until the text below is filled in.
  await expect(button(page, "수정")).toBeDisabled();
  await page.getByLabel("내용").fill("지우는 의자에서 한 시간을 잤다.");

  // Leaving with unsaved changes asks first, also by the browser's back button.
  await page.goBack();
  await expect(page.getByText("수정을 취소하시겠어요?")).toBeVisible();
  // Declining keeps the form open with its text, which the next click saves.
  await button(page, "취소").click();
  await button(page, "수정").click();
  await expect(page.getByText("메모리를 수정했어요")).toBeVisible();
  await button(page, "첫 삼 분").click();
  await expect(page.getByText("지우는 의자에서 한 시간을 잤다.")).toBeVisible();

  // One press leaves the memory list, the next the settings. last() is needed because a click
  // fails when several back buttons match at once.
  await button(page, "뒤로 가기").last().click();
  await button(page, "뒤로 가기").last().click();
  await page.getByLabel("메시지", { exact: true }).fill("일지를 편다");
  await button(page, "보내기").click();
  // The sent message doesn't contain this sentence, so it can only have come from the edited
  // memory; the quotes set it apart from the memory's own text.
  await expect(page.getByText(/‘지우는 의자에서 한 시간을 잤다.’/)).toBeVisible({ timeout: 30_000 });
});

test("memories are added at a position, and several are deleted at once", async ({ openSignedIn }) => {
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  await openMemory(page);
  await expect(page.getByText("33개")).toBeVisible();
  await button(page, "후추 친 우유 더 보기").click();
  await page.getByRole("menuitem", { name: "이 아래로 항목 추가" }).click();
  await page.getByLabel("제목").fill("우유 당번");
  await page.getByLabel("내용").fill("우유는 번갈아 데운다.");
  await button(page, "추가").last().click();
  await expect(page.getByText("34개")).toBeVisible();
  const names = await page
    .getByRole("button", { name: / 더 보기$/ })
    .evaluateAll((all) => all.map((each) => each.getAttribute("aria-label")));
  // Labels are read in document order: with the old entry at 4, the new one has to be at 5. A
  // missing new entry gives -1 and fails.
  expect(names.indexOf("우유 당번 더 보기")).toBe(names.indexOf("후추 친 우유 더 보기") + 1);

  await button(page, "편집").click();
  await page.getByRole("checkbox", { name: "우유 당번" }).click();
  await page.getByRole("checkbox", { name: "후추 친 우유" }).click();
  // Going back first ends the selection.
  await page.goBack();
  await expect(page.getByText("편집을 취소하시겠어요?")).toBeVisible();
  await page.getByRole("dialog").getByRole("button", { name: "취소" }).click();
  await button(page, "삭제").click();
  await button(page, "확인").click();
  // 34 minus the two checked entries, which also shows that declining the dialog kept the
  // selection.
  await expect(page.getByText("32개")).toBeVisible();
  await expect(page.getByText("우유 당번")).toBeHidden();
  await expect(button(page, "편집")).toBeVisible();
});

test("the summary of an older room is edited and charged once, at the shown price", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/episode-chat/orbit-letters/chat-orbit-letters");
  await openMemory(page);
  await button(page, "수정").click();
  await page.getByRole("textbox", { name: "요약 메모리" }).fill("노아는 편지를 함께 읽기로 했다.");

  const userMessage = "지금은 저장할 수 없어요";
  // Only the first PUT is refused, and the app has to show the userMessage of its body. The typed
  // summary must survive, since it is saved again below.
  await backend.operate({
    faults: [{ path: "/summaries", method: "PUT", status: 409, body: { userMessage }, times: 1 }],
  });
  await button(page, "저장").click();
  await expect(page.getByText("100개 차감")).toBeVisible();
  await button(page, "확인").last().click();
  await expect(page.getByText(userMessage)).toBeVisible();
  await expect(page.getByRole("textbox", { name: "요약 메모리" })).toHaveValue(
    "노아는 편지를 함께 읽기로 했다.",
  );

  // Leaving is blocked while the summary is being saved.
  await backend.operate({ faults: [{ path: "/summaries", method: "PUT", delayMs: 1500 }] });
  // The 1.5 seconds of delay keep the PUT pending while the steps up to goBack run.
  await button(page, "저장").click();
  // A second press must not save again; the history below would then hold two charges.
  await button(page, "확인").last().dblclick();
  await expect(page.getByText("100개 차감")).toBeHidden();
  await page.goBack();
  await expect(page.getByText("수정을 취소하시겠어요?")).toBeHidden();
  await expect(page.getByText("요약 메모리가 수정됐어요")).toBeVisible();
  await expect(page.getByText("노아는 편지를 함께 읽기로 했다.").last()).toBeVisible();
  const { accessToken } = await backend.signIn();
  const response = await page.request.get(`${backend.url}/api/cash/cash/history?type=consumed`, {
    headers: { Authorization: `Bearer ${accessToken}` },
  });
  const { data } = (await response.json()) as { data: { title: string; balance: object }[] };
  // toMatchObject also compares the length of arrays, so exactly one charge of 100 may exist:
  // neither the refused save nor the double click added another.
  expect(data.filter(({ title }) => title === "요약 메모리 수정")).toMatchObject([
    { balance: { total: 100 } },
  ]);
});

test("the rows of a room's settings don't move when its collections load", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  await expectReady(page);
  // Set once the room is ready, so the delays hit the requests of the settings. The different
  // times let the two collections arrive one after the other.
  await backend.operate({
    faults: [
      { path: "/collected-endings/story-snapshots", delayMs: 1500 },
      { path: "/collected-images", delayMs: 800 },
    ],
  });
  await button(page, "채팅방 설정").click();
  const memory = button(page, /^요약 메모리/);
  await expect(memory).toBeVisible();
  // Proves that the position is measured before the collections are there; otherwise both
  // measurements would be of the finished layout.
  await expect(page.getByText(/^엔딩 컬렉션/)).toHaveCount(0);
  const getTop = () => memory.evaluate((row) => (row as HTMLElement).offsetTop);
  const before = await getTop();
  await expect(page.getByText(/^엔딩 컬렉션/)).toBeVisible();
  await expect(page.getByText(/^이미지 보관함/)).toBeVisible();
  expect(await getTop()).toBe(before);
});
