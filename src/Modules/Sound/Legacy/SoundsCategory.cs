using Brakkel.Engine;

namespace Modules.Sound.Legacy;

/// Sounds whose volume changes together; it may lie within another category.
public class SoundsCategory
{
    public string Name = "";
    float volume = 1;
    string parentCategoryName = "";
    public SoundSettings? SoundSettingsOverride;
    public SoundItem[] AudioItems = [];
    SoundsCategory? parentCategory;

    public SoundsCategory() { }
    public SoundsCategory(SoundsManager soundsManager) => SoundsManager = soundsManager;

    public SoundsManager? SoundsManager { get; set; }
    public float Volume { get => volume; set => volume = value; }

    public SoundsCategory? ParentCategory
    {
        get
        {
            if (parentCategoryName.Length == 0)
                return null;
            if (parentCategory is not null)
                return parentCategory;
            if (SoundsManager.Exists())
                return parentCategory = SoundsManager.FindCategory(parentCategoryName);
            CustomDebug.LogWarning("_audioController == null");
            return null;
        }
        set => (parentCategory, parentCategoryName) = (value, value?.Name ?? "");
    }

    /// With those above it, once somebody has asked for them.
    public float VolumeTotal => volume * (parentCategory?.VolumeTotal ?? 1);

    public void Initialize(SoundsManager soundsManager)
    {
        SoundsManager = soundsManager;
        foreach (var item in AudioItems)
            item.Initialize(this);
    }
}
