import type { TestBackend } from "../testing/startBackend";
import { expect } from "./test";

/** What the first reader does on another device, as requests to the content service. */
export async function callElsewhere(backend: TestBackend) {
  const { accessToken } = await backend.signIn();
  return async (method: string, path: string, body?: object) => {
    const answer = await fetch(`${backend.url}/api/tavio${path}`, {
      method,
      headers: {
        Authorization: `Bearer ${accessToken}`,
        ...(body && { "Content-Type": "application/json" }),
      },
      body: body && JSON.stringify(body),
    });
    const { data, ...refusal } = await answer.json();
    expect(answer.ok, JSON.stringify(refusal)).toBe(true);
    return data;
  };
}
