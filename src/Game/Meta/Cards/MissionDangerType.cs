namespace Brakkel.Meta;

/// How a mission looks to the player's squad.
public enum MissionDangerType { None, Easy, Normal, Danger }
