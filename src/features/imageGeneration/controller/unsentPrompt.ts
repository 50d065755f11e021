import { userStorage } from "@/services/storage/userStorage";

const KEY = "image-prompt";

/** What somebody has written and not sent yet: it is there again when they come back. */
export const unsentPrompt = {
  get: () => userStorage.getString(KEY) ?? "",
  set: (prompt: string) => userStorage.set(KEY, prompt),
};
