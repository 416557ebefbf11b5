using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    /// <summary>Its beams run along a cable to the sea marks next door.</summary>
    private void AtLampCabinet(Place inside)
    {
        var cabinet = ZoomShot(4, inside.Area("lamp cabinet", 1235, 215, 240, 450), LampCabinet.Ground);
        var fit = StepsIn(7, cabinet);
        var lens = cabinet.Part(LampCabinet.LensInPlace).Hidden();
        lamps = cabinet.Area("lamps", 130, 80, 1000, 700).Hidden();
        fit.Drop(Glass, LampCabinet.LensInPlace).Says(Line(17)).Sounds(HouseSounds.GlassClink)
            .Plays(0.5f, clip => clip.Appear(lens)).Shows(lamps)
            .Started.Calls(Hub.AddCustomStringToSaveData, "PuzzleClick");
        var buoys = Puzzle(1, lamps, LampCabinet.Ground, new LampBoard()).Tips("Pell_L3_Tip_0", "Pell_L3_Tip_1")
            .AgainstTheClock(240, script.AskedAtLamps);
        buoys.Solved.Calls(script.PuzzleCompletedBG2);
        script.Challenge = buoys.Limits;
        StepsOn(27, passage.Group("cable of lights")).Automatic().Sounds(HouseSounds.LampOn).Hides(cabinet).ThenCloses()
            .TellsOf(hall, "Pell_L3_News_0").Started.Calls(script.Onraycasting);
    }
}

/// <summary>Three brass lighthouses behind glass. One lamp has lost its lens.</summary>
internal sealed class LampCabinet() : CloseUp(QuayLight.Passage)
{
    private static readonly SKPoint Ring = new(630, 250);

    private static readonly LampCabinet View = new();
    public static Painting Ground { get; } = View.Background("lamp-cabinet");
    public static Painting LensInPlace { get; } = View.Part("lamp-cabinet-lens");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Painted.Of(new(58, 96, 78)), 210, upright: true, length: 3000);
            var frame = p.Frame(new SKRect(90, 40, 1170, 820), Material.Brass.Lit(-0.14f), 40);
            p.Blend(frame, new(44, 82, 96), new(28, 54, 74), new(20, 34, 56));
            p.Hollow(frame, 60);
            p.Form(new SKRect(frame.Left, 690, frame.Right, 780), Material.Mahogany, 3);
            foreach (var (x, size) in new[] { (300f, 2.1f), (630, 2.1f), (960, 2.1f) })
                using (p.At(x, 700, 0, size))
                    QuayProps.Lighthouse(p);
            p.MetalRing(Ring.X, Ring.Y, 96, 74, Material.Brass);
            foreach (var x in new[] { 300f, 960 })
                Lens(p, x, Ring.Y);
            for (var i = 0; i < 6; i++)
                p.Ball(245 + i * 154, 736, 20, new Material(new(180, 62, 50), Grain.None, Gloss: 0.4f));
        });
        s.Apart("lamp-cabinet-lens", p => Lens(p, Ring.X, Ring.Y));
    }

    private static void Lens(Painter p, float x, float y)
    {
        p.MetalRing(x, y, 96, 74, Material.Brass);
        using var glass = Paths.Circle(x, y, 74);
        p.Blend(glass, new SKPoint(x - 50, y - 60), new SKPoint(x + 50, y + 60), new(236, 246, 250),
            new(122, 168, 186), new(200, 230, 236));
        p.Hollow(glass, 12, 0.5f);
        using (p.Inside(glass))
            p.SoftLine(Paths.Parse("M-40 6C-36 -30 -10 -46 14 -46", x, y), SKColors.White.Fade(0.85f), 12, 4);
    }
}
