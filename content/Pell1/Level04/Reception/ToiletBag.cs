using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtLuggageTrolley()
    {
        var bag = ZoomShot(0, reception.Area("luggage trolley", 248, 516, 268, 396), ToiletBag.Ground);
        var open = StepsIn(1, bag);
        var scissors = bag.Collectable(Scissors, ToiletBag.Scissors).Hidden();
        var flap = bag.Part(ToiletBag.Flap);
        open.Click(flap).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Show(scissors).Vanish(flap));
    }
}

/// <summary>On top of the luggage trolley: a crocodile that was a toilet bag too soon.</summary>
internal sealed class ToiletBag() : CloseUp(HotelLight.Reception)
{
    private static readonly Material Crocodile = new(new(96, 142, 78), Grain.Leather, 3, 1, 0.16f);
    private static readonly ToiletBag View = new();
    public static Painting Ground { get; } = View.Background("toilet-bag");
    public static Painting Scissors { get; } = View.Part("toilet-bag-scissors");
    public static Painting Flap { get; } = View.Part("toilet-bag-flap");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, HotelMaterials.Silk, 190);
            p.Hollow(Whole, 120, strength: 0.6f);
            foreach (var (x, foot, width, color) in new[] { (196f, 560f, 330f, new SKColor(112, 150, 176)),
                (1080, 560, 360, new(226, 150, 120)), (1070, 330, 290, new(232, 204, 140)) })
            {
                p.Form(Paths.Rect(x - width / 2, foot - 200, width, 200), new(color, Grain.Paper), 16, upright: true);
                p.Form(Paths.Rect(x - width / 2 - 14, foot - 230, width + 28, 74), new(color.Lit(0.16f), Grain.Paper), 20);
                p.Line(x, foot - 230, x, foot, new SKColor(180, 60, 66), 16);
            }
            p.Form(new SKRect(-20, 556, 1280, 900), Material.Leather.Of(new(150, 88, 52)), 10);
            p.Line(0, 600, 1260, 600, Tone.Shade.Fade(0.5f), 5);
            p.Form("M230 330C360 262 900 262 1030 330L1070 760C900 806 360 806 190 760Z", Crocodile, 10, 22);
            using var inside = Paths.Parse("M286 372C420 324 840 324 974 372L1000 700C860 736 400 736 260 700Z");
            p.Shape(inside, new Material(new(190, 64, 74), Grain.Cloth, 1, 0.9f));
            p.Hollow(inside, 60);
            p.Put(Finds.Toothbrush, 376, 640, 240, Footing.Lying);
            p.Put(new Prop(Finds.Lotion) { Turn = 8 }, 890, 670, 250, Footing.Lying);
            p.Form("M340 600C500 574 760 574 920 600L936 718C800 746 460 746 322 718Z",
                new Material(new(206, 84, 90), Grain.Cloth), 5, 8);
        });
        s.Apart("toilet-bag-scissors", p => p.Put(HotelItems.Scissors with { Turn = 14 }, 630, 690, 320, Footing.Lying));
        s.Apart("toilet-bag-flap", p =>
        {
            p.Form("M226 336C360 250 900 250 1034 336L1052 590C1000 706 760 726 630 726C500 726 260 706 208 590Z",
                Crocodile.Lit(0.08f), 12, 20);
            using (var seam =
                Paths.Parse("M254 350C380 282 880 282 1006 350L1022 580C970 676 760 694 630 694C500 694 290 676 238 580Z"))
                p.Line(seam, new SKColor(222, 206, 130).Fade(0.7f), 5);
            p.Form(new SKRect(560, 610, 700, 756), HotelMaterials.Gold, 24);
            p.Ball(630, 690, 26, HotelMaterials.Gold.Lit(0.1f));
        });
    }
}
