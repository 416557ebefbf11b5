using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtCutlery()
    {
        breakfast.Area("forks", BreakfastRoom.CutleryDrawer).Says("Pell_L10_Forks");
        breakfast.Area("tablecloths", BreakfastRoom.LinenDrawers).Says("Pell_L10_Tablecloths");
        var cutlery = ZoomShot(6, breakfast.Area("cutlery", BreakfastRoom.CutleryDrawer), Cutlery.Ground);
        cutlery.Area("forks under blankets", 250, 170, 560, 460).Says("Pell_L10_Forks");
        cutlery.Collectable(Spoon, Cutlery.Spoon);
    }
}

/// <summary>Forks asleep in a row, and one spoon awake.</summary>
internal sealed class Cutlery() : SmallSet(PensionLight.Breakfast, centimetre: 14, above: 64, far: 130)
{
    private static readonly Cutlery View = new();
    public static Painting Ground { get; } = View.Background("cutlery");
    public static Painting Spoon { get; } = View.Part("cutlery-spoon");

    private static readonly Sculpture Fork = new(c =>
    {
        var silver = Steel.Lit(0.2f);
        c.Bend(silver, 0.9f, 1.1f, 0, new(0, -14, 0), new(0, -8, -0.2f), new(0, 0, 0));
        c.Block(silver, new(0, -16, 0.1f), new(5.4f, 4, 1.1f), 0.5f, 1);
        for (var i = 0; i < 4; i++)
            c.Rod(silver, 0.5f, 0.32f, 0.3f, new(i * 1.6f - 2.4f, -17, 0.1f), new(i * 1.6f - 2.4f, -23, 0.5f));
    });

    protected override void Behind(Painter p) => p.Shape(Whole, PensionLight.Navy.Lit(-0.3f));

    protected override void Build(Set set)
    {
        set.Box(PensionLight.Navy.Lit(0.1f), 0, 8, 0, 78, 44, 12, 2.6f, Cloth(new(206, 152, 66)));
        set.Shape(c =>
        {
            c.Block(PensionLight.Navy.Lit(0.2f), new(0, 2, 27), new(94, 18, 3.4f), 1.4f);
            c.Ball(Brass, new(0, 2, 30), 2.6f);
        });
        for (var i = 0; i < 5; i++)
        {
            var (x, isBlue) = (i * 10.8f - 32, i % 2 == 0);
            set.Shape(c =>
            {
                // A pillow, and a blanket for the night.
                c.Block(Cloth(new(236, 228, 212)), new(x, 7, -10), new(8.4f, 2.2f, 7), 1.1f);
                using (c.At(x, 5.6f, 8, 0, -88, isBlue ? -2.4f : 2.6f))
                    c.Put(Fork);
                var blanket = Cloth(isBlue ? new(80, 116, 182) : new(196, 82, 76));
                c.Block(blanket, new(x, 5.2f, 7), new(9.2f, 4.2f, 17), 1.7f);
                c.Block(Cloth(new(236, 228, 212)), new(x, 4.8f, -1), new(9.6f, 4.4f, 3.4f), 1.4f);
                for (var patch = 0; patch < 3; patch++)
                    c.Ball(blanket.Lit(0.3f), new(x + patch % 2 * 3 - 1.5f, 3.2f, 4 + patch * 4), new Vector3(0.9f, 0.5f, 0.9f));
            });
        }
        set.Apart("cutlery-spoon", Set.Lying(PensionThings.Spoon, 12), 29, 7, 0, scale: 1.5f);
    }
}
