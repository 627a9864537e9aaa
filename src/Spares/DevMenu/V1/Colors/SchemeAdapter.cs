using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// <summary>The base class for colouring other kinds of objects than the built-in ones. By itself it reads and writes nothing.</summary>
public class SchemeAdapter : DataAsset, IColorAccess
{
    public virtual bool IsGradientApplicable => false;
    public virtual int ColorsCount => 1;
    public virtual void SetColor(object? target, Color[] colors) { }
    public virtual Color[] GetColor(object? target) => [];
    public virtual string GetColorFieldNameByIndex(int index) => "Color";
    public virtual void SetGradient(object? target, Gradient gradient) { }
    public virtual Gradient? GetGradient(object? target) => null;
}
