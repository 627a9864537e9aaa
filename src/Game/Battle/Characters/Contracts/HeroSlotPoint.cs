using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// Marks a hero's place in the formation.
public class HeroSlotPoint : Component;
