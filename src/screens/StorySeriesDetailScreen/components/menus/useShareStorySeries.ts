import { useQuery } from "@tanstack/react-query";
import { useRef } from "react";
import { Platform } from "react-native";
import { useNativeShare } from "@/components/common/hooks/useNativeShare";
import { storySeriesQueryKeys } from "@/features/series/queries";
import type { StorySeries } from "@/features/series/records";
import { joinLines } from "@/platform/share/joinLines";

/** Gives a function that fetches the series' public address, when somebody wants to share it. */
function useGetStorySeriesShareUrl(seriesId: string) {
  const { refetch } = useQuery({ ...storySeriesQueryKeys.getStorySeriesShareUrl(seriesId), enabled: false });
  return async (): Promise<string | undefined> => (await refetch()).data?.shareUrl;
}

/** An iPhone's sheet sends no title but as a letter's subject. */
const getMessage = ({ name, description }: StorySeries) =>
  Platform.OS === "ios" ? joinLines(name, description ?? undefined) : (description ?? "");

export function useShareStorySeries({ detail }: { detail: StorySeries }) {
  const getShareUrl = useGetStorySeriesShareUrl(detail._id);
  const { share } = useNativeShare();
  const isSharing = useRef(false);
  return {
    async onPressShare() {
      if (isSharing.current) return;
      isSharing.current = true;
      const url = await getShareUrl();
      if (url) await share(getMessage(detail), { url, title: detail.name });
      isSharing.current = false;
    },
  };
}
