/*
 * Handles the locked drawer of the counter, from the close-up of its front to the sight of what
 * lies inside. AtLostProperty opens it with the key from the fern and leaves the open picture in
 * search, on which SearchLostThings then builds the search. LostProperty paints the front as the
 * ground and the open drawer as a picture that covers it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtLostProperty()
    {
        var drawer = ZoomShot(1, readingRoom.Area("lost property", 858, 690, 224, 120), LostProperty.Ground);
        drawer.Trigger.SaysAfterwards("Pell_L12_LostThings");
        var unlock = StepsIn(2, drawer);
        // Made hidden, and brought in by the clip once the key has been dropped.
        search = drawer.Part(LostProperty.LostPropertyOpen).Hidden();
        // The key may land well beside the lock: the rectangle reaches from 500 to 760 and from
        // 330 to 570, the brass plate only from 580 to 680 and from 380 to 530. The drawer in the
        // room opens along with this one.
        unlock.Drop(DrawerKey, SKRectI.Create(500, 330, 260, 240)).Says(Line(1)).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.9f, clip => clip.Appear(search, 0.3f)).Shows(readingRoom.Part(ReadingRoom.OpenDrawer).Hidden());
    }
}

/// <summary>The drawer of the counter. What people forget in a library is kept locked.</summary>
internal sealed class LostProperty() : SmallSet(LibraryLight.ReadingRoom, centimetre: 10, above: 4, far: 260)
{
    private static readonly Elevation Plan = new(10);

    private static readonly LostProperty View = new();
    public static Painting Ground { get; } = View.Background("lost-property");
    public static Painting LostPropertyOpen { get; } = View.Part("lost-property-open");

    protected override void Build(Set set) => set.Shape(c =>
    {
        var (wood, drawer) = (Material.Walnut.Lit(0.1f), new SKRect(150, 200, 1110, 690));
        // Boards of 156 at steps of 160, so a groove of 4 stays between them; the odd ones are
        // darker, -0.12 against -0.06.
        for (var i = 0; i < 5; i++)
            Plan.Slab(c, wood.Lit(i % 2 * -0.06f - 0.06f), new(-60, 130 + i * 160, 1320, 286 + i * 160), -6, -2, 0.7f);
        Plan.Slab(c, wood.Lit(0.1f), new(-60, -40, 1320, 70), -6, 4, 1.4f);
        Plan.Bend(c, Material.Brass, 22, (-60, 100, -1), (1320, 100, -1));
        // Shrinking by -10 makes the rectangle larger, and the dark rim that sticks out looks like
        // the gap around the drawer.
        Plan.Slab(c, Makings.Dark, drawer.Shrink(-10), -5, -1.6f, 0.8f);
        Plan.Slab(c, wood.Lit(0.14f), drawer, -4, 1.4f, 1.6f);
        Plan.Slab(c, wood.Lit(0.24f), drawer.Shrink(58), 0, 2.6f, 1.4f);
        Plan.Slab(c, Material.Brass, new(580, 380, 680, 530), 2, 3.6f, 1.4f);
        Plan.Disc(c, Makings.Dark, 630, 436, 17, 3, 4, 0.1f);
        Plan.Slab(c, Makings.Dark, new(622, 440, 638, 486), 3, 4, 0.2f);
        Plan.Screws(c, new(580, 380, 680, 530), 15, 6, 3.7f);
        c.Sign(wood.Lit(-0.5f), "gloves", Plan.At(330, 440, 2.5f), 13, 0.7f);
        c.Sign(wood.Lit(-0.5f), "spectacles", Plan.At(930, 440, 2.5f), 13, 0.7f);
    });

    protected override void Air(Scenery s)
    {
        s.Apart("lost-property-open", p =>
        {
            var lining = p.DrawerGround(Whole, Material.Walnut.Lit(0.1f), new(52, 112, 86));
            (Sculpture Thing, float X, float Y, float Height, float Turn)[] things =
            [
                (Finds.Scarf, 330, 500, 250, 20), (Finds.Umbrella, 610, 470, 280, 74), (Finds.Glove, 540, 430, 190, -16), (Finds.Trumpet, 860, 400, 128, 14),
                (Finds.Cap, 250, 650, 130, 10), (Finds.Skate, 440, 680, 190, -10), (Finds.RunningShoe, 1000, 600, 130, -20),
                (Finds.Sandwich, 890, 670, 130, -8), (Finds.Teddy, 660, 720, 260, 12), (Finds.Spectacles, 790, 560, 74, 8),
            ];
            // The things are painted in the order of the list, so a later one lies over an earlier
            // one where they meet: the teddy over the skate, for instance. Here too the negative
            // number widens, by 50 to either side.
            using (p.Inside(lining.Shrink(-50, 0)))
                foreach (var (thing, x, y, height, turn) in things)
                    p.Put(new Prop(thing) { Turn = turn }, x, y, height, Footing.Lying);
        });
    }
}
