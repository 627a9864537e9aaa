using Brakkel.Engine;

namespace Modules.DevMenu;

public class Vector2View : VectorView<Vector2Model>
{
    [Bound] TextField xInputField = null!, yInputField = null!;

    private protected override TextField[] Fields => [xInputField, yInputField];
    private protected override float[] Numbers { get => [Model.Value.X, Model.Value.Y]; set => Model.Value = new(value[0], value[1]); }
    private protected override void ShowHead() => ShowLabel(Model.Label);
    private protected override void DropToDefault() => Model.Value = Model.DefaultValue;
}
