using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtScarecrow(Thing key)
    {
        var scarecrow = ZoomShot(16, scrapyard.Area("scarecrow", 866, 348, 120, 146), Scarecrow.Ground);
        scarecrow.Area("hat with a feather", 250, 20, 760, 250).Says("Pell_L6_HatFeather");
        scarecrow.Collectable(ShedKey, Scarecrow.Key).Hides(key).Taken.Says(Line(34));
    }
}

/// <summary>Exhaust pipes in a good hat.</summary>
internal sealed class Scarecrow() : CloseUp(DesertLight.Afternoon)
{
    private static readonly Scarecrow View = new();
    public static Painting Ground { get; } = View.Background("scarecrow-close-up");
    public static Painting Key { get; } = View.Part("scarecrow-key");

    protected override void Arrange(Scenery s)
    {
        var pipe = Material.Steel.Of(new(164, 146, 142));
        s.OnBack(p =>
        {
            p.Blend(Whole, new(130, 168, 186), new(196, 200, 190), new(236, 206, 164));
            p.Pipe(630, 420, 630, 880, 74, pipe);
            p.Pipe(150, 560, 1110, 590, 56, pipe);
            foreach (var (x, turn) in new[] { (150f, 1f), (1110, -1) })
                for (var i = -1; i < 2; i++)
                    p.Line(x, 572, x - turn * 74, 572 + i * 54, pipe.Color.Lit(-0.1f), 15);
            p.Form("M440 520C540 480 720 480 820 520L850 880L410 880Z", new(new(194, 84, 68), Grain.Cloth, 1.4f), 6, 16);
            for (var i = 0; i < 4; i++)
                p.Line(Paths.Parse($"M{430 - i * 4} {600 + i * 84}L{830 + i * 4} {600 + i * 84}"),
                    new SKColor(240, 210, 160).Fade(0.4f), 12);
            p.Ball(630, 330, 150, pipe.Lit(0.25f));
            foreach (var x in new[] { 570f, 690 })
                p.Nut(x, 320, 26, Material.Brass);
            p.Line(Paths.Parse("M560 400C600 436 660 436 704 396"), new(70, 50, 60), 13);
            p.Form("M250 250C380 190 880 190 1010 250C920 300 340 300 250 250ZM430 222C410 40 850 40 830 222Z",
                Material.Leather.Of(new(186, 138, 84)), 7, 16);
            p.Form("M424 180C540 214 720 214 836 180L834 222C720 250 540 250 428 222Z", new(new(90, 60, 66), Grain.Cloth), 2);
            p.Put("feather", 830, 210, 170, Footing.Free);
        });
        s.Apart("scarecrow-key", p => p.Put(new Prop(DesertThings.ShedKey), 630, 830, 360, Footing.Hanging));
    }
}
