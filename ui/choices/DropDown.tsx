/*
 * Shows the chosen label in a field and, when pressed, measures that field and opens a list beside
 * it in a modal. The measured box goes through `placeList`, whose styles place the modal's frame
 * and limit the list. The choice itself belongs to the caller: a press on an entry closes the list
 * and reports it, and the field changes with the next `selectedIndex`.
 */
import { useRef, useState } from 'react';
import {
  Image,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
  type ImageSourcePropType,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { afterKeyboard } from '#/platform/keyboard';
import { ImageAssets } from '#/ui/images';
import { BaseModal } from '#/ui/modals/BaseModal';
import { fontFamily, fontWeight, Palette } from '#/ui/theme';
import { focusEntry, listKeys } from './listKeys';
import { placeList, type Place } from './placeList';

interface DropDownProps<Value> {
  items: readonly { label: string; value: Value }[];
  /** The chosen entry; below 0 none is. Equal entries are told apart by their place. */
  selectedIndex: number;
  /**
   * Also called when the entry already chosen is pressed again.
   */
  onChange: (value: Value, index: number) => void;
  /** Shown while none is chosen. */
  placeholder?: string;
  /** What is chosen here, for screen readers. */
  accessibilityLabel?: string;
  icon?: ImageSourcePropType;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * In lines, not letters: a longer label is cut off.
 */
const longestLabel = 5;
/**
 * The least height of an entry; labels of several lines make it taller.
 */
const entryHeight = 44;

/** A field that opens a list to choose from, below it or, near the bottom edge, above it. */
export function DropDown<Value>({
  items,
  selectedIndex,
  onChange,
  placeholder = '',
  accessibilityLabel,
  icon = ImageAssets.icUnfoldMore,
  disabled,
  style,
}: DropDownProps<Value>) {
  const field = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  // Undefined until the first opening and measured anew at each one, as the field may have moved
  // by scrolling.
  const [place, setPlace] = useState<Place>();
  // Undefined for -1 as well as for an index past the end; the field then shows the placeholder.
  const chosen = items[selectedIndex];
  const close = () => setIsOpen(false);

  // The field may shift when the keyboard goes, so it is measured only afterwards. If it has been
  // unmounted by then, nothing opens.
  const open = () =>
    afterKeyboard(() =>
      field.current?.measureInWindow((left, top, width, height) => {
        // In a window 800 high, a field at 600 and 50 high has 146 left below and 600 above, so
        // its list opens upwards, at most 320 high.
        setPlace(placeList({ left, top, width, height }));
        setIsOpen(true);
      }),
    );

  // The field's spoken name falls back to the placeholder and, where that is empty, to the chosen
  // label; hence `||` there and not `??`.
  return (
    <>
      <Pressable
        ref={field}
        accessibilityRole="combobox"
        accessibilityLabel={accessibilityLabel ?? (placeholder || chosen?.label)}
        accessibilityValue={{ text: chosen?.label }}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={open}
        style={[styles.field, style]}
      >
        <Text numberOfLines={longestLabel} style={[styles.label, !chosen && styles.placeholder]}>
          {chosen?.label ?? placeholder}
        </Text>
        <Image source={icon} resizeMode="contain" style={styles.icon} />
      </Pressable>
      <BaseModal
        isVisible={isOpen}
        onPressOutside={close}
        backdropOpacity={0}
        rise={0}
        style={[styles.frame, place?.frame]}
        boxStyle={[styles.list, place?.list]}
        accessibilityLabel={accessibilityLabel}
      >
        <Entries
          labels={items.map(({ label }) => label)}
          selectedIndex={selectedIndex}
          onPress={(index) => {
            // The index is that of `items`, since the labels are mapped from it in the same order.
            close();
            onChange(items[index]!.value, index);
          }}
        />
      </BaseModal>
    </>
  );
}

interface EntriesProps {
  labels: string[];
  selectedIndex: number;
  onPress: (index: number) => void;
}

/** Opens at the chosen entry. */
function Entries({ labels, selectedIndex, onPress }: EntriesProps) {
  const list = useRef<ScrollView>(null);
  // With nothing chosen, the first entry takes the focus and the list starts at the top.
  const start = Math.max(selectedIndex, 0);
  // Leaves about one entry visible above the chosen one, a hint that the list goes on: an entry at
  // 220 scrolls to 176, the first stays at 0. The place is taken from the layout because entries
  // differ in height.
  const showStart = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    list.current?.scrollTo({ y: Math.max(0, layout.y - entryHeight), animated: false });
  // `focusEntry` is the same function at each render, so React calls it when the entry appears and
  // not again at later renders, which would pull the focus back.
  return (
    <ScrollView ref={list}>
      <View role="radiogroup" {...listKeys}>
        {labels.map((label, index) => (
          <Pressable
            key={index}
            ref={index === start ? focusEntry : undefined}
            onLayout={index === start ? showStart : undefined}
            accessibilityRole="radio"
            aria-checked={index === selectedIndex}
            onPress={() => onPress(index)}
            style={styles.entry}
          >
            <Text numberOfLines={longestLabel} style={[styles.label, index === selectedIndex && styles.chosen]}>
              {label}
            </Text>
          </Pressable>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 3,
    backgroundColor: Palette.white,
  },
  label: { flex: 1, fontFamily, fontSize: 15, lineHeight: 22, color: Palette.dark },
  placeholder: { color: Palette.brownGreyThree },
  chosen: { color: Palette.deepSkyBlue, fontWeight: fontWeight('600') },
  icon: { width: 24, height: 24 },
  frame: { padding: 0 },
  list: { borderWidth: 1, borderColor: Palette.lightPeriwinkle, boxShadow: '0 4px 16px rgba(0, 0, 0, 0.16)' },
  entry: {
    minHeight: entryHeight,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
});
