using System.Reflection;
using Brakkel.Core;
using Brakkel.Engine;
using Modules.Firebase;
using Modules.General;
using Modules.General.Abstraction;
using Modules.General.Abstraction.Privacy;
using Modules.Platform;

namespace Modules.Privacy;

/// Settles at every start what the player allows, and tells those modules that send something. The start-up waits for it,
/// and for good when the server says that the player's data was deleted.
///
/// The other files hold the questions that the player is asked, what is stored, and what the server hears.
[InitQueueService(-100, typeof(IPrivacyManager), typeof(IAdvertisingIdentifier))]
public sealed partial class ZqPrivacyManager : SingletonComponent<ZqPrivacyManager>, IPrivacyManager, IInitializableService
{
    string idfa = "", deviceId = "", firebaseId = "", platformType = "";
    Action<PrivacyPluginResponse>? initCallback;
    Action<string>? firebaseFetchIdCallback;
    bool isFirebaseAnalyticsInitialized;

    static ZqPrivacySettings Settings => ZqPrivacySettings.Instance;
    static bool IsOnline => Internet.Access != InternetAccess.None;

    public string Idfa
    {
        get => idfa;
        private set => idfa = value ?? idfa;
    }

    public string DeviceId
    {
        get => deviceId;
        private set => deviceId = string.IsNullOrEmpty(value) ? deviceId : value;
    }

    public string PlatformType => platformType.Length > 0 ? platformType : platformType = PlatformInfo.AndroidTarget switch
    {
        AndroidTarget.GooglePlay => "ANDROID",
        AndroidTarget.Amazon => "AMAZON",
        AndroidTarget.Huawei => "HUAWEI",
        var target => throw new NotSupportedException($"Privacy plugin: android target {target} is not supported"),
    };

    /// Once he has been asked, the player may read the terms again.
    public bool IsPrivacyButtonAvailable => WasPrivacyPopupsShown;

    protected override void WhenCreated()
    {
        base.WhenCreated();
        ReachabilityHandler.Instance.NetworkReachabilityStatusChanged += OnNetworkReachabilityStatusChanged;
        FirebaseManager.OnInitialize += ZqFirebaseManager_OnInitialize;
    }

    protected override void WhenDestroyed()
    {
        ReachabilityHandler.Instance.NetworkReachabilityStatusChanged -= OnNetworkReachabilityStatusChanged;
        AtTrackingManager.OnAuthorizationStatusChange -= OnAuthorizationStatusChange;
        FirebaseManager.OnInitialize -= ZqFirebaseManager_OnInitialize;
        base.WhenDestroyed();
    }

    public void InitializeService(IServiceContainer container, Action onCompleteCallback, Action<IInitializableService, InitializationStatus> onErrorCallback) =>
        Initialize(response =>
        {
            if (response == PrivacyPluginResponse.AppInitializationAvailable)
                onCompleteCallback();
            else
                onErrorCallback(this, InitializationStatus.Failed);
        }, null, Services.GetService<IPrivacyPopupContentTexts>());

    /// The first is called when the game may go on, the second with each identifier that Firebase gives this installation.
    public void Initialize(Action<PrivacyPluginResponse>? initializeCallback, Action<string>? fetchFirebaseIdCallback, IPrivacyPopupContentTexts? contentTexts)
    {
        AtTrackingManager.OnAuthorizationStatusChange += OnAuthorizationStatusChange;
        abTestPopupData = Services.AbTestService.FindTestData<AbTestPopupData>() ?? abTestPopupData;
        PopupContentTexts = contentTexts ?? new DefaultPrivacyPopupContentTexts();
        (initCallback, firebaseFetchIdCallback) = (initializeCallback, fetchFirebaseIdCallback);
        FetchDeviceId();
        FetchIdfa(() => CheckUserStatus(CheckShowingPopup, isTimeLimited: true));
    }

    void FetchDeviceId() => DeviceInfo.RequestDeviceId(id => DeviceId = id);

    void FetchIdfa(Action then)
    {
        if (Services.GetService<IAdvertisingIdentifier>() is { } identifier)
            identifier.GetAdvertisingIdentifier(id =>
            {
                Idfa = id;
                Scheduler.Instance.CallMethodFromMainThread(this, then);
            }, isResetCache: true);
        else
            then();
    }

    void CheckShowingPopup()
    {
        if (WasPersonalDataDeleted)
            TriggerDataDeletingActions();
        else if (!DataReceivers.AreThere)
        {
            // Nobody is asked, and nothing is allowed. What earlier versions have stored was no answer, but would keep him from being asked for ever.
            WasPrivacyPopupsShown = false;
            TriggerInitCallback(PrivacyPluginResponse.AppInitializationAvailable, isConsentAvailable: false);
        }
        else if (WasPrivacyPopupsShown)
        {
            TriggerInitCallback(PrivacyPluginResponse.AppInitializationAvailable, IsUserConsentAvailable);
            if (WasIdfaSavedOnServer)
                CheckIdentifiers();
            else
                SendAgreement();
        }
        else if (IsOnline)
            ZqEeaLocationManager.RequestIsEeaLocation(ProcessEeaCallback);
        else
            GoOn(IsLastPositionInEurope);
    }

    void ProcessEeaCallback(bool isInEea)
    {
        IsLastPositionInEurope = isInEea;
        GoOn(isInEea);
    }

    /// Outside of Europe nobody is asked.
    void GoOn(bool isInEurope)
    {
        if (isInEurope)
            ShowFirstSystemPopup();
        else
            TriggerInitCallback(PrivacyPluginResponse.AppInitializationAvailable, isConsentAvailable: true);
    }

    void TriggerInitCallback(PrivacyPluginResponse response, bool isConsentAvailable)
    {
        SetUserConsent(isConsentAvailable);
        EngineAnalytics.IsEnabled = true;
        SendStartPopupsAnalytics();
        initCallback?.Invoke(response);
    }

    /// Tells the classes that the settings name.
    static void SetUserConsent(bool isConsentAvailable)
    {
        foreach (var type in Settings.ConsentApiClasses.Select(static name => DataClasses.Find(name, typeof(object))).OfType<Type>())
            if (type.GetMethod(nameof(SetUserConsent), BindingFlags.Public | BindingFlags.Static, [typeof(bool)]) is { } method)
                method.Invoke(null, [isConsentAvailable]);
            else
                CustomDebug.LogError($"Class {type.Name} does not implement static method SetUserConsent");
    }

    void OnAuthorizationStatusChange(UserAuthorizationStatus status)
    {
        IsUserConsentAvailable = status == UserAuthorizationStatus.Authorized;
        SetUserConsent(IsUserConsentAvailable);
    }

    /// On any thread.
    void OnNetworkReachabilityStatusChanged(NetworkStatus status) => MainThread.Post(() =>
    {
        if (WasPrivacyPopupsShown && !WasIdfaSavedOnServer)
            SendAgreement();
    });

    /// On any thread.
    void ZqFirebaseManager_OnInitialize() => MainThread.Post(() =>
    {
        isFirebaseAnalyticsInitialized = true;
        SendStartPopupsAnalytics();
        FetchFirebaseId();
    });

    void FetchFirebaseId() => FirebaseManager.FetchInstanceId(id => MainThread.Post(() => TakeFirebaseId(id)));

    /// He may have asked for the deletion of his data meanwhile, or have got another identifier.
    protected override void WhenPaused(bool paused)
    {
        if (paused)
            return;
        CheckIdentifiers();
        CheckUserStatus(() =>
        {
            if (WasPersonalDataDeleted)
                TriggerDataDeletingActions();
        }, isTimeLimited: false);
    }
}
