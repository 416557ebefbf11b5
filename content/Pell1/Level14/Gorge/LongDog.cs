using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private Solving dog = null!;

    /// <summary>A dog in six pieces. On its coat it wears what a toolbox wants to know.</summary>
    private void AtSign(Place yard)
    {
        yard.Part(GorgeRoom.DogInOrder);
        var inDisorder = yard.Part(GorgeRoom.DogInDisorder);
        script.dogInDisorder = inDisorder;
        var sign = ZoomShot(22, yard.Area("enamel sign", GorgeRoom.DogInDisorder.Area), LongDog.Ground);
        sign.Greets(Line(34), of: inDisorder).Greets("Pell_L14_DogIsWhole");
        dog = Lock(3, sign, new DogBoard(), script.ClueViewedBG3, tips: 6);
        dog.Says(dog.Manager.OnSolvingCompleted, "Pell_L14_DogIsWhole");
        dog.Solved.Calls(Sound(DogSounds.HappyBark).Play);
        yard.FromAfar(427, 311, width: 387, dog, arePainted: true);
    }
}

/// <summary>An enamel sign for dog biscuits, or for nothing at all.</summary>
internal sealed class LongDog() : SmallSet(CatcherLight.Gorge, centimetre: 4.65f, above: 0, far: 1400)
{
    private static readonly LongDog View = new();
    public static Painting Ground { get; } = View.Background("long-dog");

    protected override void Behind(Painter p) => GorgeRoom.Behind(p, -860, -640);

    protected override void Build(Set set)
    {
        set.Put(GorgeClay.SignFrame, 0, 188, -4);
        set.Put(Animals.Swallow, 92, -58, 10, turn: -70, scale: 1.1f);
    }
}
