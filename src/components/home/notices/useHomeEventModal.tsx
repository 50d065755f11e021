/*
 * Opens a sheet for the current home event once the user and the app are ready for it. The hook
 * gathers its conditions from several stores, and a single effect shows the sheet when all of them
 * hold. The sheet reports back through three callbacks, each of which logs its own click type and
 * hides the sheet. Hiding for good also stores the event's id, which closes the gate in the
 * effect.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { useGetModals, useHomeEventModalStore } from "@/features/home/notices";
import type { HomeEventModal } from "@/features/home/records";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { Analytics } from "@/services/analytics/Analytics";
import { openExternal } from "@/services/links/openExternal";
import { useOpenUrl } from "@/services/navigation/useOpenUrl";
import { useDeferredDeeplinkStore } from "@/services/session/guestStores";

const styles = StyleSheet.create({
  sheet: { backgroundColor: "#000000", overflow: "hidden" },
  bar: {
    height: 52,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
  },
});

type Props = {
  name: string;
  imageUrl: string;
  onPressCancel: () => void;
  onPressConfirm: () => void;
  onPressHide: () => void;
};

function HomeEventBottomSheet({ name, imageUrl, onPressCancel, onPressConfirm, onPressHide }: Props) {
  const frame = useWindowFrame();
  // Starts with the window's width so that the picture has a size on the first frame, then follows
  // the measured width of the sheet.
  const [width, setWidth] = useState(frame.width);
  const button = (label: string, onPress: () => void) => (
    <Pressable role="button" hitSlop={15} ph={14} onPress={onPress}>
      <Typo weight="medium" fontColor="whiteAllMode">
        {label}
      </Typo>
    </Pressable>
  );
  return (
    <View style={styles.sheet} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Pressable role="link" accessibilityLabel={name} onPress={onPressConfirm}>
        <Image uri={imageUrl} width={width} height={width} />
      </Pressable>
      <View style={styles.bar}>
        {button("다시보지 않기", onPressHide)}
        {button("닫기", onPressCancel)}
      </View>
    </View>
  );
}

const APP_URL = "zorlicharacter://";
const CLICK_EVENTS = {
  story: "click_character_bottom_sheet_modal",
  character: "click_single_character_bottom_sheet_modal",
};

/** Shows the current event as a sheet over the home, until the user hides it. */
export function useHomeEventModal() {
  const { show, hide } = useCustomScreenTrueSheet();
  const openUrl = useOpenUrl();
  const { modal } = useGetModals();
  const isBlocked = useHomeEventModalStore(({ blockedIds }) => blockedIds.includes(modal?._id ?? ""));
  // A deferred link that still waits to be handled holds the event back, so that the sheet doesn't
  // get in its way.
  const hasWaitingLink = useDeferredDeeplinkStore(({ deferredDeeplink }) => deferredDeeplink !== null);
  const homeTab = useHomeFilterStore(({ selectedHomeTab }) => selectedHomeTab);
  // The strict comparisons make a profile that hasn't loaded, or has no agreements, count as not
  // ready.
  const isReady = useUserProfileStore(
    ({ userProfile }) =>
      userProfile?.hasOnboarding === true &&
      userProfile.agreements?.some(({ type }) => type === "OPERATION_POLICY") === true,
  );

  // A web view link wins over the others and goes through `openExternal`. The internal link comes
  // next, then the external one, and an event without any link opens the app's own URL.
  async function open({ linkOptions }: HomeEventModal) {
    const { webviewLink, internalLink, externalLink } = linkOptions ?? {};
    if (webviewLink) await openExternal(webviewLink);
    else await openUrl({ url: (internalLink ?? externalLink) || APP_URL });
  }

  // An effect event, so the effect can call it without listing `show`, `hide` or `openUrl` as
  // dependencies, whose changes would otherwise run it again.
  const showEvent = useEffectEvent((event: HomeEventModal) => {
    const properties = { feature_name: "character", service_detail: "banner", title: event.name };
    // `homeTab` picks the event name, which is one reason why the effect waits until a tab is set.
    const logClick = (type: "cta" | "blocked" | "close") =>
      Analytics.logEvent(CLICK_EVENTS[homeTab], { ...properties, click_type: type });
    Analytics.logEvent("expose_character_bottom_sheet_modal", properties);
    void show({
      Component: (
        <HomeEventBottomSheet
          name={event.name}
          imageUrl={event.mobileWebImageUrl}
          onPressConfirm={async () => {
            // Waits until the sheet is hidden before the link opens, so that the two don't
            // overlap. The press handler isn't awaited by the sheet.
            await hide();
            logClick("cta");
            await open(event);
          }}
          onPressHide={() => {
            logClick("blocked");
            // Must record the id for the event to stay away; `onPressCancel` only hides the sheet
            // and leaves the event free to appear again.
            useHomeEventModalStore.getState().viewEventModal(event._id);
            void hide();
          }}
          onPressCancel={() => {
            logClick("close");
            void hide();
          }}
        />
      ),
      trueSheetProps: { grabber: false, backgroundColor: "#000000", accessibilityLabel: event.name },
    });
  });

  // Runs again when any of these values changes, so the event appears as soon as the last
  // condition is met, for example when the profile loads after the event.
  useEffect(() => {
    if (modal && !isBlocked && isReady && !hasWaitingLink && homeTab) showEvent(modal);
  }, [modal, isBlocked, isReady, hasWaitingLink, homeTab]);
}
