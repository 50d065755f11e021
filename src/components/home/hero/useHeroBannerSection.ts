/*
 * Supplies a rolling banner with its analytics events and its press action. The place and the
 * selected home tab pick the event names, and one property builder feeds both impressions and
 * clicks. An impression stores its id under the banner's `_id`, and a later press looks it up
 * there, so that both events carry the same `imp_id`.
 */
import type { HeroBanner } from "@/features/home/records";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";
import { uuid } from "@/lib/uuid";
import { Analytics } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { useOpenUrl } from "@/services/navigation/useOpenUrl";

const GAME_LINK = "zorlicharacter://arpg";
const LOCATIONS: Record<string, string> = {
  추천: "home",
  "SF/판타지": "SF/판타지",
  시뮬레이션: "simulation",
};

const EVENTS = {
  lobby: { impression: "imp_party_chat_main_banner", click: "click_partychat_hero_banner" },
  character: {
    impression: "imp_single_character_main_banner",
    click: "click_single_character_main_banner",
  },
  story: { impression: "imp_character_main_banner", click: "click_character_main_banner" },
};

export type HeroBannerContext = {
  filterName: string;
  featureName?: string;
  isHomeSection?: boolean;
  recoId?: string;
  modelName?: string;
  serviceDetail?: string;
};

/** Events and link of a rolling banner. */
export function useHeroBannerSection({
  filterName,
  featureName = "character",
  isHomeSection = true,
  recoId,
  modelName,
  serviceDetail = "banner",
}: HeroBannerContext) {
  const openUrl = useOpenUrl();
  const { addImpression, getImpId } = useImpressionTracker();
  const homeTab = useHomeFilterStore(({ selectedHomeTab }) => selectedHomeTab);
  // Outside the home section the lobby names apply, whichever tab is selected.
  const events = EVENTS[isHomeSection ? homeTab : "lobby"];

  // `reco_id` and `model_name` are left out altogether when they have no value, rather than sent
  // as undefined.
  const getProperties = ({ contentSourceId, title }: HeroBanner, index: number) => ({
    banner_index: index,
    character_id: contentSourceId,
    feature_name: featureName,
    filter_name: filterName,
    is_for_funnel: true,
    ...(recoId && { reco_id: recoId }),
    ...(modelName && { model_name: modelName }),
    service_detail: serviceDetail,
    title,
    type: "rolling",
  });

  // Returns the new id so that a press can use it at once.
  function logImpression(banner: HeroBanner, index: number): string {
    const impId = uuid();
    addImpression(banner._id, impId);
    Analytics.logEvent(events.impression, { ...getProperties(banner, index), imp_id: impId });
    return impId;
  }

  return {
    logImpression,
    handlePressBanner(banner: HeroBanner, index: number) {
      const properties = getProperties(banner, index);
      // A press can come before an impression was recorded. It then logs one first, so that the
      // click always has an id to refer to.
      const impId = getImpId(banner._id) ?? logImpression(banner, index);
      // `character_id` has to follow the spread: it replaces the value from there with one that
      // falls back to the banner's own id.
      Analytics.logEvent(events.click, {
        ...properties,
        character_id: banner.contentSourceId ?? banner._id,
        imp_id: impId,
      });
      // The game link logs a second event on top of the click. Its `feature_name` overrides the
      // caller's, and a filter without an entry in `LOCATIONS` is reported as "home".
      if (banner.appLink === GAME_LINK) {
        Analytics.logEvent("click_main_banner_btn", {
          ...properties,
          content: "ARPG",
          feature_name: "character",
          location: LOCATIONS[filterName] ?? "home",
        });
      }
      if (banner.appLink) void openUrl({ url: banner.appLink });
    },
  };
}
