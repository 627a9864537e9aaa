using Brakkel.Engine;

namespace Brakkel.Composition;

public class ComboData : DataAsset
{
    /// Seconds in which the next kill continues the combo.
    float timer = 2;
    /// Per cent of damage for each kill in it.
    float comboMultiplier;

    public float Timer => timer;
    public float ComboMultiplier => comboMultiplier;
}
