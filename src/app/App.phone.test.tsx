/*
 * Drives the whole app on a simulated phone against a test backend, from guest to signed-in user
 * and back to the login screen. The tests share one backend, one open app and its navigation
 * state, so they depend on their order. Logged errors and unhandled rejections gather in one list,
 * which must be empty after each test.
 */
import { format } from "node:util";
import { openApp } from "@testing/phone/openApp";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { Platform } from "react-native";

// Loading the whole app is slow on a busy computer.
jest.setTimeout(480_000);

const LOGIN = "카카오 계정으로 시작하기";
/**
 * This text and the draft below also serve as markers: what the chat shows after them is taken as
 * the answer.
 */
const GREETING = "안녕히 주무셨어요?";
const DRAFT = "촛대를 들고 탑으로 올라간다";

let backend: TestBackend;
let phone: ReturnType<typeof openApp>;
const errors: string[] = [];

/**
 * Required only when called, because a static import would load the module before the backend's
 * address is set.
 */
const getNavigation = () =>
  (require("@/services/navigation/navigationRef") as typeof import("@/services/navigation/navigationRef"))
    .navigationRef;

const seeScreen = (name: string) =>
  phone.waitFor(name, () => getNavigation().getCurrentRoute()?.name === name);

async function signIn() {
  await phone.press(LOGIN);
  // A string type means a host element, which excludes the components around it that may have the
  // same props.
  const page = await phone.find("the sign-in page", ({ type, props }) =>
    Boolean(typeof type === "string" && props.onMessage && props.source?.uri),
  );
  // Plays the part of the sign-in page: the message goes straight to the web view's handler, with
  // the page's own address as its origin.
  const message = { id: 1, name: "authenticate", payload: await backend.signIn() };
  page.props.onMessage({ nativeEvent: { data: JSON.stringify(message), url: page.props.source.uri } });
}

beforeAll(async () => {
  backend = await startBackend();
  await backend.operate({ answers: { length: 3, speed: 10 } });
  // Set before the app opens, for code that reads the address while it loads.
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  jest.spyOn(console, "error").mockImplementation((...words) => errors.push(format(...words)));
  process.on("unhandledRejection", (reason) => errors.push(format(reason)));
  phone = openApp();
});
// Taking the errors out also empties the list, so the next test doesn't report them again.
afterEach(() => expect(errors.splice(0)).toEqual([]));
afterAll(async () => {
  phone.close();
  await backend.stop();
});

// Each test continues where the previous one ended.

test("a guest can open a story and return from the login screen", async () => {
  await phone.see(LOGIN);
  await phone.press("닫기");
  await phone.see("오늘의 인기");
  getNavigation().navigate("GuestEpisodeChatRoomScreen", { characterId: "winter-duke", funnelId: "home" });
  await phone.see("눈은 사흘째 그치지 않았다");
  await phone.press("발끝으로 따라 들어간다");
  await seeScreen("LoginScreen");
  // Android returns with the system's back button, other platforms with the button on the screen.
  if (Platform.OS === "android") phone.pressBack();
  else await phone.press("닫기");
  await seeScreen("GuestEpisodeChatRoomScreen");
});

test("signing in opens the chat with the guest's draft, and the answer is streamed", async () => {
  await phone.write("메시지", DRAFT);
  await phone.press("보내기");
  await signIn();
  await seeScreen("EpisodeChatScreen");

  // Slow enough that the test sees a partial answer.
  await backend.operate({ answers: { length: 3, speed: 2 } });
  // Nothing is typed again: this sends the draft that the guest wrote before signing in.
  await phone.press("보내기");
  const getAnswer = () => phone.read("대화").split(DRAFT)[1] ?? "";
  // The condition yields the text itself, so the next wait can compare with it: if 25 characters
  // were there, it needs more than 45.
  const partial = await phone.waitFor("an answer", () => getAnswer().length > 20 && getAnswer());
  await phone.waitFor("more of the answer", () => getAnswer().length > partial.length + 20);
  await backend.operate({ answers: { length: 3, speed: 10 } });
  phone.leaveAndReturn();
  await phone.see(DRAFT);
});

test("a character answers a message", async () => {
  const room = { characterId: "cassian", chatId: "character-chat-cassian" };
  getNavigation().navigate("CharacterChatScreen", room);
  await phone.see("내일도 같은 시간에 올게요.");
  await phone.write("메시지", GREETING);
  await phone.press("보내기");
  // Until the greeting appears in the chat, there is no second part, and the length counts as 0.
  await phone.waitFor("an answer", () => (phone.read("대화").split(GREETING)[1]?.length ?? 0) > 20);
  await phone.press("답변 수정");
});

test("signing out opens the login screen", async () => {
  getNavigation().navigate("SettingScreen");
  await phone.press("로그아웃");
  await phone.see(LOGIN);
});
