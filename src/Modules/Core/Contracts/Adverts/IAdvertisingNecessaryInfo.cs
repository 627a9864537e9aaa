namespace Modules.General.Abstraction;

/// What the adverts must know of the player.
public interface IAdvertisingNecessaryInfo
{
    bool IsPersonalDataDeleted { get; }
    event Action? OnPersonalDataDeletingDetect;
    int CurrentPlayerLevel { get; }
    event Action<int>? OnPlayerLevelUpdate;
}
