/*
 * Types Korean into the text fields of the catalogue through a simulated keyboard and checks the
 * text together with the caret. The tests cover length limits, changes made by buttons while
 * typing, the height of text areas, and a chat input above an on-screen keyboard. Most checks go
 * through `expectField`, which turns a field's value and selection into one string. Typing goes to
 * whatever has the focus, so the clicks and arrow keys before it decide where the text lands.
 */
import type { Locator, Page } from "@playwright/test";
import { createKoreanKeyboard } from "./korean";
import { expect, test } from "./test";

/** The field's text, with "|" where the caret stands. */
const expectField = (field: Locator, expected: string) =>
  expect
    .poll(() =>
      field.evaluate((element: HTMLInputElement) => {
        const { value, selectionStart, selectionEnd } = element;
        // Selected text would be left out: "abcd" with "bc" selected gives "a|d". A match with the
        // whole text therefore also shows that nothing is selected.
        return `${value.slice(0, selectionStart ?? 0)}|${value.slice(selectionEnd ?? 0)}`;
      }),
    )
    .toBe(expected);

async function pressTimes(page: Page, key: string, times: number) {
  for (let count = 0; count < times; count += 1) await page.keyboard.press(key);
}

/**
 * 18 characters with the spaces, which leaves room for two in a field of 20. Syllables such as 값
 * and 닭 end in two consonants, so they take several keystrokes to compose.
 */
const LINE = "안녕하세요 값이 왜 이래 닭볶음탕";

for (const wordwise of [false, true]) {
  test(`no syllable is lost or doubled, ${wordwise ? "word by word" : "syllable by syllable"}`, async ({
    openSignedIn,
  }) => {
    const page = await openSignedIn("/catalogue/text");
    const keyboard = await createKoreanKeyboard(page, { wordwise });

    const introduction = page.getByLabel("소개");
    await introduction.click();
    await keyboard.type(LINE);
    await expectField(introduction, `${LINE}|`);
    await expect(page.getByText("18/20")).toBeVisible();
    // Four steps back put the caret before 닭볶음탕, so the new text goes into the middle.
    await pressTimes(page, "ArrowLeft", 4);
    // Two more fit: the rest is refused, what stands behind stays, and so does the caret.
    await keyboard.type("과외한글", { isOpen: true });
    await expect(page.getByText("20/20")).toBeVisible();
    // Leaving the field must not bring back the refused syllables or change those behind the
    // caret.
    await page.getByLabel("초대 코드").click();
    await expect(introduction).toHaveValue("안녕하세요 값이 왜 이래 과외닭볶음탕");

    const code = page.getByLabel("초대 코드");
    // Seven syllables are typed and the first five stay.
    await keyboard.type("텍스트인풋사람");
    await expectField(code, "텍스트인풋|");
    await pressTimes(page, "ArrowLeft", 2);
    // The code is full already, so typing in its middle changes neither the text nor the caret.
    await keyboard.type("한글");
    await expectField(code, "텍스트|인풋");
    // Backspace removes 트 and frees one place: 한 takes it and 글 is refused.
    await page.keyboard.press("Backspace");
    await keyboard.type("한글");
    await expectField(code, "텍스한|인풋");

    const name = page.getByLabel("이름");
    await name.click();
    // The name drops the single consonants ㅋㅋ but keeps the space typed before them.
    await keyboard.type("지우 ㅋㅋ");
    await expectField(name, "지우 |");
  });
}

test("changing the text programmatically keeps the caret's place", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/text");
  const keyboard = await createKoreanKeyboard(page);
  const message = page.getByLabel("메시지");
  await message.focus();
  await expectField(message, "첫 줄|");

  await page.keyboard.press("ArrowLeft");
  await keyboard.type("한");
  await page.getByRole("button", { name: "별" }).click();
  await expectField(message, "첫 한*|줄");
  // The button left the field its focus: one writes on, also from the middle of a syllable.
  await keyboard.type("글", { isOpen: true });
  await page.getByRole("button", { name: "별" }).click();
  await keyboard.type("값이");
  await expectField(message, "첫 한*글*값이|줄");
  await page.getByRole("button", { name: "앞에 쓰기" }).click();
  // The two characters put in front, 앞 and a space, move the caret from position 8 to 10, so it
  // still stands before 줄.
  await expectField(message, "앞 첫 한*글*값이|줄");
  await keyboard.type("다", { isOpen: true });
  await page.getByRole("button", { name: "비우기" }).click();
  // The field was emptied right after 다 was typed with `isOpen`. Nothing of that syllable may
  // return with the next one.
  await keyboard.type("새로");
  await expectField(message, "새로|");
});

for (const growsByItself of [true, false]) {
  test(`a text area is as high as its text, in ${growsByItself ? "new" : "older"} browsers`, async ({
    page,
    openSignedIn,
  }) => {
    if (!growsByItself) {
      // Both halves are needed: the false answer makes a check for `field-sizing` fail, and the
      // style stops the browser from applying it all the same. The script has to be added before
      // the page opens, because it runs only in documents loaded later.
      await page.addInitScript(() => {
        CSS.supports = () => false;
        document.addEventListener("DOMContentLoaded", () => {
          document.head.append(
            Object.assign(document.createElement("style"), {
              textContent: "textarea { field-sizing: fixed !important }",
            }),
          );
        });
      });
    }
    await openSignedIn("/catalogue/text");
    const message = page.getByLabel("메시지");
    const getHeight = async () => (await message.boundingBox())?.height ?? 0;
    expect(await getHeight()).toBe(60);
    await message.fill("하나\n둘\n셋\n넷\n다섯");
    await expect.poll(getHeight).toBeGreaterThan(110);
    // Nothing is left to scroll, so all five lines are visible at once.
    const isWhole = await message.evaluate((area) => area.scrollHeight <= area.clientHeight);
    expect(isWhole).toBe(true);
    await message.fill("하나");
    await expect.poll(getHeight).toBe(60);

    const memo = page.getByLabel("메모");
    const getTextHeight = async () =>
      Number((await page.getByText(/^글 높이/).textContent())?.replace("글 높이 ", ""));
    await memo.fill("하나");
    // The height of one line is measured here and not written down as a number, so the check for
    // three lines holds with any font.
    const line = await getTextHeight();
    expect(line).toBeLessThan(30);
    await memo.fill("하나\n둘\n셋");
    await expect.poll(getTextHeight).toBe(line * 3);
    expect((await memo.boundingBox())?.height).toBeGreaterThan(line * 3);

    await page.getByRole("button", { name: "채팅 화면" }).click();
    const input = page.getByPlaceholder("메시지 보내기");
    const getOuterHeight = async () => (await input.locator("..").boundingBox())?.height;
    const atRest = await getOuterHeight();
    await input.fill("하나\n둘\n셋\n넷\n다섯\n여섯");
    await expect.poll(getOuterHeight).toBe(100);
    // Of the 100 pixels around six lines, the input itself takes 82; the other 18 belong to the
    // element that holds it.
    expect((await input.boundingBox())?.height).toBe(82);
    await input.fill("");
    await expect.poll(getOuterHeight).toBe(atRest);
  });
}

test("a chat's input stays above the keyboard, which stays open while sending", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/text");
  const keyboard = await createKoreanKeyboard(page);
  await page.getByRole("button", { name: "채팅 화면" }).click();
  const input = page.getByPlaceholder("메시지 보내기");
  await input.click();
  // A keyboard that the browser lays over the page.
  await page.evaluate(() => {
    // The getter replaces the real height, and the event announces the change. Without the event,
    // a listener would have no reason to read the height again.
    Object.defineProperty(visualViewport, "height", { get: () => innerHeight - 336 });
    visualViewport?.dispatchEvent(new Event("resize"));
  });
  const send = page.getByRole("button", { name: "보내기" });
  await expect
    .poll(async () => {
      // The lower edge has to meet the top of the keyboard: 844 - 336 = 508. While there is no
      // box, the poll gets null and tries again.
      const box = await input.locator("..").boundingBox();
      return box && Math.round(box.y + box.height);
    })
    .toBe(844 - 336);
  // Its height outlives the app, that it is open does not.
  const saved = await page.evaluate(() => localStorage.getItem("tavio-app-storage\\keyboard"));
  expect(JSON.parse(saved ?? "null").state).toEqual({ keyboardHeight: 336 });

  for (const text of ["안녕", "밤에 값진 만남"]) {
    // The input is not clicked again between the two texts, so the second arrives only if sending
    // has left the focus in place. The last syllable is typed with `isOpen` and must not reappear
    // in the emptied input.
    await keyboard.type(text, { isOpen: true });
    await send.click();
    await expect(page.getByText(text, { exact: true })).toBeVisible();
    await expectField(input, "|");
  }
  await expect(input).toBeFocused();
});
