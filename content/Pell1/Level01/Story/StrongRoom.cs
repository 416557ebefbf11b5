using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Behind the steel door: Aldous in his chair between his clocks, the small brass lock in his hands.</summary>
internal sealed class StrongRoom : Room
{
    private static readonly Material Steel = Material.Steel.Lit(-0.2f), Wood = HouseMaterials.WorkshopWood;

    private static readonly SKColor LampLight = new(255, 214, 150);

    private static readonly StrongRoom View = new();
    public static Painting Ground { get; } = View.Background("strong-room");
    /// <summary>The dark in which he sits until the door opens.</summary>
    public static Painting Darkness { get; } = View.Dark("strong-room-dark", places: [Paths.Rect(1130, 420, 160, 200)], ways: []);

    protected override Stage Stage { get; } =
        new(Left: 470, Ceiling: 70, Right: 1450, Floor: 760) { Eye = new SKPoint(960, 420) };

    protected override Finish Finish { get; } = new(new SKColor(54, 32, 74), Corners: 0.7f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(84, 80, 106), new(76, 68, 92));
        s.Lamp(1000, 260, 620, LampLight, 0.9f, reach: 520, size: 80);      // from the open door

        s.Floor((p, r) => p.Planks(r, Material.Oak.Lit(-0.1f), 74, upright: true));
        s.Ceiling((p, r) => p.Planks(r, Wood.Lit(-0.4f), 90));
        s.Walls((p, r) =>
        {
            p.Blocks(r, Steel, 190, 172, 4, 0, 0.08f, 2);
            for (var i = 0; i < 40; i++)
                p.Rivet(r.Left + 14 + i % 10 * 190 * r.Width / 1900, r.Top + 14 + i / 10 * 172, 5, Steel);
        });
        Clocks(s);
        s.Rug(new SKRect(700, 90, 1220, 420), new(110, 40, 46), new(214, 172, 104));
        s.Furnish(WingChair.Taken, 930, 150, 16, centimetre: 3.1f);
        s.Add(new Box(new SKRect(1126, 640, 1226, 760), 170, 70, Wood));
        s.Slab(new SKRect(1126, 640, 1226, 760), 170, 70, Wood, 12);
        s.Candle(1176, 140, 110, 628);
        s.Motes(new SKRect(500, 200, 1400, 800), 40, new(255, 226, 180));
    }

    private static void Clocks(Scenery s)
    {
        s.OnBack(p =>
        {
            foreach (var (x, y, radius) in new[]
            {
                (560f, 176f, 46f), (676, 150, 34), (668, 262, 44), (780, 184, 40), (900, 140, 34), (1030, 150, 42),
                (1150, 180, 36), (1252, 150, 44), (1370, 176, 38),
                (1260, 268, 40), (664, 384, 36), (1262, 386, 36), (1150, 290, 34), (782, 300, 34),
            })
                p.ClockFace(x, y, radius, 9.75f);
        });
        s.LongCaseClock(new SKRect(520, 330, 606, 760), 60, 50, Wood, 9.75f);
        s.LongCaseClock(new SKRect(1316, 330, 1402, 760), 60, 50, Wood, 9.75f);
    }
}
