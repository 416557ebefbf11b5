using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>The photo as the lens shows it: three friends, a cart of trunks, and behind it small boots. Each of the four wears an
/// animal.</summary>
internal static class ThreeFriends
{
    public const float Width = 500, Height = 320;

    /// <summary>The bird and the octopus on two hats, the bees on the boots, the gorilla on a cap: in the order of the wheels
    /// that ask for them.</summary>
    public static readonly (string Animal, SKPoint Place)[] Badges =
        [("game-icons:egyptian-bird", new(50, 90)), ("game-icons:octopus", new(251, 100)), ("game-icons:bee", new(479, 270)),
            ("game-icons:gorilla", new(150, 78))];

    /// <summary>A page of help: each of them beside his animal.</summary>
    public static Painting WhoWearsWhat { get; } = TipPage.Of("who-wears-what", p =>
    {
        for (var i = 0; i < Badges.Length; i++)
        {
            var x = 125 + i * 186f;
            Wearer(p, i, x, 130, 120, TipPage.Ink);
            p.Arrow(x, 190, x, 262);
            Badge(p, Badges[i].Animal, x, 336, 56);
        }
    });

    /// <summary>The whole photo, five strips side by side.</summary>
    public static void Draw(Painter p, float x, float y, float width)
    {
        using var place = p.At(x, y, 0, width / Width);
        for (var i = 0; i < DarkPhoto.Strips; i++)
            using (p.At(i * Width / DarkPhoto.Strips, 0))
                DarkPhoto.Strip(i, 1).Draw(p);
        foreach (var (animal, at) in Badges)
            Badge(p, animal, at.X, at.Y, 9);
    }

    /// <summary>An animal on a round patch. The same signs stand on locks and maps.</summary>
    public static void Badge(Painter p, string animal, float x, float y, float radius)
    {
        using var patch = Paths.Circle(x, y, radius);
        p.Fill(patch, new(250, 240, 216));
        p.Line(patch, new(150, 60, 48), radius * 0.14f);
        p.Print(animal, x, y, radius * 1.45f, new(66, 38, 44));
    }

    /// <summary>What is worn by one of the four, about (x, y).</summary>
    public static void Wearer(Painter p, int number, float x, float y, float size, SKColor ink)
    {
        (string Outline, float X)[] things = number switch
        {
            0 => [(DarkPhoto.FeatherHat, 0), (DarkPhoto.Feather, 0)],
            1 => [(DarkPhoto.WideHat, 0)],
            2 => [(DarkPhoto.Boot, 0), (DarkPhoto.Boot, 24)],
            _ => [(DarkPhoto.Cap, 0)],
        };
        using var whole = Paths.Make(b =>
        {
            foreach (var (outline, right) in things)
                b.AddPath(Paths.Parse(outline), right, 0);
        });
        var scale = size / MathF.Max(70, whole.Bounds.Width);
        using (p.At(x - whole.Bounds.MidX * scale, y - whole.Bounds.MidY * scale, 0, scale))
            p.Fill(whole, ink);
    }
}
