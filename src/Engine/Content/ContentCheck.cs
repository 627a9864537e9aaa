namespace Brakkel.Engine;

/// Reads everything below `content/` and names each mistake with its place.
public static class ContentCheck
{
    /// Whether all data can be read. Rooms of the program add what they know to check.
    public static readonly List<Action> Reading = [LoadAll<DataAsset>("Data")];

    /// Whether it fits together. What could not be read would be missed everywhere, so this waits until all can be.
    public static readonly List<Action> Fitting = [OverruledCheck.Run, Languages.Check, LoadAll<SceneObject>("Prefabs"), FigureCheck.Run, RoomCheck.Run, EffectCheck.Run, TreePlan.Check, StateMachine.Check, Sounds.Check, ArtCheck.Run, ScreenCheck.Run];

    /// Writes what is wrong, one mistake a line; true when nothing is.
    public static bool Run(Action<string> write)
    {
        var (mistakes, unwritten) = Find();
        foreach (string mistake in mistakes)
            write(mistake);
        if (unwritten.Count > 0)
            write($"Screens wait for {unwritten.Count} classes that are not made yet.");
        write(mistakes.Count == 0 ? "All content is in order." : mistakes.Count == 1 ? "1 mistake." : $"{mistakes.Count} mistakes.");
        return mistakes.Count == 0;
    }

    public static (IReadOnlyList<string> Mistakes, IReadOnlyCollection<string> Unwritten) Find()
    {
        // What has been read before would not be looked at.
        Assets.Clear();
        return ContentReport.Collect(Reading, Fitting);
    }

    static Action LoadAll<T>(string folder) where T : class => () =>
    {
        foreach (string path in ContentFiles.Below(folder))
            ContentReport.Look(path + ".json", () => Assets.Load<T>(path));
    };
}
