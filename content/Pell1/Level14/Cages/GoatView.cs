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
    private const float Floor = 77;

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
        void OnHer(string name, Action<Clay> make) => set.Apart(name, new(make), 0, Floor + 4, -8, 12, scale: 1.12f);
        OnHer("belt-on-the-goat", BeltRoundHerNeck);
        OnHer("bell-on-the-goat", BellOnTheBelt);
        OnHer("spoon-in-the-bell", c =>
        {
            using var inside = c.At(0, -40.6f, 37, scale: 0.45f);
            c.Put(CatcherFinds.Spoon);
        });
    }

    public static void BeltRoundHerNeck(Clay c)
    {
        c.Collar(CatcherFinds.Belting, new(0, -62, 25), new(0, -1, 0.3f), 9.9f, 1.9f);
        using var buckle = c.At(5, -60, 33.4f, 28);
        c.Block(Material.Brass, default, new(5, 5.4f, 1.6f), 0.8f);
    }

    public static void BellOnTheBelt(Clay c)
    {
        using var place = c.At(0, -47.6f, 37, scale: 0.74f);
        c.Put(CatcherFinds.Bell);
    }
}
