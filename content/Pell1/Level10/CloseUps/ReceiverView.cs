using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level10.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10.CloseUps;

/// <summary>The receiver at an ear under red wool. Its cord dances.</summary>
internal sealed class ReceiverView() : CloseUp(PensionLight.Bedroom)
{
    private static readonly ReceiverView View = new();

    public static Painting Ground { get; } = View.Background("receiver-view");
    public static Painting Cord { get; } = View.Part("receiver-cord", SKRectI.Create(134, 631, 131, 233));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, PensionLight.Mustard, 230);
            p.Later(q => q.Glow(1120, 300, 520, new(255, 160, 130), 0.4f));
            using (p.At(120, 70, 0, 5.2f))
                p.Head(Cast.Velmira);
            p.Form("M330 800C470 900 780 900 900 820L980 1000L240 1000Z", Material.Linen.Of(new(198, 50, 56)), 12);
            // Her hand holds it from behind.
            var skin = new Material(new(52, 42, 74), Grain.None, Gloss: 0.2f);
            p.Form("M590 620C600 520 720 500 760 590L860 740L740 820Z", skin, 6, 8);
            p.Form("M700 760L850 660L1160 1000L860 1040Z", Material.Linen.Of(new(198, 50, 56)), 12, 10);
            using var place = p.At(640, 560, 52, 0.94f);
            p.Form("M-236 40C-250 -10 -220 -44 -170 -44C-100 -60 100 -60 170 -44C220 -44 250 -10 236 40C230 66 130 66 124 40C120 16 90 6 0 6C-90 6 -120 16 -124 40C-130 66 -230 66 -236 40Z", new(new(176, 190, 172), Grain.None, Gloss: 0.5f), 10, 14);
            foreach (var x in new[] { -62f, -26, 10, 46 })
                p.Form(Paths.Rect(x, -54, 32, 84), skin, 16);
        });
        s.Apart("receiver-cord", p =>
        {
            for (var i = 0; i < 12; i++)
                p.Line(Paths.Oval(Paths.Rect(150 + i * 3 - MathF.Sin(i) * 12, 640 + i * 19, 62, 32)), new(70, 62, 90), 10);
        });
    }
}
