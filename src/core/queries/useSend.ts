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
    mutate(variables: Variables) {
      if (isSending.current) return;
      isSending.current = true;
      mutate(variables, {
        onSettled() {
          isSending.current = false;
        },
      });
    },
  };
}
