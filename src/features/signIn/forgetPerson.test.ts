import { useCharacterChatStore } from "@/features/characterChat/preferences/useCharacterChatStore";
import { usePartyChatStore } from "@/features/partyChat/preferences/usePartyChatStore";
import { forgetPerson } from "./forgetPerson";

test("whoever comes next on a device is asked before they pay", () => {
  usePartyChatStore.getState().setHasSeenPebbitDialog();
  usePartyChatStore.getState().setHasSeenSkipTooltip();
  useCharacterChatStore.getState().setHasSeenPebbitDialog();
  forgetPerson();
  expect(usePartyChatStore.getState()).toMatchObject({
    hasSeenPebbitDialog: false,
    hasSeenSkipTooltip: true,
  });
  expect(useCharacterChatStore.getState().hasSeenPebbitDialog).toBe(false);
});
