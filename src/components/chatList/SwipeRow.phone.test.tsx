import { Text } from "react-native";
import { GestureDetector, type GestureType } from "react-native-gesture-handler";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { CustomRefreshFlatList } from "@/components/common/lists/CustomRefreshFlatList";
import { SwipeRow } from "./SwipeRow";

const actions = [{ id: "pin", label: "고정", icon: () => null, color: "primary", onPress() {} }] as never;
const SLOP = 8;

/** Simulates the gesture handler: a gesture starts, fails or waits by the distance of the touch. */
function judge({ config }: GestureType, x: number, y: number) {
  const limits = config as Record<string, number | undefined>;
  const isPast = (name: string) =>
    (["X", "Y"] as const).some((axis) => {
      const way = axis === "X" ? x : y;
      const { [`${name}${axis}Start`]: start = -Infinity, [`${name}${axis}End`]: end = Infinity } = limits;
      return way < start || way > end;
    });
  if (isPast("failOffset")) return "gives up";
  const hasLimits = Object.keys(limits).some((name) => name.includes("Offset"));
  return isPast("activeOffset") || (!hasLimits && Math.hypot(x, y) > SLOP) ? "begins" : "waits";
}

test.each([
  ["to the left", "row", -1, 0.1],
  ["to the right", "row", 1, -0.1],
  ["down", "list", 0.1, 1],
])("swiping %s moves the %s", async (_way, winner, x, y) => {
  let app: ReactTestRenderer | undefined;
  await act(async () => {
    app = create(
      <CustomRefreshFlatList
        data={["room"]}
        refreshControl={{ refreshing: false, onRefresh() {} }}
        renderItem={() => (
          <SwipeRow label="room" left={actions} right={actions}>
            <Text>room</Text>
          </SwipeRow>
        )}
      />,
    );
  });
  const gestures = (app?.root.findAllByType(GestureDetector) ?? []).flatMap(({ props }) =>
    (props.gesture.toGestureArray() as GestureType[]).filter(
      (one) => one.handlerName === "PanGestureHandler",
    ),
  );
  const names = new Map(gestures.map((one) => [one, one.config.testId === "pull" ? "list" : "row"]));
  expect([...names.values()].sort()).toEqual(["list", "row"]);
  let begun: GestureType | undefined;
  const waiting = new Set(gestures);
  for (let way = 1; way < 100 && !begun; way++) {
    for (const one of waiting) {
      const verdict = judge(one, way * x, way * y);
      if (verdict === "gives up") waiting.delete(one);
      if (verdict === "begins") begun ??= one;
    }
  }
  expect(begun && names.get(begun)).toBe(winner);
  await act(async () => app?.unmount());
});
