using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>It ticks all the same.</summary>
internal sealed class TallClock() : CloseUp(MuseumLight.Workshop)
{
    private static readonly TallClock View = new();
    public static Painting Ground { get; } = View.Background("tall-clock");
    public static Painting Fuse { get; } = View.Part("clock-fuse");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var wood = Material.Mahogany.Lit(0.08f);
            p.Shape(Whole, wood, upright: true);
            var glass = new SKRect(250, -20, 1010, 800);
            p.Panel(glass.Shrink(-40), wood.Lit(0.1f), 24, upright: true);
            p.Blend(glass, new(44, 30, 40), new(84, 52, 52));
            p.Hollow(glass, 80);
            p.Form(Paths.Rect(560, -20, 140, 90), Material.Brass, 14);
            foreach (var x in new[] { 380f, 890 })
            {
                p.Line(x, -20, x, 420, Material.Brass.Color, 7);
                p.Form(Paths.Rect(x - 44, 420, 88, 240), Material.Brass, 20, upright: true);
            }
        });
        s.Apart("clock-fuse", p => p.Put(new Prop(MuseumThings.FuseOnThread) { Turn = -5 }, 630, 700, 640, Footing.Hanging));
    }
}
