import type { ReactNode } from "react";
import type { UpdateInfo } from "@/features/chat/records";
import { SnapshotForceUpdateDialog } from "./SnapshotForceUpdateDialog";

type Props = {
  updateInfo?: UpdateInfo;
  isApplying: boolean;
  onApply: (updateInfo: UpdateInfo) => void;
  /** Stands in for the room. */
  placeholder: ReactNode;
  event: object;
  children: ReactNode;
};

/** Lets nobody into a room whose work must be brought to its newest version first. */
export function SnapshotForceUpdateGate({
  updateInfo,
  isApplying,
  onApply,
  placeholder,
  event,
  children,
}: Props) {
  const isDue = updateInfo?.isForceRequired ?? false;
  return (
    <>
      {isDue || isApplying ? placeholder : children}
      {updateInfo && (
        <SnapshotForceUpdateDialog
          visible={isDue}
          isApplying={isApplying}
          updateInfo={updateInfo}
          onConfirm={() => onApply(updateInfo)}
          eventParams={{ ...event, entry_point: "chat_room", service_detail: "chat" }}
        />
      )}
    </>
  );
}
