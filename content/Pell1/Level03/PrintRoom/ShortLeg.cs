/*
 * Lets the player trade the folded page for the hard disk under the press table, and models the
 * close view in which that happens. AtShortLeg waits for the last page, which comes out of the
 * shredder's mouth, to be dropped at the leg; then the page appears there and the held disk gives
 * way to a loose one that can be picked up. ShortLeg builds that view and supplies its background
 * and three parts, matched by name with the pieces set apart in Build.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtShortLeg()
    {
        var (diskInRoom, pageInRoom) = (printRoom.Part(PrintRoom.DiskUnderLeg), printRoom.Part(PrintRoom.PageUnderLeg).Hidden());
        var leg = ZoomShot(22, printRoom.Area("short leg", 680, 690, 180, 200), ShortLeg.Ground);
        var wedge = StepsIn(16, leg);
        var slip = wedge.Drop(LastPage, SKRectI.Create(400, 480, 460, 300));
        var held = leg.Part(ShortLeg.Disk).Says(Line(33));
        // These Hides and Shows concern the room, not the close view. The room has small pictures
        // of its own, and without this the disk would still be seen under the table there.
        var freed = leg.Collectable(HardDisk, ShortLeg.FreeDisk).Hidden().Hides(diskInRoom).Shows(pageInRoom);
        var page = leg.Part(ShortLeg.FoldedPage).Hidden();
        // The first Refuses is the general answer to a wrong thing; the second gives the paper
        // strips a reply of their own.
        slip.Says(Line(33)).Refuses(Line(35)).Refuses("Pell_L3_SoftWedge", Strips).Sounds(HouseSounds.Paper)
            .Plays(0.6f, clip => clip.Appear(page)).Hides(held).Shows(freed)
            .Completed.Says("Pell_L3_Wedge");
    }
}

/// <summary>Under the table of the press. It would wobble, if there weren't a hard disk below one leg.</summary>
internal sealed class ShortLeg() : SmallSet(QuayLight.PrintRoom, centimetre: 9.6f, above: 10, far: 150)
{
    /// <summary>
    /// Y grows downwards, so Floor is where standing things end. Leg is the x of both left legs,
    /// and disk and page take their places from it.
    /// </summary>
    private const float Floor = 34, Leg = -6;

    private static readonly Material Oak = new(new(150, 102, 62), Grain.Wood), Page = Material.Parchment.Of(new(236, 228, 206));

    private static readonly ShortLeg View = new();
    public static Painting Ground { get; } = View.Background("short-leg");
    public static Painting Disk { get; } = View.Part("short-leg-disk");
    public static Painting FreeDisk { get; } = View.Part("short-leg-disk-free");
    public static Painting FoldedPage { get; } = View.Part("short-leg-page");

    protected override void Behind(Painter p) => p.Blurred(PrintRoom.Ground, -1180, -980, 1.9f, 7);

    protected override void Build(Set set)
    {
        set.Shape(c => QuaySets.Slabs(c, Floor, new(new(124, 106, 100), Grain.Stone)));
        set.Shape(c =>
        {
            // The table, and the one leg that is too short.
            foreach (var (x, z, end) in new[] { (62f, 14f, Floor), (62, -48, Floor), (Leg, -48, Floor), (Leg, 14, Floor - 4.4f) })
            {
                // Each leg runs from -44 down to its end: an end of 34 gives the middle -5 and the
                // height 78, the short one at 29.6 gives -7.2 and 73.6. That leaves a gap of 4.4
                // for the wedge.
                c.Block(Oak.Lit(-0.08f), new(x, (end - 44) / 2, z), new(8, end + 44, 8), 1);
                c.Block(Oak.Lit(0.06f), new(x, end - 3, z), new(10, 6, 10), 1.2f);
            }
            c.Block(Oak.Lit(-0.2f), new(28, -34, 16), new(64, 12, 3), 0.8f);
            c.Block(Oak.Lit(-0.3f), new(28, -34, -50), new(64, 12, 3), 0.8f);
            for (var i = 0; i < 5; i++)
                c.Block(Oak.Lit(0.08f + i % 2 * 0.04f), new(28, -42, i * 17 - 52), new(108, 4, 16.6f), 0.8f);
            c.Rod(Oak.Lit(-0.2f), 2, 2, 0, new(Leg, 18, -48), new(62, 18, -48));
        });
        set.Shape(c =>
        {
            // Posters that nobody came for, and letters that fell down.
            for (var i = 0; i < 5; i++)
                using (c.At(24 + i % 3 * 7.4f + i / 3 * 3.7f, Floor - 3.6f - i / 3 * 6.4f, -10, 8, 90))
                {
                    // A roll with a radius of 3.6, resting on the floor. Three lie 7.4 apart; the
                    // other two sit in the hollows between them, half a step along and 6.4 higher.
                    c.Turned(Page.Lit(i % 2 * -0.1f), "M0 20L3.6 20L3.6 -20L0 -20Z", 0.2f);
                    c.Turned(Page.Lit(-0.5f), "M0 -12L2.6 -12L2.6 -24L0 -24Z", 0.1f, cut: true);
                    c.Turned(Makings.Cloth(Makings.Red), "M0 2L3.9 2L3.9 -2L0 -2Z", 0.2f);
                }
            foreach (var (x, z, turn) in new[] { (-44f, 20f, 20f), (-36, 28, -30), (30, 26, 50), (14, 32, 8) })
                using (c.At(x, Floor, z, turn))
                    c.Block(Material.Steel, new(0, -1.2f, 0), new(2.4f, 2.4f, 5), 0.3f);
        });
        set.Put(Finds.WasteBasket, -46, Floor, -26, scale: 1.5f);
        set.Apart("short-leg-disk", QuayThings.HardDisk, Leg + 1, Floor, 15, 12, scale: 1.15f);
        set.Apart("short-leg-page", new(c =>
        {
            // Six layers at steps of 0.74 reach about 4.45 above the floor, which just fills the
            // gap of 4.4. If the leg changes, the layers must too.
            for (var i = 0; i < 6; i++)
                c.Block(Page.Lit(i % 2 * -0.12f), new(i % 2 * 0.4f, -0.4f - i * 0.74f, 0),
                    new(18 - i % 3 * 0.4f, 0.7f, 13), 0.3f);
        }), Leg + 1, Floor, 15, -8);
        set.Apart("short-leg-disk-free", QuayThings.HardDisk, Leg + 21, Floor, 24, -22, scale: 1.15f);
    }
}
