using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void CutVine()
    {
        var (whole, rest) = (tunnel.Part(TunnelRoom.WildVineFar), tunnel.Part(TunnelRoom.VineCut).Hidden());
        var vine = ZoomShot(7, tunnel.Area("wild vine", 560, 110, 320, 190).AlsoTouchedAt(SKRectI.Create(596, 300, 96, 130)),
            WildVine.Ground);
        var cut = StepsIn(30, vine);
        var coil = vine.Collectable(Vine, WildVine.VineCoil).Hidden();
        var stem = vine.Part(WildVine.VineStem);
        cut.Drop(Shears, WildVine.VineStem).Says("Pell_L8_Vine").Refuses(Line(8), Pincers)
            .Refuses("Pell_L8_VineKnife", CheeseKnife).Sounds(GardenSounds.Snip)
            .Plays(0.8f, clip => clip.Vanish(stem, 0.2f))
            .Hides(whole).Shows(coil, rest);
    }
}

/// <summary>A curtain of leaves, and one stem as thick as a thumb.</summary>
internal sealed class WildVine() : CloseUp(GardenLight.Tunnel)
{
    private static readonly WildVine View = new();
    public static Painting Ground { get; } = View.Background("wild-vine-close-up");
    public static Painting VineStem { get; } = View.Part("vine-stem");
    public static Painting VineCoil { get; } = View.Part("vine-coil");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            using (var wall = Paths.Box(Whole))
                p.Cliff(wall, new(82, 104, 124), 70);
            foreach (var (x, y, width, height) in new[] { (-60f, -60f, 700f, 330f), (560, -60, 760, 300),
                (-80, 100, 300, 560), (1010, 60, 330, 600) })
                using (var mass = Paths.Oval(Paths.Rect(x, y, width, height)))
                    p.Foliage(mass, Fern.Lit(-0.08f), 44);
        });
        s.Apart("vine-stem", p =>
        {
            p.Strand("M560 -20C640 160 520 330 610 500C660 620 580 740 640 880", new(140, 112, 70), 44);
            p.Strand("M700 -20C640 130 760 300 660 470", new(122, 98, 64), 20);
            for (var i = 0; i < 13; i++)
                p.Leaf(596 + MathF.Sin(i * 1.3f) * 40, 40 + i * 64, 120, i % 2 == 0 ? 20 : 160, Fern.Lit(i % 3 * 0.12f));
        });
        s.Apart("vine-coil", p => p.Put(TunnelThings.Vine, 630, 690, 420, Footing.Hanging));
    }
}
