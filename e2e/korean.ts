import type { Page } from "@playwright/test";
import { assemble, disassemble } from "es-hangul";

const isHangul = (text: string) => /[ㄱ-ㅣ가-힣]/.test(text);

/**
 * Types like Korean keyboards: the last syllable stays open until the next one begins. With `wordwise`, the whole word
 * stays open, as on phones.
 */
export async function createKoreanKeyboard(page: Page, { wordwise = false } = {}) {
  const devtools = await page.context().newCDPSession(page);
  const compose = (text: string) =>
    devtools.send("Input.imeSetComposition", {
      text,
      selectionStart: text.length,
      selectionEnd: text.length,
    });
  const commit = (text: string) => devtools.send("Input.insertText", { text });
  const press = (type: "rawKeyDown" | "keyUp") =>
    devtools.send("Input.dispatchKeyEvent", { type, key: "Process", windowsVirtualKeyCode: 229 });

  async function typeWord(word: string) {
    const keys = [...disassemble(word)];
    let done = 0;
    let open = "";
    for (let index = 0; index < keys.length; index += 1) {
      const typed = assemble(keys.slice(0, index + 1));
      const whole = wordwise ? 0 : typed.length - 1;
      await press("rawKeyDown");
      if (whole > done) await commit(typed.slice(done, whole));
      done = whole;
      open = typed.slice(done);
      await compose(open);
      await press("keyUp");
    }
    return open;
  }

  return {
    /** Ends the open syllable by Enter. Some browsers send a second, plain Enter. */
    async pressEnter(open: string, { isSentTwice = false } = {}) {
      const sendKey = (type: "rawKeyDown" | "keyUp", key: string, windowsVirtualKeyCode: number) =>
        devtools.send("Input.dispatchKeyEvent", { type, key, code: "Enter", windowsVirtualKeyCode });
      await sendKey("rawKeyDown", "Process", 229);
      await commit(open);
      if (isSentTwice) await sendKey("rawKeyDown", "Enter", 13);
      await sendKey("keyUp", "Enter", 13);
    },
    /** Ends with the last syllable open when `isOpen`. */
    async type(text: string, { isOpen = false } = {}) {
      const parts = text.match(/[ㄱ-ㅣ가-힣]+|[^ㄱ-ㅣ가-힣]/g) ?? [];
      for (const [index, part] of parts.entries()) {
        if (!isHangul(part)) {
          await page.keyboard.press(part === "\n" ? "Enter" : part === " " ? "Space" : part);
          continue;
        }
        const open = await typeWord(part);
        if (!isOpen || index < parts.length - 1) await commit(open);
      }
    },
  };
}
