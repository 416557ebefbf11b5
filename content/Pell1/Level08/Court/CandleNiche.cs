using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtCandleNiche()
    {
        var stubs = court.Area("eleven candles", 466, 430, 120, 158).Says(Line(34)).Hidden();
        var candles = ZoomShot(11, court.Area("candle niche", 466, 430, 120, 158), CandleNiche.Ground);
        candles.Area("candles", 200, 480, 860, 230).Says(Line(34));
        candles.Collectable(Matches, CandleNiche.NicheMatches).Hides(candles).Shows(stubs);
    }
}

/// <summary>Eleven stubs in half a ring. One is still warm.</summary>
internal sealed class CandleNiche() : CloseUp(GardenLight.Court)
{
    private static readonly CandleNiche View = new();
    public static Painting Ground { get; } = View.Background("candle-niche-close-up");
    public static Painting NicheMatches { get; } = View.Part("niche-matches");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, new(new(218, 214, 204), Grain.Plaster));
            using (var niche = Paths.Arch(new SKRect(130, 50, 1130, 840), 400))
            {
                p.Blend(niche, new SKPoint(0, 50), new SKPoint(0, 840), new(84, 74, 92), new(150, 116, 100));
                p.Hollow(niche, 90);
                p.Raise(niche, 10);
            }
            using (var stone = Paths.Oval(new SKRect(170, 620, 1090, 830)))
                p.Form(stone, Marble.Lit(-0.1f), 10, 14);
            // One thin line of wax where a cake stood, round and white.
            using (var round = Paths.Oval(new SKRect(470, 690, 790, 786)))
                p.Line(round, new SKColor(252, 248, 236).Fade(0.6f), 5);
            for (var i = 0; i < 11; i++)
            {
                var turn = MathF.PI * (i + 0.5f) / 11;
                CourtThings.Stub(p, 630 - MathF.Cos(turn) * 400, 764 - MathF.Sin(turn) * 120, 34,
                    54 + i * 37 % 60, glows: i == 7);
            }
            p.Later(q => q.Glow(744, 560, 300, new(255, 160, 80), 0.4f));
        });
        s.Apart("niche-matches", p => p.Put(new Prop(CourtThings.Matches) { Turn = -10 }, 630, 800, 120, Footing.Lying));
    }
}
