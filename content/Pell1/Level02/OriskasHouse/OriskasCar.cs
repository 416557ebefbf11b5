using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Oriska's small round car, mint like her tiles. Its nose points to the right.</summary>
internal static class OriskasCar
{
    private static readonly Material Paint = SurgeryMaterials.MintEnamel.Of(new(96, 206, 160)) with { Gloss = 0.7f },
        Roof = SurgeryMaterials.CreamEnamel.Lit(-0.08f) with { Gloss = 0.7f }, Seats = SurgeryMaterials.PinkLeather,
        Pane = Makings.Glass(new(150, 200, 226)) with { Clear = 0.72f }, Gleam = Makings.White with { Clear = 0.5f };

    public static Sculpture Whole { get; } = new(c =>
    {
        Body(c);
        Inside(c);
        Panes(c);
        Outside(c);
    });

    /// <summary>The morning leans on them in two stripes.</summary>
    private static void Panes(Clay c)
    {
        c.Ball(Pane, new(-4, -39, 0), new Vector3(31.8f, 26.8f, 18.6f));
        c.Ball(Gleam, new(-4, -39, 0), new Vector3(32, 27, 18.8f));
        using (c.At(0, -50, 0, roll: 28))
            foreach (var (from, to) in new[] { (-60f, -19f), (-14.4f, -12.4f), (-10.6f, 8f), (12.6f, 14.4f), (16.2f, 60f) })
                c.Block(Gleam, new((from + to) / 2, 0, 0), new(to - from, 120, 60), 0.1f, cut: true);
    }

    private static void Body(Clay c)
    {
        c.Cut(Paint, "M-47 -15C-50 -26 -46 -37 -36 -39L18 -40C32 -39 44 -34 47 -26L47 -15Z", 40.4f, 6);
        c.Ball(Roof, new(-4, -39, 0), new Vector3(33, 28, 19.2f), join: 3);
        foreach (var x in new[] { -30f, 31 })
            foreach (var side in MachineParts.Sides)
                MachineParts.Mudguard(c, Paint, x, side * 20.6f, 11);
        c.Ball(Paint.Lit(-0.3f), new(-4, -39, 0), new Vector3(30.6f, 25.8f, 17.6f), cut: true);
        foreach (var window in new[] { "M20 -43C17 -52 11 -59 2 -60L0 -60L0 -43Z", "M-5 -43L-5 -60C-15 -60 -23 -53 -27 -43Z" })
            c.Cut(Paint, window, 90, 1.4f, cut: true);
        foreach (var x in new[] { -37f, 29 })
            c.Block(Roof, new(x, -49, 0), new(26, 11, 22), 3, cut: true);
    }

    private static void Inside(Clay c)
    {
        foreach (var x in new[] { -2f, -23 })
            using (c.At(x, -34, 0, roll: -10))
                c.Block(Seats, default, new(5, 27, 30), 2.2f);
        using (c.At(14, -43, 7, 90, -24))
            c.Ring(SurgeryMaterials.CreamEnamel, default, 5.4f, 0.9f);
    }

    private static void Outside(Clay c)
    {
        foreach (var x in new[] { -30f, 31 })
            foreach (var side in MachineParts.Sides)
                MachineParts.Wheel(c, x, side * 21, 11, SurgeryMaterials.CreamEnamel.Lit(-0.14f));
        c.Block(MachineParts.Rubber, new(0, -12, 0), new(32, 6, 47), 2);
        foreach (var side in MachineParts.Sides)
        {
            Lamp(c, side);
            c.Ball(MachineParts.Red, new(-46, -31, side * 17), new Vector3(2.4f, 3.4f, 2.6f));
            c.Rod(SurgeryMaterials.Chrome, 0.8f, 0.8f, 0, new(-16, -26, side * 20), new(17, -26, side * 20));
            c.Bend(SurgeryMaterials.Chrome, 0.8f, 0.8f, 0, new(-36, -41, side * 17.6f), new(-20, -42, side * 20.4f),
                new(12, -42, side * 20.4f), new(34, -39, side * 17));
            c.Rod(Paint.Lit(-0.5f), 0.35f, 0.35f, 0, new(-2.5f, -41, side * 20.9f), new(-2.5f, -16, side * 20.7f));
            c.Rod(SurgeryMaterials.Chrome, 0.9f, 0.9f, 0, new(1, -35, side * 20.8f), new(6.4f, -35, side * 20.8f));
        }
        foreach (var x in new[] { -55f, 55 })
            c.Bend(SurgeryMaterials.Chrome, 1.8f, 1.8f, 0, new(x * 0.94f, -14, -22), new(x * 1.03f, -14, -12),
                new(x * 1.03f, -14, 12), new(x * 0.94f, -14, 22));
        c.Bend(SurgeryMaterials.Chrome, 1.2f, 0.7f, 0, new(54, -30, 0), new(50, -38, 0), new(40, -44, 0), new(28, -46, 0));
        for (var i = -3; i <= 3; i++)
            c.Rod(SurgeryMaterials.Chrome, 0.8f, 0.8f, 0, new(53, -31, i * 2.6f), new(54, -25, i * 2.6f));
        c.Block(SurgeryMaterials.CreamEnamel, new(54, -20, 0), new(1.4f, 6, 15), 0.6f);
        Makings.Heart(c, SurgeryMaterials.PinkEnamel, new(9, -32, 20), 3.4f);
    }
    private static void Lamp(Clay c, int side)
    {
        using var there = c.At(40, -33, side * 17, 90 - side * 14, 90);
        c.Turned(Paint, "M0 7L3 5.6C5 3 6.4 0 6.4 -3L0 -3Z", 0.6f);
        c.Turned(SurgeryMaterials.Chrome, "M0 -2L7 -2L7 -4.4L0 -4.4Z", 0.8f);
        c.Ball(MachineParts.Gold, new(0, -4, 0), new Vector3(5.6f, 2.6f, 5.6f));
    }
}
