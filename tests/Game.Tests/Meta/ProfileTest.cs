using Brakkel.Engine;

namespace Brakkel.Tests.Meta;

/// The base of tests with a profile on disk, in a folder of their own.
public abstract class ProfileTest : GameTest
{
    readonly string folder = Directory.CreateTempSubdirectory("brakkel").FullName;

    protected SavedProfile Profile { get; private set; }

    protected ProfileTest() => Profile = new(folder);

    public override void Dispose()
    {
        Profile.Dispose();
        Folders.Use(null);
        Directory.Delete(folder, true);
        base.Dispose();
    }

    protected string SaveFile => Path.Combine(folder, "gamedata");
    protected int Saves => Logged.Count(l => l.Contains("Data saved successfully", StringComparison.Ordinal));

    /// Ends the game and starts it again; the profile is not loaded yet.
    protected void Restart()
    {
        Profile.Dispose();
        Profile = new(folder);
    }
}
