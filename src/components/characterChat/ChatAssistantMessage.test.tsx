/*
 * Renders one assistant answer inside the navigation, query and chat contexts and checks which
 * buttons can be found by their accessible names. Each table row states just what differs from an
 * ordinary newest answer of an active character, and `show` fills in the rest before rendering.
 * The test then looks up every known button and compares the found ones with the row's list.
 */
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { TestNavigation } from "@testing/TestNavigation";
import { render, screen } from "@testing-library/react";
import {
  type CharacterChatLogicAction,
  CharacterChatLogicActionContext,
  CharacterChatLogicStateContext,
  CharacterChatNewestTurnContext,
} from "@/features/characterChat/contexts/CharacterChatLogicContext";
import {
  CharacterChatSocketContext,
  type CharacterChatSocketState,
} from "@/features/characterChat/contexts/CharacterChatSocketContext";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { ChatAssistantMessage } from "./ChatAssistantMessage";

/**
 * The text has two paragraphs. The test looks up the second by its exact text, so it passes only
 * if the answer is split and that paragraph has an element of its own.
 */
const answer: CharacterChatMessage = {
  _id: "1",
  chatId: "room",
  role: "assistant",
  content: "첫 말.\n\n둘째 말.",
  parentMessageId: "turn",
};
/**
 * The copies differ in `_id` alone, counted from "0". `versions(2)` has the ids "0" and "1", so
 * the id "2" in the editing case belongs to another message.
 */
const versions = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ ...answer, _id: `${index}` }));
const withImage = [{ ...answer, situationImages: [{ requestId: "r", status: "failed" as const }] }];

type Case = {
  group?: CharacterChatMessage[];
  status?: string;
  blocked?: boolean;
  hideImage?: boolean;
  isNewest?: boolean;
  editingMessageId?: string;
};

function show({ group = [answer], status = "active", blocked = false, hideImage = false, ...room }: Case) {
  // An older answer is modelled by an empty `newestGroup`; `newestMessage` stays the first of the
  // group either way.
  const { isNewest = true, editingMessageId = null } = room;
  const socket = { character: { _id: "c", name: "두부", status, creator: {} }, chatId: "room" };
  render(
    <TestNavigation routes={["CharacterChatScreen"]}>
      <QueryClientProvider client={new QueryClient()}>
        <CharacterChatSocketContext value={socket as unknown as CharacterChatSocketState}>
          <CharacterChatLogicActionContext value={{} as CharacterChatLogicAction}>
            <CharacterChatLogicStateContext
              value={{
                streamStatus: "ready",
                isStreaming: false,
                sortOrder: ChatMessageListSortOrder.DESC,
                editingMessageId,
                deleteSelectedId: null,
                isDeletePending: false,
                isEditPending: false,
                isModelSelectBottomSheetVisible: false,
              }}
            >
              <CharacterChatNewestTurnContext
                value={{
                  newestGroup: isNewest ? group : [],
                  newestMessage: group[0],
                  selectedMessageInGroup: null,
                }}
              >
                <ChatAssistantMessage group={group} hideImage={hideImage} blocked={blocked} />
              </CharacterChatNewestTurnContext>
            </CharacterChatLogicStateContext>
          </CharacterChatLogicActionContext>
        </CharacterChatSocketContext>
      </QueryClientProvider>
    </TestNavigation>,
  );
}

const EDIT_BUTTONS = ["답변 삭제", "답변 수정"];
const REROLL = "다른 답변 받기";
const GENERATE_IMAGE = "상황별 이미지 생성";
const VERSION_BUTTONS = ["이전 답변", "다음 답변"];

// The version rows pin the limit: four versions still offer another answer, five don't.
test.each<[string, Case, string[]]>([
  ["the newest answer", {}, [...EDIT_BUTTONS, REROLL, GENERATE_IMAGE]],
  ["four versions", { group: versions(4) }, [...EDIT_BUTTONS, REROLL, GENERATE_IMAGE, ...VERSION_BUTTONS]],
  ["five versions: no sixth", { group: versions(5) }, [...EDIT_BUTTONS, GENERATE_IMAGE, ...VERSION_BUTTONS]],
  ["one with a picture", { group: withImage }, [...EDIT_BUTTONS, GENERATE_IMAGE]],
  ["hidden images", { hideImage: true }, [...EDIT_BUTTONS, REROLL]],
  ["the opening", { group: [{ ...answer, role: "starting-set-assistant" }] }, EDIT_BUTTONS],
  ["an older answer", { isNewest: false, group: versions(2) }, []],
  ["another message being edited", { editingMessageId: "2", group: versions(2) }, []],
  ["a blocked character", { blocked: true, group: versions(2) }, []],
])("shows the buttons for %s", (_name, given, expected) => {
  show(given);
  // Some rows expect no buttons. This lookup throws when the text is missing, so an empty render
  // can't pass them.
  expect(screen.getByText("둘째 말.")).toBeTruthy();
  // The result follows the order of this list, not of the screen, so the rows must name their
  // buttons in the same order. `queryByRole` gives null for a missing button and throws when two
  // match.
  const shown = [...EDIT_BUTTONS, REROLL, GENERATE_IMAGE, ...VERSION_BUTTONS].filter((name) =>
    screen.queryByRole("button", { name }),
  );
  expect(shown).toEqual(expected);
});
