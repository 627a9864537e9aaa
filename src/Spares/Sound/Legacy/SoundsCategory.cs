using Brakkel.Engine;

namespace Modules.Sound.Legacy;

/// <summary>A group of sounds with a common volume. It may belong to a parent category.</summary>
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

    /// <summary>The volume multiplied by that of all parent categories. A parent is included only after `ParentCategory` has been read.</summary>
    public float VolumeTotal => volume * (parentCategory?.VolumeTotal ?? 1);

    public void Initialize(SoundsManager soundsManager)
    {
        SoundsManager = soundsManager;
        foreach (var item in AudioItems)
            item.Initialize(this);
    }
}
