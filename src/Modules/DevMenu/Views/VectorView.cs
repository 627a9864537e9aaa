using System.Globalization;
using Brakkel.Engine;

namespace Modules.DevMenu;

/// A number for each axis. Drawn sideways, the axis's letter changes its number step by step.
public abstract class VectorView<TModel> : WidgetView<TModel> where TModel : WidgetModel
{
    float dragMultiplier = 0.02f, dragStep = 0.1f;
    /// What has been dragged and does not make a whole step yet, for each axis.
    readonly float[] dragged = new float[3];

    private protected abstract TextField[] Fields { get; }
    private protected abstract float[] Numbers { get; set; }
    private protected abstract void ShowHead();
    /// Called by the arrow.
    private protected abstract void DropToDefault();

    protected override void Open()
    {
        ShowHead();
        foreach (var field in Fields)
            field.EditingEnded.Add(_ => Read());
    }

    void Read()
    {
        float[] read = new float[Fields.Length];
        for (int i = 0; i < read.Length; i++)
            if (!FloatInputModel.TryRead(Fields[i].Text, out read[i]))
            {
                ShowValue();
                return;
            }
        Numbers = read;
    }

    internal override void ShowValue()
    {
        float[] numbers = Numbers;
        for (int i = 0; i < numbers.Length; i++)
            Fields[i].SetSilently(numbers[i].ToString(CultureInfo.InvariantCulture));
    }

    protected void DragX(float way) => Drag(0, way);
    protected void DragY(float way) => Drag(1, way);
    protected void DragZ(float way) => Drag(2, way);

    void Drag(int axis, float way)
    {
        dragged[axis] += way * dragMultiplier;
        float steps = MathF.Truncate(dragged[axis] / dragStep);
        if (steps == 0)
            return;
        dragged[axis] -= steps * dragStep;
        float[] numbers = Numbers;
        // A tenth added ten times is still one.
        numbers[axis] = MathF.Round(numbers[axis] + steps * dragStep, 4);
        Numbers = numbers;
    }
}
