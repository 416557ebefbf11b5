/*
 * Sculpts one wide valley and paints it twice, at dawn and by day. Build lays down land, hills,
 * woods and mist, then stands houses, people and machines on the meadow; Air adds the glow of the
 * lamps last. Things are placed by the pixel where they should appear, which Lens turns into a
 * spot on the ground, directly for Stand and through On for the landscape. The flag isDay changes
 * only finish, light and the glow on the ground, so both pictures match in shape.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>What lies under the mist: a bay, a lighthouse, a road home, and everybody beside a lamp of their own.</summary>
/// <param name="isDay">The sun is up, as whoever comes down on a parachute sees it.</param>
internal sealed class AnsweringValley(bool isDay) : WideSet(Centimetre, Above, Far)
{
    private const float Centimetre = 2, Above = 13, Far = 1200, Meadow = 130;

    /// <summary>The far rim of the meadow. Behind it stand hills.</summary>
    private const float Rim = 432;

    /// <summary>
    /// Takes the same measures as the base class. If the two differed, things would no longer
    /// appear at the pixels they are given.
    /// </summary>
    private static readonly StageLens Lens = new(Centimetre, Above, Far, Meadow);

    private static readonly Material Grass = new(new(86, 128, 104), Grain.Cloth, 1, 0.9f) { IsMatt = true }, Needles = new(new(62, 112, 92), Grain.Cloth, 1, 0.6f) { IsMatt = true },
        Sand = new(new(222, 192, 142), Grain.Cloth, 1, 0.6f) { IsMatt = true }, Bay = new(new(70, 124, 176), Grain.Cloth, 1, 0.5f, 0.5f), Slate = new(new(84, 92, 134), Grain.Leather),
        Tiles = new(new(186, 84, 66), Grain.Leather), Timber = Material.Oak, Stone = new(new(196, 188, 196), Grain.Plaster, 1, 0.7f);

    /// <summary>Where somebody is at home in the lighthouse.</summary>
    public static SKPoint Window { get; } = new(1188, 578);

    public static Painting AtDawn { get; } = new AnsweringValley(isDay: false).Background("valley-that-answers");
    public static Painting ByDay { get; } = new AnsweringValley(isDay: true).Background("valley-in-the-morning");

    protected override Finish Finish { get; } = isDay ? new(new SKColor(60, 40, 110), Contrast: 0.16f, Bloom: 0.5f, Corners: 0.3f) : new(new SKColor(40, 30, 100), Contrast: 0.18f, Bloom: 0.6f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        // Day returns early, so it gets one lamp and the parachute's sky, and neither the two
        // lamps nor the misty sky of dawn.
        if (isDay)
        {
            s.Ambient = (new(142, 142, 190), new(104, 94, 146));
            s.Lamp(1500, -500, 1400, new(255, 206, 160), 0.6f, reach: 9000, size: 300);
            s.OnBack(ParachuteSky.Sky);
            return;
        }
        s.Ambient = (new(92, 94, 160), new(78, 72, 138));
        s.Lamp(300, -700, 2600, new(255, 206, 190), 0.5f, reach: 9000, size: 400);
        s.Lamp(900, -900, -900, new(255, 150, 130), 0.5f, reach: 9000, size: 400);
        s.OnBack(CoveUnderMist.Sky);
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Shape(Land);
        set.Shape(Hills);
        set.Shape(Woods);
        set.Shape(Mist);
        Stand(set, Machines.LighthouseAsleep, 1186, 730, 1.5f);
        Stand(set, House(new(new(156, 190, 214), Grain.Plaster), Slate, Cast.Mum.Light, Puppets.Mum.In(Puppets.Mum.Own with { Look = 10, Face = Feeling.Glad }), Finds.Teapot), 748, 688, 0.92f, 14);
        Stand(set, House(new(new(232, 204, 150), Grain.Plaster), Tiles, Cast.Aldous.Light, Puppets.Grandfather.Standing, Finds.MantelClock), 948, 556, 0.96f, 6);
        Stand(set, Machines.TurquoiseCar, 820, 796, 0.62f, -24);
        Stand(set, Puppets.Driver.Standing, 904, 790, Person, 6);
        // The glowing ball is measured from the fist of the finished pose, so it follows when the
        // hand is moved.
        Stand(set, Puppets.Quorl.In(Pose.Standing with { RightHand = new(34, -136, 12), Grip = 0.8f, Look = 8 }, (c, pose) => c.Ball(Shine(new(255, 84, 62)), pose.Fist(1) + new Vector3(0, -8, 6), 7)), 1070, 600, Person);
        Stand(set, Museum, 1340, 502, 0.9f, -8);
        Stand(set, Puppets.Watchman.Standing, 1322, 536, Person);
        Stand(set, Puppets.MissQuill.Standing, 1476, 572, Person);
        Stand(set, Desk, 1536, 580, Person);
        Stand(set, Puppets.RemovalMan.Standing, 1590, 686, Person);
        Stand(set, Piano, 1688, 690, Person);
        Stand(set, Puppets.Ilo.Standing, 1786, 812, Person);
        Stand(set, Giraffe.Standing, 1716, 528, 0.46f, -10);
        Stand(set, Critter.Otter.Sitting, 1790, 540, 0.9f);
        Stand(set, Bulbs, 1750, 550, 0.8f);
        Stand(set, Machines.Silence, 1410, 818, 0.98f);
        Stand(set, LastTruck.GoesHome, 592, 512, 0.36f);
        Stand(set, Puppets.Oriska.Standing, 1012, 806, Person, -6);
    }

    /// <summary>How large people are beside their houses.</summary>
    private const float Person = 0.56f;

    /// <summary>
    /// Lens.Stand wants the turn before the scale; here the scale comes first, because many things
    /// don't turn.
    /// </summary>
    private static void Stand(Set set, Sculpture thing, float x, float y, float scale, float turn = 0) => Lens.Stand(set, thing, x, y, turn, scale);

    private static Material Shine(SKColor light) => new(light, Grain.None) { Glow = 0.9f };

    /// <summary>A place on the meadow, by its pixel.</summary>
    private static Vector3 On(float x, float y, float high = 0)
    {
        // The lens gives only x and z. Height comes from Meadow, and since y grows downwards, a
        // positive high lifts the point and a negative one sinks it.
        var (px, pz) = Lens.On(x, y);
        return new(px, Meadow - high, pz);
    }

    private static void Land(Clay c)
    {
        // The near edge lies at row 1200, below a picture 1080 high, so nobody sees where the
        // meadow ends. The block is 80 thick and centred 40 under Meadow, which puts its top
        // exactly at ground level.
        var (near, far) = (On(960, 1200), On(960, Rim));
        c.Block(Grass, new(0, Meadow + 40, (near.Z + far.Z) / 2), new(4000, 80, near.Z - far.Z), 6);
        // Called twice over the same five pools. Sand is 16 wider but only 5 thick, water is 13
        // thick, so water stands out in the middle and sand stays as a shore. Join is 0 for the
        // first pool and 6 for the rest, which lets them run together into one bay.
        void Water(Material m, float more, float thick)
        {
            foreach (var (i, (x, y, wide, deep)) in new[] { (1196f, 738f, 108f, 60f), (1290, 800, 140, 80), (1440, 820, 130, 70), (1330, 920, 190, 110), (1250, 1060, 260, 130) }.Index())
                c.Ball(m, On(x, y), new Vector3(wide + more, thick, deep + more), join: i == 0 ? 0 : 6);
        }
        Water(Sand, 16, 5);
        Water(Bay, 0, 13);
        // One road comes down from the mountain and passes every door; the other ends at the last lamp.
        Road(c, (300, 476), (470, 506), (620, 520), (770, 540), (840, 600), (870, 690), (900, 760), (880, 850), (840, 960));
        // Begins at a point of the first road, so the two meet without a gap.
        Road(c, (840, 600), (1000, 630), (1140, 590), (1250, 560), (1400, 600), (1560, 640), (1600, 730), (1700, 780), (1840, 850), (1960, 900));
    }

    /// <summary>
    /// The road is a round strand of radius 15 whose middle lies 12.6 under the meadow, so only the
    /// top 2.4 show, as a flat track.
    /// </summary>
    private static void Road(Clay c, params (float X, float Y)[] way) => c.Bend(Sand.Lit(-0.04f), 15, 15, 0, [.. way.Select(at => On(at.X, at.Y, -12.6f))]);

    /// <summary>What hasn't melted yet: it leans against the cliff, and lies around all of them.</summary>
    private static void Mist(Clay c)
    {
        Material wool = new(new(206, 202, 226), Grain.Cloth, 1, 0.9f) { IsMatt = true };
        // A negative x occurs only for the first puff of a row, with i at 0. It gets join 0, and
        // the others melt into their row with 12.
        void Puff(float x, float y, float size, Dice dice) => c.Ball(wool.Lit(dice.Between(-0.04f, 0.06f)), On(x + dice.Between(-16, 16), y + dice.Between(-10, 10)),
            new Vector3(size * dice.Between(0.9f, 1.2f), size * dice.Between(0.66f, 1), size * 0.8f), join: x < 0 ? 0 : 12);
        // Odd rows move by 46, half a step, to cover the gaps of the row before. Each row is
        // lowest at i = 14 and rises by 4 pixels a puff to either side: row 0 stands at 906 there
        // and at 850 for i = 0.
        for (var row = 0; row < 5; row++)
            for (var i = 0; i < 23; i++)
                Puff(i * 92 - 60 + row % 2 * 46, 906 + row * 66 + MathF.Abs(i - 14) * -4, 36 + row * 4, new(new SKRect(row, i, 5, 1)));
        // Rows of 3, 5 and 7 puffs make a heap at the left edge that widens downwards.
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 3 + row * 2; i++)
                Puff(i * 74 - 60 + row % 2 * 37, 790 + row * 44, 36, new(new SKRect(row, i, 6, 1)));
    }

    private static void Hills(Clay c)
    {
        // The far row sits 2 pixels beyond the rim and hides the meadow's end. The nearer one is
        // 70 to the right and 0.6 as high, so the far hills look out between and above it.
        foreach (var (row, y) in new[] { Rim - 2, Rim + 16 }.Index())
            for (var i = 0; i < 14; i++)
            {
                // Row and index seed the dice, and the third number sets the groups apart: 3 here,
                // 4 for firs, 5 and 6 for mist. A new group needs a number of its own.
                var dice = new Dice(new SKRect(row, i, 3, 1));
                var at = On(i * 160 - 80 + row * 70, y);
                c.Ball(Grass.Lit(dice.Between(-0.12f, 0.02f)), at, new Vector3(dice.Between(90, 130), dice.Between(20, 44) * (row == 0 ? 1 : 0.6f), 60), join: i == 0 ? 0 : 14);
            }
    }

    private static void Woods(Clay c)
    {
        foreach (var (wood, (x, y, count)) in new[] { (700f, 462f, 6), (1090, 452, 5), (1420, 458, 6), (1600, 466, 5), (1880, 480, 5), (480, 452, 5), (250, 480, 7), (1716, 800, 3), (1880, 812, 5), (1620, 520, 3), (1230, 470, 3), (190, 610, 5), (400, 690, 4), (90, 730, 4) }.Index())
            for (var i = 0; i < count; i++)
            {
                var dice = new Dice(new SKRect(wood, i, 4, 1));
                // Spreads the wood around x at 24 pixels a tree: with 6 trees the offsets run from
                // -72 to 48, before the dice move each by up to 6.
                var foot = On(x + (i - count / 2f) * 24 + dice.Between(-6, 6), y + dice.Between(-10, 10));
                // The foot sinks 2 into the ground. The profile is 23 high, so these scales make
                // firs of about 60 to 101. The frame ends with each turn of the loop, or every fir
                // would stand on the one before.
                using var fir = c.At(foot.X, foot.Y + 2, foot.Z, i * 40, scale: dice.Between(2.6f, 4.4f));
                c.Turned(Needles.Lit(dice.Between(-0.08f, 0.1f)), "M0 0L6.4 0L3.4 -6L5 -6L2.6 -11.4L3.8 -11.4L1.6 -16.4L2.4 -16.4L0 -23Z", 0.4f);
            }
    }

    /// <summary>A house with a large window, and somebody at home. 150 wide.</summary>
    private static Sculpture House(Material wall, Material roof, SKColor light, Sculpture who, Sculpture onSill) => new(c =>
    {
        const float high = 92, deep = 84, sill = -30;
        c.Block(Stone.Lit(-0.3f), new(0, 0, 0), new(156, 10, deep + 8), 2);
        c.Block(wall, new(0, -high / 2, 0), new(148, high, deep), 2);
        // Cuts a niche into the solid wall, from the middle of the house out through its front.
        // The glowing sheet covers its back, and whoever is at home stands before it.
        c.Block(wall, new(-24, sill - 27, 30), new(78, 54, 60), 1, cut: true);
        // The gable starts 1 below the top of the wall, so no slit opens. It rises 47 over 74,
        // about 32 degrees, which is why the roof slabs are rolled by 33.
        c.Cut(wall, $"M-74 {-high + 1}L0 {-high - 46}L74 {-high + 1}Z", deep, 1);
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 40, -high - 25, 0, roll: side * 33))
                c.Block(roof, default, new(104, 7, deep + 20), 2);
        c.Block(Material.Brick, new(38, -high - 50, -14), new(15, 34, 15), 1);
        c.Block(new(light.Lit(0.5f), Grain.None) { Glow = 0.5f }, new(-24, sill - 27, 2), new(80, 58, 2), 0.4f);
        c.Put(new Sculpture(q =>
        {
            // The feet are 32 below the floor, so the wall under the sill swallows the legs and
            // only the upper body shows. The 0.7 multiplies with the scale of the house: at 0.92
            // it makes 0.64, a little over Person.
            using var inside = q.At(-40, 32, 33, scale: 0.7f);
            q.Put(who);
        }));
        // Brings whatever stands on the sill to a height of 17: a thing 34 high gets scale 0.5.
        // Its bounds must have a height.
        c.Put(onSill, 0, sill, 36, scale: 17 / onSill.Bounds.Height);
        foreach (var x in new[] { -64f, -24, 16 })
            c.Block(Makings.White, new(x, sill - 27, deep / 2 + 1), new(x == -24 ? 2.2f : 4, 58, 3), 0.6f);
        foreach (var y in new[] { sill + 1, sill - 55 })
            c.Block(Makings.White, new(-24, y, deep / 2 + 2), new(88, 4.4f, 7), 0.8f);
        c.Cut(roof.Lit(-0.1f), "M36 0L36 -46C36 -58 62 -58 62 -46L62 0Z", deep + 4, 0.6f);
        c.Ball(Makings.Brass, new(57, -24, deep / 2 + 3), 2);
        c.Block(Stone, new(49, -2, deep / 2 + 10), new(36, 7, 18), 1.4f);
        c.Ball(Shine(light.Lit(0.3f)), new(49, -64, deep / 2 + 5), 5);
    });

    private static Sculpture Museum { get; } = new(c =>
    {
        for (var i = 0; i < 3; i++)
            c.Block(Stone.Lit(-0.1f + i * 0.04f), new(0, -3 - i * 6, 0), new(176 - i * 12, 7, 100 - i * 10), 1);
        c.Block(Stone.Lit(-0.16f), new(0, -54, -16), new(120, 76, 50), 1);
        c.Block(new(new(255, 226, 160), Grain.None) { Glow = 0.5f }, new(0, -44, 10), new(26, 50, 3), 1);
        // Six columns from -67.5 to 67.5, even about the middle. They reach from -18 to -86, a
        // little into the top step and into the slab above, so nothing floats.
        for (var i = 0; i < 6; i++)
            using (c.At(i * 27 - 67.5f, -18, 30))
                c.Turned(Stone, "M0 0L7 0L7 -4L5 -6L4.4 -60L7 -64L7 -68L0 -68Z", 0.5f);
        c.Block(Stone, new(0, -91, 2), new(160, 12, 80), 1.4f);
        using (c.At(0, -96, 0))
            c.Turned(Slate.Lit(0.2f), "M0 0L54 0L54 -8C54 -40 30 -56 0 -58Z", 0.8f);
        c.Rod(Makings.Brass, 2, 1, 0, new(0, -152, 0), new(0, -172, 0));
        c.Ball(Shine(new(226, 234, 250)), new(0, -116, 51), new Vector3(17, 17, 5));
        c.Rod(Makings.Dark, 1.6f, 1.6f, 0, new(0, -116, 57), new(0, -129, 57));
        c.Rod(Makings.Dark, 1.8f, 1.8f, 0, new(0, -116, 57), new(6, -122, 57));
    });

    private static Sculpture Desk { get; } = new(c =>
    {
        c.Block(Timber, new(0, -72, 0), new(104, 7, 50), 1.4f);
        foreach (var x in new[] { -42f, 42 })
            c.Block(Timber.Lit(-0.1f), new(x, -35, 0), new(12, 70, 40), 1.4f);
        c.Rod(Makings.Brass, 2.4f, 2.4f, 0, new(16, -76, 0), new(16, -104, 0));
        using (c.At(16, -102, 0))
            c.Turned(Shine(new(120, 226, 110)), "M0 0L20 0L11 -18L0 -18Z", 1);
    });

    /// <summary>It was borrowed, and stands on its trolley, ready to go home.</summary>
    private static Sculpture Piano { get; } = new(c =>
    {
        c.Block(Timber, new(0, -16, 0), new(176, 7, 100), 1.4f);
        foreach (var x in new[] { -66f, 66 })
            foreach (var z in new[] { -34f, 40 })
                c.Ring(Makings.Dark, new(x, -7, z), 6, 3);
        c.Put(GrandPiano.Open, 0, -20, 0);
        c.Put(Furniture.StormLantern, -44, -86, 20, scale: 0.9f);
    });

    /// <summary>On a string between two posts.</summary>
    private static Sculpture Bulbs { get; } = new(c =>
    {
        foreach (var x in new[] { -110f, 110 })
            c.Rod(Timber, 3, 3, 0, new(x, 0, 0), new(x, -96, 0));
        for (var i = 0; i < 9; i++)
        {
            // A parabola hangs the string: -92 at both ends, where x is 104 off the middle, and
            // -66 at x = 0. The cord below repeats the formula for the bulb before, so both must
            // change together; the first bulb has none before it.
            float x = i * 26 - 104, y = -92 + 26 - MathF.Pow(x / 104, 2) * 26;
            c.Ball(Shine(new(255, 150, 196)), new(x, y + 5, 0), 5.4f);
            if (i > 0)
                c.Rod(Makings.Dark, 0.8f, 0.8f, 0, new(x - 26, -92 + 26 - MathF.Pow((x - 26) / 104, 2) * 26, 0), new(x, y, 0));
        }
    });

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        // The pool of light is squashed to half its height to lie flat on the ground, and is
        // weaker by day. The two glows at the lamp stay round and equal in both pictures. Places
        // come from LightsOfTheCove, so a house moved in Build leaves its light behind.
        foreach (var light in LightsOfTheCove.All)
        {
            using (p.In(SKMatrix.CreateScaleTranslation(1, 0.5f, light.X, light.Y)))
                p.Glow(0, 0, 300 * light.Size, light.Colour, isDay ? 0.2f : 0.56f);
            p.Glow(light.Lamp.X, light.Lamp.Y, 46, light.Colour, 0.5f);
            p.Glow(light.Lamp.X, light.Lamp.Y, 15, SKColors.White, 0.5f);
        }
    });
}
