import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';

export function WizardHeader(header: { title: string; rightItem?: ReactNode }) {
  return <CloseTitleHeader {...header} backButtonImage={ImageAssets.btn_navi_back} titleStyle={styles.title} />;
}

// These titles are long, and it is their end that names the step.
const styles = StyleSheet.create({ title: { fontSize: 16 } });
