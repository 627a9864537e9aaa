using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// How the colours of one kind of thing are read and written. For another kind nothing happens.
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
