using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Gallery;

/// <summary>A map whose buttons open windows. Three open by themselves: the last one that was asked for has priority, and is shown second.</summary>
sealed class WindowsScene : GalleryScene
{
    public override string Name => "Framework: windows in a queue";
    public override float BestMoment => 1.5f;

    public override void Open()
    {
        var windows = ScreenStand.Open().Get<UIManagerService>();
        Tweens.After(0.5f, () =>
        {
            windows.Show<BannerWindow>();
            windows.Show<RateWindow>();
            windows.Show<SettingsWindow>(priorityQueue: true);
        });
    }
}
