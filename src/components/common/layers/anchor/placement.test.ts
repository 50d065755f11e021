import { type Align, placeBeside, placePanel, type Side } from "./placement";

const frame = { width: 390, height: 844 };
const insets = { top: 16, right: 16, bottom: 16, left: 16 };
const menu = { width: 140, height: 80 };

type Case = [
  situation: string,
  side: Side,
  align: Align,
  anchor: [x: number, y: number],
  expected: [left: number, top: number],
  more?: { alignOffset?: number; alignEndOnOverflow?: boolean; size?: { width: number; height: number } },
];

test.each<Case>([
  ["with space at the right", "right", "start", [100, 300], [132, 300]],
  ["below, ends aligned", "bottom", "end", [300, 100], [188, 132]],
  ["below, centred", "bottom", "center", [200, 100], [144, 132]],
  ["at the lower edge it flips up", "bottom", "end", [300, 780], [188, 696]],
  ["at the upper edge it flips down", "top", "start", [100, 40], [100, 72]],
  ["at the right edge it flips left", "right", "start", [340, 300], [196, 300]],
  ["at the left edge it flips right", "left", "start", [20, 300], [52, 300]],
  [
    "without space on either side it is moved into the window",
    "right",
    "start",
    [60, 300],
    [24, 300],
    { size: { width: 350, height: 80 } },
  ],
  [
    "an offset along the side stays across after a flip",
    "bottom",
    "end",
    [300, 780],
    [198, 696],
    { alignOffset: 10 },
  ],
  ["beside, it crosses the lower edge and is pushed up", "right", "start", [100, 790], [132, 748]],
  [
    "beside, it ends level with its anchor",
    "right",
    "start",
    [100, 790],
    [132, 738],
    { alignEndOnOverflow: true },
  ],
  [
    "wider than the window it ends at the right inset",
    "bottom",
    "start",
    [100, 100],
    [-26, 132],
    { size: { width: 400, height: 80 } },
  ],
])("menu placement: %s", (_situation, side, align, [x, y], [left, top], more = {}) => {
  const { size = menu, alignOffset = 0, alignEndOnOverflow } = more;
  const anchor = { x, y, width: 28, height: 28 };
  const options = { side, align, sideOffset: 4, alignOffset, insets, alignEndOnOverflow };
  expect(placeBeside(anchor, size, frame, options)).toEqual({ left, top });
});

const field = (y: number, x = 20) => ({ x, y, width: 200, height: 40 });
const panel = { width: 200, height: 280 };

test.each([
  ["under its field", field(100), { left: 20, top: 148, maxHeight: 680 }],
  ["under it while it just fits", field(500), { left: 20, top: 548, maxHeight: 280 }],
  ["above it where that no longer fits", field(501), { left: 20, bottom: 347, maxHeight: 481 }],
  ["inside the right edge", field(100, 300), { left: 174, top: 148, maxHeight: 680 }],
  ["in the middle without a field", undefined, { left: 95, top: 282, maxHeight: 812 }],
])("panel placement: %s", (_situation, anchor, expected) => {
  expect(placePanel(anchor, panel, frame)).toEqual(expected);
});

test("in a low window a panel opens on the side with more space and is limited to it", () => {
  const low = { width: 390, height: 400 };
  expect(placePanel(field(100), panel, low)).toEqual({ left: 20, top: 148, maxHeight: 236 });
  expect(placePanel(field(250), panel, low, { topInset: 40 })).toEqual({
    left: 20,
    bottom: 154,
    maxHeight: 206,
  });
  expect(placePanel(field(100), { width: 120, height: 90 }, low, { align: "end" }).left).toBe(100);
});
