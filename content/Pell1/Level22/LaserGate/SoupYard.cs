using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>The same yard, an hour before soup time: the van stands in the beams, and nobody looks at anything else.</summary>
internal sealed class SoupYard() : LaserYard(soup: true)
{
    private const float Floor = 146, Wall = -130;

    private static readonly SoupYard View = new();
    public static new Painting Ground { get; } = View.Background("soup-in-the-yard");
    public static new Painting Door { get; } = View.Part("centre-door-by-soup-light");
    public static Painting[] GuardFans { get; } = [View.Part("hungry-guard-0"), View.Part("hungry-guard-1")];
    public static Painting GuardEats { get; } = View.Part("guard-eats");
    public static Painting GuardAtLever { get; } = View.Part("guard-at-the-lever");
    public static Painting LongQueue { get; } = View.Part("and-the-last-one");
    public static Painting[] LastGuardWalks { get; } = [View.Part("last-guard-walks-0"), View.Part("last-guard-walks-1")];
    public static Painting LeverUp { get; } = View.Part("green-lever-up");
    public static Painting LeverDown { get; } = View.Part("green-lever-down");

    protected override void Build(Set set)
    {
        base.Build(set);
        set.Put(GateClay.Van, 106, Floor, 6, -6);
        set.Shape(c =>
        {
            for (var i = 0; i < 5; i++)         // the beams have found something
            {
                var end = new Vector3(24 - i * i % 5, Floor - 104 + i * 15, 27 - MathF.Abs(i - 2) * 4);
                c.Rod(GateClay.Laser, 0.55f, 0.55f, 0, new(-21, Floor - 112, -20), end);
                c.Ball(GateClay.Laser, end, 2.6f);
            }
        });
        for (var i = 0; i < 6; i++)
            set.Put(Guards.Queueing(i + 6), QueueAt(i).X, Floor, QueueAt(i).Z, 72);
        set.Apart("guard-at-the-lever", Guarding, 362, Floor, Wall + 36, -40);
        for (var frame = 0; frame < 2; frame++)
            set.Apart($"hungry-guard-{frame}", Guards.InDeckchair(Guards.Starves, GateFinds.Chip, frame), 356, Floor, 16, -22);
        set.Apart("guard-eats", Guards.InDeckchair(Feeling.Glad, GateFinds.FullTinBowl), 356, Floor, 16, -22);
        set.Apart("and-the-last-one", Guards.Queueing(3), QueueAt(6).X, Floor, QueueAt(6).Z, 72);
        for (var step = 0; step < 2; step++)
            set.Apart($"last-guard-walks-{step}", Guards.Walking(step), 150, Floor, 150, -78);
        set.Apart("green-lever-up", GateClay.GreenLever(down: false), 398, Floor - 128, Wall + 8);
        set.Apart("green-lever-down", GateClay.GreenLever(down: true), 398, Floor - 128, Wall + 8);
    }
}
