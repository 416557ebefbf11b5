using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>A box of various things under three layers of tape.</summary>
internal sealed class TapedBox() : CloseUp(QuayLight.PrintRoom)
{
    private static readonly Material Card = new(new(190, 142, 92), Grain.Paper);
    private static readonly SKRect Inside = new(170, 130, 1090, 730);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Granite.Of(new(128, 112, 104)), 420, 260, 8);
            foreach (var flap in new[] { "M170 130L60 30L40 820L170 730Z", "M1090 130L1200 30L1220 820L1090 730Z" })
                p.Form(flap, Card.Lit(0.05f), 4, 20);
            p.Shape(Inside, Card.Lit(-0.5f));
            p.Hollow(Inside, 80);
            OfficeMachines.Shreds(p, Inside.Shrink(60, 90), 60);
            p.Put("books", 330, 690, 190, Footing.Lying);
            p.Raise(Inside, 8);
        });
        s.Apart("taped-box-cable", p => p.Put(QuayProps.Cable with { Turn = 8 }, 760, 640, 300, Footing.Lying));
        s.Apart("taped-box-disk", p => p.Put(QuayProps.HardDisk with { Turn = -9 }, 620, 440, 150, Footing.Lying));
        s.Apart("taped-box-lid", p =>
        {
            var lid = new SKRect(130, 90, 1130, 770);
            p.Form(lid, Card, 8);
            p.Line(lid.MidX, lid.Top, lid.MidX, lid.Bottom, Tone.Shade.Fade(0.6f), 5);
            foreach (var (x, turn) in new[] { (lid.MidX, 0f), (lid.MidX + 14, 4), (lid.MidX - 12, -5) })
                using (p.At(x, lid.MidY, turn))
                    p.Fill(new SKRect(-74, -352, 74, 352), new SKColor(232, 206, 152).Fade(0.72f));
            p.Text("Various", 390, 700, 96, new(96, 42, 44));
            QuayMaterials.Tag(p, 960, 200, 12, 4);
        });
    }
}
