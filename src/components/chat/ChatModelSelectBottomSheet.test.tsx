/*
 * Checks the model row's text and the select around it. The first test renders a row alone and
 * compares its whole text, which fixes both the badges and their order. The second opens the real
 * sheet and clicks through its rows to see which ones report a choice.
 */
import { TestRoot } from "@testing/TestRoot";
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { useState } from "react";
import type { ChatModel } from "@/features/chat/records";
import { ChatModelBottomSheetItemContent, ChatModelSelectBottomSheet } from "./ChatModelSelectBottomSheet";

/**
 * Starts from a model that costs 10 and is neither blocked nor deleted; the given fields replace
 * these defaults.
 */
const createModel = (fields: Partial<ChatModel>) =>
  ({
    _id: "river",
    name: "여울",
    description: "균형이 좋아요",
    pebbitQuantity: 10,
    deletedAt: null,
    assets: { icon: { default: "", round: "" } },
    ...fields,
  }) as ChatModel;

/**
 * The discounted quantity is 7 unless the fields replace it, even with undefined.
 */
const event = (fields: object) => ({ pebbitEvent: { discountedPebbitQuantity: 7, ...fields } });

// Expected texts follow the drawing order: name, badges, old price, new price. A discounted
// quantity of 0 still counts as a discount, while undefined doesn't.
test.each<[string, Partial<ChatModel>, string]>([
  ["a price", {}, "여울10개"],
  ["a discount", event({}), "여울할인10개7개"],
  ["a discount to nothing", event({ discountedPebbitQuantity: 0 }), "여울할인10개0개"],
  ["an event without a price", event({ discountedPebbitQuantity: undefined }), "여울10개"],
  ["nothing to pay", { pebbitQuantity: 0, isBeta: true, isCreatorRecommended: true }, "여울Beta제작자 권장"],
])("shows what an answer costs: %s", (_name, fields, expected) => {
  const { container } = render(<ChatModelBottomSheetItemContent item={createModel(fields)} />);
  expect(container.textContent).toBe(`${expected}균형이 좋아요`);
});

test("hides deleted chat models and disables blocked ones", async () => {
  const choose = jest.fn();
  function Selector() {
    const [isOpen, setIsOpen] = useState(false);
    return (
      <ChatModelSelectBottomSheet
        availableModels={[
          createModel({ _id: "old", name: "새벽", deletedAt: "2026-12-01" }),
          createModel({}),
          createModel({ _id: "blocked", name: "혜성", isBlock: true }),
        ]}
        currentModelId="old"
        onPressModel={({ _id }) => choose(_id)}
        isModelSelectBottomSheetVisible={isOpen}
        setIsModelSelectBottomSheetVisible={setIsOpen}
      />
    );
  }
  // Turns off the pointer-events check, which would otherwise throw on an element styled to ignore
  // clicks.
  const user = userEvent.setup({ pointerEventsCheck: 0 });
  render(<Selector />, { wrapper: TestRoot });
  // The current model is the deleted one, so the trigger falls back to its placeholder, by which
  // it is found here.
  await user.click(screen.getByRole("button", { name: "대화 모드 선택" }));
  const rows = await screen.findAllByRole("menuitemradio");
  expect(rows).toHaveLength(2);
  // In reverse order the blocked row is clicked before a choice has been made, and the later click
  // on "river" is the only one reported.
  for (const row of rows.reverse()) await user.click(row);
  expect(choose.mock.calls).toEqual([["river"]]);
});
