using Brakkel.Engine;

namespace Modules.DevMenu;

public class TumblerView : WidgetView<TumblerModel>
{
    [Bound] SceneObject onIndicator = null!, offIndicator = null!;
    [Bound] Button button = null!;

    protected override void Open()
    {
        ShowLabel(Model.Label);
        button.Clicked.Add(_ => Model.Value = !Model.Value);
    }

    internal override void ShowValue() => (onIndicator.IsActive, offIndicator.IsActive) = (Model.Value, !Model.Value);
}
