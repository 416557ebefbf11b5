using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>They have been visited by many people. Nobody ever sat down.</summary>
    /// <param name="inRoom">How they are seen through the gate.</param>
    private Thing BehindTheGate(Thing inRoom)
    {
        var through = animalHouse.Area("behind the gate", WinterGarden.Gate.Area).Hidden();
        var animals = ZoomShot(46, through, ThreeBacks.Ground);
        var sit = StepsIn(29, animals);
        Thing[] backs = [.. ThreeBacks.Backs.Select(back => animals.Part(back))];
        var faces = animals.Group("three faces").Hidden();
        var (gorilla, octopus, bird) = (faces.Part(ThreeBacks.Faces[0]), faces.Part(ThreeBacks.Faces[1]), faces.Part(ThreeBacks.Faces[2]));
        Thing[] turned = [.. ThreeBacks.Faces.Select(face => animals.Part(face).Hidden())];
        var floor = animals.Area("place in the straw", 60, 60, 1140, 700);
        animals.Greets("Pell_L24_Backs", of: floor);
        sit.Click(floor).Plays(6, clip =>
        {
            foreach (var (i, at) in new[] { 4.4f, 5.1f, 3.4f }.Index())
                clip.Hide(backs[i], at).Show(turned[i], at).Hide(turned[i], 5.99f);
        }).Hides([floor, .. backs]).Shows(faces).Started.Says(Line(32));
        Gorilla(gorilla);
        Octopus(octopus);
        Bird(bird);
        foreach (var (drop, marker) in new[] { (GorillaDrop, "Gorilla Blood Sample"), (OctopusDrop, "Octopus Blood Sample"), (BirdDrop, "Bird Blood Sample") })
            Piece(drop).Taken.Calls(script.BG6AnimalBloodCounts, marker);
        script.AfterAnimalBloodCollected.Hides(through, inRoom).Shows(animalHouse.Part(WinterGarden.Asleep).Says("Pell_L24_Asleep").Hidden());
        return through;
    }
}

/// <summary>A bench, a bathtub on wheels, a perch. On each sits somebody who would rather look at the wall.</summary>
internal sealed class ThreeBacks() : DenView(centimetre: 3.85f, above: 9, floor: 60)
{
    private static readonly string[] Names = ["gorilla", "octopus", "bird"];

    private static readonly ThreeBacks View = new();
    public static Painting Ground { get; } = View.Background("three-backs");
    public static IReadOnlyList<Painting> Backs { get; } = [.. Names.Select(name => View.Part($"back-of-the-{name}"))];
    public static IReadOnlyList<Painting> Faces { get; } = [.. Names.Select(name => View.Part($"face-of-the-{name}"))];

    protected override void Build(Set set)
    {
        Den(set, moon: 34, wide: 400);
        set.Put(WinterClay.Bench, -82, Floor, -24, 8);
        set.Put(WinterClay.Perch, 92, Floor, -20, -8);
        foreach (var isBack in new[] { true, false })
        {
            var (name, turn) = isBack ? ("back", 180) : ("face", 0);
            set.Apart($"{name}-of-the-gorilla", isBack ? Kit.Gorilla.Sitting : Kit.Gorilla.In(new(new(Look: new(0.4f, 0.1f), Brows: 0.8f, Smile: -0.1f), new(-11, -66, 54), new(11, -62, 56), Turn: 10)), -82, Floor - (isBack ? 34 : 14), isBack ? -30 : -20, turn + 8, scale: 0.8f);
            set.Apart($"{name}-of-the-bird", CoralBird.In(isBack ? BirdMood.Calm : BirdMood.Curious), 92, Floor - WinterClay.PerchHigh, -20, turn - 10, scale: 1.05f);
            set.Apart($"{name}-of-the-octopus", TubOnWheels.Bathing(TubOnWheels.FreshWater, new(0, 0, 2), deep: 0), 8, Floor, 26, turn - 4, scale: 0.86f);
        }
    }
}
