namespace Brakkel.Tools.DevMenu;

public enum UltimateActivationType { None, Button, AutoInstant, AutoOnStop }
