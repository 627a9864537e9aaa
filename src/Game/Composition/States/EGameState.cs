namespace Brakkel.Composition;

/// Only the first three states are ever entered.
public enum EGameState { None, LoadingCore, InMenu, InGame, ShowResultWin, ShowResultLose, ShowCards, Tutorial }
