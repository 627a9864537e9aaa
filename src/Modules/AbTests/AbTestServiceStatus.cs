namespace Brakkel.AbTests;

public enum AbTestServiceStatus { None, Starting, Ready }
