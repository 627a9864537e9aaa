using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// A weapon in a character's hand.
public class Weapon : Component;
