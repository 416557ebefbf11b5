/*
 * Opens the taped box with a screwdriver and gives out the cable and a hard disk that lie in it.
 * AtTapedBox lets the tool drop on the lid, and one clip then shows the contents, takes the lid
 * away and brings in the open flaps, while the room gets its own picture of the open box. TapedBox
 * models the box with its books and shreds in the background and with lid, flaps, cable and disk
 * as parts. Their names in Build must match those asked of View.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtTapedBox()
    {
        var openBox = printRoom.Part(PrintRoom.OpenBox).Hidden();
        var box = ZoomShot(21, printRoom.Area("taped box", 1220, 690, 290, 200), TapedBox.Ground);
        var slit = StepsIn(15, box);
        // Cable and disk are separate pictures laid over the background, so they stay hidden while
        // the lid is on.
        var cable = box.Collectable(Cable, TapedBox.Cable).Hidden();
        var disk = box.Collectable(HardDisk, TapedBox.Disk).Hidden();
        // They overlap in the box, and the disk is to lie on top.
        cable.Below(disk);
        box.Area(TapedBox.Books).Says("Pell_L3_Books");
        var flaps = box.Part(TapedBox.Flaps).Hidden();
        var lid = box.Part(TapedBox.Lid);
        // The contents come first and lid and flaps change after them, so that the box isn't seen
        // without them once the lid fades.
        slit.Drop(Screwdriver, TapedBox.Lid).Says(Line(32)).Refuses("Pell_L3_Tape").Sounds(HouseSounds.Paper)
            .Plays(0.8f, clip => clip.Show(cable).Show(disk).Vanish(lid, 0.2f, 0.5f).Appear(flaps, 0.2f, 0.5f)).Shows(openBox)
            .Completed.Says("Pell_L3_Slit");
    }
}

/// <summary>A box of various things under three layers of tape.</summary>
internal sealed class TapedBox() : SmallSet(QuayLight.PrintRoom, centimetre: 11.6f, above: 50, far: 150)
{
    /// <summary>
    /// Y grows downwards: the box reaches from Top at -8 to its bottom at 22, and the floor lies
    /// one lower, at 23. The contents are placed upwards from the bottom, the books at 20 and the
    /// shreds at 19.
    /// </summary>
    private const float Wide = 62, Deep = 40, High = 30, Top = -8;

    private static readonly Material Card = new(new(196, 148, 96), Grain.Paper, 1, 0.5f),
        Tape = new(new(228, 204, 152), Grain.Paper, 1, 0.2f, 0.3f);

    private static readonly TapedBox View = new();
    public static Painting Ground { get; } = View.Background("taped-box");
    /// <summary>
    /// A Detail, not a Part: the books stay in the background and only lend their outline to the
    /// touch area.
    /// </summary>
    public static Painting Books { get; } = View.Detail("taped-box-books");
    public static Painting Cable { get; } = View.Part("taped-box-cable");
    public static Painting Disk { get; } = View.Part("taped-box-disk");
    public static Painting Lid { get; } = View.Part("taped-box-lid");
    public static Painting Flaps { get; } = View.Part("taped-box-flaps");

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Granite.Of(new(96, 80, 80)));

    protected override void Build(Set set)
    {
        set.Shape(c => QuaySets.Slabs(c, Top + High + 1, new(new(124, 106, 100), Grain.Stone)));
        set.Box(Card, 0, Top + High - 1, 0, Wide, Deep, High, 1, Card.Lit(-0.2f));
        // The front wall ends at about 21, half of Deep and 1 of card, so 21.1 keeps the letters
        // just clear of it.
        set.Shape(c => c.Raise(new(new(96, 42, 44), Grain.None), "VARIOUS", new(0, Top + 22, Deep / 2 + 1.1f), 14, 0.3f));
        set.Named("taped-box-books", new(c =>
        {
            // Books at steps of 5.2, each 4.8 over its covers; only the last one leans.
            foreach (var (i, (colour, high)) in new[] { (Makings.Red, 21f), (Makings.Teal, 24),
                (Makings.Mustard, 19), (Makings.Navy, 23) }.Index())
                using (c.At(i * 5.2f, 0, 0, 0, 0, i == 3 ? -14 : 0))
                {
                    c.Block(Material.Parchment, new(0, -high / 2, 0), new(3.8f, high - 1, 15), 0.2f);
                    foreach (var side in new[] { -1, 1 })
                        c.Block(Makings.Glaze(colour), new(side * 2, -high / 2, 0.4f), new(0.8f, high, 16.4f), 0.3f);
                    c.Block(Makings.Glaze(colour), new(0, -high / 2, 8.2f), new(4.6f, high, 1), 0.4f);
                }
        }), -26, Top + High - 2, -4);
        set.Put(QuayThings.Shreds(70, 34, 34, 7), 10, Top + High - 3, 0);
        set.Put(Finds.Tin, 24, Top + High - 4, -12, scale: 1.1f);
        set.Apart("taped-box-cable", QuayThings.Cable, 16, Top + High - 12, 8, 10);
        set.Apart("taped-box-disk", QuayThings.HardDisk, 6, Top + High - 11, -6, -16, -12, scale: 1.1f);
        set.Apart("taped-box-lid", new(c =>
        {
            // Two halves, 20.4 deep, with their middles at 10.4 on either side, which leaves a
            // seam of 0.4 down the middle.
            foreach (var side in new[] { -1, 1 })
                c.Block(Card.Lit(0.06f), new(0, 0, side * (Deep / 4 + 0.4f)), new(Wide + 2.4f, 1.2f, Deep / 2 + 0.4f), 0.4f);
            foreach (var (x, turn) in new[] { (0f, 0f), (-9, 5), (12, -7) })
                using (c.At(x, -0.8f, 0, turn))
                    c.Block(Tape, default, new(6.4f, 0.5f, Deep + 2.6f), 0.2f);
            // The long strip lies 0.1 higher than the three across it, or their surfaces would
            // coincide.
            using (c.At(0, -0.9f, 0))
                c.Block(Tape, default, new(Wide + 3, 0.5f, 6.4f), 0.2f);
            using (c.At(23, -1, 9, 20, -90))
                c.Put(QuayThings.Tag);
        }), 0, Top, 0);
        set.Apart("taped-box-flaps", new(c =>
        {
            // Each flap stands upright on its hinge and is then turned past level, the long ones
            // by 112 degrees and the short ones by 118, so that they hang 22 and 28 degrees below
            // it.
            foreach (var side in new[] { -1, 1 })
            {
                using (c.At(0, 0, side * (Deep / 2 + 1), 0, side * 112))
                    c.Block(Card.Lit(0.06f), new(0, -Deep / 4, 0), new(Wide + 2, Deep / 2, 1), 0.4f);
                using (c.At(side * (Wide / 2 + 1), 0, 0, 0, 0, side * 118))
                    c.Block(Card, new(0, -8, 0), new(1, 16, Deep + 1), 0.4f);
            }
        }), 0, Top, 0);
    }
}
