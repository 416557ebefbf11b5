using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    /// <summary>Nobody goes unless she goes first, and she doesn't go without her bell.</summary>
    private void AtTheGoat(Place awake)
    {
        var goat = ZoomShot(39, awake.Area("goat", 740, 516, 190, 300), GoatView.Ground).Greets(Line(59));
        var dress = StepsIn(34, goat, inOrder: true);
        var (belt, bell, spoon) = (goat.Part(GoatView.Belt).Hidden(), goat.Part(GoatView.Bell).Hidden(), goat.Part(GoatView.Spoon).Hidden());
        dress.Drop(Belt, GoatView.Belt).Says(Line(57)).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Appear(belt));
        dress.Drop(Bell, GoatView.Bell).Says(Line(78)).SaysFirst(Line(89)).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Appear(bell));
        dress.Drop(Spoon, GoatView.Bell).Says(Line(58)).SaysFirst(Line(90)).Sounds(CatcherSounds.SpoonBell).Plays(1.4f, clip => clip.Appear(spoon, 0, 0.2f)
            .Turn(bell, 7, 0.3f, 0.5f).Turn(bell, -7, 0.5f, 0.8f).Turn(bell, 0, 0.8f, 1).At(0.8f, Sound(CatcherSounds.SpoonBell).Play)).Hides(goat).ThenCloses().Started.Calls(script.BG4AnimationAnimals);
    }
}

/// <summary>Very upright. She has eaten their list, and waits for something that they took from her.</summary>
internal sealed class GoatView() : CagesGround(830, 640, centimetre: 8.6f, above: 4, far: 230)
{
    private const float Floor = 62;

    private static readonly GoatView View = new();
    public static Painting Ground { get; } = View.Background("goat-without-a-bell");
    public static Painting Belt { get; } = View.Part("belt-on-the-goat");
    public static Painting Bell { get; } = View.Part("bell-on-the-goat");
    public static Painting Spoon { get; } = View.Part("spoon-in-the-bell");

    protected override void Build(Set set)
    {
        Soil(set, Floor, 270, 150, -10);
        set.Shape(c =>
        {
            foreach (var side in new[] { -1, 1 })
                c.Block(Material.Oak.Lit(0.2f), new(side * 52, 0, -46), new(8, 130, 8), 1);
            for (var i = 0; i < 5; i++)
                c.Block(Material.Oak.Lit(i % 2 * 0.08f - 0.1f), new(0, -50 + i * 26, -54), new(112, 13, 4), 1);
        });
        set.Put(Animals.GoatWithoutBell, 0, Floor + 4, -8, 12, scale: 1.12f);
        set.Put(Finds.Bucket, -44, Floor, 16);
        // Her neck: 74 above the ground, 28 in front.
        set.Apart("belt-on-the-goat", new(c =>
        {
            using var neck = c.At(0, 0, 0, nod: 70);
            c.Ring(CatcherFinds.Belting, default, 11.6f, 2.1f);
            c.Block(Material.Brass, new(0, 11.8f, 0.4f), new(7, 3, 6), 0.8f);
        }), 5, Floor - 65, 19, 12);
        set.Apart("bell-on-the-goat", CatcherFinds.Bell, 7.6f, Floor - 39, 34, 12, scale: 0.9f);
        set.Apart("spoon-in-the-bell", CatcherFinds.Spoon, 7.6f, Floor - 26, 33, 12, 0, 4, 0.5f);
    }
}
