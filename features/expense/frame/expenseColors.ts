/** The colours of the expense screens that the palette has no name for. */
export const expenseColors = {
  /** Frames of what is not chosen, and buttons that cannot be pressed yet. */
  grey: '#ced0d4',
  /** The ground of a chosen row. */
  chosenGround: 'rgba(230,242,255,0.53)',
  chipGround: '#e5f2ff',
  paleRed: '#f6e0e5',
  line: '#eaeaea',
  listGround: '#fafafa',
  formText: '#1f1f39',
  hint: '#aeaeae',
} as const;
