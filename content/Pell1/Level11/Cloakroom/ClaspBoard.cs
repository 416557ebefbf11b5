/*
 * Sets up the puzzle on the bag's clasp, where two knobs stand for down and up and the umbrellas
 * in the cloakroom give the order. Arrange puts down the painted Plate, hands the order to an
 * OrderBoard and lays unlit lamps and two keys over the plate. CloakroomRoom.HandlesUp is the one
 * source for the order, the slots and the lamps. Plate and overlays agree only through
 * coordinates: PlaceOf for the umbrellas, and 470 and 790 for the knobs, which both of them work
 * out for themselves.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_11;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Two ivory knobs on a violet bag. The umbrellas in their stand tell the order.</summary>
public sealed class ClaspBoard : SolvingDesign
{
    private static readonly Material Brass = ClayPlates.Gold, Silk = Makings.Cloth(new(62, 44, 92));

    /// <summary>
    /// Shared with CloakroomPieces.Bag, so that the small bag in the room matches this board.
    /// </summary>
    internal static readonly Material Velvet = Makings.Cloth(new(112, 56, 122));

    /// <summary>The front of the bag. In its clasp lie five umbrellas, and none has a handle.</summary>
    private static readonly Painting Plate = BoardPlate.Of("clasp-board-plate", Mood.Board, p =>
    {
        p.BlurredAround(CloakroomRoom.Ground, 845, 640);
        p.Sculpt((c, plan) =>
        {
            Material leather = Material.Leather.Of(new(146, 92, 190)) with { Strength = 0.3f }, thread = Makings.Glaze(new(250, 222, 166));
            var clasp = new SKRect(140, 70, 1120, 790);
            plan.Slab(c, leather, new(24, 40, 1236, 960), -14, 0, 5);
            plan.Bend(c, leather.Lit(-0.3f), 13, (40, 900, -0.6f), (38, 150, -0.6f), (52, 84, -0.6f), (100, 56, -0.6f), (180, 50, -0.6f),
                (1080, 50, -0.6f), (1160, 56, -0.6f), (1208, 84, -0.6f), (1222, 150, -0.6f), (1220, 900, -0.6f));
            foreach (var x in new[] { 88f, 1172 })
                c.Stitches(thread, 15, plan.At(x, 110, 0.2f), plan.At(x, 850, 0.2f), 0.42f);
            c.Stitches(thread, 22, plan.At(110, 828, 0.2f), plan.At(1150, 828, 0.2f), 0.42f);
            plan.Slab(c, Velvet.Lit(-0.3f), clasp.Shrink(10), -1, 1, 0.4f);
            // Odd rows have one pad fewer and start half a step further in, so the tilted squares
            // interlock as diamonds: row 0 runs from 220 to 1039, row 1 from 278.5 to 980.5.
            for (var row = 0; row < 11; row++)                          // quilted velvet
                for (var column = 0; column < 8 - row % 2; column++)
                    using (plan.From(c, 220 + column * 117 + row % 2 * 58.5f, 137.5f + row * 58.5f, 0.8f, roll: 45))
                        c.NearBlock(Velvet, default, new(8.2f, 8.2f, 2.4f), 1.1f);
            plan.Slab(c, Brass, clasp, -1, 4, 1.5f);
            plan.Slab(c, Brass.Lit(-0.2f), clasp.Shrink(32), -2, 8, 0.8f, cut: true);
            plan.Screws(c, clasp, 17, 10, 4.1f);
            // All slots get the same brass umbrella, so the plate doesn't give the order away.
            for (var i = 0; i < CloakroomRoom.HandlesUp.Length; i++)
            {
                var slot = Paths.Rect(PlaceOf(i).X - 56, PlaceOf(i).Y - 122, 112, 244);
                plan.Window(c, Brass, slot, 12, 2.4f);
                plan.Slab(c, Silk, slot, 1, 2.5f, 0.3f);
                using (plan.From(c, slot.MidX, slot.Bottom - 10, 2.6f, scale: 0.48f))
                    Furled(c);
            }
            foreach (var x in new[] { 470f, 790 })
            {
                plan.Disc(c, Brass, x, 570, 130, 1, 3, 0.6f);
                plan.Disc(c, Makings.Dark, x, 570, 112, 2.4f, 8, 0.3f, cut: true);
            }
        });
    });

    /// <summary>An umbrella of brass, which has lost its handle.</summary>
    internal static void Furled(Clay c)
    {
        // Drawn upwards from its tip at the origin, so callers place the tip and scale the rest:
        // 0.48 on the plate, 0.17 on the small bag.
        c.Cut(Brass.Lit(-0.06f), "M0 0C-3 -8 -8.4 -26 -8 -41C-4 -45 4 -45 8 -41C8.4 -26 3 -8 0 0Z", 4, 1.4f);
        foreach (var side in AnimalParts.Sides)
            c.Bend(Brass.Lit(-0.3f), 0.3f, 0.5f, 0, new(0, -4, 1.9f), new(side * 1.8f, -22, 2), new(side * 2.8f, -41, 2));
        c.Rod(Brass.Lit(0.1f), 1.1f, 1.1f, 0, new(-6.8f, -28, 1.7f), new(0, -27, 2.3f), new(6.8f, -28, 1.7f));
    }

    protected override void Arrange()
    {
        Put(Plate);
        // An umbrella with its handle up becomes 1 in Order and any other 0. These are the places
        // of the knobs in the list below, down first and then up, so both must keep the same
        // sequence.
        var board = Field.Add<OrderBoard>();
        (board.Marker, board.Order) = (LevelManager_11.ClaspBoardSolved, [.. CloakroomRoom.HandlesUp.Select(isUp => isUp ? 1 : 0)]);
        (board.AudioManager, board.WinSound) =
            (Audio(InterfaceSounds.SwitchDown, InterfaceSounds.SwitchUp, InterfaceSounds.Refused), Use(HouseSounds.LockOpens));
        for (var i = 0; i < CloakroomRoom.HandlesUp.Length; i++)
            board.Lamps.Add(Unlit($"umbrella {i}", Umbrella(i), PlaceOf(i)));
        foreach (var (i, name) in new[] { "down", "up" }.Index())
        {
            var place = new SKPoint(470 + i * 320, 570);
            // The knob's arrow is drawn pointing up, so the one for down is turned by half a
            // circle.
            var key = Put($"knob for {name}", Knob(name, turn: i == 0 ? 180 : 0), place, takesHits: true).Object.Add<OrderKey>();
            key.Right = Unlit($"right {name}", Knobs.Halo("clasp-board-right", 210, new(150, 255, 170)), place);
            key.Wrong = Unlit($"wrong {name}", Knobs.Halo("clasp-board-wrong", 210, new(255, 70, 50)), place);
        }
    }

    /// <summary>
    /// Centres 160 apart, from 310 to 950 for five umbrellas, which puts the third at 630, the
    /// middle of the clasp.
    /// </summary>
    private static SKPoint PlaceOf(int umbrella) => new(310 + umbrella * 160, 250);

    /// <summary>As it stands in the cloakroom, on lit silk.</summary>
    private static Painting Umbrella(int number) => Cutout.Piece($"clasp-board-umbrella-{number}", 120, 250, p =>
    {
        // 112 by 244, the size of the slots in Plate, so the lit silk covers the dark silk
        // exactly.
        p.Sculpt(new SKRect(4, 3, 116, 247), Makings.Cloth(new(255, 232, 190)));
        CloakroomRoom.Umbrella(p, number, new(60, 125), 1.05f);
    }, brightness: 1);

    private static Painting Knob(string name, float turn) => Cutout.Piece($"clasp-board-{name}", 230, 230, p => p.Sculpt(115, 112, (c, _) =>
    {
        // Turned shapes stand upright; the nod lays their axis towards the viewer, so that they
        // are seen as discs.
        using (c.At(0, 0, 0, nod: 90))
        {
            c.Turned(ClayPlates.Gold.Lit(-0.1f), "M0 0L10.6 0L10.2 -1.6L0 -1.6Z", 0.4f);
            c.Turned(Makings.Glaze(new(250, 232, 198)), "M0 -1L8.8 -1L9 -3.4L7.6 -4.6L6.8 -3.8L0 -3.8Z", 0.5f);
        }
        using (c.At(0, 0, 4, roll: turn))
            c.Cut(Makings.Glaze(new(134, 72, 176)), "M0 -5.2L4.4 0.6L1.8 0.6L1.8 5L-1.8 5L-1.8 0.6L-4.4 0.6Z", 1.8f, 0.4f);
    }), brightness: 0.95f);
}
