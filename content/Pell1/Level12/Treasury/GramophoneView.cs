/*
 * Sets up the gramophone: a close-up in which one click on the lid uncovers a crank to take, while
 * the gramophone in the room changes from shut to open. AtGramophone joins the two views and
 * scripts the click, and the set class draws the close-up and hands out its paintings. A painting
 * is asked for by a string and drawn under the same string in Build, so the two must change
 * together.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtGramophone()
    {
        var (openBox, shutBox) = (treasury.Part(TreasuryRoom.GramophoneOpen).Hidden(), treasury.Part(TreasuryRoom.Gramophone));
        var gramophone = ZoomShot(22, treasury.Area("gramophone", 1094, 776, 172, 160), GramophoneView.Ground);
        gramophone.Area(GramophoneView.Card).Says("Pell_L12_NoHorn");
        var open = StepsIn(20, gramophone);
        var within = gramophone.Part(GramophoneView.GramophoneFromWithin).Hidden();
        // Hidden like the crank below, so that neither answers before the lid is open.
        var record = gramophone.Area("record", 300, 366, 460, 150).Says("Pell_L12_Record").Hidden();
        var crank = gramophone.Collectable(Crank, GramophoneView.CrankInTheGramophone).Hidden();
        var lid = gramophone.Part(GramophoneView.GramophoneLid).Refuses("Pell_L12_WithoutThat");
        // The inside has faded in by 0.1 seconds and the lid goes only from then on, so the box is
        // not bare in between. Swapping shutBox for openBox keeps the room in step.
        open.Click(lid).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.7f, clip => clip.Appear(within, until: 0.1f).Show(crank).Vanish(lid, 0.1f))
            .Hides(shutBox).Shows(record, openBox);
    }
}

/// <summary>A gramophone without a horn. Its crank lies in it.</summary>
internal sealed class GramophoneView() : SmallSet(LibraryLight.Treasury, centimetre: 11.8f, above: 25, far: 130)
{
    /// <summary>
    /// Static initializers run from top to bottom: below the properties, View would still be null
    /// when they call it.
    /// </summary>
    private static readonly GramophoneView View = new();
    public static Painting Ground { get; } = View.Background("gramophone-from-near");
    /// <summary>Somebody has taken its horn away, and put it in writing.</summary>
    public static Painting Card { get; } = View.Detail("horn-crossed-out");
    public static Painting GramophoneFromWithin { get; } = View.Part("gramophone-from-within");
    public static Painting CrankInTheGramophone { get; } = View.Part("crank-in-the-gramophone");
    public static Painting GramophoneLid { get; } = View.Part("gramophone-lid");

    protected override void Behind(Painter p) => p.Blurred(TreasuryRoom.Ground, -2100, -1500, 2.4f);

    protected override void Build(Set set)
    {
        set.VaultFloor(26);
        // Box, inside and lid share one place and turn, so the swap doesn't shift the picture.
        set.Put(LibraryFurniture.GramophoneBox, -3, 26, -2, turn: 8);
        set.Named("horn-crossed-out", LibraryFurniture.NoHorn, 33, 26, 14, turn: -16, nod: -10);
        set.Apart("gramophone-from-within", LibraryFurniture.GramophoneInside, -3, 26, -2, turn: 8);
        set.Apart("crank-in-the-gramophone", Set.Lying(LibraryFinds.Crank, 96), 13, 4.4f, 8, turn: 8, scale: 0.8f);
        set.Apart("gramophone-lid", LibraryFurniture.GramophoneLidShut, -3, 26, -2, turn: 8);
    }
}
