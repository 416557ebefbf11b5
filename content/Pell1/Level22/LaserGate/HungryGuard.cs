using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>He is too hungry to get up, and fans himself with what she needs.</summary>
    private void AtHungryGuard(Place van)
    {
        var (hungry, eats) = (van.Group("hungry guard in his deckchair"), van.Part(SoupYard.GuardEats).Hidden());
        Fans(hungry.Part(SoupYard.GuardFans[0]), hungry.Part(SoupYard.GuardFans[1]));
        van.Area("guard who eats", LaserYard.DeckchairAt).Talks().Says(Line(57));

        var guard = ZoomShot(12, van.Area("hungry guard", LaserYard.DeckchairAt), HungryGuardView.Ground);
        var eat = StepsIn(8, guard);
        var starving = guard.Group("he starves");
        Fans(starving.Part(HungryGuardView.Fans[0]), starving.Part(HungryGuardView.Fans[1]));
        guard.Greets(Line(45), of: starving);
        var glad = guard.Part(HungryGuardView.Eats).Hidden();
        var chip = guard.Collectable(Chip, HungryGuardView.Chip).Hidden();
        chip.Taken.Says(Line(43));
        var hands = guard.Spot("his hands", 380, 180, 520, 560);
        eat.Drop(Soup, hands).Says(Line(11)).Sounds(GateSounds.Slurp).Plays(1.6f, clip => clip.Appear(glad, 0, 0.3f).Vanish(starving, 0.2f, 0.4f).Appear(chip, 1.2f, 1.5f)).Hides(starving, hungry, hands).Shows(glad, chip, eats);
    }

    /// <summary>To and fro, and it doesn't help.</summary>
    private static void Fans(Thing one, Thing other)
    {
        var idle = one.Object.Add<Animator>();
        idle.Entry = "fans";
        other.Hidden();
        var clip = idle.Clip("fans", 1.6f).Looping().Fade(one, 1, 0, 0).Hide(other);
        foreach (var from in new[] { 0.3f, 0.8f })
            clip.Show(other, from).Fade(one, 0, from, from).Fade(one, 1, from + 0.25f, from + 0.25f).Hide(other, from + 0.25f);
    }
}

internal sealed class HungryGuardView() : GateView(1640, 760, centimetre: 6.8f, above: 9, far: 360)
{
    private const float Floor = 58;

    private static readonly HungryGuardView View = new();
    public static Painting Ground { get; } = View.Background("hungry-guard-near");
    public static Painting[] Fans { get; } = [View.Part("hungry-guard-fans-0"), View.Part("hungry-guard-fans-1")];
    public static Painting Eats { get; } = View.Part("hungry-guard-eats");
    public static Painting Chip { get; } = View.Part("chip-for-a-bowl-of-soup");

    protected override void Build(Set set)
    {
        set.Stones(GateClay.Brick.Lit(0.1f), 0, Floor, -10, 260, 190, 36);
        set.Put(Finds.Newspaper, 52, Floor, -24, -20, -70, scale: 1);
        set.Put(GateFinds.TinBowl, -48, Floor, 24);
        set.Put(Finds.Spoon, -40, Floor - 1, 44, 0, -84, 40, scale: 0.9f);
        for (var frame = 0; frame < 2; frame++)
            set.Apart($"hungry-guard-fans-{frame}", Guards.InDeckchair(Guards.Starves, GateFinds.Chip, frame), 0, Floor, 0, 6);
        set.Apart("hungry-guard-eats", Guards.InDeckchair(Feeling.Glad, GateFinds.FullTinBowl, offers: true), 0, Floor, 0, 6);
        set.Apart("chip-for-a-bowl-of-soup", GateFinds.Chip, Guards.Offer.X + 8, Floor + Guards.Offer.Y + 8, Guards.Offer.Z + 4, 6, 0, -8, 1.15f);
    }
}
