/*
 * Checks that a window left open follows what the same account does on another device. The form
 * tests change the data with direct API calls and then save here, to show that a save sends this
 * window's own edits and keeps the rest. The chat test runs once for each kind of room: a second
 * connection rerolls, branches off and deletes while a message is being edited here, and what
 * becomes of the half-written text depends on whose message it was.
 */
import { openDevice } from "./openDevice";
import { setVisibility } from "./setVisibility";
import { expect, test } from "./test";

test.use({ scenario: "creator" });

test("a form that was left open takes back nothing that another device has changed", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/user/jiu/edit");
  const { accessToken } = await backend.signIn();
  // Goes straight to the API with a token of its own, so the open page learns of the change only
  // by asking the backend again.
  const changeElsewhere = (path: string, data: object) =>
    page.request.patch(`${backend.url}/api/tavio${path}`, {
      headers: { Authorization: `Bearer ${accessToken}` },
      data,
    });
  const nickname = page.getByRole("textbox", { name: "닉네임" });
  const introduction = page.getByRole("textbox", { name: "자기소개" });
  // The stored name has to be in the field before it is replaced, so that the new one is an edit
  // of a loaded form.
  await expect(nickname).toHaveValue("지우개가루");
  await nickname.fill("새이름");
  await changeElsewhere("/profiles/profile-jiu", { introduction: "다른 기기에서 썼어요" });
  // Hiding and showing the page stands for coming back to it. The untouched introduction takes the
  // other device's text, while the nickname stays as typed.
  await setVisibility(page, "hidden");
  await setVisibility(page, "visible");
  await expect(introduction).toHaveValue("다른 기기에서 썼어요");
  // Once more, while the form stays in sight.
  await changeElsewhere("/profiles/profile-jiu", { introduction: "한 번 더 썼어요" });
  // No return to the page came before this save, so the form still shows the older introduction.
  // Sending that field along would undo the second change.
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
  await page.getByRole("button", { name: "작품 선택" }).click();
  await page.getByRole("checkbox", { name: "벨벳 계약" }).click();
  // While works are being chosen here, one comes and one goes there.
  await changeElsewhere("/story-series/slow-lines", {
    description: "다른 기기의 설명",
    storyIds: ["mars-farm", "tidal-mermaid"],
  });
  await page.getByRole("button", { name: "확인", exact: true }).click();
  // Waiting starts before the click, or a quick request could be missed.
  const sent = page.waitForRequest((request) => request.method() === "PATCH");
  await page.getByRole("button", { name: "발행" }).click();
  // The list is the other device's two works plus the one ticked here, not the list this form was
  // opened with. The description was not edited here and so is left out of the body.
  expect((await sent).postDataJSON()).toEqual({
    name: "빠른 노선",
    storyIds: ["mars-farm", "tidal-mermaid", "velvet-contract"],
    force: false,
  });
  await expect(page.getByRole("heading", { name: "빠른 노선", exact: true })).toBeVisible();
  await expect(page.getByText("다른 기기의 설명")).toBeVisible();
});

for (const [kind, { address, namespace, chatId, path }] of Object.entries({
  story: {
    address: "/episode-chat/winter-duke/chat-winter-duke",
    namespace: "/v3/chats",
    chatId: "chat-winter-duke",
    path: "/gen/v3/chats",
  },
  character: {
    address: "/single-character-chat/cassian/character-chat-cassian",
    namespace: "/v1/character/chats",
    chatId: "character-chat-cassian",
    path: "/gen/character-chats",
  },
}))
  test(`what another device goes on from, or deletes, in a ${kind}'s room is so in this window`, async ({
    openSignedIn,
    backend,
  }) => {
    await backend.operate({ storyteller: { speed: 30 } });
    const device = await openDevice(backend, namespace, { chatId });
    const page = await openSignedIn(address);
    const button = (name: string) => page.getByRole("button", { name, exact: true });
    const list = page.getByRole("region", { name: "대화" });
    const input = page.getByLabel("메시지", { exact: true });
    await expect(button("이어서 진행")).toBeEnabled();
    const first = await device.say("촛불을 켠다");
    const second = await device.say("", { event: "reroll" });
    // Takes the first run of eight or more Hangul syllables and spaces, which no markup or
    // punctuation interrupts: "*촛불이 흔들린다.*" gives "촛불이 흔들린다". Without such a run the result is
    // empty.
    const getStart = (answer = first) => answer?.content.match(/[가-힣 ]{8,}/)?.[0].trim() ?? "";
    await expect(list.getByText(getStart(second))).toBeVisible();

    const edit = async (text: string) => {
      await list.getByText(text).click({ button: "right" });
      await page.getByRole("menuitem", { name: /^수정/ }).click();
      await input.fill("문을 닫는다");
    };
    // An edit of the second answer is open when the other device goes on from the first one, which
    // drops the second from the conversation.
    await edit(getStart(second));
    const newest = await device.say("창문을 연다", { prevMessageId: first?._id ?? "" });
    await expect(list.getByText(getStart(newest))).toBeInViewport();
    await expect(list.getByText("창문을 연다")).toBeVisible();
    await expect(list.getByText(getStart(first))).toBeVisible();
    // A story may tell the scene that was dropped now.
    const times = getStart(newest) === getStart(second) ? 1 : 0;
    await expect(list.getByText(getStart(second))).toHaveCount(times);

    // What was being written for an own message that is gone goes on as a new one.
    await expect(input).toHaveValue("");
    const { accessToken } = await backend.signIn();
    const messages = `${backend.url}/api${path}/${chatId}/messages`;
    const headers = { Authorization: `Bearer ${accessToken}` };
    // The delete below needs index 1 to be "창문을 연다", with the answer to it at index 0.
    const { data } = await (await page.request.get(`${messages}?limit=2`, { headers })).json();
    await edit("창문을 연다");
    await page.request.delete(`${messages}/${data.messages[1]._id}`, { headers });
    await expect(button("수정 완료")).toBeHidden();
    await expect(input).toHaveValue("문을 닫는다");

    // The same when nobody has told of it.
    await input.fill("");
    await edit("촛불을 켠다");
    // Matches addresses with an id after "/messages/", not the list itself. The 404 is this
    // window's first sign that the message is gone.
    await page.route(/\/messages\/[^/]+$/, (route) =>
      route.fulfill({ status: 404, json: { message: "No such message" } }),
    );
    await button("수정 완료").click();
    await expect(page.getByText("오류가 발생했어요")).toBeVisible();
    await expect(input).toHaveValue("문을 닫는다");
    await expect(button("수정 완료")).toBeHidden();
    device.close();
  });
