/*
 * Fetches the lobby's hero banners and passes them to the shared banner section. A failed query
 * leaves data undefined, which becomes an empty list instead of an error notice.
 */
import { useQuery } from "@tanstack/react-query";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { MAX_MOBILE_SCREEN_WIDTH } from "@/components/common/layouts/measures";
import { HeroBannerSection } from "@/components/home/hero/HeroBannerSection";
import { Bone } from "@/components/story/CardSkeletons";
import { partyChatQueryKeys } from "@/features/partyChat/partyChatQueryKeys";

/** The lobby's rolling pictures. They are an extra: without an answer the lobby goes without. */
export function HeroBannerSectionWrapper() {
  const { width } = useWindowFrame();
  const { data, isLoading } = useQuery(partyChatQueryKeys.getPartyChatHeroBanner);
  // The placeholder is square on narrow windows and 40 points lower than the window's width above
  // the mobile limit. Because isLoading covers only a first load without data, a later refetch
  // keeps the banners in place.
  if (isLoading) return <Bone width="100%" height={width > MAX_MOBILE_SCREEN_WIDTH ? width - 40 : width} />;
  return (
    <HeroBannerSection
      items={data?.banners ?? []}
      isVisible
      filterName="partyChat"
      featureName="party_chat"
      serviceDetail="party_chat_home"
      isHomeSection={false}
    />
  );
}
