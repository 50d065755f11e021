/*
 * Draws markdown through the default `Markdown` component and checks the resulting roles, texts
 * and styles, with a test backend that runs for the whole file.
 */
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { render, screen } from "@testing-library/react";
import Markdown from "./Markdown";

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

const draw = (value: string) =>
  render(
    <QueryClientProvider client={new QueryClient()}>
      <Markdown value={value} />
    </QueryClientProvider>,
  );

test("renders nested emphasis, links, lists and tables", () => {
  // The empty `[](page)` has no nested tokens and renders as nothing, so one link remains. The
  // `~~` run lies inside `**`, so its style has to include the bold weight.
  draw("**굵게 ~~취소~~** [](page)[곳](https://a.b)\n\n3. 셋\n\n| 가 |\n|--|\n| 나 |");
  expect(getComputedStyle(screen.getByText("취소")).fontWeight).toBe("bold");
  expect(screen.getAllByRole("link").map(({ textContent }) => textContent)).toEqual(["곳"]);
  expect(screen.getByRole("listitem").textContent).toBe("3.셋");
  expect(screen.getByText("나")).toBeTruthy();
});

test("an SVG has its own size; a missing one renders nothing", async () => {
  draw(`![성](${backend.url}/cdn/stories/winter-duke/square.svg) ![없음](${backend.url}/nothing.svg)`);
  expect((await screen.findByLabelText("성")).getAttribute("viewBox")).toMatch(/^\d+ \d+ \d+ \d+$/);
  expect(screen.queryByLabelText("없음")).toBeNull();
});
