using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Composition;

static class ViewTemplates
{
    /// <summary>Returns the view of the screen whose file names this class.</summary>
    public static TView Of<TView>() where TView : UiView => Screens.Find(typeof(TView).Name)?.GetComponent<TView>()
        ?? throw new InvalidOperationException($"No screen is a {typeof(TView).Name}.");
}
