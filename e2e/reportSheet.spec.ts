/*
 * Walks through the report sheet and checks when it can be submitted, and that a double click logs
 * one report and closes it.
 */
import { expect, test } from "./test";

test("a report needs a reason, and a text for some reasons", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/sheets");
  await page.getByRole("button", { name: "신고 시트" }).click();
  const submit = page.getByRole("button", { name: "제출하기" });
  const words = page.getByPlaceholder("기타 사유를 작성해 주세요 (필수)");
  const choose = (name: string) => page.getByRole("radio", { name }).click();
  await expect(submit).toBeDisabled();
  await choose("욕설과 비방이 있어요");
  await expect(submit).toBeEnabled();
  await choose("기타");
  await expect(submit).toBeDisabled();
  await words.pressSequentially("같은 글이 날마다 여러 번 올라와서 읽기 어려워요");
  // Input stops at 20 characters, counting spaces and the trailing one.
  await expect(words).toHaveValue("같은 글이 날마다 여러 번 올라와서 ");
  await choose("해로운 내용이 있어요");
  await choose("기타");
  // Switching to another reason discards the text.
  await expect(words).toHaveValue("");
  await words.fill("도배예요");
  await submit.dblclick();
  await expect(page.getByTestId("log")).toHaveText("etc: 도배예요");
  await expect(page.getByRole("dialog")).toHaveCount(0);
});
