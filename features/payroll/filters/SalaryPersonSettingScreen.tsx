import { useState } from 'react';
import { View } from 'react-native';
import type { PayrollFilterStaffType } from '#/api/clients/payrollTransfer';
import type { SceneProps } from '#/core/scenes';
import { ChoiceRow } from '#/ui/choices/ChoiceRow';
import { Fact, StepHeading, StepScroll, TipBox } from '../frame/stepParts';
import { StepScreen } from '../frame/StepScreen';

declare module '#/core/scenes' {
  interface SceneProps {
    salaryPersonSetting: {
      payrollId: number;
      /** Those whom the run pays now. */
      selectPersonArray: PayrollFilterStaffType[];
      payrollFilterArray: PayrollFilterStaffType[];
      /** Closes the scene. */
      selectFilter: (selection: PayrollFilterStaffType[], payrollId: number) => void;
    };
  }
}

const tip = [
  '- 재직자 : 현재 재직중인 직원',
  '- 중도입퇴사자 : 급여를 지급해야할 귀속기간내에, 도중에',
  '입사한 직원 또는 퇴직한 직원(지급할 급여 있음)',
  '- 퇴사자 : 현재 퇴직한 상태의 직원(지급할 급여 없음)',
  '- 휴직자 : 현재 휴직중인 직원',
  '- 지급대상자 필터 설정시, 이후 자동으로 반영됩니다.',
];

/** Which kinds of staff one run pays. */
export function SalaryPersonSettingScreen({
  payrollId,
  selectPersonArray,
  payrollFilterArray,
  selectFilter,
}: SceneProps['salaryPersonSetting']) {
  const [selection, setSelection] = useState(selectPersonArray);
  const isSelected = (type: PayrollFilterStaffType) => selection.some(({ code }) => code === type.code);
  const toggle = (type: PayrollFilterStaffType) =>
    setSelection(isSelected(type) ? selection.filter(({ code }) => code !== type.code) : [...selection, type]);

  return (
    <StepScreen
      title="급여지급 대상자 필터"
      button={{ text: '저장하기', onPress: () => selectFilter(selection, payrollId) }}
    >
      <StepScroll>
        <StepHeading title="급여지급 대상자" />
        <Fact text="1. 급여 지급 대상자를 선택해주세요." />
        <TipBox title="본트렐 TIP" lines={tip} />
        <View>
          {payrollFilterArray.map((type, index) => (
            <ChoiceRow
              key={index}
              role="checkbox"
              title={type.description}
              isChosen={isSelected(type)}
              onPress={() => toggle(type)}
            />
          ))}
        </View>
      </StepScroll>
    </StepScreen>
  );
}
