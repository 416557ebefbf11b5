/*
 * Makes the close-up of the twelfth clock, the envelope in it and the photo in the envelope.
 * AtNoonClock places the paintings and ties their opening, taking and closing to lines and to the
 * script. NoonClock models the clock from three pieces, Case, Works and Door, which serve both the
 * close-up and the small copy in the room. PhotoPanel paints the photo as two separate sides, so
 * that the front can vanish from the back.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private ZoomShot AtNoonClock()
    {
        // The room's own picture of the open clock is tied to the zoom, so that room and close-up
        // agree.
        var openInRoom = surgery.Part(SurgeryRoom.NoonOpen).Hidden();
        var clock = ZoomShot(40, surgery.Area("twelfth clock", 994, 278, 92, 92).Hidden(), NoonClock.Ground).Shows(openInRoom);
        clock.Collectable(Envelope, NoonClock.Envelope).Taken.Says(Line(47));

        var photo = InnerPanel(14, Envelope, PhotoPanel.Ground);
        var back = photo.Part(PhotoPanel.Back);
        Letter(back, "Pell_L2_Photo", isHand: true);
        var father = photo.Part(PhotoPanel.Father);
        var turns = photo.Object.Add<Engine.Animator>();
        turns.Entry = "turns";
        // The front starts to vanish with the rustle at 2.2, which leaves 0.6 of the clip for it.
        // The clip's name has to match Entry.
        turns.Clip("turns", 2.8f).At(2.2f, Sound(HouseSounds.Paper).Play).Vanish(father, 2.2f);
        photo.Opened.Calls(script.CollectPhoto).Says(Line(48));
        photo.Closed.Calls(script.ClosePhoto);
        return clock;
    }
}

/// <summary>The twelfth clock, which stands at noon. Its face is a door, and the door is open: where a wheel is missing, a letter
/// has
/// room.</summary>
internal sealed class NoonClock() : SmallSet(SurgeryLight.Surgery, centimetre: 13, above: 4, far: 130)
{
    /// <summary>
    /// Middle of the clock, left of the set's middle to make room for the door. The hinge is at X +
    /// 28 = 14 and the dial reaches 50 beyond it; turned by 58 degrees that is about 26.5 across,
    /// so the door ends near 40 instead of 64.
    /// </summary>
    private const float X = -14;

    /// <summary>
    /// Has to stand above the paintings: static initialisers run from top to bottom, and both of
    /// them use View.
    /// </summary>
    private static readonly NoonClock View = new();
    public static Painting Ground { get; } = View.Background("noon-clock");
    public static Painting Envelope { get; } = View.Part("noon-clock-envelope");

    /// <summary>As it hangs among the others from then on.</summary>
    public static Sculpture InRoom { get; } = new(c =>
    {
        // Cancels X: the pieces place themselves at -14, and 14 more brings them back to 0. The
        // shift lasts to the end of the block and so covers all three.
        using var middle = c.At(-X, 0, 0);
        Case(c);
        Works(c);
        Door(c);
    });

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(SurgeryMaterials.Cream.Lit(-0.2f), new(0, 0, -14), new(150, 110, 4), 0.2f));
        set.Put(WallClocks.Small[4], 45, 27, -11, 4, scale: 1.3f);
        set.Put(WallClocks.Small[9], -48, -29, -11, scale: 1.2f);
        set.Shape(Case);
        set.Shape(Works);
        set.Shape(Door);
        // Set apart from the background, so that it can be taken. The name has to be the one that
        // Envelope asks for.
        set.Apart("noon-clock-envelope", DoctorsPapers.Letter, X - 1, 20.4f, -3.4f, nod: -6, roll: -7, scale: 1.05f);
    }

    private static void Case(Clay c)
    {
        using (c.At(X, 0, -11, nod: 90))
        {
            c.Turned(Material.Brass.Lit(-0.1f), "M0 0L25 0L27 -3L27 -9L25 -11L0 -11Z", 0.8f);
            // Hollows the case out. The cut has radius 22.6 in a body of 25 and starts 1.6 above
            // its back, which leaves wall and floor; it runs to 14, past the front at 11, so that
            // no skin closes the opening.
            c.Turned(Material.Walnut.Lit(-0.25f), "M0 -1.6L22.6 -1.6L22.6 -14L0 -14Z", 0.3f, cut: true);
        }
    }

    private static void Works(Clay c)
    {
        using var works = c.At(X, 0, -8);
        (float X, float Y, float Z, float Radius, int Teeth, float Lit)[] wheels =
            [(-9, -11, 0, 9, 18, 0), (5.6f, -13.6f, 1.2f, 6.6f, 14, 0.12f),
            (14.6f, -6, 0, 6.4f, 14, -0.1f), (-16.6f, 1.6f, 1.4f, 5.6f, 12, 0.1f), (-2, -2.6f, 2.6f, 4.6f, 10, 0.2f),
            (-13.6f, 12, 0, 6, 12, -0.06f), (16, 6.6f, 1.6f, 4.4f, 10, 0.1f)];
        foreach (var (x, y, z, radius, teeth, lit) in wheels)
        {
            // Rolling by x * 7 gives each wheel another angle, -63 degrees for the first, so the
            // teeth don't all stand alike.
            using (c.At(x, y, z, roll: x * 7))
            {
                c.Cut(Material.Brass.Lit(lit), Makings.Cog(teeth, radius - 0.9f, radius + 0.5f), 1.3f, 0.2f);
                // The test of the radius sits in the loop condition: wheels of 5 or less stay
                // solid. Of the seven, those of 4.6 and 4.4 get no holes.
                for (var i = 0; i < 4 && radius > 5; i++)
                    using (c.At(0, 0, 0, roll: i * 90))
                        c.Ball(Makings.Dark, new(0, -radius * 0.52f, 0),
                            new Vector3(radius * 0.2f, radius * 0.24f, 2), cut: true);
            }
            c.Ball(Material.Steel, new(x, y, z + 1.2f), 1.2f);
        }
        c.Bend(Material.Steel, 0.8f, 0.8f, 0, new(-20, -6, 4.4f), new(-8, -10, 4.6f),
            new(6, -13, 4.6f), new(18, -9.6f, 4.4f));
        // Screws on the bar just above: one at each end, one near its middle. Move them along with
        // its points.
        foreach (var (x, y) in new[] { (-20f, -6f), (18, -9.6f), (-2, -11.4f) })
            c.Ball(Material.Copper, new(x, y, 5), new Vector3(1.6f, 1.6f, 0.8f));
        // Five closed rings, with radii from 1.2 to 5.6, pass for a coil at this size.
        for (var i = 0; i < 5; i++)
            c.Ring(Material.Steel.Lit(0.1f), new(11, 15.6f, 0), 1.2f + i * 1.1f, 0.26f);
    }

    /// <summary>Its face has swung open to the right.</summary>
    private static void Door(Clay c)
    {
        foreach (var y in new[] { -8f, 8 })
        {
            c.Rod(Material.Steel, 1.5f, 1.5f, 0, new(X + 27.6f, y - 3.4f, 0.6f), new(X + 27.6f, y + 3.4f, 0.6f));
            c.Block(Material.Steel, new(X + 25.4f, y, 0.4f), new(4, 4.6f, 1), 0.4f);
        }
        // From here on x counts from the hinge, and the middle of the dial is at 25. What is added
        // below swings with the door.
        using var open = c.At(X + 28, 0, 1, turn: -58);
        using (c.At(25, 0, 0, nod: 90))
            c.Turned(Material.Brass.Lit(-0.2f), "M0 1.4L25 1.4L25.6 0L25 -1L0 -1Z", 0.5f);
        using (c.At(25, 0, 1.6f, nod: 90))
        {
            c.Turned(Makings.White, "M0 -1.4L20.6 -1.4L20.6 2L0 2Z", 0.3f);
            c.Turned(Material.Brass, "M0 -1L2 -1L1.8 -3.4L0 -3.4Z", 0.3f);
        }
        c.Ring(Material.Brass, new(25, 0, 1.6f), 22, 2.6f);
        // A mark every 30 degrees; those at 0, 3, 6 and 9 are longer and wider.
        for (var i = 0; i < 12; i++)
            using (c.At(25, 0, 3, roll: i * 30))
                c.Block(Makings.Dark, new(0, -16.6f, 0), new(i % 3 == 0 ? 2 : 1, i % 3 == 0 ? 4.6f : 3, 0.8f), 0.3f);
        // Both hands at noon: the short one is a leaf, and the long one a needle before it.
        using (c.At(25, 0, 3.4f))
        {
            c.Cut(Material.Steel.Lit(-0.2f), "M-0.7 2L-0.7 -4C-3.4 -6.4 -2.6 -8.6 0 -11.4C2.6 -8.6 3.4 -6.4 0.7 -4L0.7 2Z", 0.6f, 0.1f);
            c.Cut(Makings.Dark, "M-0.8 4.6L-0.3 -15L0.3 -15L0.8 4.6Z", 1.6f, 0.1f);
        }
        using (c.At(25, 10, 3.6f, scale: 1.7f))
            c.Swallow(Makings.Glaze(new(92, 60, 46)));
    }
}

/// <summary>What was in the envelope: Father, with grey hair. On the back stands where to go.</summary>
internal sealed class PhotoPanel : ItemPanel
{
    private static readonly SKRect Print = new(300, 70, 960, 790);

    /// <summary>His hair was brown when he left.</summary>
    private static readonly Sculpture Older =
        (Puppets.Father with { Hair = new(new(206, 206, 214), Grain.Wood, 1, 0.8f), Tired = 0.15f })
        .In(Pose.Standing with { Look = 16, Tilt = 4, Face = Feeling.Calm }, (c, pose) => c.CutBelow(pose.Hips.Y)).Seen(16, 2);

    /// <summary>
    /// Stands below Print and Older, which its drawing uses, and above the paintings made from it,
    /// because static fields are filled in the order of the text.
    /// </summary>
    private static readonly PhotoPanel View = new();
    public static Painting Ground { get; } = View.Background("photo-panel");
    public static Painting Father { get; } = View.Part("photo-panel-father");
    public static Painting Back { get; } = View.Part("photo-panel-back");

    protected override void Table(Painter p) => Tables.Surgery(p);

    protected override void Arrange(Scenery s)
    {
        // The envelope belongs to the table and stays there, while the two sides of the photo are
        // separate parts under the names that Father and Back ask for.
        s.OnBack(p => p.Put(Items.Envelope with { Turn = -14 }, 250, 760, 240, Footing.Lying));
        s.Apart("photo-panel-father", p =>
        {
            Card(p);
            var field = Print.Shrink(40);
            // Taking 70 more from the bottom leaves a broader border below the picture than on its
            // other sides.
            using var image = Paths.Box(new SKRect(field.Left, field.Top, field.Right, field.Bottom - 70));
            p.Blend(image, new SKPoint(900, 120), new SKPoint(340, 700), new(255, 236, 190), new(236, 180, 120),
                new(120, 96, 130), new(60, 52, 92));
            // The figure is placed at 1740, far below the print, so without this clip it would run
            // over border and table.
            using (p.Inside(image))
                p.PutAt(Older, 628, 1740, 9, Footing.Free);
            p.Hollow(image, 30, 0.5f);
        });
        s.Apart("photo-panel-back", p =>
        {
            Card(p);
            using var stain = Paths.Circle(820, 200, 62);
            p.Line(stain, new SKColor(170, 120, 80).Fade(0.25f), 10);
        });
    }

    /// <summary>
    /// Both sides are drawn on this same card, so when the front vanishes the back lies exactly
    /// where it was.
    /// </summary>
    private static void Card(Painter p)
    {
        p.Shadow(Print, 18);
        p.Shape(Print, new Material(new(246, 236, 214), Grain.Paper, 1, 0.5f), 6, depth: 0.4f);
        p.Raise(Print, 4, 6);
    }
}
