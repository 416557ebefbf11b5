using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtTentPole()
    {
        var crank = camp.Part(CampRoom.CrankOnThePole);
        var pole = ZoomShot(23, camp.Area("tent pole", 676, 380, 170, 210), TentPole.Ground);
        pole.Collectable(Crank, TentPole.Crank).Hides(crank).Taken.Says("Pell_L6_CapStays");
        pole.Part(TentPole.Cap).Says("Pell_L6_Cap");
    }
}

/// <summary>Her old cap hangs on the crank of the winch.</summary>
internal sealed class TentPole() : CloseUp(DesertLight.Evening)
{
    private static readonly TentPole View = new();
    public static Painting Ground { get; } = View.Background("tent-pole-close-up");
    public static Painting Crank { get; } = View.Part("pole-crank");
    public static Painting Cap { get; } = View.Part("pole-cap");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, new(new(246, 234, 212), Grain.Cloth, 2));
            for (var i = -3; i < 4; i++)
                if (i != 0)
                    using (var stripe = Paths.Parse($"M{630 + i * 60} -10L{630 + i * 60 + 40 * Math.Sign(i)} -10"
                        + $"L{630 + i * 230 + 130 * Math.Sign(i)} 870L{630 + i * 230} 870Z"))
                        p.Fill(stripe, new SKColor(44, 150, 146).Fade(0.9f));
            using (var gap = Paths.Parse("M630 -60L860 880L400 880Z"))
            {
                p.Blend(gap, new SKPoint(0, 0), new SKPoint(0, 860), new(96, 58, 84), new(150, 84, 82));
                p.Hollow(gap, 30);
            }
            p.Form(Paths.Rect(592, -10, 76, 880), Material.Oak.Lit(0.12f), 18, upright: true);
            p.Strand("M580 330C640 380 640 380 680 330", new(226, 196, 150), 17);
            p.Ball(630, 240, 15, Material.Iron);
        });
        s.Apart("pole-crank", p => p.Put(new Prop(DesertThings.Crank) { Turn = 40 }, 640, 700, 380, Footing.Hanging));
        s.Apart("pole-cap", p => p.Put(new Prop(DesertThings.Cap) { Turn = -4 }, 620, 360, 230, Footing.Hanging));
    }
}
