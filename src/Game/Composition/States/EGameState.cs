namespace Brakkel.Composition;

/// <summary>Only `LoadingCore`, `InMenu` and `InGame` are ever entered.</summary>
public enum EGameState { None, LoadingCore, InMenu, InGame, ShowResultWin, ShowResultLose, ShowCards, Tutorial }
