/*
 * Builds ten text questions by crossing a table of two persons with a table of five questions. The
 * same tables give the names of the props, so the parent must supply a value and a handler for
 * each pair, and a new row in either table asks for new props at compile time.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { formStyles } from './formStyles';
import { TitledTextInput } from './TitledTextInput';

/**
 * The two parts are prefixes of prop names. The constant assertion keeps them as literal types,
 * without which the props could not be checked by name.
 */
const persons = [
  { value: 'firstManager', change: 'onFirstManager' },
  { value: 'secondManager', change: 'onSecondManager' },
] as const;

const questions = [
  { field: 'Name', subject: '이름을', placeholder: '홍길동', keyboardType: 'default', isRequired: true },
  {
    field: 'PhoneNumber',
    subject: '전화번호를',
    placeholder: '010-1234-5678',
    keyboardType: 'number-pad',
    isRequired: true,
  },
  { field: 'Email', subject: '이메일을', placeholder: 'name@example.com', keyboardType: 'default', isRequired: true },
  { field: 'Depart', subject: '부서명을', placeholder: '세일즈부서', keyboardType: 'default', isRequired: false },
  { field: 'Contact', subject: '연락처을', placeholder: '02-123-4567', keyboardType: 'number-pad', isRequired: false },
] as const;

type Person = (typeof persons)[number];
type Field = (typeof questions)[number]['field'];

/** A text and its handler for each question and person, such as `firstManagerName` and `onFirstManagerNameChange`. */
export type ClientManagerFormProps = Record<`${Person['value']}${Field}`, string> &
  Record<`${Person['change']}${Field}Change`, (text: string) => void>;

/** The same five questions about two contact persons, of whom only the first is required. */
export function ClientManagerForm(form: ClientManagerFormProps) {
  return (
    <View style={formStyles.rows}>
      {persons.map((person, place) => (
        <Fragment key={person.value}>
          {questions.map(({ field, subject, isRequired, ...input }, index) => {
            // Numbers run on across persons: the first person's email is 0 * 5 + 2 + 1 = 3, and
            // the second person's name is 1 * 5 + 0 + 1 = 6.
            const number = place * questions.length + index + 1;
            // The flag in the table counts only for the first person; all five questions about the
            // second are marked optional.
            const duty = isRequired && place === 0 ? '필수' : '선택';
            return (
              <TitledTextInput
                key={field}
                {...input}
                title={`${number}. (${duty}) 담당자 #${place + 1}의 ${subject} 입력해주세요.`}
                value={form[`${person.value}${field}`]}
                onChangeText={form[`${person.change}${field}Change`]}
              />
            );
          })}
        </Fragment>
      ))}
    </View>
  );
}
