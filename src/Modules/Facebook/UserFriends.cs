namespace Modules.Facebook;

public sealed class UserFriends
{
    public UserProfile[] data = [];
}
