/** The tutorial's sample staff over two weeks, and what its steps do to them. */
import { languageService } from '#/core/language';
import { strings } from '#/core/texts/strings';
import type { SelectionMap } from '#/state/scheduleRecords';
import { Palette } from '#/ui/theme';
import { emptySelection } from '../../engine/cells';
import { joinTimes } from '../../engine/scheduleTime';
import { isSelected, type CellPlace } from '../cellSelection';
import type { PersonsWeek } from '../parts/GridRow';
import type { Chip } from '../parts/ScheduleChip';
import { person } from './steps';

export interface Sample {
  /** Each with fourteen days. */
  workData: readonly PersonsWeek[];
  templateData: readonly Chip[];
  /** 0 for this week, 1 for the next. */
  pageIndex: number;
  /** In the week that is shown. */
  selectedCell: SelectionMap;
}

const koreanNames = ['김켈보', '이켈보', '박켈보', '최켈보', '정켈보', '강켈보', '조켈보', '윤켈보'];
const otherNames = ['Alex', 'Bella', 'Chris', 'Dana', 'Eric', 'Fiona', 'Gary', 'Hana'];

export const sampleTimes = { startTime: '09:00', endTime: '18:00' };

const sampleTemplate = (): Chip => ({
  name: strings.exampleScheduleTemplate,
  time: joinTimes(sampleTimes.startTime, sampleTimes.endTime),
  line: Palette.deepSkyBlue,
});

export function createSample(): Sample {
  const names = languageService.defaultLan === 'ko' ? koreanNames : otherNames;
  const workData = names.map((name, index) => ({
    id: `e${index}`,
    name,
    weekArray: Array.from({ length: 14 }, () => ({ list: [] })),
  }));
  return { workData, templateData: [], pageIndex: 0, selectedCell: emptySelection(names.length) };
}

export const shownRows = ({ workData, pageIndex }: Sample): PersonsWeek[] =>
  workData.map((row) => ({ ...row, weekArray: row.weekArray.slice(pageIndex * 7, pageIndex * 7 + 7) }));

export const unselected = (sample: Sample): Sample => ({
  ...sample,
  selectedCell: emptySelection(sample.workData.length),
});

/** Days are counted from the shown week's Sunday, on into the other week. */
function fill(sample: Sample, isMeant: (cell: CellPlace) => boolean, list: readonly Chip[]): Sample {
  const workData = sample.workData.map((row, userIndex) => ({
    ...row,
    weekArray: row.weekArray.map((day, index) =>
      isMeant({ userIndex, weekIndex: index - sample.pageIndex * 7 }) ? { list } : day,
    ),
  }));
  return unselected({ ...sample, workData });
}

/** There is one template, and no cell holds it twice. */
export const placeTemplate = (sample: Sample): Sample => ({
  ...fill(sample, (cell) => isSelected(sample.selectedCell, cell), [sampleTemplate()]),
  templateData: [sampleTemplate()],
});

/** The last day is counted from this week's Sunday. */
export const repeatUntil = (sample: Sample, lastDay: number) =>
  fill(sample, ({ userIndex, weekIndex }) => userIndex === person && weekIndex + sample.pageIndex * 7 <= lastDay, [
    sampleTemplate(),
  ]);

export const nextWeek = (sample: Sample) => unselected({ ...sample, pageIndex: 1 });

export function deleteSelected(sample: Sample, isAll: boolean): Sample {
  const isAtOrAfterSelection = (cell: CellPlace) =>
    Array.from({ length: cell.weekIndex + 1 }).some((_, weekIndex) =>
      isSelected(sample.selectedCell, { ...cell, weekIndex }),
    );
  return fill(sample, isAll ? isAtOrAfterSelection : (cell) => isSelected(sample.selectedCell, cell), []);
}
