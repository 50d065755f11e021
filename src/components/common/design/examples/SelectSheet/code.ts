/**
 * Holds the SelectSheet snippets that the example components pass to LiveExample as display text.
 * ITEMS is a shared fragment, inserted into the prefab and chip snippets when the module loads, so
 * it must be declared before code. Its own lines carry the indentation, which is why the
 * insertions start at the left margin.
 */
const ITEMS = `    {options.map(({ value, label }) => (
      <SelectSheet.Item key={value} value={value} label={label}>
        <SelectSheet.ItemText>{label}</SelectSheet.ItemText>
        <SelectSheet.ItemIndicator />
      </SelectSheet.Item>
    ))}`;

/**
 * Keys are read by name in the example components. The strings are not compiled, so keep them in
 * step with the live JSX by hand. Snippets that do not list their items show an items comment
 * instead.
 */
export const code = {
  prefab: `
<SelectSheet.Root currentOption={option} onChange={setOption}>
  <SelectSheet.Trigger />
  <SelectSheet.Content title="언어 선택" subtitle="표시 언어를 선택합니다">
${ITEMS}
  </SelectSheet.Content>
</SelectSheet.Root>`,
  rich: `
<SelectSheet.Root currentOption={option} onChange={setOption}>
  <SelectSheet.Trigger />
  <SelectSheet.Content title="모델 선택">
    {MODELS.map((model) => (
      <SelectSheet.Item key={model.id} value={model.id} label={model.name}>
        <Avatar type="initial" name={model.name} />
        <View flex>
          <Typo>{model.name}</Typo>
          <Typo size="xs">{model.description}</Typo>
        </View>
        <SelectSheet.ItemIndicator />
      </SelectSheet.Item>
    ))}
  </SelectSheet.Content>
</SelectSheet.Root>`,
  chip: `
<SelectSheet.Root mode="chip" currentOptions={options} onChange={setOptions}>
  <SelectSheet.Trigger />
  <SelectSheet.Content title="지원 언어">
${ITEMS}
  </SelectSheet.Content>
</SelectSheet.Root>`,
  disabled: `
// disabled + chip 모드: Chip의 X 아이콘을 눌러도 onChange가 발화하지 않음
<SelectSheet.Root mode="chip" currentOptions={options} disabled onChange={setOptions}>
  <SelectSheet.Trigger />
  <SelectSheet.Content title="지원 언어">{/* items */}</SelectSheet.Content>
</SelectSheet.Root>`,
  controlled: `
const [isOpen, setIsOpen] = useState(false);

<SelectSheet.Root
  isOpen={isOpen}
  onOpenChange={setIsOpen}
  currentOption={option}
  onChange={setOption}
>
  <SelectSheet.Trigger />
  <SelectSheet.Content title="언어 선택">{/* items */}</SelectSheet.Content>
</SelectSheet.Root>`,
};
