using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The wall of the workshop with the steel door, so near that it frames what lies behind.</summary>
internal sealed class StrongRoomDoorway : Room
{
    private static readonly SKRect Opening = new(440, 40, 1480, 1120);
    private static readonly Material Steel = new(new(142, 152, 170), Grain.Plaster, 1, 0.3f, 0.25f);

    private static readonly int[] Angles = [0, 5, 12, 21, 31, 41, 51, 60, 68, 80, 85, 89];

    private static readonly StrongRoomDoorway View = new();
    /// <summary>The steel door from shut to wide open: it swings towards the viewer, about its left edge.</summary>
    public static IReadOnlyList<Painting> Door { get; } = [.. Angles.Select(angle => View.Part($"strong-room-door-{angle}"))];
    /// <summary>The wall of the workshop around the door, in front of everything.</summary>
    public static Painting Frame { get; } = View.Part("strong-room-frame");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(54, 32, 74), Corners: 0.6f, Grain: 0.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(118, 108, 126), new(96, 82, 100));
        s.Lamp(900, -60, 620, new(255, 222, 164), 0.9f, reach: 800, size: 60);
        s.Apart("strong-room-frame", p =>
        {
            using var wall = Paths.Make(b =>
            {
                b.AddRect(new SKRect(-20, -20, 1940, 1100));
                b.AddRect(Opening);
            }, SKPathFillType.EvenOdd);
            using (p.Inside(wall))
            {
                p.Papered(new SKRect(-20, -20, 1940, 800), HouseMaterials.WorkshopPaper, 190);
                p.Panelled(new SKRect(-20, 790, 1940, 1200), HouseMaterials.WorkshopWood, 360);
                p.Lay(Jambs);
            }
        });
        foreach (var angle in Angles)
            s.Apart($"strong-room-door-{angle}", p =>
            {
                using var swung = p.In(Swung(angle));
                // The viewer sees its back as soon as it has passed him.
                p.Lay(angle > 76 ? Inside : Outside);
                p.Fill(Opening, Tone.Shade.Fade(angle / 420f));
            });
    }

    /// <summary>The thick frame, with its rivets.</summary>
    private static readonly Sculpture Jambs = new(c =>
    {
        c.Reach = 60;
        c.Framed(Steel.Lit(-0.2f), Opening with { Bottom = 1180 }, 64, -8, 18, 14);
        for (var y = 70f; y < 1080; y += 190)
            foreach (var x in new[] { Opening.Left - 32, Opening.Right + 32 })
                c.Ball(Steel, new(x, y, 18), new Vector3(13, 13, 7));
    });

    private static readonly Sculpture Outside = new(c => Leaf(c, Steel)), Inside = new(c => Leaf(c, Steel.Lit(0.1f)));

    private static void Leaf(Clay c, Material steel)
    {
        c.Reach = 60;
        c.Board(steel, Opening, -20, 0, 16, lean: 0);
        foreach (var y in new[] { 110f, 560, 960 })
        {
            c.Board(steel.Lit(0.1f), Paths.Rect(Opening.Left + 6, y, Opening.Width - 12, 62), -2, 14, 8, lean: 0);
            for (var i = 0; i < 7; i++)
                c.Ball(steel.Lit(0.2f), new(Opening.Left + Opening.Width * (i + 0.5f) / 7, y + 31, 14), new Vector3(12, 12, 7));
        }
        using var there = c.At(Opening.MidX, 480, 44);
        c.Ring(Material.Brass, default, 156, 17);
        for (var i = 0; i < 5; i++)
            using (c.At(0, 0, 0, roll: i * 72 + 18))
                c.Rod(Material.Brass.Lit(-0.06f), 11, 11, 0, default, new(0, -156, 0));
        c.Ball(Material.Brass, default, new Vector3(38, 38, 26));
    }

    /// <summary>How the leaf is seen when it stands open by an angle.</summary>
    private static SKMatrix Swung(float angle)
    {
        const float far = 2200, eyeX = 960, eyeY = 420;
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        var (hinge, near) = (Opening.Left, sin / far);
        return new(cos - eyeX * near, 0, eyeX * hinge * near + hinge * (1 - cos), -eyeY * near, 1, eyeY * hinge * near, -near, 0,
            1 + hinge * near);
    }
}
