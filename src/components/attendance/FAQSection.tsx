/*
 * Renders a collapsible FAQ: a header row that toggles, and below it a list of questions with
 * bullet answers. The text is a constant in this module, so nothing is fetched, and the single
 * piece of state is whether the section is open. A press on the header flips that state, which
 * swaps the chevron and mounts or unmounts the whole answer block.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import { useState } from "react";
import { Divider } from "@/components/common/design/Divider";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useSafeBottomInset } from "@/components/common/layouts/layout";
import { BulletList } from "@/components/common/popups/BulletList";

/**
 * Each title doubles as the React key of its entry, so titles have to stay unique. The field names
 * must match the props of `BulletList`, because entries are spread into it.
 */
const MegaTalkFAQListContent: { title: string; bullets: string[] }[] = [
  {
    title: "페빗는 어디에 쓰나요?",
    bullets: [
      "더 똑똑한 대화 모드로 스토리와 캐릭터 채팅을 즐길 때 사용해요.",
      "상황 이미지와 나만의 엔딩 카드를 만들 때도 사용할 수 있어요.",
    ],
  },
  {
    title: "무료 페빗와 유료 페빗는 무엇이 다른가요?",
    bullets: [
      "출석, 친구 초대, 이벤트로 받은 페빗는 무료 페빗, 직접 충전한 페빗는 유료 페빗예요.",
      "무료 페빗부터 먼저 사용되고, 작가님께 드리는 선물에는 유료 페빗만 쓸 수 있어요.",
    ],
  },
  {
    title: "페빗에도 유효기간이 있나요?",
    bullets: ["무료로 받은 페빗는 받을 때 안내해 드린 날짜까지 사용할 수 있어요."],
  },
  {
    title: "출석했는데 페빗가 들어오지 않았어요.",
    bullets: [
      "출석 보상은 본인인증을 마친 계정 중 하루에 한 계정에서만 받을 수 있어요.",
      "이용내역에도 없다면 고객센터에 알려 주세요.",
    ],
  },
];

/**
 * Starts closed and forgets its state on unmount. While closed, the divider and the answers are
 * not in the tree at all.
 */
export function FAQSection() {
  const [isOpen, setOpen] = useState(false);
  // Added to 40 as bottom padding, so an inset of 34 gives 74 and the last answer clears the
  // screen edge.
  const { bottom } = useSafeBottomInset();
  return (
    <VStack>
      <HStack.Pressable
        role="button"
        aria-label="자주 묻는 질문"
        aria-expanded={isOpen}
        height={76}
        ph={20}
        alignItems="center"
        justifyContent="space-between"
        onPress={() => setOpen(!isOpen)}
      >
        <Typo size="lg" weight="semibold">
          자주 묻는 질문
        </Typo>
        <ThemedIcon width={28} color="lineGray2">
          {isOpen ? <ChevronUp /> : <ChevronDown />}
        </ThemedIcon>
      </HStack.Pressable>
      {isOpen ? (
        <>
          <Divider />
          <VStack ph={20} pt={20} gap={20} pb={bottom + 40}>
            {MegaTalkFAQListContent.map((entry) => (
              <BulletList key={entry.title} {...entry} />
            ))}
          </VStack>
        </>
      ) : null}
    </VStack>
  );
}
