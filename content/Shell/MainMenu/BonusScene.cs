/*
 * Builds the page that gives a new player the welcome coins: one column with the coin and its
 * figure, the text, and the button that BrenwickMainMenu keeps as CollectButton.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>Welcomes a new player with a few coins.</summary>
public sealed class BonusScene : PageScene<BrenwickMainMenu>
{
    protected override void Build(SceneObject page, BrenwickMainMenu bonus)
    {
        // The window gets no way of closing, which leaves the button below as the way on.
        var rows = Window(page, 820, 500, "Bonus", closes: false).Field!.Column(24, new(56, 64, 56, 48));
        var coins = rows.Row(20, align: Align.Center).Sized(600, 96);
        coins.Thing(Things.Coin).Sized(92, 92);
        coins.Write($"{BrenwickMainMenu.WelcomeCoins}", TextStyles.PageTitle).Sized(100, 92).Fitting();
        rows.Write("Bonus_Text", TextStyles.Body.At(28).Centred().Shrinking(0.7f) with { WrapsFirst = true }).Sharing();
        bonus.CollectButton = rows.Button("Bonus_Take", plate: Plate.Main, size: 34).Sized(600, 96);
    }
}
