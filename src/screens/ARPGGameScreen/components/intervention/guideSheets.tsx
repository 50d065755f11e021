/*
 * Holds the sheets that inform a player: a content warning, an intervention guide and an
 * intervention notice. The warning and the guide share one picture layout, while the notice is a
 * bullet list. Just the warning manages its own display, through a hook that returns the sheet
 * element for the caller to render. The other two are plain content that callers put into a sheet
 * and close from the confirm callback.
 */
import { useEffect, useRef } from "react";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import {
  BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM,
  BOTTOM_SHEET_PADDING_TOP,
} from "@/components/common/layouts/layout";
import { BulletList } from "@/components/common/popups/BulletList";
import { SheetModal, type SheetModalHandle } from "@/components/common/sheets/SheetModal";
import { useArpgContentsWarningStore } from "@/features/arpg/guideStores";
import { getARPGPictureUrl } from "@/features/arpg/pictures";

/**
 * Each string in lines is rendered as its own centred paragraph, so the line breaks are chosen by
 * the caller.
 */
type Props = {
  picture: string;
  title: string;
  lines: string[];
  paddingBottom?: number;
  onPressConfirm: () => void;
};

/**
 * The line text doubles as the React key, so the strings within one sheet must differ. Bottom
 * padding is 0 unless the caller asks for it, as the guide does and the warning doesn't.
 */
const PictureSheet = ({ picture, title, lines, paddingBottom = 0, onPressConfirm }: Props) => (
  <VStack ph={20} gap={24} style={{ paddingTop: BOTTOM_SHEET_PADDING_TOP, paddingBottom }}>
    <VStack alignItems="center" gap={12}>
      <Image uri={picture} width={80} height={80} />
      <Typo size="lg" weight="semibold">
        {title}
      </Typo>
      <VStack alignItems="center">
        {lines.map((line) => (
          <Typo key={line} leading="paragraph" weight="medium" fontColor="lineGray1" textAlign="center">
            {line}
          </Typo>
        ))}
      </VStack>
    </VStack>
    <Button fullWidth label="확인" onPress={onPressConfirm} />
  </VStack>
);

/**
 * Built once when the module loads, so renders reuse the same URL.
 */
const WARNING_PICTURE = getARPGPictureUrl("/tavio/graphics/arpg/warning_thumbnail.webp");

const ARPGContentsWarningBottomSheet = ({
  onPressContentsWarningConfirm,
}: {
  onPressContentsWarningConfirm: () => void;
}) => (
  <PictureSheet
    picture={WARNING_PICTURE}
    title="콘텐츠 경고"
    lines={["다소 불쾌하거나 무서운 외형의", "몬스터가 등장할 수 있으니,", "플레이 시 주의하시기 바랍니다."]}
    onPressConfirm={onPressContentsWarningConfirm}
  />
);

/** Shows the content warning once per device, after the game has loaded. */
export function useContentsWarningBottomSheet({ isLoading }: { isLoading: boolean }) {
  // The flag lives in a store outside the component, so leaving the game and opening it again
  // doesn't reset it.
  const { isContentsWarningBlocked, setContentsWarningBlocked } = useArpgContentsWarningStore();
  const { colors } = useColors();
  // The sheet is opened and closed through this handle, not through state, so the element returned
  // below must be mounted before present is called.
  const sheetRef = useRef<SheetModalHandle>(null);
  useEffect(() => {
    // The game screen returns a loading view without this sheet while isLoading is true.
    // Presenting then would find an empty ref, do nothing and still use up the one showing.
    if (isContentsWarningBlocked || isLoading) return;
    sheetRef.current?.present();
    // Set as soon as the sheet is presented, not on confirmation, so swiping it away also counts
    // as shown. The change reruns the effect, which then stops at the check above.
    setContentsWarningBlocked(true);
  }, [isContentsWarningBlocked, isLoading, setContentsWarningBlocked]);

  // The caller must render this element, otherwise the ref stays null and no warning appears.
  return {
    ContentsWarningBottomSheetComponent: (
      <SheetModal
        ref={sheetRef}
        accessibilityLabel="콘텐츠 경고"
        backdropOpacity={0.3}
        backgroundStyle={{ backgroundColor: colors.popover }}
        handleIndicatorStyle={{ backgroundColor: colors.primary }}
      >
        <ARPGContentsWarningBottomSheet onPressContentsWarningConfirm={() => sheetRef.current?.dismiss()} />
      </SheetModal>
    ),
  };
}

const GUIDE_PICTURE = getARPGPictureUrl("/tavio/graphics/arpg/start_thumbnail.webp");

/**
 * The confirm callback has to close the sheet itself. In the intervention hook it also marks the
 * guide as seen and goes on to the notice.
 */
export const ARPGInterveneGuideBottomSheet = ({
  onPressInterventionGuideConfirm,
}: {
  onPressInterventionGuideConfirm: () => void;
}) => (
  <PictureSheet
    picture={GUIDE_PICTURE}
    title="개입을 시작합니다"
    lines={[
      "기적이 클수록 실패의 그림자도 짙어집니다.",
      "무모한 개입은 언제나 실패를 품고 있습니다.",
      "하지만 대가를 치르면 운명조차 새로 쓸 수 있습니다.",
    ]}
    paddingBottom={BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM}
    onPressConfirm={onPressInterventionGuideConfirm}
  />
);

/**
 * Kept outside the component so the list keeps one identity across renders.
 */
const BULLETS = [
  "주사위 시스템에 대한 개입, 변경은 이루어지지 않습니다.",
  "레벨은 임의로 변경되지 않습니다.",
  "능력치는 턴 당, 최대 하나까지만 변동됩니다.",
  "LLM의 판단은 불완전하기 때문에 개입 내용이 반영되지 않을 수 있으며, 이로 인한 페빗의 환불은 불가능합니다.",
  "개입하기를 사용하는 경우, 위의 모든 내용을 확인하고 동의한 것으로 간주합니다.",
];

/**
 * What confirming means depends on the opener: the intervention hook records the player's
 * agreement, while the link under the text box merely closes the sheet.
 */
export const ARPGInterveneNoticeBottomSheet = ({
  onPressInterventionNoticeConfirm,
}: {
  onPressInterventionNoticeConfirm: () => void;
}) => (
  <VStack
    ph={20}
    gap={24}
    style={{ paddingTop: BOTTOM_SHEET_PADDING_TOP, paddingBottom: BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM }}
  >
    <BulletList
      title="개입하기 유의사항"
      titleSize="lg"
      titleWeight="bold"
      bullets={BULLETS}
      bulletSize="sm"
      gap={20}
    />
    <Button fullWidth label="확인" onPress={onPressInterventionNoticeConfirm} />
  </VStack>
);
