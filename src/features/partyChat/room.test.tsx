/*
 * Runs the party chat room's real providers against a test backend, with the signed-in host in the
 * rendered room and a second member, the guest, on a bare socket. beforeAll opens one party and
 * builds the screen once; beforeEach mounts it and waits until the room is connected. Room renders
 * nothing and copies what the hooks return into the variable room, which the tests read and act
 * through. The tests share that party and its messages, so their order matters: the story is
 * started in the second test, and the later ones go on from there.
 */
import { QueryClientProvider, useInfiniteQuery } from "@tanstack/react-query";
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { act, render, waitFor } from "@testing-library/react";
import type { ReactElement } from "react";
import { io, type Socket } from "socket.io-client";
import type { PartyChatAction, PartyChatActionState } from "./contexts/PartyChatActionContext";
import type { PartyChatSocketState } from "./contexts/PartyChatSocketContext";
import type { PartyMessage } from "./records";

let backend: TestBackend;
let partyChatId: string;
let guest: Socket;
let screenOfParty: ReactElement;
/**
 * Replaced on every render of Room, so a test has to read room.state or room.messages afresh after
 * an act; a copy taken earlier stays as it was.
 */
let room: {
  state: PartyChatActionState;
  actions: PartyChatAction;
  socket: PartyChatSocketState;
  messages: PartyMessage[];
  text?: string;
};

/**
 * Resolves with the server's acknowledgement. The party's id is filled in, so callers pass only
 * what is particular to the event.
 */
const ask = (event: string, request: object = {}) => guest.emitWithAck(event, { partyChatId, ...request });
const getTexts = () => room.messages.map(({ content }) => content);
/**
 * The list runs newest first, so index 0 is the latest message; undefined while the list is empty.
 */
const getNewest = () => room.messages[0];

/**
 * The host creates the party, then the guest joins over HTTP, connects and enters. The order
 * matters, as each step uses what the one before gave: the party's id, the guest's token, the open
 * socket. The result is the host's own id in the party, which the data provider needs.
 */
async function openParty() {
  const { postPartyChats } = await import("./api");
  const { getPartyChatEnteredValidation } = await import("./api");
  const profile = { nickname: "지우", profileImageUrl: `${backend.url}/cdn/people/jiu.webp` };
  const party = {
    storyId: "lighthouse-42",
    title: "등대에서 만나요",
    maxMemberCount: 3,
    chatModelId: "megatalk",
    visibility: "public",
    profile,
  } as const;
  ({ partyChatId } = await postPartyChats(party));
  const { accessToken } = await backend.signIn("user-haneul");
  await fetch(`${backend.url}/api/gen/user-party-chats`, {
    method: "POST",
    headers: { Authorization: `Bearer ${accessToken}`, "Content-Type": "application/json" },
    body: JSON.stringify({ partyChatId, profile: { nickname: "하늘" } }),
  });
  guest = io(`${backend.url}/party-chats`, {
    path: "/gateway/socket.io",
    transports: ["websocket"],
    auth: { token: accessToken },
  });
  // The listener is attached right after the socket is made, before the event can come in;
  // entering waits for it.
  await new Promise((resolve) => guest.once("connectServer", resolve));
  await ask("enter");
  return (await getPartyChatEnteredValidation({ partyChatId })).userPartyChatId ?? "";
}

beforeAll(async () => {
  backend = await startBackend();
  // Set before the app's modules are imported below. Static imports at the top would be evaluated
  // before this hook runs, when the address isn't known yet.
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  await backend.operate({ partyCompanions: 0, answers: { speed: 30 } });
  const { TestNavigation } = await import("@testing/TestNavigation");
  const { rootQueryClient } = await import("@/services/query/rootQueryClient");
  const { reloadMyProfile } = await import("@/features/userProfile/myProfile");
  const { useStreamingText } = await import("@/features/chat/streamingAnswers");
  const { PartyChatActionProvider } = await import("./PartyChatActionProvider");
  const { PartyChatDataProvider } = await import("./PartyChatDataProvider");
  const { PartyChatSocketProvider } = await import("./PartyChatSocketProvider");
  const { usePartyChatDataState } = await import("./contexts/PartyChatDataContext");
  const { usePartyChatSocketState } = await import("./contexts/PartyChatSocketContext");
  const { usePartyChatAction, usePartyChatActionState } = await import("./contexts/PartyChatActionContext");
  const { getPartyMessageList } = await import("./messages");
  await signIn(backend);
  await reloadMyProfile();
  const userPartyChatId = await openParty();

  function Room() {
    const { data } = useInfiniteQuery(getPartyMessageList(usePartyChatDataState()));
    const socket = usePartyChatSocketState();
    // Assigned while rendering, so it matches the latest render. The pages are flattened in their
    // order, which keeps the newest message first.
    room = {
      state: usePartyChatActionState(),
      actions: usePartyChatAction(),
      socket,
      messages: data?.pages.flatMap(({ messages }) => messages) ?? [],
      text: useStreamingText(socket.streamingMessage?.streamingId),
    };
    return null;
  }
  screenOfParty = (
    <QueryClientProvider client={rootQueryClient}>
      <TestNavigation routes={["PartyChatScreen"]}>
        <PartyChatDataProvider userPartyChatId={userPartyChatId}>
          <PartyChatSocketProvider>
            <PartyChatActionProvider>
              <Room />
            </PartyChatActionProvider>
          </PartyChatSocketProvider>
        </PartyChatDataProvider>
      </TestNavigation>
    </QueryClientProvider>
  );
}, 120_000);
beforeEach(async () => {
  render(screenOfParty);
  // Until Room has rendered for the first time room is undefined, hence the optional chaining. The
  // 30 seconds lie within the hook's own limit of 40, so a failure shows this expectation and not
  // a bare timeout.
  await waitFor(() => expect(room?.socket.isConnected).toBe(true), { timeout: 30_000 });
}, 40_000);
afterAll(async () => {
  guest.disconnect();
  await backend.stop();
});

/**
 * Two acts are needed: the first lets Room render with the new input, so that the second presses a
 * handler taken from that render.
 */
async function send(text: string) {
  act(() => room.actions.setInput(text));
  await act(async () => room.actions.onPressHandleStream());
}

test("user talk reaches all members once, and clears the input", async () => {
  await send("안녕하세요");
  await act(() => ask("sendUserTalkMessage", { message: "반가워요" }));
  // The guest spoke last and so comes first. Taking exactly two also catches doubles: a message
  // listed twice would push the other one out of the slice.
  await waitFor(() => expect(getTexts().slice(0, 2)).toEqual(["반가워요", "안녕하세요"]));
  expect(room.state.input).toBe("");
  expect(room.state.actionButtonProps).toMatchObject({ type: "start", disabled: false });
});

test("the story starts for all members, and its answer keeps its list key", async () => {
  const { usePartyChatStore } = await import("./preferences");
  usePartyChatStore.getState().setHasSeenPebbitDialog();
  act(() => room.state.actionButtonProps.onPress());
  await waitFor(() => expect(room.socket).toMatchObject({ hasStarted: true, showCountdown: true }));
  await waitFor(() => expect(room.state.isShowingProceedButton).toBe(true));
  // The opening answer lies above the notice of the start, since it came later.
  expect(room.messages.slice(0, 2)).toMatchObject([
    { role: "assistant" },
    { system: { type: "partyChatStarted" } },
  ]);

  await send("무전기를 켠다");
  await waitFor(() => expect(getTexts()).toContain("무전기를 켠다"));
  // Slowed down so that the answer is still being written while the checks below run; it is sped
  // up again further on to let it end.
  await backend.operate({ answers: { speed: 0.5 } });
  await act(() => ask("sendPlayingMessage", { message: "대답한다" }));
  await waitFor(() => expect(room.text?.length).toBeGreaterThan(20));
  // Kept now, because streamingMessage is undefined once the answer is done, and the finished
  // message is looked up by this id.
  const row = room.socket.streamingMessage?.streamingId;
  expect(room.state.isSendingDisabled).toBe(true);

  // A message that arrives in the middle of an answer goes to the top, so the answer must be found
  // by its id and not by its place.
  await act(() => ask("sendUserTalkMessage", { message: "두근두근" }));
  await waitFor(() => expect(getNewest()?.content).toBe("두근두근"));
  await backend.operate({ answers: { speed: 100 } });
  await waitFor(() => expect(room.socket.streamingMessage).toBeUndefined(), { timeout: 20_000 });
  const answer = room.messages.find(({ streamingId }) => streamingId === row);
  expect(answer).toMatchObject({ role: "assistant", cashUsage: { total: 25 } });
  // A set drops repeated ids, so the sizes agree only when no message is listed twice.
  expect(new Set(room.messages.map(({ _id }) => _id)).size).toBe(room.messages.length);
});

test("a rejected message returns to the input and can be sent again", async () => {
  // The fault strikes once, so the same text fails at the first sending and goes through at the
  // second.
  const fault = { statusCode: 402, message: "페빗가 부족해요", times: 1 };
  await backend.operate({ answers: { speed: 30, faults: [fault] } });
  await send("문을 연다");
  await waitFor(() => expect(room.state).toMatchObject({ input: "문을 연다", isSendingDisabled: false }));
  await send("문을 연다");
  await waitFor(() => expect(getNewest()?.content).toBe("문을 연다"));
  expect(room.state.input).toBe("");
});

test("after a failed answer the list shows the server's messages, and the host can retry", async () => {
  const fault = { statusCode: 500, message: "잉크가 떨어졌어요", isHalfway: true, times: 1 };
  await backend.operate({ answers: { speed: 30, faults: [fault] } });
  await act(() => ask("sendPlayingMessage", { message: "기다린다" }));
  await waitFor(() => expect(getNewest()).toMatchObject({ error: { message: fault.message } }));
  expect(room.socket.streamingMessage).toBeUndefined();

  act(() => room.actions.onPressRetry());
  await waitFor(() => expect(getNewest()?.error).toBeUndefined());
  await waitFor(() => expect(room.socket.streamingMessage).toBeUndefined());
  expect(getNewest()?.content).not.toBe("");
  // Placeholders carry hasStreamed, so an empty result means that no half-written row was left
  // behind by the failure or the retry.
  expect(room.messages.filter(({ hasStreamed }) => hasStreamed)).toEqual([]);
});
