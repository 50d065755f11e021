/*
 * Collects a written explanation and optional photos, and sends them as a release request. The
 * text is held here, while the photos come from the caller's upload hook and the request goes out
 * through the caller's send. A mutation drives the rest: success shows a toast and leaves the
 * screen, failure shows the error and keeps the input, and both refresh the given queries.
 */
import { type QueryKey, useMutation, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { Typo } from "@/components/common/design/Typo";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import type { useUploadImages } from "@/components/reports/ReportImagePicker";
import { WrittenForm } from "@/components/reports/WrittenForm";
import type { ReleaseRequest } from "@/features/myContent/records";
import { getSanctionTexts } from "@/features/myContent/sanctions";
import { confirmDiscard } from "./confirmDiscard";

type Props = {
  moderationStatus?: string;
  photos: ReturnType<typeof useUploadImages>;
  /**
   * Must reject on failure, since that is what keeps the form open. With no photos, the request
   * has no images field at all rather than an empty array.
   */
  send: (request: ReleaseRequest) => Promise<unknown>;
  /** Refetched after success and failure, since the server may have accepted a failed request. */
  staleKeys: QueryKey[];
};

const CARET_OPTIONS = { reservedHeight: 50, scrollsToEnd: true };

/** Requests the release of a restricted work. The screen closes once the request has been sent. */
export function ReleaseRequestForm({ moderationStatus, photos, send, staleKeys }: Props) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { action, guidance } = getSanctionTexts(moderationStatus);
  const [description, setDescription] = useState("");
  const { mutate, isPending } = useMutation({
    mutationFn: send,
    onSuccess() {
      toast({ title: "정상적으로 제출되었습니다.\n빠르게 확인 후 안내드릴게요." });
      // leave is declared further down, which works because this callback runs only after the
      // render has finished.
      leave();
    },
    onError: handleErrorWithToast,
    // The refetches aren't awaited, so they don't prolong the sending state.
    onSettled() {
      for (const queryKey of staleKeys) void queryClient.invalidateQueries({ queryKey });
    },
  });
  // Text or a single photo is enough to make leaving ask first. Sending is stricter: it needs
  // text, and photos alone don't make the form valid.
  const isTouched = description !== "" || photos.imageUrls.length > 0;
  const leave = useLeaveGuard({ isOn: isTouched, isSaving: isPending, ask: confirmDiscard });

  return (
    <WrittenForm
      title={action}
      intro={
        <Typo leading="paragraph" fontColor="lineGray1">
          {guidance}
        </Typo>
      }
      label="상세 내용"
      text={description}
      onChangeText={setDescription}
      textLabel="상세 내용"
      placeholder="상세 내용을 작성해 주세요. (필수)"
      caret={CARET_OPTIONS}
      photos={photos}
      bottomColor="card"
      isSending={isPending}
      isValid={description !== ""}
      onSend={() => mutate({ description, ...(photos.imageUrls.length > 0 && { images: photos.imageUrls }) })}
    />
  );
}
