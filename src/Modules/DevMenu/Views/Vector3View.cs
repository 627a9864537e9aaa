using Brakkel.Engine;

namespace Modules.DevMenu;

public class Vector3View : VectorView<Vector3Model>
{
    [Bound] TextField xInputField = null!, yInputField = null!, zInputField = null!;

    private protected override TextField[] Fields => [xInputField, yInputField, zInputField];
    private protected override float[] Numbers { get => [Model.Value.X, Model.Value.Y, Model.Value.Z]; set => Model.Value = new(value[0], value[1], value[2]); }
    private protected override void ShowHead() => ShowLabel(Model.Label);
    private protected override void DropToDefault() => Model.Value = Model.DefaultValue;
}
