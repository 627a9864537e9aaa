namespace Brakkel.Composition;

public readonly record struct SignalGamePause(bool IsPause, bool ShowPauseMenu);
