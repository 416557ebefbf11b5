/*
 * Handles a niche with eleven candle stubs and a box of matches, and draws it from near.
 * AtCandleNiche lays two areas over the same spot of the court: a zoom, and a plain one that
 * starts hidden. Taking the matches swaps them, so afterwards the spot only answers with words and
 * the close-up no longer opens. CandleNiche models the candles and keeps the matches as a separate
 * part.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtCandleNiche()
    {
        var matches = court.Part(CourtRoom.MatchesInNiche);
        var stubs = court.Area("eleven candles", 466, 430, 120, 158).Says(Line(34)).Refuses("Pell_L8_CandlesSlept", Matches)
            .Hidden();
        var candles = ZoomShot(11, court.Area("candle niche", 466, 430, 120, 158), CandleNiche.Ground);
        candles.Area("candles", 200, 480, 860, 230).Says(Line(34)).Refuses("Pell_L8_CandlesSlept", Matches);
        candles.Area("empty ring", 500, 715, 270, 90).Says("Pell_L8_EmptyRing").Refuses("Pell_L8_CandlesSlept", Matches);
        candles.Collectable(Matches, CandleNiche.NicheMatches).Hides(candles, matches).Shows(stubs);
    }
}

/// <summary>Eleven birthday candles in half a ring. One is still warm.</summary>
internal sealed class CandleNiche() : CourtNear(centimetre: 13, above: 16)
{
    /// <summary>
    /// Has to be set before Ground and NicheMatches, which read it.
    /// </summary>
    private static readonly CandleNiche View = new();
    public static Painting Ground { get; } = View.Background("candle-niche-close-up");
    public static Painting NicheMatches { get; } = View.Part("niche-matches");

    protected override void Build(Set set)
    {
        Niche(set, 27, 38, 54);
        set.Shape(c =>
        {
            c.Block(Stone, new(0, 28, 3), new(94, 6, 32), 1.6f);
            // One thin line of wax where a cake stood, round and white.
            using (c.At(0, 25, 7, 0, 90))
                c.Ring(new(new(226, 222, 208), Grain.None, 1, 0, 0.4f), default, 8.6f, 0.3f);
            // Half a step keeps the candles off the ends of the half ring: i = 0 stands at x =
            // -30.7 and i = 5 in the middle, furthest back. The remainder makes uneven heights
            // between 4.4 and 11: i = 1 gives 37 / 9 + 4.4 = 8.5, i = 2 gives 14 / 9 + 4.4 = 6.
            for (var i = 0; i < 11; i++)
            {
                var ((sin, cos), high) = (MathF.SinCos(MathF.PI * (i + 0.5f) / 11), 4.4f + i * 37 % 60 / 9f);
                using var there = c.At(-cos * 31, 25, 9 - sin * 15, i * 40);
                var wax = CourtThings.Party(i);
                // A thin one, with a twisted stripe, in a little cup.
                c.Turned(Makings.Glaze(new(228, 218, 198)), "M0 0L3.6 0L3 -2.6L0 -2.6Z", 0.3f);
                c.Turned(wax, FormattableString.Invariant($"M0 0L1.7 0L1.7 {-high - 2}L0 {-high - 2}Z"), 0.2f);
                // Stripes start above the cup and stop before the tip, so a candle of height 4.4
                // gets one and one of 8.5 gets three.
                for (var stripe = 4.6f; stripe < high + 1; stripe += 2.4f)
                    using (c.At(0, -stripe, 0, nod: 90, roll: 24))
                        c.Ring(Makings.Glaze(new(228, 218, 198)), default, 1.75f, 0.36f);
                c.Bend(Makings.Dark, 0.3f, 0.22f, 0, new(0, -high - 2, 0), new(0.2f, -high - 3, 0), new(0.8f, -high - 3.8f, 0));
                if (i == 7)
                    c.Ball(new(new(255, 150, 70), Grain.None) { Glow = 1 }, new(0.8f, -high - 4, 0), 0.5f);
            }
        });
        set.Apart("niche-matches", CourtThings.Matches, 0, 25, 12, turn: -16, nod: 4, scale: 1.1f);
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        // Glow and smoke belong to the ember of candle 7, which stands right of the middle. They
        // are painted by hand, so they must be moved if that candle moves.
        p.Glow(846, 604, 70, new(255, 170, 90), 0.8f);
        p.Glow(830, 640, 400, new(255, 150, 70), 0.34f);
        p.SoftLine(Paths.Parse("M846 596C834 560 862 530 846 490C834 460 860 430 850 380"),
            new SKColor(226, 226, 230).Fade(0.3f), 9, 6);
    });
}
