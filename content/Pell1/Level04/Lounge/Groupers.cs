/*
 * Models the Director as one sculpture, built from back to front: flat fins from outlines, four
 * joined balls for the body, then folds, colour, the side fin and the eye. The outlines and rays
 * are drawn at ten times the size and come down through Drawn. Whatever lies on the skin goes
 * through Side, which finds the depth on the ball remembered in body, so those steps can only
 * follow the balls.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The Director: a grouper as old as the hotel. He looks at people as if they had no appointment.</summary>
internal static class Groupers
{
    private static readonly Material Skin = new(new(202, 146, 98), Grain.Leather, 0.8f, 0.5f), Fin = new(new(160, 104, 76), Grain.Leather, 0.8f, 0.4f),
        Fold = new(new(74, 44, 44), Grain.None);

    public static Sculpture Director { get; } = new(c =>
    {
        foreach (var outline in new[]
        {
            "M176 96C190 40 214 24 226 20C234 30 240 40 250 44C262 26 276 16 288 14C294 26 300 38 312 42C324 26 338 20 350 20C356 32 362 44 374 50C386 38 400 36 412 40C424 66 446 92 478 140C400 150 280 130 176 96Z",
            "M520 152C556 120 586 104 606 108C618 150 618 236 604 276C582 276 552 256 520 228Z",
            "M330 280C352 318 396 344 430 340C440 318 432 290 414 262Z",
            "M170 280C176 322 196 346 222 348C232 330 226 308 214 284Z",
        })
            using (Drawn(c))
                c.Cut(Fin, outline, 16, 6);
        Rays(c, (230, 90, 226, 30), (284, 90, 287, 24), (340, 96, 349, 30), (396, 110, 411, 50));
        // Six rays start 10 apart and end 25 apart, so the tail opens from 50 to 125 in outline
        // units.
        Rays(c, [.. Enumerable.Range(0, 6).Select(i => (536f, 166f + i * 10, 598f, 128f + i * 25))]);

        c.Ball(Skin, new(-2.4f, -16.6f, 0), new Vector3(21, 11.8f, 7.6f));
        c.Ball(Skin, new(-16.4f, -15.6f, 0), new Vector3(12.2f, 9.2f, 6.8f), join: 5);
        c.Ball(Skin, new(15, -16, 0), new Vector3(10.4f, 5.6f, 3.6f), join: 6);
        c.Ball(Skin.Lit(0.12f), new(-22.4f, -11.2f, 0), new Vector3(6.6f, 3.4f, 5.4f), join: 1);
        // Taken directly after the fourth ball, since Last moves on with the next shape and the
        // folds, spots and eye all need this number.
        var body = c.Last;
        c.Bend(Fold, 0.5f, 0.3f, 0, [.. new[] { (-27.6f, -13.6f), (-25.6f, -13.9f), (-23.2f, -13.4f), (-20.6f, -12), (-18.4f, -9.6f) }.Select(at => Side(c, at.Item1, at.Item2, body))]);
        // The square bends the gill into an arc: x is -8.4 in the middle (i = 0) and -10.96 at
        // both ends (i = -4 and 4), where y is -22.6 and -8.2.
        c.Bend(Fold, 0.34f, 0.34f, 0, [.. Enumerable.Range(-4, 9).Select(i => Side(c, -8.4f - i * i * 0.16f, -15.4f + i * 1.8f, body))]);
        c.Blush(Skin, new(66, 50, 62, 190), new(-3, -31, 2), 12);
        foreach (var x in new[] { -19f, -6, 7 })
            c.Blush(Skin, new(250, 224, 178, 190), new(x, -4.6f, 4), 9);
        var dice = new Dice(new SKRect(0, 0, 62, 35));
        // Every third spot is dark, 12 of 34. Each takes its throws in the order x, y, size, so
        // one more throw in between moves the spots after it.
        for (var i = 0; i < 34; i++)
            c.Blush(Skin, i % 3 == 0 ? new(84, 50, 44, 150) : new(244, 208, 150, 120), Side(c, dice.Between(-14, 20), dice.Between(-25, -9), body), dice.Between(1, 2.4f));

        using (c.At(-7.6f, -13.6f, 7, turn: -20))       // like a hand in a pocket
        {
            c.Cut(Skin.Lit(0.06f), "M0 -2C3.8 -4.4 9.8 -4 11.8 -1C11.4 2.6 6.8 4.6 2.2 3.4C0.6 2 -0.4 1 0 -2Z", 1.2f, 0.5f);
            for (var i = 0; i < 5; i++)
                c.Rod(Fin, 0.24f, 0.14f, 0, new(1.4f, -0.8f + i * 0.5f, 0.6f), new(10, -2.2f + i * 1.2f, 0.6f));
        }
        Eye(c, Side(c, -18.2f, -20.4f, body));
    });

    /// <summary>A heavy lid.</summary>
    private static void Eye(Clay c, Vector3 place)
    {
        // Set 0.9 back from the skin so that the socket sits in the head. The frame lasts to the
        // end of the method, and the spots beside the eye count from it too.
        using var eye = c.At(place.X, place.Y, place.Z - 0.9f, turn: -12, nod: -14);
        c.Ball(Skin.Lit(-0.2f), default, new Vector3(3.1f, 3, 1.6f));
        c.Ball(Glaze(new(250, 206, 96)), new(0, 0.2f, 0.8f), new Vector3(2.3f, 2.2f, 1.7f));
        c.Ball(Glaze(Ink), new(-0.5f, 0.6f, 1.9f), new Vector3(1.1f, 1.2f, 0.8f));
        c.Ball(White, new(-1, 0.1f, 2.6f), 0.34f);
        // The lid reaches to z 3.2, the yellow ball only to 2.5, so its upper half disappears
        // beneath it.
        c.Ball(Skin.Lit(0.08f), new(0, -1.5f, 0.9f), new Vector3(3, 1.7f, 2.3f));
        foreach (var (x, y) in new[] { (-6.8f, 3.4f), (-5.4f, 2.6f), (-4, 4) })
            c.Ball(Fold, new(x, y, 0.4f), new Vector3(0.34f, 0.34f, 0.5f));
    }

    /// <summary>Outlines are ten times as large.</summary>
    private static Clay.Restore Drawn(Clay c) => c.At(-31, -34.8f, 0, scale: 0.1f);

    private static Vector3 Side(Clay c, float x, float y, int body) => c.Skin(new(x, y, 0), Vector3.UnitZ, body);

    /// <summary>
    /// Opens its own Drawn, so call it outside of one, or the scale would count twice.
    /// </summary>
    private static void Rays(Clay c, params (float FromX, float FromY, float ToX, float ToY)[] rays)
    {
        using var drawn = Drawn(c);
        foreach (var ray in rays)
            c.Rod(Fin.Lit(-0.24f), 5, 3, 0, new(ray.FromX, ray.FromY, 7), new(ray.ToX, ray.ToY, 7));
    }
}
