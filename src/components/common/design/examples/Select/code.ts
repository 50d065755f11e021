/**
 * Holds the source snippets shown beside the Select demos, one string per example, looked up by
 * key from the table in SelectExampleScreen. They are text, not running code: the compiler does
 * not check them, and a change to a live demo has to be repeated here by hand. Some shorten item
 * bodies to "…", and icon names such as HashtagSquareFill differ from the icons the live lists
 * import. JSX braces are literal inside these template strings, but a dollar sign directly before
 * a brace would start an interpolation, and a backtick would end the string.
 */
export const code = {
  initial: `
// 새 인터페이스: currentOption으로 라벨이 바로 표시됨
const [option, setOption] = useState<SelectOption>({ value: 'ko', label: '한국어' });

<Select.Root currentOption={option} onChange={(next) => setOption(next)}>
  <Select.Trigger /> // currentOption.label로 즉시 "한국어" 표시
  <Select.Content>
    <Select.Item value="ko" label="한국어">
      <Select.ItemText>한국어</Select.ItemText>
      <Select.ItemIndicator />
    </Select.Item>
  </Select.Content>
</Select.Root>`,
  basic: `
const [option, setOption] = useState<SelectOption | undefined>();

<Select.Root
  currentOption={option}
  onChange={(next) => setOption(next)}
  placeholder="Select an option"
  width={200}
>
  <Select.Trigger />
  <Select.Content>
    <Select.Item value="option1" label="Option 1">…</Select.Item>
    <Select.Item value="option4" label="Option 4 (disabled)" disabled>…</Select.Item>
  </Select.Content>
</Select.Root>`,
  icon: `
const [option, setOption] = useState<SelectOption>({
  value: 'exciting',
  label: 'Exciting',
  icon: HashtagSquareFill,
});

<Select.Root currentOption={option} onChange={setOption} width={180}>
  <Select.Trigger />
  <Select.Content>
    <Select.Item value="exciting" label="Exciting" icon={HashtagSquareFill}>
      <Select.ItemIcon><HashtagSquareFill /></Select.ItemIcon>
      <Select.ItemText>Exciting</Select.ItemText>
      <Select.ItemIndicator />
    </Select.Item>
  </Select.Content>
</Select.Root>`,
  multiple: `
const [options, setOptions] = useState<SelectOption[]>([
  { value: 'setting1', label: 'Setting 1' },
  { value: 'setting2', label: 'Setting 2' },
]);

<Select.Root
  mode="chip"
  currentOptions={options}
  onChange={(next) => setOptions(next)}
  placeholder="Select tags"
  width={350}
>
  <Select.Trigger />
  <Select.Content>
    <Select.Item value="setting1" label="Setting 1">…</Select.Item>
  </Select.Content>
</Select.Root>`,
  sizes: `
// Default: 40px
<Select.Root size="default" placeholder="1:1 Role-Playing Prompt" width={280}>
  <Select.Trigger />
  <Select.Content>…</Select.Content>
</Select.Root>

// Small: 32px, 아이콘 포함
<Select.Root size="small" width={150}>
  <Select.Trigger />
  <Select.Content>
    <Select.Item value="exciting" label="Exciting" icon={HashtagSquareFill}>…</Select.Item>
  </Select.Content>
</Select.Root>`,
  disabled: `
// disabled + chip 모드: Chip의 X 아이콘을 눌러도 onChange가 발화하지 않음
<Select.Root mode="chip" currentOptions={options} disabled onChange={setOptions} width={300}>
  <Select.Trigger />
  <Select.Content>…</Select.Content>
</Select.Root>`,
  error: `
<Select.Root
  currentOption={option}
  error
  placeholder="Select an option"
  width={200}
  onChange={setOption}
>
  <Select.Trigger />
  <Select.Content>
    <Select.Item value="option1" label="Option 1">…</Select.Item>
  </Select.Content>
</Select.Root>`,
  list: `
const OPTIONS: SelectOption[] = [
  { value: 'exciting', label: 'Exciting', icon: HashtagSquareFill },
  { value: 'basic', label: 'Basic', icon: HashtagSquareStroke },
];

const renderSelectItems = (options: SelectOption[]) =>
  options.map(({ value, label, icon: Icon, disabled }) => (
    <Select.Item key={value} value={value} label={label} icon={Icon} disabled={disabled}>
      {Icon && <Select.ItemIcon><Icon /></Select.ItemIcon>}
      <Select.ItemText>{label}</Select.ItemText>
      <Select.ItemIndicator />
    </Select.Item>
  ));

<Select.Root currentOption={option} onChange={setOption}>
  <Select.Trigger />
  <Select.Content>{renderSelectItems(OPTIONS)}</Select.Content>
</Select.Root>`,
};
