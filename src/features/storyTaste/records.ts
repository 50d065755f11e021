/**
 * Describes keywords in two forms: tags in groups as the server sends them, chips in categories as
 * the editor uses them.
 */
export type StoryTasteTag = { code: string; name: string; isSelected: boolean };

export type StoryTasteTagGroup = { parentName: string; items: StoryTasteTag[] };

export type PreferenceChip = { id: string; code: string; label: string; categoryKey: string };

export type PreferenceCategory = { key: string; label: string; chips: PreferenceChip[] };
