namespace Modules.Notification.Obsolete;

/// <summary>Builds the data of a notification. Key, id and title are required.</summary>
public sealed class NotificationDataBuilder
{
    readonly NotificationData data = new() { DaysRepeat = 1 };

    public NotificationDataBuilder SetKey(string key) => Set(() => data.Key = key);
    public NotificationDataBuilder SetId(string id) => Set(() => data.Id = id);
    public NotificationDataBuilder SetTitle(string title) => Set(() => data.Title = title);
    public NotificationDataBuilder SetDescription(string description) => Set(() => data.Description = description);
    public NotificationDataBuilder SetFireDate(DateTime fireDate) => Set(() => data.FireDate = fireDate);
    public NotificationDataBuilder SetDaysRepeat(int days) => Set(() => data.DaysRepeat = days);
    public NotificationDataBuilder SetCustomViewFactoryClassName(string name) => Set(() => data.CustomViewFactoryClassName = name);

    NotificationDataBuilder Set(Action change)
    {
        change();
        return this;
    }

    public NotificationData Build()
    {
        foreach (var (name, text) in ((string, string)[])[(nameof(data.Key), data.Key), (nameof(data.Id), data.Id), (nameof(data.Title), data.Title)])
            if (string.IsNullOrEmpty(text))
                throw new ArgumentNullException(name);
        return new(data);
    }
}
