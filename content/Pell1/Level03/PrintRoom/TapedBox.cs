using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtTapedBox()
    {
        var openBox = printRoom.Part(PrintRoom.OpenBox).Hidden();
        var box = ZoomShot(21, printRoom.Area("taped box", 1220, 690, 290, 200), TapedBox.Ground);
        var slit = StepsIn(15, box);
        var cable = box.Collectable(Cable, TapedBox.Cable).Hidden();
        var disk = box.Collectable(HardDisk, TapedBox.Disk).Hidden();
        cable.Below(disk);
        box.Area("books", 235, 490, 190, 210).Says("Pell_L3_Books");
        var lid = box.Part(TapedBox.Lid);
        slit.Drop(Screwdriver, SKRectI.Create(330, 90, 600, 680)).Says(Line(32)).Sounds(HouseSounds.Paper)
            .Plays(0.8f, clip => clip.Show(cable).Show(disk).Vanish(lid, 0.2f)).Shows(openBox);
    }
}

/// <summary>A box of various things under three layers of tape.</summary>
internal sealed class TapedBox() : CloseUp(QuayLight.PrintRoom)
{
    private static readonly Material Card = new(new(190, 142, 92), Grain.Paper);
    private static readonly SKRect Inside = new(170, 130, 1090, 730);

    private static readonly TapedBox View = new();
    public static Painting Ground { get; } = View.Background("taped-box");
    public static Painting Cable { get; } = View.Part("taped-box-cable");
    public static Painting Disk { get; } = View.Part("taped-box-disk");
    public static Painting Lid { get; } = View.Part("taped-box-lid");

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
            p.Put(Finds.Books, 330, 690, 190, Footing.Lying);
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
