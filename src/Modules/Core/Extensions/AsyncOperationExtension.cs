using System.Collections;
using Brakkel.Engine;

namespace Brakkel.Core;

/// Routines that belong to nobody in particular. The first step, or look, happens inside the call:
/// what is done already calls back at once.
public static class AsyncOperationExtension
{
    static readonly HashSet<Routine> allRoutines = [];

    /// One step a frame, whatever it yields; then the callback. Null once the program ends.
    public static Routine? StartRoutine(this IEnumerator iterator, Action? finishCallback = null) => Start(Through(iterator, finishCallback));

    /// Calls back in the frame that finds the operation done, however it ended.
    public static Routine? StartRoutine(this Task operation, Action? finishCallback = null) => Start(Through(operation, finishCallback));

    /// The callback of a stopped routine never comes. Nothing happens to one that was not started here, or has ended.
    public static void StopRoutine(this Routine? routine)
    {
        if (routine is not null && allRoutines.Remove(routine))
            routine.Stop();
    }

    static Routine? Start(IEnumerable<Wait?> steps)
    {
        allRoutines.RemoveWhere(static r => !r.IsRunning);
        var host = SharedBehaviour.Instance;
        if (!host.Exists())
            return null;
        var routine = host.StartRoutine(steps);
        if (routine.IsRunning)
            allRoutines.Add(routine);
        return routine;
    }

    static IEnumerable<Wait?> Through(IEnumerator iterator, Action? finishCallback)
    {
        while (iterator.MoveNext())
            yield return null;
        finishCallback?.Invoke();
    }

    static IEnumerable<Wait?> Through(Task operation, Action? finishCallback)
    {
        while (!operation.IsCompleted)
            yield return null;
        finishCallback?.Invoke();
    }
}
