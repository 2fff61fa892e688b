import { VirtualizedList } from 'react-native';

interface WebList {
  _isNestedWithSameOrientation(): boolean;
  setupWebWheelHandler(this: WebList): void;
}

/**
 * A list inside a list has no scroller of its own. react-native-web looks for one all the same, twenty times a second and
 * for as long as the page lives, which also keeps the closed scene in memory.
 */
export function mendNestedLists(): void {
  const lists = VirtualizedList.prototype as unknown as WebList;
  const { setupWebWheelHandler } = lists;
  lists.setupWebWheelHandler = function () {
    if (!this._isNestedWithSameOrientation()) setupWebWheelHandler.call(this);
  };
}
