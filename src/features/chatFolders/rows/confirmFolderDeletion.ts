import { showDialog } from "@/components/common/design/dialog/showDialog";

/** Whether folders shall go; their chats stay. */
export async function confirmFolderDeletion(): Promise<boolean> {
  const answer = await showDialog({
    title: "보관함을 삭제할까요?",
    description: "채팅 목록은 미분류로 이동돼요",
    primaryLabel: "확인",
    secondaryLabel: "취소",
  });
  return answer === "primary";
}
