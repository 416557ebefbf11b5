/*
 * Lets a dusty mirror be wiped with a cloth, after which the clean one can be taken. DustyGlass
 * makes the dusty mirror collectable in the room and opens a panel for it, and MirrorPanel paints
 * both states for that panel.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void DustyGlass()
    {
        treasury.Collectable(DustyMirror, TreasuryRoom.DustyMirror);
        var dust = Container(2, DustyMirror, MirrorPanel.Ground);
        var wipe = StepsIn(14, dust);
        var mirror = dust.Collectable(Mirror, MirrorPanel.MirrorClear).Hidden();
        // Tied to the taking, not to the wiping: a mirror that is wiped and left lying doesn't
        // call the script.
        mirror.Taken.Calls(script.RemoveDustglassinner);
        var blind = dust.Part(MirrorPanel.MirrorBlind);
        // The clean mirror is there from the start of the clip, and the dusty one over it fades
        // from 0.1 seconds on.
        wipe.Drop(Cloth, MirrorPanel.MirrorBlind).Says(Line(11)).Sounds(HouseSounds.Cloth)
            .Plays(1.2f, clip => clip.Show(mirror).Vanish(blind, 0.1f));
    }
}

/// <summary>Blind with dust. Who is holding it?</summary>
internal sealed class MirrorPanel : ItemPanel
{
    private static readonly MirrorPanel View = new();
    public static Painting Ground { get; } = View.Background("mirror-panel");
    public static Painting MirrorClear { get; } = View.Part("mirror-clear");
    public static Painting MirrorBlind { get; } = View.Part("mirror-blind");

    protected override void Table(Painter p) => LibraryGrounds.ReadingTable(p);

    protected override void Arrange(Scenery s)
    {
        // Same place and size as the dusty one, so that wiping changes nothing but the glass.
        s.Apart("mirror-clear", p => p.Put(LibraryThings.Mirror, 630, 770, 680, Footing.Lying));
        s.Apart("mirror-blind", p => p.Put(LibraryThings.DustyMirror, 630, 770, 680, Footing.Lying));
    }
}
