import { useEffect, useEffectEvent } from "react";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";
import { useChatFolders } from "@/features/chatFolders/queries";
import type { ChatFolder } from "@/features/chatFolders/records";
import { MoveTargets } from "./move/MoveTargets";
import { FolderSheet } from "./sheets/FolderSheet";
import { useLastPresent } from "./sheets/useLastPresent";

export type MoveChatsSheetOptions = {
  /** Those that are known when the sheet opens; it loads the others itself. */
  folders: ChatFolder[];
  /** Where the chats are now; they can leave it for the plain list, too. */
  excludeFolderId?: string;
  analytics?: { chatCount: number; folderId: string; isInFolder: boolean };
  /** Null stands for the plain list. */
  onConfirm: (targetFolderId: string | null) => void;
};

type Props = { visible: boolean; options: MoveChatsSheetOptions | null; onDismiss: () => void };

const HEIGHT_SHARE = 0.8;

/** Asks where chats shall go. The caller moves them. */
export function MoveChatsSheet({ visible, options, onDismiss }: Props) {
  const { height } = useWindowFrame();
  const shown = useLastPresent(options);
  const list = useChatFolders({ enabled: visible });
  const { hasNextPage, fetchNextPage } = list;
  useEffect(() => {
    if (visible && hasNextPage) fetchNextPage();
  }, [visible, hasNextPage, fetchNextPage]);

  const analytics = options?.analytics;
  const logOpening = useEffectEvent(() => {
    if (analytics) ChatFolderAnalytics.logImpFolderChatMoveModal(analytics);
  });
  useEffect(() => {
    if (visible) logOpening();
  }, [visible]);

  const logAnswer = (answer: { btnType: "move" | "cancel"; targetFolderId?: string | null }) => {
    if (analytics) ChatFolderAnalytics.logClickFolderChatMoveModalBtn({ ...analytics, ...answer });
  };
  return (
    <FolderSheet
      visible={visible}
      label="보관함 이동"
      maxDynamicContentSize={height * HEIGHT_SHARE}
      onDismiss={onDismiss}
    >
      {shown && (
        <MoveTargets
          folders={(list.folders.length ? list.folders : shown.folders).filter(
            ({ _id }) => _id !== shown.excludeFolderId,
          )}
          isInFolder={shown.excludeFolderId !== undefined}
          failure={list.failure}
          onRetry={list.retry}
          onCancel={() => {
            logAnswer({ btnType: "cancel" });
            onDismiss();
          }}
          onConfirm={(targetFolderId) => {
            logAnswer({ btnType: "move", targetFolderId });
            onDismiss();
            shown.onConfirm(targetFolderId);
          }}
        />
      )}
    </FolderSheet>
  );
}
