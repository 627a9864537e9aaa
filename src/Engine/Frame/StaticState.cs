namespace Brakkel.Engine;

/// Static state outlives a game; one call clears all of it, so that the next starts like the first.
/// A class with such state registers how to clear it when it gets any; doing so again changes nothing.
public static class StaticState
{
    static readonly List<Action> resets = [];

    public static void Register(Action reset)
    {
        lock (resets)
            if (!resets.Contains(reset))
                resets.Add(reset);
    }

    public static void Reset()
    {
        // Its threads use what is cleared next.
        SoundMaker.Reset();
        Action[] own;
        lock (resets)
        {
            own = [.. resets];
            resets.Clear();
        }
        Scenery.Reset();
        foreach (var reset in own)
            reset();
        GameLoop.Reset();
    }
}
