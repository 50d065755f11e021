import { openAuthSessionAsync } from "expo-web-browser";
import { parseUrl } from "@/lib/urls";

const REDIRECT_URI = "zorlicharacter://google-account";

/** Opens the accounts above the app and gives the code of the chosen one. */
export async function chooseAccount(createUrl: (redirectUri: string) => string): Promise<string | undefined> {
  const result = await openAuthSessionAsync(createUrl(REDIRECT_URI), REDIRECT_URI);
  if (result.type !== "success") return undefined;
  return parseUrl(result.url)?.searchParams.get("code") ?? undefined;
}
