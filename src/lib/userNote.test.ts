/*
 * Checks that a payload may be an object or JSON text and that each unusable field falls back
 * separately.
 */
import { readUsernotePayload } from "./userNote";

// Zero is a valid price, but -1 and "long" give the defaults.
test.each([
  [{ pebbitQuantity: 3, maxLength: 3000, isBeta: true }, [3, 3000, true]],
  ['{"pebbitQuantity":0}', [0, 2000, false]],
  ["{oops", [10, 2000, false]],
  [{ pebbitQuantity: -1, maxLength: "long" }, [10, 2000, false]],
  [undefined, [10, 2000, false]],
])("payload %j is read as %j", (payload, expected) => {
  const { pebbitQuantity, maxLength, isBeta } = readUsernotePayload(payload);
  expect([pebbitQuantity, maxLength, isBeta]).toEqual(expected);
});
