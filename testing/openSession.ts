import type { TokenPair } from "@/features/session/records";

async function post<Answer>(address: string, body: object): Promise<Answer> {
  const headers = { "Content-Type": "application/json" };
  const answer = await fetch(address, { method: "POST", headers, body: JSON.stringify(body) });
  if (!answer.ok) throw new Error(`${address} answered ${answer.status}`);
  return answer.json() as Promise<Answer>;
}

/** Opens a session as the sign-in pages do, with a proof from the operator. */
export async function openSession(backendUrl: string, userId = "user-jiu"): Promise<TokenPair> {
  const proof = await post<{ idToken: string }>(`${backendUrl}/operator/sign-in-keys`, { userId });
  return post(`${backendUrl}/api/auth/v2/session`, proof);
}
