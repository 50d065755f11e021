/*
 * Opens the iOS picker, turns it and confirms, and expects `onChange` only after the last step.
 * Other platforms skip the test, since the confirm button is part of the iOS modal.
 */
import { Platform } from "react-native";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { DatePicker } from "./DatePicker";

// A plain string as the component renders an element whose `onValueChange` the test can call.
jest.mock("@react-native-community/datetimepicker", () => ({
  __esModule: true,
  default: "NativePicker",
  DateTimePickerAndroid: { open() {} },
}));

(Platform.OS === "ios" ? test : test.skip)("the date changes after the confirmation", async () => {
  const onChange = jest.fn();
  let app: ReactTestRenderer | undefined;
  await act(async () => {
    app = create(<DatePicker label="생일 선택" value="" onChange={onChange} />);
  });
  const press = (props: object) => act(async () => app?.root.findAllByProps(props)[0]?.props.onPress());
  await press({ accessibilityLabel: "생일 선택, 날짜 선택" });
  await act(async () =>
    app?.root.findByProps({ mode: "date" }).props.onValueChange({}, new Date(2001, 0, 9)),
  );
  expect(onChange).not.toHaveBeenCalled();
  await press({ title: "확인" });
  expect(onChange).toHaveBeenCalledWith("2001-01-09");
  await act(async () => app?.unmount());
});
