/*
 * Renders a long page of navigation headers, grouped by variant and each under a caption, for
 * checking layouts by eye. The cases are plain data: four lists of header props are gathered into
 * sections, and one component loops over the sections and spreads each case onto a header. Slots
 * are filled with static mocks and no-op handlers, so pressing them does nothing. The exported
 * screen sets the theme around it all.
 */
import Bell from "lucide-react-native/icons/bell";
import Gift from "lucide-react-native/icons/gift";
import Menu from "lucide-react-native/icons/menu";
import Pencil from "lucide-react-native/icons/pencil";
import Save from "lucide-react-native/icons/save";
import Search from "lucide-react-native/icons/search";
import Settings from "lucide-react-native/icons/settings";
import Sparkles from "lucide-react-native/icons/sparkles";
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import type { ExampleScreenProps } from "@/components/common/design/examples/frame/createExampleScreen";
import { NavigationHeader, type NavigationHeaderProps } from "@/components/common/design/NavigationHeader";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { ThemeProvider } from "@/components/common/design/theme/ThemeProvider";
import { View } from "@/components/common/design/View";
import {
  ChatModeSelectMock,
  ColorCubeMock,
  IconActionMock,
  LogoMock,
  MockCharacterChatCenter,
  SearchInputMock,
  TabGroupMock,
  TextActionMock,
} from "./mocks";

/**
 * A caption for the page plus the props for the header; the caption is split off again before the
 * rest is spread.
 */
type Case = { caption: string } & NavigationHeaderProps;

/**
 * Does nothing when pressed. Cases pick it up by shorthand, so its name must stay equal to the
 * header prop. Buttons in the back cases reuse it as their press handler.
 */
const onBackPress = () => {};

/**
 * Elements like this one are built once at load and placed in several cases. That works because an
 * element is just a description: each place it is rendered gets its own instance.
 */
const menu = <IconActionMock icon={Menu} label="메뉴" />;
const homeActions = (
  <View row items="center" gap="spacing-3">
    <IconActionMock icon={Sparkles} label="추천" color="foreground" />
    <IconActionMock icon={Gift} label="선물" color="lineGray1" />
    <IconActionMock icon={Bell} label="알림" color="lineGray1" />
  </View>
);
const chatActions = (
  <View row items="center" gap="spacing-3">
    <ChatModeSelectMock />
    {menu}
  </View>
);

/**
 * None of these cases passes onBackPress. The slots vary from tabs or a logo on the left to a
 * plain text title, with or without actions on the right.
 */
const TITLE: Case[] = [
  { caption: "HomeScreen — Story 활성", leftSlot: <TabGroupMock activeIndex={0} />, rightSlot: homeActions },
  {
    caption: "HomeScreen — Character 활성",
    leftSlot: <TabGroupMock activeIndex={1} />,
    rightSlot: homeActions,
  },
  { caption: "Logo만", leftSlot: <LogoMock />, rightSlot: homeActions },
  {
    caption: "ChatRoomList — Story 활성 + 편집/설정",
    leftSlot: <TabGroupMock activeIndex={0} />,
    rightSlot: (
      <View row items="center" gap="spacing-4">
        <TextActionMock label="편집" />
        <TextActionMock label="설정" />
      </View>
    ),
  },
  { caption: "단순 title — 파티챗", title: "파티챗" },
  { caption: "단순 title — 내 작품", title: "내 작품" },
  {
    caption: "title + 우측 설정 아이콘 — MY",
    title: "MY",
    rightSlot: <IconActionMock icon={Settings} label="설정" color="lineGray1" />,
  },
];

const MODAL: Case[] = [
  {
    caption: "햄버거 + 중앙 로고 + 검색",
    title: <LogoMock />,
    leftSlot: menu,
    rightSlot: <IconActionMock icon={Search} label="검색" />,
  },
  { caption: "햄버거만 (좌측 액션)", leftSlot: menu },
];

/**
 * These share the "modal" variant with the list above but add onBackPress, so a centred title is
 * shown together with a back action. The title may be an element as well as a string, as the last
 * case shows.
 */
const MIGRATED: Case[] = [
  {
    caption: "AlarmScreen 패턴 — back + center title + 우측 텍스트",
    onBackPress,
    title: "알림",
    rightSlot: <TextActionMock label="설정" />,
  },
  { caption: "ContentPreferenceSetting 패턴 — back + center title", onBackPress, title: "내 취향 설정" },
  { caption: "BlockCenter 패턴 — back + center title", onBackPress, title: "차단 관리" },
  {
    caption: "CharacterChatHeader 패턴 — back + 복합 UI center + 우측 액션",
    onBackPress,
    title: <MockCharacterChatCenter />,
    rightSlot: (
      <View row items="center" gap="spacing-3">
        <IconActionMock icon={Gift} label="선물" />
        {menu}
      </View>
    ),
  },
];

/**
 * Cases leave out onBackPress here because the section list adds it to every one of them. A new
 * case needs just its caption, title and slots.
 */
const BACK: Case[] = [
  { caption: "back-only", title: "" },
  {
    caption: "back + title + titleIcon + rightSlot (Builder)",
    title: "스토리 만들기",
    titleIcon: <ThemedIcon icon={Pencil} size={16} color="lineGray2" />,
    rightSlot: (
      <View row items="center" gap="spacing-1">
        <Button size="small" variant="secondary" label="임시저장" onPress={onBackPress} />
        <IconActionMock icon={Save} label="저장" />
      </View>
    ),
  },
  { caption: "back + title + Select/메뉴 (ChatRoom)", title: "아카데미의 최약체", rightSlot: chatActions },
  {
    caption: "back + 긴 title (truncate 검증)",
    title: "SA 성좌 아카데미의 폐급 생활",
    rightSlot: chatActions,
  },
  { caption: "back + Label + 색상 큐브", title: "Label", titleIcon: <ColorCubeMock /> },
  {
    caption: "back-only + rightSlot Button (버전기록)",
    title: "",
    rightSlot: <Button size="default" variant="plain" label="버전기록" onPress={onBackPress} />,
  },
  { caption: "back + 검색 Input (idle)", title: <SearchInputMock /> },
  { caption: "back + 검색 Input (focused with value)", title: <SearchInputMock focused value="리버스" /> },
];

/**
 * One variant covers all cases of a section, so a case need not repeat it.
 */
type Section = { title: string; variant: NavigationHeaderProps["variant"]; cases: Case[] };

/**
 * Section titles serve as React keys, so they must stay distinct even where two sections share a
 * variant.
 */
const SECTIONS: Section[] = [
  { title: "1Depth — variant='title'", variant: "title", cases: TITLE },
  { title: "1Depth — variant='modal' (Actions+Title+Actions)", variant: "modal", cases: MODAL },
  {
    title: "기존 TopNavigation 마이그레이션 — onBackPress + center title",
    variant: "modal",
    cases: MIGRATED,
  },
  {
    title: "2Depth — variant='back'",
    variant: "back",
    cases: BACK.map((each) => ({ ...each, onBackPress })),
  },
];

const styles = StyleSheet.create({
  page: { padding: 16, paddingBottom: 80 },
  divider: { height: 1 },
});

/**
 * Captions are the keys inside a section, so two cases there must not share one. The variant is
 * set before the spread, which means a case carrying its own variant would override that of its
 * section.
 */
const Inner = () => (
  <ScrollView contentContainerStyle={styles.page}>
    <Typo size="2xl" weight="bold" mb={8}>
      NavigationHeader
    </Typo>
    <Typo size="sm" fontColor="lineGray2" mb={16}>
      Figma 1Depth / 2Depth 헤더 케이스 검증
    </Typo>
    {SECTIONS.map(({ title, variant, cases }) => (
      <View key={title} gap={12}>
        <Typo role="heading" size="lg" weight="bold" mt={24}>
          {title}
        </Typo>
        {cases.map(({ caption, ...header }) => (
          <View key={caption} gap={4}>
            <Typo size="2xs" weight="medium" fontColor="lineGray2" mb={4}>
              {caption}
            </Typo>
            <NavigationHeader variant={variant} {...header} />
            <View bg="border" mv={4} style={styles.divider} />
          </View>
        ))}
      </View>
    ))}
  </ScrollView>
);

/**
 * Falls back to light when no theme is given and does not consult the device setting.
 */
export const NavigationHeaderExampleScreen = ({ theme = "light" }: ExampleScreenProps) => (
  <ThemeProvider mode={theme}>
    <Inner />
  </ThemeProvider>
);
