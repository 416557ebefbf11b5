/*
 * Makes the pictures for the pages of help by copying the hall's close-ups at 0.8 of their size.
 * Page copies a single picture whole, while Waiting lays three layers over one another: the
 * cupboard, its lit part and a pane for each window.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>What the pages of help show of the hall's locks.</summary>
internal static class ShutterTips
{
    private const float Size = 0.8f;

    public static Painting Postcard { get; } = Page("tip-postcard-of-the-cove", PostcardNear.Ground);
    public static Painting Shadows { get; } = Page("tip-shadows-on-the-steel", ShutterNear.Ground);

    public static Painting Waiting { get; } = Cutout.Of("tip-who-is-waiting", (int)(CloseUp.Width * Size), (int)(CloseUp.Height * Size), p =>
    {
        p.Copy(CupboardNear.Ground, 0, 0, Size);
        p.Copy(CupboardNear.Lit, CupboardNear.Lit.Area.Left * Size, CupboardNear.Lit.Area.Top * Size, Size);
        for (var window = 0; window < 4; window++)
        {
            var pane = WaitingLock.Right(window);
            // Half the pane is taken off before scaling, while all is still in pixels of the
            // close-up, so the pane stays centred on its window.
            p.Copy(pane, (CupboardNear.WindowAt(window) - pane.Width / 2f) * Size, (CupboardNear.PixelOf(ShutterClay.Windows) - pane.Height / 2f) * Size, Size);
        }
    }, brightness: 0.8f);

    private static Painting Page(string name, Painting clue) => Cutout.Of(name, (int)(CloseUp.Width * Size), (int)(CloseUp.Height * Size), p => p.Copy(clue, 0, 0, Size), brightness: 0.8f);
}
