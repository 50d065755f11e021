/*
 * Draws the full-screen message for an error, with buttons to go back or try again. The error's
 * type picks one entry of a fixed table, and that entry decides the texts and whether a refresh is
 * offered. The component keeps no state and does no recovery itself: both buttons call functions
 * from its props.
 */
import ArrowLeft from "lucide-react-native/icons/arrow-left";
import RotateCw from "lucide-react-native/icons/rotate-cw";
import { StyleSheet } from "react-native";
import Svg, { Ellipse, Path } from "react-native-svg";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { classifyError, type ErrorType } from "./classifyError";

/** Bundled, so that it also shows offline. */
const ErrorIllustration = () => (
  <Svg width={144} height={120} viewBox="0 0 144 120" aria-hidden>
    <Ellipse cx={72} cy={113} rx={40} ry={4.5} fill="#A3A3A3" opacity={0.25} />
    <Path
      fill="#A3A3A3"
      d="M72 14c-31 0-52 18-52 42 0 15 8 27 22 34l-3 13c-1 4 3 6 6 4l17-10c3 .5 7 .5 10 .5 31 0 52-18 52-41.5S103 14 72 14Z"
    />
    <Path
      fill="none"
      stroke="#FFFFFF"
      strokeWidth={4.5}
      strokeLinecap="round"
      d="M47 49q6 6 12 0M85 49q6 6 12 0M63 72q9-7 18 0"
    />
    <Path
      fill="#FF4432"
      d="M122 4c1.6 9 5.4 13 14 14.5-8.6 1.5-12.4 5.5-14 14.5-1.6-9-5.4-13-14-14.5 8.6-1.5 12.4-5.5 14-14.5Z"
    />
  </Svg>
);

/**
 * Without a header the large line above the illustration is left out, as for network and default
 * errors.
 */
type ErrorText = { header?: string; title: string; description: string; canRefresh: boolean };

/**
 * The Record type makes the compiler demand an entry for each new ErrorType. Only the 404 entry
 * turns refreshing off, since asking for the same missing address again would rarely help. The \n
 * marks set the line breaks of the descriptions by hand, so a changed text needs its breaks placed
 * again.
 */
const TEXTS: Record<ErrorType, ErrorText> = {
  SERVER_ERROR_404: {
    header: "404",
    title: "페이지를 찾을 수 없습니다",
    description:
      "페이지 주소가 존재하지 않거나\n다른 페이지로 변경되어 찾을 수 없습니다.\n입력하신 주소를 다시 확인해주세요.",
    canRefresh: false,
  },
  SERVER_ERROR_500: {
    header: "500",
    title: "요청하신 내용을 처리할 수 없습니다",
    description:
      "서버 내부 오류로 인해 요청을 처리할 수 없습니다.\n새로고침 혹은 이전 페이지로 돌아가기\n버튼을 눌러주세요.",
    canRefresh: true,
  },
  NETWORK_ERROR: {
    title: "일시적인 네트워크 오류입니다",
    description: "네트워크 연결 상태를 확인한 후,\n새로고침 버튼을 눌러주세요.",
    canRefresh: true,
  },
  DEFAULT_ERROR: {
    title: "오류가 발생했습니다",
    description: "예기치 못한 문제가 발생했습니다.\n페이지를 새로고침하시거나\n잠시 후 다시 시도해주세요.",
    canRefresh: true,
  },
};

/**
 * Descriptions run over two or three lines, so they get a line height of their own.
 */
const styles = StyleSheet.create({ description: { lineHeight: 23 } });

/**
 * Leaving out onPressBack hides the back button, so a caller passes it only when there is
 * somewhere to go back to.
 */
type Props = { error: Error; resetError: () => void; errorType?: ErrorType; onPressBack?: () => void };

export function AppErrorBoundaryFallbackComponent({ error, resetError, errorType, onPressBack }: Props) {
  // A given errorType skips classification, and the error is then not read at all. For example, an
  // Axios error with status 404 yields the header "404" and canRefresh false; if onPressBack is
  // missing too, the screen has no button.
  const { header, title, description, canRefresh } = TEXTS[errorType ?? classifyError(error)];
  return (
    <VStack flex={1} alignItems="center" justifyContent="center" ph={20} bgColor="card">
      {header && (
        <Typo size="3xl" leading="paragraph" weight="bold" fontColor="lineGray2" textAlign="center">
          {header}
        </Typo>
      )}
      <ErrorIllustration />
      <VStack gap={8} mt={20} role="alert">
        <Typo size="xl" leading="none" weight="semibold" textAlign="center">
          {title}
        </Typo>
        <Typo
          size="base"
          leading="none"
          weight="medium"
          fontColor="lineGray1"
          textAlign="center"
          style={styles.description}
        >
          {description}
        </Typo>
      </VStack>
      <HStack gap={8} mt={32}>
        {onPressBack && (
          <Button
            label="이전 페이지"
            width={140}
            ph={20}
            size="default"
            variant="secondary"
            LeftElement={
              <ThemedIcon width={14}>
                <ArrowLeft />
              </ThemedIcon>
            }
            onPress={onPressBack}
          />
        )}
        {canRefresh && (
          <Button
            label="새로고침"
            width={140}
            ph={20}
            size="default"
            LeftElement={
              <ThemedIcon width={14} color="card">
                <RotateCw />
              </ThemedIcon>
            }
            onPress={resetError}
          />
        )}
      </HStack>
    </VStack>
  );
}
