/*
 * Holds the masks, necklaces and bows, says which of them each of the eight guests wears, and
 * models the guests' pictures. A guest is just three numbers, indexes into Masks, Necklaces and
 * Bows, so the order of those lists is part of the data. Card draws paper, background and tick,
 * and calls Bust for the figure; Bust looks the numbers up and dresses a bare shape with
 * BallDress. The tablet's list and the clip at the mirror both use Card, so the eighth guest looks
 * alike in both.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What one can come as: five masks, four necklaces, four bows. Eight guests have chosen, and seven of them are here.</summary>
internal static class MaskedGuests
{
    private static readonly Material Ginger = Glaze(new(222, 112, 48)), Bark = Glaze(new(150, 106, 70)), Hay = Glaze(new(226, 204, 168)), Spike = Glaze(new(112, 84, 70));

    /// <summary>
    /// The place in this list is the mask's number: fox 0, owl 1, swallow 2, hare 3, hedgehog 4.
    /// Moving an entry changes the guests below and the colours in Bust.
    /// </summary>
    public static IReadOnlyList<(string Name, Sculpture Look)> Masks { get; } =
    [
        ("fox", Mask(Ginger, c =>
        {
            foreach (var side in AnimalParts.Sides)
            {
                c.Cut(Ginger, side < 0 ? "M-12 -5L-12.6 -17L-4 -8Z" : "M12 -5L12.6 -17L4 -8Z", 1.8f, 0.6f);
                c.Cut(Hay, side < 0 ? "M-10.8 -7L-11.4 -14L-6.4 -8.4Z" : "M10.8 -7L11.4 -14L6.4 -8.4Z", 2.4f, 0.4f);
                c.Ball(Hay, new(side * 8, 4.4f, 0.6f), new Vector3(4, 2, 1));
            }
            c.Rod(Ginger.Lit(0.08f), 2.6f, 1.3f, 0, new(0, 1, 1), new(0, 6, 6));
            c.Ball(Dark, new(0, 6.4f, 7), 1.4f);
        })),
        ("owl", Mask(Bark, c =>
        {
            foreach (var side in AnimalParts.Sides)
            {
                c.Ring(Hay, new(side * 5.3f, 0, 1), 5.2f, 1.2f);
                c.Feather(Bark.Lit(0.1f), new(side * 5, -5, 0.6f), new(side * 13, -14, 0.6f), Vector3.UnitZ, 2);
                c.Feather(Bark.Lit(0.2f), new(side * 8, -4, 0.8f), new(side * 15.4f, -9, 0.8f), Vector3.UnitZ, 1.7f);
            }
            c.Rod(Glaze(Mustard), 1.6f, 0.5f, 0, new(0, 1, 2), new(0, 6.6f, 3));
        })),
        ("swallow", BallDress.SwallowMask),
        ("hare", Mask(Hay, c =>
        {
            foreach (var side in AnimalParts.Sides)
            {
                // The ears are not mirror images: the tip is 7 out on the negative side and 11 on
                // the other, so one ear leans further.
                c.Rod(Hay, 2.4f, 1.9f, 0, new(side * 4, -6, 0), new(side * 5.4f, -16, 0), new(side * (side < 0 ? 7 : 11), -23, 0.6f));
                c.Rod(Glaze(Pink), 1.2f, 0.9f, 0, new(side * 4.2f, -8, 2), new(side * 5.4f, -16, 1.9f));
                for (var i = 0; i < 2; i++)
                    c.Rod(Dark, 0.25f, 0.2f, 0, new(side * 2, 4.6f, 2), new(side * 10, 4 + i * 2.4f, 2.4f));
            }
            c.Ball(Glaze(Pink), new(0, 3.8f, 2), new Vector3(1.7f, 1.2f, 1.2f));
        })),
        ("hedgehog", Mask(Hay.Lit(-0.12f), c =>
        {
            for (var i = 0; i < 15; i++)
            {
                // Fifteen spikes fan out around the middle one, i = 7, which points straight up.
                // The outermost turn by 7 * 0.19 = 1.33 radians, about 76 degrees. Odd spikes are
                // lighter and lie 1 further forward, so neighbours can be told apart.
                var (sin, cos) = MathF.SinCos((i - 7) * 0.19f);
                c.Rod(Spike.Lit(i % 2 * 0.14f), 1.3f, 0.2f, 0, new(sin * 11, -cos * 4.4f, i % 2), new(sin * 20, -cos * 14 - 1, i % 2));
            }
            c.Rod(Hay.Lit(-0.12f), 2.3f, 1.2f, 0, new(0, 2, 1), new(0, 5, 6));
            c.Ball(Dark, new(0, 4.8f, 7), 1.5f);
        })),
    ];

    /// <summary>
    /// Numbered by place as well: acorns 0, rowan berries 1, little bells 2, little keys 3.
    /// </summary>
    public static IReadOnlyList<(string Name, Sculpture Look)> Necklaces { get; } =
    [
        ("acorns", BallDress.Necklace(Hide, 5, (c, _) =>
        {
            c.Ball(Oak, new(0, 4, 0), new Vector3(1.9f, 2.7f, 1.9f));
            c.Ball(Bark.Lit(-0.2f), new(0, 1.8f, 0), new Vector3(2.3f, 1.4f, 2.3f));
        })),
        ("rowan-berries", BallDress.Necklace(Stalk, 9, (c, i) =>
        {
            foreach (var (x, y) in new[] { (-1f, 1.4f), (1, 1.6f), (0, 3.2f) })
                c.Ball(Glaze(new(226, 74, 40)).Lit(i % 2 * 0.06f), new(x, y, 0), 1.4f);
        })),
        ("little-bells", BallDress.Necklace(Glaze(Red), 5, (c, _) =>
        {
            c.Turned(Steel.Lit(0.2f), "M0 7L3 7L2.2 4C2 2 1.2 1 0 1Z", 0.3f);
            c.Ball(Brass, new(0, 7.4f, 0), 0.9f);
        })),
        ("little-keys", BallDress.LittleKeys),
    ];

    /// <summary>
    /// Blue stripes 0, red bow 1, green dots 2, white bow 3.
    /// </summary>
    public static IReadOnlyList<(string Name, Sculpture Look)> Bows { get; } =
    [
        ("blue-stripes", BallDress.Bow(Cloth(new(92, 140, 204)), c =>
        {
            foreach (var side in AnimalParts.Sides)
                for (var i = 0; i < 3; i++)
                    c.Rod(White, 0.5f, 0.5f, 0, new(side * (2.6f + i * 2), -2 - i * 0.6f, 1.8f), new(side * (2.6f + i * 2), 2 + i * 0.6f, 1.8f));
        })),
        ("red-bow", BallDress.RedBow),
        ("green-dots", BallDress.Bow(Cloth(new(78, 146, 84)), c =>
        {
            foreach (var side in AnimalParts.Sides)
                foreach (var (x, y) in new[] { (3.4f, 0.8f), (5, -2), (6.8f, 1), (3, -1.6f), (7.6f, -2.4f) })
                    c.Ball(White, new(side * x, y, 1.5f), new Vector3(0.8f, 0.8f, 0.5f));
        })),
        ("white-bow", BallDress.Bow(Cloth(new(232, 226, 214)))),
    ];

    /// <summary>All thirteen, kind by kind.</summary>
    public static IReadOnlyList<(int Kind, int Value, string Name, Sculpture Look)> Things { get; } =
        [.. new[] { Masks, Necklaces, Bows }.SelectMany((things, kind) => things.Select((thing, value) => (kind, value, thing.Name, thing.Look)))];

    /// <summary>Mask, necklace and bow by their numbers.</summary>
    public static readonly (int Mask, int Necklace, int Bow) Eighth = (2, 3, 1);

    /// <summary>
    /// No one here wears mask 2. Necklace 3 and bow 1 occur once each and the other necklaces and
    /// bows twice, so with the eighth guest each necklace and each bow is worn by two. Changing one
    /// guest upsets that count.
    /// </summary>
    public static readonly (int Mask, int Necklace, int Bow)[] Here = [(0, 0, 1), (1, 3, 3), (3, 1, 0), (4, 2, 2), (0, 2, 3), (3, 0, 2), (4, 1, 0)];

    /// <summary>A picture of a guest, 22 wide and 26 high, from its middle. Who has come has a tick; who has no name has a swallow.</summary>
    public static void Card(Clay c, (int Mask, int Necklace, int Bow) guest, bool isTicked)
    {
        c.Block(isTicked ? Paper : Paper.Lit(0.06f), default, new(24, 31, 0.8f), 0.4f);
        // The coloured field is 21.4 high around -3.4 and so ends at 7.3. Below it the paper runs
        // on to 15.5, which leaves a strip for name and tick, or for the swallow.
        c.Block(Glaze(isTicked ? new(150, 178, 170) : new(238, 190, 110)), new(0, -3.4f, 0.5f), new(21, 21.4f, 0.5f), 0.3f);
        // Bust keeps the coordinates of the standing figure and is not centred, so the shift of
        // 44.4 is what brings head and shoulders into the field at a third of their size.
        using (c.At(0, 44.4f, 1.6f, 0, 0, 0, 0.33f))
            c.Put(Bust(guest));
        if (isTicked)
        {
            // Three short strokes stand for a written name; i % 2 makes them slope down, up and
            // down.
            for (var i = 0; i < 3; i++)
                c.Rod(Dark, 0.28f, 0.28f, 0, new(-9 + i * 4.4f, 10.6f + i % 2 * 0.8f, 0.6f), new(-6 + i * 4.4f, 11 - i % 2 * 0.6f, 0.6f));
            c.Rod(Glaze(new(60, 146, 84)), 0.8f, 0.8f, 0, new(5, 11, 0.8f), new(7, 13.4f, 0.8f), new(11, 7.4f, 0.8f));
        }
        else
            using (c.At(0, 11, 0.6f, 0, 0, 38, 0.09f))
                c.Cut(Glaze(new(46, 72, 134)), Engraving.SwallowOutline, 6, 1);
    }

    /// <summary>Nobody's head: one looks at what it wears.</summary>
    private static Sculpture Bust((int Mask, int Necklace, int Bow) guest) => new(c =>
    {
        Material shade = Glaze(new(112, 92, 116));
        var neck = Pose.Standing.Neck;
        c.Rod(shade, 5, 6, 0, neck + new Vector3(0, -10, 0), neck + new Vector3(0, 3, 0));
        c.Ball(shade, neck + new Vector3(0, -21, 3), new Vector3(13, 15, 12.4f));
        // Colours go by mask number. Place 2 is left at default because only the eighth guest has
        // mask 2, and that guest gets the cape instead. A guest in Here with mask 2 would need a
        // real colour there.
        if (guest != Eighth)
            c.Garment(Cloth(new[] { new SKColor(196, 92, 84), new(112, 146, 104), default, new(206, 158, 84), new(138, 108, 156) }[guest.Mask]), 1.4f, 0,
                (neck + new Vector3(0, -2, 0), 8.8f, 8.6f), (neck + new Vector3(0, 4, 0), 17.2f, 13.6f), (neck + new Vector3(0, 14, 0), 21.8f, 18), (neck + new Vector3(0, 30, 0), 23.6f, 20));
        BallDress.Wear(c, Pose.Standing, Masks[guest.Mask].Look, Necklaces[guest.Necklace].Look, Bows[guest.Bow].Look, cape: guest == Eighth);
        // The garment reaches 30 below the neck and the cut is made at 25, so its lowest edge does
        // not show.
        c.CutBelow(neck.Y + 25);
    });

    /// <summary>
    /// Gives the masks built here the same face and eyes; more then adds what makes the animal, in
    /// the same coordinates.
    /// </summary>
    private static Sculpture Mask(Material m, Action<Clay> more) => new(c =>
    {
        c.Cut(m, "M0 4.6C3 6.4 8 7 11 4.4C14.4 1 14 -5 11 -6.8C7 -8.4 3 -7.6 0 -6.4C-3 -7.6 -7 -8.4 -11 -6.8C-14 -5 -14.4 1 -11 4.4C-8 7 -3 6.4 0 4.6Z", 1.8f, 0.7f);
        BallDress.Eyes(c, m);
        more(c);
    });
}
