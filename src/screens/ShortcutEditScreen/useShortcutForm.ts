import { useState } from "react";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { useEdits } from "@/components/common/hooks/useEdits";
import { getShortcutCommand } from "@/features/shortcuts/api";
import type { ShortcutCommand } from "@/features/shortcuts/records";
import { useShortcutHubPublicConfirmStore } from "@/features/shortcuts/useShortcutHubPublicConfirmStore";
import type { ShortcutField, ShortcutFieldError } from "./extractShortcutFieldErrors";
import { useCreateShortcutCommand } from "./useCreateShortcutCommand";
import { useUpdateShortcutCommand } from "./useUpdateShortcutCommand";

export type ShortcutFormOptions = {
  id?: string;
  initialData?: Pick<ShortcutCommand, "name" | "description" | "prompt" | "isPublic" | "adminBlockedAt">;
  source?: string;
};

const getFields = ({
  name = "",
  description = "",
  prompt = "",
  isPublic = false,
}: Partial<ShortcutCommand> = {}) => ({ name, description, prompt, isPublic });

async function confirmPublishing(): Promise<boolean> {
  const { hasShown, markShown } = useShortcutHubPublicConfirmStore.getState();
  if (hasShown) return true;
  markShown();
  const answer = await showDialog({
    title: "허브에 공개하기 전에 확인해 주세요",
    description:
      "세이프 정책을 준수해야 하며, 정책을 벗어나면 제재 조치를 받을 수 있어요.\n\n공개 즉시 단축어 허브에 노출되며, 인기순 랭킹에 들면 다른 유저의 채팅창에서도 검색돼요.",
    primaryLabel: "공개하기",
    secondaryLabel: "취소",
  });
  return answer === "primary";
}

export function useShortcutForm({ id, initialData, source }: ShortcutFormOptions) {
  const [fieldErrors, setFieldErrors] = useState<ShortcutFieldError[]>([]);
  const options = { onServerFieldErrors: setFieldErrors, source };
  const creation = useCreateShortcutCommand(options);
  const update = useUpdateShortcutCommand(options);

  const isEditMode = Boolean(id);
  const isHubPublicBlocked = Boolean(initialData?.adminBlockedAt);
  const { fields, isChanged, isChecking, edit, settle } = useEdits({
    saved: getFields(initialData),
    ...(id && { read: async () => getFields(await getShortcutCommand({ id })) }),
  });

  const isSubmitting = isChecking || creation.isPending || update.isPending;
  const isFilled = Boolean(fields.name && fields.description && fields.prompt);
  const isSubmitEnabled = !isSubmitting && isFilled && (!isEditMode || isChanged);

  const createSetter = (field: ShortcutField) => (text: string) => {
    edit({ [field]: text });
    setFieldErrors((errors) => errors.filter((error) => error.field !== field));
  };
  const getError = (field: ShortcutField) =>
    fieldErrors.find((error) => error.field === field)?.message ?? null;

  return {
    ...fields,
    isPublic: !isHubPublicBlocked && fields.isPublic,
    ctaLabel: isEditMode ? "저장" : "추가",
    nameError: getError("name"),
    descriptionError: getError("description"),
    promptError: getError("prompt"),
    isChanged,
    isEditMode,
    isHubPublicBlocked,
    isSubmitEnabled,
    isSubmitting,
    setName: createSetter("name"),
    setDescription: createSetter("description"),
    setPrompt: createSetter("prompt"),
    setIsPublic: (value: boolean) => !isHubPublicBlocked && edit({ isPublic: value }),
    async submit(leave: () => void) {
      if (!isSubmitEnabled) return;
      if (fields.isPublic && !isHubPublicBlocked && !(await confirmPublishing())) return;
      const settled = await settle();
      if (!settled) return;
      // Said with the single call, it falls away when the reader has left meanwhile.
      if (id) update.mutate({ id, ...settled.fields }, { onSuccess: leave });
      else creation.mutate(settled.fields, { onSuccess: leave });
    },
  };
}
