using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// <summary>The base class for colouring objects that have one colour and no gradient.</summary>
public abstract class SingleColorAccess<T> : IColorAccess where T : class
{
    public bool IsGradientApplicable => false;
    public int ColorsCount => 1;

    protected abstract Color Read(T target);
    protected abstract void Write(T target, Color color);

    public void SetColor(object? target, Color[] colors)
    {
        if (target is T own && own.Exists())
            Write(own, colors.FirstOrDefault());
    }

    public Color[] GetColor(object? target) => target is T own && own.Exists() ? [Read(own)] : [];
    public string GetColorFieldNameByIndex(int index) => "Color";
    public void SetGradient(object? target, Gradient gradient) { }
    public Gradient? GetGradient(object? target) => null;
}
