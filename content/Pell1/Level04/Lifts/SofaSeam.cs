using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtSofa()
    {
        var sofa = ZoomShot(11, lifts.Area("sofa", 609, 560, 435, 230), SofaSeam.Ground);
        var search = StepsIn(8, sofa);
        var coin = sofa.Collectable(Coin, SofaSeam.Coin).Hidden();
        var cushion = sofa.Part(SofaSeam.Cushion);
        search.Click(cushion).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Show(coin).Vanish(cushion));
    }
}

/// <summary>The round sofa, and what falls into round sofas.</summary>
internal sealed class SofaSeam() : CloseUp(HotelLight.Lifts)
{
    private static readonly SofaSeam View = new();
    public static Painting Ground { get; } = View.Background("sofa-seam");
    public static Painting Coin { get; } = View.Part("sofa-seam-coin");
    public static Painting Cushion { get; } = View.Part("sofa-seam-cushion");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, HotelMaterials.Plush.Lit(-0.14f));
            for (var row = 0; row < 3; row++)
                for (var i = 0; i < 6; i++)
                {
                    var (x, y) = (row % 2 * 118f + i * 236 - 40, 60f + row * 120);
                    foreach (var way in new[] { -118f, 118 })
                        p.SoftLine(Paths.Parse($"M{x} {y}L{x + way} {y + 120}"), Tone.Shade.Fade(0.55f), 14, 7);
                    p.Ball(x, y, 22, HotelMaterials.Gold);
                }
            p.Form("M-20 470C300 420 960 420 1280 470L1280 900L-20 900Z", HotelMaterials.Plush.Lit(0.1f), 12);
            using (var seam = Paths.Parse("M-20 470C300 420 960 420 1280 470L1280 510C960 462 300 462 -20 510Z"))
                p.Fill(seam, new SKColor(56, 10, 24));
            p.SoftLine(Paths.Parse("M0 620C300 580 960 580 1260 620"), new SKColor(255, 190, 170).Fade(0.25f), 60, 30);
            p.Leaf(80, -20, 420, 42, new(72, 150, 88), isNotched: true);
        });
        s.Apart("sofa-seam-coin", p =>
        {
            using var above = Paths.Parse("M400 200L880 200L880 461C800 455 480 455 400 461Z");      // the rest has slipped down
            using var clip = p.Inside(above);
            p.Put(HotelItems.Coin with { Turn = 12 }, 640, 502, 150, Footing.Free);
        });
        s.Apart("sofa-seam-cushion", p =>
        {
            using (var cushion = Paths.Parse("M400 300C500 276 780 276 880 300C908 400 908 560 884 660"
                + "C780 690 500 690 396 660C372 560 372 400 400 300Z"))
            {
                p.Shadow(cushion, 26, 0.8f);
                p.Form(cushion, new Material(new(46, 140, 112), Grain.Cloth, 1, 0.8f), 14);
                p.Line(cushion, HotelMaterials.Gold.Color, 12);
            }
            p.Engrave("game-icons:lily-pads", 640, 480, 190, HotelMaterials.Gold.Color, 0, 0);
            foreach (var (x, y) in new[] { (400f, 300f), (880, 300), (884, 660), (396, 660) })
                p.Ball(x, y, 26, HotelMaterials.Gold with { Grain = Grain.Cloth, Gloss = 0 });
        });
    }
}
