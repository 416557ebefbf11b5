/*
 * Lets the picker knock down the sleeping sun and fish the hand brush out of the notice case,
 * after which the breakfast times can be read. AtNoticeCase holds the puzzle, and NoticeCase
 * builds the close-up with sun and brush as separate parts, the brush once for each place it lies
 * in. The list of breakfasts also feeds the small case in OfficeClay, so near and far show the
 * same animals in the same order.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    /// <summary>Where its close-up would lie in the room.</summary>
    private const int CaseX = 303, CaseY = 481, CaseWidth = 241;

    /// <summary>Breakfast times. Somebody has hung a sleeping sun before them.</summary>
    private void AtNoticeCase()
    {
        var notices = ZoomShot(3, office.Area("notice case", 272, 388, 294, 270).SaysAfterwards("Pell_L18_Times"), NoticeCase.Ground).Stays();
        var reach = StepsIn(1, notices);
        // The areas live in a hidden group, so nothing behind the sun can be asked about until the
        // drop shows the group.
        var times = notices.Group("breakfast times").Hidden();
        times.Area("early breakfasts", 90, 200, 990, 540).Says("Pell_L18_Times");
        times.Area("tortoise", 770, 480, 310, 260).Says("Pell_L18_Tortoise");
        var early = notices.Part(NoticeCase.Brush).Says(Line(2));
        var brush = notices.Collectable(HandBrush, NoticeCase.BrushOnTheRail).Hidden();
        var shut = notices.Part(NoticeCase.Shut).Says(Line(2));
        reach.Drop(Picker, NoticeCase.Shut).Says(Line(2)).Sounds(HouseSounds.MetalClang)
            .Plays(2.7f, clip => clip.Turn(shut, -14, 0, 0.3f).Shift(shut, 20, 130, 0.3f, 0.9f).Vanish(shut, 0.8f, 1.2f)
                .Turn(early, -60, 1.3f, 2.2f).Shift(early, -170, 560, 1.3f, 2.2f, Engine.Ease.InOutSine).Vanish(early, 2.1f, 2.3f).Appear(brush, 2.1f, 2.3f).At(2.2f, Sound(HouseSounds.GlassClink).Play)).Shows(times).Completed.Says(Line(3));
        office.FromAfar(CaseX, CaseY, CaseWidth, early, brush, shut);
    }
}

/// <summary>Glass doors, a hand's width open at the top, and six who have breakfast.</summary>
internal sealed class NoticeCase() : OfficeView(400, 470, centimetre: 9.6f, above: 2, far: 240)
{
    /// <summary>
    /// The position in the list is the place on the board: three to a row, so the tortoise, at
    /// index 5, hangs at the lower right, where its fixed area expects it. The board has room for
    /// two rows, and the small case in the room reads exactly six entries.
    /// </summary>
    public static readonly (Sculpture Who, string Time)[] Breakfasts =
        [(ZooFaces.Elephant, "6:45"), (ZooFaces.Flamingo, "7:00"), (ZooFaces.Penguin, "7:30"), (ZooFaces.Lion, "8:15"), (ZooFaces.Giraffe, "8:45"), (ZooFaces.Tortoise, "10:00 ?")];

    private static readonly NoticeCase View = new();
    public static Painting Ground { get; } = View.Background("notice-case-near");
    public static Painting Shut { get; } = View.Part("sleeping-sun");
    public static Painting Brush { get; } = View.Part("brush-in-the-notice-case");

    public static Painting BrushOnTheRail { get; } = View.Part("brush-on-the-rail");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(OfficeClay.Bars.Lit(-0.2f), new(0, 0, -7), new(126, 84, 4), 1);
            c.Block(Cork, new(0, 0, -5), new(118, 78, 3), 0.6f);
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(OfficeClay.Bars, new(side * 62, 0, 0), new(6, 92, 16), 1.6f);
                c.Block(OfficeClay.Bars, new(0, side * 42, 0), new(130, 6, 16), 1.6f);
            }
            // Above this strip there is no glass: its upper edge is at -31.8 and the frame begins
            // at -39, which leaves a gap of about 7.
            c.Block(Brass, new(0, -30.6f, 7), new(118, 2.4f, 2), 0.8f);          // where the glass ends
            c.Block(Brass, new(-23.6f, 5, 7), new(1.8f, 70, 2), 0.7f);
            c.Ball(Brass.Lit(0.1f), new(-23.6f, 22, 9), 1.9f);
        });
        foreach (var (i, (who, time)) in Breakfasts.Index())
            set.Shape(c =>
            {
                // Index 0 lands at -42, -11 and index 5 at 32, 20. Odd and even cards lean 1.2
                // degrees to opposite sides, so they look pinned up by hand. The frame lasts to
                // the end of the lambda and carries all that is on the card.
                using var card = c.At(i % 3 * 37 - 42, i / 3 * 31 - 11, -3, roll: i % 2 * 2.4f - 1.2f);
                c.Block(OfficeFinds.Sheet, default, new(34, 28, 0.7f), 0.3f);
                c.Ball(Glaze(OfficeClay.Badges[i % 3]), new(0, -3.4f, 0.4f), new Vector3(10, 9.4f, 0.6f));
                using (c.At(0, 4, 1.4f, scale: 0.74f))
                    c.Put(who);
                c.Raise(OfficeClay.Black, time, new(0, 12.4f, 0.5f), 7, 0.4f);
                c.Ball(Glaze(Red), new(0, -12.6f, 0.8f), 1.1f);
            });
        set.Apart("brush-in-the-notice-case", OfficeFinds.HandBrush, 49, 38.4f, 0, -8, 0, 9, 0.92f);
        // At -31.8 it lies exactly on the upper edge of the strip where the glass ends.
        set.Apart("brush-on-the-rail", OfficeFinds.HandBrush, 6, -31.8f, 9, -8, 0, 84, 0.92f);        // the claw lifts it as far as a hand can reach
        set.Apart("sleeping-sun", new(c =>        // shut
        {
            c.Chain(Brass, 1.3f, new(-24, -23, 0), new(0, -40, -1), new(24, -23, 0));
            c.Block(OfficeClay.Coral, new(0, 0, 0), new(70, 46, 2.4f), 1.1f);
            c.Block(OfficeClay.Ivory, new(0, 0, 0.4f), new(64, 40, 2.4f), 1);
            // Twelve rays of 30 degrees each go once around the face.
            for (var i = 0; i < 12; i++)
                using (c.At(0, 1, 1.4f, roll: i * 30))
                    c.Block(OfficeFinds.Sunny, new(0, -15.6f, 0), new(3, 5, 1.2f), 0.5f);
            c.Ball(OfficeFinds.Sunny, new(0, 1, 1.4f), new Vector3(12, 12, 2.6f));
            foreach (var side in AnimalParts.Sides)
            {
                c.Bend(OfficeClay.Black, 0.6f, 0.6f, 0, new(side * 5 - 2.6f, -1, 3.8f), new(side * 5, 0.8f, 4), new(side * 5 + 2.6f, -1, 3.8f));
                c.Ball(OfficeClay.Rose, new(side * 7, 4, 3), new Vector3(1.8f, 1.3f, 0.7f));
            }
            c.Bend(OfficeClay.Black, 0.5f, 0.5f, 0, new(-1.8f, 5.4f, 4), new(0, 6.4f, 4), new(1.8f, 5.4f, 4));
            foreach (var (x, y, size) in new[] { (18f, -8f, 7f), (24, -13, 5) })
                c.Raise(OfficeClay.Turquoise, "Z", new(x, y, 1.6f), size, 0.6f);
        }), 2, 5, 3);
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        foreach (var (x, wide) in new[] { (190f, 60f), (290, 18), (800, 70), (920, 16) })
        {
            // A slanted streak, 190 further right at the top than at the bottom: x 190 and width
            // 60 give 380 to 440 above and 190 to 250 below. Invariant formatting keeps a decimal
            // point in the path text, as a comma would be read as a separator as soon as a value
            // had a fraction.
            using var glint = Paths.Parse(FormattableString.Invariant($"M{x + 190} 142L{x + 190 + wide} 142L{x + wide} 800L{x} 800Z"));
            p.Fill(glint, new SkiaSharp.SKColor(255, 240, 230).Fade(0.09f));
        }
    });
}
