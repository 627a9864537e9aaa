using Brakkel.Core;
using Modules.General.Abstraction;
using Modules.General.Ioc;
using Modules.Platform;

namespace Modules.Adverts;

/// What the adverts learn of the player. Changes are told once the value that they change has been read.
public class AdsNecessaryInfoServiceImplementation : IAdvertisingNecessaryInfo
{
    IPrivacyManager? privacyManager;
    IStatisticsManager? statisticsManager;

    public event Action? OnPersonalDataDeletingDetect;
    public event Action<int>? OnPlayerLevelUpdate;

    public bool IsPersonalDataDeleted
    {
        get
        {
            if (privacyManager is null && (privacyManager = Services.PrivacyManager) is not null)
                EventDispatcher.Subscribe<PrivacyPersonalDataDeletingDetected>(_ => OnPersonalDataDeletingDetect?.Invoke());
            return privacyManager?.WasPersonalDataDeleted ?? false;
        }
    }

    /// -1 while nobody knows it.
    public int CurrentPlayerLevel
    {
        get
        {
            if (statisticsManager is null && (statisticsManager = Services.StatisticsManager) is not null)
                statisticsManager.OnCurrentLevelChanged += _ => OnPlayerLevelUpdate?.Invoke(CurrentPlayerLevel);
            return statisticsManager?.CurrentLevelNumber ?? -1;
        }
    }
}
