#if DEBUG
using Brakkel.Core;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>The developers' controls, which only debug builds have; a right click hides and shows them.</summary>
sealed class DebugGuiScene : GalleryScene
{
    public override string Name => "Interface: developers' controls";

    public override void Open()
    {
        Page.Open("Page").Image("scene/table", 0, 0, 1080, 1920).Rect.Fill();
        new SceneObject("DebugGUI").AddComponent<CustomGUI>();
        int gold = 100;
        CustomGUI.OnDebugGUI += () =>
        {
            CustomGUI.Label($"Frame {Clock.Frame}, {Clock.Delta * 1000:f1} ms");
            CustomGUI.Label($"Gold: {gold}");
            if (CustomGUI.Button("More gold"))
                gold += 100;
            if (gold > 0 && CustomGUI.Button("Spend it all"))
                gold = 0;
        };
        CustomGUI.IsShown = true;
    }
}
#endif
