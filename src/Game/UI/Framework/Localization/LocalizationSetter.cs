using System.Reflection;
using Brakkel.Engine;
using Modules.Injection;
using R3;

namespace Brakkel.UI;

public sealed class LocalizationSetter(ILocalizationProvider _localizationProvider) : ILocalizationSetter, IInitializable, IDisposable
{
    readonly List<LocalizedObject> _localizedObjects = [];
    readonly CompositeDisposable _disposables = [];

    public void Initialize()
    {
        Scenery.SceneEnded += Clear;
        _localizationProvider.OnChangeLanguage.Subscribe(ChangeLocalization).AddTo(_disposables);
    }

    public void Dispose()
    {
        Scenery.SceneEnded -= Clear;
        _disposables.Dispose();
    }

    public void InitLocalizable(ILocalizable localizable)
    {
        foreach (var (label, attribute) in Marked(localizable))
        {
            var localized = new LocalizedObject(label, attribute);
            ApplyLocalization(localized);
            _localizedObjects.Add(localized);
        }
    }

    public void Remove(ILocalizable localizable)
    {
        foreach (var (label, _) in Marked(localizable))
            Remove(label);
    }

    public void Remove(Label label)
    {
        int place = _localizedObjects.FindIndex(l => l.Text == label);
        if (place >= 0)
            _localizedObjects.RemoveAt(place);
    }

    public void Clear() => _localizedObjects.Clear();

    /// <summary>Returns the text for the label with its placeholders filled in, and keeps the arguments for when the language changes.</summary>
    public string CreateLocalizationPattern(Label label, string key, params object[] args)
    {
        _localizedObjects.Find(l => l.Text == label)?.SetArgs(args);
        return _localizationProvider.Get(key, args);
    }

    static IEnumerable<(Label Label, LocalizationAttribute Attribute)> Marked(ILocalizable localizable)
    {
        const string rule = "Localization attribute can be applied only to UI.Text";
        var type = localizable.GetType();
        foreach (var field in type.GetFields())
            if (field.GetCustomAttribute<LocalizationAttribute>() is { } attribute)
            {
                if (field.FieldType != typeof(Label))
                    throw new ArgumentException($"{rule}, localizable: {type.Name}");
                yield return (field.GetValue(localizable) as Label ?? throw new ArgumentException($"{rule} and not null, localizable: {type.Name}"), attribute);
            }
    }

    void ChangeLocalization(SystemLanguage language) => _localizedObjects.RemoveAll(l => !ApplyLocalization(l));

    /// <summary>Returns false when the label no longer exists.</summary>
    bool ApplyLocalization(LocalizedObject localized)
    {
        if (!localized.Text.Exists())
        {
            Log.Error("LocalizationSetter ApplyLocalization error localizedObject is null " + localized.Attribute.Value);
            return false;
        }
        string key = localized.Attribute.Value;
        localized.Text.Text = localized.Args is { } args ? _localizationProvider.Get(key, args) : _localizationProvider.Get(key);
        return true;
    }
}
