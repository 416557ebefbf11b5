namespace BrindleCove.Engine;

/// <summary>
/// Small settings by key. Each key holds an integer, a float or a text; asked for another kind, it answers with the
/// default.
/// </summary>
public sealed class SettingsStore
{
    private const string FileName = "Settings.json";

    private enum Kind { Integer, Float, Text }

    private sealed class Setting
    {
        public string key = "";
        public Kind kind;
        public int integer;
        public float number;
        public string text = "";
    }

    private sealed class Settings
    {
        public List<Setting> settings = [];
    }

    private readonly DataFolder folder;
    private readonly Dictionary<string, Setting> settings = [];

    public SettingsStore(DataFolder folder)
    {
        this.folder = folder;
        var saved = folder.Read(FileName, content =>
            RecordJson.Read<Settings>(content) ?? throw new FormatException("The file is empty."));
        foreach (var setting in saved?.settings ?? [])
            settings[setting.key] = setting;
    }

    public bool Has(string key) => settings.ContainsKey(key);

    public int GetInteger(string key, int otherwise = 0) => Find(key, Kind.Integer)?.integer ?? otherwise;

    public float GetFloat(string key, float otherwise = 0) => Find(key, Kind.Float)?.number ?? otherwise;

    public string GetText(string key, string otherwise = "") => Find(key, Kind.Text)?.text ?? otherwise;

    public void Set(string key, int value) => settings[key] = new Setting { key = key, kind = Kind.Integer, integer = value };

    public void Set(string key, float value) => settings[key] = new Setting { key = key, kind = Kind.Float, number = value };

    public void Set(string key, string value) => settings[key] = new Setting { key = key, kind = Kind.Text, text = value };

    public void Delete(string key) => settings.Remove(key);

    public void EraseAll() => settings.Clear();

    /// <summary>To be called on request, when the window loses focus, and at the end.</summary>
    public void Save() => folder.Write(FileName, RecordJson.Write(new Settings { settings = [.. settings.Values] }));

    private Setting? Find(string key, Kind kind) =>
        settings.GetValueOrDefault(key) is { } setting && setting.kind == kind ? setting : null;
}
