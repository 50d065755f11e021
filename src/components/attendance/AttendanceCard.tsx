/*
 * Shows the daily attendance offer: the reward quantity, a picture, a button and the conditions.
 * The quantities and an optional title come from useDailyAttendancePebbitQuantity, while the
 * button's text, state and action come from the parent. A quantity that differs from the default
 * is shown after the struck-through default, and a title appears as a tooltip above the card.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { Tooltip } from "@/components/common/menus/Tooltip";
import { useDailyAttendancePebbitQuantity } from "@/features/attendance/attendance";
import { ENV } from "@/platform/env";

/**
 * disabled does not silence the card: onPress is also passed as onPressDisabled, so the handler
 * must cope with presses in that state.
 */
type Props = { buttonText: string; disabled: boolean; loading?: boolean; onPress: () => void };

const PICTURE = `${ENV.IMAGE_URL}/tavio/graphics/attendance/daily_attendance.webp`;
const NOTE =
  "매일 오전 06:00~오후 11:59에 출석할 수 있어요.\n출석체크 또는 친구초대 본인인증을 처음 완료한 계정에서만 받을 수 있어요.";

/**
 * Absolute placement takes the tooltip out of the layout, and the negative top lifts it over the
 * card's upper edge without shifting the rest.
 */
const styles = StyleSheet.create({ title: { position: "absolute", top: -26, left: 16 } });

export function AttendanceCard({ buttonText, disabled, loading, onPress }: Props) {
  // With a default of 100 and a quantity of 200, 100 is struck through before 200; when
  // isDifferentFromDefault is false, only quantity is shown. An empty or missing title drops the
  // tooltip.
  const { defaultQuantity, isDifferentFromDefault, quantity, title } = useDailyAttendancePebbitQuantity();
  return (
    <VStack bgColor="bgInput50" borderRadius={12} p={16} gap={12} mb={16}>
      <HStack justifyContent="space-between" alignItems="center" gap={8}>
        <VStack gap={8} flexShrink={1}>
          <Typo weight="semibold">매일 출석 체크하면</Typo>
          <Typo weight="semibold" fontColor="yellowStroke">
            {"페빗 "}
            {isDifferentFromDefault ? (
              <>
                <Typo weight="semibold" fontColor="yellowStroke" textDecorationLine="line-through">
                  {defaultQuantity}
                </Typo>{" "}
              </>
            ) : null}
            {`${quantity}개!`}
          </Typo>
        </VStack>
        <Image uri={PICTURE} width={120} height={80} />
      </HStack>
      <Button
        label={buttonText}
        fullWidth
        disabled={disabled}
        loading={loading}
        onPress={onPress}
        onPressDisabled={onPress}
      />
      <Typo size="xs" leading="paragraph" fontColor="lineGray2" textAlign="center">
        {NOTE}
      </Typo>
      {title ? (
        <View style={styles.title}>
          <Tooltip
            content={title}
            position="bottom-left"
            tipSize={12}
            radius={8}
            pv={8}
            ph={8}
            showCloseButton={false}
          />
        </View>
      ) : null}
    </VStack>
  );
}
