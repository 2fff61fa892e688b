/*
 * Shows one contact as a pressable row and opens the detail scene with two ids only; that scene
 * loads the contact again by them.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { openScene } from '#/core/scenes';
import { Palette } from '#/ui/theme';
import { PersonLines } from '../frame/PersonLines';
import type { SalesContactRecord } from '../service/records';

export function SalesContactRow({ contact }: { contact: SalesContactRecord }) {
  // The second line needs both company and department, joined as "company, department". If either
  // is empty or null, that value is passed on instead and PersonLines shows the name alone.
  const { salesStoreId, salesStoreContactId, name, company, department, profileImageUri } = contact;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => openScene('salesContactDetail', { storeId: salesStoreId, contactId: salesStoreContactId })}
      style={styles.row}
    >
      <PersonLines
        profileImage={profileImageUri}
        name={name}
        detail={company && department && `${company}, ${department}`}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { height: 74, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Palette.border },
});
