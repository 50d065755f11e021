/*
 * State and rules of the shortcut form, for creating without an id and editing with one. Typed
 * text lives in local state, while the comparison base is computed anew from initialData on each
 * render, so a refetch moves the base but keeps the text. Submitting may first ask about
 * publishing, then runs the matching mutation. Field errors from the server come back through a
 * callback into the same hook.
 */
import { isEqual } from "es-toolkit/predicate/isEqual";
import { useState } from "react";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { useShortcutHubPublicConfirmStore } from "@/features/shortcuts/preferences";
import type { ShortcutCommand } from "@/features/shortcuts/records";
import {
  type ShortcutField,
  type ShortcutFieldError,
  useCreateShortcutCommand,
  useUpdateShortcutCommand,
} from "./useSaveShortcut";

export type ShortcutFormOptions = {
  id?: string;
  initialData?: Pick<ShortcutCommand, "name" | "description" | "prompt" | "isPublic" | "adminBlockedAt">;
  source?: string;
};

/**
 * Narrows the data to the four editable values, so that adminBlockedAt takes no part in the
 * comparison. Without data it gives the empty form.
 */
const getFields = ({
  name = "",
  description = "",
  prompt = "",
  isPublic = false,
}: Partial<ShortcutCommand> = {}) => ({ name, description, prompt, isPublic });

/**
 * Resolves to true at once if the question was shown before. Otherwise just the primary button
 * gives true.
 */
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
  const initial = getFields(initialData);
  // useState takes this value on the first render and ignores later ones, which protects typed
  // text from a refetch.
  const [fields, setFields] = useState(initial);
  // While blocked, the stored flag stands in for the local one, so the checkbox can neither mark
  // the form as changed nor alter what is sent.
  const isPublic = isHubPublicBlocked ? initial.isPublic : fields.isPublic;
  const isChanged = !isEqual({ ...fields, isPublic }, initial);

  const isSubmitting = creation.isPending || update.isPending;
  const isFilled = Boolean(fields.name && fields.description && fields.prompt);
  // Creating needs three filled texts; editing also needs a difference from the stored shortcut.
  const isSubmitEnabled = !isSubmitting && isFilled && (!isEditMode || isChanged);

  const createSetter = (field: ShortcutField) => (text: string) => {
    setFields((before) => ({ ...before, [field]: text }));
    // Typing clears the error of this field and leaves those of the others.
    setFieldErrors((errors) => errors.filter((error) => error.field !== field));
  };
  const getError = (field: ShortcutField) =>
    fieldErrors.find((error) => error.field === field)?.message ?? null;

  return {
    ...fields,
    isPublic: !isHubPublicBlocked && isPublic,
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
    setIsPublic: (value: boolean) => setFields((before) => ({ ...before, isPublic: value })),
    async submit(leave: () => void) {
      if (!isSubmitEnabled) return;
      // A declined dialog ends here, with the form still open and its text intact.
      if (isPublic && !isHubPublicBlocked && !(await confirmPublishing())) return;
      // For a blocked shortcut stored as public, this sends true although the form displays false.
      const payload = { ...fields, isPublic };
      // Callbacks of `mutate` don't run after unmounting, so `leave` can't close another screen.
      if (id) update.mutate({ id, ...payload }, { onSuccess: leave });
      else creation.mutate(payload, { onSuccess: leave });
    },
  };
}
