using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>A small elephant, as high as a table. She says everything with her trunk, and the rest with her ears.</summary>
public static class Elephant
{
    private static readonly Material
        Skin = new(new(158, 176, 212), Grain.Leather, 0.5f, 0.5f), Inside = new(new(232, 158, 164), Grain.Leather, 0.4f, 0.3f),
        Nail = new(new(240, 222, 206), Grain.None), Hair = new(new(92, 82, 116), Grain.Cloth);

    /// <summary>Where her trunk begins, seen from the middle of her head.</summary>
    private static readonly Vector3 Root = new(0, 4, 17);

    /// <summary>Her trunk hangs down, and its tip is curious.</summary>
    public static ElephantPose Waiting { get; } = new([new(0, 22, 38), new(2, 42, 37), new(5, 57, 40), new(10, 60, 50), new(13, 54, 55)]);

    /// <summary>Is that for her?</summary>
    public static ElephantPose Asking { get; } = new([new(0, 19, 42), new(3, 22, 58), new(9, 12, 72), new(12, -3, 76)], Ears: 34, Nod: -8);

    /// <summary>The tip of her trunk is in her mouth, and her eyes are shut.</summary>
    public static ElephantPose Eating { get; } = new([new(6, 25, 40), new(15, 39, 42), new(13, 46, 34), new(5, 38, 28), new(1, 30, 25)], Ears: 8, Nod: 5, IsContent: true);

    /// <summary>Two moments of a wave.</summary>
    public static ElephantPose Waving(int moment) => moment == 0
        ? new([new(-9, 18, 36), new(-25, 15, 46), new(-38, -4, 46), new(-38, -28, 42), new(-29, -38, 42)], Ears: 26, Nod: -6, Tilt: 5)
        : new([new(-9, 18, 36), new(-26, 15, 46), new(-43, 0, 44), new(-53, -20, 40), new(-63, -25, 40)], Ears: 12, Nod: -6, Tilt: -4);

    /// <summary>All of her, on her four feet.</summary>
    /// <param name="onTrunk">What she wears or holds: it gets the way of her trunk, seen from the middle of her head.</param>
    public static Sculpture In(ElephantPose pose, Action<Clay, Vector3[]>? onTrunk = null) => new(c =>
    {
        c.Ball(Skin, new(0, -60, -22), new Vector3(33, 31, 38));
        c.Ball(Skin, new(0, -66, 8), new Vector3(27, 25, 20), join: 14);
        foreach (var side in AnimalParts.Sides)
            foreach (var (x, z) in new[] { (17f, 6f), (19, -38) })
            {
                c.Rod(Skin, 13, 12, 8, new(side * x, -46, z), new(side * x, -9, z + 2));
                c.Ball(Skin, new(side * x, -6, z + 3), new Vector3(14, 7, 14), join: 3);
            }
        foreach (var side in AnimalParts.Sides)
            foreach (var (x, z) in new[] { (17f, 6f), (19, -38) })
                for (var toe = -1; toe <= 1; toe++)
                    c.Ball(Nail, new(side * x + toe * 7, -4, z + 15.6f - toe * toe * 2.4f), new Vector3(3.2f, 3, 2));
        c.Bend(Skin, 3, 1.8f, 0, new(0, -72, -57), new(5, -60, -66), new(9, -42, -66));
        c.Ball(Hair, new(9, -38, -66), new Vector3(2.6f, 6, 2.6f));
        using var head = AtHead(c, pose);
        c.Put(Head(pose, onTrunk));
    });

    /// <summary>Only what she wears or holds, where it is in that pose.</summary>
    public static Sculpture Worn(ElephantPose pose, Action<Clay, Vector3[]> onTrunk) => new(c =>
    {
        using var head = AtHead(c, pose);
        onTrunk(c, [Root, .. pose.Trunk]);
    });

    private static Clay.Restore AtHead(Clay c, ElephantPose pose) => c.At(0, -90, 26, pose.Turn, pose.Nod, pose.Tilt, 1.08f);

    /// <summary>Seen from the middle of her head.</summary>
    public static Sculpture Head(ElephantPose pose, Action<Clay, Vector3[]>? onTrunk = null) => new(c =>
    {
        Vector3[] trunk = [Root, .. pose.Trunk];
        c.Ball(Skin, new(0, -2, 0), new Vector3(27, 25, 23));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Skin, new(side * 9, -15, 3), new Vector3(14, 13, 14), join: 8);
            c.Ball(Skin, new(side * 13, 10, 8), new Vector3(14, 12, 13), join: 7);
        }
        c.Ball(Skin, new(0, 24, 14), new Vector3(8.6f, 6, 8), join: 5);
        c.Bend(Skin, 11.4f, 4.6f, 7, trunk);
        c.Ball(Inside, new(0, 21, 20), new Vector3(6.6f, 2.4f, 4.4f));
        if (pose.IsContent)
            c.ClosedEyes(0.86f, 0, 3.8f);
        else
            c.Eyes(0.94f, 0, 4.8f, Skin.Lit(-0.14f), 1.24f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Hair, 0.8f, 0.6f, 0, [.. new[] { (0.5f, 19f), (0.64f, 19.6f), (0.8f, 18.6f), (0.92f, 16.4f) }.Select(smile => c.Skin(new(0, smile.Item2, 0), new(side * smile.Item1, 0, 1)))]);
            for (var lash = 0; lash < 3; lash++)
            {
                var root = c.Skin(new(0, pose.IsContent ? 3 : -5.6f, 0), new(side * (0.84f + lash * 0.3f), 0, 1));
                c.Rod(AnimalParts.Black, 0.75f, 0.3f, 0, root, root + new Vector3(side * (1.6f + lash * 1.5f), pose.IsContent ? 3 : -3.6f + lash * 0.6f, 1.6f));
            }
            c.Blush(Skin, new SKColor(240, 130, 150, 150), new(side * 20, 12, 17), 8);
        }
        // Folds, closer together towards the tip.
        for (var i = 1; i < trunk.Length; i++)
            foreach (var share in i + 1 < trunk.Length ? new[] { 0.2f, 0.7f } : [0.1f])
            {
                var (at, way) = On(trunk, i - 1 + share);
                c.Collar(Skin.Lit(-0.12f), at, way, (11.4f - 6.8f * (i - 1 + share) / (trunk.Length - 1)) * 0.97f, 0.55f);
            }
        var ahead = Vector3.Normalize(trunk[^1] - trunk[^2]);
        using (c.Along(trunk[^1], MathF.Abs(ahead.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY, ahead))
            foreach (var side in AnimalParts.Sides)
                c.Ball(Inside.Lit(-0.5f), new(side * 1.8f, 0, 4.2f), new Vector3(1.2f, 1.6f, 0.9f));
        onTrunk?.Invoke(c, trunk);
        foreach (var side in AnimalParts.Sides)
            Ear(c, side, pose.Ears);
        for (var i = -2; i <= 2; i++)
            c.Tuft(Hair, new(0, -8, 0), new(i * 0.16f, -1, 0.1f + i % 2 * 0.2f), new(i * 3 + 1, -8 + i * i * 0.8f, 4), 1.7f, 0);
    });

    /// <summary>A place on the way of a trunk, and where it leads from there.</summary>
    public static (Vector3 At, Vector3 Way) On(Vector3[] trunk, float at)
    {
        var i = Math.Min((int)at, trunk.Length - 2);
        return (Vector3.Lerp(trunk[i], trunk[i + 1], at - i), Vector3.Normalize(trunk[i + 1] - trunk[i]));
    }

    private static void Ear(Clay c, int side, float forward)
    {
        using var root = c.At(side * 21, -6, -4, side * (20 - forward), 0, side * -5);
        c.Ball(Skin, new(side * 20, -7, 0), new Vector3(25, 23, 3.4f));
        c.Ball(Skin, new(side * 16, 15, 0), new Vector3(16, 19, 3.2f), join: 9);
        c.Ball(Inside, new(side * 20, -7, 3), new Vector3(18, 16, 3.4f));
        c.Ball(Inside, new(side * 16, 13, 3), new Vector3(10.4f, 13, 3.2f), join: 7);
    }
}

/// <summary>How she holds her head.</summary>
/// <param name="Trunk">Its way, seen from the middle of her head.</param>
/// <param name="Ears">How many degrees they are turned to the front.</param>
public sealed record ElephantPose(Vector3[] Trunk, float Ears = 16, float Nod = 4, float Tilt = 3, float Turn = 0, bool IsContent = false);
