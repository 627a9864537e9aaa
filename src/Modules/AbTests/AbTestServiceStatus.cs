namespace Modules.AbTests;

public enum AbTestServiceStatus { None, Starting, Ready }
