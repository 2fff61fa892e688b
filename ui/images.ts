/** The packaged pictures by name. Written by `npm run pictures`: change the sources in assets/vector, not this file. */
import { languageService } from '#/core/language';
import { inScreenDensity as picture } from '#/platform/pictureDensity';

/**
 * Each picture is a getter, so its `require` and the call of `picture` run when the name is read
 * and not when the module loads. Reading one name touches one picture, while spreading the object
 * or taking its values would run them all. The paths are literals because Metro resolves them
 * while it builds the bundle: a file that is not there stops the build, and a picture is packaged
 * even if nobody reads it. There are no setters, so assigning to a name throws in a module. A name
 * that is not in the list reads as undefined.
 */
export const ImageAssets = {
  // The names are sorted by character code, so those with a capital come before all the others:
  // `ScheduleEmpty` stands near the top and `scheduleClose` far below. Search for a name without
  // regard to case before concluding that it is absent.
  get ContactInfoTabBar() {
    return picture(require('#/assets/ContactInfoTabBar.png'));
  },
  get Gmail() {
    return picture(require('#/assets/Gmail.png'));
  },
  get Googlelogo() {
    return picture(require('#/assets/Googlelogo.png'));
  },
  get HistoryTabBar() {
    return picture(require('#/assets/HistoryTabBar.png'));
  },
  get Quendrix() {
    return picture(require('#/assets/Quendrix.png'));
  },
  get QuendrixLogo() {
    return picture(require('#/assets/QuendrixLogo.png'));
  },
  get ScheduleEmpty() {
    return picture(require('#/assets/ScheduleEmpty.png'));
  },
  // The counterpart of `ContactInfoTabBar`. Nothing here knows which tab is active: the code that
  // draws the tab has to read one name or the other.
  get SelectContactInfoTabBar() {
    return picture(require('#/assets/SelectContactInfoTabBar.png'));
  },
  get SelectHistoryTabBar() {
    return picture(require('#/assets/SelectHistoryTabBar.png'));
  },
  get accessTime() {
    return picture(require('#/assets/accessTime.png'));
  },
  get addClient() {
    return picture(require('#/assets/addClient.png'));
  },
  get addstore() {
    return picture(require('#/assets/addstore.png'));
  },
  get appIcon() {
    return picture(require('#/assets/appIcon.png'));
  },
  get artboard3X() {
    return picture(require('#/assets/artboard3X.png'));
  },
  get artboardCopy23X() {
    return picture(require('#/assets/artboardCopy23X.png'));
  },
  get artboardCopy33X() {
    return picture(require('#/assets/artboardCopy33X.png'));
  },
  // It stands after `artboardCopy33X` because the order goes character by character: at the place
  // where they differ, the digit 3 comes before the letter X.
  get artboardCopy3X() {
    return picture(require('#/assets/artboardCopy3X.png'));
  },
  get artboardCopy43X() {
    return picture(require('#/assets/artboardCopy43X.png'));
  },
  // The three `artwork_` pictures in this object are the same in every language. `artwork_time_01`
  // and `artwork_time_02` are not here: they come from `getImgPath`.
  get artwork_calendar() {
    return picture(require('#/assets/artwork_calendar.png'));
  },
  get artwork_delivery() {
    return picture(require('#/assets/artwork_delivery.png'));
  },
  get artwork_low_battery() {
    return picture(require('#/assets/artwork_low_battery.png'));
  },
  get autoPlayImage() {
    return picture(require('#/assets/autoPlayImage.png'));
  },
  // Not the same file as `leftArrow`, `naviBack`, `icBack` or `btn_navi_back`. Exchanging one for
  // another changes the picture on the screen, so compare the files first.
  get backLeftArrow() {
    return picture(require('#/assets/backLeftArrow.png'));
  },
  get backShape() {
    return picture(require('#/assets/backShape.png'));
  },
  get beaconBig() {
    return picture(require('#/assets/beaconBig.png'));
  },
  get beaconSmall() {
    return picture(require('#/assets/beaconSmall.png'));
  },
  get beware() {
    return picture(require('#/assets/beware.png'));
  },
  get bitmap() {
    return picture(require('#/assets/bitmap.png'));
  },
  // The first of this pair is `bitmap`, without a digit, so a name built by counting from 1 would
  // miss it.
  get bitmap2() {
    return picture(require('#/assets/bitmap2.png'));
  },
  get blueAppIcon() {
    return picture(require('#/assets/blueAppIcon.png'));
  },
  get blueMail() {
    return picture(require('#/assets/blueMail.png'));
  },
  // Big and small are two files, not one picture at two scales. The choice is made by name, and
  // the size on the screen still comes from the style of the image that shows it.
  get bluetoothBig() {
    return picture(require('#/assets/bluetoothBig.png'));
  },
  get bluetoothSmall() {
    return picture(require('#/assets/bluetoothSmall.png'));
  },
  // The four `bm` pictures are separate names and not an array. Code that builds the name from a
  // number has to keep it between 1 and 4, for `bm5` reads as undefined.
  get bm1() {
    return picture(require('#/assets/bm1.png'));
  },
  get bm2() {
    return picture(require('#/assets/bm2.png'));
  },
  get bm3() {
    return picture(require('#/assets/bm3.png'));
  },
  get bm4() {
    return picture(require('#/assets/bm4.png'));
  },
  // The pictures of banks stand where the alphabet puts them, among all the others. No list of
  // them exists here, so code that goes from a bank to its picture needs a table of its own, and a
  // new bank needs an entry there as well as a picture.
  get bnkBank() {
    return picture(require('#/assets/bnkBank.png'));
  },
  get bnkKNBank() {
    return picture(require('#/assets/bnkKNBank.png'));
  },
  // Buttons are spelled in two ways. Those in camel case stand first, as capitals sort before the
  // underscore: `btnPlus` comes directly before `btn_arrow_down`. Look in both runs before adding
  // a button.
  get btnArrowNext() {
    return picture(require('#/assets/btnArrowNext.png'));
  },
  get btnArrowNextBlue() {
    return picture(require('#/assets/btnArrowNextBlue.png'));
  },
  get btnMinus() {
    return picture(require('#/assets/btnMinus.png'));
  },
  get btnPlus() {
    return picture(require('#/assets/btnPlus.png'));
  },
  // The direction is in the file: nothing here turns a picture. A control that opens and closes
  // reads `btn_arrow_down` or `btn_arrow_up` by its own state, or rotates one of them in its
  // style.
  get btn_arrow_down() {
    return picture(require('#/assets/btn_arrow_down.png'));
  },
  get btn_arrow_gray() {
    return picture(require('#/assets/btn_arrow_gray.png'));
  },
  get btn_arrow_up() {
    return picture(require('#/assets/btn_arrow_up.png'));
  },
  get btn_arrow_updown() {
    return picture(require('#/assets/btn_arrow_updown.png'));
  },
  // The date field shows this one when its owner gives no `iconSource`. As that is a default
  // parameter, the getter runs again at each render of such a field. The field draws it 24 by 24
  // and keeps its proportions, so a replacement of another shape leaves a margin and is not
  // stretched.
  get btn_calendar() {
    return picture(require('#/assets/btn_calendar.png'));
  },
  // A different pair from `btn_checkbox_off` and `btn_checkbox_on`. Take both states from the same
  // pair, or the control changes its look as well as its state.
  get btn_check_off() {
    return picture(require('#/assets/btn_check_off.png'));
  },
  get btn_check_on() {
    return picture(require('#/assets/btn_check_on.png'));
  },
  // Has no counterpart for the off state: a name built from the state, `btn_check_off_36`, reads
  // as undefined.
  get btn_check_on_36() {
    return picture(require('#/assets/btn_check_on_36.png'));
  },
  get btn_checkbox_off() {
    return picture(require('#/assets/btn_checkbox_off.png'));
  },
  get btn_checkbox_on() {
    return picture(require('#/assets/btn_checkbox_on.png'));
  },
  get btn_create_white() {
    return picture(require('#/assets/btn_create_white.png'));
  },
  get btn_edit() {
    return picture(require('#/assets/btn_edit.png'));
  },
  get btn_help() {
    return picture(require('#/assets/btn_help.png'));
  },
  get btn_icon_add() {
    return picture(require('#/assets/btn_icon_add.png'));
  },
  // In pairs such as this one off comes before on, because the order is alphabetical. The position
  // says nothing about which state is the default.
  get btn_mylocation_off() {
    return picture(require('#/assets/btn_mylocation_off.png'));
  },
  get btn_mylocation_on() {
    return picture(require('#/assets/btn_mylocation_on.png'));
  },
  get btn_navi_back() {
    return picture(require('#/assets/btn_navi_back.png'));
  },
  get btn_navi_closed() {
    return picture(require('#/assets/btn_navi_closed.png'));
  },
  get btn_navi_livechat() {
    return picture(require('#/assets/btn_navi_livechat.png'));
  },
  get btn_popup_closed() {
    return picture(require('#/assets/btn_popup_closed.png'));
  },
  get btn_radio_off() {
    return picture(require('#/assets/btn_radio_off.png'));
  },
  get btn_radio_on() {
    return picture(require('#/assets/btn_radio_on.png'));
  },
  get btn_refresh() {
    return picture(require('#/assets/btn_refresh.png'));
  },
  get btn_repeatClose() {
    return picture(require('#/assets/btn_repeatClose.png'));
  },
  get btn_setting() {
    return picture(require('#/assets/btn_setting.png'));
  },
  get btn_trash_white() {
    return picture(require('#/assets/btn_trash_white.png'));
  },
  get btn_x() {
    return picture(require('#/assets/btn_x.png'));
  },
  // Types 1 and 3 are divided further and type 2 is not. Type 1 has the parts 1 and 2, and type 3
  // has the parts 1 to 3, each with an off and an on picture.
  get buildingType1_1_off() {
    return picture(require('#/assets/buildingType1_1_off.png'));
  },
  get buildingType1_1_on() {
    return picture(require('#/assets/buildingType1_1_on.png'));
  },
  get buildingType1_2_off() {
    return picture(require('#/assets/buildingType1_2_off.png'));
  },
  get buildingType1_2_on() {
    return picture(require('#/assets/buildingType1_2_on.png'));
  },
  // Without a part in its name: code that builds names from type and part must leave the part out
  // here, since `buildingType2_1_off` reads as undefined.
  get buildingType2_off() {
    return picture(require('#/assets/buildingType2_off.png'));
  },
  get buildingType2_on() {
    return picture(require('#/assets/buildingType2_on.png'));
  },
  get buildingType3_1_off() {
    return picture(require('#/assets/buildingType3_1_off.png'));
  },
  get buildingType3_1_on() {
    return picture(require('#/assets/buildingType3_1_on.png'));
  },
  get buildingType3_2_off() {
    return picture(require('#/assets/buildingType3_2_off.png'));
  },
  get buildingType3_2_on() {
    return picture(require('#/assets/buildingType3_2_on.png'));
  },
  get buildingType3_3_off() {
    return picture(require('#/assets/buildingType3_3_off.png'));
  },
  get buildingType3_3_on() {
    return picture(require('#/assets/buildingType3_3_on.png'));
  },
  get calculator() {
    return picture(require('#/assets/calculator.png'));
  },
  get calendar_arrow() {
    return picture(require('#/assets/calendar_arrow.png'));
  },
  get call() {
    return picture(require('#/assets/call.png'));
  },
  get cameraImg() {
    return picture(require('#/assets/cameraImg.png'));
  },
  get cardConnect() {
    return picture(require('#/assets/cardConnect.png'));
  },
  get cashReceipt() {
    return picture(require('#/assets/cashReceipt.png'));
  },
  get character() {
    return picture(require('#/assets/character.png'));
  },
  get chaticonblue() {
    return picture(require('#/assets/chaticonblue.png'));
  },
  // One of several check marks, with `checkBlue`, `checkOn` and `checkOnIc` beside it and
  // `nonCheck`, `selectedCheck` and `unSelectedCheck` further down. They are separate files, so
  // changing this one leaves the others as they are.
  get check() {
    return picture(require('#/assets/check.png'));
  },
  get checkBlue() {
    return picture(require('#/assets/checkBlue.png'));
  },
  get checkOn() {
    return picture(require('#/assets/checkOn.png'));
  },
  get checkOnIc() {
    return picture(require('#/assets/checkOnIc.png'));
  },
  get citiBank() {
    return picture(require('#/assets/citiBank.png'));
  },
  // Other pictures for closing are spread over the list: `closePopup`, `contractClose`, `icClose`,
  // `modalClose`, `outlinedUiClose`, `popupClose` and `scheduleClose`, besides the buttons
  // `btn_navi_closed`, `btn_popup_closed` and `btn_x`. Replacing one of them does not change the
  // rest.
  get close() {
    return picture(require('#/assets/close.png'));
  },
  get closePopup() {
    return picture(require('#/assets/closePopup.png'));
  },
  get closedGray() {
    return picture(require('#/assets/closedGray.png'));
  },
  get cloudCheck() {
    return picture(require('#/assets/cloudCheck.png'));
  },
  // A second file for another colour. A picture of a single colour can also be recoloured with
  // `tintColor` in its style, which saves adding a file for each shade.
  get cloudCheckBlack() {
    return picture(require('#/assets/cloudCheckBlack.png'));
  },
  get cloudUpload() {
    return picture(require('#/assets/cloudUpload.png'));
  },
  get comment() {
    return picture(require('#/assets/comment.png'));
  },
  get commuteBanner() {
    return picture(require('#/assets/commuteBanner.png'));
  },
  // Its counterpart is `selectContact`, which the alphabet puts far below. Change the two
  // together, or the icon will jump between two designs when it is selected.
  get contact() {
    return picture(require('#/assets/contact.png'));
  },
  get contactSection() {
    return picture(require('#/assets/contactSection.png'));
  },
  get contractClose() {
    return picture(require('#/assets/contractClose.png'));
  },
  get copyImage() {
    return picture(require('#/assets/copyImage.png'));
  },
  // The counterpart takes a prefix and a capital: `costClientTab` becomes `selectCostClientTab`.
  // The same holds for `costProcessTab` and `costProductTab`, while `costHome` and `costLogo` have
  // no such partner.
  get costClientTab() {
    return picture(require('#/assets/costClientTab.png'));
  },
  get costHome() {
    return picture(require('#/assets/costHome.png'));
  },
  get costLogo() {
    return picture(require('#/assets/costLogo.png'));
  },
  get costProcessTab() {
    return picture(require('#/assets/costProcessTab.png'));
  },
  get costProductTab() {
    return picture(require('#/assets/costProductTab.png'));
  },
  // The numbers run from 1 to 4. Other series have other lengths and other places for the number:
  // `leadStep1` goes on to 6, and in `step1Img` the number stands in the middle.
  get dStep1() {
    return picture(require('#/assets/dStep1.png'));
  },
  get dStep2() {
    return picture(require('#/assets/dStep2.png'));
  },
  get dStep3() {
    return picture(require('#/assets/dStep3.png'));
  },
  get dStep4() {
    return picture(require('#/assets/dStep4.png'));
  },
  get dashProfileManagement() {
    return picture(require('#/assets/dashProfileManagement.png'));
  },
  // Its partner is `selectedRectangle`; the pair does not follow the off and on endings used
  // elsewhere.
  get defaultRectangle() {
    return picture(require('#/assets/defaultRectangle.png'));
  },
  get dgBank() {
    return picture(require('#/assets/dgBank.png'));
  },
  get documentShare() {
    return picture(require('#/assets/documentShare.png'));
  },
  get edit() {
    return picture(require('#/assets/edit.png'));
  },
  get editIc() {
    return picture(require('#/assets/editIc.png'));
  },
  get empty_image() {
    return picture(require('#/assets/empty_image.png'));
  },
  get estimate() {
    return picture(require('#/assets/estimate.png'));
  },
  get faceIdBlue() {
    return picture(require('#/assets/faceIdBlue.png'));
  },
  // A GIF and not a PNG, so the extension in the path differs. React Native on Android plays a GIF
  // only when the app's build includes Fresco's support for animated GIFs; without it the picture
  // does not move.
  get fire() {
    return picture(require('#/assets/fire.gif'));
  },
  get fixedCost() {
    return picture(require('#/assets/fixedCost.png'));
  },
  get gift() {
    return picture(require('#/assets/gift.png'));
  },
  get group() {
    return picture(require('#/assets/group.png'));
  },
  // The numbers are compared as text: 13 and 17 come before 2, and 29 before 4. They have gaps
  // too, so these names cannot be gone through by counting.
  get group13() {
    return picture(require('#/assets/group13.png'));
  },
  get group17() {
    return picture(require('#/assets/group17.png'));
  },
  get group2() {
    return picture(require('#/assets/group2.png'));
  },
  get group20() {
    return picture(require('#/assets/group20.png'));
  },
  get group23() {
    return picture(require('#/assets/group23.png'));
  },
  get group24() {
    return picture(require('#/assets/group24.png'));
  },
  get group29() {
    return picture(require('#/assets/group29.png'));
  },
  get group4() {
    return picture(require('#/assets/group4.png'));
  },
  get group42() {
    return picture(require('#/assets/group42.png'));
  },
  get group5() {
    return picture(require('#/assets/group5.png'));
  },
  get hanaBank() {
    return picture(require('#/assets/hanaBank.png'));
  },
  get headerKelvo() {
    return picture(require('#/assets/headerKelvo.png'));
  },
  get headerNoti() {
    return picture(require('#/assets/headerNoti.png'));
  },
  get headerSetting() {
    return picture(require('#/assets/headerSetting.png'));
  },
  // The other GIF of the list, beside `fire`. Turning it into a PNG would leave a still picture
  // and needs the path here changed as well.
  get helloKelvo() {
    return picture(require('#/assets/helloKelvo.gif'));
  },
  // Separate from `HistoryTabBar` at the top of the list. Each has its own counterpart,
  // `selectHistory` for this one and `SelectHistoryTabBar` for the other, and the capital decides
  // which is read.
  get history() {
    return picture(require('#/assets/history.png'));
  },
  get homeTaxSync() {
    return picture(require('#/assets/homeTaxSync.png'));
  },
  get hometaxConnect() {
    return picture(require('#/assets/hometaxConnect.png'));
  },
  get ibkBank() {
    return picture(require('#/assets/ibkBank.png'));
  },
  // Icons come under several prefixes, and sorting keeps each apart: first `ic` with a capital,
  // then `ic_`, then `icn_`, and at last `icon`. One subject can occur in more than one of them,
  // as `icSearch` and `icon_search` do, each with a file of its own.
  get icAccessAlarm() {
    return picture(require('#/assets/icAccessAlarm.png'));
  },
  get icAccountCircle() {
    return picture(require('#/assets/icAccountCircle.png'));
  },
  get icAdd() {
    return picture(require('#/assets/icAdd.png'));
  },
  get icAddBlack() {
    return picture(require('#/assets/icAddBlack.png'));
  },
  get icAddCircleOutline() {
    return picture(require('#/assets/icAddCircleOutline.png'));
  },
  get icAddProfile() {
    return picture(require('#/assets/icAddProfile.png'));
  },
  get icAlarm() {
    return picture(require('#/assets/icAlarm.png'));
  },
  // Here the chosen state is marked by an ending, as in `icPauseSelected`, `icSendSelected` and
  // the tab bar icons. Elsewhere it is a prefix or `_on`, so no single rule leads from a picture
  // to its counterpart.
  get icAlarmSelected() {
    return picture(require('#/assets/icAlarmSelected.png'));
  },
  get icBack() {
    return picture(require('#/assets/icBack.png'));
  },
  get icBell() {
    return picture(require('#/assets/icBell.png'));
  },
  get icBellBlue() {
    return picture(require('#/assets/icBellBlue.png'));
  },
  get icBluetooth() {
    return picture(require('#/assets/icBluetooth.png'));
  },
  get icBluetoothBlue() {
    return picture(require('#/assets/icBluetoothBlue.png'));
  },
  get icCall() {
    return picture(require('#/assets/icCall.png'));
  },
  get icCallMissed() {
    return picture(require('#/assets/icCallMissed.png'));
  },
  get icCameraAlt() {
    return picture(require('#/assets/icCameraAlt.png'));
  },
  get icChatBubbleOutline() {
    return picture(require('#/assets/icChatBubbleOutline.png'));
  },
  // The unchecked counterpart is `icUnCheckCircle`, with the negation after the `ic`, so it stands
  // further down among the names with U.
  get icCheckCircle() {
    return picture(require('#/assets/icCheckCircle.png'));
  },
  get icClose() {
    return picture(require('#/assets/icClose.png'));
  },
  get icContentCopy() {
    return picture(require('#/assets/icContentCopy.png'));
  },
  get icCreate() {
    return picture(require('#/assets/icCreate.png'));
  },
  get icDelete() {
    return picture(require('#/assets/icDelete.png'));
  },
  get icDone() {
    return picture(require('#/assets/icDone.png'));
  },
  get icEdit() {
    return picture(require('#/assets/icEdit.png'));
  },
  get icEmail() {
    return picture(require('#/assets/icEmail.png'));
  },
  get icEvent() {
    return picture(require('#/assets/icEvent.png'));
  },
  get icExpandMore() {
    return picture(require('#/assets/icExpandMore.png'));
  },
  get icFileDownload() {
    return picture(require('#/assets/icFileDownload.png'));
  },
  get icFileUpload() {
    return picture(require('#/assets/icFileUpload.png'));
  },
  get icFlag() {
    return picture(require('#/assets/icFlag.png'));
  },
  get icGreenMail() {
    return picture(require('#/assets/icGreenMail.png'));
  },
  get icGreenSms() {
    return picture(require('#/assets/icGreenSms.png'));
  },
  get icHeadsetMic() {
    return picture(require('#/assets/icHeadsetMic.png'));
  },
  get icImage() {
    return picture(require('#/assets/icImage.png'));
  },
  get icImageBackgorundCircle() {
    return picture(require('#/assets/icImageBackgorundCircle.png'));
  },
  get icInfo() {
    return picture(require('#/assets/icInfo.png'));
  },
  get icKeyboardArrowLeft() {
    return picture(require('#/assets/icKeyboardArrowLeft.png'));
  },
  get icLabelOutline() {
    return picture(require('#/assets/icLabelOutline.png'));
  },
  get icLocalPhone() {
    return picture(require('#/assets/icLocalPhone.png'));
  },
  get icLogo() {
    return picture(require('#/assets/icLogo.png'));
  },
  get icNext() {
    return picture(require('#/assets/icNext.png'));
  },
  get icOpenInBrowser() {
    return picture(require('#/assets/icOpenInBrowser.png'));
  },
  get icOpenInNew() {
    return picture(require('#/assets/icOpenInNew.png'));
  },
  get icPause() {
    return picture(require('#/assets/icPause.png'));
  },
  get icPauseSelected() {
    return picture(require('#/assets/icPauseSelected.png'));
  },
  get icProfileDefault() {
    return picture(require('#/assets/icProfileDefault.png'));
  },
  get icRemoveRedEye() {
    return picture(require('#/assets/icRemoveRedEye.png'));
  },
  get icSearch() {
    return picture(require('#/assets/icSearch.png'));
  },
  get icSend() {
    return picture(require('#/assets/icSend.png'));
  },
  get icSendSelected() {
    return picture(require('#/assets/icSendSelected.png'));
  },
  get icSettings() {
    return picture(require('#/assets/icSettings.png'));
  },
  get icSettingsPower() {
    return picture(require('#/assets/icSettingsPower.png'));
  },
  get icShare() {
    return picture(require('#/assets/icShare.png'));
  },
  // One star, empty or full by name. A rating has to read one of the two for each star it draws; a
  // half star has no picture under these names.
  get icStarOff() {
    return picture(require('#/assets/icStarOff.png'));
  },
  get icStarOn() {
    return picture(require('#/assets/icStarOn.png'));
  },
  get icSyncFail() {
    return picture(require('#/assets/icSyncFail.png'));
  },
  get icTextLogo() {
    return picture(require('#/assets/icTextLogo.png'));
  },
  get icUnCheckCircle() {
    return picture(require('#/assets/icUnCheckCircle.png'));
  },
  // The counterpart of `icVerifiedUser`. It is only a picture: whether a user is verified is
  // decided by the code that reads one of the two names.
  get icUnVerifiedUser() {
    return picture(require('#/assets/icUnVerifiedUser.png'));
  },
  get icUnfoldMore() {
    return picture(require('#/assets/icUnfoldMore.png'));
  },
  get icVerifiedUser() {
    return picture(require('#/assets/icVerifiedUser.png'));
  },
  get icZorvel() {
    return picture(require('#/assets/icZorvel.png'));
  },
  get ic_lang_check() {
    return picture(require('#/assets/ic_lang_check.png'));
  },
  get ic_near_me() {
    return picture(require('#/assets/ic_near_me.png'));
  },
  get ic_phone_iphone() {
    return picture(require('#/assets/ic_phone_iphone.png'));
  },
  get ic_place() {
    return picture(require('#/assets/ic_place.png'));
  },
  get ic_telephone() {
    return picture(require('#/assets/ic_telephone.png'));
  },
  get ic_warning() {
    return picture(require('#/assets/ic_warning.png'));
  },
  // Not the picture that the date field shows by default; that is `btn_calendar`.
  get icn_calendar() {
    return picture(require('#/assets/icn_calendar.png'));
  },
  get icn_dashboard_noschedule() {
    return picture(require('#/assets/icn_dashboard_noschedule.png'));
  },
  get icn_smallx() {
    return picture(require('#/assets/icn_smallx.png'));
  },
  // The number in the name has no effect on layout. The size on the screen is set by the style, or
  // by the picture's own size where the style gives none.
  get icon24Px() {
    return picture(require('#/assets/icon24Px.png'));
  },
  get iconArrowRight() {
    return picture(require('#/assets/iconArrowRight.png'));
  },
  get icon_add_worklog() {
    return picture(require('#/assets/icon_add_worklog.png'));
  },
  get icon_bluetooth() {
    return picture(require('#/assets/icon_bluetooth.png'));
  },
  // A third picture beside `icon_check_off` and `icon_check_on`. It carries no state in its name,
  // so it does not belong in a control that switches between the other two.
  get icon_check() {
    return picture(require('#/assets/icon_check.png'));
  },
  get icon_check_off() {
    return picture(require('#/assets/icon_check_off.png'));
  },
  get icon_check_on() {
    return picture(require('#/assets/icon_check_on.png'));
  },
  get icon_del_worklog() {
    return picture(require('#/assets/icon_del_worklog.png'));
  },
  get icon_edit_photo() {
    return picture(require('#/assets/icon_edit_photo.png'));
  },
  get icon_editorder() {
    return picture(require('#/assets/icon_editorder.png'));
  },
  // The two eyes tell nothing about the text they stand beside. The component that reads them has
  // to change the picture and the visibility from the same state, or they drift apart.
  get icon_eyes_off() {
    return picture(require('#/assets/icon_eyes_off.png'));
  },
  get icon_eyes_on() {
    return picture(require('#/assets/icon_eyes_on.png'));
  },
  get icon_info() {
    return picture(require('#/assets/icon_info.png'));
  },
  get icon_kelvonoti() {
    return picture(require('#/assets/icon_kelvonoti.png'));
  },
  get icon_mail() {
    return picture(require('#/assets/icon_mail.png'));
  },
  get icon_phone() {
    return picture(require('#/assets/icon_phone.png'));
  },
  get icon_search() {
    return picture(require('#/assets/icon_search.png'));
  },
  get icon_settings_noti() {
    return picture(require('#/assets/icon_settings_noti.png'));
  },
  // There are also `wifiBig` and `wifiSmall` in this object, and `wifi2`, which depends on the
  // language and is reached through `getImgPath`.
  get icon_wifi_gray() {
    return picture(require('#/assets/icon_wifi_gray.png'));
  },
  get iconsIcMore() {
    return picture(require('#/assets/iconsIcMore.png'));
  },
  get img_accountant_banner() {
    return picture(require('#/assets/img_accountant_banner.png'));
  },
  get img_accountant_invite() {
    return picture(require('#/assets/img_accountant_invite.png'));
  },
  get img_popup_CMS() {
    return picture(require('#/assets/img_popup_CMS.png'));
  },
  // Goes with `outboundCalls` and `missedCalls`. The three stand apart in the list, so a change of
  // design is easily left incomplete.
  get inboundCalls() {
    return picture(require('#/assets/inboundCalls.png'));
  },
  get infoIcon() {
    return picture(require('#/assets/infoIcon.png'));
  },
  get infoIconBig() {
    return picture(require('#/assets/infoIconBig.png'));
  },
  // Four slides, each a name of its own. Adding a fifth here does not show it: the screen that
  // goes through them has to know its name.
  get initalSlide1() {
    return picture(require('#/assets/initalSlide1.png'));
  },
  get initalSlide2() {
    return picture(require('#/assets/initalSlide2.png'));
  },
  get initalSlide3() {
    return picture(require('#/assets/initalSlide3.png'));
  },
  get initalSlide4() {
    return picture(require('#/assets/initalSlide4.png'));
  },
  get intercom() {
    return picture(require('#/assets/intercom.png'));
  },
  get invalidName() {
    return picture(require('#/assets/invalidName.png'));
  },
  get itemExpense() {
    return picture(require('#/assets/itemExpense.png'));
  },
  get itemHr() {
    return picture(require('#/assets/itemHr.png'));
  },
  get itemQuendrix() {
    return picture(require('#/assets/itemQuendrix.png'));
  },
  get jbBnak() {
    return picture(require('#/assets/jbBnak.png'));
  },
  get jejuBank() {
    return picture(require('#/assets/jejuBank.png'));
  },
  get kBank() {
    return picture(require('#/assets/kBank.png'));
  },
  get kakaoBank() {
    return picture(require('#/assets/kakaoBank.png'));
  },
  get kbBank() {
    return picture(require('#/assets/kbBank.png'));
  },
  get kdbBank() {
    return picture(require('#/assets/kdbBank.png'));
  },
  get kelvoSticker() {
    return picture(require('#/assets/kelvoSticker.png'));
  },
  get kelvochat() {
    return picture(require('#/assets/kelvochat.png'));
  },
  get kelvoxss() {
    return picture(require('#/assets/kelvoxss.png'));
  },
  get kjBank() {
    return picture(require('#/assets/kjBank.png'));
  },
  // The longest numbered series of the list, from 1 to 6. Code that goes through it needs that
  // limit, for the list does not tell it.
  get leadStep1() {
    return picture(require('#/assets/leadStep1.png'));
  },
  get leadStep2() {
    return picture(require('#/assets/leadStep2.png'));
  },
  get leadStep3() {
    return picture(require('#/assets/leadStep3.png'));
  },
  get leadStep4() {
    return picture(require('#/assets/leadStep4.png'));
  },
  get leadStep5() {
    return picture(require('#/assets/leadStep5.png'));
  },
  get leadStep6() {
    return picture(require('#/assets/leadStep6.png'));
  },
  get leftArrow() {
    return picture(require('#/assets/leftArrow.png'));
  },
  get license() {
    return picture(require('#/assets/license.png'));
  },
  get livechatPhoto() {
    return picture(require('#/assets/livechatPhoto.png'));
  },
  get loopCircle() {
    return picture(require('#/assets/loopCircle.png'));
  },
  get makeQuendrix() {
    return picture(require('#/assets/makeQuendrix.png'));
  },
  get makeStoreArrowDown() {
    return picture(require('#/assets/makeStoreArrowDown.png'));
  },
  get marketing() {
    return picture(require('#/assets/marketing.png'));
  },
  get mask() {
    return picture(require('#/assets/mask.png'));
  },
  get message() {
    return picture(require('#/assets/message.png'));
  },
  get mgBank() {
    return picture(require('#/assets/mgBank.png'));
  },
  get missedCalls() {
    return picture(require('#/assets/missedCalls.png'));
  },
  get modalClose() {
    return picture(require('#/assets/modalClose.png'));
  },
  get naviBack() {
    return picture(require('#/assets/naviBack.png'));
  },
  get naviLivechat() {
    return picture(require('#/assets/naviLivechat.png'));
  },
  get next() {
    return picture(require('#/assets/next.png'));
  },
  get nhBank() {
    return picture(require('#/assets/nhBank.png'));
  },
  // Nothing falls back to this picture by itself. An image that fails to load stays empty unless
  // the component that shows it reads this name, `noProductImage` or another placeholder.
  get noImage() {
    return picture(require('#/assets/noImage.png'));
  },
  get noProductImage() {
    return picture(require('#/assets/noProductImage.png'));
  },
  get nonCheck() {
    return picture(require('#/assets/nonCheck.png'));
  },
  // The partner of `selectedRegular`, as `notSelectedRetire` is of `selectedRetire`. This is
  // another spelling of the negation than in `unSelectedCheck` or `unselectedWorkFlow`.
  get notSelectedRegular() {
    return picture(require('#/assets/notSelectedRegular.png'));
  },
  get notSelectedRetire() {
    return picture(require('#/assets/notSelectedRetire.png'));
  },
  get numpadBackspace() {
    return picture(require('#/assets/numpadBackspace.png'));
  },
  get ocrCamera() {
    return picture(require('#/assets/ocrCamera.png'));
  },
  get openDrawer() {
    return picture(require('#/assets/openDrawer.png'));
  },
  get outboundCalls() {
    return picture(require('#/assets/outboundCalls.png'));
  },
  get outlinedUiClose() {
    return picture(require('#/assets/outlinedUiClose.png'));
  },
  get paperReceipt() {
    return picture(require('#/assets/paperReceipt.png'));
  },
  get payBanner() {
    return picture(require('#/assets/payBanner.png'));
  },
  get pdfImage() {
    return picture(require('#/assets/pdfImage.png'));
  },
  get permissionBackground() {
    return picture(require('#/assets/permissionBackground.png'));
  },
  get picHolder() {
    return picture(require('#/assets/picHolder.png'));
  },
  // A placeholder by name only: a component has to choose it where a profile has no picture, since
  // the getter takes no argument and cannot know.
  get placeholder_profile() {
    return picture(require('#/assets/placeholder_profile.png'));
  },
  get play() {
    return picture(require('#/assets/play.png'));
  },
  get plusshop() {
    return picture(require('#/assets/plusshop.png'));
  },
  get popupClose() {
    return picture(require('#/assets/popupClose.png'));
  },
  get portoneConnect() {
    return picture(require('#/assets/portoneConnect.png'));
  },
  get postBank() {
    return picture(require('#/assets/postBank.png'));
  },
  get posting() {
    return picture(require('#/assets/posting.png'));
  },
  get powered_by_google_on_white() {
    return picture(require('#/assets/powered_by_google_on_white.png'));
  },
  get privacyStep() {
    return picture(require('#/assets/privacyStep.png'));
  },
  // The second step is written as a word, and the first, `privacyStep`, has no number at all, so
  // the two cannot be reached by counting.
  get privacyStepSecond() {
    return picture(require('#/assets/privacyStepSecond.png'));
  },
  get processImage() {
    return picture(require('#/assets/processImage.png'));
  },
  get quendrixMark() {
    return picture(require('#/assets/quendrixMark.png'));
  },
  get question() {
    return picture(require('#/assets/question.png'));
  },
  get right() {
    return picture(require('#/assets/right.png'));
  },
  get routine() {
    return picture(require('#/assets/routine.png'));
  },
  get rss() {
    return picture(require('#/assets/rss.png'));
  },
  // Counting starts at 2: the first is plain `rss`, and `rss1` reads as undefined.
  get rss2() {
    return picture(require('#/assets/rss2.png'));
  },
  get rss3() {
    return picture(require('#/assets/rss3.png'));
  },
  get salaryAi() {
    return picture(require('#/assets/salaryAi.png'));
  },
  get salesInvoice() {
    return picture(require('#/assets/salesInvoice.png'));
  },
  get sbiBank() {
    return picture(require('#/assets/sbiBank.png'));
  },
  get scBank() {
    return picture(require('#/assets/scBank.png'));
  },
  get scheduleClose() {
    return picture(require('#/assets/scheduleClose.png'));
  },
  get schedule_arrow_down() {
    return picture(require('#/assets/schedule_arrow_down.png'));
  },
  get search() {
    return picture(require('#/assets/search.png'));
  },
  get searchBackground() {
    return picture(require('#/assets/searchBackground.png'));
  },
  get searchFill() {
    return picture(require('#/assets/searchFill.png'));
  },
  get searchFrame() {
    return picture(require('#/assets/searchFrame.png'));
  },
  get selectContact() {
    return picture(require('#/assets/selectContact.png'));
  },
  get selectCostClientTab() {
    return picture(require('#/assets/selectCostClientTab.png'));
  },
  get selectCostProcessTab() {
    return picture(require('#/assets/selectCostProcessTab.png'));
  },
  get selectCostProductTab() {
    return picture(require('#/assets/selectCostProductTab.png'));
  },
  get selectHistory() {
    return picture(require('#/assets/selectHistory.png'));
  },
  // Its counterpart is `unSelectedCallback`, with a capital S.
  get selectedCallback() {
    return picture(require('#/assets/selectedCallback.png'));
  },
  get selectedCheck() {
    return picture(require('#/assets/selectedCheck.png'));
  },
  get selectedRectangle() {
    return picture(require('#/assets/selectedRectangle.png'));
  },
  get selectedRegular() {
    return picture(require('#/assets/selectedRegular.png'));
  },
  get selectedRetire() {
    return picture(require('#/assets/selectedRetire.png'));
  },
  // Its counterpart is `unselectedWorkFlow`, with a small s, unlike the one for
  // `selectedCallback`. A name built from one prefix for both would find only one of them.
  get selectedWorkFlow() {
    return picture(require('#/assets/selectedWorkFlow.png'));
  },
  get setting() {
    return picture(require('#/assets/setting.png'));
  },
  get shBank() {
    return picture(require('#/assets/shBank.png'));
  },
  get shape() {
    return picture(require('#/assets/shape.png'));
  },
  get shinhanBank() {
    return picture(require('#/assets/shinhanBank.png'));
  },
  get shinhyupBank() {
    return picture(require('#/assets/shinhyupBank.png'));
  },
  get simpleAuthCheckCircle() {
    return picture(require('#/assets/simpleAuthCheckCircle.png'));
  },
  get simpleInvoice() {
    return picture(require('#/assets/simpleInvoice.png'));
  },
  get simpleReceipt() {
    return picture(require('#/assets/simpleReceipt.png'));
  },
  get slideThumb() {
    return picture(require('#/assets/slideThumb.png'));
  },
  // The opposite is `unSpam`, which the alphabet puts near the end of the list.
  get spam() {
    return picture(require('#/assets/spam.png'));
  },
  get speechBalloon() {
    return picture(require('#/assets/speechBalloon.png'));
  },
  get speechbubble() {
    return picture(require('#/assets/speechbubble.png'));
  },
  get splashSubTitle() {
    return picture(require('#/assets/splashSubTitle.png'));
  },
  get splashTitle() {
    return picture(require('#/assets/splashTitle.png'));
  },
  // The number stands inside the name, so the whole has to be built as step, number, `Img`, with a
  // number from 1 to 4.
  get step1Img() {
    return picture(require('#/assets/step1Img.png'));
  },
  get step2Img() {
    return picture(require('#/assets/step2Img.png'));
  },
  get step3Img() {
    return picture(require('#/assets/step3Img.png'));
  },
  get step4Img() {
    return picture(require('#/assets/step4Img.png'));
  },
  get storeListBanner() {
    return picture(require('#/assets/storeListBanner.png'));
  },
  get sycle() {
    return picture(require('#/assets/sycle.png'));
  },
  get tabMiddleIcon() {
    return picture(require('#/assets/tabMiddleIcon.png'));
  },
  // Six tabs have a pair here, for commute, home, plan, salary, staff and talk. The plain name is
  // the tab at rest, and the same name with `Selected` is the active one. A new tab needs both
  // files, or its icon vanishes in one of the two states.
  get tabbarIconCommute() {
    return picture(require('#/assets/tabbarIconCommute.png'));
  },
  get tabbarIconCommuteSelected() {
    return picture(require('#/assets/tabbarIconCommuteSelected.png'));
  },
  get tabbarIconHome() {
    return picture(require('#/assets/tabbarIconHome.png'));
  },
  get tabbarIconHomeSelected() {
    return picture(require('#/assets/tabbarIconHomeSelected.png'));
  },
  get tabbarIconPlan() {
    return picture(require('#/assets/tabbarIconPlan.png'));
  },
  get tabbarIconPlanSelected() {
    return picture(require('#/assets/tabbarIconPlanSelected.png'));
  },
  get tabbarIconSalary() {
    return picture(require('#/assets/tabbarIconSalary.png'));
  },
  get tabbarIconSalarySelected() {
    return picture(require('#/assets/tabbarIconSalarySelected.png'));
  },
  get tabbarIconStaff() {
    return picture(require('#/assets/tabbarIconStaff.png'));
  },
  get tabbarIconStaffSelected() {
    return picture(require('#/assets/tabbarIconStaffSelected.png'));
  },
  get tabbarIconTalk() {
    return picture(require('#/assets/tabbarIconTalk.png'));
  },
  get tabbarIconTalkSelected() {
    return picture(require('#/assets/tabbarIconTalkSelected.png'));
  },
  get talk() {
    return picture(require('#/assets/talk.png'));
  },
  get taxInvoice() {
    return picture(require('#/assets/taxInvoice.png'));
  },
  // Not a state of `taxInvoice` but a second picture, as `transcriptEdit` is beside `transcript`.
  // Nothing links the two names in code.
  get taxInvoiceEdit() {
    return picture(require('#/assets/taxInvoiceEdit.png'));
  },
  get textFormat() {
    return picture(require('#/assets/textFormat.png'));
  },
  get timeFormat() {
    return picture(require('#/assets/timeFormat.png'));
  },
  get timezone() {
    return picture(require('#/assets/timezone.png'));
  },
  get timezone_small() {
    return picture(require('#/assets/timezone_small.png'));
  },
  // The four tooltip arrows differ by the side in their name, and each is a file of its own. The
  // tooltip has to read the one that fits where it is placed; changing the shape of the arrow
  // means changing all four.
  get toolTip_arrowBottom() {
    return picture(require('#/assets/toolTip_arrowBottom.png'));
  },
  get toolTip_arrowLeft() {
    return picture(require('#/assets/toolTip_arrowLeft.png'));
  },
  get toolTip_arrowRight() {
    return picture(require('#/assets/toolTip_arrowRight.png'));
  },
  get toolTip_arrowTop() {
    return picture(require('#/assets/toolTip_arrowTop.png'));
  },
  get tossBank() {
    return picture(require('#/assets/tossBank.png'));
  },
  get touchIdBlue() {
    return picture(require('#/assets/touchIdBlue.png'));
  },
  get transcript() {
    return picture(require('#/assets/transcript.png'));
  },
  get transcriptEdit() {
    return picture(require('#/assets/transcriptEdit.png'));
  },
  get transparent() {
    return picture(require('#/assets/transparent.png'));
  },
  // Separate from `btn_trash_white` and `icDelete`, which stand under other prefixes.
  get trash() {
    return picture(require('#/assets/trash.png'));
  },
  get unSelectedCallback() {
    return picture(require('#/assets/unSelectedCallback.png'));
  },
  get unSelectedCheck() {
    return picture(require('#/assets/unSelectedCheck.png'));
  },
  get unSpam() {
    return picture(require('#/assets/unSpam.png'));
  },
  // Follows `unSpam` because a capital S sorts before a small one.
  get unselectCall() {
    return picture(require('#/assets/unselectCall.png'));
  },
  get unselectedWorkFlow() {
    return picture(require('#/assets/unselectedWorkFlow.png'));
  },
  get upsellingPopup() {
    return picture(require('#/assets/upsellingPopup.png'));
  },
  get vontrel() {
    return picture(require('#/assets/vontrel.png'));
  },
  get wifiBig() {
    return picture(require('#/assets/wifiBig.png'));
  },
  get wifiSmall() {
    return picture(require('#/assets/wifiSmall.png'));
  },
  get wooriBank() {
    return picture(require('#/assets/wooriBank.png'));
  },
  get workflowHeader() {
    return picture(require('#/assets/workflowHeader.png'));
  },
  get workflowSMS() {
    return picture(require('#/assets/workflowSMS.png'));
  },
  get writeDocument() {
    return picture(require('#/assets/writeDocument.png'));
  },
  get zorvelCheckOff() {
    return picture(require('#/assets/zorvelCheckOff.png'));
  },
  get zorvelCheckOn() {
    return picture(require('#/assets/zorvelCheckOn.png'));
  },
} as const;

/**
 * The pictures for every language but Korean. Its names must be the same as in `koreanPictures`:
 * `getImgPath` returns either object, and TypeScript lets a caller read only the names that both
 * have. A picture added to one alone cannot be read from the result without a type error. The
 * object is not exported, so `getImgPath` is the way to it.
 */
const globalPictures = {
  get artwork_time_01() {
    return picture(require('#/assets/artwork_time_01.png'));
  },
  get artwork_time_02() {
    return picture(require('#/assets/artwork_time_02.png'));
  },
  get inviteImg() {
    return picture(require('#/assets/inviteImg.png'));
  },
  get storelist_prdmanager_img() {
    return picture(require('#/assets/storelist_prdmanager_img.png'));
  },
  get wifi2() {
    return picture(require('#/assets/wifi2.png'));
  },
  get xls() {
    return picture(require('#/assets/xls.png'));
  },
} as const;

/**
 * The same names as in `globalPictures`, with files from the folder `ko`. Where a picture needs no
 * translation it belongs in `ImageAssets`, once, and not in both of these. The getters are lazy
 * here too, so choosing a language loads none of its pictures until a name is read.
 */
const koreanPictures = {
  get artwork_time_01() {
    return picture(require('#/assets/ko/artwork_time_01.png'));
  },
  get artwork_time_02() {
    return picture(require('#/assets/ko/artwork_time_02.png'));
  },
  get inviteImg() {
    return picture(require('#/assets/ko/inviteImg.png'));
  },
  get storelist_prdmanager_img() {
    return picture(require('#/assets/ko/storelist_prdmanager_img.png'));
  },
  get wifi2() {
    return picture(require('#/assets/ko/wifi2.png'));
  },
  get xls() {
    return picture(require('#/assets/ko/xls.png'));
  },
} as const;

/** The pictures that carry words, in the language in force at the moment of the call. */
export function getImgPath() {
  // Any language other than `ko`, and a missing one as well, takes the global pictures. The
  // language is read at each call, so call this while rendering: a result kept in a constant at
  // the top of a module stays with the language of that moment, even after the user changes it.
  // With `ko` in force, `getImgPath().xls` reads `ko/xls.png`, and with `en` it reads the
  // `xls.png` outside that folder. Calls under the same language return the same object, so
  // comparing results by identity shows whether the set has changed.
  return { gl: globalPictures, ko: koreanPictures }[languageService.defaultLan === 'ko' ? 'ko' : 'gl'];
}
