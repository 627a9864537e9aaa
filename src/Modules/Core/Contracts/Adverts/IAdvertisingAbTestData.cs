namespace Modules.General.Abstraction;

/// Tunable values that the adverts read.
public interface IAdvertisingAbTestData : IAbTestData;
