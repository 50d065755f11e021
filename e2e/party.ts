/*
 * Provides a party with a host and a guest, each signed in within a browser context of its own.
 * The party is set up by requests: the host creates it, the guest joins, and each membership id is
 * read back before that member's window enters the room. The members are built before the party
 * exists and share its id through a variable, so enter may be called only once that is set. The
 * contexts are closed after the test.
 */
import type { BrowserContext, Page } from "@playwright/test";
import { test as base, expect } from "./test";

export type Member = {
  page: Page;
  context: BrowserContext;
  /**
   * Empty until the fixture has read it from the room; needed to remove this member or to leave.
   */
  membershipId: string;
  /** Sends a request with this user's token, without the app. */
  call: <Data>(method: string, path: string, body?: object) => Promise<Data>;
  input: ReturnType<Page["getByLabel"]>;
  send: (text: string) => Promise<void>;
  /** Opens the room by its invitation. */
  enter: () => Promise<void>;
};

type Fixtures = {
  /** Two windows in the room of a new party: one of its host, one of a guest. */
  party: { partyChatId: string; host: Member; guest: Member };
};

/** Without automatic companions. */
export const test = base.extend<Fixtures>({
  party: async ({ backend, browser }, use) => {
    await backend.operate({ partyCompanions: 0, answers: { speed: 8 } });
    const contexts: BrowserContext[] = [];
    let partyChatId = "";

    async function signIn(id: string): Promise<Member> {
      const { accessToken, refreshToken } = await backend.signIn(`user-${id}`);
      const context = await browser.newContext({ baseURL: backend.url });
      contexts.push(context);
      const page = await context.newPage();
      // Local storage belongs to an origin, so a page of it has to be open before the tokens are
      // written. An icon does this without starting the app.
      await page.goto("/icon.svg");
      await page.evaluate(
        ([access, refresh]) => {
          localStorage.setItem("device\\access-token", access);
          localStorage.setItem("device\\refresh-token", refresh);
        },
        [accessToken, refreshToken] as const,
      );
      const input = page.getByLabel("메시지", { exact: true });
      const call: Member["call"] = async (method, path, body) => {
        const response = await backend.request(method, path, { body, token: accessToken });
        return (await response.json()).data;
      };
      const agreement = { type: "PARTY_CHAT_PLAY_GUIDE", isAgreed: true };
      // Agreed in advance, since enter has no step that closes a guide.
      await call("PATCH", `/tavio/profiles/profile-${id}/agreement`, agreement);
      return {
        page,
        context,
        membershipId: "",
        call,
        input,
        async send(text) {
          await input.fill(text);
          await page.getByRole("button", { name: "보내기", exact: true }).click();
        },
        async enter() {
          // Reads the id when called; while signIn runs, it is still an empty string.
          await page.goto(`/party-chat/${partyChatId}`);
          await page.getByRole("button", { name: "파티챗 시작하기" }).click();
          await expect(input).toBeVisible();
        },
      };
    }

    const [host, guest] = [await signIn("jiu"), await signIn("haneul")];
    const created = await host.call<{ partyChatId: string }>("POST", "/gen/party-chats", {
      storyId: "lighthouse-42",
      title: "등대에서 만나요",
      maxMemberCount: 3,
      chatModelId: "megatalk",
      visibility: "public",
      profile: { nickname: "지우" },
    });
    partyChatId = created.partyChatId;
    const profile = { nickname: "하늘" };
    await guest.call("POST", "/gen/user-party-chats", { partyChatId, profile });
    for (const member of [host, guest]) {
      const path = `/gen/party-chats/${partyChatId}/entered`;
      member.membershipId = (await member.call<{ userPartyChatId: string }>("GET", path)).userPartyChatId;
      await member.enter();
    }
    await use({ partyChatId, host, guest });
    // Runs when the test has ended, because use resolves only then.
    for (const context of contexts) await context.close();
  },
});

export { expect } from "@playwright/test";
