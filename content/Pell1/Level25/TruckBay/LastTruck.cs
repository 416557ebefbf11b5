using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>
/// It takes three animals home: on its back a perch, a bathtub, and a place below a lamp. In true centimetres, 550 long and 230 high;
/// it looks to the left. Seen from behind, turn it: all four sides are there.
/// </summary>
internal static class LastTruck
{
    /// <summary>How high its back is.</summary>
    public const float Deck = 96;

    private const float Tail = 300;

    /// <summary>Where one sits below the lamp, and where the tub stands.</summary>
    public static readonly Vector3 BelowTheLamp = new(240, -Deck, 0), TubAt = new(122, -Deck, 0);

    /// <summary>The middle of its two headlights is between these.</summary>
    public static readonly Vector3 Headlight = new(-226, -112, 58);

    private static readonly Material
        Paint = Glaze(new(222, 152, 58)), Roof = Glaze(new(214, 196, 160)), Guard = Glaze(new(82, 66, 112)), Tyre = new(new(58, 52, 68), Grain.Leather, 1, 0.5f),
        Plank = new(new(164, 104, 64), Grain.Wood, 1, 0.6f), Inside = Glaze(new(92, 58, 62)), Beam = new(new(255, 224, 140), Grain.None) { Glow = 0.95f },
        Dull = Glaze(new(150, 152, 150)), Rear = Glaze(new(196, 44, 44));

    /// <summary>Its battery is empty: its lids hang low. Two passengers are waiting.</summary>
    public static Sculpture Asleep { get; } = With(isAwake: false, Passengers);

    public static Sculpture Awake { get; } = With(isAwake: true, Passengers);

    /// <summary>On the road: Father drives, and nobody is left behind.</summary>
    public static Sculpture GoesHome { get; } = With(isAwake: true, c =>
    {
        Passengers(c);
        FatherDrives(c);
        GorillaBelowTheLamp(c);
    }, isShut: true);

    /// <param name="riders">Whoever is in it: the ground is 0, its back is <see cref="Deck"/> high.</param>
    /// <param name="isShut">Whether its tail is up, as on the road.</param>
    public static Sculpture With(bool isAwake, Action<Clay>? riders = null, bool isShut = false) => new(c =>
    {
        Face(c, Cab(c), isAwake);
        Back(c, isAwake, isShut);
        riders?.Invoke(c);
    });

    /// <summary>The octopus like a vase of flowers, the bird where he sees most.</summary>
    public static void Passengers(Clay c)
    {
        using (c.At(TubAt.X, TubAt.Y, TubAt.Z, scale: 1.3f))
            c.Put(Octopus.InBathtub);
        using (c.At(26, -278, 34, -24))
            c.Put(CoralBird.In(BirdMood.Curious));
    }

    public static void FatherDrives(Clay c) => FatherDrives(c, Pose.Driving with { Look = 40 });

    /// <summary>He has a lamp over his head, and all the time in the world.</summary>
    /// <param name="holds">What he has in his hands.</param>
    public static void FatherDrives(Clay c, Pose pose, Action<Clay, Pose>? holds = null)
    {
        Material lamp = new(new(255, 218, 160), Grain.None) { Glow = 1 };
        c.Ball(lamp, new(-82, -202, 50), new Vector3(10, 4, 10));
        c.Ball(lamp, new(-99, -158, 44), new Vector3(5, 6, 6));
        using var seat = c.At(-46, -55, 34, -70, scale: 0.95f);          // his hat needs room
        c.Put(Puppets.Father.In(pose with { Face = Level24.Fathers.Gentle }, (cut, at) =>
        {
            holds?.Invoke(cut, at);
            cut.CutBelow(at.Hips.Y);
        }));
    }

    public static void GorillaBelowTheLamp(Clay c)
    {
        using var place = c.At(BelowTheLamp.X - 4, BelowTheLamp.Y, 6, -6, scale: 0.76f);
        c.Put(Gorilla.In(GorillaPose.HandsOnKnees(new(Look: new(-0.2f, -0.6f), Brows: 0.1f, Smile: 1))));
    }

    /// <returns>The lump that is its bonnet.</returns>
    private static int Cab(Clay c)
    {
        c.Block(Tyre, new(30, -66, 0), new(520, 18, 96), 3);
        c.Cut(Paint with { IsMatt = true }, "M-222 -82C-232 -118 -228 -140 -202 -148C-170 -156 -140 -158 -108 -160L-100 -82Z", 112, 14);
        var hull = c.Last;
        c.Cut(Paint, "M-118 -76L-120 -150C-114 -196 -104 -214 -80 -217L-10 -219C2 -218 6 -212 6 -200L6 -76Z", 168, 10, join: 8);
        c.Cut(Inside, "M-108 -96L-110 -152C-104 -190 -94 -206 -76 -208L-14 -210L-4 -200L-4 -96Z", 150, 2, cut: true);
        c.Cut(Inside, "M-96 -152C-93 -180 -84 -200 -72 -202L-18 -203L-16 -152Z", 220, 4, cut: true);
        c.Block(Paint, new(-116, -178, 0), new(60, 46, 134), 5, cut: true);
        c.Block(Paint, new(6, -180, 0), new(40, 36, 84), 5, cut: true);
        c.Cut(Roof with { IsMatt = true }, "M-112 -212C-106 -224 -96 -230 -78 -231L-12 -232C4 -231 12 -226 12 -218L-108 -212Z", 178, 5);       // like a cap, with its peak in front
        c.Block(Inside.Lit(0.2f), new(-32, -116, 0), new(56, 16, 140), 5);
        c.Block(Inside.Lit(0.2f), new(-8, -142, 0), new(12, 48, 140), 5);
        using (c.At(-86, -148, 26, 90, 30))
            c.Ring(Dark, default, 17, 2.2f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Guard, 15, 15, 6, new(-228, -62, side * 70), new(-214, -94, side * 70), new(-172, -106, side * 70), new(-132, -92, side * 70), new(-112, -56, side * 70));
            c.Block(Guard, new(-54, -50, side * 82), new(122, 7, 34), 3);
            c.Block(Guard, new(-54, -65, side * 72), new(116, 30, 8), 2);                // it hangs from the cab
            Door(c, side);
            foreach (var x in new[] { -172f, 214 })
                Wheel(c, x, side);
            c.Bend(Guard, 13, 13, 6, new(160, -62, side * 74), new(176, -88, side * 74), new(214, -97, side * 74), new(252, -88, side * 74), new(268, -62, side * 74));
            c.Rod(Brass, 1.6f, 1.6f, 0, new(-106, -168, side * 84), new(-116, -176, side * 104));
            c.Ball(Brass, new(-117, -184, side * 107), new Vector3(3, 12, 9));
        }
        return hull;
    }

    private static void Door(Clay c, int side)
    {
        using var face = c.At(0, 0, side * 84);
        var line = Paint.Lit(-0.42f);
        c.Rod(line, 1.1f, 1.1f, 0, new(-98, -146, 0), new(-96, -82, 0), new(-14, -82, 0), new(-13, -146, 0));
        c.Rod(Brass, 2.2f, 2.2f, 0, new(-34, -134, side * 3), new(-20, -134, side * 3));
        c.Rod(Roof, 2.4f, 2.4f, 0, new(-114, -148, 0), new(4, -148, 0));
        using var sign = c.At(-58, -112, side * 1.2f, side > 0 ? 0 : 180, scale: 2.2f);             // Tavrin's sign
        c.Bend(Guard, 1.6f, 0.5f, 0, new(0, 0, 0), new(-6, -5, 0), new(-15, -5, 0));
        c.Bend(Guard, 1.6f, 0.5f, 0, new(0, 0, 0), new(3, -7, 0), new(11, -11, 0));
        c.Rod(Guard, 1.9f, 0.6f, 0, new(-5, 2.4f, 0), new(6, -1, 0), new(14, 2, 0));
        c.Rod(Guard, 0.8f, 0.3f, 0, new(6, -1, 0), new(14, -3, 0));
    }

    private static void Wheel(Clay c, float x, int side)
    {
        using var place = c.At(x, -42, side * 70, 0, 90 * side);
        c.Turned(Tyre, "M0 -13L34 -13C45 -11 45 11 34 13L0 13Z", 2);
        c.Turned(Roof, "M0 -16L10 -17L22 -13.6L22 13L0 13Z", 1.4f);
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            c.Ball(Brass, new(sin * 15, -16, cos * 15), 2.6f);
        }
        for (var i = 0; i < 16; i++)                    // it has seen mountains
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            c.Ball(Tyre.Lit(-0.1f), new(sin * 41, 0, cos * 41), new Vector3(3.6f, 11, 3.6f));
        }
    }

    /// <summary>Two large eyes, a nose of brass, and a mouth that is a little worried as long as it sleeps.</summary>
    private static void Face(Clay c, int hull, bool isAwake)
    {
        var smile = isAwake ? 1 : -0.5f;
        Vector3 Mouth(float z, float up) => c.Skin(new(-160, -106 + up * (22 - Math.Abs(z) * 0.2f) - smile * z * z * 0.008f, z), -Vector3.UnitX, hull);
        for (var i = -4; i <= 4; i++)
            c.Rod(Steel, 2.6f, 2.6f, 0, Mouth(i * 9, -1), Mouth(i * 9, 0), Mouth(i * 9, 1));
        foreach (var up in AnimalParts.Sides)
            c.Bend(Steel, 3, 3, 0, [.. Enumerable.Range(-4, 9).Select(i => Mouth(i * 10, up))]);
        c.Bend(Steel, 5, 5, 0, new(-214, -60, -92), new(-240, -62, -74), new(-246, -62, 0), new(-240, -62, 74), new(-214, -60, 92));
        foreach (var side in AnimalParts.Sides)
        {
            var at = new Vector3(-210, Headlight.Y - 6, side * Headlight.Z);
            c.Ball(Brass, at, new Vector3(20, 21, 21));
            c.Ball(isAwake ? Beam : Dull, at + new Vector3(-8, 0, 0), new Vector3(16, 18, 18));
            if (!isAwake)
                c.Ball(Paint.Lit(-0.1f), at + new Vector3(-6, -7, 0), new Vector3(18.6f, 15, 20));
            using var wing = c.At(-206, -166, 0, 0, 0, 12);
            c.Bend(Brass, 3, 1, 1, new(-4, 0, 0), new(2, -6, side * 10), new(16, -10, side * 20));
            c.Rod(Brass, 1.8f, 0.8f, 1, new(8, 0, 0), new(22, -2, side * 5));
        }
        c.Rod(Brass, 2, 2, 0, new(-206, -150, 0), new(-206, -166, 0));
        c.Rod(Brass, 4, 2.4f, 1, new(-216, -166, 0), new(-196, -164, 0));
        c.Bend(Brass, 5, 3.4f, 0, new(-60, -236, -50), new(-86, -240, -50), new(-100, -240, -50));            // its horn knows four notes
        using (c.At(-98, -240, -50, roll: 90))
            c.Turned(Brass, "M0 0L4 0L6 14L14 22L0 22Z", 0.6f);
    }

    private static void Back(Clay c, bool isAwake, bool isShut)
    {
        for (var i = 0; i < 9; i++)
            c.Block(Plank.Lit(i * 5 % 4 * 0.04f - 0.06f), new((Tail + 14) / 2, 4 - Deck, i * 19.4f - 77.6f), new(Tail - 14, 8, 18.6f), 1.4f);
        foreach (var side in AnimalParts.Sides)
        {
            foreach (var x in new[] { 20f, 110, 200, Tail - 5 })
                c.Block(Plank.Lit(-0.16f), new(x, -Deck - 13, side * 87), new(8, 46, 7), 1.4f);
            for (var i = 0; i < 2; i++)
                c.Block((i == 0 ? Paint : Roof).Lit(-0.06f), new((Tail + 14) / 2, -Deck - 8 - i * 17, side * 88), new(Tail - 10, 13, 4), 1.4f);
            c.Ball(isAwake ? Rear with { Glow = 0.7f } : Rear, new(Tail + 4, -78, side * 72), new Vector3(4, 7, 9));
            c.Rod(Steel, 1, 1, 0, new(Tail, -Deck - 30, side * 84), isShut ? new(Tail + 5, -Deck - 40, side * 78) : new(Tail + 62, -62, side * 78));
        }
        Perch(c);
        LampPost(c);
        using var tail = isShut ? c.At(Tail + 5, 4 - Deck, 0, roll: -90) : c.At(Tail + 2, 4 - Deck, 0, roll: 36);
        var length = isShut ? 50f : 152;
        for (var i = 0; i < 8; i++)
            c.Block(Plank.Lit(i * 3 % 4 * 0.05f - 0.02f), new(length / 2, 0, i * 20 - 70), new(length, 5, 19), 1.2f);
        foreach (var x in new[] { 14f, length - 14 })
            c.Block(Steel.Lit(-0.2f), new(x, -3, 0), new(5, 2, 160), 0.6f);
    }

    /// <summary>Behind the cab, a T of a branch.</summary>
    private static void Perch(Clay c)
    {
        c.Rod(Plank, 5, 4, 0, new(26, -Deck, 34), new(26, -276, 34));
        c.Bend(Material.Oak, 4.6f, 3.6f, 2, new(26, -272, 2), new(26, -275, 34), new(26, -273, 70));
        c.Rod(Plank, 2.4f, 2.4f, 1, new(26, -246, 34), new(26, -271, 56));
    }

    /// <summary>A bent post with a lantern, and a cushion below it, for somebody who fears the dark.</summary>
    private static void LampPost(Clay c)
    {
        c.Bend(Brass.Lit(-0.1f), 4, 3, 0, new(290, -Deck, -46), new(292, -200, -46), new(288, -280, -42), new(264, -302, -34), new(242, -292, -30));
        using (c.At(242, -250, -30, scale: 1.5f))
        {
            c.Turned(Brass, "M0 0L8 0L8 -3L0 -3Z", 0.4f);
            c.Turned(new Material(new(255, 212, 128), Grain.None) { Glow = 0.3f }, "M0 -3L6.4 -3C8.4 -8 8.4 -14 6 -18L0 -18Z", 0.4f);
            c.Turned(Brass, "M0 -18L8 -18L3 -25L0 -25Z", 0.4f);
            c.Ring(Brass, new(0, -27, 0), 2.6f, 0.7f);
        }
        c.Block(new(new(142, 88, 58), Grain.Cloth, 1, 1.2f), new(BelowTheLamp.X + 4, -Deck - 6, -6), new(92, 13, 104), 6);
    }
}
