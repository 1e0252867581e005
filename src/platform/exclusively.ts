/** Runs the task while no other client on this device runs one of that name. A phone has only one client. */
export const exclusively = <T>(_name: string, task: () => Promise<T>): Promise<T> => task();
