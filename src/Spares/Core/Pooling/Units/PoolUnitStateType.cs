namespace Modules.General.Pool;

public enum PoolUnitStateType { None, Idle, Work }
