import { StyleSheet } from "react-native";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { DatePicker } from "./DatePicker";

jest.mock("@react-native-community/datetimepicker", () => ({
  __esModule: true,
  default: "NativeField",
  DateTimePickerAndroid: { open() {} },
}));

test("until a day is chosen the field says so, and shows none", async () => {
  let app: ReactTestRenderer | undefined;
  await act(async () => {
    app = create(<DatePicker label="생일" value="" onChange={() => {}} />);
  });
  expect(JSON.stringify(app?.toJSON())).toContain(`["날짜 선택"]`);
  const nativeFields = app?.root.findAll(({ type }) => String(type) === "NativeField") ?? [];
  for (const { props } of nativeFields) expect(StyleSheet.flatten(props.style).opacity).toBeLessThan(0.1);
  await act(async () => app?.unmount());
});
