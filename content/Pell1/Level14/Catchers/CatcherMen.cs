using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Three men with nets. They were told to bring the animals, and didn't ask which.</summary>
internal static class CatcherMen
{
    private static readonly Pose Dozing = new()
    {
        Hips = new(0, -50, 4), Lean = -32, LeftFoot = (new(-11, -8, 48), 0), RightFoot = (new(11, -8, 50), 0),
        LeftHand = new(-8, -78, 4), RightHand = new(9, -76, 6), LeftElbow = new(-1, 0, 0), RightElbow = new(1, 0, 0), Grip = 0.3f,
        Nod = -16, Look = 4, Face = Expression.Of(Feeling.Calm) with { Lids = 1, Gape = 3, Wide = 1, Nod = 0, Tilt = 0 },      // they snore
    };

    /// <summary>Each in his own jacket.</summary>
    public static Puppet[] All { get; } = [InJacket(new(196, 168, 120), new(120, 80, 46)), InJacket(new(112, 146, 96), new(216, 196, 168)), InJacket(new(186, 106, 92), new(186, 92, 44))];

    /// <summary>Their boots stand before them.</summary>
    private static readonly Material Socks = new(new(226, 214, 190), Grain.Cloth, 1, 1);

    /// <summary>In a deckchair, his cap on his nose.</summary>
    public static Sculpture[] Asleep { get; } =
    [
        Doze(All[0] with { Over = null }, Dozing),
        Doze(All[1], Dozing with { Look = -16, Tilt = -8, RightFoot = (new(15, -8, 54), 0) }),
        Doze(All[2], Dozing with { Look = 12, Tilt = 9, LeftFoot = (new(-16, -8, 54), 0) }),
    ];

    /// <summary>His pullover lies over his lap.</summary>
    private static Sculpture Doze(Puppet who, Pose pose) => (who with { Shoes = Socks }).In(pose, (c, seated) =>
        c.Ball(who.Sleeves, seated.Hips + new Vector3(0, -10, 5), new Vector3(18, 11, 12)));

    /// <summary>As they sit side by side before the truck.</summary>
    public static Sculpture InARow { get; } = new(c => Chairs(c, areEmpty: false));

    public static Sculpture EmptyChairs { get; } = new(c => Chairs(c, areEmpty: true));

    private static void Chairs(Clay c, bool areEmpty)
    {
        for (var i = 0; i < Asleep.Length; i++)
            using (c.At(i * 76 - 76, 0, i * 6 - 6, 14 - i * 9))
            {
                using (c.At(0, 4, 0))         // in the sand
                    c.Put(Furniture.DeckChair);
                if (!areEmpty)
                    c.Put(Asleep[i]);
            }
    }

    /// <summary>One feels his way, one lets all hang, one holds his belly.</summary>
    private static readonly (Vector3 Left, Vector3 Right, float Look, float Tilt)[] Gaits =
        [(new(-15, -108, 46), new(15, -100, 48), -14, 0), (new(-17, -66, 20), new(17, -66, 20), -34, 12), (new(-17, -68, 16), new(4, -84, 22), -8, -10)];

    /// <summary>To the tent, in their socks, and not a step faster than they must.</summary>
    /// <param name="step">0 or 1.</param>
    public static Sculpture Shuffling(int step) => new(c =>
    {
        for (var i = 0; i < All.Length; i++)
        {
            var (left, right, look, tilt) = Gaits[i];
            var pose = Pose.Standing with { Lean = 8, Nod = 8, Look = look, Tilt = tilt, LeftHand = left, RightHand = right, Face = Expression.Of(Feeling.Calm) with { Lids = 0.6f } };
            pose = (step + i) % 2 == 0 ? pose with { LeftFoot = (new(-8, -8, 14), 0), RightFoot = (new(8, -9, -12), 14) } : pose with { LeftFoot = (new(-8, -9, -12), 14), RightFoot = (new(8, -8, 14), 0) };
            using (c.At(i * 62 - 62, 0, i * 13 % 27 - 9, 74 - i * 7))
                c.Put((All[i] with { Over = null, Size = 1.04f - i * 5 % 3 * 0.06f, Shoes = i == 1 ? Socks.Of(new(206, 96, 84)) : Socks }).In(pose));
        }
    });

    /// <summary>They have found a shade with melon in it.</summary>
    public static Sculpture InTheTent { get; } = new(c =>
    {
        var eating = Pose.Sitting with { IsLeaning = false, Lean = 12, LeftHand = new(-10, -90, 30), RightHand = new(10, -90, 30), Grip = 0.7f, Nod = 14 };
        for (var i = 0; i < All.Length; i++)
            using (c.At(i * 34 - 34, 16, i % 2 * 16, 16 - i * 16, scale: 0.8f))
                c.Put((All[i] with { Over = null }).In(eating with { Look = i * -10 + 10 }, (slice, pose) =>
                {
                    using (slice.At(0, -100, 32, 0, -20, scale: 1.2f))
                        slice.Cut(Makings.Glaze(new(232, 62, 66)), "M-10 -6C-9 2 -5 5 0 5C5 5 9 2 10 -6Z", 3, 0.6f);
                }));
    });

    private static Puppet InJacket(SkiaSharp.SKColor cloth, SkiaSharp.SKColor hair) =>
        MachineParts.Short(Sunburnt with { Sleeves = new Material(cloth, Grain.Cloth), Hair = Sunburnt.Hair.Of(hair), Over = null });

    /// <summary>So that a face is seen from afar, also in the shade.</summary>
    private static Puppet Sunburnt => Puppets.Catcher with { Skin = Puppets.Catcher.Skin.Lit(0.3f) };
}
