/*
 * Gives the garden bench in the court a close view, with a cushion to look at and a hat to
 * collect. Build shapes that view and sets the hat apart under a name, View fetches its painting
 * by that same name, and AtMarbleBench ties the near hat to the small one in the court.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtMarbleBench()
    {
        var hat = court.Part(CourtRoom.HatOnBench);
        court.Area("bench without a hat", 1476, 630, 250, 200).Says("Pell_L8_Cushion");
        var bench = ZoomShot(12, court.Area("garden bench", 1476, 630, 250, 200), MarbleBench.Ground);
        bench.Area("cushion", 240, 470, 780, 170).Says("Pell_L8_Cushion");
        bench.Collectable(Hat, MarbleBench.BenchHat).Hides(hat);
    }
}

/// <summary>A hat on a cushion, as if its owner had only gone for tea.</summary>
internal sealed class MarbleBench() : CourtNear(centimetre: 14, above: 14)
{
    /// <summary>
    /// Static members are set from top to bottom, so this must stay above Ground and BenchHat,
    /// which read it.
    /// </summary>
    private static readonly MarbleBench View = new();
    public static Painting Ground { get; } = View.Background("marble-bench-close-up");
    public static Painting BenchHat { get; } = View.Part("bench-hat");

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(White.Lit(-0.06f), new(0, 0, -36), new(170, 120, 4), 1));
        set.Put(GardenClay.Bush, -41, 30, -26, scale: 2.1f);
        set.Put(GardenClay.FernBush(30, 4), 42, 26, -24);
        set.Put(CourtThings.Bench, 0, 60, 0);
        Petals(set, 13.2f, 100, 26, 26, 2);
        set.Apart("bench-hat", CourtThings.Hat, 0, 3.6f, 0, turn: -8, scale: 1.34f);
    }
}
