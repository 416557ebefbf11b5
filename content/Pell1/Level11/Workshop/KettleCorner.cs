/*
 * Sets up a close-up of the bench corner, where a burner can be taken from beside a kettle.
 * KettleCorner models shelf and worktop and keeps the burner out of the ground, as a picture of
 * its own. AtKettleCorner lays that picture back on as a collectable. The burner it is passed
 * belongs to the wide view and is hidden once this one is taken.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtKettleCorner(Thing burner)
    {
        var corner = ZoomShot(14, workshop.Area("kettle corner", 768, 536, 176, 110), KettleCorner.Ground);
        corner.Rest("supper").Says("Pell_L11_Supper");
        TapDecoration(corner.Area("kettle", 160, 260, 560, 470).Says("Pell_L11_Kettle").Refuses("Pell_L11_TeaLater", Burner), ShakeEffect.Shakeposition,
            HouseSounds.MetalClang);
        corner.Collectable(Burner, KettleCorner.Burner).Hides(burner);
    }
}

/// <summary>A kettle, asleep. Beside it stands a small flame.</summary>
internal sealed class KettleCorner() : SmallSet(MuseumLight.Workshop, centimetre: 14, above: 15, far: 140)
{
    /// <summary>
    /// Has to stand above the pictures: static initialisers run from top to bottom, and both
    /// pictures are asked of View.
    /// </summary>
    private static readonly KettleCorner View = new();
    public static Painting Ground { get; } = View.Background("kettle-corner");
    public static Painting Burner { get; } = View.Part("corner-burner");

    protected override void Build(Set set)
    {
        set.Wall(MuseumLight.Green.Lit(-0.1f), 0, 24, -20, 120, 80, 8);
        set.Boards(Material.Walnut.Of(new(134, 92, 58)), 0, 20, 2, 120, 48);
        set.Boards(Material.Walnut.Lit(0.1f), 8, -15, -15, 76, 10, boards: 1);
        // Heights grow downwards: -15 is the shelf, 20 the worktop, and a thing takes the height
        // of the board it stands on.
        set.Put(Finds.BiscuitJar, -18, -15, -15, scale: 0.8f);
        set.Put(Finds.Hourglass, 9, -15, -15, turn: 8, scale: 0.8f);
        set.Put(Finds.Tin, 30, -15, -15, turn: -10, scale: 0.8f);
        set.Put(MuseumThings.Kettle, -17, 20, 2, turn: 8);
        set.Put(Finds.Mug, 11, 20, -8, turn: 130, scale: 0.75f);
        set.Put(Finds.SugarBowl, 35, 20, -9, scale: 0.7f);
        set.Put(Set.Lying(Finds.Spoon, 74), -2, 20, 16, scale: 0.8f);
        set.Put(Finds.Pretzel, 36, 20, 14, nod: -76, turn: 20, scale: 0.7f);
        set.Apart("corner-burner", MuseumThings.Burner, 17, 20, 8, scale: 1.2f);
    }
}
