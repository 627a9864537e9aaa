using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Shows every screen in every state, one after the other. A click shows the next one at once.</summary>
sealed class AllScreensScene : GalleryScene
{
    const string Prefix = "Screens: ";

    /// <summary>The only page to show, such as "pause", or "pause-tip" for its state "tip". Null shows all pages.</summary>
    string? only;

    public override string Name => Prefix + (only ?? "all, one after the other");
    public override float BestMoment => 0.2f;

    /// <summary>Returns the scene of a single page, such as "Screens: pause-tip", or null when there is no page of this name.</summary>
    public static GalleryScene? Find(string name) =>
        name.StartsWith(Prefix, StringComparison.OrdinalIgnoreCase) && Pages.All.Exists(p => Title(p) == name[Prefix.Length..])
            ? new AllScreensScene { only = name[Prefix.Length..] } : null;

    static string Title((string View, string State) page) => page.State == "normal" ? page.View : $"{page.View}-{page.State}";

    public override void Open()
    {
        ScreenPages.UseTexts();
        new SceneObject("Pages").AddComponent<Pages>().Only = only;
    }

    sealed class Pages : Component
    {
        const double Seconds = 1.5;

        public static List<(string View, string State)> All => [.. Screens.Views.SelectMany(v => Screens.StatesOf(v).Select(s => (v, s)))];

        public string? Only;
        readonly List<(string View, string State)> pages = All;
        int next;
        double due;

        protected override void WhenStarted() => next = Math.Max(0, pages.FindIndex(p => Title(p) == Only));

        protected override void WhenUpdated()
        {
            if (Clock.RealTime < due && !Input.IsButtonPressed(0))
                return;
            var (view, state) = pages[next++ % pages.Count];
            ScreenPages.Show(view, state);
            due = Only is null ? Clock.RealTime + Seconds : double.PositiveInfinity;
        }
    }
}
