namespace Brakkel.Battle.Characters;

/// A character's walking agent; off once it has died.
public class NavMeshAgentController;
