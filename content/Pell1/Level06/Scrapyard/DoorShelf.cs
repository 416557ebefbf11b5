using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>A blue car door, hung up as a shelf.</summary>
internal sealed class DoorShelf() : CloseUp(DesertLight.Afternoon)
{
    private static readonly DoorShelf View = new();
    public static Painting Ground { get; } = View.Background("door-shelf-close-up");
    public static Painting OilTin { get; } = View.Part("shelf-oil-tin");

    protected override void Arrange(Scenery s)
    {
        var blue = new SKColor(84, 134, 180);
        s.OnBack(p =>
        {
            p.Blend(Whole, new(160, 186, 194), new(232, 204, 162), new(214, 166, 120));
            p.Form("M30 880L20 560L40 420L280 40L1000 40C1130 40 1180 240 1220 420L1230 880Z", DesertThings.Enamel(blue), 12, 20);
            using (var pane = Paths.Parse("M130 430L330 110L980 110C1060 110 1100 270 1126 430Z"))
            {
                p.Blend(pane, new SKPoint(0, 100), new SKPoint(0, 430), new(176, 198, 200), new(236, 210, 170));
                p.Sink(pane, 10);
            }
            p.Form(Paths.Rect(90, 620, 1080, 66), Material.Leather, 20);
            p.Handle(980, 780, 170, Material.Steel);
            p.MetalRing(300, 780, 56, 30, Material.Steel);
            foreach (var (x, colour, sign) in new[] { (230f, new SKColor(206, 86, 70), "game-icons:spanner"),
                (410, new(120, 160, 120), "game-icons:gears"), (1010, new(226, 176, 80), "game-icons:mouse") })
                p.Put(new Prop(Containers.FoodTin(colour, sign)), x, 624, 176);
        });
        s.Apart("shelf-oil-tin", p => p.Put(new Prop(DesertThings.OilTin(false)), 720, 626, 310));
    }
}
