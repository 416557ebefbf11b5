/*
 * Paints the landing stage at dusk: sky, gorge, jetty and lantern on one background, and apart
 * from it the pictures of things that come and go, such as the net, the motor's pieces and the
 * boats. Furnish sets the lights and registers the layers; the static properties fetch them by
 * name from one shared View. Cliffs and boards are modelled in one space and seen from one eye,
 * while smaller props are put straight at picture coordinates. The background also serves,
 * blurred, behind the close-ups of the locker and the motor.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Dusk in the gorge: a tall V of cliffs, a strip of gold on the water, and a green lamp on a white post.</summary>
internal sealed class LandingRoom : OpenAir
{
    private static readonly SKColor Cliff = new(112, 84, 148), White = new(232, 236, 240);

    /// <summary>
    /// Has to stand above the paintings: static initialisers run in textual order, so a View placed
    /// lower would still be null when Background and Part are called on it.
    /// </summary>
    private static readonly LandingRoom View = new();
    public static Painting Ground { get; } = View.Background("landing");
    /// <summary>
    /// The name given to Part has its twin in an Apart call in Furnish; rename both together.
    /// </summary>
    public static Painting LockerOpen { get; } = View.Part("locker-open");
    public static Painting NetOnTheLocker { get; } = View.Part("net-on-the-locker");
    public static Painting MotorOnItsStand { get; } = View.Part("motor-on-its-stand");
    public static Painting PropellerOnTheMotor { get; } = View.Part("propeller-on-the-motor");
    public static Painting HoodOnTheMotor { get; } = View.Part("hood-on-the-motor");
    public static Painting KnifeOnTheTable { get; } = View.Part("knife-on-the-table");
    public static Painting HeronOnAPost { get; } = View.Part("heron");
    public static Painting BoatAtTheJetty { get; } = View.Part("boat-at-the-jetty");
    public static Painting BoatLeaves { get; } = View.Part("boat-leaves");

    protected override Finish Finish { get; } = new(new SKColor(38, 18, 86), Contrast: 0.2f, Bloom: 0.55f, Corners: 0.5f);

    /// <summary>
    /// The OnBack calls go from far to near, sky first and foreground last. The lamps repeat the
    /// places of painted lights: 980 is the column of the glow in Gorge, and (1546, 330) is the
    /// centre of the green glow in Lantern. Move each pair together.
    /// </summary>
    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(150, 140, 186), new(146, 138, 178));
        s.Lamp(980, 420, 600, new(255, 204, 140), 0.45f, reach: 800, size: 90);
        s.Lamp(1546, 330, 320, new(110, 240, 160), 0.5f, reach: 380, size: 40);
        s.OnBack(Sky);
        s.OnBack(Gorge);
        s.OnBack(Jetty);
        s.Apart("heron", p => p.Put(Heron, Water, 1736, 262, 850));
        s.OnBack(p => p.PutAt(Locker.Shut, 482, 842, 4.2f));
        // Same foot and scale as the shut locker on the background, so that the open locker and
        // the net fall in register with it.
        s.Apart("locker-open", p => p.PutAt(Locker.Open, 482, 842, 4.2f, Footing.Free));
        s.Apart("net-on-the-locker", p => p.PutAt(Locker.NetOnIt, 482, 842, 4.2f, Footing.Free));
        s.OnBack(p => p.PutAt(Table, 745, 858, 4.1f));
        s.Apart("knife-on-the-table", p => p.Put(new Prop(DesertThings.BreadKnife) { Turn = -34 }, 786, 730, 24, Footing.Free));
        s.OnBack(p => p.PutAt(RiverBoat.Trestle, 1082, 858, 4.2f));
        // The motor's origin sits 14 units above the trestle's foot: 858 - 14 * 4.2 = 799.2. The
        // hood uses the same point, and the close-up in OutboardMotor lifts both by the same 14.
        s.Apart("motor-on-its-stand", p => p.PutAt(RiverBoat.Motor, 1082, 858 - 14 * 4.2f, 4.2f, Footing.Free));
        s.Apart("propeller-on-the-motor", p => p.PutAt(DesertThings.Propeller, 1082, 834, 3.8f, Footing.Free));
        s.Apart("hood-on-the-motor", p => p.PutAt(RiverBoat.Hood, 1082, 858 - 14 * 4.2f, 4.2f, Footing.Free));
        s.Apart("boat-at-the-jetty", p =>
        {
            // The shade belongs to the boat's picture and not to the background, so it comes and
            // goes with the boat.
            BelowBoat(p);
            p.Put(RiverBoat.Bare, Water, 1330, 150, 1000);
            p.Strand("M1150 880C1140 930 1106 916 1084 942", new(226, 190, 140), 6);
        });
        s.Apart("boat-leaves", p =>
        {
            BelowBoat(p);
            p.PutAt(RiverBoat.UnderWay, 1314, 994, 3.9f, Footing.Free);
        });
        s.OnBack(Lantern);
        s.OnBack(InFront);
    }

    private static readonly Carrier Water = new(new SKRect(1100, 780, 1920, 1080)) { IsWater = true };

    private static void BelowBoat(Painter p)
    {
        using var below = Paths.Oval(new SKRect(1090, 976, 1580, 1044));
        p.SoftFill(below, new SKColor(12, 30, 48).Fade(0.6f), 12);
    }

    internal static void Sky(Painter p)
    {
        var sky = new SKRect(0, 0, 1920, 560);
        p.Blend(sky, new(60, 58, 116), new(120, 100, 152), new(214, 160, 142), new(240, 202, 146));
        p.Stars(new SKRect(600, 0, 1300, 200), 24, p.Dice(sky));
        Lit(p, sky, 0.95f);
    }

    internal static void Gorge(Painter p)
    {
        p.FeltSea(new SKRect(-20, 536, 1940, 1090), new(230, 160, 146), new(34, 58, 96), 11);
        p.Later(q =>
        {
            q.Glow(980, 538, 200, new(255, 196, 120), 0.45f);
            Shimmer(q, new(980, 552), 1080, new(255, 214, 140), 30);
        });
        p.PutAt(Walls.SeenFrom(Eye, 0), Middle, Deck, Unit, Footing.Free);
    }

    /// <summary>A light on the water: broken, and wider towards the viewer.</summary>
    internal static void Shimmer(Painter p, SKPoint from, float foot, SKColor colour, float wide)
    {
        var dice = p.Dice(new SKRect(from.X, from.Y, from.X + 9, foot));
        for (var i = 0; i < 26; i++)
        {
            var near = i / 25f;
            // Squaring near crowds the gleams at the horizon: between 552 and 1080, near 0.2 gives
            // y 573 and near 1 gives 1080. The half width grows from at most 0.3 to at most 2.5
            // times wide, so 9 becomes 75 for a wide of 30.
            var (y, half) = (from.Y + near * near * (foot - from.Y), wide * (0.3f + near * 2.2f) * dice.Between(0.4f, 1));
            var x = from.X + dice.Between(-1, 1) * near * wide * 1.4f;
            using var gleam = Paths.Oval(new SKRect(x - half, y - 1.5f - near * 4, x + half, y + 1.5f + near * 4));
            p.SoftFill(gleam, colour.Fade(0.62f - near * 0.4f), 1 + near * 2);
        }
    }

    // The gorge and the jetty are one stage. Its places are centimetres from the middle of the jetty's front edge.
    private const float Middle = 985, Deck = 874, Unit = 4;

    /// <summary>
    /// Up is negative y. The eye is 83.5 units above the deck, and 83.5 * 4 = 334 above Deck is y
    /// 540, next to the sea's upper edge at 536 and the glow at 538. If the eye is raised, those
    /// must follow, or cliffs and water no longer share a horizon.
    /// </summary>
    private static readonly Vector3 Eye = new(0, -83.5f, 300);

    private static Sculpture Walls { get; } = new(c =>
    {
        (float Z, float Inner, float High)[] towers = [(-175, 232, 320), (-262, 206, 352), (-380, 188, 392), (-540, 170, 430),
            (-760, 156, 470), (-1060, 146, 490), (-1500, 140, 500)];
        foreach (var (i, (z, inner, high)) in towers.Index())
            foreach (var side in new[] { -1, 1 })
            {
                // Each farther pair is wider and takes more of the warm haze, from 0 at the first
                // to 0.78 at the seventh, which sets it back.
                var (wide, colour) = (150 + i * 34f, Cliff.Mix(new(232, 156, 140), i * 0.13f).Lit(-0.1f + i * 0.02f));
                // The centre lies 0.46 of a width beyond inner: 232 + 150 * 0.46 = 301 from the
                // middle for the nearest pair. The right side is 28 higher than the left.
                c.Tower(colour, new(side * (inner + wide * 0.46f), 24, z),
                    new(wide + (i == 0 ? 60 : 0), high + side * 14, wide * 0.7f), i * 2 + side + 5, 0.72f);
            }
        foreach (var side in new[] { -1, 1 })
            c.Rubble(Cliff.Lit(-0.12f), new(side * 224, 22, -118), 46, 14);
    });

    private static Sculpture Boards { get; } = new(c =>
    {
        var wood = Material.Oak.Of(new(166, 138, 146));
        // The remainders give a fixed, uneven pattern without dice: i * 7 % 5 runs 0, 2, 4, 1, 3
        // and shifts the tone from -0.1 to 0.1, and the others jog height and depth. Boards of 11
        // at a spacing of 11.5 leave a narrow gap.
        for (var i = 0; i < 32; i++)
            c.Block(wood.Lit(i * 7 % 5 * 0.05f - 0.1f), new(-178.5f + i * 11.5f, 1.2f + i * 5 % 3 * 0.3f, -34 + i * 3 % 4 * 0.8f),
                new(11, 2.4f, 68), 0.6f);
        foreach (var x in new[] { -172f, -96, -20, 60, 136, 178 })
            foreach (var z in new[] { -62f, -5 })
                c.Rod(wood.Lit(-0.34f), 3.6f, 3.4f, 0, new(x, 3, z), new(x, 48, z));
        c.Block(wood.Lit(-0.3f), new(0, 5, -3), new(366, 5, 4), 0.8f);
        // Steps up to the camp, cut into the rock.
        for (var i = 0; i < 14; i++)
            c.Block(new(new SKColor(170, 138, 172).Lit(i % 3 * 0.05f - 0.04f), Grain.Stone, 1.2f),
                new(-221 - i * 8.3f, -i * 12 + 3, -78 - i * 14),
                new(38, 13, 17), 2);
        Material rock = new(Cliff.Lit(-0.1f), Grain.Stone, 1.2f);
        c.Block(rock, new(-222, 24, -78), new(56, 32, 26), 4);
        c.Block(rock.Lit(0.1f), new(-352, -158, -282), new(110, 18, 34), 4);
        foreach (var side in new[] { -1, 1 })
        {
            // One post to every third step: 3 * 8.3 is about 25, 3 * 12 is 36 and 3 * 14 is 42. If
            // the pitch of the steps changes, posts and rope must change with it.
            for (var i = 0; i < 5; i++)
                c.Rod(wood.Lit(-0.1f), 1.7f, 1.5f, 0, new(-221 - i * 25 + side * 20, -i * 36, -76 - i * 42),
                    new(-221 - i * 25 + side * 20, -i * 36 - 25, -76 - i * 42));
            c.Rod(MachineParts.Straw, 0.9f, 0.9f, 0,
                [.. Enumerable.Range(0, 5).Select(i => new Vector3(-221 - i * 25 + side * 20, -i * 36 - 23, -76 - i * 42))]);
        }
        // The foot of the slip.
        foreach (var side in new[] { -9f, 9 })
            c.Rod(wood.Lit(-0.12f), 2.4f, 2.4f, 0, new(-88 + side, 0, -70), new(-205 + side, -178, -240));
        for (var i = 0; i < 12; i++)
        {
            // The half keeps the rungs off both ends: the first sits at 0.04 of the way and the
            // last at 0.96. They lie 3 above the line of the rails and reach 10 to each side, just
            // past the rails at 9.
            var at = Vector3.Lerp(new(-88, -3, -70), new(-205, -181, -240), (i + 0.5f) / 12);
            c.Rod(Material.Steel, 2.2f, 2.2f, 0, at - Vector3.UnitX * 10, at + Vector3.UnitX * 10);
        }
    });

    private static void Jetty(Painter p)
    {
        using (var below = Paths.Oval(new SKRect(220, 900, 1760, 990)))
            p.SoftFill(below, new SKColor(12, 24, 48).Fade(0.55f), 18);
        p.PutAt(Boards.SeenFrom(Eye, 0), Middle, Deck, Unit, Footing.Free);
    }

    /// <summary>What lies about in front: a bollard with a rope, and a lobster pot that nobody needs on a river.</summary>
    private static void InFront(Painter p)
    {
        using (var shore = Paths.Parse("M-10 1000C140 960 330 970 470 1020C560 1050 620 1070 660 1100L-10 1100Z"))
            p.Form(shore, new(Cliff.Lit(-0.5f), Grain.Stone), 5, 10);
        p.Put(Machines.Bollard, 300, 1050, 150);
        p.Put(Furniture.LidBarrel.Body, 460, 1074, 200);
    }

    private static Sculpture Table { get; } = new Sculpture(c =>
    {
        foreach (var x in new[] { -23f, 23 })
            foreach (var z in new[] { -9f, 9 })
                c.Rod(Material.Oak, 1.7f, 1.4f, 0, new(x, -26, z), new(x * 1.08f, 0, z * 1.1f));
        // Three planks of 7.7 at a spacing of 8. Their upper face is at -27 - 1.2 = -28.2, the
        // height at which the loaf is set.
        for (var i = 0; i < 3; i++)
            c.Block(Material.Oak.Lit(0.16f - i * 0.04f), new(0, -27, -8 + i * 8), new(56, 2.4f, 7.7f), 0.6f);
        using (c.At(-3, -28.2f, 0, -14, scale: 0.8f))
            c.Put(Finds.Loaf);
    }).Seen(0, 8);

    internal static void Lantern(Painter p)
    {
        p.PutAt(LampPost, 1546, 828, 4.3f);
        p.Later(q =>
        {
            q.Glow(1546, 330, 300, new(40, 220, 120), 0.6f);
            q.Glow(1546, 330, 34, new(200, 255, 210), 0.8f);
        });
    }

    /// <summary>A white post with a green lamp: the clinic's.</summary>
    internal static Sculpture LampPost { get; } = new Sculpture(c =>
    {
        var white = Makings.Glaze(White);
        c.Turned(white, "M0 0L7 0L6.4 -3L3.4 -5L2.4 -9L2.2 -104L4 -106L4 -108L0 -108Z", 0.5f);
        foreach (var y in new[] { -38f, -70 })
            c.Hoop(white.Lit(-0.1f), y, 2.5f, 0.7f);
        c.Turned(new(new(70, 214, 132), Grain.None) { Glow = 0.7f }, "M0 -108L5.6 -108L7.8 -122L0 -122Z", 0.5f);
        // The bars stand just outside the glass: 4.2 on both axes is 5.9 from the middle, against
        // a radius of 5.6 at the bottom, and 5.9 on both is 8.3 against 7.8 at the top.
        foreach (var (x, z) in new[] { (-1, 1), (1, 1), (-1, -1), (1, -1) })
            c.Rod(white, 0.6f, 0.6f, 0, new(x * 4.2f, -108, z * 4.2f), new(x * 5.9f, -122, z * 5.9f));
        c.Turned(white, "M0 -122L10.6 -121L9.4 -123.4L1.6 -131L0 -131Z", 0.4f);
        c.Ball(white, new(0, -132, 0), 1.7f);
    }).Seen(0, 2);

    /// <summary>He is fishing.</summary>
    private static Sculpture Heron { get; } = new Sculpture(c =>
    {
        Material grey = new(new(166, 180, 208), Grain.Cloth, 1, 0.8f), dark = grey.Of(new(96, 110, 150)),
            horn = Makings.Glaze(new(232, 166, 72));
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(horn, 0.9f, 0.9f, 0, new(side * 4, -46, 0), new(side * 4 + 1, -22, -2), new(side * 4, -1, 0));
            for (var toe = -1; toe <= 1; toe++)
                c.Rod(horn, 0.7f, 0.5f, 0.4f, new(side * 4, -1, 0), new(side * 4 - 6, -0.6f, toe * 4));
        }
        c.Ball(grey, new(4, -56, 0), new Vector3(19, 13, 11));
        c.Bend(grey, 6, 3, 4, new(-8, -60, 0), new(-18, -72, 0), new(-10, -86, 0), new(-14, -100, 0));
        // Side mirrors the wing across z and also flips the feathers' facing, so that both wings
        // look outwards.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 4; i++)
                c.Feather(i % 2 == 0 ? dark : grey, new(-4 + i * 4, -60 + i * 2, side * 10),
                    new(22 + i * 2, -50 + i * 3, side * 6),
                    new(0, 0, side), 5);
        c.Ball(grey.Lit(0.2f), new(-16, -102, 0), new Vector3(7, 5, 4.6f));
        c.Rod(horn, 2, 0.4f, 0, new(-20, -101, 0), new(-43, -97, 0));
        c.Bend(dark, 1.2f, 0.4f, 0, new(-15, -106, 0), new(-6, -107, 0), new(4, -101, 0));
        foreach (var side in new[] { -1, 1 })
            c.Ball(Makings.Dark, new(-18, -103.4f, side * 4), 1.1f);
    });
}
