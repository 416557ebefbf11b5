using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys;

namespace Orvel_Kestrin;

/// <summary>Offers help over an earn-coin game: what it is, and all ways to pay for it.</summary>
public sealed class EarnedCoinStore : Component
{
    public Panel? Panel;

    public LocalizeText? GiftText;

    public HelpWays? Ways;

    /// <summary>Tells the lantern of a toy from the bulbs that pay here, in toys that have one.</summary>
    public SceneObject? Lights;

    /// <param name="given">Runs once the help is paid and the panel goes.</param>
    public void Offer(ToyHelp help, Action given)
    {
        GiftText!.LocalizationKey = help.Text;
        Ways!.Offer(help, () =>
        {
            Panel!.Close();
            given();
        });
        Lights!.SelfShown = Host.Scenes.Find<ToyFrame>() is { HintButton.Object.SelfShown: true };
        Object.Show();
    }
}
