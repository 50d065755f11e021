/*
 * Opens a backend session for a test user with two requests: the operator's API issues an id
 * token, which the session endpoint exchanges for a token pair. An error status throws with the
 * address and the status.
 */
import type { TokenPair } from "@/features/session/records";

async function post<Answer>(address: string, body: object): Promise<Answer> {
  const headers = { "Content-Type": "application/json" };
  const answer = await fetch(address, { method: "POST", headers, body: JSON.stringify(body) });
  if (!answer.ok) throw new Error(`${address} answered ${answer.status}`);
  return answer.json() as Promise<Answer>;
}

/** Signs a user in with an id token from the operator's API. */
export async function openSession(backendUrl: string, userId = "user-jiu"): Promise<TokenPair> {
  const idToken = await post<{ idToken: string }>(`${backendUrl}/operator/sign-in-keys`, { userId });
  // idToken is the whole answer, an object with the field idToken, and so already has the shape of
  // the body to send.
  return post(`${backendUrl}/api/auth/v2/session`, idToken);
}
