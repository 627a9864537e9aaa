/*
 * Chooses between the real services and the dummies by the Android target, once, when one of the
 * three services is first asked for. The private constructor builds the whole set, and the static
 * properties hand out its members. The set lives in one static instance until the action given to
 * StaticState clears it; the next access then builds a new one.
 */
using Brakkel.Engine;
using Modules.Platform;

namespace Modules.Gpgs;

/// <summary>
/// Gives access to Google Play Games: the player, the social features and the saved progress. In builds for other stores, they do nothing.
/// </summary>
public sealed class GpgsManager
{
    static GpgsManager? instance;

    readonly ILocalUserGpgs localUser;
    readonly ISocialGpgs social;
    readonly ISavedGamesGpgs savedGames;

    GpgsManager()
    {
        if (IsGooglePlay)
        {
            // The order matters: the social service takes the user, and the saved games take the
            // social service.
            localUser = new Gpgs.LocalUserGpgs();
            social = new Gpgs.SocialGpgs(localUser, ZqGPGSSettings.DoesInstanceExist ? ZqGPGSSettings.Instance : null);
            savedGames = new Gpgs.SavedGamesGpgs(social);
        }
        else
            (localUser, social, savedGames) = (new LocalUserGpgsDummy(), new SocialGpgsDummy(), new SavedGamesGpgsDummy());
    }

    static bool IsGooglePlay => PlatformInfo.AndroidTarget == AndroidTarget.GooglePlay;

    static GpgsManager Instance
    {
        get
        {
            if (instance is null)
                StaticState.Register(static () => instance = null);
            return instance ??= new();
        }
    }

    /// <summary>
    /// Checks that the settings exist before touching Instance, and doesn't create the manager. It
    /// can be false while the real services are in use, for example in a Google Play build without
    /// settings.
    /// </summary>
    public static bool IsGpgsAvailable => IsGooglePlay && ZqGPGSSettings.DoesInstanceExist && ZqGPGSSettings.Instance.IsGpgsEnabled;
    public static ILocalUserGpgs LocalUserGpgs => Instance.localUser;
    public static ISocialGpgs SocialGpgs => Instance.social;
    public static ISavedGamesGpgs SavedGamesGpgs => Instance.savedGames;
}
