/*
 * Catalogue entry that shows the forced update dialog with mock data. The demo holds the
 * visibility itself: confirming hides the dialog, and the button behind it brings it back.
 */
import { useState } from "react";
import { View } from "react-native";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { Button } from "@/components/common/design/Button";
import { MOCK_CHAT_ROOM_EVENT_PARAMS, MOCK_CHAT_UPDATE_INFO_FORCE } from "./mockUpdates";
import { SnapshotForceUpdateDialog } from "./SnapshotForceUpdateDialog";

export default {
  title: "SnapshotUpdate/SnapshotForceUpdateDialog",
  component: SnapshotForceUpdateDialog,
} satisfies Meta<typeof SnapshotForceUpdateDialog>;

function Demo() {
  // Starts open, so the dialog is visible as soon as the story is.
  const [isVisible, setVisible] = useState(true);
  // The dialog's cover is positioned absolutely, so this fixed height gives it an area to fill.
  return (
    <View style={{ height: 480 }}>
      <Button label="다이얼로그 다시 열기" onPress={() => setVisible(true)} />
      <SnapshotForceUpdateDialog
        visible={isVisible}
        updateInfo={MOCK_CHAT_UPDATE_INFO_FORCE}
        eventParams={MOCK_CHAT_ROOM_EVENT_PARAMS}
        onConfirm={() => setVisible(false)}
      />
    </View>
  );
}

export const Default: StoryObj<typeof SnapshotForceUpdateDialog> = { render: () => <Demo /> };
