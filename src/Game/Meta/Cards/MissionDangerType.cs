namespace Brakkel.Meta;

/// <summary>How dangerous a mission is for the player's squad.</summary>
public enum MissionDangerType { None, Easy, Normal, Danger }
