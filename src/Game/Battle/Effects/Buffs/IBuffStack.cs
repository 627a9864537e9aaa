using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// <summary>A buff that can be stacked on a character up to a maximum.</summary>
public interface IBuffStack
{
    IBuff Copy();
    int MaximumStacksNumber { get; }
    bool ShouldApplySummation { get; }
    /// <summary>The character's colours, one for each number of stacked buffs.</summary>
    List<Color>? StackColor { get; }
    /// <summary>Called when the buff is added although the maximum is already reached.</summary>
    void OverImpact(ICharacterManager manager);
}
