using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtCylinders()
    {
        var box = ZoomShot(21, test.Area("box of cylinders", 520, 878, 264, 160), Cylinders.Ground);
        box.Rest("other cylinders").Says("Pell_L13_OtherSongs");
        box.Collectable(Cylinder, Cylinders.Cockerel)
            .Hides(test.Part(TestRoom.BoxWithCockerel));
    }
}

/// <summary>A waltz, applause, rain, and a cockerel at six. All of them wake somebody.</summary>
internal sealed class Cylinders() : SmallSet(LabLight.TestRoom, centimetre: 20, above: 34, far: 110)
{
    private static readonly Material Ink = Makings.Glaze(new(52, 46, 62));

    /// <summary>What stays in the box: how far from its middle, and how it is turned.</summary>
    internal static readonly (Sculpture Cylinder, float X, float Turn)[] Others =
        [(LabThings.WaxCylinder(Waltz, new(74, 116, 120)), -19.6f, 6), (LabThings.WaxCylinder(Applause, new(196, 150, 80)), -6.4f, -4), (LabThings.WaxCylinder(Rain, new(96, 92, 150)), 19.6f, -6)];

    private static readonly Cylinders View = new();
    public static Painting Ground { get; } = View.Background("box-of-cylinders");
    public static Painting Cockerel { get; } = View.Part("cockerel-in-the-box");

    protected override void Behind(Painter p) => TestRoom.Behind(p, 620, 900, 2.6f);

    protected override void Build(Set set)
    {
        const float floor = 15;
        set.Shape(TestFurniture.Floor(floor, 0));
        set.Box(LabLight.Raspberry, 0, floor - 2, 0, 54, 22, 9, 1.6f, new(new(66, 40, 62), Grain.Cloth));
        foreach (var (cylinder, x, turn) in Others)
            set.Put(cylinder, x, floor - 3.4f, 0, turn);
        set.Put(Finds.Headphones, 0, floor, 25, turn: 14, scale: 0.5f);
        set.Apart("cockerel-in-the-box", LabThings.Cylinder, 6.6f, floor - 3.4f, 1.4f, turn: 3);
    }

    /// <summary>Two notes that dance.</summary>
    private static void Waltz(Clay c)
    {
        foreach (var (x, y) in new[] { (-2.6f, 1.4f), (1.4f, 0.6f) })
        {
            c.Ball(Ink, new(x, y, 0), new Vector3(0.9f, 0.7f, 0.3f));
            c.Rod(Ink, 0.24f, 0.24f, 0, new(x + 0.8f, y, 0), new(x + 0.8f, y - 3.6f, 0));
        }
        c.Rod(Ink, 0.4f, 0.4f, 0, new(-1.8f, -2.2f, 0), new(2.2f, -3, 0));
    }

    private static void Applause(Clay c)
    {
        c.Sign(Sense.Hand, new(-1.6f, 0.2f, 0), 2.2f);
        using var other = c.At(2, 0.2f, 0.1f, 180);
        c.Sign(Sense.Hand, new(0, 0, 0), 2.2f);
    }

    private static void Rain(Clay c)
    {
        var cloud = Makings.Glaze(new(126, 136, 160));
        c.Ball(cloud, new(-1.4f, -1.2f, 0), new Vector3(1.7f, 1.1f, 0.4f));
        c.Ball(cloud, new(0.9f, -1.5f, 0), new Vector3(1.9f, 1.4f, 0.4f), join: 0.2f);
        for (var i = 0; i < 4; i++)
            c.Rod(Makings.Glaze(new(70, 130, 206)), 0.24f, 0.24f, 0, new(-2 + i * 1.3f, 0.6f, 0), new(-2.5f + i * 1.3f, 2.2f, 0));
    }
}
