namespace Modules.General.Abstraction;

/// <summary>Marks tunable values that the advertising manager reads.</summary>
public interface IAdvertisingAbTestData : IAbTestData;
