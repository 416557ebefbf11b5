/*
 * Lets the player look at the collected file and untie its ribbon, which opens the way up.
 * ReadTheFile puts the panel on the file item and hangs everything else on one click on the
 * ribbon. FilePanel paints the tied folder, with the ribbon as a piece of its own so that it can
 * vanish.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    /// <summary>Whoever has read it knows the way up.</summary>
    private void ReadTheFile(Thing up)
    {
        var papers = InnerPanel(0, File, FilePanel.Ground);
        var untie = StepsIn(19, papers);
        var ribbon = papers.Part(FilePanel.Ribbon);
        // The step itself shows the way up; the script is told when the step has completed.
        untie.Click(ribbon).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Vanish(ribbon)).Shows(up).ThenClosesPanel(0.2f)
            .Completed.Calls(script.AfterSeenVillainFile);
    }
}

/// <summary>Forty pages about a guest who whistles, tied up in cold green.</summary>
internal sealed class FilePanel : TrayTablePanel
{
    private static readonly FilePanel View = new();
    public static Painting Ground { get; } = View.Background("file-panel");
    public static Painting Ribbon { get; } = View.Part("file-panel-ribbon");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Form(new SKRect(396, 74, 910, 806), Material.Parchment.Lit(-0.1f), 8);
            // Lies 24 to the left of the sheets and 24 higher, so their right and lower edges
            // show.
            p.Form(new SKRect(372, 50, 886, 800), new(new(54, 46, 64), Grain.Leather, 1, 0.8f, 0.15f), 18);
            p.Form(new SKRect(372, 50, 436, 800), new(new(40, 32, 50), Grain.Leather), 12, upright: true);
            p.Form(new SKRect(510, 150, 800, 320), Material.Parchment.Of(new(246, 234, 206)), 10);
            p.Text("48", 655, 286, 140, new(46, 34, 42));
        });
        s.Apart("file-panel-ribbon", p =>
        {
            var ribbon = new Material(new(122, 200, 162), Grain.Cloth);
            p.Shadow(new SKRect(360, 540, 898, 584), 5);
            p.Form(new SKRect(360, 540, 898, 584), ribbon, 3);
            p.Form(new SKRect(690, 40, 730, 810), ribbon, 3, upright: true);
            foreach (var side in new[] { -1, 1 })
            {
                // Mirrors the right half of the bow about x 710, the middle of the upright band.
                // Disposal ends the mirroring before the next half.
                using var half = p.In(SKMatrix.CreateScale(side, 1, 710, 0));
                p.Form("M710 562C760 440 880 450 870 520C866 590 780 604 710 562Z", ribbon.Lit(0.12f), 6, 9);
                p.Form("M710 562C750 620 800 680 790 740L830 720C830 650 780 590 710 562Z", ribbon, 4, 7);
            }
            // Painted last to cover the spot where the loops meet.
            p.Ball(710, 562, 28, ribbon);
        });
    }
}
