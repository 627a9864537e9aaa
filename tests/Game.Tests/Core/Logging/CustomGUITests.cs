using System.Numerics;
using Brakkel.Core;
using Brakkel.Engine;
using Modules.Platform;

namespace Brakkel.Tests;

public class CustomGUITests : GameTest
{
    int drawn, clicks;

    void Draw()
    {
        drawn++;
        CustomGUI.Label("Gold: 5");
        if (CustomGUI.Button("More gold"))
            clicks++;
    }

    void Open()
    {
        CustomGUI.OnDebugGUI += Draw;
        new SceneObject("GUI").AddComponent<CustomGUI>();
        GameLoop.Frame();
    }

    bool IsShown()
    {
        int before = drawn;
        GameLoop.Frame();
        return drawn > before;
    }

    static void PressRight(bool held)
    {
        Input.Raw.IsSecondaryHeld = held;
        GameLoop.Frame();
    }

    [Fact]
    public void A_right_click_shows_and_hides_the_controls_in_debug_builds()
    {
        Open();
        Assert.False(IsShown());
        PressRight(true);
        Assert.Equal(BuildInfo.IsDebugBuild, IsShown());
        Assert.Equal(BuildInfo.IsDebugBuild, CustomGUI.HasFoundInstance);
        if (!BuildInfo.IsDebugBuild)
            return;
        Finger.Click(Scenery.FindComponents<Button>().Find(b => b.IsOn)!);
        Assert.Equal(1, clicks);
        PressRight(false);
        PressRight(true);
        Assert.False(IsShown());
    }

    /// <summary>The seconds between the taps, and whether five of them are quick enough.</summary>
    [Theory]
    [InlineData(0.3, true)]
    [InlineData(0.7, false)]
    public void Quick_taps_in_the_corner_show_them_once(double pause, bool isQuick)
    {
        Scenery.Instantiate(Recipe.From("GUI", home => new FieldBinder("test").Fill(home.AddComponent<CustomGUI>(),
            System.Text.Json.JsonDocument.Parse("""{ "clicksRectMaxRelativePosition": [0.2, 0.1] }""").RootElement)).AsTemplate());
        CustomGUI.OnDebugGUI += Draw;
        for (int i = 0; i < 6; i++)
        {
            Finger.Click(new Vector2(20, 20));
            GameLoop.Frame(pause);
        }
        Assert.Equal(isQuick && BuildInfo.IsDebugBuild, IsShown());
    }
}
