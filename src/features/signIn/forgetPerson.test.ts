/*
 * Checks what `forgetPerson` removes and what it has to leave. Both tests fill the real storage
 * and stores, call it once and look at the rest.
 */
import { useCharacterChatStore } from "@/features/characterChat/preferences/useCharacterChatStore";
import { unsavedWorks } from "@/features/myContent/unsavedWorks";
import { usePartyChatStore } from "@/features/partyChat/preferences/usePartyChatStore";
import { keptUser } from "@/services/session/keptUser";
import { userStorage } from "@/services/storage/userStorage";
import { forgetPerson } from "./forgetPerson";

test("words leave with who wrote them, but no write is done twice for that", () => {
  keptUser.set({ id: "user-jiu", zorliUid: "jiu" });
  // Signing in comes first, so that the entries below are written to this person's storage.
  userStorage.signIn("jiu");
  userStorage.set("unanswered-comments", "대공님 힘내세요");
  userStorage.set("open-writes", "a key");
  unsavedWorks.keep({ type: "story", workId: "inn", name: "우주 여관" });
  forgetPerson();
  // `forgetPerson` has signed the storage out, so the same person must be signed in again before
  // their entries can be read.
  userStorage.signIn("jiu");
  expect(userStorage.getString("unanswered-comments")).toBeUndefined();
  expect(userStorage.getString("open-writes")).toBe("a key");
  // The builder's page still has its words.
  expect(unsavedWorks.find()).toMatchObject([{ workId: "inn" }]);
});

test("whoever comes next on a device is asked before they pay", () => {
  usePartyChatStore.getState().setHasSeenPebbitDialog();
  usePartyChatStore.getState().setHasSeenSkipTooltip();
  useCharacterChatStore.getState().setHasSeenPebbitDialog();
  forgetPerson();
  // Only the consent to a price is taken back. The tooltip concerns no payment, so it stays seen.
  expect(usePartyChatStore.getState()).toMatchObject({
    hasSeenPebbitDialog: false,
    hasSeenSkipTooltip: true,
  });
  expect(useCharacterChatStore.getState().hasSeenPebbitDialog).toBe(false);
});
