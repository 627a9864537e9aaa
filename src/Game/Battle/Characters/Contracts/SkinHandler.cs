using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// Sits on a character's skin.
public class SkinHandler : Component;
