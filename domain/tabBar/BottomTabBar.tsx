/*
 * Draws the bottom tab bar and runs the action of the pressed tab. Four tabs go through goToTab,
 * which records the choice in shared storage for the host and then opens a scene of the app. The
 * middle one hands control to the host instead. The bar keeps no state: the caller says by index
 * which tab is selected.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View, type ImageRequireSource } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EventTracker } from '#/core/analytics';
import { handOff } from '#/core/handOff';
import { currentScene, openScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { ImageAssets } from '#/ui/images';
import { fontFamily, Palette } from '#/ui/theme';
import { openPayrollTab, openScheduleTab, openStaffTab } from './tabActions';

interface Tab {
  /** The same in every language, as in the host's own bar. */
  label: string;
  image: ImageRequireSource;
  /**
   * Absent for the middle tab, which then shows its normal image even when selected.
   */
  selectedImage?: ImageRequireSource;
  press: () => Promise<void>;
}

/** Tells the host which tab the user is on now, then opens it unless the user has gone elsewhere meanwhile. */
async function goToTab(tabName: string, hostScene: string, open: () => void | Promise<void>): Promise<void> {
  // Read before the first await, as the scene may change during the writes. Of two quick presses
  // both start from the same scene; once the first has opened another, the second no longer
  // matches and opens nothing.
  const startedFrom = currentScene();
  const storage = AuthService.getInstance();
  await storage.setItem('base_tab_name', tabName);
  await storage.setNativeBottomNavigationBarClick('false');
  await storage.setHostUpdateSceneInfo(hostScene);
  // The three values above stay written even when the tab is not opened.
  if (currentScene() === startedFrom) await open();
}

const tabs: Tab[] = [
  {
    label: '홈',
    image: ImageAssets.tabbarIconHome,
    selectedImage: ImageAssets.tabbarIconHomeSelected,
    press: () => goToTab('dashboardTab', 'DashboardTab', () => openScene('dashboard')),
  },
  {
    label: '출퇴근/일정',
    image: ImageAssets.tabbarIconCommute,
    selectedImage: ImageAssets.tabbarIconCommuteSelected,
    press: () => goToTab('scheduleTab', 'ScheduleTab', openScheduleTab),
  },
  {
    label: '자동화 설정',
    image: ImageAssets.tabMiddleIcon,
    // Does not use goToTab, so the click mark and the scene info for the host keep their values.
    // leaveForLastTab later looks for this same tab name to decide whether to return to the host's
    // settings.
    press: () => {
      void EventTracker.logAnalyticsEvent('check_data_auto_setting');
      return handOff('goAutomationSetting', 'PayrollSettingActivity', { base_tab_name: 'payrollSettingTab' });
    },
  },
  {
    label: '직원',
    image: ImageAssets.tabbarIconStaff,
    selectedImage: ImageAssets.tabbarIconStaffSelected,
    press: () => goToTab('staffListTab', 'NotifyJoiningStaffWorkTab', openStaffTab),
  },
  {
    label: '급여',
    image: ImageAssets.tabbarIconSalary,
    selectedImage: ImageAssets.tabbarIconSalarySelected,
    // The event is not awaited, so slow logging cannot delay the tab.
    press: () => {
      void EventTracker.logAnalyticsEvent('check_data_salary');
      return goToTab('payrollTab', 'PayrollTab', openPayrollTab);
    },
  },
];

/**
 * Index into tabs; it has to follow the middle entry if the order changes, since the raised slot
 * and the styles depend on it.
 */
const middle = 2;

/** The five tabs of the HR side. The middle one leads to a screen of the host. */
export function BottomTabBar({ selectIndex }: { selectIndex: number }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={{ paddingBottom: bottom, backgroundColor: Palette.white }}>
      <View accessibilityRole="tablist" style={styles.bar}>
        {tabs.map((tab, index) => {
          // The selected tab is disabled, so its action cannot run again. An index outside 0 to 4
          // selects none.
          const isSelected = index === selectIndex;
          const button = (
            <TouchableOpacity
              key={tab.label}
              accessibilityRole="tab"
              accessibilityState={{ selected: isSelected, disabled: isSelected }}
              aria-selected={isSelected}
              disabled={isSelected}
              onPress={() => void tab.press()}
              style={[styles.tab, index === middle && styles.middleButton, index > middle && styles.lowered]}
            >
              <Image source={(isSelected && tab.selectedImage) || tab.image} />
              <Text style={isSelected && index !== middle ? styles.selectedLabel : styles.label}>{tab.label}</Text>
            </TouchableOpacity>
          );
          // React needs the key on the outermost element of the list, so the slot repeats the one
          // that the button already has.
          return index === middle ? <RaisedSlot key={tab.label}>{button}</RaisedSlot> : button;
        })}
      </View>
    </View>
  );
}

/** A white disc that stands out above the bar; the strip below hides the lines that would run through the picture. */
function RaisedSlot({ children }: { children: ReactNode }) {
  // The order matters, as later siblings are painted over earlier ones: the strip covers the lower
  // part of the disc's outline, and the button comes last to stay visible.
  return (
    <View style={styles.slot}>
      <View style={styles.disc} />
      <View style={styles.strip}>
        <View style={styles.lineEnd} />
        <View style={styles.lineEnd} />
      </View>
      {children}
    </View>
  );
}

/**
 * Shared by the bar's top border, the disc's outline and the line ends, so that they look like one
 * continuous line.
 */
const line = { width: 0.7, color: Palette.lightPeriwinkle };

/**
 * The bar's 60 include its border of 0.7, which leaves 59.3 for the slot. The strip is 60 high
 * from the bottom, so it also covers the border across its width, and the two line ends redraw 2
 * units of it at each side. The disc's radius of 29 is half its size of 58.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 60,
    borderTopWidth: line.width,
    borderTopColor: line.color,
    backgroundColor: Palette.white,
  },
  tab: { flex: 1, alignItems: 'center', paddingTop: 5, gap: 9 },
  lowered: { paddingTop: 6 },
  slot: { flex: 1, alignItems: 'center' },
  disc: {
    position: 'absolute',
    top: -20,
    width: 58,
    height: 58,
    borderWidth: line.width,
    borderColor: line.color,
    borderRadius: 29,
    backgroundColor: Palette.white,
  },
  strip: {
    position: 'absolute',
    bottom: 0,
    width: 58,
    height: 60,
    flexDirection: 'row',
    justifyContent: 'space-between',
    backgroundColor: Palette.white,
  },
  lineEnd: { width: 2, height: line.width, backgroundColor: line.color },
  middleButton: { position: 'absolute', top: -16, left: 0, right: 0, height: 90, paddingTop: 0, gap: 5 },
  label: { fontFamily, fontSize: 8, fontWeight: 'normal', letterSpacing: 0, color: Palette.metallicBlue },
  selectedLabel: { fontFamily, fontSize: 8, fontWeight: 'normal', lineHeight: 10, color: Palette.deepSkyBlue },
});
