using Brakkel.Engine;

namespace Brakkel.Composition;

public class ComboData : DataAsset
{
    /// <summary>The seconds within which the next kill must follow to continue the combo.</summary>
    float timer = 2;
    /// <summary>The damage bonus for each kill of the combo, in per cent.</summary>
    float comboMultiplier;

    public float Timer => timer;
    public float ComboMultiplier => comboMultiplier;
}
