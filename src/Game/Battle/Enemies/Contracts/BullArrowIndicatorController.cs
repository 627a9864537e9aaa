using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// Shows where a charging enemy will run.
public class BullArrowIndicatorController : Component;
