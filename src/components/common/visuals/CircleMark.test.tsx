import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { CircleCheckbox } from "./CircleMark";

test("a disabled checkbox ignores presses and hides its mark", async () => {
  const onPress = jest.fn();
  const { container, rerender } = render(<CircleCheckbox checked onPress={onPress} />);
  expect(container.querySelector("svg")).not.toBeNull();
  await userEvent.click(screen.getByRole("checkbox", { checked: true }));
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(<CircleCheckbox checked disabled onPress={onPress} />);
  expect(container.querySelector("svg")).toBeNull();
  await userEvent.click(screen.getByRole("checkbox"), { pointerEventsCheck: 0 });
  expect(onPress).toHaveBeenCalledTimes(1);
});
