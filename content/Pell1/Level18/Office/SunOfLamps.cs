using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>A sun of 25 bulbs: a hexagon of nineteen, and one at the end of each ray.</summary>
internal static class SunOfLamps
{
    /// <summary>From a bulb to the next, in centimetres.</summary>
    private const float Between = 22;

    /// <summary>How many bulbs away from the middle, and where.</summary>
    private static readonly (int Ring, Vector2 Place)[] Bulbs =
    [
        .. from row in Enumerable.Range(-2, 5)
           from i in Enumerable.Range(0, 5 - Math.Abs(row))
           let place = new Vector2(i - (4 - Math.Abs(row)) / 2f, row * 0.866f)
           select ((int)MathF.Round(place.Length() + 0.1f), place * Between),
        .. Enumerable.Range(0, 6).Select(ray => (3, new Vector2(MathF.Cos(ray * MathF.Tau / 6), MathF.Sin(ray * MathF.Tau / 6)) * 3 * Between)),
    ];

    public const int Rings = 4;

    /// <summary>Dark. Its middle is the place.</summary>
    public static Sculpture Sign { get; } = new(c =>
    {
        Material gold = Glaze(new(236, 164, 56)), pale = Glaze(new(244, 206, 122));
        for (var ray = 0; ray < 6; ray++)
        {
            using (c.At(0, 0, -7, roll: ray * 60))
                c.Cut(pale, "M-12 -54L12 -54L0 -86Z", 5, 1);
            using (c.At(0, 0, -5, roll: ray * 60 + 30))
                c.Cut(gold, "M-25 -46L25 -46L0 -112Z", 7, 1.4f);
        }
        c.Ball(OfficeClay.Coral, new(0, 0, -4), new Vector3(64, 64, 7));
        c.Ball(gold, default, new Vector3(59, 59, 7));
        foreach (var (ring, place) in Bulbs)
        {
            c.Ring(Brass, new(place.X, place.Y, Deep(ring)), 8.4f, 1.6f);
            c.Ball(OfficeClay.Unlit, new(place.X, place.Y, Deep(ring) + 2), new Vector3(7.8f, 7.8f, 6.4f));
        }
    });

    /// <summary>The bulbs so far from the middle, when they burn.</summary>
    public static Sculpture Lit(int ring) => new(c =>
    {
        foreach (var (_, place) in Bulbs.Where(bulb => bulb.Ring == ring))
            c.Ball(OfficeClay.Burning, new(place.X, place.Y, Deep(ring) + 2.4f), new Vector3(8.2f, 8.2f, 6.8f));
    });

    private static float Deep(int ring) => ring == 3 ? 1 : 6 - ring * ring * 0.4f;
}
