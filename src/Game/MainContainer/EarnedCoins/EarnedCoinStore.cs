using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Offers help over an earn-coin game: what it is, and all ways to pay for it.</summary>
public sealed class EarnedCoinStore : Component
{
    public Panel? Panel;

    public LocalizeText? GiftText;

    public HelpWays? Ways;

    /// <param name="given">Runs once the help is paid and the panel goes.</param>
    public void Offer(ToyHelp help, Action given)
    {
        GiftText!.LocalizationKey = help.Text;
        Ways!.Offer(help, () =>
        {
            Panel!.Close();
            given();
        });
        Object.Show();
    }
}
