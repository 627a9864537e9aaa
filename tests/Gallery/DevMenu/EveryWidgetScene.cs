using Brakkel.Engine;
using Modules.DevMenu;

namespace Brakkel.Gallery;

/// <summary>Every widget of the testers' menu, over a witch that can be moved and turned. The menu remembers all values.</summary>
sealed class EveryWidgetScene : GalleryScene
{
    public override string Name => "Tools: every widget";

    public override void Open()
    {
        Scenes.Find("Rooms: meadow").Open();
        DevContent.IsAllowed = true;
        Lighting.Filter = Assets.Load<Material>("Materials/SceneLight");
        var stand = new SceneObject("Stand").AddComponent<Rotator>();
        stand.speed = new(0, 30, 0);
        var witch = new SceneObject("Witch", parent: stand.Transform).AddComponent<FigureRenderer>();
        witch.Figure = "witch";
        new SceneObject("Menu").AddComponent<TestDevContent>().objectToTransform = witch.Transform;
        DevContent.Instance.SetActive(true);
    }
}
