/*
 * Catalogue stories that show the update sheet inside a real bottom sheet, opened by a button,
 * rather than inline. A story hands mock data to Trigger, which picks a body and passes it to
 * show. That body takes hide from the same provider, which the decorator puts around the story, so
 * the stories fail to open or close anything without it. Applying is simulated by a timed wait.
 */
import { useState } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { Button } from "@/components/common/design/Button";
import { useVelvikBottomSheet, VelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";
import { wait } from "@/lib/async";
import {
  MOCK_CHAT_APPLIED_LATEST,
  MOCK_CHAT_ROOM_EVENT_PARAMS,
  MOCK_CHAT_UPDATE_INFO_OPTIONAL,
  MOCK_CHAT_UPDATE_INFO_OPTIONAL_WITHOUT_NOTE,
  MOCK_CONTENT_DETAIL_EVENT_PARAMS,
  MOCK_CONTENT_UPDATE_INFO,
} from "./mockUpdates";
import {
  buildSheetModalProps,
  type ShownUpdate,
  UpdateInfoBottomSheetBody,
  UpdateInfoBottomSheetReadOnly,
} from "./UpdateInfoBottomSheet";

export default {
  title: "SnapshotUpdate/UpdateInfoBottomSheet",
  component: UpdateInfoBottomSheetBody,
  decorators: [
    (Story) => (
      <VelvikBottomSheet.Provider>
        <Story />
      </VelvikBottomSheet.Provider>
    ),
  ],
} satisfies Meta<typeof UpdateInfoBottomSheetBody>;

type Props = { updateInfo: ShownUpdate; eventParams: object };

/**
 * How long the simulated apply keeps the button loading before the sheet hides.
 */
const APPLYING_MS = 1500;

/** Open sheets don't update with their trigger, so the state is kept here. */
function ApplyBody(props: Props) {
  const { hide } = useVelvikBottomSheet();
  const [isApplying, setApplying] = useState(false);
  // isApplying isn't set back to false, so the buttons stay disabled from the press until the
  // sheet is gone.
  async function apply() {
    setApplying(true);
    await wait(APPLYING_MS);
    hide();
  }
  return (
    <UpdateInfoBottomSheetBody
      {...props}
      mode="apply"
      isApplying={isApplying}
      onApply={() => void apply()}
      onClose={hide}
    />
  );
}

function ReadOnlyBody(props: Props) {
  const { hide } = useVelvikBottomSheet();
  return <UpdateInfoBottomSheetReadOnly {...props} onClose={hide} />;
}

/**
 * isReadOnly is taken out first, so the remaining props fit either body.
 */
function Trigger({ isReadOnly, ...props }: Props & { isReadOnly?: boolean }) {
  const { show } = useVelvikBottomSheet();
  const Body = isReadOnly ? ReadOnlyBody : ApplyBody;
  return (
    <Button
      label="바텀시트 열기"
      onPress={() => show({ Component: <Body {...props} />, bottomSheetModalProps: buildSheetModalProps() })}
    />
  );
}

type Story = StoryObj<typeof UpdateInfoBottomSheetBody>;

/**
 * The outer call fixes the data; the function it returns is what the story renders with.
 */
const renderTrigger = (updateInfo: ShownUpdate) => () => (
  <Trigger updateInfo={updateInfo} eventParams={MOCK_CHAT_ROOM_EVENT_PARAMS} />
);

export const StateAOptionalWithNote: Story = {
  name: "상태 A — 업데이트 있음 (노트 있음)",
  render: renderTrigger(MOCK_CHAT_UPDATE_INFO_OPTIONAL),
};
export const StateAOptionalWithoutNote: Story = {
  name: "상태 A — 업데이트 있음 (노트 없음)",
  render: renderTrigger(MOCK_CHAT_UPDATE_INFO_OPTIONAL_WITHOUT_NOTE),
};
/**
 * Both versions are 2 in this mock, so the check 2 < 2 fails and the body leaves out the apply
 * button even in apply mode.
 */
export const StateBLatest: Story = {
  name: "상태 B — 최신 상태 (완료 disabled)",
  render: renderTrigger(MOCK_CHAT_APPLIED_LATEST),
};
export const ReadOnlyFromContentDetail: Story = {
  name: "읽기 전용 — 작품 상세 진입 (CTA 없음)",
  render: () => (
    <Trigger
      isReadOnly
      updateInfo={MOCK_CONTENT_UPDATE_INFO}
      eventParams={MOCK_CONTENT_DETAIL_EVENT_PARAMS}
    />
  ),
};
