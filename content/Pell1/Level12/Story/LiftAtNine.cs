/*
 * Paints a wall with a lift shaft and a counter, split up so that a film can move the load. The
 * background holds the empty shaft, while ropes, bag, frame, figure and tick are parts of their
 * own. Laid over it in that order, the frame covers the upper and lower edge of the shaft, and the
 * tick falls on a box of the painted list.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A hatch in the wall, and at the counter somebody who ticks a list.</summary>
internal sealed class LiftAtNine : Room
{
    /// <summary>
    /// Level12Scene sets its moving load into the same opening, written there as 250, 150, 570,
    /// 700. Keep the two alike.
    /// </summary>
    private static readonly SKRect Shaft = new(250, 150, 820, 850);

    private static readonly LiftAtNine View = new();
    public static Painting Ground { get; } = View.Background("lift-at-nine");
    public static Painting BagInTheLift { get; } = View.Part("bag-in-the-lift");
    /// <summary>As long as the picture is high: they hold the bag also where it stops.</summary>
    public static Painting RopesOfTheLift { get; } = View.Part("ropes-of-the-lift");
    public static Painting FrameOfTheLift { get; } = View.Part("frame-of-the-lift");
    public static Painting MissQuillAndHerList { get; } =
        View.Part("miss-quill-and-her-list");
    public static Painting TickOnTheList { get; } = View.Part("tick-on-the-list");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(12, 40, 54), Contrast: 0.2f, Bloom: 0.5f, Corners: 0.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(140, 152, 156), new(124, 128, 132));
        s.Lamp(1500, 380, 420, new(255, 206, 130), 0.95f, reach: 620, size: 60);
        s.OnBack(p =>
        {
            p.Shape(new SKRect(0, 0, 1920, 1080), Material.Walnut.Lit(-0.3f));
            for (var i = 0; i < 4; i++)
            {
                // The shelves start at 880 because the brass plate, which is the shaft widened by
                // 50, ends at 870.
                var shelf = Paths.Rect(880, i * 260 - 60, 1060, 236);
                p.Blend(shelf, new(26, 18, 30), new(64, 42, 40));
                p.Row(shelf);
                p.Moulding(Paths.Rect(870, shelf.Bottom, 1080, 24), Material.Walnut.Lit(0.08f));
            }
            p.Plate(Shaft.Shrink(-50), Material.Brass.Lit(-0.2f), 18, 14);
            p.Blend(Shaft, new(20, 14, 28), new(84, 58, 52));
            p.Hollow(Shaft, 90);
        });
        s.Apart("ropes-of-the-lift", p =>
        {
            // From -40 to 1120 the ropes run past both edges of the picture, so no loose end is
            // painted inside it.
            foreach (var x in new[] { 380f, 690 })
                p.Strand($"M{x} -40L{x} 1120", new(206, 168, 112), 14);
        });
        s.Apart("bag-in-the-lift", p =>
        {
            p.Form(new SKRect(290, 660, 780, 704), Material.Walnut.Lit(0.2f), 8);
            // The origin is the middle of the shaft, (250 + 820) / 2 = 535, and 662 lies just
            // within the board, so the bag is drawn around zero with its base at 0. Flap, brass
            // and cloth follow the body because each has to lie on top.
            using (p.At(535, 662, 0, 0.95f))
            {
                p.Strand("M-90 -210C-80 -330 80 -330 90 -210", new(122, 66, 42), 20);
                p.Form("M-190 -210C-120 -246 120 -246 190 -210L206 0L-206 0Z", Material.Leather, 14, 12);
                p.Form("M-194 -200C-120 -230 120 -230 194 -200L180 -96C90 -70 -90 -70 -180 -96Z", Material.Leather.Lit(0.12f),
                    8, 8);
                p.Plate(Paths.Rect(-26, -116, 52, 44), Material.Brass, 8, 4);
                p.Drape("M110 -246C130 -260 160 -250 170 -230L220 -80L170 -70L120 -210Z", new(new(186, 52, 56), Grain.Cloth),
                    12, "M150 -230L186 -80");
            }
        });
        s.Apart("frame-of-the-lift", p =>
        {
            // Both bars reach 2 into the shaft, down to 152 and up to 848, and so hide its edges.
            p.Form(new SKRect(200, 96, 870, 152), Material.Brass.Lit(-0.14f), 14);
            p.Form(new SKRect(200, 848, 870, 910), Material.Brass.Lit(-0.14f), 14);
        });
        s.Apart("miss-quill-and-her-list", p =>
        {
            p.PutAt(Puppets.MissQuill.In(Pose.Standing with { Nod = 14 }).Seen(-34), 1290, 1985, 10.2f, Footing.Free);
            // Comes after the figure, to hide her below 860, and before the lamp and the list,
            // which stand on it.
            p.Form(new SKRect(860, 860, 1960, 1100), Material.Walnut.Lit(0.2f), 10);
            using (p.At(1620, 560, 0, 1.5f))
                ReadingRoomThings.GreenLamp(p);
            p.Form("M1000 880L1340 870L1380 1010L980 1020Z", Material.Parchment, 5, 8);
            for (var i = 0; i < 4; i++)
            {
                p.Line(1070, 904 + i * 27, 1330, 900 + i * 27, new SKColor(80, 56, 60).Fade(0.6f), 6);
                p.Line(Paths.Box(Paths.Rect(1026, 892 + i * 27, 20, 18)), new(80, 56, 60), 3);
            }
        });
        // Fits the third box of the list, i = 2, painted from y 946 to 964. If the list moves,
        // these points must move too.
        s.Apart("tick-on-the-list", p => p.Line(Paths.Parse("M1022 952L1036 968L1062 928"), new(40, 130, 84), 10));
    }
}
