using Brakkel.Engine;

namespace Brakkel.Meta;

/// <summary>What a new player starts with.</summary>
public class PlayerSetting : DataAsset, IPlayerSetting
{
    PlayerVo defaultPlayerData = new();

    public PlayerVo DefaultData => defaultPlayerData;

    public PlayerVo CreateDefaultProfile() => new()
    {
        Name = defaultPlayerData.Name,
        CurrencySoft = defaultPlayerData.CurrencySoft,
        CurrencyHard = defaultPlayerData.CurrencyHard,
        InstallTime = Clock.Now,
        Quality = 1,
    };
}
