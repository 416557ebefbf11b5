using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtTentPole()
    {
        var crank = camp.Part(CampRoom.CrankOnThePole);
        var pole = ZoomShot(23, camp.Area("tent pole", 676, 380, 170, 210), TentPole.Ground);
        pole.Collectable(Crank, TentPole.Crank).Hides(crank).Taken.Says("Pell_L6_CapStays");
        pole.Part(TentPole.Cap).Says("Pell_L6_Cap");
    }
}

/// <summary>Her old cap hangs on the crank of the winch.</summary>
internal sealed class TentPole() : SmallSet(DesertLight.Evening, centimetre: 13, above: 4, far: 150)
{
    private static readonly TentPole View = new();
    public static Painting Ground { get; } = View.Background("tent-pole-close-up");
    public static Painting Crank { get; } = View.Part("pole-crank");
    public static Painting Cap { get; } = View.Part("pole-cap");

    protected override void Behind(Painter p)
    {
        p.Blend(Whole, new(84, 50, 80), new(132, 76, 80));
        p.Glow(630, 900, 520, new(255, 168, 96), 0.34f);
    }

    protected override void Build(Set set)
    {
        Material light = new(new(232, 214, 186), Grain.Cloth, 1.2f), teal = new(new(44, 146, 142), Grain.Cloth, 1.2f);
        set.Shape(c =>
        {
            var isFirst = true;
            foreach (var side in new[] { -1, 1 })
                for (var i = 0; i < 6; i++)
                {
                    var (top, foot) = (2 + i * 5.4f, 17 + i * 13f);
                    c.Bend(i % 2 == 0 ? light : teal, 3.6f, 7.4f, isFirst ? 0 : 0.7f, new(side * (top + 1), -48, -22 + i * 1.6f),
                        new(side * (top + foot) * 0.46f, -10, -20 + i * 1.6f),
                        new(side * (foot + 7), 40, -18 + i * 1.6f));
                    isFirst = i == 5;
                }
        });
        set.Shape(c =>
        {
            c.Rod(Material.Oak.Lit(0.1f), 2.9f, 3.1f, 0, new(0, -50, 0), new(0, 50, 0));
            for (var i = 0; i < 4; i++)
                c.Hoop(MachineParts.Straw.Lit(i % 2 * 0.1f - 0.05f), -13.4f + i * 1.5f, 3.2f, 0.85f);
            c.Bend(MachineParts.Straw, 0.8f, 0.5f, 0, new(3, -9, 2), new(6, -4, 3), new(5, 2, 4));
            c.Rod(Material.Steel, 0.9f, 0.8f, 0, new(0, -16, 2), new(0, -17, 9));
        });
        set.Apart("pole-crank", DesertThings.Crank, -1, -11, 6, roll: 46, scale: 1.3f);
        set.Apart("pole-cap", DesertThings.Cap, 0, -17, 6, turn: 30, nod: 20, scale: 0.96f);
    }
}
