/*
 * Makes dumplings in a close view of the bowl: flour goes in first, then milk, and the dumplings
 * can be taken. BowlPanel sets the steps and their clips, and MixingBowl models the pictures that
 * they fade between.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    private void BowlPanel()
    {
        var panel = Container(2, Bowl, MixingBowl.Ground);
        var knead = StepsIn(14, panel, inOrder: true);
        var (empty, heap) = (panel.Part(MixingBowl.Bowl), panel.Part(MixingBowl.Flour).Hidden());
        knead.Drop(Flour, MixingBowl.Bowl).Says(Line(18)).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Appear(heap, 0.1f, 0.8f)).Hides(empty);
        // Kept in a variable because its clip needs the dumplings, which are made on the next
        // line.
        var stir = knead.Drop(Milk, MixingBowl.Bowl).Says(Line(19)).Sounds(ClearingSounds.IntoTheSoup);
        var dumplings = Empties(Bowl, panel.Collectable(Dumplings, MixingBowl.Dumplings).Hidden());
        // The heap rocks until second 1. It fades from 0.9 to 1.4 while the dumplings come from
        // 0.8 to 1.4, so the bowl is never gone between the two.
        stir.Plays(1.6f, clip => clip.Turn(heap, 6, 0, 0.2f).Turn(heap, -6, 0.2f, 0.5f).Turn(heap, 5, 0.5f, 0.8f).Turn(heap, 0, 0.8f, 1).Vanish(heap, 0.9f, 1.4f).Appear(dumplings, 0.8f, 1.4f));
    }
}

/// <summary>A stump is a kitchen table that has stayed at home.</summary>
internal sealed class MixingBowl() : ClearingView(760, 700, centimetre: 15, above: 34, far: 170)
{
    private const float Top = 12;

    /// <summary>
    /// Must stay above the paintings: static initialisers run in the order they are written, and
    /// those below call View.
    /// </summary>
    private static readonly MixingBowl View = new();
    public static Painting Ground { get; } = View.Background("mixing-stump");
    public static Painting Bowl { get; } = View.Part("bowl-for-dough");
    public static Painting Flour { get; } = View.Part("bowl-with-flour");
    public static Painting Dumplings { get; } = View.Part("bowl-with-dumplings");

    protected override void Build(Set set)
    {
        set.Put(ClearingClay.Stump, 0, Top + 49, 0, scale: 1.6f);
        set.Put(Finds.Egg, -33, Top, 8, 30, scale: 0.6f);
        set.Put(Finds.Salt, 34, Top, -12, -30, scale: 0.9f);
        // All three bowls have one place and one scale, so a swap changes what is in the bowl and
        // doesn't move it.
        set.Apart("bowl-for-dough", ClearingFinds.WoodenBowl, 0, Top, 2, scale: 1.5f);
        set.Apart("bowl-with-flour", ClearingFinds.BowlOfFlour, 0, Top, 2, scale: 1.5f);
        set.Apart("bowl-with-dumplings", ClearingFinds.Dumplings, 0, Top, 2, scale: 1.5f);
    }
}
