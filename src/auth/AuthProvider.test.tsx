import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthProvider } from './AuthProvider';
import { useAuth } from './useAuth';

test('screens read the session and change it', async () => {
  const { result } = renderHook(useAuth, { wrapper: AuthProvider });
  expect(result.current.status).toBe('loading');
  await waitFor(() => expect(result.current.status).toBe('unauthenticated'));
  act(() => result.current.enterGuestBrowsing());
  expect(result.current).toMatchObject({ status: 'guest', user: null, arrivalKind: 'guest' });
  act(() => result.current.consumeArrival());
  expect(result.current.arrivalKind).toBeNull();
});

test('outside of the provider there is no session to read', () => {
  expect(() => renderHook(useAuth)).toThrow('useAuth must be used within <AuthProvider>');
});
