import Bell from "lucide-react-native/icons/bell";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Star from "lucide-react-native/icons/star";
import { useState } from "react";
import { Avatar } from "@/components/common/design/Avatar";
import { Badge } from "@/components/common/design/Badge";
import { Button } from "@/components/common/design/Button";
import { Divider } from "@/components/common/design/Divider";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { HeaderTab } from "@/components/common/design/HeaderTab";
import { IconButton } from "@/components/common/design/IconButton";
import { MenuItem } from "@/components/common/design/MenuItem";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { HStack } from "@/components/common/design/stacks/HStack";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { Specimen } from "./Specimen";

const COVER = { uri: EMPTY_CASE_IMAGE_URL.CHARACTER_CARD.replace(/\/tavio.*/, "/people/jiu.webp") };
const SIZES = ["xs", "sm", "md", "lg", "xl", "2xl"] as const;
const TABS = [
  { key: "story", label: "스토리" },
  { key: "character", label: "캐릭터" },
];

function Headers() {
  const [tab, setTab] = useState("story");
  const action = <IconButton icon={Bell} variant="plain" size="medium" accessibilityLabel="알림" />;
  const long = "아주 길어서 한 줄에 다 들어가지 않는 화면 제목";
  return (
    <>
      <Specimen title="NavigationHeader" column>
        <NavigationHeader title="홈" rightSlot={action} />
        <NavigationHeader variant="back" title={long} rightSlot={action} />
        <NavigationHeader variant="modal" title="설정" onBackPress={() => setTab("story")} />
        <NavigationHeader
          variant="modal"
          title={long}
          onBackPress={() => setTab("story")}
          rightSlot={action}
        />
        <NavigationHeader variant="modal" rightSlot={action} />
      </Specimen>
      <Specimen title="HeaderTab" column>
        <HeaderTab items={TABS} selectedKey={tab} onSelect={setTab} />
        <HeaderTab items={TABS} selectedKey={tab} onSelect={setTab} variant="normal" />
      </Specimen>
    </>
  );
}

export const Displays = () => (
  <>
    <Specimen title="Avatar">
      {SIZES.map((size) => (
        <Avatar key={size} size={size} source={COVER} />
      ))}
      {SIZES.map((size) => (
        <Avatar key={size} size={size} source={COVER} shape="Square" />
      ))}
      <Avatar size="md" accessibilityLabel="해온" />
      <Avatar size="md" shape="Square" />
      <Avatar size="4xl" shape="Rectangle" source={COVER} badge shadow="shadow-md" />
      <Avatar size="4xl" shape="Rectangle" source={COVER} imageBlur />
      <Avatar size="4xl" shape="Rectangle" source={{ uri: "/nowhere.png" }} badge />
    </Specimen>
    <Specimen title="Badge">
      {(["primary", "secondary", "outline", "brand"] as const).map((type) => (
        <HStack key={type} gap={4} alignItems="center">
          <Badge type={type} label="연재중" leftIcon={Star} />
          <Badge type={type} label="연재중" size="medium" />
          <Badge type={type} label="연재중" size="small" />
          <Badge type={type} label="99+" size="number" />
          <Badge type={type} label={7} size="number" />
        </HStack>
      ))}
    </Specimen>
    <Specimen title="Divider" column>
      <Divider />
      <Divider thickness={8} color="secondary" />
      <HStack height={20}>
        <Divider vertical mh="spacing-2" />
        <Divider vertical color="brand" />
      </HStack>
    </Specimen>
    <Headers />
    <Specimen title="MenuItem" column>
      <MenuItem label="알림 설정" leftIcon={Bell} rightIcon={ChevronRight} />
      <MenuItem
        label="받은 초대"
        onPress={() => {}}
        rightElement={<Button label="거절" size="small" variant="outline" />}
      />
      <MenuItem label="꺼진 메뉴" disabled rightElement={<Badge label="NEW" type="brand" size="small" />} />
    </Specimen>
    <Specimen title="EmptyCase" column>
      <EmptyCase
        title="아직 저장한 이야기가 없어요"
        description="마음에 드는 이야기를 찾아보세요"
        buttonLabel="둘러보기"
        onPressButton={() => {}}
      />
    </Specimen>
  </>
);
