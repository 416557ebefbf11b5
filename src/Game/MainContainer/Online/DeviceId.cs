using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// Tells this player's device from all others. It belongs to the save folder, so two players on one machine are two devices.
/// </summary>
public static class DeviceId
{
    private const string Setting = "device id";

    public static string Current
    {
        get
        {
            var settings = GameHost.Current.Settings;
            if (!settings.Has(Setting))
            {
                settings.Set(Setting, Guid.NewGuid().ToString("N"));
                settings.Save();
            }
            return settings.GetText(Setting);
        }
    }
}
