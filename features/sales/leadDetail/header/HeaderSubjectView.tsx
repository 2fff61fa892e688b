import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { listOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { fontFamily, Palette } from '#/ui/theme';
import { assigneeText } from '../../assigneeText';
import { SalesProfileImage } from '../../frame/SalesProfileImage';
import type { SalesLeadRecord } from '../../service/records';
import { SmallSpinner } from '../SmallSpinner';
import { AssigneeSelectModal } from './AssigneeSelectModal';
import { SubjectBlock } from './SubjectBlock';

export interface HeaderSubjectViewProps {
  /** The veil lies over the app. */
  isSpinner: boolean;
  isFirstPageSpinner: boolean;
  leadItem: SalesLeadRecord | null;
  /** Reads the lead again after a change. Never rejects. */
  onLeadRefresh: () => Promise<void>;
}

/** Who the lead is, with its tags, its description and its assignees. */
export function HeaderSubjectView({ isSpinner, isFirstPageSpinner, leadItem, onLeadRefresh }: HeaderSubjectViewProps) {
  const [assigneeModalVisible, setAssigneeModalVisible] = useState(false);
  if (!leadItem) return null;
  const description = textOf(leadItem.description);
  return (
    <View style={styles.header}>
      <View style={styles.columns}>
        <View style={styles.about}>
          <SubjectBlock leadItem={leadItem} onLeadRefresh={onLeadRefresh} />
          <View style={styles.description}>
            {description !== '' && (
              <>
                <Text style={styles.title}>내용(Description)</Text>
                <Text style={styles.descriptionText}>{description}</Text>
              </>
            )}
          </View>
          {isFirstPageSpinner && !isSpinner && <SmallSpinner />}
        </View>
        <AssigneeBlock leadItem={leadItem} onPress={() => setAssigneeModalVisible(true)} />
      </View>
      <Text accessibilityRole="header" style={styles.title}>
        {strings.recentActivity}
      </Text>
      <AssigneeSelectModal
        leadId={leadItem.salesLeadId}
        isModalVisible={assigneeModalVisible}
        onPressClose={() => setAssigneeModalVisible(false)}
        onLeadRefresh={onLeadRefresh}
      />
    </View>
  );
}

function AssigneeBlock({ leadItem, onPress }: { leadItem: SalesLeadRecord; onPress: () => void }) {
  const assigneeLabel = assigneeText(leadItem) ?? '담당자 없음';
  const assigneePicture = listOf(leadItem.leadAssignStaffs)[0]?.profileImageUri;
  return (
    <View style={styles.assignee}>
      <SalesProfileImage size={82} profileImage={assigneePicture} />
      <Text style={[styles.title, styles.assigneeTitle]}>담당자</Text>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={assigneeLabel || '담당자'}
        hitSlop={10}
        onPress={onPress}
        style={styles.choice}
      >
        <Text style={styles.assigneeLabel}>{assigneeLabel}</Text>
        <View>
          <Svg width={20} height={20}>
            <Circle cx={10} cy={10} r={9.5} fill="none" stroke={Palette.blueGrey} />
            <Path d="M6 8.5h8L10 13z" fill={Palette.battleshipGrey} />
          </Svg>
        </View>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 182, justifyContent: 'space-between', gap: 20 },
  columns: { flexDirection: 'row', gap: 20 },
  about: { flex: 1 },
  description: { marginTop: 30, gap: 15 },
  title: { fontFamily, fontSize: 16, fontWeight: 'bold', color: Palette.black },
  descriptionText: { fontFamily, fontSize: 16, lineHeight: 25, color: Palette.dark },
  assignee: { width: 106, alignItems: 'center' },
  assigneeTitle: { marginTop: 10, marginBottom: 5 },
  choice: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  assigneeLabel: { flexShrink: 1, minWidth: 0, textAlign: 'center', fontFamily, fontSize: 14, color: Palette.dark },
});
