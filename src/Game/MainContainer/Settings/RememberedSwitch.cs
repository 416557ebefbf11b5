using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Keeps what the player chooses with a switch among the small settings, and nothing before he has touched it.</summary>
public sealed class RememberedSwitch : Component
{
    /// <summary>Key of the setting.</summary>
    public string Setting = "";

    protected override void Created() => Object.Require<Toggle>().Changed.Add(isSet =>
    {
        if (isSet == IsSet)
            return;
        Host.Settings.Set(Setting, isSet);
        Host.Settings.Save();
    });

    protected override void Enabled() => Object.Require<Toggle>().IsSet = IsSet;

    private bool IsSet => Host.Settings.IsOn(Setting);
}

public static class RememberedSwitches
{
    /// <param name="setting">Key of the setting, by which whoever follows the switch asks for it, too.</param>
    public static void Remembers(this Toggle toggle, string setting) => toggle.Object.Add<RememberedSwitch>().Setting = setting;
}
