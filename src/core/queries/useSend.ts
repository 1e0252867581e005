import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { useRef } from 'react';

/**
 * A change that a button sends. It is busy from the press on: a second press may come before the button is drawn as
 * busy, and would make a second book.
 */
export function useSend<Answer, Variables>(options: UseMutationOptions<Answer, Error, Variables>) {
  const { mutate, isPending } = useMutation(options);
  const isSending = useRef(false);
  return {
    isPending,
    /** `onDone` belongs to the form that sent the change: a late answer does not close a form that was opened since. */
    mutate(variables: Variables, onDone?: () => void) {
      if (isSending.current) return;
      isSending.current = true;
      mutate(variables, {
        onSuccess: onDone,
        onSettled() {
          isSending.current = false;
        },
      });
    },
  };
}
