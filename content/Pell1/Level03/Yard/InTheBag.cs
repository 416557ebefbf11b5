using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Grandfather's bag from above.</summary>
internal sealed class InTheBag() : FullOfThings(QuayLight.Yard)
{
    private static readonly InTheBag View = new();
    public static Painting Ground { get; } = View.Background("in-the-bag");
    public static Painting[] Things { get; } =
    [
        View.Part("bag-grip"), View.Part("bag-barrel"),
        View.Part("bag-spring"),
        View.Part("bag-feathers"),
        View.Part("bag-strap"), View.Part("bag-glass"),
        View.Part("bag-lock"),
        View.Part("bag-sandwich"),
    ];

    protected override void Fill(Scenery s)
    {
        s.OnBack(p =>
        {
            var whole = new SKRect(0, 0, 1920, 1080);
            p.Shape(whole, Material.Leather.Of(new(146, 82, 48)));
            var inside = whole.Shrink(90, 70);
            p.Shape(inside, new(new(112, 74, 70), Grain.Cloth), 60);
            for (var x = inside.Left + 60; x < inside.Right; x += 120)
                p.Line(x, inside.Top, x, inside.Bottom, new SKColor(206, 160, 120).Fade(0.28f), 14);
            p.Hollow(inside, 80, 60);
        });
        Wanted(s, "bag-barrel", OldBagThings.Barrel, 520, 300, 92, -24);
        Wanted(s, "bag-strap", OldBagThings.Strap, 1560, 690, 180, 10);
        Heap(s, null, ("world-map", 960, 560, 300, -12), ("scarf", 1340, 330, 260, 20), ("socks", 330, 620, 210, -20),
            ("alarm-clock", 740, 250, 170, 12), ("closed-umbrella", 1180, 820, 300, 74), ("handbag", 1690, 330, 210, 8));
        Wanted(s, "bag-spring", OldBagThings.Spring, 1020, 300, 70, 32);
        Wanted(s, "bag-lock", OldBagThings.Lock, 1480, 480, 120, -14);
        Heap(s, null, ("mantelpiece-clock", 620, 560, 190, -6), ("candle", 1560, 200, 150, 40), ("watch", 1180, 560, 150, -30),
            ("glasses", 420, 440, 110, 14), ("toothbrush", 860, 780, 180, 60), ("timer-clock", 1340, 660, 150, 10),
            ("notebook-with-decorative-cover", 250, 300, 180, -18), ("gloves", 760, 900, 180, 12));
        Wanted(s, "bag-grip", OldBagThings.Grip, 880, 410, 120, 70);
        Wanted(s, "bag-feathers", OldBagThings.Feathers, 240, 830, 150, -20);
        Wanted(s, "bag-glass", OldBagThings.Glass, 560, 780, 100, -34);
        Wanted(s, "bag-sandwich", OldBagThings.Sandwich, 1720, 880, 110, 12);
        Heap(s, null, ("thermometer", 1430, 860, 170, -40), ("soap", 960, 150, 90, 10), ("compass", 1240, 190, 110, 0));
    }
}
