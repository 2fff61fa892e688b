import { useState } from 'react';
import { View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { storeTime } from '#/core/time';
import { ChoiceRow } from '#/ui/choices/ChoiceRow';
import { StepScroll } from '../frame/stepParts';
import { StepScreen } from '../frame/StepScreen';
import { periodDates, periods } from '../runs/periods';

declare module '#/core/scenes' {
  interface SceneProps {
    /** The callback closes the scene. */
    salaryPeriodSetting: { periodIndex: number; selectPeriod: (index: number) => void };
  }
}

/** Which months' runs the payroll tab lists. */
export function SalaryPeriodSettingScreen({ periodIndex, selectPeriod }: SceneProps['salaryPeriodSetting']) {
  const [chosen, setChosen] = useState(periodIndex);
  return (
    <StepScreen title="조회기간 설정" button={{ text: '저장', onPress: () => selectPeriod(chosen) }}>
      <StepScroll>
        <View accessibilityRole="radiogroup">
          {periods.map(({ title }, index) => (
            <ChoiceRow
              key={title}
              role="radio"
              title={title}
              note={periodDates(index, storeTime())}
              isChosen={index === chosen}
              onPress={() => setChosen(index)}
            />
          ))}
        </View>
      </StepScroll>
    </StepScreen>
  );
}
