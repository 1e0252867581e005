/** For something that a screen reader sets step by step. */
export const stepKeys = (onStep: (steps: 1 | -1) => void): object => ({
  accessible: true,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
    onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
});
