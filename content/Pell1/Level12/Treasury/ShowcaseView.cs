/*
 * Sets up the showcase with the paste crown and its two lamps, which are collected one by one in a
 * close-up. AtShowcase stacks three pictures of the case in the room and hides one for each lamp
 * taken. ShowcaseView draws the case without lamps and adds each lamp as a separate part.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtShowcase()
    {
        treasury.Part(TreasuryRoom.Showcase);
        // Stacked from below: empty, long lamp only, both. Taking the round lamp hides the top
        // picture and uncovers the long lamp; taking the long one after it uncovers the empty
        // case.
        var (withLong, withBoth) = (treasury.Part(TreasuryRoom.ShowcaseLongLamp), treasury.Part(TreasuryRoom.ShowcaseFull));
        var crown = ZoomShot(21, treasury.Area("showcase", 584, 186, 192, 152), ShowcaseView.Ground);
        crown.Area("paste", 330, 330, 640, 420).Says("Pell_L12_Crown");
        var longOne = crown.Collectable(LongLamp, ShowcaseView.LongLampInTheShowcase).Hides(withLong);
        var roundOne = crown.Collectable(RoundLamp, ShowcaseView.RoundLampInTheShowcase).Hides(withBoth);
        roundOne.Taken.Says("Pell_L12_NoGlass");
        longOne.Below(roundOne);
    }
}

/// <summary>A crown of paste, and two lamps that make it look like gold.</summary>
internal sealed class ShowcaseView() : SmallSet(LibraryLight.Treasury, centimetre: 14.4f, above: 7, far: 130)
{
    private static readonly ShowcaseView View = new();
    public static Painting Ground { get; } = View.Background("crown-of-paste");
    public static Painting LongLampInTheShowcase { get; } = View.Part("long-lamp-in-the-showcase");
    public static Painting RoundLampInTheShowcase { get; } = View.Part("round-lamp-in-the-showcase");

    protected override void Behind(Painter p) => p.Blurred(TreasuryRoom.Ground, -1000, -200, 2.4f);

    protected override void Build(Set set)
    {
        // Drawn without lamps, for a lamp painted into the background would remain after it was
        // taken.
        set.Put(LibraryFurniture.Showcase(hasRound: false, hasLong: false), 0, 30, -10);
        set.Apart("long-lamp-in-the-showcase", LibraryFurniture.LongLampInShrine, 0, 30, -10);
        set.Apart("round-lamp-in-the-showcase", LibraryFurniture.RoundLampInShrine, 0, 30, -10);
    }
}
