namespace Brakkel.Battle.Levels;

public enum BlockType { None, Simple, FreeForm, Stretch }
