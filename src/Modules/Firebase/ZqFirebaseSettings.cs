using Brakkel.Core;

namespace Modules.Firebase;

public class ZqFirebaseSettings : ScriptableSingleton<ZqFirebaseSettings>
{
    long cacheExpiration = 3600;
    DefaultValueStruct[] defaultValues = [];
    int firebaseIdFetchRetryDelay = 250;

    public long CacheExpiration => cacheExpiration;
    public DefaultValueStruct[] DefaultValues => defaultValues;
    /// <summary>In milliseconds.</summary>
    public int FirebaseIdFetchRetryDelay => firebaseIdFetchRetryDelay;
}
