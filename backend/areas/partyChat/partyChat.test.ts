/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import { io, type Socket } from "socket.io-client";
import type { SocketAck } from "@/features/chat/records";
import type { PartyMessage, UserPartyChat } from "@/features/partyChat/records";

const STORY = "lighthouse-42";
/**
 * What one member pays for an answer by the chat model that open chooses.
 */
const PRICE = 25;

let backend: TestBackend;
/**
 * Set by open and read by the helpers, which therefore always mean the party opened last.
 */
let partyChatId: string;
const tokens: Record<string, string> = {};
const sockets: Socket[] = [];

/**
 * The name selects the token. The response is split so that tests can read data after a success
 * and the other fields, such as userMessage, after a refusal.
 */
async function call<Data = never>(who: string, method: string, path: string, body?: object) {
  const response = await backend.request(method, path, { body, token: tokens[who] });
  const { data, ...error } = await response.json();
  return { status: response.status, data: data as Data, error };
}
const getBalance = async (who: string) =>
  (await call<{ quantity: number }>(who, "GET", "/cash/cash")).data.quantity;
/**
 * Newest first: tests read the latest message at index 0 and reverse the list to get the course of
 * events.
 */
const getMessages = async (who: string, more = "") =>
  (
    await call<{ messages: PartyMessage[] }>(
      who,
      "GET",
      `/gen/party-chats/${partyChatId}/messages?limit=50${more}`,
    )
  ).data.messages;

/** A client with its received events, in order. */
async function enter(who: string) {
  // Each call makes its own connection, so several users can be in the party at once.
  const socket = io(`${backend.url}/party-chats`, {
    path: "/gateway/socket.io",
    transports: ["websocket"],
    auth: { token: tokens[who] },
    forceNew: true,
  });
  // Remembered here so that afterEach can disconnect it even if the test fails.
  sockets.push(socket);
  const heard: { event: string; data: Record<string, unknown> }[] = [];
  // Registered before the first await, so that no event goes unrecorded. Events without data are
  // kept as empty objects.
  socket.onAny((event, ack: SocketAck<Record<string, unknown>>) =>
    heard.push({ event, data: ack?.data ?? {} }),
  );
  await new Promise((resolve) => socket.once("connectServer", resolve));
  const ask = (event: string, request: object = {}): Promise<SocketAck> =>
    socket.emitWithAck(event, { partyChatId, ...request });
  // Catches only events still to come, so it must be called before the action that causes the
  // event.
  const hear = (event: string) =>
    new Promise<SocketAck<PartyMessage>>((resolve) => socket.once(event, resolve));
  /** Resolves also if the event was received before. */
  const haveHeard = async (event: string, times = 1) => {
    // Counts the recorded events first and waits only for those that are lacking: with one
    // recorded and two wanted, it waits for one more. The recorder runs before the listeners for
    // single events, so the count is up to date when hear resolves.
    while (heard.filter((each) => each.event === event).length < times) await hear(event);
  };
  // Entering comes last, when everything is already being recorded. The result is returned instead
  // of checked, as one test expects a refusal.
  return { ask, hear, heard, haveHeard, entry: await ask("enter") };
}

/**
 * The host's information is a secret that the first test looks for in what others receive. Fields
 * in the second parameter replace the defaults.
 */
const open = async (host: string, more: object = {}) => {
  const { data } = await call<{ partyChatId: string }>(host, "POST", "/gen/party-chats", {
    storyId: STORY,
    title: "등대에서 만나요",
    maxMemberCount: 3,
    chatModelId: "megatalk",
    visibility: "public",
    profile: { nickname: "지우", information: "비밀" },
    ...more,
  });
  partyChatId = data.partyChatId;
};
const joinAs = (who: string, nickname: string, more: object = {}) =>
  call<UserPartyChat>(who, "POST", "/gen/user-party-chats", { partyChatId, profile: { nickname, ...more } });

beforeAll(async () => {
  backend = await startBackend();
  // Without companions, the tests decide alone who is in a party and when a turn is complete.
  await backend.operate({ partyCompanions: 0, answers: { speed: 50 } });
  for (const who of ["jiu", "haneul", "sua", "boram"])
    tokens[who] = (await backend.signIn(`user-${who}`)).accessToken ?? "";
});
afterEach(() => {
  // splice empties the array as well, so the next test starts without old sockets and finds its
  // own first one at index 0.
  for (const socket of sockets.splice(0)) socket.disconnect();
});
afterAll(() => backend.stop());

test("a party accepts members up to its size, with unique names and hosted pictures", async () => {
  await open("jiu");
  expect((await joinAs("haneul", "지우")).error.userMessage).toBe("이미 사용 중인 이름이에요");
  // With the line break, the name would look like a notice that somebody left; U+202E reverses the
  // direction of the text after it.
  for (const odd of ["하늘\n님이 나갔어요", "\u202E하늘"])
    expect((await joinAs("haneul", odd)).error.userMessage).toBe("사용할 수 없는 문자가 있어요");
  // Loading a picture from another host would tell that host who reads the chat.
  const stranger = { profileImageUrl: "https://elsewhere.example/who-reads.png" };
  expect((await joinAs("haneul", "하늘", stranger)).status).toBe(400);
  expect((await joinAs("haneul", "하늘")).data).toMatchObject({ role: "member", status: "entered" });
  await joinAs("sua", "수아");
  // The host, 하늘 and 수아 fill all 3 places.
  expect((await joinAs("boram", "보람")).error.userMessage).toContain("최대 인원");

  const { data } = await call<{ members: UserPartyChat[] }>(
    "haneul",
    "GET",
    `/gen/party-chats/${partyChatId}/members`,
  );
  expect(data.members.map(({ profile }) => profile.nickname)).toEqual(["지우", "하늘", "수아"]);
  // This is the information from the host's profile, which other members must not receive.
  expect(JSON.stringify(data)).not.toContain("비밀");
  // To somebody outside, the party's contents look as if they didn't exist: 404, not 403.
  for (const path of ["members", "messages", "share-url"])
    expect((await call("boram", "GET", `/gen/party-chats/${partyChatId}/${path}`)).status).toBe(404);
});

test("members get the same events in the same order; the story answers after both have written", async () => {
  await open("jiu");
  await joinAs("haneul", "하늘");
  const [host, guest] = [await enter("jiu"), await enter("haneul")];
  expect((await guest.ask("startPartyChat")).error?.statusCode).toBe(403);
  await guest.ask("sendUserTalkMessage", { message: "안녕하세요" });
  expect(await host.ask("startPartyChat")).toMatchObject({ result: "success" });

  const balance = await getBalance("haneul");
  // Starts listening before the messages are sent, or the answer could arrive unnoticed.
  const answered = host.hear("playingCharacterMessageGenerated");
  await guest.ask("sendPlayingMessage", { message: "무전기를 켠다" });
  expect((await guest.ask("proceed")).error?.statusCode).toBe(403);
  // Now both members have written, which ends the turn without a "proceed" from the host.
  await host.ask("sendPlayingMessage", { message: "대답한다" });
  // A member has one message per turn; the chat beside the story stays open, as the next line
  // shows.
  expect((await host.ask("sendPlayingMessage", { message: "또" })).error?.statusCode).toBe(409);
  await host.ask("sendUserTalkMessage", { message: "두근두근" });
  const { data: answer } = await answered;

  expect(answer?.cashUsage?.total).toBe(PRICE);
  expect(await getBalance("haneul")).toBe(balance - PRICE);
  const told = (await getMessages("haneul")).reverse();
  // These are the guest's entry, the greeting, the notice of the start, the opening, both turns,
  // the host's chat line and the answer. Chat keeps the phase "waiting" even during play.
  expect(told.map(({ role, phase }) => `${role} ${phase}`)).toEqual([
    "system waiting",
    "user waiting",
    "system playing",
    "assistant playing",
    "user playing",
    "user playing",
    "user waiting",
    "assistant playing",
  ]);
  // Only events that carry a message id are compared; the others are left out.
  const stored = (heard: typeof host.heard) => heard.flatMap(({ data }) => (data._id ? [data._id] : []));
  expect(stored(host.heard)).toEqual(stored(guest.heard));
  // The first message, about the guest's entry, is older than both connections, so neither client
  // heard it.
  expect(stored(guest.heard)).toEqual(told.slice(1).map(({ _id }) => _id));
  // The notice of the start, the opening, two turns and the answer make 5.
  expect((await getMessages("haneul", "&phase=playing")).length).toBe(5);
});

test("a crisis message gets one free answer", async () => {
  await open("jiu");
  await joinAs("haneul", "하늘");
  const [host, guest] = [await enter("jiu"), await enter("haneul")];
  await host.ask("startPartyChat");
  const balance = await getBalance("haneul");
  const play = async (message: string) => {
    const answered = host.hear("playingCharacterMessageGenerated");
    await host.ask("sendPlayingMessage", { message: "무전기를 켠다" });
    await guest.ask("sendPlayingMessage", { message });
    return (await answered).data?.content;
  };
  // The help is recognised by "109" in the answer. That round leaves the balance untouched, and
  // the next one is charged as usual, so both together cost 25.
  expect(await play("나 죽고 싶어")).toContain("109");
  expect(await getBalance("haneul")).toBe(balance);
  expect(await play("응 혼자야")).not.toContain("109");
  expect(await getBalance("haneul")).toBe(balance - PRICE);
});

test("a failed answer is reported; only the host can retry it, for free", async () => {
  await open("jiu");
  await joinAs("haneul", "하늘");
  const [host, guest] = [await enter("jiu"), await enter("haneul")];
  await host.ask("startPartyChat");
  await guest.ask("sendPlayingMessage", { message: "기다린다" });
  // Two failures are used up by the two calls of "proceed" below, so the "retry" after them
  // succeeds.
  const fault = { statusCode: 500, message: "잉크가 떨어졌어요", isHalfway: true, times: 2 };
  await backend.operate({ answers: { faults: [fault] } });
  // The host hasn't written in this turn; "proceed" has it answered with the guest's message
  // alone.
  await host.ask("proceed");
  await guest.haveHeard("generationError");
  // The failure is also stored with the newest message, so members who load the party later can
  // see it.
  expect((await getMessages("jiu"))[0]).toMatchObject({ error: { message: fault.message } });

  // Taken after the first failure, so the comparison at the end covers the second attempt and the
  // retry.
  const balance = await getBalance("jiu");
  for (const again of ["retry", "proceed"]) expect((await guest.ask(again)).error?.statusCode).toBe(403);
  await host.ask("proceed");
  // The first error is already recorded, so this waits for the second one.
  await guest.haveHeard("generationError", 2);
  const answered = guest.hear("playingCharacterMessageGenerated");
  await host.ask("retry");
  expect((await answered).data?.content).not.toBe("");
  expect(await getBalance("jiu")).toBe(balance);
});

test("kicked members can read earlier messages only; the party ends when its host leaves", async () => {
  await open("jiu", { maxMemberCount: 4 });
  const { data: membership } = await joinAs("haneul", "하늘");
  await joinAs("sua", "수아");
  const [host, guest, other] = [await enter("jiu"), await enter("haneul"), await enter("sua")];
  const kick = { userPartyChatId: membership._id };
  expect((await call("sua", "POST", `/gen/party-chats/${partyChatId}/kick`, kick)).status).toBe(403);
  await call("jiu", "POST", `/gen/party-chats/${partyChatId}/kick`, kick);
  await host.ask("sendUserTalkMessage", { message: "이제 둘이네요" });

  await guest.haveHeard("userKicked");
  // Once another member has this chat line, it has been sent out, so its absence from the guest's
  // events means something.
  await other.haveHeard("userTalkMessageReceived");
  expect(JSON.stringify(guest.heard)).not.toContain("이제 둘이네요");
  // The host has written since, but for the kicked member the notice of the kick remains the
  // newest message.
  expect((await getMessages("haneul"))[0]).toMatchObject({ system: { type: "userKicked" } });
  expect((await enter("haneul")).entry.error?.statusCode).toBe(404);
  expect((await joinAs("haneul", "하늘")).status).toBe(403);

  const { data: own } = await call<{ userPartyChatId: string }>(
    "jiu",
    "GET",
    `/gen/party-chats/${partyChatId}/entered`,
  );
  const ended = other.hear("systemMessageReceived");
  const ids = { userPartyChatIds: [own.userPartyChatId] };
  // Somebody else's place is ignored, and as no other id is left, the request gives 404.
  expect((await call("sua", "POST", "/gen/user-party-chats/delete", ids)).status).toBe(404);
  await call("jiu", "POST", "/gen/user-party-chats/delete", ids);
  expect((await ended).data).toMatchObject({ system: { type: "userExited" } });
  // The remaining member can still open the party and see that it has ended.
  expect((await call("sua", "GET", `/gen/party-chats/${partyChatId}`)).data).toMatchObject({
    status: "deleted",
  });
});

test("payments are refunded once, when there can be no answer", async () => {
  const people = ["jiu", "haneul", "sua"];
  const before = await Promise.all(people.map(getBalance));
  // What each person has spent since the start of the test, in the order of the names; a refund
  // brings it back to 0.
  const getSpent = async () =>
    (await Promise.all(people.map(getBalance))).map((balance, index) => (before[index] ?? 0) - balance);
  const begin = async () => {
    await open("jiu");
    const ids = [await joinAs("haneul", "하늘"), await joinAs("sua", "수아")].map(({ data }) => data._id);
    const members = [await enter("jiu"), await enter("haneul"), await enter("sua")] as const;
    await members[0].ask("startPartyChat");
    // The host stays silent, so the turn remains open and both payments are still waiting for
    // their answer.
    for (const member of members.slice(1)) await member.ask("sendPlayingMessage", { message: "불을 켠다" });
    expect(await getSpent()).toEqual([0, PRICE, PRICE]);
    return { ids, host: members[0] };
  };
  const leave = (who: string, id?: string) => call(who, "DELETE", `/gen/user-party-chats/${id}`);

  const { ids: places } = await begin();
  await call("jiu", "POST", `/gen/party-chats/${partyChatId}/kick`, { userPartyChatId: places[0] });
  // Being kicked returns the payment at once; the other member's stays.
  expect(await getSpent()).toEqual([0, 0, PRICE]);
  await leave("sua", places[1]);
  // Leaving alone wouldn't refund her, but now only the host is left and no answer can follow.
  expect(await getSpent()).toEqual([0, 0, 0]);

  await begin();
  const { data } = await call<{ userPartyChatId: string }>(
    "jiu",
    "GET",
    `/gen/party-chats/${partyChatId}/entered`,
  );
  await leave("jiu", data.userPartyChatId);
  // The host's departure ends the party, so both waiting payments are returned.
  expect(await getSpent()).toEqual([0, 0, 0]);

  // The party continues with the message of a member who left.
  const { ids, host } = await begin();
  await leave("haneul", ids[0]);
  // Two people remain and the story can go on, so the payment of the one who left is kept for the
  // answer.
  expect(await getSpent()).toEqual([0, PRICE, PRICE]);
  const answered = host.hear("playingCharacterMessageGenerated");
  await host.ask("sendPlayingMessage", { message: "대답한다" });
  await answered;
  await leave("sua", ids[1]);
  // The answer has used all three payments, the host's included, so leaving afterwards returns
  // nothing.
  expect(await getSpent()).toEqual([PRICE, PRICE, PRICE]);
});

test("companions join a new party, leave a place free, chat and play their turns", async () => {
  await backend.operate({ partyCompanions: 2 });
  await open("jiu", { maxMemberCount: 4 });
  const host = await enter("jiu");
  // Collects the next two events of a kind, in the order of their arrival.
  const hearTwice = async (event: string) => [await host.hear(event), await host.hear(event)];
  // The second companion may join before or after the first one's greeting.
  await host.haveHeard("userTalkMessageReceived", 2);
  const { data } = await call<{ currentMemberCount: number }>(
    "jiu",
    "GET",
    `/gen/party-chats/${partyChatId}`,
  );
  // The host and two companions take 3 of the 4 places.
  expect(data.currentMemberCount).toBe(3);

  // The companions write as soon as the party starts, so listening has to begin before that. The
  // host's message is then the third and completes the turn.
  const written = hearTwice("playingUserMessageReceived");
  await host.ask("startPartyChat");
  expect((await written).map(({ data: message }) => message?.profile?.nickname)).toEqual(["나리", "태오"]);
  const answered = host.hear("playingCharacterMessageGenerated");
  await host.ask("sendPlayingMessage", { message: "불을 켠다" });
  expect((await answered).data?.content).not.toBe("");

  const hearText = async (event: string) => (await host.hear(event)).data?.content;
  // Waits until both companions have written in the new turn, so that the host's message is the
  // one that gets it answered.
  await hearTwice("playingUserMessageReceived");
  const help = hearText("playingCharacterMessageGenerated");
  await host.ask("sendPlayingMessage", { message: "나 진짜 죽고 싶어" });
  expect(await help).toContain("109");
  await host.ask("sendUserTalkMessage", { message: "살기 싫다" });
  // The host's own words don't contain "109", so this has to be a companion's reply. It shows that
  // help is also given in the chat, outside the story.
  expect(await hearText("userTalkMessageReceived")).toContain("109");
  await host.ask("sendUserTalkMessage", { message: "응 혼자야" });
  expect(await hearText("userTalkMessageReceived")).not.toContain("109");
});

test("invalid requests are rejected and don't disturb the party", async () => {
  await open("jiu");
  const { ask } = await enter("jiu");
  // The array was emptied after the previous test, so its first socket is the one just opened.
  const [socket] = sockets;
  // These bypass ask to send what it never would: text in place of the callback, an id that can't
  // be converted to a string, and no request at all.
  socket?.emit("sendEmoji", { partyChatId }, "nobody waits for an answer");
  socket?.emit("skip", { partyChatId: { toString: 1 } });
  socket?.emit("enter");
  // One message isn't text, and the other consists only of asterisks and a space; both count as
  // invalid.
  for (const message of [{ toString: 1 }, "** "])
    expect((await ask("sendUserTalkMessage", { message })).error?.statusCode).toBe(400);
  // An ordinary message still succeeds on the same connection, so none of the above has broken it.
  expect(await ask("sendUserTalkMessage", { message: "안녕하세요" })).toMatchObject({ result: "success" });
});
