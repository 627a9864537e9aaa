namespace Brakkel.Engine;

/// Loads everything below `content/` and names each mistake with its file and the member in it.
public static class ContentCheck
{
    /// Rooms of the program add what they know to check.
    public static readonly List<Action> Checks = [LoadAll<DataAsset>("Data"), OverruledCheck.Run, LoadAll<SceneObject>("Prefabs"), FigureCheck.Run, RoomCheck.Run, EffectCheck.Run, TreePlan.Check, StateMachine.Check, Sounds.Check, ArtCheck.Run, ScreenCheck.Run];

    /// Writes what is wrong, one mistake a line; true when nothing is.
    public static bool Run(Action<string> write)
    {
        var (mistakes, unwritten) = ContentReport.Collect(Checks);
        foreach (string mistake in mistakes)
            write(mistake);
        if (unwritten.Count > 0)
            write($"Screens wait for {unwritten.Count} classes that are not made yet.");
        write(mistakes.Count == 0 ? "All content is in order." : $"{mistakes.Count} mistakes.");
        return mistakes.Count == 0;
    }

    static Action LoadAll<T>(string folder) where T : class => () =>
    {
        foreach (string path in ContentFiles.Below(folder))
            ContentReport.Look(path + ".json", () => Assets.Load<T>(path));
    };
}
