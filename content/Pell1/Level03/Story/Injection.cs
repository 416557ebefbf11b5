using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Three drops for a lock that nobody has asked for years.</summary>
internal sealed class Injection : Room
{
    private static readonly SKPoint Keyhole = new(960, 560);

    private static readonly Injection View = new();
    public static Painting Ground { get; } = View.Background("injection");
    public static Painting Drops { get; } = View.Part("injection-drops");
    public static Painting Syringe { get; } = View.Part("injection-syringe");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(22, 30, 88), Contrast: 0.22f, Bloom: 0.4f, Corners: 0.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (QuayLight.Yard.Above, QuayLight.Yard.Below);
        s.Lamp(500, 60, 620, QuayLight.Yard.Lamp, 1, reach: 1100, size: 80);
        s.OnBack(p => p.PutAt(SeizedLock.Lock.Seen(0, 3), Keyhole.X, Keyhole.Y, 25, Footing.Free));
        s.Apart("injection-drops", p =>
        {
            foreach (var (x, y, size) in new[] { (-10f, 40f, 1.5f), (16, 96, 1.2f), (-6, 150, 1) })
                using (var drop =
                    Paths.Parse("M0 -22C10 -6 15 2 15 10C15 20 8 26 0 26C-8 26 -15 20 -15 10C-15 2 -10 -6 0 -22Z",
                    Keyhole.X + x, Keyhole.Y + y, size))
                {
                    p.Form(drop, new(new(240, 172, 70), Grain.None, Gloss: 0.7f), 3, 6);
                    p.Shining(drop, 0.5f);
                }
        });
        s.Apart("injection-syringe", p => p.Put(new Prop(QuayThings.FullSyringe) { Turn = 52 }, 640, 1196, 770, Footing.Free));
    }
}
