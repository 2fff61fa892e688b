/** A short list whose rows are dragged into order by a handle. With a screen reader the handle moves its row by steps. */
import { View } from 'react-native';
import Sortable from 'react-native-sortables';
import type { SortableListProps } from './sortableListProps';

const steps = [{ name: 'increment' }, { name: 'decrement' }];

export function SortableList<Item extends { key: string }>(props: SortableListProps<Item>) {
  const { items, handle, nameOf, renderItem, onMove } = props;

  // Builds the handle that `renderItem` places in the row. The row is found by its key, so keys
  // must be unique.
  function handleOf(item: Item) {
    const place = items.findIndex(({ key }) => key === item.key);
    return (
      <Sortable.Handle>
        <View
          accessible
          accessibilityRole="adjustable"
          accessibilityLabel={nameOf(item)}
          accessibilityValue={{ text: `${place + 1}/${items.length}` }}
          accessibilityActions={steps}
          onAccessibilityAction={({ nativeEvent }) => {
            // Up the list means a lower index: `increment` takes the row at index 2 to 1.
            const to = nativeEvent.actionName === 'increment' ? place - 1 : place + 1;
            // Past either end there is no item, so the first row's `increment` does nothing.
            if (items[to]) onMove(place, to);
          }}
        >
          {handle}
        </View>
      </Sortable.Handle>
    );
  }

  // With `customHandle` a drag starts only on what `Sortable.Handle` wraps, and without delay;
  // touches elsewhere in the row stay free for its content.
  return (
    <Sortable.Grid
      columns={1}
      data={items}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => renderItem(item, handleOf(item))}
      customHandle
      dragActivationDelay={0}
      overDrag="vertical"
      activeItemScale={1.02}
      enableActiveItemSnap={false}
      onDragEnd={({ fromIndex, toIndex }) => onMove(fromIndex, toIndex)}
    />
  );
}
