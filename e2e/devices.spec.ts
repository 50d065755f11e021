import { setVisibility } from "./setVisibility";
import { expect, test } from "./test";

test.use({ scenario: "creator" });

test("a form that was left open takes back nothing that another device has changed", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/user/jiu/edit");
  const { accessToken } = await backend.signIn();
  const changeElsewhere = (path: string, data: object) =>
    page.request.patch(`${backend.url}/api/tavio${path}`, {
      headers: { Authorization: `Bearer ${accessToken}` },
      data,
    });
  const nickname = page.getByRole("textbox", { name: "닉네임" });
  const introduction = page.getByRole("textbox", { name: "자기소개" });
  await expect(nickname).toHaveValue("지우개가루");
  await nickname.fill("새이름");
  await changeElsewhere("/profiles/profile-jiu", { introduction: "다른 기기에서 썼어요" });
  await setVisibility(page, "hidden");
  await setVisibility(page, "visible");
  await expect(introduction).toHaveValue("다른 기기에서 썼어요");
  // Once more, while the form stays in sight.
  await changeElsewhere("/profiles/profile-jiu", { introduction: "한 번 더 썼어요" });
  await page.getByRole("button", { name: "등록하기" }).click();
  await expect(page.getByText("프로필 변경 내용을 저장했어요")).toBeVisible();
  await page.goto("/user/jiu/edit");
  await expect(nickname).toHaveValue("새이름");
  await expect(introduction).toHaveValue("한 번 더 썼어요");

  await page.goto("/story-series/slow-lines");
  await page.getByRole("button", { name: "더보기" }).click();
  await page.getByRole("menuitemradio", { name: "수정", exact: true }).click();
  const title = page.getByRole("textbox", { name: "시리즈 제목" });
  await expect(title).toHaveValue(/느린 노선/);
  await title.fill("빠른 노선");
  await changeElsewhere("/story-series/slow-lines", { description: "다른 기기의 설명" });
  await page.getByRole("button", { name: "발행" }).click();
  await expect(page.getByRole("heading", { name: "빠른 노선", exact: true })).toBeVisible();
  await expect(page.getByText("다른 기기의 설명")).toBeVisible();
});
