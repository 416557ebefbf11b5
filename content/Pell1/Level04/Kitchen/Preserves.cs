using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>What the hotel has boiled down: jars of three shapes, and the one that matters.</summary>
internal static class Preserves
{
    private static readonly Material Rubber = new(new(204, 62, 54), Grain.Leather, 0.7f, 0.4f, 0.15f),
        Pane = Glass(new(206, 226, 230)) with { Clear = 0.8f };

    public static readonly SKColor[] Jams =
        [new(176, 40, 60), new(226, 132, 44), new(110, 40, 96), new(206, 60, 50), new(150, 160, 60)];

    /// <summary>With paper and string, with a tin lid, or with a cap of cloth.</summary>
    public static Sculpture Jar(int number) => new(c =>
    {
        var jam = Glaze(Jams[number % Jams.Length]);
        switch (number % 3)
        {
            case 0:
                c.Turned(jam, "M0 -0.8L6.8 -0.8L6.8 -10L0 -10Z", 0.6f);
                c.Turned(Pane, "M0 0L7.4 0C8.2 -3 8 -9 5.4 -12L0 -12Z", 0.4f);
                c.Turned(Cloth(number % 2 == 0 ? new(196, 84, 76) : new(96, 132, 160)),
                    "M0 -14.4L5 -14C6 -13 7.6 -11 8.4 -9.4L7.4 -9.2L5.4 -11.6L0 -11.6Z", 0.4f);
                c.Hoop(Paper, -12.4f, 5.8f, 0.5f);
                break;
            case 1:
                c.Turned(jam, "M0 -0.8L4.4 -0.8L4.4 -17L0 -17Z", 0.6f);
                c.Turned(Pane, "M0 0L5 0L5 -18L4.2 -19.4L0 -19.4Z", 0.4f);
                c.Turned(Brass.Lit(-0.1f), "M0 -19L5 -19L5 -21.6L0 -21.8Z", 0.4f);
                break;
            default:
                c.Turned(jam, "M0 -0.8L5.6 -0.8L5.6 -12L0 -12Z", 0.6f);
                c.Turned(Pane, "M0 0L6.2 0L6.2 -12.4L4.6 -14.4L0 -14.4Z", 0.4f);
                c.Turned(Cork, "M0 -13.6L4.2 -13.6L4.8 -16.6L0 -16.6Z", 0.5f);
                break;
        }
        Label(c, number % 3 == 0 ? 7.9f : number % 3 == 1 ? 5 : 6.2f, -5.4f);
    });

    /// <summary>A glass lid on a red ring, held by a bow of wire.</summary>
    public static Sculpture WithRing { get; } = new(c =>
    {
        Body(c);
        c.Hoop(Rubber, -17.2f, 5.2f, 1);
        c.Block(Rubber, new(0, -17, 6.6f), new(2.4f, 1.2f, 2.6f), 0.5f);                     // its tongue
        using (c.At(0, -17.8f, 0))
            Lid(c);
        c.Bend(Steel, 0.45f, 0.45f, 0, new(-6, -13.4f, 0), new(-6.4f, -19, 0), new(0, -22.6f, 0), new(6.4f, -19, 0), new(6, -13.4f, 0));
    });

    /// <summary>Its lid hangs on the wire, its ring is gone.</summary>
    public static Sculpture Opened { get; } = new(c =>
    {
        Body(c);
        c.Turned(Glaze(Jams[0]).Lit(-0.2f), "M0 -16.8L4.4 -16.8L4.4 -17.3L0 -17.3Z", 0.1f);
        using (c.At(0, -16.6f, -6, 0, -74))
            Lid(c);
        c.Bend(Steel, 0.45f, 0.45f, 0, new(-6, -13.4f, 0), new(-6.4f, -17, -5), new(-4, -21, -8));
        c.Bend(Steel, 0.45f, 0.45f, 0, new(6, -13.4f, 0), new(6.4f, -17, -5), new(4, -21, -8));
    });

    private static void Body(Clay c)
    {
        c.Turned(Glaze(Jams[0]), "M0 -0.8L5.8 -0.8L5.8 -13.4L0 -13.4Z", 0.6f);
        c.Turned(Pane, "M0 0L6.4 0L6.6 -13L5.2 -15.4L5.2 -16.8L0 -16.8Z", 0.4f);
        Label(c, 6.6f, -7);
    }

    private static void Lid(Clay c) => c.Turned(Glass(new(198, 220, 224)), "M0 0L5.4 0C5.4 -2.6 2.6 -3.8 0 -3.8Z", 0.4f);

    /// <summary>A strawberry, and what year it was.</summary>
    private static void Label(Clay c, float front, float y)
    {
        c.Block(Paper.Lit(0.06f), new(0, y, front - 0.2f), new(6.4f, 5, 0.9f), 0.3f);
        c.Ball(Glaze(Red), new(-1.4f, y - 0.2f, front + 0.3f), new Vector3(1, 1.3f, 0.5f));
        c.Ball(Green, new(-1.4f, y - 1.5f, front + 0.3f), new Vector3(0.9f, 0.4f, 0.5f));
        foreach (var line in new[] { -0.8f, 0.6f })
            c.Rod(Dark, 0.16f, 0.16f, 0, new(0.4f, y + line, front + 0.3f), new(2.4f, y + line - 0.2f, front + 0.3f));
    }

    /// <summary>The tenant of the larder, with his dinner.</summary>
    public static Sculpture Mouse { get; } = new(c =>
    {
        var fur = new Material(new(150, 140, 146), Grain.Cloth);
        c.Ball(fur, new(0, -3, 0), new Vector3(3.4f, 3.2f, 4));
        c.Ball(fur, new(0, -6.4f, 2.4f), new Vector3(2.3f, 2.2f, 2.6f), join: 1);
        c.Ball(Glaze(Pink), new(0, -6, 5), 0.55f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(fur, new(side * 2.3f, -8.6f, 1.4f), new Vector3(1.7f, 1.8f, 0.6f));
            c.Ball(Glaze(Pink), new(side * 2.3f, -8.5f, 1.9f), new Vector3(1.1f, 1.2f, 0.4f));
            c.Ball(Dark, new(side * 1, -7, 4.3f), 0.42f);
            c.Ball(fur, new(side * 1.6f, -3.4f, 3.8f), new Vector3(0.8f, 1, 0.9f));
            c.Ball(Glaze(Pink), new(side * 2, -0.5f, 3.4f), new Vector3(1, 0.5f, 1.6f));
        }
        c.Block(Glaze(new(244, 192, 74)), new(0, -3.4f, 4.8f), new(2.2f, 1.8f, 1.4f), 0.4f);
        c.Bend(Glaze(Pink), 0.5f, 0.25f, 0, new(0, -1, -3.6f), new(4, -0.6f, -6), new(8, -0.6f, -3), new(10, -0.6f, -4));
    });
}
