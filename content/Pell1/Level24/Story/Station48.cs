/*
 * Paints one still picture, the station on its height with a lighthouse small in the distance,
 * over a sea at night. Light paints sky, stars and waves on the back, Build sets the two buildings
 * before them, and Air lays a warm glow and a bank of fog on top. Ground is the finished painting.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>A bowler hat on a mountain, and far below it a lighthouse. In both, one window is lit.</summary>
internal sealed class Station48() : WideSet(centimetre: 3.4f, above: -3, far: 900)
{
    /// <summary>
    /// The horizon. Sky, water and waves meet here, so they move together.
    /// </summary>
    private const float Sea = 800;

    /// <summary>
    /// Comes before Ground, whose initialiser reads it.
    /// </summary>
    private static readonly Station48 View = new();
    public static Painting Ground { get; } = View.Background("station-48");

    protected override Finish Finish { get; } = new(new SKColor(14, 18, 76), Contrast: 0.2f, Bloom: 0.66f, Corners: 0.46f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(112, 128, 190), new(84, 92, 150));
        s.Lamp(400, -300, 1400, new(206, 220, 255), 0.9f, reach: 4200, size: 260);
        s.Lamp(1470, 200, 160, new(130, 255, 190), 0.4f, reach: 300, size: 40);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, Sea), new(10, 12, 54), new(24, 32, 100), new(56, 66, 150), new(122, 110, 178));
            p.Stars(new SKRect(0, 0, 1920, 640), 420, p.Dice(Whole));
            p.Blend(new SKRect(0, Sea, 1920, 1080), new(64, 74, 146), new(30, 42, 104), new(14, 20, 64));
            var dice = p.Dice(new SKRect(0, Sea, 1920, 1080));
            for (var i = 0; i < 260; i++)
            {
                // The power pushes waves towards the horizon, where they are short and thin. An
                // even throw of 0.5 becomes 0.38, which gives a line at about 905, 25 to either
                // side and 1.9 thick; a throw of 1 ends at 1073, still inside the picture.
                var depth = MathF.Pow(dice.Between(0, 1), 1.4f);
                var (x, y, half) = (dice.Between(0, 1920), Sea + 3 + depth * 270, 6 + depth * 50);
                p.Line(x - half, y, x + half, y, (i % 3 == 0 ? new SKColor(12, 18, 60) : new SKColor(150, 160, 220)).Fade(0.22f), 1 + depth * 2.4f);
            }
            Lit(p, Whole, 0.9f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Put(Machines.Station, 66, 106, 0, -6, scale: 1.62f);
        set.Put(Machines.Lighthouse, -196, 96, -120, 8, scale: 0.42f);
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        p.Glow(370, 712, 130, new(255, 206, 110), 0.7f);
        // The oval runs to 2200 and 1120, past the right and lower edges, so the fog's far end is
        // out of sight.
        using var fog = Paths.Oval(Paths.Rect(500, 930, 1700, 190));
        p.SoftFill(fog, new SKColor(150, 156, 220).Fade(0.4f), 50);
    });
}
