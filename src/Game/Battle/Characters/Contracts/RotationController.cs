namespace Brakkel.Battle.Characters;

public class RotationController;
