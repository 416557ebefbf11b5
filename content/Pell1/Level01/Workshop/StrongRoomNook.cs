using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>What the workshop sees of the strong room when its steel door stands open. One of its centimetres is a pixel of the wall.</summary>
/// <param name="door">The opening.</param>
internal sealed class StrongRoomNook(SKRect door)
{
    private const float Deep = 290, Leaf = 170, ChairZ = -165;

    private static readonly Material Steel = new(new(124, 132, 146), Grain.Plaster, 1, 0.3f, 0.2f), Lit = new(new(255, 214, 140), Grain.None) { Glow = 0.8f };

    private readonly Sculpture whole = new(c =>
    {
        c.Reach = 70;
        c.Put(new(room => Room(room, door)));
        c.Put(new(leaf => OpenLeaf(leaf, door)));
        foreach (var chair in new[] { WingChair.Empty, WingChair.Taken })
            c.Put(new(there =>
            {
                using (there.At(door.MidX + 16, door.Bottom, ChairZ, -14, scale: 1.86f))
                    there.Put(chair);
            }));
    });

    /// <summary>The room with the chair that waits for him.</summary>
    public Sculpture Open => whole.Without(3);

    /// <summary>Grandfather in it, as far as the door doesn't hide him.</summary>
    public Sculpture Grandfather => whole.Without(2).Only(3);

    /// <summary>Where all that can be seen: through the opening, and before it where the door is.</summary>
    public SKPath Seen(Stage stage) => Paths.Make(b =>
    {
        b.AddRect(door);
        b.AddPoly([new(door.Left - 14, door.Top), stage.InPicture(door.Left - 14, door.Top, Leaf), stage.InPicture(door.Left + 3, door.Top, Leaf),
            stage.InPicture(door.Left + 3, door.Bottom, Leaf), stage.InPicture(door.Left - 14, door.Bottom, Leaf), new(door.Left - 14, door.Bottom)], true);
    });

    private static void Room(Clay c, SKRect door)
    {
        c.Block(Steel.Lit(-0.5f), new(door.MidX, door.MidY, -Deep - 6), new(door.Width + 120, door.Height + 60, 8), 1);
        for (var row = 0; row < 4; row++)
        {
            var y = door.Top + (row + 0.5f) * door.Height / 4;
            for (var i = -1; i < 3; i++)
                c.Block(Steel.Lit((row + i) % 2 * 0.04f - 0.2f), new(door.Left + 36 + i * 96, y, -Deep), new(92, door.Height / 4 - 4, 10), 5);
            for (var i = 0; i < 3; i++)
                c.Block(Steel.Lit((row + i) % 2 * 0.04f - 0.1f), new(door.Right + 4, y, -Deep / 6 - i * Deep / 3), new(10, door.Height / 4 - 4, Deep / 3 - 4), 5);
        }
        for (var i = 0; i < 6; i++)
            c.Block(Material.Oak.Lit(i % 3 * 0.05f - 0.2f) with { Carved = 6 }, new(door.MidX, door.Bottom + 4, -24 - i * 48), new(door.Width + 20, 8, 46), 2);
        var clocks = WallClocks.Showing(hour: 9.75f / 12, minute: 0.75f);
        foreach (var (i, x, y) in new[] { (9, 1290f, 386f), (3, 1352, 350), (8, 1404, 398), (6, 1300, 476), (7, 1406, 486) })
            using (c.At(x, y, 8 - Deep, scale: 2.1f))
                c.Put(clocks[i]);
        c.Rod(Makings.Dark, 1.6f, 1.6f, 0, new(1338, door.Top - 20, -110), new(1338, door.Top + 22, -110));
        c.Ball(Lit, new(1338, door.Top + 34, -110), 11);
    }

    /// <summary>It points at the viewer, with its three bands.</summary>
    private static void OpenLeaf(Clay c, SKRect door)
    {
        c.Block(Steel, new(door.Left - 4, door.MidY, Leaf / 2), new(14, door.Height, Leaf), 5);
        foreach (var share in new[] { 0.1f, 0.5f, 0.9f })
        {
            var y = door.Top + door.Height * share;
            c.Block(Steel.Lit(0.1f), new(door.Left + 2, y, Leaf / 2), new(10, 26, Leaf - 6), 4);
            for (var i = 0; i < 5; i++)
                c.Ball(Steel.Lit(0.2f), new(door.Left + 7, y, 18 + i * 34), new Vector3(4, 5, 5));
        }
    }
}
