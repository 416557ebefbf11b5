/*
 * Hangs a diving suit on the ship's rail, lets the player take it, and then has it completed in a
 * panel of its own. AtRail builds a hidden group on the deck and gives it to the script, then
 * calls PutOnTheSuit, which prepares the panel with three drops. Each drop reports to the script,
 * which also holds the area that covers the full suit. RailView and SuitPanel paint the two
 * places, with the movable things as separate parts.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Pell1.Level15.DeckThings;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    /// <summary>
    /// Filled by PutOnTheSuit, and null until the deck has been built.
    /// </summary>
    private Thing fullSuit = null!;

    /// <summary>A diving suit hangs there once the rocket has shown the reef. Nobody has put it there.</summary>
    private void AtRail()
    {
        // The far suit and its area are children of this group, so showing or hiding the group
        // does both at once.
        var rail = deck.Group("after the rocket").Hidden();
        var far = rail.Part(DeckRoom.SuitFar);
        // Taking the suit in the close view hides the far one as well, so that the deck doesn't
        // show it twice.
        ZoomShot(11, rail.Area("suit on the rail", DeckRoom.SuitFar.Area), RailView.Ground).Greets(Line(13)).Collectable(Suit, RailView.Suit).Hides(far);
        PutOnTheSuit();
        script.rail = rail;
    }

    private void PutOnTheSuit()
    {
        var suit = InnerPanel(4, Suit, SuitPanel.Ground);
        var dress = StepsIn(14, suit);
        // Pairs each item with the painting that shows it worn. That painting is also the place
        // where the item is dropped.
        foreach (var (item, look) in new[] { (AirBottles, SuitPanel.WithAir), (Boots, SuitPanel.WithBoots), (Helmet, SuitPanel.WithHelmet) })
        {
            var worn = suit.Part(look).Hidden();
            // The worn piece starts 40 above its place and settles there by 0.5, while it fades
            // in. DressSuit is called at the start of each drop, three times in all.
            dress.Drop(item, look).Says(Line(34)).Sounds(item == Helmet ? InterfaceSounds.BrassLatch : HouseSounds.Cloth)
                .Plays(0.8f, clip => clip.Appear(worn, 0, 0.3f).Shift(worn, 0, 40, 0, 0).Shift(worn, 0, 0, 0.1f, 0.5f)).Shows(worn).Started.Calls(script.DressSuit);
        }
        // Covers the whole figure, and stays hidden here: the script receives it, and a click on
        // it calls back into the script.
        fullSuit = suit.Area("full suit", 400, 20, 460, 820).Hidden();
        fullSuit.Clicked.Calls(script.OnClickFullSuitCollect);
        script.fullSuit = fullSuit;
    }
}

/// <summary>Where things hang to dry. One of them was never wet.</summary>
internal sealed class RailView() : DeckView(1590, 560, centimetre: 5.9f, above: 4, far: 420)
{
    private static readonly RailView View = new();
    public static Painting Ground { get; } = View.Background("rail-view");
    public static Painting Suit { get; } = View.Part("suit-to-take");

    /// <summary>
    /// Build makes its own rail, so the ship is painted without one.
    /// </summary>
    protected override Painting Ship => DeckRoom.WithoutRail;

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Rod(White, 4, 4, 0, new(-110, -54, 0), new(110, -54, 0));
            foreach (var x in new[] { -82f, 84 })
                c.Rod(White, 4.4f, 4.4f, 0, new(x, -58, -4), new(x, 100, -4));
        });
        set.Put(DivingThings.Mitten, -60, -48, 2, 8, scale: 1.3f);
        set.Put(DivingThings.Mitten, -40, -48, 2, -6, roll: 4, scale: 1.3f);
        // Hung at -54, the height of the rail, and kept apart from the background so that it can
        // be taken.
        set.Apart("suit-to-take", DivingThings.SuitOnRail, 6, -54, 0, scale: 1.2f);
    }
}

/// <summary>The suit, and what belongs to it. All together it looks like somebody.</summary>
internal sealed class SuitPanel() : DeckView(1250, 470, centimetre: 4.2f, above: 3, far: 520)
{
    private static readonly SuitPanel View = new();
    public static Painting Ground { get; } = View.Background("suit-panel");
    public static Painting WithHelmet { get; } = View.Part("suit-with-helmet");
    public static Painting WithBoots { get; } = View.Part("suit-with-boots");
    public static Painting WithAir { get; } = View.Part("suit-with-air");

    protected override void Build(Set set)
    {
        set.Boards(Material.Oak.Lit(-0.2f), 0, 92, 0, 340, 120, 6, 5);
        set.Shape(c =>
        {
            c.Rod(White, 3.4f, 3.4f, 0, new(-170, -65, -6), new(170, -65, -6));
            foreach (var x in new[] { -92f, 96 })
                c.Rod(White, 3.8f, 3.8f, 0, new(x, -69, -10), new(x, 92, -10));
        });
        set.Put(DivingThings.SuitOnHanger, 0, -47, 0);
        // Depth decides what covers what: the suit is at 0, the air behind it at -16, the boots at
        // -10 and the helmet in front at 2.
        set.Apart("suit-with-air", DivingThings.Air, 26, 26, -16, 14, roll: 5, scale: 1.16f);
        set.Apart("suit-with-boots", DivingThings.Boots, 0, 92, -10, scale: 0.96f);
        set.Apart("suit-with-helmet", new(c =>
        {
            c.Ball(Makings.Dark, new(0, -22, 0), new System.Numerics.Vector3(18, 19, 17));       // nobody sees the hanger through its window
            c.Put(DivingThings.Helmet);
        }), 0, -41, 2, 4);
    }
}
