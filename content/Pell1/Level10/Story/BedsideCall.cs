using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Mum is on the telephone. In the open suitcase lies a pullover, folded as in a shop, and nothing under it.</summary>
internal sealed class BedsideCall : Room
{
    private static readonly BedsideCall View = new();
    public static Painting Ground { get; } = View.Background("bedside-call");
    public static Painting Lamp { get; } = View.Part("bedside-lamplight");
    public static Painting GreenLamp { get; } = View.Part("bedside-green-lamp");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(34, 22, 84), Contrast: 0.28f, Bloom: 0.55f, Corners: 0.55f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(116, 100, 132), new(104, 86, 122));
        s.Lamp(330, 380, 260, new(255, 164, 140), 1, reach: 700, size: 70);
        s.OnBack(p =>
        {
            p.Papered(new SKRect(0, 0, 1920, 1080), PensionLight.Mustard, 190);
            p.Form(new SKRect(120, 640, 560, 1100), PensionLight.Wood, 10);
            Furnishings.RoseLamp(p, 330, 640, 480);
            // The suitcase is open on the bed. What lies in it must be seen above what is said.
            p.Form("M590 286L1990 286L1990 640L500 640Z", Material.Velvet.Of(new(92, 112, 184)), 20);
            p.Form(new SKRect(500, 626, 1960, 1100), Material.Velvet.Of(new(58, 76, 146)), 34);
            p.Form(new SKRect(640, 96, 1180, 330), Material.Leather.Of(new(168, 106, 64)), 26);
            p.Shape(new SKRect(666, 122, 1154, 330), Material.Linen.Of(new(206, 186, 166)), 14);
            p.Form("M600 320L1220 320L1260 590L560 590Z", Material.Leather.Of(new(186, 120, 70)), 22, 14);
            p.Form("M640 338L1180 338L1212 556L608 556Z", Material.Linen.Of(new(216, 196, 174)), 12);
            p.Form("M730 352L1090 352C1108 400 1110 460 1106 526L714 526C710 460 712 400 730 352Z",
                Material.Linen.Of(new(92, 132, 190)), 16, 10);
            using (p.Inside(Paths.Parse("M730 352L1090 352C1108 400 1110 460 1106 526L714 526C710 460 712 400 730 352Z")))
                foreach (var y in new[] { 400f, 446, 492 })
                    p.Line(700, y, 1120, y, new(240, 226, 200), 9);
            p.Form("M866 352L956 352L934 394L886 394Z", Material.Linen.Of(new(70, 104, 164)), 5);
            p.Calling(Cast.Velmira, 1500, 1500, 1240, new(150, 230, 200));
        });
        s.Apart("bedside-lamplight", p => p.Later(q =>
        {
            q.Glow(910, 440, 420, new(255, 214, 150), 0.75f);
            q.Glow(910, 440, 220, new(255, 236, 190), 0.5f);
        }));
        s.Apart("bedside-green-lamp", p => p.Later(q => q.Glow(1659, 390, 32, new(110, 255, 140), 1)));
    }
}
