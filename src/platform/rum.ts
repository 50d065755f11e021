import { postToService } from "./postToService";

type RumUser = { id: string; email?: string; name?: string };

let user: RumUser | undefined;

/** Real-user monitoring: which views were open and what failed in them. */
export const rum = {
  setUser(next: RumUser) {
    user = next;
  },
  clearUser() {
    user = undefined;
  },
  startView: (name: string) => postToService("rum/view", { name, userId: user?.id }),
};
