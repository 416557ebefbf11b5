using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>What the films show from near, as large as the screen, in the light of the laser gate.</summary>
internal abstract class GateFilm(float centimetre, float above, float far) : WideSet(centimetre, above, far)
{
    protected override Finish Finish { get; } = new(new SKColor(48, 24, 90), Contrast: 0.2f, Bloom: 0.56f, Corners: 0.46f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(150, 136, 182), new(134, 112, 152));
        s.Lamp(420, 160, 700, new(255, 214, 140), 0.9f, reach: 1500, size: 120);
        s.Lamp(1800, 700, 700, new(255, 110, 110), 0.3f, reach: 1200, size: 120);
        s.OnBack(p => p.Blend(Whole, new(40, 28, 88), new(92, 50, 112)));
    }
}

/// <summary>The soup board above the kitchen, when all three lamps burn.</summary>
internal sealed class BellTolls() : GateFilm(centimetre: 13.4f, above: 1, far: 300)
{
    private static readonly BellTolls View = new();
    public static Painting Ground { get; } = View.Background("bell-tolls");
    public static Painting Bell { get; } = View.Part("bell-in-its-film");

    public static readonly SKPoint Hook = new(1486, 500);

    protected override void Build(Set set)
    {
        set.Reach = 20;
        set.Put(GateClay.Curtain(260, 190), 0, 96, -24);
        set.Put(SoupBoard.Board, 0, -30, 0);
        for (var i = 0; i < 3; i++)
            set.Put(SoupBoard.Lamp, SoupBoard.Column(i), -17, 6);
        set.Apart("bell-in-its-film", SoupBoard.Bell, SoupBoard.Column(2), -4, 8);
    }
}
