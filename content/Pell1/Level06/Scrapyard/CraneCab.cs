using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>A worn seat, two levers, and pliers on a nail.</summary>
internal sealed class CraneCab() : CloseUp(DesertLight.Afternoon)
{
    private static readonly CraneCab View = new();
    public static Painting Ground { get; } = View.Background("crane-cab-close-up");
    public static Painting Pliers { get; } = View.Part("crane-pliers");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, DesertThings.Enamel(new(226, 166, 62)));
            var window = Paths.Rect(90, 60, 720, 420);
            p.Blend(window, new(156, 186, 196), new(232, 208, 166), new(216, 166, 116));
            using (p.Inside(window))
            {
                foreach (var x in new[] { 190f, 440, 700 })
                    DesertCars.Stack(p, p.Dice(window, (int)x), x, 480, 2.2f, 4);
            }
            p.Sink(window, 12, 20);
            p.Form(Paths.Rect(840, 60, 340, 560), DesertThings.Enamel(new(206, 146, 50)), 18);
            p.Ball(1010, 130, 15, Material.Iron);
            p.Form("M300 640C340 600 800 600 840 640L880 880L260 880Z", Material.Leather.Of(new(126, 74, 58)), 8, 14);
            using (var tear = Paths.Parse("M480 700L640 690L620 740L500 752Z"))
            {
                p.Fill(tear, new(236, 206, 140));
                p.Sink(tear, 5);
            }
            foreach (var (x, top, colour) in new[] { (180f, 430f, new SKColor(206, 62, 50)), (250, 470, new(60, 60, 80)) })
            {
                p.Line(x + 30, 880, x, top, Material.Steel.Color.Lit(-0.1f), 25);
                p.Ball(x, top, 44, DesertThings.Enamel(colour));
            }
        });
        s.Apart("crane-pliers", p => p.Put(new Prop(DesertThings.Pliers) { Turn = 8 }, 1016, 520, 400, Footing.Hanging));
    }
}
