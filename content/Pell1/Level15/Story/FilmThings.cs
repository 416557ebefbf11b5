/*
 * Makes the pictures that a film can move over a background, each a cutout with its own size and
 * brightness. Sculptures are put in at a point and a scale, and glows are painted in the same
 * pixels, so a lamp, flame or sun has to be matched with its glow by hand. The three divers go
 * through one helper, which keeps them alike in size and place.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>What moves through the films of this level.</summary>
internal static class FilmThings
{
    public static Painting Silence { get; } = Cutout.Of("silence-at-sea", 760, 720, p => p.PutAt(Machines.Silence.Seen(-20, 3), 370, 640, 4.3f, Footing.Free), brightness: 0.55f);

    /// <summary>Out of crate 41.</summary>
    public static Painting LooksOut { get; } = Cutout.Of("velmira-looks-out-of-the-crate", 260, 330, p => p.PutAt(new Sculpture(c =>
    {
        c.Put(Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-17, -96, 18), RightHand = new(17, -96, 18), IsLeaning = true, Look = 22, Nod = -4 }));
        // Cuts her off at the height of the crate's edge. The straw comes afterwards and lies
        // between about -77 and -86, in front of her, where it hides the cut.
        c.CutBelow(-76);
        // Remainders of i scatter the straw without dice, so it lies the same each time the
        // picture is made.
        for (var i = 0; i < 26; i++)        // straw before her
            c.Rod(Makings.Cloth(Makings.Straw).Lit(i % 4 * 0.08f - 0.1f), 0.9f, 0.7f, 0, new(i * 2.4f - 31, -77 - i % 3 * 2, 17 + i % 4), new(i * 2.4f - 36 + i * 37 % 11, -86 + i * 5 % 9, 20 + i % 5));
    }).Seen(10, 2), 130, 524, 2.7f, Footing.Free), brightness: 0.84f);

    public static Painting Rocket { get; } = Cutout.Of("rocket-climbs", 200, 460, p =>
    {
        // Later holds the glow back until the rest is painted, so it lies over the rocket although
        // it is written first.
        p.Later(q =>
        {
            q.Glow(100, 300, 96, new(255, 190, 110), 0.9f);
            q.Glow(100, 350, 60, new(255, 240, 200), 0.9f);
        });
        p.PutAt(HoldThings.Rocket, 100, 300, 4.4f, Footing.Free);
    }, brightness: 0.95f);

    /// <summary>A white sun that comes down slowly.</summary>
    public static Painting Sun { get; } = Cutout.Of("sun-on-a-parachute", 900, 1000, p =>
    {
        p.Later(q =>
        {
            // A radius of 430 around the middle ends 20 before the sides, so the glow isn't cut
            // off in a straight line.
            q.Glow(450, 560, 430, new(255, 246, 214), 0.75f);
            q.Glow(450, 560, 150, new(255, 255, 246), 1);
            using var sun = Paths.Circle(450, 560, 52);
            q.Fill(sun, SKColors.White);
        });
        // The cords meet 44 below the canopy, at 350 + 44 * 4.4 = 544, which is inside the upper
        // part of the sun's disc.
        p.PutAt(new Sculpture(c =>
        {
            c.Turned(new(new(240, 232, 214), Grain.Cloth), "M0 0L30 0C28 -14 14 -22 0 -23Z", 1);
            for (var i = 0; i < 6; i++)
            {
                var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 6);
                c.Rod(DeckThings.Signal, 0.5f, 0.5f, 0, new(sin * 28, 0, cos * 28), new(0, 44, 0));
            }
        }), 450, 350, 4.4f, Footing.Free);
    }, brightness: 1);

    /// <summary>What the sea has kept to itself: a reef, and in it a brass spark.</summary>
    public static Painting ReefBelow { get; } = Cutout.Of("reef-below", 2160, 700, p =>
    {
        StormSea.Wave(p, 2, new(44, 172, 176));
        // From far to near: each ridge is darker, lower and narrower than the last and is painted
        // over it.
        foreach (var (i, shade) in new SKColor[] { new(38, 142, 156), new(28, 112, 136), new(20, 84, 112) }.Index())
        {
            using var reef = Paths.Make(b =>
            {
                // Starts and ends at 720, below the picture's 700, so the foot of the reef doesn't
                // show.
                b.MoveTo(500 + i * 90, 720);
                // Remainders make uneven humps that stay the same each time. For the first ridge
                // at x 500 they are 20 and 70, so the curve is pulled to 270 and 300 before it
                // comes down to 350.
                for (var x = 500f + i * 90; x < 1900 - i * 60; x += 84)
                    b.CubicTo(x + 10, 250 + i * 76 + (x * 7 + i * 31) % 120, x + 64, 230 + i * 76 + (x * 5 + i * 47) % 90, x + 84, 350 + i * 66);
                b.LineTo(1960 - i * 60, 720);
                b.Close();
            });
            p.Form(reef, new Material(shade, Grain.Cloth, 1.3f), 5, 8);
        }
        // Those left of the door at 1280 are turned one way and those right of it the other.
        foreach (var (x, y, pipes, number) in new[] { (980f, 560f, 6, 3), (1560, 590, 8, 5), (720, 620, 5, 7) })
            p.PutAt(ReefClay.Organ(number, pipes, 60, 74, 5.4f).Seen(x > 1280 ? -12 : 12, 4), x, y, 3.4f, Footing.Free);
        p.PutAt(ReefClay.Fan(DeckThings.Signal, 1), 1420, 600, 3.4f, Footing.Free);
        // A thin veil of water dims the reef. The door follows afterwards and so stays bright.
        using var water = StormSea.Swell(2);
        p.Fill(water, new SKColor(40, 160, 176).Fade(0.2f));
        using var door = Paths.Parse("M1224 520L1224 376C1224 306 1336 306 1336 376L1336 520Z");
        p.Form(door, Material.Brass.Lit(0.2f), 5, 8);
        // Centred on the door, which spans 1224 to 1336. The glow below uses the same middle.
        p.Swallow(1280, 386, 88, new(70, 40, 30));
        p.Later(q => q.Glow(1280, 400, 190, new(255, 220, 130), 0.34f));
    }, brightness: 0.95f);

    public static Painting Sinks { get; } = Diver("velmira-sinks", Pose.Standing with
    {
        LeftHand = new(-34, -128, 8), RightHand = new(36, -132, 10), LeftFoot = (new(-9, -12, 14), 20), RightFoot = (new(9, -20, -10), 34), Nod = 8, Look = 10,
    }, turn: 18);

    /// <summary>With her hand held out.</summary>
    public static Painting ShakesHands { get; } = Diver("velmira-shakes-hands", Pose.Standing with { RightHand = new(18, -84, 50), RightGrip = 0.5f, Nod = 6, Face = Feeling.Glad }, turn: 56);

    /// <summary>
    /// One hand is above her head, and feet tipped by 50 and 56 point the boots down, so she seems
    /// to swim upwards.
    /// </summary>
    public static Painting Rises { get; } = Diver("velmira-rises", Pose.Standing with
    {
        RightHand = new(13, -186, 8), LeftHand = new(-24, -82, 10), LeftFoot = (new(-8, -8, 4), 50), RightFoot = (new(8, -14, -8), 56), Nod = -14, Face = Feeling.Glad,
    }, turn: 14);

    /// <summary>What hung inside the door: a hand and an arm, eight knots, and a door that is shut. He holds it out with the last arm.</summary>
    public static Painting FathersSign { get; } = Cutout.Of("fathers-sign", 900, 900, p =>
    {
        p.PutAt(new Sculpture(c =>
        {
            c.Chain(Material.Brass.Lit(-0.1f), 1.6f, new(-26, -46, 0), new(0, -66, 0), new(26, -46, 0));
            c.Block(Material.Brass.Lit(-0.16f), new(0, -18, 0), new(76, 58, 3), 3);
            // 6 smaller each way than the plate behind it, which leaves a dark rim of 3.
            c.Block(Material.Brass.Lit(0.4f), new(0, -18, 1), new(70, 52, 2), 2);
            foreach (var (x, y) in new[] { (-33f, -42f), (33, -42), (-33, 6), (33, 6) })
                c.Ball(Material.Brass.Lit(-0.3f), new(x, y, 2.4f), new System.Numerics.Vector3(1.4f, 1.4f, 0.8f));
        }), 450, 560, 8.4f, Footing.Free);
        // The signs are drawn flat, not modelled. The plate's middle lies at 560 - 18 * 8.4 = 409,
        // so signs counted from 400 fall on it.
        using (p.At(450, 400))
        {
            p.Swallow(0, -152, 96, new(92, 52, 30));
            using var shake = Paths.Parse(Doorway.HandAndArm, 0, -34, 1.32f);
            p.Line(shake, new(92, 52, 30), 9);
            // Eight knots 38 apart span 266, and -133 centres them.
            for (var i = 0; i < 8; i++)
                p.Ball(i * 38 - 133, 62, 10, Material.Brass.Lit(-0.4f));
            p.Engrave("game-icons:closed-doors", 0, 136, 112, new(92, 52, 30));
        }
        // Painted last, so that he is in front of the plate he holds.
        p.PutAt(Octopus.HoldsOut, 450, 700, 6.2f, Footing.Free);
    }, brightness: 0.9f);

    /// <summary>On a chain, small and cold.</summary>
    public static Painting GreenLamp { get; } = Cutout.Of("green-lamp", 420, 1000, p =>
    {
        p.Later(q =>
        {
            // The glass hangs at 842 - 11 * 3.6 = 802, which is where both glows belong.
            q.Glow(210, 800, 200, new(110, 255, 176), 0.6f);
            q.Glow(210, 800, 70, new(200, 255, 220), 0.8f);
        });
        p.PutAt(new Sculpture(c =>
        {
            // The chain goes up to 842 - 230 * 3.6 = 14, almost the top of the picture.
            c.Chain(DeckThings.Slate, 2.4f, new(0, -24, 0), new(0, -230, 0));
            c.Turned(DeckThings.Slate, "M0 0L8 0L8 -3L0 -3Z", 0.5f);
            c.Ball(new Material(new(120, 255, 176), Grain.None, 1, 0, 0.5f) { Glow = 0.8f }, new(0, -11, 0), new System.Numerics.Vector3(5.6f, 7.6f, 5.6f));
            c.Turned(DeckThings.Slate, "M0 -18L8 -18L4 -23L0 -24Z", 0.5f);
        }), 210, 842, 3.6f, Footing.Free);
    }, brightness: 0.7f);

    /// <summary>
    /// Canvas, foot point and scale are fixed here, so one diver can replace another without a
    /// jump.
    /// </summary>
    private static Painting Diver(string name, Pose pose, float turn) =>
        Cutout.Of(name, 520, 640, p => p.PutAt(DivingThings.Diver(pose).Seen(turn, 3), 250, 590, 2.7f, Footing.Free), brightness: 0.86f);
}
