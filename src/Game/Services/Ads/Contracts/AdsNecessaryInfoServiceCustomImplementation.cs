using Modules.General.Abstraction;
using Modules.General.Ioc;

namespace Brakkel.Ads;

/// What the adverts learn of the player. Changes are told once the value that they change has been read.
public class AdsNecessaryInfoServiceCustomImplementation(AdManagerProvider adManagerProvider) : IAdvertisingNecessaryInfo
{
    IPrivacyManager? privacyManager;

    public AdManagerProvider AdManagerProvider => adManagerProvider;

    public event Action? OnPersonalDataDeletingDetect;
#pragma warning disable CS0067 // Until somebody counts the levels.
    public event Action<int>? OnPlayerLevelUpdate;
#pragma warning restore CS0067

    public bool IsPersonalDataDeleted
    {
        get
        {
            if (privacyManager is null && (privacyManager = Core.Services.PrivacyManager) is not null)
                EventDispatcher.Subscribe<PrivacyPersonalDataDeletingDetected>(_ => OnPersonalDataDeletingDetect?.Invoke());
            return privacyManager?.WasPersonalDataDeleted ?? false;
        }
    }

    /// -1 while nobody knows it.
    public int CurrentPlayerLevel => -1;
}
