import Heart from "lucide-react-native/icons/heart";
import Plus from "lucide-react-native/icons/plus";
import X from "lucide-react-native/icons/x";
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { Chip } from "@/components/common/design/Chip";
import { IconButton } from "@/components/common/design/IconButton";
import { RoundedIcon, ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { Specimen } from "./Specimen";

const BUTTON_VARIANTS = ["primary", "secondary", "outline", "brand", "brandOpacity", "plain"] as const;
const ICON_VARIANTS = ["primary", "secondary", "outline", "plain", "plain2", "brand"] as const;
const CHIP_VARIANTS = ["primary", "outline", "brand"] as const;

export function Buttons() {
  const [count, setCount] = useState(0);
  const [genres, setGenres] = useState(["로맨스", "판타지", "추리"]);
  const press = () => setCount((current) => current + 1);
  return (
    <>
      <Typo size="sm" accessibilityRole="alert">{`${count}번 눌렀어요`}</Typo>
      {BUTTON_VARIANTS.map((variant) => (
        <Specimen key={variant} title={`Button ${variant}`}>
          <Button variant={variant} label="이어하기" leftIcon={Heart} onPress={press} />
          <Button variant={variant} label="이어하기" size="default" rightIcon={Plus} onPress={press} />
          <Button variant={variant} label="이어하기" size="small" onPress={press} />
          <Button variant={variant} label="불러오는 중" size="default" loading onPress={press} />
          <Button variant={variant} label="꺼짐" size="small" disabled onPress={press} />
        </Specimen>
      ))}
      <Specimen title="Button fullWidth, onPressDisabled" column>
        <Button label="전체 너비" fullWidth onPress={press} />
        <Button label="이유를 알려 주는 버튼" fullWidth disabled onPressDisabled={press} />
      </Specimen>
      {ICON_VARIANTS.map((variant) => (
        <Specimen key={variant} title={`IconButton ${variant}`}>
          {(["large", "medium", "small"] as const).map((size) => (
            <IconButton
              key={size}
              icon={Plus}
              variant={variant}
              size={size}
              accessibilityLabel={`추가 ${variant} ${size}`}
              onPress={press}
            />
          ))}
          <IconButton icon={Plus} variant={variant} size="medium" loading accessibilityLabel="추가하는 중" />
          <IconButton icon={Plus} variant={variant} size="medium" disabled accessibilityLabel="추가 꺼짐" />
        </Specimen>
      ))}
      {CHIP_VARIANTS.map((variant) => (
        <Specimen key={variant} title={`Chip ${variant}`}>
          <Chip variant={variant} label="로맨스" leftIcon={Heart} onPress={press} />
          <Chip variant={variant} label="로맨스" size="small" onPress={press} />
          <Chip variant={variant} leftIcon={Plus} aria-label="추가" onPress={press} />
          <Chip variant={variant} label="로맨스" state="loading" />
          <Chip variant={variant} label="로맨스" leftIcon={Heart} state="disabled" />
        </Specimen>
      ))}
      <Specimen title="Chip onRightIconPress">
        {genres.map((genre) => (
          <Chip
            key={genre}
            label={genre}
            variant="outline"
            rightIcon={X}
            onPress={press}
            onRightIconPress={() => setGenres(genres.filter((each) => each !== genre))}
          />
        ))}
      </Specimen>
      <Specimen title="ThemedIcon, RoundedIcon">
        <ThemedIcon icon={Heart} />
        <ThemedIcon icon={Heart} color="brand" size={16} />
        <RoundedIcon icon={Plus} accessibilityLabel="더하기" onPress={press} />
        <RoundedIcon icon={Plus} size={20} p="spacing-1" rounded="rounded-md" borderColor="brand" />
      </Specimen>
    </>
  );
}
