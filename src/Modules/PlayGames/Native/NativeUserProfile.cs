namespace Modules.Gpgs;

// The names are the device's own.
sealed class NativeUserProfile
{
    public string? id, name, displayName, title, iconImageUri, hiResImageUri;

    public override string ToString() =>
        $"[NativeUserProfile] id = {id}, name = {name}, displayName = {displayName}, title = {title}, iconImageUri = {iconImageUri}, hiResImageUri = {hiResImageUri}.";
}
