import axios from "axios";
import { ENV } from "./env";

const client = axios.create({ baseURL: ENV.CHANNEL_TALK_URL, timeout: 10_000 });

/** Customer chat. `boot` returns the session of one member. */
export const channelTalk = {
  messengerUrl: `${ENV.CHANNEL_TALK_URL}/messenger`,
  boot: async (member: { memberId: string; pluginKey: string }): Promise<string> =>
    (await client.post<{ session: string }>("/boot", member)).data.session,
  updateUser: async (session: string, user: { language: string; profile: object }): Promise<void> => {
    await client.put("/user", user, { headers: { "x-session": session } });
  },
};
