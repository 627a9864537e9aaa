using Brakkel.Engine;

namespace Modules.DevMenu;

/// <summary>A view with a header that expands and collapses the content below it.</summary>
public abstract class FoldingView<TModel> : WidgetView<TModel> where TModel : WidgetModel
{
    [Bound] protected Toggle foldToggle = null!;

    protected void ShowFolded(SceneObject content, bool isOpen)
    {
        foldToggle.SetSilently(isOpen);
        content.IsActive = isOpen;
    }
}
