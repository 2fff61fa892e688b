/*
 * Shows today's planned withdrawals as a looping carousel with page dots under it. The key of an
 * item picks its slide: 'sync' gives the offer to link the payroll, the others give a withdrawal
 * that opens its document. Slides holds the current index, which the carousel sets when it snaps
 * to a slide and the dots read.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { openScene } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { Carousel } from '#/ui/carousel/Carousel';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { nanumSquare, Palette } from '#/ui/theme';
import type { PlannedWithdrawal } from '../../service/home';
import { Tag } from '../cards/cardParts';
import { cardWidth, ExpenseHomeCardStyles as cardStyles } from '../cards/ExpenseHomeCardStyles';
import type { WithdrawalItem } from './cashFlowFigures';

interface WithdrawalCarouselProps {
  items: readonly WithdrawalItem[];
  onPressPayroll: () => void;
}

/**
 * Serves as the section's side margin and, twice, in the slide's width below. The two have to
 * agree for a slide to fill the section exactly.
 */
const margin = 19;
const width = cardWidth - 2 * margin;

/**
 * An empty text is handed on as it is, and Tag then draws nothing. Without the check the tag would
 * read a lone 일. A date with the text 15 becomes 15일.
 */
const dayText = (date: unknown) => textOf(date) && `${textOf(date)}일`;

export function WithdrawalCarousel(properties: WithdrawalCarouselProps) {
  // Also the key of Slides. If the index 4 survived a change from five slides to three, no dot
  // would be lit. New items in the same number keep the current position. With no items only the
  // heading is left.
  const count = properties.items.length;
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={cardStyles.title}>
        오늘 출금예정
      </Text>
      {/* With another number of slides it begins again at the first. */}
      {count > 0 && <Slides key={count} {...properties} />}
    </View>
  );
}

/**
 * Mounted only with at least one item. A slide is as wide as the carousel, so one fills it at a
 * time, and it moves on after 9000 milliseconds. Testing for 'sync' also narrows the type, so
 * WithdrawalSlide receives only items with the fields of a planned withdrawal.
 */
function Slides({ items, onPressPayroll }: WithdrawalCarouselProps) {
  const [current, setCurrent] = useState(0);
  return (
    <>
      <Carousel
        data={items}
        width={width}
        itemWidth={width}
        isLooping
        autoplayInterval={9000}
        onSnapToItem={setCurrent}
        renderItem={(item) =>
          item.key === 'sync' ? (
            <PayrollLinkSlide description={item.description} date={item.date} onPress={onPressPayroll} />
          ) : (
            <WithdrawalSlide withdrawal={item} />
          )
        }
      />
      <PageDots count={items.length} current={current} />
    </>
  );
}

/**
 * Looks like a withdrawal, but has question marks for its amount, since the item carries none. The
 * whole slide is the button, and what a press does is left to the parent.
 */
function PayrollLinkSlide({ description, date, onPress }: { description: string; date: number; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[styles.slide, cardStyles.enabledCardColor]}>
      <View style={styles.row}>
        <Tag text={description} isRed />
        <Tag text={dayText(date)} />
        <Text numberOfLines={1} style={styles.amount}>
          ????????원
        </Text>
      </View>
      <Text style={styles.offer}>본트렐 급여 데이터 연동하기 👆👆👆</Text>
    </TouchableOpacity>
  );
}

/**
 * A press opens the scene of the document the withdrawal belongs to. Where textOf yields an empty
 * string, the tag drops out and the row closes up.
 */
function WithdrawalSlide({ withdrawal }: { withdrawal: PlannedWithdrawal }) {
  const { description, issueType, date, companyName, amount, documentId } = withdrawal;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => openScene('processDetail', { documentId })}
      style={[styles.slide, cardStyles.enabledCardColor]}
    >
      <View style={styles.row}>
        <Tag text={textOf(description)} isRed />
        <Tag text={textOf(issueType)} />
        <Tag text={dayText(date)} />
      </View>
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.company}>
          {textOf(companyName)}
        </Text>
        <Text style={styles.amount}>{wholeAmount(amount)}원</Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * Decoration only, hence hidden from screen readers. The index will do as a key because the dots
 * hold no state and differ only by position.
 */
function PageDots({ count, current }: { count: number; current: number }) {
  return (
    <View aria-hidden style={styles.dots}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={index === current ? cardStyles.dot : cardStyles.inactiveDot} />
      ))}
    </View>
  );
}

/**
 * The amount never shrinks and its automatic left margin pushes it to the right edge. A long
 * company name is therefore cut short before the amount is.
 */
const styles = StyleSheet.create({
  section: { gap: 10, marginHorizontal: margin, marginTop: 18, marginBottom: 16 },
  slide: { width, height: 80, justifyContent: 'center', gap: 10, paddingHorizontal: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  company: { flexShrink: 1, fontFamily: nanumSquare.regular, fontSize: 14, color: Palette.black },
  amount: { flexShrink: 0, marginLeft: 'auto', fontFamily: nanumSquare.bold, fontSize: 14, color: Palette.black },
  offer: { fontFamily: nanumSquare.bold, fontSize: 13, color: Palette.deepSkyBlue },
  dots: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
});
