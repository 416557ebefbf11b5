/*
 * Sets up the way to wake the rail with a remote control: it is taken from a coat in the washroom
 * and used on the red eye in the workshop. WithTheRemote joins the two close views, and dropping
 * the remote on the eye plays a short clip, turns the eye green in the room and calls
 * script.RailStarts. RedEye and WhiteCoat paint these views; what has to appear or vanish is set
 * apart in Build under the name that its static property asks for.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level19.WorkshopClay;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>The rail runs, whichever way it was woken.</summary>
    private Thing eyeIsGreen = null!;

    /// <summary>The first way: who switched the rail off took its button along, in a white coat.</summary>
    private void WithTheRemote()
    {
        var remote = script.remoteObjects;
        // The same remote as seen from the room. It is hidden along with the near one, or it would
        // still stick out of the coat after being taken.
        var far = washroom.Part(WashRoom.Remote);
        var coat = ZoomShot(58, washroom.Area("white coat", 1000, 600, 130, 240).Says(Line(46)).Until(remote, "Pell_L19_Crumbs"), WhiteCoat.Ground);
        coat.Collectable(Remote, WhiteCoat.Remote).Hides(far);
        var eye = ZoomShot(51, workshop.Area("red eye", CollarWorkshop.Eye).Says(Line(47)).Until(remote), RedEye.Ground);
        // One hidden group holds both the green picture and the area that answers for it, so a
        // single Shows brings the two together.
        var runs = workshop.Group("eye is green").Hidden();
        runs.Part(CollarWorkshop.GreenEye);
        runs.Area("green eye", CollarWorkshop.Eye).Says("Pell_L19_GreenEye");
        // Kept in a field for use outside this method. TwoWays calls WithTheRemote before
        // WithTheDrill, so it is set by then.
        eyeIsGreen = runs;
        var (red, green, held) = (eye.Part(RedEye.Red), eye.Part(RedEye.Green).Hidden(), eye.Part(RedEye.Held).Hidden());
        // The remote starts 420 lower, is up by 0.5 s, dips by 8 between 0.6 and 0.8 like a press,
        // and at 1 s red gives way to green. RailStarts hangs on Started, not on the end of the
        // clip.
        StepsIn(42, eye).Drop(Remote, RedEye.Red).Says(Line(47)).Sounds(WorkshopSounds.Signal)
            .Plays(2, clip => clip.Show(held).Shift(held, 0, -420, 0, 0).Shift(held, 0, 0, 0, 0.5f).Shift(held, 0, -8, 0.6f, 0.7f).Shift(held, 0, 0, 0.7f, 0.8f).Hide(red, 1).Show(green, 1))
            .Hides(eye).Shows(eyeIsGreen).ThenCloses().Started.Calls(script.RailStarts);
    }
}

/// <summary>It looks at everybody who comes in, and waits for one small word.</summary>
internal sealed class RedEye() : WorkshopView(700, 330, centimetre: 13, above: 0, far: 190, nearer: 3.2f)
{
    /// <summary>
    /// Stands before the paintings because their initialisers call it, and these run in the order
    /// they are written.
    /// </summary>
    private static readonly RedEye View = new();
    public static Painting Ground { get; } = View.Background("red-eye-on-the-rail");
    public static Painting Red { get; } = View.Part("eye-shines-red");
    public static Painting Green { get; } = View.Part("eye-shines-green");
    public static Painting Held { get; } = View.Part("remote-control-in-front");

    public static readonly SKColor Waits = new(255, 84, 70), Runs = new(120, 240, 140);

    /// <summary>It hangs from the rail, which is at 0.</summary>
    public static Sculpture Eye(SKColor? light = null) => new(c =>
    {
        c.Block(Gold, new(0, 1, 0), new(9, 5, 7), 1.2f);
        c.Rod(Brass, 1.2f, 1.2f, 0, new(0, 2, 0), new(0, 9, 0));
        c.Ball(Night.Lit(0.16f), new(0, 18, 0), 11);
        // Tipped by 90, the ring faces forward; its inner radius of 7.4 leaves room for the
        // shining ball of 6.8.
        using (c.At(0, 18, 0, nod: 90))
            c.Turned(Gold, "M7.4 -6L9.4 -6L9.4 -10.6L7.4 -10.6Z", 0.5f);
        // Without a colour the housing stays empty, which is how Build uses it: the red and green
        // balls come as parts of their own.
        if (light is { } colour)
            Ball(c, colour);
    });

    private static void Ball(Clay c, SKColor colour)
    {
        // The front of the ball is at 6.4 + 6.8 = 13.2. The pupil reaches 12.4 + 1.2 = 13.6, so it
        // stands out from the ball and isn't swallowed by it.
        c.Ball(new(colour, Grain.None, 1, 0, 1) { Glow = 0.7f }, new(0, 18, 6.4f), 6.8f);
        c.Ball(Black, new(0, 18, 12.4f), new System.Numerics.Vector3(2.4f, 2.4f, 1.2f));
        c.Ball(Ivory, new(-2.4f, 15.4f, 12), 0.9f);
    }

    protected override void Build(Set set)
    {
        set.Reach = 14;
        set.Shape(c => c.Bend(Brass, 2.3f, 2.3f, 0, new(-60, -20, -6), new(-20, -17, 0), new(20, -19, 0), new(60, -15, -8)));
        // The places leave the middle free for the eye; the collars are numbers 3, 8, 13 and 18.
        foreach (var (i, x) in new[] { -42f, -28, 27, 43 }.Index())
            set.Put(Anybodys(i * 5 + 3), x, -14.6f, 0, 40 + i * 9, scale: 1.3f);
        set.Put(Eye(), 0, -18, 0, scale: 1.5f);
        // Both balls have the place and scale of the empty housing above, so swapping them changes
        // only the light. Change all three lines together.
        set.Apart("eye-shines-red", new(c => Ball(c, Waits)), 0, -18, 0, scale: 1.5f);
        set.Apart("eye-shines-green", new(c => Ball(c, Runs)), 0, -18, 0, scale: 1.5f);
        set.Apart("remote-control-in-front", WorkshopFinds.Remote, 23, 31, 26, 24, 0, -24, 1.1f);
    }
}

/// <summary>A vet's coat that goes home in the evening and leaves everything in its pocket.</summary>
internal sealed class WhiteCoat() : SmallSet(new(new(186, 206, 204), new(156, 176, 178), new(255, 228, 190), new(42, 56, 96), 0.66f), centimetre: 15, above: 4, far: 200)
{
    private static readonly Material White = Cloth(new(196, 200, 204));

    private static readonly WhiteCoat View = new();
    public static Painting Ground { get; } = View.Background("white-coat-near");
    public static Painting Remote { get; } = View.Part("remote-in-the-breast-pocket");

    protected override void Behind(Painter p) => p.Blocks(Whole, Material.Tile.Of(new(150, 208, 188)), 120, 120, 6);

    protected override void Build(Set set)
    {
        set.Reach = 5;
        set.Shape(c =>
        {
            c.Garment(White, 1, 0, (new(0, -40, 0), 14, 5), (new(0, -30, 0), 29, 8), (new(0, 0, 0), 32, 10), (new(0, 44, 0), 36, 12));
            // Has to be read straight after the garment, before another shape becomes the last
            // one.
            var coat = c.Last;
            // Finds the point on the coat's surface at x and y, looking along Z, so that seam and
            // buttons lie on the curved cloth.
            System.Numerics.Vector3 On(float x, float y) => c.Skin(new(x, y, 0), System.Numerics.Vector3.UnitZ, coat);
            c.Bend(White.Lit(-0.14f), 0.5f, 0.5f, 0, On(0, -30), On(1, -10), On(0.6f, 10), On(1, 34));
            // Multiplying each x by side mirrors one lapel into the other. Invariant keeps the
            // decimal point: a culture that writes 0,9 would turn one number of the path into two.
            foreach (var side in AnimalParts.Sides)
                using (c.At(0, -24, 9.6f, nod: -6))
                    c.Cut(White.Lit(0.12f), FormattableString.Invariant($"M{side * 13} -16L{side * 3} -16L{side * 0.9f} 13L{side * 9.6f} -1L{side * 12.4f} -2.4L{side * 9.8f} -5Z"), 1.4f, 0.5f);
            for (var i = 0; i < 4; i++)
                c.Ball(Glaze(new(120, 176, 176)), On(-3.4f, -6 + i * 11), new System.Numerics.Vector3(1.5f, 1.5f, 0.8f));
        });
        set.Apart("remote-in-the-breast-pocket", WorkshopFinds.Remote, 17, 10, 9.6f, -8, 0, 8, 1.1f);
        set.Shape(c =>        // the pocket in front of it, with a pen and crumbs
        {
            // The pocket's front is at 12.4 + 1.2 = 13.6, so stitches and sign at 13.8 lie just
            // before it.
            c.Block(White.Lit(0.03f), new(17, 7, 12.4f), new(19, 18, 2.4f), 1);
            c.Stitches(White.Lit(-0.3f), 9, new(8.6f, 15, 13.8f), new(25.4f, 15, 13.8f), 0.2f);
            c.Sign(Glaze(new(120, 176, 176)), "paw-print", new(17, 7.4f, 13.8f), 6, 0.5f);
            c.Rod(Glaze(Red), 0.8f, 0.8f, 0, new(10.6f, 4, 12), new(10, -7, 12));
            // The remainders scatter the crumbs the same way each time, between 17 and 23, just
            // below the pocket's lower edge at 16: i = 4 lands at x 9 + 28 % 17 = 20 and y 17 + 20
            // % 7 = 23.
            for (var i = 0; i < 9; i++)
                c.Ball(Crust, new(9 + i * 7 % 17, 17 + i * 5 % 7, 12.6f - i % 2), 0.5f + i % 3 * 0.25f);
        });
        set.Put(Finds.Stethoscope, -17, -6, 11, scale: 0.9f);
    }
}
