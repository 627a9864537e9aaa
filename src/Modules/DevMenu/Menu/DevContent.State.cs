using System.Text;
using Brakkel.Engine;
using Modules.Orvel.Serialization.JsonConverters;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Modules.DevMenu;

/// What the tester has set lasts from one run to the next, where the menu's owner wants it: in a file of its own, never in the player's save.
///
///     { "appVersion": "1.0.0", "widget_1": { "Label": "Speed", "Min": 0.0, "Max": 9.0, "Value": 4.5, "WholeNumbers": false } }
public partial class DevContent
{
    const string UaDataFilename = "ua_data.json", UaDataVersionKey = "appVersion";

    static bool isSerializationEnabled;
    static JsonSerializer? serializer;
    /// What was last loaded.
    JObject? serializedData;

    /// Switch it on before the widgets are added: only those are restored.
    public static bool IsSerializationEnabled
    {
        get => isSerializationEnabled;
        set
        {
            isSerializationEnabled = value;
            if (value)
                Instance.LoadUaData();
        }
    }

    static JsonSerializer Serializer => serializer ??= JsonSerializer.Create(new() { Converters = { new ColorConverter(), new VectorConverter() } });

    static string GetUaDataPath() => Path.Combine(Folders.Data, UaDataFilename);

    protected override void WhenFocused(bool focused)
    {
        if (!focused && IsSerializationEnabled)
            SaveUaData();
    }

    protected override void WhenQuitting() => WhenFocused(false);

    public void SaveData() => SaveUaData();

    public void LoadData()
    {
        LoadUaData();
        foreach (var widget in widgets.ToArray())
            if (widget.ShouldBeSerialized)
                PopulateWidget(widget);
    }

    /// Another build's values are worth nothing.
    void LoadUaData()
    {
        serializedData = [];
        try
        {
            if (File.Exists(GetUaDataPath()) && Encoding.UTF8.GetString(SafeFile.Read(GetUaDataPath())) is { Length: > 0 } text)
            {
                // Texts that look like a date stay as they are.
                using var reader = new JsonTextReader(new StringReader(text)) { DateParseHandling = DateParseHandling.None };
                serializedData = JObject.Load(reader);
            }
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error("UA data is malformed");
        }
        if (serializedData[UaDataVersionKey] is { } version && version.ToString() != Application.Version)
            serializedData = [];
    }

    /// Throws where two widgets bear the same id; nothing is written then.
    void SaveUaData()
    {
        var data = new JObject { [UaDataVersionKey] = Application.Version };
        foreach (var widget in widgets)
            if (widget.ShouldBeSerialized)
                data.Add(widget.id, JObject.FromObject(widget, Serializer));
        try
        {
            SafeFile.Write(GetUaDataPath(), data.ToString());
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Exception(error);
        }
    }

    /// Through the model's own setters: what the tester has chosen takes effect again.
    void PopulateWidget(WidgetModel widget)
    {
        if (serializedData?[widget.id] is not { } stored)
            return;
        try
        {
            if (widget is ColorSchemeModel schemes)
                schemes.Read(stored["ColorSchemes"], Serializer);
            else
            {
                using var reader = stored.CreateReader();
                Serializer.Populate(reader, widget);
            }
            widget.OnDataPopulated();
        }
        catch (Exception error)
        {
            Log.Warning(error.ToString());
        }
    }
}
