/*
 * Shows select fields in several setups: single choice, small with an error, chips for several
 * choices, and disabled chips. One row builder turns an option list into items for all of them.
 * The language field keeps its own choice, so the copy on the page and the one in the dialog are
 * independent, and a button can open the page copy through a ref.
 */
import Globe from "lucide-react-native/icons/globe";
import { type Ref, useRef, useState } from "react";
import { Pressable } from "@/components/common/design/Pressable";
import { Select, type SelectHandle, type SelectOption } from "@/components/common/design/Select";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { Dialog } from "@/components/common/popups/Dialog";

const LANGUAGES: SelectOption[] = [
  { value: "ko", label: "한국어", icon: Globe },
  { value: "en", label: "영어", icon: Globe },
  { value: "ja", label: "일본어", icon: Globe, disabled: true },
];
const GENRES = ["로맨스", "판타지", "무협", "미스터리", "학원", "역사", "일상", "공포", "SF"].map(
  (label) => ({
    value: label,
    label,
  }),
);

/**
 * Pulls the icon out under a capitalised name, which JSX needs to treat it as a component. Genres
 * have no icon, so their rows leave that part out.
 */
const getRows = (options: SelectOption[]) =>
  options.map(({ icon: Icon, ...option }) => (
    <Select.Item key={option.value} icon={Icon} {...option}>
      {Icon && (
        <Select.ItemIcon>
          <Icon />
        </Select.ItemIcon>
      )}
      <Select.ItemText>{option.label}</Select.ItemText>
      <Select.ItemIndicator />
    </Select.Item>
  ));

/**
 * Starts with no language chosen, which is when the placeholder matters. The ref is optional
 * because the dialog renders this field without one.
 */
function LanguageSelect({ ref }: { ref?: Ref<SelectHandle> }) {
  const [language, setLanguage] = useState<SelectOption>();
  return (
    <Select.Root ref={ref} currentOption={language} onChange={setLanguage} placeholder="언어" width={170}>
      <Select.Trigger />
      <Select.Content>{getRows(LANGUAGES)}</Select.Content>
    </Select.Root>
  );
}

/**
 * Discards the result of the dialog, so the language picked in it stays inside the field.
 */
const showInDialog = () =>
  void Dialog.show({
    title: "언어를 골라 주세요",
    primaryActionLabel: "확인",
    CenterComponent: <LanguageSelect />,
  });

export function SelectExamples() {
  // Starts with the first two genres, 로맨스 and 판타지. The disabled field uses slice(3, 5) instead,
  // which gives 미스터리 and 학원.
  const [genres, setGenres] = useState<SelectOption[]>(GENRES.slice(0, 2));
  const select = useRef<SelectHandle>(null);
  return (
    <>
      <HStack gap={8}>
        <LanguageSelect ref={select} />
        <Select.Root size="small" error currentOption={GENRES[0]} width={130}>
          <Select.Trigger />
          <Select.Content width={220}>{getRows(GENRES)}</Select.Content>
        </Select.Root>
      </HStack>
      <HStack gap={16}>
        <Pressable role="button" onPress={() => select.current?.open()}>
          <Typo size="sm">언어 목록 열기</Typo>
        </Pressable>
        <Pressable role="button" onPress={showInDialog}>
          <Typo size="sm">대화상자에서 고르기</Typo>
        </Pressable>
      </HStack>
      <Select.Root mode="chip" currentOptions={genres} onChange={setGenres} placeholder="장르">
        <Select.Trigger />
        <Select.Content>{getRows(GENRES)}</Select.Content>
      </Select.Root>
      <Select.Root mode="chip" disabled currentOptions={GENRES.slice(3, 5)}>
        <Select.Trigger />
        <Select.Content>{getRows(GENRES)}</Select.Content>
      </Select.Root>
    </>
  );
}
