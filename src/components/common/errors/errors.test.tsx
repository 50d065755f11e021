/*
 * Tests how errors are classified and logged, and how the boundaries recover from them. The
 * recovery tests render a small screen that fetches from a test backend, make the request or the
 * rendering fail, and then press refresh or visit again. Texts of the error screen tell which kind
 * was recognised, and the nickname from the backend shows that the data has arrived.
 */
import { QueryClient, QueryClientProvider, useQuery } from "@tanstack/react-query";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { AxiosError, AxiosHeaders } from "axios";
import type { ComponentType, ReactNode } from "react";
import { ThemeProvider } from "@/components/common/design/theme/ThemeProvider";
import { NetworkError } from "@/services/http/errors";
import { throwWithoutData } from "@/services/query/errorOptions";
import { classifyError, serializeError } from "./classifyError";

/**
 * Each private part of the request and response contains the word "secret", so one search of the
 * log entry finds a leak from any of them.
 */
const config = {
  baseURL: "https://api.example",
  url: "/search?keyword=secret-word",
  method: "get",
  headers: new AxiosHeaders({ Authorization: "Bearer secret-token" }),
};
/**
 * Without a status the error has no response, as when a request got no answer.
 */
const failure = (status?: number, code?: string) =>
  new AxiosError(
    "failed",
    code,
    config,
    { config },
    status === undefined
      ? undefined
      : {
          config,
          status,
          statusText: "",
          headers: { "x-id": "secret-header" },
          data: { name: "secret-name" },
        },
  );
/**
 * The same failure wrapped in the app's own error class, which takes another branch when the
 * status is read.
 */
const answer = (status: number) => new NetworkError(failure(status));

// The 302 row covers the last line of classifyError: no status range matches, so the NetworkError
// counts as a connection problem. The 422 row shows that other client errors get the default kind.
test.each([
  ["a lost connection", failure(undefined, "ERR_NETWORK"), "NETWORK_ERROR"],
  ["a time-out", failure(undefined, "ECONNABORTED"), "NETWORK_ERROR"],
  ["a request that could not be made", failure(undefined, "ERR_BAD_OPTION"), "DEFAULT_ERROR"],
  ["a raw 404", failure(404), "SERVER_ERROR_404"],
  ["a 503", answer(503), "SERVER_ERROR_500"],
  ["a 422", answer(422), "DEFAULT_ERROR"],
  ["a 302", answer(302), "NETWORK_ERROR"],
  ["a message with a status", new Error("Failed with Status Code 500"), "SERVER_ERROR_500"],
  ["a mistake in the code", new Error("undefined is not a function"), "DEFAULT_ERROR"],
])("%s", (_name, error, kind) => {
  expect(classifyError(error)).toBe(kind);
});

test("a serialised error contains no tokens and no user text", () => {
  const record = serializeError(failure(500, "ERR_BAD_RESPONSE"));
  expect(record).toMatchObject({
    code: "ERR_BAD_RESPONSE",
    config: { url: "/search" },
    response: { status: 500 },
  });
  // Covers the wrapped error too, which isn't logged through the Axios branch but by its plain
  // fields.
  expect(JSON.stringify([record, serializeError(answer(500))])).not.toContain("secret");
});

describe("a screen whose data fails to load", () => {
  let backend: TestBackend;
  // Filled in beforeAll, which runs after the test.each tables are built. The tables therefore
  // hold an index instead of the component.
  let boundaries: ComponentType<{ children: ReactNode }>[];
  beforeAll(async () => {
    backend = await startBackend();
    boundaries = [
      (await import("./NetworkErrorBoundary")).NetworkErrorBoundary,
      (await import("./NetworkErrorBoundary")).AppErrorBoundary,
    ];
  });
  afterAll(() => backend.stop());

  function Screen() {
    const { data } = useQuery({
      queryKey: ["profile"],
      queryFn: async () => {
        const reply = await fetch(`${backend.url}/api/tavio/profiles/jiu`);
        // The status is only in the message, so classifyError has to find it there: 503 leads to
        // the text for server errors.
        if (!reply.ok) throw new Error(`Request failed with status code ${reply.status}`);
        return (await reply.json()).data as { nickname: string };
      },
      retry: 0,
      throwOnError: throwWithoutData,
    });
    return <p>{data?.nickname}</p>;
  }

  test.each([
    ["screen", 0],
    ["root", 1],
  ])("recovers on a press after the network has returned (%s boundary)", async (_name, index) => {
    const Boundary = boundaries[index] as ComponentType<{ children: ReactNode }>;
    // Offline from the start, though requests to the backend still work. Only the connection check
    // holds the refresh back.
    const onLine = jest.spyOn(navigator, "onLine", "get").mockReturnValue(false);
    await backend.operate({ faults: [{ path: "/profiles", status: 503 }] });
    render(
      <ThemeProvider>
        <QueryClientProvider client={new QueryClient()}>
          <Boundary>
            <Screen />
          </Boundary>
        </QueryClientProvider>
      </ThemeProvider>,
    );
    expect(await screen.findByText("요청하신 내용을 처리할 수 없습니다")).toBeTruthy();
    // Neither boundary offers a way back here: the root one never passes a handler, and the
    // screen's one does so only when navigation can go back.
    expect(screen.queryByRole("button", { name: "이전 페이지" })).toBeNull();

    // The backend is well again but the connection still counts as lost, so the first press must
    // change nothing. Only the second one, after the connection is back, loads the data.
    await backend.operate({ faults: [] });
    await userEvent.click(screen.getByRole("button", { name: "새로고침" }));
    expect(screen.getByText("요청하신 내용을 처리할 수 없습니다")).toBeTruthy();
    onLine.mockReturnValue(true);
    await userEvent.click(screen.getByRole("button", { name: "새로고침" }));
    expect(await screen.findByText("지우개가루")).toBeTruthy();
  });

  test("a failed query is fetched again on the next visit", async () => {
    const Boundary = boundaries[0] as ComponentType<{ children: ReactNode }>;
    // Shared by both visits, so the failed query is still in the cache when the second one starts.
    const client = new QueryClient();
    const visit = () =>
      render(
        <ThemeProvider>
          <QueryClientProvider client={client}>
            <Boundary>
              <Screen />
            </Boundary>
          </QueryClientProvider>
        </ThemeProvider>,
      );
    // Only the first request fails. The second visit succeeds if it really sends a new one.
    await backend.operate({ faults: [{ path: "/profiles", status: 503, times: 1 }] });
    const { unmount } = visit();
    expect(await screen.findByText("요청하신 내용을 처리할 수 없습니다")).toBeTruthy();
    // Unmounting leaves the query without observers, which is a condition for its removal when the
    // boundary mounts again.
    unmount();
    visit();
    expect(await screen.findByText("지우개가루")).toBeTruthy();
  });

  test.each([0, 1])("data that fails to render is fetched again (%p)", async (index) => {
    // React logs errors caught by a boundary; this keeps them out of the test output.
    jest.spyOn(console, "error").mockImplementation(() => {});
    const Boundary = boundaries[index] as ComponentType<{ children: ReactNode }>;
    // Cached data never becomes stale, so it isn't fetched again on mounting. The nickname can
    // only appear if the refresh removed the cached entry.
    const client = new QueryClient({ defaultOptions: { queries: { staleTime: Number.POSITIVE_INFINITY } } });
    // React can't render an object as a child, so the screen throws while rendering. That gives
    // DEFAULT_ERROR, the kind for which refresh clears unobserved queries.
    client.setQueryData(["profile"], { nickname: { from: "an older version" } });
    render(
      <ThemeProvider>
        <QueryClientProvider client={client}>
          <Boundary>
            <Screen />
          </Boundary>
        </QueryClientProvider>
      </ThemeProvider>,
    );
    await userEvent.click(await screen.findByRole("button", { name: "새로고침" }));
    expect(await screen.findByText("지우개가루")).toBeTruthy();
  });
});
