namespace Brakkel.Battle.Characters;

/// Plays what a character does.
public class AnimationsController;
