using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.Notification.Obsolete;

public sealed class ZqNotificationSettings : ScriptableSingleton<ZqNotificationSettings>
{
    public Sprite? notificationIconTexture, viewIconTexture, viewBackgroundTexture;
    public Color32 titleColor = new(0, 0, 0), descriptionColor = new(0, 0, 0);
}
