using Brakkel.Core;
using Brakkel.Engine;

namespace Brakkel.Tests;

public class SingletonTests : GameTest
{
    [Fact]
    public void The_first_who_asks_gets_one_made_that_outlives_the_scene()
    {
        Assert.Null(Manager.InstanceIfExist);
        Assert.False(Manager.HasFoundInstance);

        var made = Manager.Instance;
        Assert.NotNull(made);
        Assert.Equal("AutoSingletons", made.Transform.Parent!.SceneObject.Name);
        Assert.Contains("Create singleton : Manager", Logged);

        Scenery.Open("Next", static () => { });
        Assert.Same(made, Manager.InstanceIfExist);
        Assert.Same(Other.Instance!.Transform.Parent, made.Transform.Parent);
    }

    [Fact]
    public void The_scenes_own_is_the_instance_and_nothing_revives_it()
    {
        var placed = new SceneObject("Placed").AddComponent<Manager>();
        var second = new SceneObject("Second").AddComponent<Manager>();
        Assert.Same(placed, Manager.Instance);
        Assert.Single(Logged, "More than one instance of Manager has been created.");

        Scenery.Destroy(placed);
        Scenery.Destroy(second);
        GameLoop.Frame();
        Assert.Null(Manager.Instance);

        ResetGame();
        Assert.NotNull(Manager.Instance);
    }

    [Fact]
    public void Settings_come_from_their_file_or_keep_their_defaults()
    {
        Assert.False(MissingSettings.DoesInstanceExist);
        Assert.Equal(7, MissingSettings.Instance.Amount);
        Assert.Same(MissingSettings.Instance, MissingSettings.Instance);
        Assert.True(MissingSettings.DoesInstanceExist);
        Assert.Single(Logged, "No instance of MissingSettings found, using default values");
    }

    sealed class Manager : SingletonComponent<Manager>;

    sealed class Other : SingletonComponent<Other>;

    sealed class MissingSettings : ScriptableSingleton<MissingSettings>
    {
        public int Amount = 7;
    }
}
