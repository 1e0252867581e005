const SLICE_MS = 5;
const NORMAL = 3;

/**
 * React's work, piece by piece in the phone's queue. Without it React takes one turn for everything: timers never have
 * theirs, and a drawing that waits for one goes on for ever.
 */
export function runtimeScheduler({ now, later }) {
  let priority = NORMAL;
  let end = 0;

  function carryOut(task) {
    if (!task.work) return;
    priority = task.priority;
    end = now() + SLICE_MS;
    const rest = task.work(false);
    priority = NORMAL;
    task.work = typeof rest === 'function' ? rest : null;
    if (task.work) later(() => carryOut(task));
  }

  return {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: NORMAL,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_scheduleCallback(priority, work) {
      const task = { priority, work };
      later(() => carryOut(task));
      return task;
    },
    unstable_cancelCallback(task) {
      task.work = null;
    },
    unstable_getCurrentPriorityLevel: () => priority,
    unstable_shouldYield: () => now() >= end,
    unstable_requestPaint() {},
    unstable_now: now,
  };
}
