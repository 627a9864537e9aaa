using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// A buff that counts how often it lies on a character.
public interface IBuffStack
{
    IBuff Copy();
    int MaximumStacksNumber { get; }
    bool ShouldApplySummation { get; }
    /// The skin's tint for each count.
    List<Color>? StackColor { get; }
    /// One more than the most.
    void OverImpact(ICharacterManager manager);
}
