/*
 * Models the furnishings of the landing as sculptures, from timetable, crate and first-aid box to
 * mast, wheel and house door. They stand on y = 0 with height counted negative, and z grows
 * towards the viewer. Sky and Clock are drawn by both the timetable and the crate's front, which
 * is how the clue and the lock come to show the same signs and faces. The measures of the crate
 * and its clocks are shared with the close-up, which lays its moving hands over these faces.
 * Sculptures that depend on a state or size are methods and are built anew at each call.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What stands on the landing of Station 48, in true centimetres. Whatever matters is built once, for the room and from near.</summary>
internal static class LandingClay
{
    /// <summary>
    /// Written above the sculptures, so that the materials are set before a builder can ask for
    /// them.
    /// </summary>
    public static readonly Material
        Flag = new(new(112, 116, 152), Grain.Stone, 1.4f, 0.7f) { IsMatt = true }, Wall = new(new(176, 174, 186), Grain.Plaster, 1, 0.5f), Felt = new(new(52, 60, 92), Grain.Cloth, 1, 0.8f),
        Copper = new(new(206, 122, 76), Grain.Metal, 1, 0.4f, 0.5f), Iron = new(new(78, 84, 116), Grain.Metal, 1, 0.6f, 0.3f), Snow = new(new(206, 216, 232), Grain.Plaster, 1, 0.4f),
        Tin = Glaze(new(58, 84, 132)), Face = Glaze(new(226, 218, 196)), Enamel = Glaze(new(218, 220, 220)), Cross = Glaze(new(236, 238, 232)), Help = Glaze(new(44, 146, 96)), Pine = new(new(196, 148, 94), Grain.Wood, 1, 0.6f),
        Lamplight = new(new(255, 206, 120), Grain.None) { Glow = 0.8f }, Cold = new(new(130, 255, 176), Grain.None) { Glow = 0.8f }, Ice = new(new(186, 224, 244), Grain.None, 1, 0, 0.9f) { Clear = 0.4f },
        Hay = new(new(226, 188, 110), Grain.Wood, 1, 0.9f);

    /// <summary>
    /// The index is the sign: 0 moon, 1 sun, 2 cloud, 3 star. Sky takes no other number.
    /// </summary>
    private static readonly SKColor[] Skies = [new(214, 222, 242), new(248, 172, 60), new(150, 200, 232), new(252, 222, 110)];

    /// <summary>Moon, sun, cloud or star, each in its colour.</summary>
    public static void Sky(Clay c, int sign, Vector3 at, float size)
    {
        var m = Glaze(Skies[sign]) with { Glow = 0.1f };
        // Sun and star come from ready signs that take the size themselves. Moon and cloud are
        // drawn about 10 wide and scaled: size 15 gives 1.5, and the moon's 9.4 becomes 14.1 high.
        if (sign is 1 or 3)
        {
            c.Sign(m, sign == 1 ? "sun" : "round-star", at, size, 1);
            return;
        }
        using var place = c.At(at.X, at.Y, at.Z, scale: size / 10);
        if (sign == 0)
        {
            c.Cut(m, "M1.6 -4.7C-5.6 -5 -5.6 5 1.6 4.7C4 4.4 5 2.6 5 2.6C0 4.4 -1.6 -1 2.6 -4.2C2.6 -4.4 2 -4.7 1.6 -4.7Z", 1, 0.4f);
            return;
        }
        // Four flat balls, joined softly so that they run together into one cloud.
        foreach (var (x, y, radius) in new[] { (-2.8f, 0.8f, 2.1f), (0.3f, -0.8f, 3), (3.1f, 0.7f, 2.2f), (0.2f, 1.2f, 2.2f) })
            c.Ball(m, new(x, y, 0), new Vector3(radius, radius, 0.9f), join: 0.6f);
    }

    /// <summary>A face with twelve hours, and one hand if it has been told where.</summary>
    public static void Clock(Clay c, Vector3 at, float radius, int? hour)
    {
        // Everything below is measured for a radius of 10; the place lasts to the end of the
        // method, also when it returns early.
        using var place = c.At(at.X, at.Y, at.Z, scale: radius / 10);
        // Turned shapes stand about an upright axis, so the disc is tipped by 90 degrees to show
        // its face.
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Face, "M0 -0.8L9.4 -0.8L9.4 0.8L0 0.8Z", 0.2f);
        c.Ring(Brass, default, 9.8f, 1.1f);
        for (var i = 1; i <= 12; i++)
            c.Raise(Dark, $"{i}", Hand(i, 7.1f, 1) + new Vector3(0, 1.1f, 0), 3.1f, 0.4f);
        // Without an hour the face stays bare, with neither hand nor knob, for others to lay
        // theirs on it.
        if (hour is not { } told)
            return;
        // The negative length puts a short tail on the far side of the middle.
        c.Rod(Glaze(new(196, 48, 44)), 0.9f, 0.5f, 0, Hand(told, -1.6f, 1.6f), Hand(told, 5.2f, 1.6f));
        c.Ball(Brass, new(0, 0, 1.7f), 1.1f);
    }

    private static Vector3 Hand(int hour, float length, float z)
    {
        // Twelve is at the top and hours run clockwise, since y grows downwards: 3 gives (length,
        // 0), and 12, a full turn, gives (0, -length).
        var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
        return new(sin * length, -cos * length, z);
    }

    /// <summary>A sheet of tin with a small roof: when the cabin goes, for whoever tells the hour by the sky.</summary>
    public static Sculpture Timetable { get; } = new(c =>
    {
        // Three sheets, each smaller and a little further forward: of the lighter one, 94 wide, a
        // rim of 2 remains visible around the last, which is 90.
        c.Block(Tin, new(0, -62, 0), new(100, 122, 3), 3);
        c.Block(Tin.Lit(0.16f), new(0, -62, 1), new(94, 116, 3), 2.4f);
        c.Block(Tin, new(0, -62, 1.6f), new(90, 112, 3), 2);
        c.Cut(Copper, "M-60 -122L0 -142L60 -122L56 -117L0 -135L-56 -117Z", 16, 1.4f);
        // Pairs of sign and hour, shuffled against the order on the crate, so they must be matched
        // by sign and not by place. The hours have to agree with HoursBoard.Hours.
        foreach (var (i, (sign, hour)) in new[] { (3, 9), (0, 4), (1, 7), (2, 2) }.Index())
        {
            // Two columns and two rows; i / 2 is a whole number. The last, i = 3, stands at x =
            // 23, y = -34, with its cloud 15 above and its clock 11 below.
            var (x, y) = (i % 2 * 46f - 23, -90f + i / 2 * 56);
            Sky(c, sign, new(x, y - 15, 3), 15);
            Clock(c, new(x, y + 11, 3.6f), 16.6f, hour);
        }
        foreach (var (x, y) in new[] { (-44f, -117f), (44, -117), (-44, -7), (44, -7) })
            c.Ball(Brass, new(x, y, 3), 1.8f);
    });

    /// <summary>
    /// CrateView.Near is half of CrateDeep, written there as a number of its own, and has to follow
    /// a change here.
    /// </summary>
    public const float CrateWide = 104, CrateHigh = 74, CrateDeep = 62;

    /// <summary>Boards, and a front that can fall down.</summary>
    public static Sculpture Crate { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 3; i++)
                c.NearBlock(Pine.Lit(i * 0.04f - 0.06f), new(side * (CrateWide / 2 - 2), -13 - i * 24.4f, 0), new(4, 23.6f, CrateDeep), 0.8f);
        // The depth of 62 gives four planks 15.5 apart and 15 wide, so a gap of 0.5 is left; the
        // first has its middle at -23.25.
        for (var i = 0; i < 4; i++)
            c.NearBlock(Pine.Lit(i % 2 * 0.05f), new(0, -CrateHigh, CrateDeep * (i + 0.5f) / 4 - CrateDeep / 2), new(CrateWide + 2, 4, CrateDeep / 4 - 0.5f), 0.8f);
        // Back and floor close the crate. The front stays open, because CrateFront is a sculpture
        // of its own that can be moved away.
        c.NearBlock(Pine.Lit(-0.2f), new(0, -CrateHigh / 2, -CrateDeep / 2 + 2), new(CrateWide, CrateHigh - 2, 3), 0.6f);
        c.NearBlock(Pine.Lit(-0.1f), new(0, -2, 0), new(CrateWide, 4, CrateDeep), 0.8f);
        Straw(c, 3.6f, CrateWide - 14, CrateDeep - 14, -4, 46);
    });

    /// <summary>What Dorric has sent himself, beside the water.</summary>
    public static void Comforts(Clay c)
    {
        // The order is that of CrateView.ComfortsAt, whose rectangles are fixed pixels: whatever
        // is moved here needs its rectangle moved too. At -7 they sit in the straw, not on the
        // boards.
        foreach (var (thing, x, z, turn, roll, size) in new[] { (Finds.BiscuitJar, -30f, -8f, 10f, 0f, 1.3f), (Finds.Goggles, 26, 6, -10, 0, 1.2f), (Finds.Teddy, 36, -16, -20, 0, 1.5f), (Finds.Sock, -14, 15, 20, 78, 1) })
            using (c.At(x, -7, z, turn, 0, roll, size))
                c.Put(thing);
    }

    /// <summary>Whatever arrives up here lies in it.</summary>
    public static void Straw(Clay c, float high, float wide, float deep, float y, int stalks)
    {
        c.Ball(Hay.Lit(-0.2f), new(0, y, 0), new Vector3(wide / 2, high, deep / 2));
        // Each stalk goes 2.4 radians further round, and the root makes the distance grow so that
        // they lie evenly instead of crowding in the middle. The last lies at 0.44 of width and
        // depth, just inside the heap's edge at 0.5. With no stalks the loop is skipped, and
        // nothing is divided by zero.
        for (var i = 0; i < stalks; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var (x, z) = (sin * wide * 0.44f * MathF.Sqrt((i + 1f) / stalks), cos * deep * 0.44f * MathF.Sqrt((i + 1f) / stalks));
            // A second, unrelated angle lays each stalk in its own direction.
            var (side, way) = MathF.SinCos(i * 1.7f);
            c.Rod(Hay.Lit(i % 4 * 0.06f - 0.06f), 0.5f, 0.4f, 0, new(x - side * 6, y - high * 0.6f - i % 3, z - way * 4), new(x + side * 6, y - high - i % 5 * 0.6f, z + way * 4));
        }
    }

    /// <summary>Its front: three boards, a strip of brass with four clocks, and for whom it is.</summary>
    /// <param name="hands">Null as long as others are painted over them.</param>
    public static Sculpture CrateFront(int? hands) => new(c =>
    {
        for (var i = 0; i < 3; i++)
            c.NearBlock(Pine.Lit(i % 2 * 0.05f + 0.02f), new(0, -13.4f - i * 23.6f, 0), new(CrateWide, 23, 3), 0.8f);
        c.Block(Tin, new(0, -42, 1.4f), new(CrateWide - 6, 39, 2), 1.4f);
        for (var i = 0; i < 4; i++)
        {
            // The place from the left is also the sign, so the order moon, sun, cloud, star
            // follows from the loop, and HoursBoard.Hours relies on it.
            var x = ClockX(i);
            Sky(c, i, new(x, -55, 2.6f), 9);
            Clock(c, new(x, ClockY, 2.8f), ClockRadius, hands);
        }
        c.Raise(Dark, "FOR D.", new(-22, -6.4f, 1.6f), 10, 0.5f);
        c.Sign(Dark, "light-bulb", new(28, -10, 1.8f), 11, 0.5f);
        foreach (var x in new[] { -47f, 47 })
            foreach (var y in new[] { -59f, -25 })
                c.Ball(Steel, new(x, y, 2.6f), 1);
    });

    public const float ClockY = -37.6f, ClockRadius = 10.8f;

    /// <summary>
    /// Places are -35.1, -11.7, 11.7 and 35.1, even about the middle. Faces 21.6 wide leave 1.8
    /// between them, so a larger ClockRadius needs wider steps.
    /// </summary>
    public static float ClockX(int clock) => clock * 23.4f - 35.1f;

    /// <summary>Somebody has filled its door with cough drops, and then it froze.</summary>
    public static Sculpture FirstAid(bool isOpen) => new(c =>
    {
        c.Block(Enamel.Lit(-0.08f), new(0, -32, 0), new(78, 64, 22), 4);
        // Cut away instead of added: it reaches from z = 3.8 out past the front at 11, which
        // leaves a hollow open towards the viewer.
        c.Block(Enamel.Lit(-0.3f), new(0, -32, 14.8f), new(70, 56, 22), 3, cut: true);
        // Open, the box has a shelf and its door standing out at the left; drops, cross, snow and
        // ice belong to the closed one and are left out by the return.
        if (isOpen)
        {
            c.Block(Enamel.Lit(-0.2f), new(0, -31, 2), new(70, 2, 16), 0.5f);
            c.Block(Enamel, new(-45, -32, 30), new(4, 62, 40), 2);
            return;
        }
        c.Block(Enamel, new(0, -32, 11), new(78, 64, 5), 3);
        c.Block(Steel.Lit(-0.3f), new(-10, -32, 13), new(49, 42, 2), 1);
        // Seven rows of ten, centred on the steel plate at -10. The colours go 0, 2, 4, 1, 3 and
        // then again, twice in a row of ten, so each column keeps one colour; CoughDrops.Colours
        // needs at least five.
        for (var i = 0; i < 70; i++)
            c.Ball(Glaze(CoughDrops.Colours[i * 7 % 5]), new(i % 10 * 4.5f - 30.2f, -48 + i / 10 * 5.4f, 14.4f), new Vector3(2.1f, 2.3f, 1.4f));
        using (c.At(27, -32, 13.4f, nod: 90))
            c.Turned(Help, "M0 0.8L10.6 0.8L10.6 -0.8L0 -0.8Z", 0.3f);
        CrossOn(c, new(27, -32, 14.4f), 15);
        c.Ball(Snow, new(0, -65, 2), new Vector3(38, 4, 10));
        // Nine icicles, nine lengths: i * 5 % 9 gives each of 0 to 8 once, so they are 9 to 17
        // long.
        for (var i = 0; i < 9; i++)
            c.Rod(Ice, 1.7f, 0.2f, 0, new(i * 8.6f - 34, -2, 10), new(i * 8.6f - 34, 7 + i * 5 % 9, 10));
    });

    public static void CrossOn(Clay c, Vector3 at, float size)
    {
        // Two equal bars, so that a quarter turn brings the cross back onto itself; the opening of
        // the first-aid box makes use of that.
        c.Block(Cross, at, new(size, size * 0.34f, 1.4f), 0.4f);
        c.Block(Cross, at, new(size * 0.34f, size, 1.4f), 0.4f);
    }

    /// <summary>An iron post, a lantern of brass, and a hook for whatever must not blow away.</summary>
    public static Sculpture Mast { get; } = new(c =>
    {
        c.Turned(Iron, "M0 0L17 0L17 -7L8 -12L5.4 -20L4.6 -352L0 -352Z", 1.4f);
        c.Bend(Iron, 3, 2, 0, new(0, -346, 0), new(4, -366, 0), new(-20, -376, 0), new(-38, -366, 0));
        // Hung under the end of the hook: the lantern is 47 high, so its top is at -365, where the
        // bent iron ends at -366.
        using (c.At(-38, -318, 0))
        {
            c.Turned(Brass, "M0 0L17 0L15 -5L0 -5Z", 1);
            c.Turned(Lamplight, "M0 -4L11 -4L14 -32L0 -32Z", 1);
            // The bars lean outwards with the glass, from 13 to 16, and stay 2 outside it all the
            // way up.
            for (var i = 0; i < 6; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
                c.Rod(Brass, 1, 1, 0, new(sin * 13, -4, cos * 13), new(sin * 16, -32, cos * 16));
            }
            c.Turned(Brass, "M0 -31L20 -31L9 -42L3 -46L0 -47Z", 1);
        }
    });

    /// <summary>The wheel of the cable car, in two frames of wood, and the hut of its motor.</summary>
    public static Sculpture Wheel(float radius, float high) => new(c =>
    {
        // The given height is that of the axle above the ground. The radius must be more than 9,
        // or nothing is left for the wooden ring inside the copper one.
        using (c.At(0, -high, 0))
        {
            c.Ring(Copper, default, radius, 6);
            c.Ring(Walnut, default, radius - 9, 4.6f);
            // The added 0.2 turns the spokes a little, so that none stands exactly upright.
            for (var i = 0; i < 8; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8 + 0.2f);
                c.Rod(Walnut, 4, 3.4f, 0, default, new(sin * (radius - 8), cos * (radius - 8), 0));
            }
            c.Rod(Brass, 12, 12, 0, new(0, 0, -14), new(0, 0, 14));
        }
        // Two frames, before and behind the wheel, with legs spreading from 6 at the axle to 104
        // on the ground. At 6 thick they reach in to z = 12 and so meet the axle, which ends at
        // 14.
        foreach (var z in new[] { -18f, 18 })
            foreach (var side in AnimalParts.Sides)
                c.Rod(Iron, 6, 7, 0, new(side * 6, -high, z), new(side * 104, 0, z));
    });

    /// <summary>The way into the house. Its window is warm from both sides.</summary>
    public static Sculpture HouseDoor { get; } = new(c =>
    {
        c.Block(Copper.Lit(-0.1f), new(0, -104, -14), new(118, 208, 40), 4);
        c.Block(Dark, new(0, -100, 2), new(98, 200, 10), 2);
        c.Block(Glaze(new(52, 104, 84)), new(0, -98, 5), new(90, 194, 8), 2);
        foreach (var y in new[] { -56f, -24 })
            c.Block(Glaze(new(66, 124, 100)), new(0, y, 9), new(66, 22, 3), 2);
        // The pane has a radius of 25; the brass ring of 26 around the same middle covers its
        // edge, and the two bars cross there. Move the four together.
        using (c.At(0, -146, 9, 0, 90))
            c.Turned(Lamplight with { Glow = 0.5f }, "M0 -2L25 -2L25 2L0 2Z", 0.5f);
        c.Ring(Brass, new(0, -146, 10), 26, 3.4f);
        c.Rod(Brass, 1.6f, 1.6f, 0, new(0, -170, 11), new(0, -122, 11));
        c.Rod(Brass, 1.6f, 1.6f, 0, new(-24, -146, 11), new(24, -146, 11));
        c.Ball(Brass, new(36, -90, 13), 4.6f);
        c.Raise(Brass, "48", new(-4, -82, 10), 24, 2);
    });
}
