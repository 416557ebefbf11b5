using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtRoseTrellis()
    {
        var roses = ZoomShot(2, drive.Area("roses", 204, 290, 200, 310), RoseTrellis.Ground);
        var cutting = StepsIn(1, roses);
        var bound = roses.Part(RoseTrellis.Cane);
        var coiled = roses.Part(RoseTrellis.Wire);
        var (cane, wire) =
            (roses.Collectable(Cane, RoseTrellis.Cane).Hidden(), roses.Collectable(Wire, RoseTrellis.Wire).Hidden());
        var ties = roses.Part(RoseTrellis.String);
        cutting.Drop(Secateurs, RoseTrellis.String).Says(Line(2)).Sounds(InterfaceSounds.SmallClick)
            .Plays(0.8f, clip => clip.At(0.3f, Sound(InterfaceSounds.SmallClick).Play).Vanish(ties, 0.3f))
            .Hides(bound, coiled).Shows(wire, cane);
    }
}

/// <summary>Roses full of dew. String ties a loose cane and a loop of wire to their trellis.</summary>
internal sealed class RoseTrellis() : CloseUp(SurgeryLight.Dawn)
{
    private static readonly SKColor Leaf = new(92, 146, 92), Rose = new(238, 112, 132);

    private static readonly RoseTrellis View = new();
    public static Painting Ground { get; } = View.Background("rose-trellis");
    public static Painting Cane { get; } = View.Part("rose-trellis-cane");
    public static Painting Wire { get; } = View.Part("rose-trellis-wire");
    public static Painting String { get; } = View.Part("rose-trellis-string");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, SurgeryMaterials.Mint, depth: 0.5f);
            foreach (var y in new[] { 70f, 104 })
                p.Form(new SKRect(-10, y, 1270, y + 16), SurgeryMaterials.PinkEnamel, 4);
            foreach (var x in new[] { 120f, 1130 })
                p.Strand($"M{x} 880C{x + 8} 600 {x - 8} 300 {x + 4} -20", new(196, 156, 96), 30);
            foreach (var y in new[] { 250f, 610 })
                p.Strand($"M-20 {y}C300 {y + 18} 800 {y - 14} 1280 {y + 6}", Material.Steel.Color, 8);
            Leaves(p, "M-20 880L-20 420C60 380 130 470 200 560C260 640 330 700 420 740C500 770 560 820 560 880Z");
            Leaves(p, "M1280 880L1280 300C1210 330 1140 430 1110 540C1070 640 980 700 880 730C800 760 740 820 730 880Z");
            Leaves(p, "M-20 -20L520 -20C460 60 340 80 240 130C140 190 40 200 -20 240Z");
            Leaves(p, "M1280 -20L800 -20C860 60 1000 60 1100 120C1180 160 1230 170 1280 190Z");
            foreach (var (x, y, size) in new[] { (96f, 620f, 74f), (290, 770, 62), (1150, 560, 78), (990, 780, 66), (130, 96, 62),
                (1160, 70, 60), (360, 40, 44), (470, 850, 40) })
                p.Rose(x, y, size, Rose);
            Dew(p);
        });
        s.Apart("rose-trellis-cane", p => p.Put(Items.Cane with { Turn = -66 }, 560, 460, 54, Footing.Hanging));
        s.Apart("rose-trellis-wire", p => p.Put(Items.Wire with { Turn = 14 }, 780, 610, 300, Footing.Hanging));
        s.Apart("rose-trellis-string", p =>
        {
            foreach (var (x, y) in new[] { (580f, 380f), (790, 320) })
            {
                for (var i = 0; i < 4; i++)
                    p.Strand($"M{x - 60} {y - 16 + i * 13}"
                        + $"C{x - 20} {y - 34 + i * 13} {x + 30} {y + 8 + i * 13} {x + 62} {y - 12 + i * 13}",
                        new(226, 196, 140), 11);
                p.Strand($"M{x} {y + 10}C{x - 50} {y + 60} {x - 70} {y + 20} {x - 30} {y + 16}"
                    + $"C{x + 30} {y + 14} {x + 70} {y + 70} {x + 84} {y + 30}",
                    new(226, 196, 140), 9);
            }
            p.Strand("M630 372C680 340 720 330 760 326", new(226, 196, 140), 9);
        });
    }

    private static void Leaves(Painter p, string outline)
    {
        using var mass = Paths.Parse(outline);
        p.Foliage(mass, Leaf, 44, density: 1.1f);
    }

    private static void Dew(Painter p)
    {
        var dice = p.Dice(Whole);
        for (var i = 0; i < 60; i++)
        {
            var (x, y, size) = (dice.Between(0, 1) < 0.5f ? dice.Between(10, 400) : dice.Between(860, 1250),
                dice.Between(440, 850), dice.Between(3, 8));
            using var drop = Paths.Circle(x, y, size);
            p.Fill(drop, new SKColor(236, 250, 255).Fade(0.5f));
            p.Fill(SKRect.Create(x - size * 0.5f, y - size * 0.6f, size * 0.6f, size * 0.5f), SKColors.White, size * 0.2f);
        }
    }
}
