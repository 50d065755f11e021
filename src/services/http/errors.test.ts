/*
 * Pins down the error helpers on plain objects, without any HTTP call, and the encoding rules of
 * the URL builders.
 */
import { apiPath, stringifyQueryParams } from "./apiPath";
import { getErrorUserMessage, isApiError, isSensitiveContentError } from "./errors";

// The presence of the statusCode key decides, not its value: undefined is what a request without a
// response carries.
test.each([
  [{ metadata: { statusCode: undefined } }, true],
  [{ metadata: {} }, false],
  [{ metadata: null }, false],
  [{}, false],
  [null, false],
  ["text", false],
])("isApiError(%j) is %p", (value, expected) => {
  expect(isApiError(value)).toBe(expected);
});

test("the user message takes precedence over the server's message", () => {
  const metadata = { statusCode: 500, response: { message: "server", statusCode: 400 } };
  expect(getErrorUserMessage({ userMessage: "user", metadata })).toBe("user");
  // An empty userMessage counts as missing, so the body's message is used.
  expect(getErrorUserMessage({ userMessage: "", metadata })).toBe("server");
  // The HTTP status is 500 here; the 400 in the body is enough.
  expect(isSensitiveContentError({ metadata })).toBe(true);
  expect(isSensitiveContentError({ metadata: { statusCode: 404 } })).toBe(false);
});

test("an id is encoded as one path segment", () => {
  expect(apiPath`/v3/chats/${"a/b?c#d"}/messages/${7}`).toBe("/v3/chats/a%2Fb%3Fc%23d/messages/7");
  for (const id of ["", ".", ".."]) expect(() => apiPath`/chats/${id}/x`).toThrow("Not an id");
});

test("undefined parameters are left out of a query", () => {
  expect(stringifyQueryParams("/alarm", { cursor: undefined, limit: 20, type: ["a", "b"] })).toBe(
    "/alarm?limit=20&type=a&type=b",
  );
  // null is dropped like undefined, and an empty query adds no question mark.
  expect(stringifyQueryParams("/alarm", { cursor: null })).toBe("/alarm");
});
