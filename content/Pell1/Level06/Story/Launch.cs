/*
 * Paints the slip on which the boat runs into the river, with boat and splash as parts of their
 * own. Furnish stacks sky, gorge, slip, landing stage and lantern, in that order. Slip builds the
 * rails between Top and Foot and uses Along to spread posts and rollers over them.
 * Level06Scene.BoatRunsDown reads the same two points for the slope of the boat, so moving them
 * also means checking the shifts there.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>The slip from the camp down to the river. The Driver's boat takes it by itself.</summary>
internal sealed class Launch : OpenAir
{
    /// <summary>The upper end of the rails, and where they dive into the water.</summary>
    public static readonly SKPoint Top = new(-60, 250), Foot = new(1010, 884);

    private static readonly Launch View = new();
    public static Painting Ground { get; } = View.Background("launch");
    public static Painting Boat { get; } = View.Part("launch-boat");
    public static Painting Splash { get; } = View.Part("launch-splash");

    protected override Finish Finish { get; } = new(new SKColor(38, 18, 86), Contrast: 0.2f, Bloom: 0.55f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(158, 146, 190), new(150, 140, 180));
        s.Lamp(980, 420, 600, new(255, 204, 140), 0.45f, reach: 900, size: 90);
        s.Lamp(1546, 330, 320, new(110, 240, 160), 0.5f, reach: 380, size: 40);
        s.OnBack(LandingRoom.Sky);
        s.OnBack(LandingRoom.Gorge);
        s.OnBack(Slip);
        s.OnBack(p =>
        {
            // The posts start at 850 and are painted before the deck, whose front edge reaches
            // down to 882 and hides their tops.
            foreach (var x in new[] { 1440f, 1640, 1840 })
                p.Form(Paths.Rect(x, 850, 20, 190), Material.Oak.Of(new(92, 76, 112)), 4, upright: true);
            p.Form("M1400 814L1940 814L1940 866L1360 866Z", Material.Oak.Of(new(176, 150, 158)), 3);
            p.Form(Paths.Rect(1360, 864, 600, 18), Material.Oak.Of(new(128, 104, 130)), 3);
        });
        s.OnBack(LandingRoom.Lantern);
        s.Apart("launch-boat", p => RiverBoat.Put(p, RiverBoat.Bare, 1130, 946, 3.75f));
        s.Apart("launch-splash", p =>
        {
            var dice = p.Dice(Whole, 4);
            for (var i = 0; i < 60; i++)
            {
                // The angle is in radians from straight up, at most about 72 degrees to either
                // side, so no drop starts below 930. Drops thin out with distance: the size factor
                // falls from about 1.21 at 60 to 0.46 at 300.
                var (turn, far) = (dice.Between(-1.25f, 1.25f), dice.Between(60, 300));
                var (x, y, size) = (1130 + MathF.Sin(turn) * far * 1.2f, 930 - MathF.Cos(turn) * far,
                    dice.Between(0.25f, 0.62f) * (1.4f - far / 320));
                // Multiplying by 57 turns radians into degrees, near enough, so the tip of each
                // drop points away from the middle of the splash.
                using (p.At(x, y, turn * 57, size))
                    p.Form("M0 -46C10 -14 16 -2 16 10C16 24 9 32 0 32C-9 32 -16 24 -16 10C-16 -2 -10 -14 0 -46Z",
                        DesertThings.Enamel(new SKColor(190, 226, 238).Lit(dice.Between(-0.05f, 0.3f))), 2);
            }
            foreach (var (x, size) in new[] { (960f, 70f), (1060, 96), (1180, 104), (1300, 74) })
                using (var foam = Paths.Oval(new SKRect(x - size * 1.3f, 926 - size * 0.5f, x + size * 1.3f, 926 + size * 0.4f)))
                    p.SoftFill(foam, new SKColor(226, 242, 246).Fade(0.85f), 12);
            // Wide enough for the whole splash: the centres of the drops stay within 788 to 1472
            // across and above 630 nowhere.
            using var all = Paths.Box(new SKRect(600, 500, 1700, 1000));
            p.Shining(all, 0.6f);
        });
    }

    private static Sculpture Ledge { get; } =
        new Sculpture(c => c.Tower(new(108, 80, 142), new(0, 0, 0), new(120, 208, 40), 7, 0.44f, 0.5f))
        .Seen(0, 3);

    private static void Slip(Painter p)
    {
        p.PutAt(Ledge, 60, 1100, 4, Footing.Free);
        var oak = Material.Oak.Of(new(150, 118, 136));
        // Five pairs of posts at sixths of the slip, leaving out both ends. The first stands at
        // about (118, 356), and its height of 1000 - y brings its foot to 1000.
        for (var i = 1; i < 6; i++)
        {
            var (x, y) = Along(i / 6f);
            p.Form(Paths.Rect(x - 46, y, 17, 1000 - y), oak.Lit(-0.25f), 4, upright: true);
            p.Form(Paths.Rect(x + 26, y + 40, 17, 1000 - y), oak.Lit(-0.1f), 4, upright: true);
            p.Line(x - 38, y + 60, x + 34, y + 130, oak.Color.Lit(-0.3f), 9);
        }
        // Far rail, then rollers, then near rail: painted from back to front, so the rollers sit
        // between the two.
        p.Line(Top.X, Top.Y - 26, Foot.X + 26, Foot.Y - 12, oak.Color.Lit(-0.35f), 17);
        for (var i = 0; i < 17; i++)
        {
            // Half a step is added so that each roller sits in the middle of its seventeenth, and
            // none at an end.
            var (x, y) = Along((i + 0.5f) / 17);
            DesertThings.Roller(p, x, y - 12, 15);
        }
        p.Line(Top.X, Top.Y + 4, Foot.X, Foot.Y + 4, oak.Color.Lit(-0.4f), 25);
        p.Line(Top.X, Top.Y, Foot.X, Foot.Y, oak.Color.Lit(0.15f), 17);
        using var foam = Paths.Oval(new SKRect(900, 872, 1130, 906));
        p.SoftFill(foam, new SKColor(196, 226, 234).Fade(0.5f), 8);
    }

    /// <summary>
    /// Share 0 gives Top, 1 gives Foot and 0.5 gives (475, 567); the share isn't clamped.
    /// </summary>
    private static (float X, float Y) Along(float share) => (Top.X + (Foot.X - Top.X) * share, Top.Y + (Foot.Y - Top.Y) * share);
}
