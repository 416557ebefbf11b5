using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Names the first options of the list on the same object in the player's language.</summary>
public sealed class LocalizedDropdown : Component
{
    public List<string> LocalizationKeys = [];

    public void Localize()
    {
        var options = Object.Require<OptionList>().Options;
        for (var i = 0; i < Math.Min(options.Count, LocalizationKeys.Count); i++)
            options[i] = LocalizationManager.Localize(LocalizationKeys[i]);
        Host.PictureChanged();
    }

    protected override void Created()
    {
        Localize();
        LocalizationManager.OnLocalizationChanged += Localize;
    }

    protected override void Destroyed() => LocalizationManager.OnLocalizationChanged -= Localize;
}
