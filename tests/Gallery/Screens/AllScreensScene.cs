using Brakkel.Engine;

namespace Brakkel.Gallery;

/// Steps through every screen in every state; a click goes on at once.
sealed class AllScreensScene : GalleryScene
{
    public override string Name => "Screens: all, one after the other";

    public override void Open()
    {
        ScreenPages.UseEnglish();
        new SceneObject("Pages").AddComponent<Pages>();
    }

    sealed class Pages : Component
    {
        const double Seconds = 1.5;

        readonly List<(string View, string State)> pages = [.. Screens.Views.SelectMany(v => Screens.StatesOf(v).Select(s => (v, s)))];
        Canvas? shown;
        int next;
        double due;

        protected override void WhenUpdated()
        {
            if (Clock.RealTime < due)
                return;
            Scenery.Destroy(shown?.SceneObject);
            var (view, state) = pages[next++ % pages.Count];
            shown = ScreenPages.Show(view, state);
            due = Clock.RealTime + Seconds;
        }
    }
}
