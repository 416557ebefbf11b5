namespace BrindleCove.Engine;

public enum SettingKind { Integer, Float, Text, Choice }

/// <summary>As it is saved.</summary>
public sealed class Setting
{
    public string key = "";
    public SettingKind kind;
    public int integer;
    public float number;
    public string text = "";
}

/// <summary>
/// Small settings by key. Each key holds an integer, a float, a text or a choice between on and off; asked for another kind, it answers
/// with the default.
/// </summary>
public sealed class SettingsStore
{
    private const string FileName = "Settings.json";

    private sealed class Settings
    {
        public List<Setting> settings = [];
        public long check;                      // of all text before it; files of older versions have none
    }

    private static ReadOnlySpan<byte> Check => "\"check\":"u8;

    private readonly DataFolder folder;
    private readonly Dictionary<string, Setting> settings = [];

    public SettingsStore(DataFolder folder)
    {
        this.folder = folder;
        var saved = folder.Read(FileName, Read);
        foreach (var setting in saved?.settings ?? [])
            settings[setting.key] = setting;
    }

    public IEnumerable<Setting> All => settings.Values;

    public bool Has(string key) => settings.ContainsKey(key);

    public int GetInteger(string key, int otherwise = 0) => Find(key, SettingKind.Integer)?.integer ?? otherwise;

    public float GetFloat(string key, float otherwise = 0) => Find(key, SettingKind.Float)?.number ?? otherwise;

    public string GetText(string key, string otherwise = "") => Find(key, SettingKind.Text)?.text ?? otherwise;

    /// <summary>What the player has chosen; off as long as he hasn't.</summary>
    public bool IsOn(string key) => (Find(key, SettingKind.Choice) ?? Find(key, SettingKind.Integer))?.integer is not (null or 0);     // older versions kept a 1

    public void Set(string key, int value) => settings[key] = new Setting { key = key, kind = SettingKind.Integer, integer = value };

    public void Set(string key, float value) => settings[key] = new Setting { key = key, kind = SettingKind.Float, number = value };

    public void Set(string key, string value) => settings[key] = new Setting { key = key, kind = SettingKind.Text, text = value };

    public void Set(string key, bool isOn) => settings[key] = new Setting { key = key, kind = SettingKind.Choice, integer = isOn ? 1 : 0 };

    /// <summary>
    /// Takes over a setting of another device, unless there is one already. Integers are counts, steps and purses: of two the larger one
    /// stays. What was chosen here stays chosen.
    /// </summary>
    public void Adopt(Setting other)
    {
        if (!settings.TryGetValue(other.key, out var ours)
            || ours.kind == SettingKind.Integer && other.kind == SettingKind.Integer && ours.integer < other.integer)
            settings[other.key] = other;
    }

    public void Delete(string key) => settings.Remove(key);

    /// <summary>To be called on request, when the window loses focus, and at the end.</summary>
    public void Save()
    {
        var record = new Settings { settings = [.. settings.Values] };
        var text = RecordJson.Write(record);
        record.check = CheckOf(text);
        folder.Write(FileName, RecordJson.Write(record));
    }

    private static Settings Read(byte[] text)
    {
        var saved = RecordJson.Read<Settings>(text) ?? throw new FormatException("The file is empty.");
        return saved.check == 0 || saved.check == CheckOf(text) ? saved : throw new FormatException("Its check is wrong.");
    }

    private static long CheckOf(byte[] text) => CommitJournal.CheckOf(text.AsSpan(0, text.AsSpan().LastIndexOf(Check)));

    private Setting? Find(string key, SettingKind kind) =>
        settings.GetValueOrDefault(key) is { } setting && setting.kind == kind ? setting : null;
}
