/**
 * Holds the source snippets shown beside the context menu examples, looked up by key from the
 * example components. They are plain strings that are neither run nor type-checked, so a change to
 * an example or to the ContextMenu props has to be carried over by hand. They are shortened rather
 * than exact copies: some keep a single row or use an ellipsis, and the icon names differ from
 * those the live examples import. Each string begins with a line break, and a backtick or "${"
 * inside one would need escaping.
 */
export const code = {
  basic: `
<ContextMenu.Root>
  <ContextMenu.Trigger>
    <Button size="default" variant="secondary" label="메뉴 열기" />
  </ContextMenu.Trigger>
  <ContextMenu.Content>
    <ContextMenu.Row onPress={() => console.log("편집")}>
      <ThemedIcon icon={EditStroke} size={16} />
      <Typo size="sm">편집</Typo>
    </ContextMenu.Row>
    <ContextMenu.Row onPress={() => console.log("복사")}>
      <ThemedIcon icon={CopyStroke} size={16} />
      <Typo size="sm">복사</Typo>
    </ContextMenu.Row>
    <ContextMenu.Row onPress={() => console.log("삭제")}>
      <ThemedIcon icon={TrashStroke} size={16} color="destructive" />
      <Typo size="sm" fontColor="destructive">삭제</Typo>
    </ContextMenu.Row>
  </ContextMenu.Content>
</ContextMenu.Root>`,
  icon: `
<ContextMenu.Trigger>
  <View p={8} rounded="rounded-md" bg="hover">
    <ThemedIcon icon={MoreVStroke} size={20} />
  </View>
</ContextMenu.Trigger>
<ContextMenu.Content>
  <ContextMenu.Row>
    <ThemedIcon icon={ShareStroke} size={16} />
    <Typo size="sm">공유하기</Typo>
  </ContextMenu.Row>
</ContextMenu.Content>`,
  style: `
// 기본: bg="card" borderColor="border" rounded="rounded-s" p="spacing-1"
<ContextMenu.Content bg="popover" rounded="rounded-md" p="spacing-2" shadow="shadow-lg">
  <ContextMenu.Row gap={12} ph={16} pv={12}>
    <ThemedIcon icon={SettingStroke} size={20} />
    <Typo size="base">설정</Typo>
  </ContextMenu.Row>
</ContextMenu.Content>`,
  disabled: `
<ContextMenu.Row disabled>
  <ThemedIcon icon={CopyStroke} size={16} />
  <Typo size="sm">복사 (비활성화)</Typo>
</ContextMenu.Row>`,
  controlled: `
const [open, setOpen] = useState(false);

<ContextMenu.Root open={open} onOpenChange={setOpen}>
  <ContextMenu.Trigger>
    <Button label="Controlled Menu" />
  </ContextMenu.Trigger>
  <ContextMenu.Content>
    <ContextMenu.Row>
      <Typo size="sm">Action 1</Typo>
    </ContextMenu.Row>
  </ContextMenu.Content>
</ContextMenu.Root>`,
  close: `
// 메뉴를 닫지 않음
<ContextMenu.Row closeOnPress={false} onPress={() => setCount(count + 1)}>
  <Typo size="sm">+1</Typo>
</ContextMenu.Row>

// 메뉴를 닫은 뒤 실행 (기본값)
<ContextMenu.Row onPress={() => setCount(0)}>
  <Typo size="sm">리셋</Typo>
</ContextMenu.Row>`,
  position: `
<ContextMenu.Content side="bottom" align="center" sideOffset={12} alignOffset={0}>
  …
</ContextMenu.Content>`,
  complex: `
// 양 끝 정렬
<ContextMenu.Row justify="between" ph={12} pv={10}>
  …
</ContextMenu.Row>

// 세로 배치
<ContextMenu.Row row={false} col items="start" ph={12} pv={10}>
  …
</ContextMenu.Row>`,
};
