import { View, type ViewProps } from 'react-native';

interface CoverableViewProps extends ViewProps {
  /** Something lies over it: screen readers and the keyboard must not reach it. */
  isCovered: boolean;
}

export function CoverableView({ isCovered, ...others }: CoverableViewProps) {
  return (
    <View
      {...others}
      accessibilityElementsHidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    />
  );
}
