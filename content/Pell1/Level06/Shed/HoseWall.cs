using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Nozzles on shields, like hunting trophies.</summary>
internal sealed class HoseWall() : CloseUp(DesertLight.Shed)
{
    private static readonly HoseWall View = new();
    public static Painting Ground { get; } = View.Background("hose-wall-close-up");
    public static Painting HosesNozzle { get; } = View.Part("hoses-nozzle");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            OpenAir.Corrugated(p, Whole, new(66, 108, 98), 60);
            foreach (var (x, y, scale) in new[] { (230f, 330f, 1.9f), (630, 400, 2.9f), (1040, 330, 1.9f) })
                ShedRoom.Trophy(p, x, y, scale, x == 630 ? null : new Prop(DesertThings.Nozzle) { Tint = new(140, 116, 108) });
            foreach (var x in new[] { 230f, 1040 })
                for (var i = 0; i < 3; i++)
                    using (var coil = Paths.Oval(Paths.Rect(x - 130 + i * 12, 590 + i * 16, 260 - i * 24, 340)))
                    {
                        p.Line(coil, new(28, 32, 46), 32);
                        p.Line(coil, i == 1 ? new(176, 78, 62) : new(96, 118, 112), 21);
                    }
            UnderTheBench.Gleams(p, 12);
        });
        s.Apart("hoses-nozzle", p => p.Put(new Prop(DesertThings.Nozzle), 630, 520, 260, Footing.Hanging));
    }
}
