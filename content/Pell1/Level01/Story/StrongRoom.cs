/*
 * Paints the room behind the steel door, with a man in a wing chair among clocks, and a separate
 * layer of darkness that a scene can fade away. Furnish sets light, shell and furniture and leaves
 * the back wall to Clocks.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Behind the steel door: Aldous in his chair between his clocks, the small brass lock in his hands.</summary>
internal sealed class StrongRoom : Room
{
    private static readonly Material Steel = new(new(112, 120, 136), Grain.Plaster, 1, 0.3f, 0.25f), Wood = HouseMaterials.WorkshopWood;

    private static readonly SKColor LampLight = new(255, 214, 150);

    /// <summary>
    /// Must stay above Ground and Darkness, whose initialisers call it in textual order.
    /// </summary>
    private static readonly StrongRoom View = new();
    public static Painting Ground { get; } = View.Background("strong-room");
    /// <summary>The dark in which he sits until the door opens.</summary>
    public static Painting Darkness { get; } = View.Dark("strong-room-dark", places: [Paths.Rect(1130, 420, 160, 200)], ways: []);

    protected override Stage Stage { get; } =
        new(Left: 470, Ceiling: 70, Right: 1450, Floor: 760) { Eye = new SKPoint(960, 420) };

    protected override Finish Finish { get; } = new(new SKColor(54, 32, 74), Corners: 0.7f, Grain: HouseLight.Grain);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(84, 80, 106), new(76, 68, 92));
        s.Lamp(1000, 260, 620, LampLight, 0.9f, reach: 520, size: 80);      // from the open door

        s.Floor((p, r) => p.Boarded(r, Material.Oak.Lit(-0.16f)));
        s.Walls((p, r) => p.Plated(r, Steel, 190, 172));
        s.BeamedCeiling(Wood, 4);
        Clocks(s);
        s.Rug(new SKRect(700, 90, 1220, 420), new(110, 40, 46), new(214, 172, 104));
        s.Furnish(WingChair.Taken, 930, 150, 16, centimetre: 3.1f);
        s.Furnish(HouseFurniture.SmallTable, 1176, 134, -14, centimetre: 2.5f);
        // Shares the table's x of 1176, so move both together.
        s.Candle(1176, 140, 110, 628);
        s.Motes(new SKRect(500, 200, 1400, 800), 12, new(255, 226, 180));
    }

    /// <summary>Ten that he has made, the one that stands at noon, and the cuckoo: no two alike.</summary>
    private static void Clocks(Scenery s)
    {
        s.OnBack(p =>
        {
            // Both hands are given as parts of a full turn: 9.75 / 12 = 0.8125 and 0.75, which is
            // a quarter to ten.
            var clocks = WallClocks.Showing(hour: 9.75f / 12, minute: 0.75f);
            // The first number picks the clock. Each from 0 to 9 occurs once, which keeps them
            // different and needs at least ten in the list.
            foreach (var (i, x, y, size) in new[]
            {
                (1, 560f, 176f, 4f), (3, 690, 166, 3.6f), (9, 822, 178, 3.6f), (8, 1100, 170, 3.7f), (2, 1232, 182, 3.8f), (0, 1362, 172, 4),
                (6, 690, 300, 3.4f), (4, 1160, 304, 3.6f), (7, 1268, 320, 3.4f), (5, 692, 424, 3.2f),
            })
                p.PutAt(clocks[i], x, y, size, Footing.Hanging);
            // The largest, hung near the middle in the gap between 822 and 1100.
            p.PutAt(WallClocks.Noon, 962, 176, 4.8f, Footing.Hanging);
        });
        // The two tall clocks mirror each other about x = 962, turned 32 to opposite sides.
        s.Furnish(HouseFurniture.LongClock, 560, 52, 32, centimetre: 2.2f);
        s.Furnish(HouseFurniture.LongClock, 1364, 52, -32, centimetre: 2.2f);
    }
}
