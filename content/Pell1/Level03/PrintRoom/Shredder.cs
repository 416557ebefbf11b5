/*
 * Runs the jammed shredder, from the last page in its rollers to the heap of strips from its bin.
 * AtShredder nests one close view in another: the room leads to the machine, and the machine to
 * its mouth, where the page is taken. Taking it calls the script, which also holds the two groups
 * that stand for the jammed and the cleared machine. A step of its own then swaps the bin for the
 * strips. Shredder and ShredderMouth model the two views, and the page is one sculpture used in
 * both and in the room.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtShredder()
    {
        var emptyInRoom = printRoom.Part(PrintRoom.EmptyBin).Hidden();
        var hangingInRoom = printRoom.Part(PrintRoom.PageInTheShredder);
        var shredder = ZoomShot(15, printRoom.Area("shredder", 270, 570, 195, 285), Shredder.Ground);
        // The page hangs over the machine in the room, so it is tied to the trigger and counts as
        // part of the shredder.
        hangingInRoom.PartOf(shredder.Trigger);
        var spit = StepsIn(14, shredder);
        // Bound to the room as well: with the heap comes the picture of the machine with an empty
        // bin.
        var heap = shredder.Collectable(Strips, Shredder.Strips).Hidden().Shows(emptyInRoom);
        shredder.Opened.Calls(script.LookIntoBin);
        var bin = shredder.Part(Shredder.BinWindow);
        var (hanging, clean) = (shredder.Group("hanging page"), shredder.Group("clean mouth"));
        clean.Object.Hide();
        // The order matters, as the script gets a plain list: first the group with the page, then
        // the clean one, which starts hidden.
        script.Print = [hanging, clean];
        hanging.Part(Shredder.Page);
        // This area and the way to the mouth hang on the same group as the page, so they go when
        // the group is hidden, and the bin is no longer reported as full.
        hanging.Area("full bin", 300, 400, 660, 420).Says(Line(30));
        var mouth = ZoomShot(16, hanging.Area("mouth", 300, 0, 660, 200), ShredderMouth.Ground);
        // The page is seen in two places. Hides clears the small one in the room, and the call
        // tells the script that the rollers are free.
        mouth.Collectable(LastPage, ShredderMouth.Page).Hides(hangingInRoom).Taken.Calls(script.PrintPaperCollected);
        // Automatic, so no item has to be dropped here, unlike at the box and the short leg. Heap
        // and bin change within one clip, and the line is spoken once that is over.
        spit.Automatic().Sounds(QuaySounds.Burp).Plays(0.9f, clip => clip.Show(heap).Vanish(bin, 0.3f))
            .Completed.Says("Pell_L3_Strips");
    }
}

/// <summary>The shredder from near. It choked on the last page, and its bin won't open before that is out.</summary>
internal sealed class Shredder() : SmallSet(QuayLight.PrintRoom, centimetre: 8.6f, above: 24, far: 190)
{
    /// <summary>
    /// Height of the floor, with y growing downwards. Bin, strips and page are all placed by it, so
    /// the view can be raised or lowered here.
    /// </summary>
    private const float Foot = 52;

    private static readonly Shredder View = new();
    public static Painting Ground { get; } = View.Background("shredder");
    public static Painting Strips { get; } = View.Part("shredder-strips");
    public static Painting BinWindow { get; } = View.Part("shredder-bin");
    public static Painting Page { get; } = View.Part("shredder-page");

    protected override void Behind(Painter p) => p.Blurred(PrintRoom.Ground, -260, -1020, 2, 8);

    protected override void Build(Set set)
    {
        set.Shape(c => QuaySets.Slabs(c, Foot, new(new(124, 106, 100), Grain.Stone)));
        set.Put(OfficeMachines.Shredder, 0, Foot, 0);
        set.Put(Finds.Newspaper, 50, Foot, 4, -30, scale: 1.2f);
        set.Shape(c =>
        {
            // Each pile of paper is 1.8 thick at steps of 2, so a thin dark gap shows between
            // them.
            for (var i = 0; i < 7; i++)
                c.Block(Material.Parchment.Lit(i % 2 * -0.1f), new(-52 + i % 3, Foot - 1 - i * 2, 2), new(26, 1.8f, 32), 0.4f);
        });
        set.Apart("shredder-strips", QuayThings.Shreds(110, 32, 22, 9), 0, Foot - 9, 6);
        // Shreds behind a clear pane with a handle, all in one piece, so that the window empties
        // at once when the part vanishes.
        set.Apart("shredder-bin", new(c =>
        {
            c.Put(QuayThings.Shreds(190, 36, 20, 24));
            c.Block(new(new(206, 222, 226), Grain.None, 1, 0, 1) { Clear = 0.82f }, new(0, -20, 14), new(46, 44, 1), 0.4f);
            c.Rod(Material.Steel, 1.2f, 1.2f, 0, new(-10, -1, 16), new(-10, -1, 19), new(10, -1, 19), new(10, -1, 16));
        }), 0, Foot - 10, 6);
        set.Apart("shredder-page", ShredderMouth.LastPage, 0, Foot - 80, 0, 0, -8);
    }
}

/// <summary>Its rollers, and between them the last page.</summary>
internal sealed class ShredderMouth() : SmallSet(QuayLight.PrintRoom, centimetre: 19, above: 34, far: 90)
{
    private static readonly ShredderMouth View = new();
    public static Painting Ground { get; } = View.Background("shredder-mouth");
    public static Painting Page { get; } = View.Part("shredder-mouth-page");

    /// <summary>Boats that have left. Its foot is where the rollers hold it.</summary>
    public static Sculpture LastPage { get; } = new(c =>
    {
        var (paper, ink) = (Material.Parchment.Of(new(236, 228, 206)), new Material(new(70, 62, 88), Grain.None));
        // The lower edge is ragged and ends round y = 0 to 3, at the origin, so whoever places the
        // page gives the spot where it is gripped.
        c.Cut(paper, "M-12 3L-12.4 -24C-6 -25 6 -23 12.4 -24.6L12 3L9 1L6 3.4L3 1L0 3.4L-3 1L-6 3.4L-9 1Z", 0.5f, 0.2f);
        foreach (var (i, boat) in new[] { "SILENCE", "PATIENCE", "HOPE", "LEMON" }.Index())
        {
            // Ticked off, all but one. No figures: it isn't the page with the code.
            c.Raise(ink, boat, new(-3, -18.4f + i * 4, 0.3f), 3.2f, 0.16f, Writing.Typewriter);
            if (i != 2)
                c.Rod(new(new(178, 58, 50), Grain.None), 0.25f, 0.25f, 0, new(7, -19.6f + i * 4, 0.4f), new(7.8f, -18.6f + i * 4, 0.4f), new(9.8f, -21.2f + i * 4, 0.4f));
        }
        c.Rod(new(new(178, 58, 50), Grain.None), 0.2f, 0.2f, 0, new(-10, -21.6f, 0.3f), new(10, -21.6f, 0.3f));
    });

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Brick.Of(new(70, 84, 110)));

    protected override void Build(Set set)
    {
        var ebony = Makings.Glaze(new(66, 62, 82));
        set.Shape(c =>
        {
            c.Block(ebony, new(0, 12, 0), new(74, 10, 50), 3);
            // Cut out of the block above: it reaches from 4 to 14 while the block begins at 7, so
            // the slot is open at the top.
            c.Block(Makings.Dark, new(0, 9, -1), new(52, 10, 15), 1.6f, cut: true);
            foreach (var side in new[] { -1, 1 })
            {
                c.Rod(Material.Steel.Lit(-0.25f), 3.3f, 3.3f, 0, new(-25, 9, side * 4 - 1), new(25, 9, side * 4 - 1));
                c.Screw(new(side * 32, 8, 19), 1.4f);
            }
            // The discs have a radius of 4.2 but the two shafts are only 8 apart, so the rows
            // reach into each other. Shifting them by 0.7 each way puts a disc, 1 thick, into the
            // gap of 1.9 between two of the other row.
            foreach (var side in new[] { -1, 1 })
                for (var i = 0; i < 17; i++)
                    using (c.At(i * 2.9f - 23.6f + side * 0.7f, 9, side * 4 - 1, 0, 0, 90))
                        c.Turned(Material.Steel.Lit(side * 0.06f), "M0 -0.5L4.2 -0.5L4.2 0.5L0 0.5Z", 0.2f);
            c.Ball(new(new(240, 92, 70), Grain.None, 1, 0, 0.6f) { Glow = 0.4f }, new(25, 7, 16), 1.6f);
        });
        // The shafts lie at z = -5 and 3, both at height 9, so (9, -1) is the point midway between
        // them, where the page is held.
        set.Apart("shredder-mouth-page", LastPage, 0, 9, -1, 0, -16);
    }
}
