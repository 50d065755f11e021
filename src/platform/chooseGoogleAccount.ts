import { openAuthSessionAsync } from "expo-web-browser";
import { parseUrl } from "@/lib/urls";

const REDIRECT_URI = "zorlicharacter://google-account";

/** Returns the selected account's code. */
export async function chooseGoogleAccount(
  createUrl: (redirectUri: string) => string,
): Promise<string | undefined> {
  const result = await openAuthSessionAsync(createUrl(REDIRECT_URI), REDIRECT_URI);
  if (result.type !== "success") return undefined;
  return parseUrl(result.url)?.searchParams.get("code") ?? undefined;
}
