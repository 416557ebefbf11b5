/*
 * Lets the player take the megaphone apart with the spanner to get at the magnet.
 * MegaphoneWithMagnet lays three layers over the bench, of which only the whole megaphone shows at
 * first; the step trades it for the pieces and the magnet. MegaphonePanel draws these layers under
 * the names by which its static paintings find them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void MegaphoneWithMagnet()
    {
        var horn = Container(10, Megaphone, BenchTop.Ground);
        var unscrew = StepsIn(17, horn).Drop(Spanner, MegaphonePanel.InOnePiece).Says("Pell_L1_Inter_16")
            .Sounds(HouseSounds.GearTurns);
        var pieces = horn.Part(MegaphonePanel.Pieces).Hidden();
        var magnet = Empties(Megaphone, horn.Collectable(Magnet, MegaphonePanel.Magnet).Hidden());
        var whole = horn.Part(MegaphonePanel.InOnePiece);
        // Added last because the clip needs the parts made after the step. All three changes are
        // given the same time, 0.4, so the pieces take over as the whole one goes.
        unscrew.Plays(0.9f, clip => clip.Vanish(whole, 0.4f).Appear(pieces, 0.4f).Appear(magnet, 0.4f));
    }
}

/// <summary>The megaphone, whole or taken apart.</summary>
internal sealed class MegaphonePanel : OnTheBench
{
    private static readonly MegaphonePanel View = new();
    /// <summary>Its horn, its neck and the nut, apart.</summary>
    public static Painting Pieces { get; } = View.Part("megaphone-panel-pieces");
    /// <summary>The magnet in its middle.</summary>
    public static Painting Magnet { get; } = View.Part("megaphone-panel-magnet");
    public static Painting InOnePiece { get; } = View.Part("megaphone-panel-whole");

    protected override void Arrange(Scenery s)
    {
        s.Apart("megaphone-panel-pieces", p =>
        {
            p.Put(new Prop(Finds.MegaphoneNeck) { Turn = -4 }, 270, 690, 330, Footing.Lying);
            p.Put(new Prop(Finds.MegaphoneHorn) { Turn = 6 }, 900, 670, 470, Footing.Lying);
            p.Nut(560, 700, 30, Material.Steel);
        });
        s.Apart("megaphone-panel-magnet", p => p.Put(Items.Magnet with { Turn = -18 }, 560, 560, 200, Footing.Lying));
        s.Apart("megaphone-panel-whole", p => p.Put(Items.Megaphone, 630, 720, 570, Footing.Lying));
    }
}
