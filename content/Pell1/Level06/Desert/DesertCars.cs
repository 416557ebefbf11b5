using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Common.MachineParts;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Cars with fins, as they were loved once. They look to the left.</summary>
internal static class DesertCars
{
    /// <summary>The near wheels, as <see cref="Sculpture.Only"/> and <see cref="Sculpture.Without"/> know them.</summary>
    public const int FrontWheel = 0;

    public static readonly SKColor Turquoise = new(58, 180, 176), Pink = new(236, 138, 158), Cream = new(236, 222, 190);

    /// <summary>Hers.</summary>
    public static Sculpture Parked { get; } = Car(Turquoise, Cream);

    /// <summary>Mended, she has the limousine's wheel.</summary>
    public static Sculpture Mended { get; } = Car(Turquoise, Cream, front: Pink);

    public static Sculpture Driven { get; } = Car(Turquoise, Cream, front: Pink, riders: Driver);

    /// <summary>What rises from her bonnet at noon.</summary>
    public static Sculpture Steam { get; } = new Sculpture(c => c.LooseSteam(Wool, new(42, -40, 0), 7.6f, -0.42f))
        .Seen(Side, 9).Mirrored();

    /// <summary>It lies over the shut one.</summary>
    public static Sculpture OpenBonnet { get; } = new Sculpture(c =>
    {
        using (c.At(23, -33, 0, 0, 0, -52))
            c.Block(Glaze(Turquoise), new(13, 0, 0), new(27, 2.4f, 35), 1);
        c.Rod(Steel, 0.7f, 0.7f, 0, new(40, -33, 16), new(33, -45, 16));
    }).Seen(Side, 9).Mirrored();

    public static Sculpture Limousine { get; } = Car(Pink, new(232, 204, 198));

    /// <summary>How far cars are turned, so that one sees a little of their noses.</summary>
    private const float Side = 12;

    /// <param name="front">The colour of the near front wheel, if it comes from another car.</param>
    /// <param name="riders">Who sits in it.</param>
    public static Sculpture Car(SKColor paint, SKColor roof, SKColor? front = null, bool isFlat = false, Action<Clay>? riders = null) =>
        new Sculpture(c =>
    {
        foreach (var (end, colour) in new[] { (1, front ?? paint), (-1, paint) })
            c.Put(new Sculpture(wheel =>
            {
                using (wheel.At(Machines.End(end), 0, 22))
                    Tyre(wheel, colour, isFlat && end > 0);
            }));
        riders?.Invoke(c);
        Machines.Finned(c, Glaze(paint), Glaze(roof), (end, side) =>
        {
            using (c.At(Machines.End(end), 0, side * 22))
                if (side < 0)
                    Tyre(c, paint);
                else
                    c.Ball(Material.Iron, new(0, -11, -3), new Vector3(4.4f, 4.4f, 2));        // the hub
        }, lids: Glaze(paint));
    }).Seen(Side, 9).Mirrored();

    /// <summary>She drives, and nobody asks.</summary>
    private static void Driver(Clay c) => Seat(c, Puppets.Driver.In(Pose.Driving), -3, -19, 6, 0.39f);

    /// <summary>The same with somebody who has paid.</summary>
    public static void DriverAndVelmira(Clay c)
    {
        Seat(c, Puppets.Driver.In(Pose.Driving), 3, -19, 6, 0.39f);
        Seat(c, Short(Puppets.Velmira).In(Pose.Driving with { LeftHand = Pose.Sitting.LeftHand, RightHand = Pose.Sitting.RightHand, Look = 24, Face = Feeling.Glad }), -15, -20, -3, 0.41f);
    }

    /// <summary>White-walled, with a hubcap that one can shave in. It stands on the ground and faces the viewer.</summary>
    public static void Tyre(Clay c, SKColor paint, bool isFlat = false)
    {
        if (isFlat)
        {
            c.Ball(Rubber, new(0, -3.6f, 0), new Vector3(13.4f, 3.8f, 3.8f));
            c.Ball(Rubber, new(0, -8.6f, 0), new Vector3(10, 8.2f, 3), join: 2);
        }
        using var hub = c.At(0, isFlat ? -8.4f : -11, 0, 0, 90);
        if (!isFlat)
            c.Turned(Rubber, "M0 -3.2L8.4 -3.2C11.2 -2.8 11.2 2.8 8.4 3.2L0 3.2Z", 0.3f);
        c.Turned(Wool with { Grain = Grain.None }, "M0 -3.7L7.6 -3.7L7.6 0L0 0Z", 0.4f);
        c.Turned(Glaze(paint), "M0 -4.2L5.8 -4.2L5.8 0L0 0Z", 0.4f);
        c.Turned(Steel.Lit(0.3f), "M0 -5.8C1.6 -5.8 3 -5.2 3.8 -4L0 -4Z", 0.3f);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            c.Ball(Makings.Dark, new(cos * 5, -4.5f, sin * 5), new Vector3(0.6f, 0.4f, 0.6f));
        }
    }

    /// <summary>What is stacked in the yard: long cars, vans, and some that were pressed.</summary>
    public static IReadOnlyList<Sculpture> Wrecks { get; } = [.. Enumerable.Range(0, 12).Select(Wreck)];

    /// <summary>Some of them on each other, each with its shadow on the next one below.</summary>
    public static void Stack(Painter p, Dice dice, float x, float foot, float centimetre, int floors)
    {
        using var onIt = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        for (var floor = 0; floor < floors; floor++)
        {
            var wreck = dice.Pick(Wrecks);
            p.Canvas.SaveLayer();
            p.Put(new Prop(wreck) { Flip = dice.Below(2) == 0, Turn = dice.Between(-2, 2) },
                x + dice.Between(-5, 5) * centimetre, foot,
                wreck.High(centimetre), Footing.Free);
            foot -= (wreck.Bounds.Height - 10) * centimetre;
            if (floor < floors - 1)
            {
                p.Canvas.SaveLayer(onIt);
                using var shadow = Paths.Oval(Paths.Rect(x - 66 * centimetre, foot - 20 * centimetre, 132 * centimetre, 30 * centimetre));
                p.SoftFill(shadow, new SKColor(58, 24, 48).Fade(0.6f), 3 * centimetre);
                p.Canvas.Restore();
            }
            p.Canvas.Restore();
        }
    }

    private static readonly SKColor[] Faded =
        [new(186, 96, 78), new(222, 170, 162), new(96, 146, 172), new(222, 186, 108), new(122, 98, 134), new(226, 214, 192),
            new(104, 148, 116)];

    private static Sculpture Wreck(int number) => new Sculpture(c =>
    {
        Material paint = Glaze(Faded[number % Faded.Length]) with { Gloss = 0.15f },
            other = Glaze(Faded[(number * 3 + 2) % Faded.Length]) with { Gloss = 0.1f },
            rust = new(new(146, 84, 56), Grain.Stone);
        using var ground = c.At(0, 11, 0);
        if (number % 6 == 3)
        {
            // One that carried hay, and has lost a door.
            c.Cut(paint, "M-52 -13L-52 -32L-4 -32L-4 -50C-4 -55 0 -57 4 -57L20 -57C27 -57 31 -46 34 -36L52 -33L54 -13Z", 46, 4);
            c.Block(paint, new(-28, -34, 0), new(42, 14, 38), 1.4f, cut: true);
            c.Cut(paint, "M2 -52L19 -52C24 -52 27 -44 29 -38L2 -38Z", 90, 1, cut: true);
            for (var i = 0; i < 3; i++)
                c.Rod(rust, 1.6f, 1.6f, 0, new(-50, -20 - i * 5, 23.6f), new(-6, -20 - i * 5, 23.6f));
            Headlamp(c, new(52, -26, 15), 5, rust);
            c.Ring(Rubber, new(34, -14, 22), 7.4f, 2.6f);
        }
        else if (number % 6 == 5)
            using (c.At(0, -70, 0, 0, 0, 180))           // somebody put it down the wrong way up
            {
                Machines.Finned(c, paint, other, (_, _) => { });
                foreach (var x in new[] { -30f, 31 })
                    c.Ball(rust, new(x, -12, 18), new Vector3(5, 5, 4));
                c.Rod(Steel, 2, 2, 0, new(-44, -12, 6), new(20, -12, 6));
            }
        else if (number % 3 == 0)
            Machines.Finned(c, paint, other, (_, _) => { });
        else if (number % 3 == 1)
        {
            c.Cut(paint, "M-52 -13L-52 -48C-52 -54 -48 -56 -42 -56L24 -56C32 -56 38 -48 42 -37L54 -33L54 -13Z", 46, 4);
            foreach (var window in new[] { "M20 -51L27 -51C31 -50 34 -44 36 -38L20 -38Z", "M-2 -51L15 -51L15 -38L-2 -38Z" })
                c.Cut(paint, window, 90, 1, cut: true);
            c.Block(other, new(-28, -38, 23), new(34, 14, 1), 0.6f);
            Headlamp(c, new(53, -27, 15), 4.6f, rust);
        }
        else
        {
            // Everything is still there, only nearer.
            c.Block(paint, new(0, -24, 0), new(104, 22, 46), 4);
            for (var i = 0; i < 9; i++)
                using (c.At(-44 + i * 11, -24 + i * 5 % 3 * 5 - 5, 22, i * 37 % 60 - 30, 0, i * 53 % 90))
                    c.Block(i % 3 == 0 ? other : paint.Lit(i % 2 * 0.2f - 0.14f), default, new(15, 8, 4), 1.2f);
            c.Ring(Rubber, new(-16, -24, 23), 7, 2.4f);
            c.Ball(Steel, new(30, -28, 24), new Vector3(5, 5, 2));
            c.Rod(Steel, 1.4f, 1.2f, 0, new(-50, -17, 24), new(-12, -15, 25.4f), new(20, -19, 24));
        }
        foreach (var (i, x) in new[] { -44f, -27, -9, 12, 29, 46 }.Index())            // rust begins below and runs up where water stood
            for (var drop = 0; drop < 2 + (i + number) % 3; drop++)
                c.Blush(paint, rust.Color, new(x + number % 5 + drop % 2, -13.4f - drop * 4.2f, 23), 4.6f - drop);
    }).Seen(number % 4 == 2 ? 62 : number % 5 * 11 - 22, 9);

    private static Material Glaze(SKColor paint) => new(paint, Grain.None, 1, 0, 0.45f);
}
