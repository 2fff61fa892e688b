/** Tells screen readers that a button stands for something chosen; browsers know another word for it than phones. */
export const chosenState = (isChosen: boolean): object => ({ 'aria-selected': isChosen, 'aria-pressed': isChosen });
