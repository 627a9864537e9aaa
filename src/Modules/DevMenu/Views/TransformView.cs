using System.Numerics;
using Brakkel.Engine;

namespace Modules.DevMenu;

public class TransformView : FoldingView<TransformModel>
{
    [Bound] Vector3View positionView = null!, rotationView = null!, scaleView = null!;
    [Bound] SceneObject editorObject = null!;
    Vector3Model positionModel = null!, rotationModel = null!, scaleModel = null!;

    protected override void Open()
    {
        ShowLabel(Model.Label);
        positionModel = Add(positionView, Labels.LocalPosition, Model.LocalPosition, Vector3.Zero, v => Model.LocalPosition = v);
        rotationModel = Add(rotationView, Labels.LocalRotation, Model.LocalRotation, Vector3.Zero, v => Model.LocalRotation = v);
        scaleModel = Add(scaleView, Labels.LocalScale, Model.LocalScale, Vector3.One, v => Model.LocalScale = v);
        SetEditorState(true);
    }

    static Vector3Model Add(Vector3View view, string label, Vector3 value, Vector3 usual, Action<Vector3> onChange) =>
        view.Bind(new Vector3Model { Label = label, Value = value, DefaultValue = usual, onChange = onChange });

    internal override void ShowValue() => (positionModel.Value, rotationModel.Value, scaleModel.Value) = (Model.LocalPosition, Model.LocalRotation, Model.LocalScale);

    void SetEditorState(bool isOpen) => ShowFolded(editorObject, isOpen);
}
