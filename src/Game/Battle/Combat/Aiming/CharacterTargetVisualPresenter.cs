using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// The mark under an enemy that heroes aim at.
public class CharacterTargetVisualPresenter : Component;
