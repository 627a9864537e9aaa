namespace Modules.General.Abstraction.Privacy;

public enum SystemPopupType { None, First, Second }
