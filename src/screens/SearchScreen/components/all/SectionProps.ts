/** What the overview tells those of its sections that count what was seen. */
export type SectionProps = {
  query: string;
  /** Whether the overview is in front. */
  isActive: boolean;
  searchId?: string;
  sectionId: string;
  /** Whether the section is in view. */
  sectionVisible?: boolean;
  onSectionLayout?: (sectionId: string, y: number, height: number) => void;
  jumpTo?: (key: string) => void;
};
