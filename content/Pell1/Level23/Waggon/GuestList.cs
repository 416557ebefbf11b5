/*
 * Builds the tablet puzzle of the waggon: a near view of dark glass, a line to be drawn along a
 * mountain ridge, and a list of eight guests that appears afterwards. OnTablet ties these together
 * and returns the step that shows the list, which Waggon() hands on to AtMirror. MountainLine
 * holds the points, the lines between them and the path that counts. GuestList paints night, smear
 * and hint from the same points, so puzzle and pictures stay in line when a point moves.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_23.Solving_5;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>
    /// Null until OnTablet has run, so whatever reads it must come later.
    /// </summary>
    private Solving mountain = null!;

    /// <summary>On dark glass one sees where a finger always goes.</summary>
    private Step OnTablet()
    {
        var glass = InnerPanel(5, Tablet, GuestList.Ground);
        glass.Opened.Says(Line(50));
        var list = glass.Part(GuestList.List).Hidden();
        mountain = Lock(2, glass, new MountainLine(), script.BG6tabSolvingHasCompleted, tips: 2);
        // Hides(mountain) takes the lock as it is now, so Lock must have been called before this
        // step is built.
        var lit = StepsOn(36, glass.Group("lit glass")).Automatic().Sounds(HouseSounds.Paper).Plays(0.7f, clip => clip.Appear(list, 0, 0.6f)).Hides(mountain);
        lit.Started.Says(Line(51));
        return lit;
    }
}

/// <summary>The mountain above the cove, drawn on dark glass from foot to foot, where a finger always goes.</summary>
public sealed class MountainLine : SolvingDesign
{
    /// <summary>
    /// These numbers are indexes into Places and into the nodes made from it. A new point needs its
    /// number, its place and its lines together.
    /// </summary>
    internal const int LeftFoot = 0, Peak = 1, Moon = 2, Saddle = 3, Hump = 4, Lake = 5, RightFoot = 6;

    /// <summary>
    /// Picture coordinates, in the order of the numbers above and all within GuestList.Glass. Night
    /// paints moon and lake from numbers of its own, at or close to points 2 and 5, so those two
    /// must be moved by hand.
    /// </summary>
    internal static readonly SKPoint[] Places = [new(342, 622), new(486, 248), new(660, 142), new(630, 440), new(774, 344), new(630, 660), new(918, 622)];

    /// <summary>
    /// Each pair runs from the lower number to the higher. Arrange compares pairs with their
    /// direction, so a ridge line written backwards, such as (Saddle, Peak), would no longer count
    /// as part of the ridge.
    /// </summary>
    private static readonly (int From, int To)[] Lines =
        [(LeftFoot, Peak), (LeftFoot, Saddle), (LeftFoot, Lake), (Peak, Moon), (Peak, Saddle), (Moon, Hump), (Saddle, Hump), (Saddle, Lake), (Saddle, RightFoot), (Hump, RightFoot), (Lake, RightFoot)];

    /// <summary>
    /// The path is 0, 1, 3, 4, 6 and leaves out moon and lake. Each two neighbours must also stand
    /// as a pair in Lines, or that stretch of the ridge gets no segment.
    /// </summary>
    internal static readonly int[] Ridge = [LeftFoot, Peak, Saddle, Hump, RightFoot];

    protected override void Arrange()
    {
        Put(GuestList.DarkGlass);
        var board = Field.Add<DragButton>();
        (board.AudioManager, board.WinSound) = (Audio(Chimes.Notes), Use(HouseSounds.LockOpens));
        // Node i stands at Places[i], so the list can be indexed with the same numbers as Lines
        // and Ridge.
        var nodes = Places.Select((place, i) => Node($"node {i}", place)).ToList();
        // Zipping the ridge with itself, one step on, gives (0,1), (1,3), (3,4) and (4,6). Four of
        // the eleven segments are therefore passed true, the other seven false.
        foreach (var line in Lines)
            Strokes.Segment(Field, nodes, line.From, line.To, Ridge.Zip(Ridge.Skip(1)).Contains((line.From, line.To)));
        // The fingertip is put on the left foot, the same point that is passed as the start;
        // change both together.
        Strokes.Hand(board, Put("cursor", GuestList.Fingertip, Places[LeftFoot], takesHits: true), LeftFoot, RightFoot);
    }
}

/// <summary>The tablet from near: the mountain by night, and over it a year of one finger. Below all that, eight guests.</summary>
internal sealed class GuestList() : CloseUp(WaggonView.Light)
{
    /// <summary>
    /// Static values are set from top to bottom, so the glass stands above the paintings whose
    /// painters use it.
    /// </summary>
    private static readonly SKRect Glass = new(236, 66, 1024, 764);

    public static Painting Ground { get; } = new GuestList().Background("tablet-on-the-table");

    public static Painting DarkGlass { get; } = BoardPlate.Of("dark-glass", WaggonView.Light, p =>
    {
        Night(p);
        Smear(p, 46);
        foreach (var place in MountainLine.Places)
        {
            p.Later(q => q.Glow(place.X, place.Y, 40, new(150, 226, 232), 0.22f));
            using var dot = Paths.Circle(place.X, place.Y, 9);
            p.Fill(dot, new SKColor(186, 226, 232).Fade(0.8f));
        }
    });

    public static Painting Fingertip { get; } = Cutout.Piece("glowing-fingertip", 96, 96, p =>
    {
        p.Later(q => q.Glow(48, 48, 46, new(255, 220, 150), 0.8f));
        using var tip = Paths.Circle(48, 48, 19);
        p.Fill(tip, new(255, 226, 168));
        using var rim = Paths.Circle(48, 48, 29);
        p.SoftLine(rim, new SKColor(255, 226, 168).Fade(0.8f), 4, 1);
    }, brightness: 1);

    /// <summary>
    /// Seven guests who are here and the eighth make eight cards. List counts to 8 by itself: a
    /// shorter Here would run past the end, a longer one would push the eighth guest off the list.
    /// </summary>
    private static Sculpture[] Cards { get; } = [.. MaskedGuests.Here.Select(guest => new Sculpture(c => MaskedGuests.Card(c, guest, isTicked: true))), new(c => MaskedGuests.Card(c, MaskedGuests.Eighth, isTicked: false))];

    /// <summary>Seven have a tick. The last one has no name.</summary>
    public static Painting List { get; } = BoardPlate.Of("list-of-guests", WaggonView.Light, p =>
    {
        p.Blend(Glass, new(52, 92, 112), new(92, 62, 104));
        // Four cards in a row, two rows. Card 7 has column 3 and row 1, so it lands at 342 + 576 =
        // 918 and 262 + 284 = 546.
        for (var i = 0; i < 8; i++)
            p.PutAt(Cards[i], 342 + i % 4 * 192, 262 + i / 4 * 284, 6.8f, Footing.Free);
        // The glow sits on the place of card 7, the guest without a tick, and has to follow if the
        // grid above changes.
        p.Later(q => q.Glow(918, 546, 190, new(255, 214, 130), 0.22f));
    });

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Planks(Whole, Material.Walnut, 220, length: 1500);
        var frame = Paths.Rect(186, 24, 888, 782);
        p.Shadow(frame, 22, 0.6f);
        p.Form(frame, WaggonClay.Rose, 54);
        using var button = Paths.Circle(1050, 415, 11);
        p.Fill(button, Material.Brass.Color);
        Night(p);
    });

    /// <summary>
    /// Painted both on the near view and on the puzzle's plate, so the glass looks the same below
    /// the lines as it does without them. The clip to Glass keeps the hills and the shine off the
    /// frame.
    /// </summary>
    private static void Night(Painter p)
    {
        using var inside = p.Inside(Glass);
        p.Blend(Glass, new(22, 30, 58), new(34, 56, 82), new(48, 78, 96));
        using (var moon = Paths.Circle(660, 142, 30))
            p.Fill(moon, new SKColor(196, 214, 214).Fade(0.5f));
        // The dark hill takes its upper edge from the ridge points and is then closed along the
        // lower edge of the glass, so its outline is the answer to the puzzle.
        using (var back = Paths.Polygon([new(236, 690), .. MountainLine.Ridge.Select(node => MountainLine.Places[node]), new(1024, 700), new(1024, 764), new(236, 764)]))
            p.Fill(back, new SKColor(16, 26, 46).Fade(0.8f));
        using (var lake = Paths.Oval(new(520, 640, 740, 684)))
            p.Fill(lake, new SKColor(96, 140, 156).Fade(0.5f));
        using var shine = Paths.Polygon(new(236, 66), new(520, 66), new(300, 764), new(236, 764));
        p.Fill(shine, SKColors.White.Fade(0.05f));
    }

    /// <summary>Thicker where the finger came down.</summary>
    private static void Smear(Painter p, float width)
    {
        using var way = Paths.Make(b =>
        {
            b.MoveTo(MountainLine.Places[0]);
            foreach (var node in MountainLine.Ridge.Skip(1))
                b.LineTo(MountainLine.Places[node]);
        });
        p.SoftLine(way, new SKColor(206, 222, 226).Fade(0.3f), width, 7);
        p.SoftLine(way, new SKColor(226, 236, 238).Fade(0.2f), width * 0.5f, 4);
        // Rings grow around both ends only: half-widths 9, 15, 21, 27 and half-heights 12, 20, 28,
        // 36, blown up from a rectangle of no size at the point. They mark where the path begins
        // and ends.
        foreach (var node in new[] { MountainLine.LeftFoot, MountainLine.RightFoot })
            for (var ring = 0; ring < 4; ring++)
                using (var print = Paths.Oval(SKRect.Inflate(new(MountainLine.Places[node].X, MountainLine.Places[node].Y, MountainLine.Places[node].X, MountainLine.Places[node].Y), 9 + ring * 6, 12 + ring * 8)))
                    p.SoftLine(print, new SKColor(226, 236, 238).Fade(0.34f), 2.4f, 0.6f);
    }

    /// <summary>What Velmira would draw of it, and later the line.</summary>
    public static Painting Tip(bool isSolved) => TipPage.Of(isSolved ? "ridge-drawn" : "smear-on-glass", p =>
    {
        // The drawing is made smaller as a whole, and 120 is taken from each x by hand, so the
        // left foot at 342 is drawn at 222. Circles, arrows and smear must all use the same 120.
        using var small = p.At(100, -30, 0, 0.6f);
        foreach (var place in MountainLine.Places)
        {
            using var ring = Paths.Circle(place.X - 120, place.Y, 17);
            p.Line(ring, TipPage.Ink, 5);
        }
        if (isSolved)
            foreach (var (from, to) in MountainLine.Ridge.Zip(MountainLine.Ridge.Skip(1)))
                p.Arrow(MountainLine.Places[from].X - 120, MountainLine.Places[from].Y, MountainLine.Places[to].X - 120, MountainLine.Places[to].Y);
        else
            using (var way = Paths.Make(b =>
            {
                b.MoveTo(MountainLine.Places[0].X - 120, MountainLine.Places[0].Y);
                foreach (var node in MountainLine.Ridge.Skip(1))
                    b.LineTo(MountainLine.Places[node].X - 120, MountainLine.Places[node].Y);
            }))
                p.SoftLine(way, TipPage.Ink.Fade(0.25f), 40, 6);
    });
}
