/*
 * Checks how the room reacts to its settings and where its list comes to rest. The party fixture
 * delivers both windows already inside the room; one user acts, and the effect is read in the same
 * window, the other or both. Texts are mostly looked up within getList, so that the same words
 * elsewhere on the page don't match.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./party";

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const getList = (page: Page) => page.getByRole("region", { name: "대화" });

test("a host sees who is typing, hides user talk and removes a member", async ({
  party: { host, guest },
}) => {
  const { page } = host;
  await guest.send("누가 불을 켤까요?");
  await guest.input.focus();
  await expect(page.getByText("하늘님이 입력 중")).toBeVisible();
  const talk = getList(page).getByText("누가 불을 켤까요?");
  await expect(talk).toBeVisible();

  await button(page, "채팅방 설정").click();
  await page.getByRole("switch", { name: "유저톡 보기" }).click();
  await button(page, "숨기기").click();
  await expect(page.getByRole("switch", { name: "유저톡 보기" })).not.toBeChecked();
  await button(page, "뒤로 가기").last().click();
  // Hiding takes effect with the start of the party: until then the talk stays visible to the
  // host, and the guest keeps seeing it afterwards.
  await expect(talk).toBeVisible();
  await button(page, "파티챗 시작하기").click();
  await expect(talk).toBeHidden();
  await expect(getList(guest.page).getByText("누가 불을 켤까요?")).toBeVisible();

  await guest.page.reload();
  await expect(guest.input).toBeVisible();
  await button(guest.page, "채팅방 설정").click();
  await expect(guest.page.getByRole("switch", { name: "유저톡 보기" })).toBeVisible();

  await expect(page.getByText("잠시 후")).toBeHidden();
  await button(page, "채팅방 설정").click();
  await button(page, "하늘").click();
  await button(page, "내보내기").click();
  await expect(page.getByText("하늘님을 내보낼까요?")).toBeVisible();
  await button(page, "내보내기").click();
  await expect(page.getByText("하늘님을 내보냈습니다")).toBeVisible();
  await expect(button(page, "하늘")).toHaveCount(0);
  // The guest is in the settings when removed. The reason has to be visible there and again in the
  // room after going back, so hidden copies are left out.
  const reason = guest.page.getByText("파티챗에서 내보내져서 플레이할 수 없어요").filter({ visible: true });
  await expect(reason).toBeVisible();
  await button(guest.page, "뒤로 가기").last().click();
  await expect(button(guest.page, "채팅방 설정")).toBeVisible();
  await expect(reason).toBeVisible();
});

test("the room shows the newest messages after returning from the settings", async ({
  party: { host, guest },
}) => {
  const { page } = host;
  for (let count = 1; count <= 12; count++) {
    // The blank line makes each message taller, so twelve of them give the list enough to scroll.
    await guest.send(`${count}번째 파도\n\n철썩`);
    await expect(getList(page).getByText(`${count}번째 파도`)).toBeVisible();
  }
  // The list scrolls with an animation.
  await expect(getList(page).getByText("철썩").last()).toBeInViewport({ ratio: 1 });
  await page.waitForTimeout(500);
  // Returns once with the browser's history and once with the button on the page, as both have to
  // end at the newest message.
  for (const goBack of [() => page.goBack(), () => button(page, "뒤로 가기").last().click()]) {
    await button(page, "채팅방 설정").click();
    await expect(page.getByRole("switch", { name: "유저톡 보기" })).toBeVisible();
    await guest.send("돌아왔어요?");
    await guest.send("여기예요");
    // Watched in the guest's window, because the host's shows the settings at this point.
    await expect(getList(guest.page).getByText("여기예요").last()).toBeVisible();
    await goBack();
    // The second round sends the same words again, so the last match is the newest message.
    await expect(getList(page).getByText("여기예요").last()).toBeInViewport();
  }
});

test("the list scrolls to the first message when a party starts", async ({ party: { host, guest } }) => {
  // The first message just fits into the list.
  await guest.page.setViewportSize({ width: 390, height: 450 });
  // These lines come before the story's opening, which the list has to bring into view by itself.
  for (let call = 1; call <= 4; call += 1) await host.send(`${call}번째 호출, 들리나요?`);
  await button(host.page, "파티챗 시작하기").click();
  const opening = getList(guest.page).getByText("들립니까.");
  await expect(opening).toBeVisible();
  await expect(guest.page.getByText("잠시 후")).toBeHidden();
  // Scrolling takes a moment.
  await guest.page.waitForTimeout(2000);
  await expect(opening).toBeInViewport();
  // toBeInViewport accepts an element that is partly visible, so the lower edges are compared too:
  // words at 300 with a height of 80 end at 380, inside a list that ends at 390.
  const [words, list] = [await opening.boundingBox(), await getList(guest.page).boundingBox()];
  if (!words || !list) throw new Error("Nothing to measure");
  expect(words.y + words.height).toBeLessThan(list.y + list.height);
});
