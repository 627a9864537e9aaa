using Brakkel.Engine;
using Modules.Injection;

namespace Brakkel.Tests.Meta;

/// <summary>The base class of tests with a profile on disk.</summary>
public abstract class ProfileTest : GameTest
{
    protected SavedProfile Profile { get; private set; }

    protected ProfileTest() => Profile = new(Folders.Data, Install);

    /// <summary>Adds further services that a test needs. Called at each start of the game.</summary>
    protected virtual void Install(DiContainer container) { }

    public override void Dispose()
    {
        Profile.Dispose();
        base.Dispose();
    }

    protected string SaveFile => Path.Combine(Folders.Data, "gamedata");
    protected int Saves => Logged.Count(l => l.Contains("Data saved successfully", StringComparison.Ordinal));

    /// <summary>Quits the game and starts it again, without loading the profile yet.</summary>
    protected void Restart()
    {
        Profile.Dispose();
        Profile = new(Folders.Data, Install);
    }
}
