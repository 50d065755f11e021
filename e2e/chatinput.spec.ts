/*
 * Tests the message input with simulated Korean typing: shortcuts shown as chips, the caret around
 * them, sending and resizing. Most tests type through `createKoreanKeyboard` and then compare the
 * text together with its caret, written as "|", because a wrong caret would spoil the next
 * syllable. The chip's text is checked separately, as it can differ from the draft when syllables
 * are attached to a shortcut. Both checks retry, since the input may set the caret a moment later.
 */
import type { Page } from "@playwright/test";
import { createKoreanKeyboard } from "./korean";
import { expect, test } from "./test";

const ROOM = "/episode-chat/winter-duke/chat-winter-duke";

const getField = (page: Page) => page.getByLabel("메시지", { exact: true });

/** The text, with "|" at the caret or at both ends of the selection. */
const expectDraft = (page: Page, expected: string) =>
  expect
    .poll(() =>
      getField(page).evaluate((field: HTMLTextAreaElement) => {
        // Text and selection are read in one call in the page, so they belong to the same moment.
        const { value, selectionStart: start, selectionEnd: end } = field;
        // A caret at 1 in "값 " gives "값| ", while a selection from 0 to 3 in "/회상 " gives "|/회상|
        // ".
        const selected = start === end ? "|" : `|${value.slice(start, end)}|`;
        return value.slice(0, start) + selected + value.slice(end);
      }),
    )
    .toBe(expected);

/**
 * Passing null means that no chip may exist at all, not that one is empty.
 */
const expectChip = (page: Page, expected: string | null) =>
  expected === null
    ? expect(page.getByTestId("shortcut-chip")).toHaveCount(0)
    : expect(page.getByTestId("shortcut-chip")).toHaveText(expected);

/** Whether the end of the text is visible. */
const isEndInSight = (page: Page) =>
  getField(page).evaluate((field) => {
    // The field can be taller than the box it scrolls in. Its end is in sight when its bottom edge
    // isn't below the box, with one pixel allowed for rounding.
    const bottom = field.closest("[data-scroller]")?.getBoundingClientRect().bottom ?? 0;
    return field.getBoundingClientRect().bottom <= bottom + 1;
  });

async function press(page: Page, ...keys: string[]) {
  for (const key of keys) await page.keyboard.press(key);
}

for (const wordwise of [false, true]) {
  test(`Korean typed around a shortcut keeps every syllable, ${wordwise ? "word" : "syllable"} by ${wordwise ? "word" : "syllable"}`, async ({
    openSignedIn,
  }) => {
    const page = await openSignedIn(ROOM);
    const keyboard = await createKoreanKeyboard(page, { wordwise });
    await getField(page).click();

    // Without a space the word may still go on, so the panel offers matches but there is no chip
    // yet.
    await keyboard.type("/속마음");
    await expectChip(page, null);
    await expect(page.getByRole("region", { name: "단축어" })).toBeVisible();
    await keyboard.type(" ");
    await expectChip(page, "/속마음");
    await expect(page.getByRole("region", { name: "단축어" })).toBeHidden();
    await keyboard.type("값을 볶아줘");
    await expectDraft(page, "/속마음 값을 볶아줘|");

    // The caret skips the chip in one step.
    await press(page, ...Array(7).fill("ArrowLeft"));
    // Seven steps are one space, two syllables, one space and three syllables, which leaves the
    // caret right behind the chip.
    await expectDraft(page, "/속마음| 값을 볶아줘");
    // A particle typed directly behind a shortcut belongs to the text: the draft grows, but the
    // chip stays "/속마음".
    await keyboard.type("을");
    await expectDraft(page, "/속마음을| 값을 볶아줘");
    await expectChip(page, "/속마음");
    // Backspace removes the particle, and a single step left then jumps over the whole chip.
    await press(page, "Backspace", "ArrowLeft");
    await expectDraft(page, "|/속마음 값을 볶아줘");
    // Typing in front moves the shortcut within the text, and the chip has to move along with it.
    await keyboard.type("그의 과외 ");
    await expectDraft(page, "그의 과외 |/속마음 값을 볶아줘");
    await expectChip(page, "/속마음");

    // The first backspace selects the chip; typing then replaces it.
    await press(page, "ArrowRight");
    await expectDraft(page, "그의 과외 /속마음| 값을 볶아줘");
    await press(page, "Backspace");
    await expectDraft(page, "그의 과외 |/속마음| 값을 볶아줘");
    await expectChip(page, "/속마음");
    // One syllable replaces all four characters of the selected shortcut, and the chip goes with
    // them.
    await keyboard.type("닭");
    await expectDraft(page, "그의 과외 닭| 값을 볶아줘");
    await expectChip(page, null);
  });
}

test("the caret stays outside of shortcuts, and buttons insert text at the caret", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn(ROOM);
  const keyboard = await createKoreanKeyboard(page);
  await getField(page).click();
  await keyboard.type("음 /회상 다음");

  const chip = page.getByTestId("shortcut-chip");
  // Taps a little right of the chip's centre. The same point has to give both ends in turn, so the
  // nearer end can't be what decides.
  const tapInside = async () => {
    const box = await chip.boundingBox();
    if (box) await page.touchscreen.tap(box.x + box.width * 0.6, box.y + box.height / 2);
  };
  // Each click on the chip moves the caret to its other end.
  for (const expected of ["음 |/회상 다음", "음 /회상| 다음", "음 |/회상 다음"]) {
    await tapInside();
    await expectDraft(page, expected);
    // Two quick clicks would select the word.
    await page.waitForTimeout(500);
  }

  const addSituation = page.getByRole("button", { name: "상황추가" });
  // The last tap left the caret before the chip, so this text goes between "음 " and the shortcut.
  await keyboard.type("한글", { isOpen: true });
  await addSituation.click();
  // The asterisks enclose the caret, and a space separates them from the shortcut, which would
  // otherwise be glued to them.
  await expectDraft(page, "음 한글*|* /회상 다음");
  // Immediately, while the caret is still being set.
  await keyboard.type("웃는다");
  await expectDraft(page, "음 한글*웃는다|* /회상 다음");
  await expectChip(page, "/회상");
});

test("phone keyboards can reopen a finished word", async ({ openSignedIn }) => {
  const page = await openSignedIn(ROOM);
  const keyboard = await createKoreanKeyboard(page);
  // Replacing text that is already finished needs a composition with a range, which is sent
  // through the DevTools protocol.
  const devtools = await page.context().newCDPSession(page);
  /** Reopens the word from `start` to `end` and replaces it with `text`. */
  const recompose = (text: string, [start, end]: [number, number]) =>
    devtools.send("Input.imeSetComposition", {
      text,
      selectionStart: text.length,
      selectionEnd: text.length,
      replacementStart: start,
      replacementEnd: end,
    });
  await getField(page).click();
  await keyboard.type("/회상 ");
  // Moves the caret from behind the space to the end of the shortcut, where a phone would reopen
  // the word.
  await press(page, "ArrowLeft");
  // The range from 1 to 3 covers "회상" without its slash, so the keyboard rewrites part of the chip
  // and adds a particle.
  await recompose("회상을", [1, 3]);
  // Inserting the text ends the composition. The result has to equal typing "을" behind the chip.
  await devtools.send("Input.insertText", { text: "회상을" });
  await expectDraft(page, "/회상을| ");
  await expectChip(page, "/회상");

  // The keyboard deletes part of a syllable; the input selects the shortcut instead.
  await press(page, "Backspace");
  // "상" loses its last consonant and becomes "사", which would leave a broken shortcut in the text.
  await recompose("회사", [1, 3]);
  await expectDraft(page, "|/회상| ");
  // The composition was interrupted by the selection, so check that the next syllable replaces the
  // shortcut and isn't lost or doubled.
  await keyboard.type("값");
  await expectDraft(page, "값| ");
});

test("a shortcut is found by its initials and inserted at the caret", async ({ openSignedIn }) => {
  const page = await openSignedIn(ROOM);
  const keyboard = await createKoreanKeyboard(page);
  const panel = page.getByRole("region", { name: "단축어" });
  await getField(page).click();
  // "ㄴㄹ" are the first consonants of "느리", so the search has to find "/느리게".
  await keyboard.type("그때 /ㄴㄹ", { isOpen: true });
  await panel.getByRole("button", { name: /^\/느리게/ }).click();
  // The typed search is replaced and not added to, and a space follows so that typing can go on at
  // once.
  await expectDraft(page, "그때 /느리게 |");
  await expectChip(page, "/느리게");
  await keyboard.type("써줘");
  await expectDraft(page, "그때 /느리게 써줘|");

  // Only one shortcut per message is highlighted.
  await keyboard.type(" /회상 ");
  await expect(page.getByText("단축어는 메시지당 1개만 사용할 수 있어요")).toBeVisible();
  // The second shortcut remains in the message as plain text.
  await expectDraft(page, "그때 /느리게 써줘 /회상 |");
  await expectChip(page, "/느리게");

  // The button turns a selected shortcut back into a search, by mouse and keyboard.
  await press(page, ...Array(8).fill("ArrowLeft"), "Backspace");
  // Eight steps are a space, two syllables, a space and the four characters of "/회상 ", which is
  // plain text and so isn't skipped at once. Backspace then selects the highlighted shortcut.
  await expectDraft(page, "그때 |/느리게| 써줘 /회상 ");
  await page.getByRole("button", { name: "단축어", exact: true }).click();
  // The slash alone replaces the selection, which opens the search for another shortcut at the
  // same place.
  await expectDraft(page, "그때 /| 써줘 /회상 ");
  await panel.getByRole("button", { name: /^\/속마음/ }).click();
  // No second space is added here, because one already follows the caret.
  await expectDraft(page, "그때 /속마음| 써줘 /회상 ");
  await expectChip(page, "/속마음");
});

test("a message with a shortcut is charged once on quick presses, and returns to the input when it fails", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ answers: { speed: 20 } });
  const { accessToken } = await backend.signIn();
  // Talks to the backend directly, past the page, and returns the `data` field of its JSON answer.
  const call = async (path: string, method = "GET") => {
    const headers = { Authorization: `Bearer ${accessToken}` };
    return (await (await fetch(`${backend.url}/api${path}`, { method, headers })).json()).data;
  };
  const page = await openSignedIn(ROOM);
  const keyboard = await createKoreanKeyboard(page);
  // The balance before sending, to compare with the one after the answer.
  const { quantity } = await call("/cash/cash");

  await getField(page).click();
  await keyboard.type("/속마음 보여줘", { isOpen: true });
  // The second press may hit the button that has taken the place of send. It must neither send
  // again nor ask to stop the answer, which is checked below.
  await page.getByRole("button", { name: "보내기" }).dblclick();
  await expectDraft(page, "|");
  await expect(page.getByText("/속마음 보여줘")).toBeVisible();
  await expect(page.getByText("생성을 중단하시겠어요?")).toBeHidden();
  // This button shows that the answer is complete, so the balance is read after the charge.
  await expect(page.getByRole("button", { name: "이어서 진행" })).toBeVisible();
  // One message with this shortcut costs 15; a message sent twice would cost 30.
  expect(quantity - (await call("/cash/cash")).quantity).toBe(15);

  // The shortcut was deleted on another device.
  await getField(page).click();
  await keyboard.type("더 /느리게 ");
  await expectChip(page, "/느리게");
  // Deleted past the page, which still shows the shortcut as valid until the message is refused.
  await call("/gen/shortcut-commands/own-2", "DELETE");
  await page.getByRole("button", { name: "보내기" }).click();
  await expect(page.getByText("사용할 수 없는 단축어예요.")).toBeVisible();
  // The refused message returns unchanged, including the space at its end that keeps the chip.
  await expect(getField(page)).toHaveValue("더 /느리게 ");
  await expectChip(page, "/느리게");

  await page.reload();
  // The returned text has to be stored as a draft too, not just be shown again.
  await expect(getField(page)).toHaveValue("더 /느리게 ");
});

test("the input grows with its text and can be expanded by dragging while typing", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn(ROOM);
  const field = getField(page);
  const edge = page.getByTestId("input-edge");
  // The height from the input's upper edge down to y = 844: an edge at 735 gives 109. A missing
  // edge gives 844, which none of the checks accept.
  const getHeight = async () => Math.round(844 - ((await edge.boundingBox())?.y ?? 0));
  // Drags the edge by `by` pixels; negative values pull it up and make the input higher.
  const pull = async (by: number) => {
    // Wait until the room takes touches.
    await edge.hover();
    // Measured anew for every drag, because the edge moves with the height of the input.
    const box = await edge.boundingBox();
    if (!box) throw new Error("No edge");
    const start = box.y + box.height / 2;
    await page.mouse.move(box.x + box.width / 2, start);
    await page.mouse.down();
    await page.mouse.move(box.x + box.width / 2, start + by, { steps: 12 });
    // Pause before the end: a swipe would also close the keyboard.
    for (const rest of [1, 0, 1]) {
      await page.waitForTimeout(100);
      await page.mouse.move(box.x + box.width / 2, start + by + rest);
    }
    await page.mouse.up();
  };
  await expect.poll(getHeight).toBe(109);
  // Without focus, a drag only focuses the input.
  await pull(-200);
  await expect(field).toBeFocused();
  // The height has to stay the same, so focusing is all that this drag did.
  await expect.poll(getHeight).toBe(109);

  // `insertText` sends no key presses, so the line breaks can't be taken for Enter.
  await page.keyboard.insertText("하나\n둘\n셋\n넷\n다섯\n여섯\n일곱");
  // Seven lines don't fit into this height, so the input scrolls inside, and the next check makes
  // sure that its end is shown.
  await expect.poll(getHeight).toBe(169);
  await expect.poll(() => isEndInSight(page)).toBe(true);
  await pull(-200);
  // A drag of 200 from 169 would end at 369. The input goes on to its expanded size of 421 instead
  // of stopping under the finger.
  await expect.poll(getHeight).toBe(421);
  await pull(250);
  // Likewise 250 down from 421 would give 171, but the input returns to the exact height for its
  // text.
  await expect.poll(getHeight).toBe(169);
  await expect.poll(() => isEndInSight(page)).toBe(true);
  await field.fill("");
  await expect.poll(getHeight).toBe(109);
});

/** Selects an item in the menu of a shortcut. */
async function chooseFromMenu(page: Page, row: string, entry: string) {
  // Matches a row that contains the text anywhere, so `row` has to be distinct among the rows on
  // show.
  const item = page.getByTestId("shortcut-row").filter({ hasText: row });
  await item.getByRole("button", { name: "더보기" }).click();
  await page.getByRole("menuitem", { name: entry }).click();
}

test("the panel can be retried after an error, and pins and deletes shortcuts", async ({
  openSignedIn,
  backend,
}) => {
  // The fault ends by itself after two requests, so the retry can succeed without another change
  // to the backend.
  await backend.operate({ faults: [{ path: "/shortcut-commands/chats", status: 500, times: 2 }] });
  const page = await openSignedIn(ROOM);
  const panel = page.getByRole("region", { name: "단축어" });
  // A locator is evaluated anew on each use, so this means whichever row is first at that time,
  // also after pinning.
  const firstRow = panel.getByRole("button", { name: /^\// }).first();
  await page.getByRole("button", { name: "단축어", exact: true }).click();
  await panel.getByRole("button", { name: "다시 시도" }).click();
  await expect(firstRow).toContainText("/다음날");

  await chooseFromMenu(page, "/요약", "고정");
  await expect(firstRow).toContainText("/요약");
  await chooseFromMenu(page, "/느리게", "삭제");
  // The warning names the shortcut, which shows that the menu belonged to the intended row.
  await expect(page.getByText("/느리게 단축어를 삭제하면 다시 되돌릴 수 없어요.")).toBeVisible();
  await page.getByRole("button", { name: "삭제" }).click();
  await expect(panel.getByText("/느리게")).toBeHidden();

  // The space that a keyboard leaves on a small phone.
  await page.setViewportSize({ width: 360, height: 340 });
  // The panel must not reach beyond the top of the small window, where its upper part would be cut
  // off.
  await expect.poll(async () => (await panel.boundingBox())?.y).toBeGreaterThanOrEqual(0);
  await page.keyboard.press("Escape");
  await expect(panel).toBeHidden();
});

test("a hub shortcut is imported and reported", async ({ openSignedIn }) => {
  const page = await openSignedIn(ROOM);
  const panel = page.getByRole("region", { name: "단축어" });
  await page.getByRole("button", { name: "단축어", exact: true }).click();
  await panel.getByRole("tab", { name: "단축어 허브" }).click();
  // The same row is used twice: importing must leave it in the hub, so that it can be reported
  // afterwards.
  await chooseFromMenu(page, "/질투", "내 단축어에 담기");
  await expect(page.getByText("내 단축어에 담았어요")).toBeVisible();
  await chooseFromMenu(page, "/질투", "신고");
  await page.getByText("폭력, 범죄 등 유해한 내용이 있어요").click();
  await page.getByRole("button", { name: "제출하기" }).click();
  await expect(page.getByText("신고가 제출되었어요")).toBeVisible();
  await panel.getByRole("tab", { name: "내 단축어", exact: true }).click();
  // Back in the user's own list, the imported shortcut has to be there even after it was reported.
  await expect(panel.getByText("/질투")).toBeVisible();
});
