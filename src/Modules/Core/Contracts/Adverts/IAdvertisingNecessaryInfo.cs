namespace Modules.General.Abstraction;

/// <summary>What the advertising manager needs to know about the player.</summary>
public interface IAdvertisingNecessaryInfo
{
    bool IsPersonalDataDeleted { get; }
    event Action? OnPersonalDataDeletingDetect;
    int CurrentPlayerLevel { get; }
    event Action<int>? OnPlayerLevelUpdate;
}
