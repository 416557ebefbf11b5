using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The shredder from near. It choked on the last page, and its bin won't open before that is out.</summary>
internal sealed class Shredder() : CloseUp(QuayLight.PrintRoom)
{
    private static readonly SKRect Bin = new(330, 420, 930, 790);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Brick.Of(new(146, 104, 80)), 210, 90, 12);
            p.Form(new SKRect(230, 250, 1030, 900), Material.Painted.Of(new(104, 112, 118)), 26);
            p.Form("M190 270L240 90C250 56 276 40 310 40L950 40C984 40 1010 56 1020 90L1070 270Z", new(new(46, 44, 58), Grain.None, Gloss: 0.45f), 6, 16);
            p.Fill(new SKRect(350, 130, 910, 176), Tone.Shade, 18);
            for (var x = 376; x < 880; x += 58)
                p.Form(Paths.Rect(x, 136, 42, 32), Material.Steel, 6, upright: true);
            p.Ball(980, 220, 17, new(new(168, 52, 46), Grain.None, Gloss: 0.5f));
            p.Plate(Bin.Shrink(-26), Material.Steel.Lit(-0.2f), 20, 8);
            p.Fill(Bin, new(46, 42, 58), 10);
            p.Hollow(Bin, 40);
        });
        s.Apart("shredder-strips", p => OfficeMachines.Shreds(p, new SKRect(400, 560, 860, 760), 130));
        s.Apart("shredder-bin", p =>
        {
            using var pane = Paths.Box(Bin, 10);
            using (p.Inside(pane))
            {
                p.Fill(Bin, new(56, 50, 66));
                OfficeMachines.Shreds(p, new SKRect(Bin.Left, Bin.Top + 120, Bin.Right, Bin.Bottom), 190);
                p.SoftLine(Paths.Parse("M360 760L620 430"), SKColors.White.Fade(0.25f), 60, 16);
            }
            p.Hollow(pane, 26);
            p.Handle(630, 800, 190, Material.Steel);
        });
        s.Apart("shredder-page", p => PrintRoom.HangingPage(p, 630, 170, 3.1f));
    }
}
