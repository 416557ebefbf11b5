/*
 * Runs the close view of an apron whose three bows come undone at one click, after which its
 * pocket drops and a magnet is free to take. AtApron wires the click and times the animation;
 * StripedApron models the set and supplies a painting for each moving piece. Piece names must
 * agree between Build and the static paintings.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private void AtApron()
    {
        var tied = kitchen.Part(FeedKitchen.TiedApron);
        var apron = ZoomShot(21, kitchen.Area("apron", FeedKitchen.Apron), StripedApron.Ground);
        var magnet = apron.Collectable(Magnet, StripedApron.Magnet0).Hidden();
        var pocket = apron.Part(StripedApron.Pocket);
        Thing[] bows = [.. StripedApron.Bows.Select(look => apron.Part(look))];
        // The step listens to bow 0 alone, so the areas of the other two are added to it and a
        // click on any bow will do.
        bows[0].AlsoTouchedAt([.. StripedApron.Bows.Skip(1).Select(look => look.Area)]);
        StepsIn(22, apron).Click(bows[0]).Sounds(KitchenSounds.Bow).Plays(2.4f, clip =>
        {
            // From the last bow to the first, each half a second after the one before: squashed
            // for 0.2, then moved for 0.4 while it vanishes. Bow 0 is third, so it starts at 1 and
            // is gone at 1.6.
            foreach (var (i, bow) in bows.Reverse().Index())
                clip.Scale(bow, new System.Numerics.Vector2(1.25f, 0.8f), i * 0.5f, i * 0.5f + 0.2f).Shift(bow, i % 2 * 60 - 30, -190, i * 0.5f + 0.2f, i * 0.5f + 0.6f, Ease.InQuad).Vanish(bow, i * 0.5f + 0.4f, i * 0.5f + 0.6f);
            // The magnet appears at 1.5, before the pocket starts to move away at 1.6, so it is
            // already there when it is uncovered.
            clip.Turn(pocket, -7, 1.5f, 1.7f).Shift(pocket, 0, -220, 1.6f, 2, Ease.InQuad).Vanish(pocket, 1.8f, 2).Show(magnet, 1.5f);
        }).Hides(tied).Started.Says(Line(62));
    }
}

/// <summary>Tied three times, by somebody who has cooked here before. Beside it hangs the one for the mouse.</summary>
internal sealed class StripedApron() : SmallSet(ZooLight.Kitchen, centimetre: 11.4f, above: 3, far: 190)
{
    /// <summary>
    /// Cloth, pocket and bows all hang from this height at scale 1.25. They have to share both, or
    /// the loose pieces no longer lie where the cloth expects them.
    /// </summary>
    private const float Top = -64;

    private static readonly StripedApron View = new();
    public static Painting Ground { get; } = View.Background("apron");
    public static Painting Magnet0 { get; } = View.Part("magnet-behind-the-pocket");
    public static Painting Pocket { get; } = View.Part("pocket-of-the-apron");
    public static Painting[] Bows { get; } = [.. Enumerable.Range(0, 3).Select(i => View.Part($"apron-bow-{i}"))];

    protected override void Behind(Painter p) => FeedKitchen.Behind(p, 560, 300, 3.2f);

    protected override void Build(Set set)
    {
        set.Shape(c => c.Cloths(0, Top, 0, 1.25f));
        set.Shape(c =>
        {
            c.Bend(Material.Brass, 1, 1, 0, new(40, -36, -8), new(40, -32, -4), new(40, -34, -1));
            c.Block(KitchenClay.Wood, new(40, -38, -9), new(16, 8, 2), 1);
            c.Cloths(40, -34, 0, 0.26f);
            c.Bow(KitchenFinds.Tomato, new(40, -21.4f, 2.4f), 2.6f);
        });
        set.Shape(c =>
        {
            c.Bend(Material.Brass, 1, 1, 0, new(-44, -40, -8), new(-44, -36, -4), new(-44, -38, -1));
            c.Block(KitchenClay.Wood, new(-44, -42, -9), new(16, 8, 2), 1);
            using (c.At(-44, -14, 0, 10))
                c.Put(Finds.Glove);
        });
        set.Apart("magnet-behind-the-pocket", KitchenFinds.Magnet, -2, 26, 8, scale: 1.2f);
        set.Apart("pocket-of-the-apron", new(KitchenClay.Pocket), 0, Top, 0, scale: 1.25f);
        for (var i = 0; i < 3; i++)
        {
            // A for loop has one i for all its rounds. Without a copy, a builder that runs after
            // the loop would see 3 for every bow.
            var number = i;
            set.Apart($"apron-bow-{i}", new(c => KitchenClay.ApronBow(c, number)), 0, Top, 0, scale: 1.25f);
        }
    }
}
