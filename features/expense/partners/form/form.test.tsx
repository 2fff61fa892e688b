/*
 * Checks the numbering and wiring of the company form, the disabled confirm button, and how the
 * facts of a certificate are shown. Fields are found by their accessible names, so a changed title
 * or number breaks these tests too.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { BottomConfirmButton } from './BottomConfirmButton';
import { BusinessLicenceUploadView } from './BusinessLicenceUploadView';
import { ClientCompanyForm } from './ClientCompanyForm';

test('the company form numbers its questions after those of the screen, and hands on what is typed', () => {
  // Keep this order in step with the list of field names below: the final check pairs handlers and
  // fields by position.
  const changes = {
    onNameChange: jest.fn(),
    onCompanyRegNumberChange: jest.fn(),
    onSubCompanyChange: jest.fn(),
    onOwnerNameChange: jest.fn(),
    onClientAddressDetailChange: jest.fn(),
    onBusinessStatusTextChange: jest.fn(),
    onBusinessItemTextChange: jest.fn(),
  };
  render(
    <ClientCompanyForm
      isShowCompanyType={false}
      addIndex={1}
      clientNameText=""
      companyRegNumberText=""
      subCompanyRegNumText=""
      ownerNameText=""
      clientAddressText=""
      clientAddressDetailText=""
      businessStatusText=""
      businessItemText=""
      onPressSearchAddress={jest.fn()}
      {...changes}
    />,
  );
  expect(screen.queryByText('개인사업자')).toBeNull();

  // With addIndex 1 the name is question 3 and the branch number 4-1. The read-only main address,
  // question 6, is left out, and the detail line is found by its placeholder.
  const fields = [/^3\..*상호/, /^4\. /, /^4-1\./, /^5\..*대표자/, /^상세주소/, /^7\..*업태/, /^8\..*종목/];
  fields.forEach((name, index) => fireEvent.changeText(screen.getByLabelText(name), `${index}`));
  // Each handler must have been called exactly once, with the position of its own field: the first
  // with '0', the last with '6'. Two handlers swapped by mistake would fail here.
  expect(Object.values(changes).map(({ mock }) => mock.calls)).toEqual(fields.map((_, index) => [[`${index}`]]));
});

test('the grey button takes no press', () => {
  const onPress = jest.fn();
  render(<BottomConfirmButton isConfirm={false} confirmTitle="다음" onPress={onPress} />);
  fireEvent.press(screen.getByText('다음'));
  expect(onPress).not.toHaveBeenCalled();
});

describe('what was read from a certificate', () => {
  // The other texts are fixed and not empty, so a dash on the sheet can come only from the
  // address.
  const show = (image: { uri: string } | null, mainLine: string, detailLine: string) =>
    render(
      <BusinessLicenceUploadView
        businessLicenseImage={image}
        onPressChangePhoto={jest.fn()}
        companyTypeText="법인사업자"
        companyNameText="새솔유통"
        companyRegNumberText="123-81-00001"
        subCompanyRegNumText="0001"
        ownerNameText="한가람"
        companyAddressText={mainLine}
        companyAddressDetailText={detailLine}
        businessStatusText="도소매"
        businessItemText="식자재"
      />,
    );

  // The texts are filled in here, so it is the absent picture alone that hides them.
  test('is not shown without the picture', () => {
    show(null, '새솔로 21', '');
    expect(screen.queryByText('새솔유통')).toBeNull();
  });

  test.each([
    ['새솔로 21', '1층', '새솔로 21 1층'],
    ['새솔로 21', '', '새솔로 21'],
    ['', '1층', '-'],
  ])('gives the lines %p and %p as %p', (mainLine, detailLine, shown) => {
    show({ uri: 'file:///licence.jpg' }, mainLine, detailLine);
    expect(screen.getByText(shown)).toBeTruthy();
  });
});
