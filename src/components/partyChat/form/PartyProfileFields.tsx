/*
 * Renders three controlled inputs for a member's name, one-line introduction and information. The
 * texts stay with the parent, so an edit appears only after onChange has led to new texts.
 */
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import type { PartyProfile } from "@/features/partyChat/records";

/**
 * All three keys are required, so a field without content needs "".
 */
export type ProfileTexts = Required<Pick<PartyProfile, "nickname" | "description" | "information">>;

type Props = {
  texts: ProfileTexts;
  /**
   * Receives one key at a time, such as { description: "Hi" }, to be merged into the existing
   * texts. The inputs cap them at 12, 25 and 100 characters.
   */
  onChange: (change: Partial<ProfileTexts>) => void;
  /** Why the name can't be used. */
  nicknameError?: string;
  /**
   * Fires on blur of the name input; the other two fields have no such callback.
   */
  onLeaveNickname?: () => void;
};

/** What a member tells of themselves. */
export const PartyProfileFields = ({ texts, onChange, nicknameError, onLeaveNickname }: Props) => (
  <>
    <TextField
      essential
      label="이름"
      description="AI가 기억할 나의 이름을 입력해 주세요"
      placeholder="이름은 다른 사람에게 공개돼요"
      value={texts.nickname}
      onChangeText={(nickname) => onChange({ nickname })}
      maxLength={12}
      minHeight={44}
      state={nicknameError === undefined ? "enabled" : "error"}
      errorMessage={nicknameError}
      textInputProps={{ multiline: false, onBlur: onLeaveNickname }}
      bottomAdornment={<TextFieldCounter />}
    />
    <TextField
      label="한 줄 소개"
      description="파티챗에서 표시될 한 줄 소개를 입력해 주세요"
      placeholder="한 줄 소개는 다른 사람에게 공개돼요"
      value={texts.description}
      onChangeText={(description) => onChange({ description })}
      maxLength={25}
      minHeight={44}
      textInputProps={{ multiline: false }}
      bottomAdornment={<TextFieldCounter />}
    />
    <TextField
      label="정보"
      description="AI가 기억할 나의 정보를 입력해 주세요"
      placeholder="정보는 다른 사람에게 공개되지 않아요"
      value={texts.information}
      onChangeText={(information) => onChange({ information })}
      maxLength={100}
      minHeight={100}
      bottomAdornment={<TextFieldCounter />}
    />
  </>
);
