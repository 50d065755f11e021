/*
 * Covers how folder names are limited and what the move events contain. The second test replaces
 * Analytics.logEvent with an empty function and reads the parameters that reach it.
 */
import { Analytics } from "@/services/analytics/Analytics";
import { ChatFolderAnalytics } from "./ChatFolderAnalytics";
import { clampToMaxLength, isOverMaxLength } from "./mutations";

test("folder names are measured and cut by characters", () => {
  // Each moon takes two UTF-16 units, so the string's length is 64 although it counts as 32
  // characters.
  const full = "🌙".repeat(32);
  expect([clampToMaxLength(full), isOverMaxLength(full)]).toEqual([full, false]);
  expect([clampToMaxLength(`${full}!`), isOverMaxLength(`${full}!`)]).toEqual([full, true]);
});

test("move events contain the target folder, but not after cancelling", () => {
  const logEvent = jest.spyOn(Analytics, "logEvent").mockImplementation(() => {});
  const move = { chatCount: 2, folderId: "a", isInFolder: true };
  ChatFolderAnalytics.logClickFolderChatMoveModalBtn({ ...move, btnType: "move", targetFolderId: null });
  ChatFolderAnalytics.logClickFolderChatMoveModalBtn({ ...move, btnType: "cancel", targetFolderId: "b" });
  // A null target is expected as "chat_list"; a cancelled move is expected without its target "b".
  expect(logEvent.mock.calls).toMatchObject([
    ["click_folder_chat_move_modal_btn", { feature_name: "character", to_folder_id: "chat_list" }],
    ["click_folder_chat_move_modal_btn", { btn_type: "cancel", to_folder_id: "" }],
  ]);
  expect(ChatFolderAnalytics.joinFolderIds(["a", "", "c"])).toBe("a,c");
});
