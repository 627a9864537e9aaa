using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// <summary>Reads and writes the colours of one kind of object. Ignores objects of other kinds.</summary>
public interface IColorAccess
{
    bool IsGradientApplicable { get; }
    int ColorsCount { get; }
    void SetColor(object? target, Color[] colors);
    Color[] GetColor(object? target);
    string GetColorFieldNameByIndex(int index);
    void SetGradient(object? target, Gradient gradient);
    Gradient? GetGradient(object? target);
}
