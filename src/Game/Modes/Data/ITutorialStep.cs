namespace Brakkel.Modes;

/// What a step of the tutorial does. Content names the kind.
public partial interface ITutorialStep;
