/*
 * Tests the basic design components and theme hooks, mostly by computed styles, with and without a
 * theme provider. The cases pin down precedence, such as a caller's style over token props, and
 * the identity of what hooks return.
 */
import { render, renderHook, screen } from "@testing-library/react";
import type { ReactNode } from "react";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useColors } from "./hooks/useColors";
import { useSpacingStyle } from "./hooks/useSpacingStyle";
import { HStack } from "./stacks/HStack";
import { VStack } from "./stacks/VStack";
import { Typo } from "./Typo";
import { useTheme } from "./theme/ThemeContext";
import { ThemeProvider } from "./theme/ThemeProvider";
import { View } from "./View";

/**
 * Picks just the properties named in `expected`, so the rest of an element's style is free to
 * change.
 */
function expectStyle(id: string, expected: Record<string, string>) {
  const style = getComputedStyle(screen.getByTestId(id));
  const actual = Object.keys(expected).map((name) => [name, style[name as "color"]]);
  expect(Object.fromEntries(actual)).toEqual(expected);
}
const inDark = ({ children }: { children: ReactNode }) => (
  <ThemeProvider mode="dark">{children}</ThemeProvider>
);

test("text styles: theme, then `isDark`, then the caller's style", () => {
  render(
    <>
      <Typo testID="plain">글</Typo>
      <Typo testID="dark" isDark>
        글
      </Typo>
      <Typo testID="own" style={{ color: "red" }} fontFamily="omyu_pretty" weight="bold" size="md">
        글
      </Typo>
    </>,
  );
  expectStyle("plain", { color: "rgb(26, 25, 24)" });
  expectStyle("plain", { lineHeight: "25.6px" });
  // `isDark` gives the dark colour although no provider is mounted.
  expectStyle("dark", { color: "rgb(250, 250, 250)" });
  expectStyle("own", { color: "rgb(255, 0, 0)", fontFamily: "omyu_pretty", lineHeight: "22.5px" });
});

test("a view applies token props", () => {
  render(
    <>
      <View
        testID="a"
        row
        justify="between"
        bg="card"
        borderColor="brand"
        p="spacing-4"
        rounded="rounded-md"
      />
      <View testID="b" bg="card" style={{ backgroundColor: "red", padding: 10 }} p="spacing-4" />
    </>,
    { wrapper: inDark },
  );
  // Naming a border colour is enough to get a border 1 px wide.
  expectStyle("a", {
    flexDirection: "row",
    justifyContent: "space-between",
    backgroundColor: "rgb(23, 23, 23)",
    borderTopWidth: "1px",
    paddingTop: "16px",
    borderTopLeftRadius: "8px",
  });
  // The inline padding of 10 beats the 16 of "spacing-4".
  expectStyle("b", { backgroundColor: "rgb(255, 0, 0)", paddingTop: "10px" });
});

test("stacks accept shorthands, style keys and native view props", () => {
  render(
    <>
      <VStack testID="v" mt="spacing-2.5" borderColor="border" pl={4} width="50%" aria-label="목록" />
      <HStack testID="h" style={{ flexDirection: "column" }} borderWidth={3} />
    </>,
  );
  expectStyle("v", {
    marginTop: "10px",
    borderTopWidth: "1px",
    paddingLeft: "4px",
    width: "50%",
  });
  expect(screen.getByLabelText("목록")).toBe(screen.getByTestId("v"));
  // The style overrides the stack's own direction, and a border width without a colour draws no
  // border.
  expectStyle("h", { flexDirection: "column", borderTopWidth: "0px" });
});

test("an icon gets its colour and size from tokens", () => {
  // Prints the props it receives, so the test can read what the icon passes to its child.
  const Drawing = (props: object) => <i>{JSON.stringify(props)}</i>;
  render(
    <ThemedIcon color="lineGray3" width={24}>
      <Drawing />
    </ThemedIcon>,
    { wrapper: inDark },
  );
  // The height follows from the width, as no height was given.
  expect(JSON.parse(screen.getByText(/color/).textContent ?? "")).toEqual({
    color: "#525252",
    width: 24,
    height: 24,
  });
});

test("theme hooks return stable objects and work without a provider", () => {
  // The spacing object is a new literal on each render, so the result can keep its identity only
  // if the hook goes by its contents.
  const { result, rerender } = renderHook(() => [useColors(), useSpacingStyle({ m: "spacing-4", p: 0 })]);
  const before = result.current;
  rerender();
  expect(result.current[0]).toBe(before[0]);
  expect(result.current[1]).toBe(before[1]);
  expect(result.current[1]).toEqual({ margin: 16, padding: 0 });
  // React logs errors thrown during render; this keeps the expected one out of the test output.
  jest.spyOn(console, "error").mockImplementation(() => {});
  expect(() => renderHook(useTheme)).toThrow("useTheme must be used within a ThemeProvider");
});
