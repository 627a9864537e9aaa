namespace Modules.Gpgs;

// The names of the fields are given by the device's library.
sealed class NativeUserProfile
{
    public string? id, name, displayName, title, iconImageUri, hiResImageUri;

    public override string ToString() =>
        $"[NativeUserProfile] id = {id}, name = {name}, displayName = {displayName}, title = {title}, iconImageUri = {iconImageUri}, hiResImageUri = {hiResImageUri}.";
}
