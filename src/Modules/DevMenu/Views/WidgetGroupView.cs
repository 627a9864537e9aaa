using Brakkel.Engine;

namespace Modules.DevMenu;

public class WidgetGroupView : FoldingView<WidgetGroupModel>
{
    [Bound] Transform container = null!;
    [Bound] SceneObject groupObject = null!;

    /// <summary>The parent for the views of the widgets in this group.</summary>
    public Transform Container => container;

    protected override void Open() => ShowLabel(Model.Label);
    internal override void ShowValue() => ShowFolded(groupObject, !Model.IsCollapsed);

    void SetActive(bool isOpen) => Model.IsCollapsed = !isOpen;
}
