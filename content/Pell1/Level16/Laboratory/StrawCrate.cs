/*
 * Builds the close view of a straw crate in which a chain is found by lifting a handful of straw.
 * AtStrawCrate hangs the view on a spot in the laboratory, and StrawCrate models the crate and
 * supplies the chain and the straw as parts of their own, so that the click can move one and
 * reveal the other.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void AtStrawCrate(InteractionState way)
    {
        var crate = ZoomShot(38, laboratory.Area("crate", 450, 806, 216, 142).Says(Line(70)).NotOn(script.dynOptB, "Pell_L16_NotNeeded").Until(way), StrawCrate.Ground);
        crate.Area("hamster and chick", 156, 146, 324, 524).Says("Pell_L16_InStraw");
        var search = StepsIn(37, crate);
        // Hidden until the straw is clicked, so that the chain cannot be taken through the straw.
        var chain = crate.Collectable(Chain, StrawCrate.ChainInStraw).Hidden();
        var straw = crate.Part(StrawCrate.HandfulOfStraw);
        // The chain is shown at once, while the straw still covers it. The straw then slides up
        // and to the right and fades between 0.3 and 0.7, so the chain is uncovered instead of
        // popping up.
        search.Click(straw).Sounds(HouseSounds.Paper).Plays(0.8f, clip => clip.Show(chain).Shift(straw, 150, -210, until: 0.7f).Vanish(straw, 0.3f, 0.7f));
    }
}

/// <summary>Whatever must not freeze lies in straw here. So does the chain, for nobody asked it.</summary>
internal sealed class StrawCrate() : SmallSet(LabLight.Cabin, centimetre: 14.5f, above: 54, far: 130)
{
    private static readonly StrawCrate View = new();
    public static Painting Ground { get; } = View.Background("straw-crate");
    public static Painting ChainInStraw { get; } = View.Part("chain-in-straw");
    public static Painting HandfulOfStraw { get; } = View.Part("handful-of-straw");

    protected override void Behind(Painter p) => LaboratoryRoom.Behind(p, 560, 880, 3.2f);

    protected override void Build(Set set)
    {
        set.Box(LabFurniture.Wood, 0, 14, 0, 66, 42, 18, 2.4f);
        set.Shape(c => LabFurniture.Straw(c, 8, 66, 42, 260));
        set.Put(Finds.Egg, -21, 4, -8, 0, -50, scale: 1.1f);
        set.Put(Finds.Egg, -14, 4, -10, 40, -70, scale: 1.1f);
        set.Put(Finds.LightBulb, 22, 4, -7, 20, -60, 40);
        set.Put(Finds.Honey, 25, 5, 10, -20, -30, 14, 0.8f);
        set.Put(Critter.Hamster.SittingAnd(asleep: true), -23, 4, 9, 30, scale: 1.35f);
        set.Apart("chain-in-straw", LabFinds.Chain, 0, 4, 3, scale: 0.85f);
        set.Apart("handful-of-straw", new(c => LabFurniture.Straw(c, 0, 32, 26, 170, 3)), 1, 1, 4);
    }
}
