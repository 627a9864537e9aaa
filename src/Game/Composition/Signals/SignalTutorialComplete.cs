using Brakkel.Modes;

namespace Brakkel.Composition;

public readonly record struct SignalTutorialComplete(TutorialType TutorialType);
