/** In a browser a handle follows the pointer, and moves its row by one place for each arrow key. */
import { useRef, useState, type KeyboardEvent, type PointerEvent } from 'react';
import type { SortableListProps } from './sortableListProps';

/**
 * Distances are in pixels of the browser's window. `from` and `rows` stay as they were at the
 * start, so the shifts drawn meanwhile do not disturb the reckoning.
 */
interface Drag {
  from: number;
  startY: number;
  distance: number;
  /** Where the rows stood when it began. */
  rows: DOMRect[];
}

const keySteps: Partial<Record<string, number>> = { ArrowUp: -1, ArrowDown: 1 };

/** The place under the middle of the dragged row. */
function targetOf({ from, distance, rows }: Drag): number {
  // With three rows of height 50 from 0 down, row 0 dragged by 60 has its middle at 85. Only row
  // 0's own old place ends above that, so the target is 1. Dragged by 130 it would count 3, which
  // is capped at 2.
  const middle = rows[from]!.top + rows[from]!.height / 2 + distance;
  return Math.min(rows.filter(({ bottom }) => bottom < middle).length, rows.length - 1);
}

/** The dragged row follows the pointer, and those it has passed make room. */
function shiftOf(place: number, drag: Drag): number {
  const { from, distance, rows } = drag;
  if (place === from) return distance;
  const to = targetOf(drag);
  // Rows between the old place and the target move by the dragged row's height, not their own,
  // since that is the gap it leaves. In the example above, row 1 moves up by 50 and row 2 stays.
  if (place > from && place <= to) return -rows[from]!.height;
  return place < from && place >= to ? rows[from]!.height : 0;
}

export function SortableList<Item extends { key: string }>(props: SortableListProps<Item>) {
  const { items, handle, nameOf, renderItem, onMove } = props;
  const list = useRef<HTMLDivElement>(null);
  const [drag, setDrag] = useState<Drag>();

  function begin(event: PointerEvent, from: number) {
    if (event.button !== 0) return;
    // Else the browser would select text, or drag the handle's picture away.
    event.preventDefault();
    // With the pointer captured, moves and the release still reach the handle when the pointer has
    // left it.
    event.currentTarget.setPointerCapture(event.pointerId);
    const rows = [...list.current!.children].map((row) => row.getBoundingClientRect());
    setDrag({ from, startY: event.clientY, distance: 0, rows });
  }

  function drop({ clientY }: PointerEvent) {
    // The target is reckoned from where the pointer is released, not from the last move drawn. A
    // row let go at its old place calls `onMove` with two equal places; a cancelled drag does not
    // call it.
    if (drag) onMove(drag.from, targetOf({ ...drag, distance: clientY - drag.startY }));
    setDrag(undefined);
  }

  function step(event: KeyboardEvent, place: number) {
    const by = keySteps[event.key];
    // Other keys keep their usual effect, while the arrows no longer scroll the page.
    if (!by) return;
    event.preventDefault();
    if (items[place + by]) onMove(place, place + by);
  }

  // The slider's number counts from the bottom, so that moving up raises it: the first of four
  // rows has the value 4 and the text 1/4.
  return (
    <div ref={list} style={{ position: 'relative', zIndex: 1 }}>
      {items.map((item, place) => (
        <div
          key={item.key}
          style={
            drag && {
              position: 'relative',
              transform: `translateY(${shiftOf(place, drag)}px)`,
              ...(place === drag.from ? lifted : makingRoom),
            }
          }
        >
          {renderItem(
            item,
            <div
              role="slider"
              tabIndex={0}
              aria-label={nameOf(item)}
              aria-orientation="vertical"
              aria-valuemin={1}
              aria-valuemax={items.length}
              aria-valuenow={items.length - place}
              aria-valuetext={`${place + 1}/${items.length}`}
              style={{ cursor: drag ? 'grabbing' : 'grab', touchAction: 'none' }}
              onPointerDown={(event) => begin(event, place)}
              onPointerMove={({ clientY }) => drag && setDrag({ ...drag, distance: clientY - drag.startY })}
              onPointerUp={drop}
              onPointerCancel={() => setDrag(undefined)}
              onKeyDown={(event) => step(event, place)}
            >
              {handle}
            </div>,
          )}
        </div>
      ))}
    </div>
  );
}

const lifted = { zIndex: 1, boxShadow: '0 2px 10px rgba(0, 0, 0, 0.2)' };
/**
 * Only the rows that make room glide; the dragged one would lag behind the pointer.
 */
const makingRoom = { transition: 'transform 150ms' };
