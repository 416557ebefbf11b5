using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Makes the counters at the upper end of a page.</summary>
public static class WalletBar
{
    /// <summary>For a counter that is there only while something flies to it.</summary>
    private const int Never = int.MaxValue;

    /// <param name="fromEnd">Free room for a button in the corner.</param>
    /// <param name="hasHelp">With the help for toys, too, which the toys themselves count elsewhere.</param>
    public static Wallet Wallet(this SceneObject page, float fromEnd = 152, bool hasHelp = false)
    {
        var help = hasHelp ? 0 : Never;
        var bar = page.Row(16, align: Align.End).At(Side.TopEnd, fromEnd, 48, 1100, 56);
        var wallet = new Wallet
        {
            Coins = bar.Chip(Things.Coin, 0, hasPlus: true).Counting(StorePageID.Coin, leastShown: 1),
            Hints = bar.Chip(Things.Bulb, 0).Counting(StorePageID.Hint, leastShown: help),
            Skips = bar.Chip(Signs.Skip, 0).Counting(StorePageID.Skip, leastShown: help),
            Videos = bar.Chip(Signs.Film, 0).Counting(StorePageID.Video, leastShown: help),
            Keys = bar.Chip(Things.Key, 0).Counting(StorePageID.Key, leastShown: 1),
            SilverCoins = bar.Chip(Things.SilverCoin, 0).Counting(StorePageID.SilverCoin, leastShown: 1),
            SilverKeys = bar.Chip(Things.SilverKey, 0).Counting(StorePageID.SilverKey, leastShown: 10),
        };
        foreach (var counter in bar.Children)
            counter.Require<Tip>().Row = bar;
        bar.Add(wallet);
        return wallet;
    }

    /// <summary>Lets a chip follow the wallet.</summary>
    public static WalletCounter Counting(this Chip chip, StorePageID kind, int leastShown = 0)
    {
        var counter = chip.Object.Tells($"Use_{kind}").Add<WalletCounter>();
        (counter.Kind, counter.LeastShown) = (kind, leastShown);
        return counter;
    }
}
