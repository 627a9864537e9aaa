namespace Brakkel.UI;

/// <summary>The tabs of the quests window.</summary>
public enum TasksType { Normal, Daily }
