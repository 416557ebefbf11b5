using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>The key to the corridor is one of the planets. It needs oil, and comes round like a small moon.</summary>
    private void AtPlanets()
    {
        var (turned, still) = (study.Part(StudyRoom.PlanetsTurned).Says("Pell_L24_Study_Planets").Hidden(), study.Part(StudyRoom.PlanetsStill));
        var planets = ZoomShot(7, study.Area("planets", StudyRoom.PlanetsStill.Area), PlanetsView.Ground);
        var oiled = StepsIn(1, planets);
        var turns = PlanetsView.Turns.Select(planets.Part).ToList();
        foreach (var turn in turns.Skip(1))
            turn.Hidden();
        planets.Greets(Line(0), turns[0]);
        var can = planets.Part(PlanetsView.OilCan).Hidden();
        var turning = oiled.Drop(Oil, planets.Spot("axle", 380, 150, 500, 620)).Says(Line(0)).Sounds(StudySounds.OilDrips)
            .Plays(4.6f, clip => clip.Show(can).Turn(can, -8, 0.2f, 0.6f).Hide(can, 1.2f).At(1.2f, Sound(StudySounds.PlanetsTurn).Play).Frames(turns, 1.2f, 4.4f)).Hides(turns[0]).Shows(turns[^1]);
        turning.Shows(planets.Collectable(CorridorKey, PlanetsView.Key).Hides(still).Shows(turned).Hidden());
    }
}

/// <summary>Seven planets of enamel round a brass sun, and an eighth that is out of place.</summary>
internal sealed class PlanetsView() : StudyView(820, 800, centimetre: 11.4f, above: 16, far: 190)
{
    private const int Steps = 12;
    private const float Foot = 26;

    private static readonly PlanetsView View = new();
    public static Painting Ground { get; } = View.Background("planets-near");
    public static Painting Key { get; } = View.Part("key-among-planets");
    public static Painting OilCan { get; } = View.Part("oil-for-planets");
    public static IReadOnlyList<Painting> Turns { get; } = [.. Enumerable.Range(0, Steps).Select(step => View.Part($"planets-on-their-way-{step}"))];

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            using (c.At(0, Foot, 0))
                StudyClay.PlanetTable(c, 36, 60);
        });
        set.Put(StudyClay.PlanetStand, 0, Foot, 0);
        for (var step = 0; step < Steps; step++)
            set.Apart($"planets-on-their-way-{step}", StudyClay.Planets(step / (Steps - 1f), hasKey: step < Steps - 1), 0, Foot, 0);
        var (x, z) = StudyClay.KeyAt(1);
        set.Apart("key-among-planets", StudyFinds.CorridorKey, x, Foot - 32, z);
        set.Apart("oil-for-planets", LandingFinds.Oil, -25, Foot - 30, 12, 0, 0, 52);
    }
}
