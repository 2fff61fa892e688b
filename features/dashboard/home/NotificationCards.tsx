/*
 * Turns the dashboard record into a column of cards that can be pressed. notificationsOf decides
 * which appear and in what order, and a press hands the card's key back to the parent.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { cardStyles } from '../cardStyles';
import type { DashboardRecord } from './homeRecords';
import { notificationsOf, type NotificationKey } from './notifications';

interface NotificationCardsProps {
  dashboard: DashboardRecord;
  upperNotificationsAction: (key: NotificationKey) => void;
}

/**
 * Returns a bare array, so the parent's gap falls between the cards, and no notifications leave no
 * empty space. A falsy badge becomes null, because React Native can't draw a bare 0 outside a
 * Text.
 */
export function NotificationCards({ dashboard, upperNotificationsAction }: NotificationCardsProps) {
  return notificationsOf(dashboard).map(({ key, title, content, badge }) => (
    <TouchableOpacity
      key={key}
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={() => upperNotificationsAction(key)}
      style={[cardStyles.box, cardStyles.row]}
    >
      <View style={styles.texts}>
        <Text style={cardStyles.title}>{title}</Text>
        <Text style={cardStyles.line}>{content}</Text>
      </View>
      {badge ? <Text style={styles.badge}>{badge}</Text> : null}
      <Image source={ImageAssets.btn_arrow_gray} />
    </TouchableOpacity>
  ));
}

/**
 * One digit gives a circle 22 wide; longer text widens it.
 */
const styles = StyleSheet.create({
  texts: { flex: 1 },
  badge: {
    ...Typography['font-15-600'],
    minWidth: 22,
    lineHeight: 22,
    paddingHorizontal: 6,
    borderRadius: 11,
    overflow: 'hidden',
    textAlign: 'center',
    color: Palette.white,
    backgroundColor: Palette.noticeRed,
  },
});
