/*
 * Sets up the great telescope: a puzzle of seven shuffled mirrors, and a close-up where, once they
 * have swung away, a click on the eyepiece brings a lighthouse into view. MirrorsBoard numbers
 * places and mirrors alike, so mirror n belongs in place n, and PlaceOf turns that number into a
 * point both for laying the pieces and for cutting the picture into them. Arrange lays them out as
 * Start says and leaves turning and swapping to HexPathManager. TelescopeView borrows Whole, the
 * finished board, as the part that swings away.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_24;
using Pell_Common.Pell_Level_24.Puzzle_2;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    private Puzzle mirrors = null!;

    /// <summary>Seven mirrors, badly shuffled. It doesn't look at the stars.</summary>
    private void AtTelescope(Place late)
    {
        var telescope = ZoomShot(15, late.Area(StudyRoom.Telescope), TelescopeView.Ground);
        telescope.Trigger.SaysAfterwards(Line(23));
        var look = StepsIn(9, telescope);
        var lighthouse = telescope.Part(TelescopeView.Lighthouse).Says(Line(63), "Pell_L24_Bands").Hidden();
        var eyepiece = telescope.Part(TelescopeView.Eyepiece).Hidden();
        var frame = telescope.Framed("mirrors swing away", SKRectI.Create(0, 0, CloseUp.Width, CloseUp.Height)).Part(TelescopeView.Mirrors);
        // Two things share one area: this one opens the puzzle, the telescope its close-up. The
        // first step hides this one, which leaves the area to the close-up.
        var shuffled = late.Area("shuffled mirrors", StudyRoom.Telescope.Area);
        // The eyepiece is shown at the start of the clip, while the mirrors still cover it, so
        // that it comes to light as they move off from 1.2 to 2.1.
        look.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(2.1f, clip => clip.Show(eyepiece).Shift(frame, 0, -900, 1.2f, 2.1f)).Hides(frame, shuffled).Shows(eyepiece);
        var sees = look.Click(eyepiece).Plays(1, clip => clip.Appear(lighthouse, 0, 0.8f)).Hides(eyepiece).Shows(lighthouse).Started;
        sees.Says(Line(23));
        mirrors = Puzzle(2, shuffled, MirrorsBoard.Ground, new MirrorsBoard()).Tips("Pell_L24_Hint_Mirrors", "Pell_L24_Hint_Mirrors_2");
        mirrors.Says(mirrors.Manager.OnPuzzleOpened, Line(19));
        mirrors.Solved.Calls(script.BG2_PuzzleCompleted);
    }
}

/// <summary>Seven six-sided mirrors with one swallow over all of them. Two change places, and some lie turned.</summary>
public sealed class MirrorsBoard : PuzzleDesign
{
    /// <summary>
    /// Between runs from middle to middle. A hexagon of radius 120 measures 120 * 1.732 = 208
    /// across its flat sides, so 18 remain between neighbours. Size leaves 15 beyond the corners
    /// for shadow and glow.
    /// </summary>
    private const int Between = 226, Size = 270;
    private const float SwallowSize = 6.1f;

    private static readonly SKPoint SwallowAt = new(630, 368);

    /// <summary>Which mirror lies in the middle at first, then from the top on clockwise, and by how many sixths it is turned clockwise.</summary>
    private static readonly (int Mirror, int Turns)[] Start = [(5, 3), (1, 0), (6, 4), (0, 5), (3, 1), (2, 0), (4, 5)];

    /// <summary>Two show nothing of the swallow. Turned so that the orbits go on, each also fits the other's place.</summary>
    private static readonly Dictionary<int, (int Place, int Turns)> AlsoRight = new() { [3] = (5, 2), [5] = (3, 4) };

    /// <summary>How far down they sit.</summary>
    private static readonly float[] Buttons = [286, 430, 574];

    internal static Painting Ground { get; } = BoardPlate.Of("mirrors-frame", StudyView.Light, p =>
    {
        p.Sculpt((c, plan) =>
        {
            c.Reach = 8;
            for (var i = 0; i < 6; i++)
                plan.Slab(c, Glaze(new SKColor(74, 158, 132).Lit(i % 2 * 0.06f)) with { Gloss = 0.15f }, Paths.Rect(-20, i * 146 - 8, 1300, 144), -4, -1, 0.5f);
            plan.Disc(c, Glaze(new(232, 128, 78)), 630, 430, 408, -1, 4, 0.9f);
            plan.Disc(c, ClayPlates.Gold, 630, 430, 376, 1.4f, 12, 0.4f, cut: true);
            for (var place = 0; place < Start.Length; place++)
                using (plan.From(c, PlaceOf(place).X, PlaceOf(place).Y))
                    c.Cut(Glaze(new(70, 60, 104)), Six(12.6f), 4.4f, 0.3f);
            for (var i = 0; i < 12; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
                c.Ball(ClayPlates.Gold.Lit(0.1f), plan.At(630 + sin * 392, 430 + cos * 392, 4.6f), 0.9f);
            }
            foreach (var y in Buttons)
                plan.Disc(c, ClayPlates.Gold, 1150, y, 70, -2, 1.4f, 0.7f);
        });
    });

    private static readonly SKPoint Center = new(Size / 2f, Size / 2f);

    /// <summary>Light and shadow stay where they are when a glass turns.</summary>
    private static readonly Painting Back = Cutout.Piece("telescope-mirror-back", Size, Size, p => MirrorBack(p, Center), brightness: 0.96f),
        Shine = Cutout.Piece("telescope-mirror-shine", Size, Size, p => MirrorShine(p, Center), brightness: 0.96f);

    private static readonly IReadOnlyList<Painting> Glasses = [.. Enumerable.Range(0, Start.Length).Select(number => Cutout.Piece($"telescope-glass-{number}", Size, Size, p => Glass(p, number, Center), brightness: 0.96f))];

    private static readonly Painting Picked = Cutout.Piece("telescope-mirror-picked", Size, Size, p => p.Later(q =>
    {
        using var edge = Hexagon(new(Size / 2f, Size / 2f), 120);
        q.Line(edge, new SKColor(255, 226, 140), 9);
    }), brightness: 1);

    /// <summary>The light of one lamp runs along the swallow.</summary>
    private static readonly Painting Light = Cutout.Piece("telescope-light", CloseUp.Width, CloseUp.Height, p => p.Later(q =>
    {
        // Outline, place and size are those that Glass hands to Swallow, so the light falls
        // exactly on the finished bird. Change them for both or not at all.
        using var swallow = Paths.Parse(Engraving.SwallowOutline, SwallowAt.X, SwallowAt.Y, SwallowSize);
        q.SoftLine(swallow, new SKColor(255, 214, 120).Fade(0.8f), 26, 9);
        q.Line(swallow, new SKColor(255, 236, 170), 8);
    }), brightness: 1);

    /// <summary>
    /// The first corner points right, so flat sides face up and down, and the six neighbours that
    /// PlaceOf sets at every sixth from the top meet the middle one side to side.
    /// </summary>
    private static SKPath Hexagon(SKPoint at, float radius) =>
        Paths.Polygon([.. Enumerable.Range(0, 6).Select(i => MathF.SinCos(i * MathF.Tau / 6)).Select(corner => new SKPoint(at.X + corner.Cos * radius, at.Y + corner.Sin * radius))]);

    /// <summary>The same outline for clay, in centimetres.</summary>
    private static string Six(float radius) =>
        "M" + string.Join('L', Enumerable.Range(0, 6).Select(i => MathF.SinCos(i * MathF.Tau / 6)).Select(corner => FormattableString.Invariant($"{corner.Cos * radius:0.00} {corner.Sin * radius:0.00}"))) + "Z";

    private static void MirrorBack(Painter p, SKPoint at)
    {
        using (var back = Hexagon(at, 120))
            p.Shadow(back, 6, 0.6f);
        // Six writes its numbers in the invariant culture, as a decimal comma would spoil the
        // path: radius 12.1 begins with M12.10 0.00L6.05 10.48.
        p.Sculpt(at.X, at.Y, (c, _) => c.Cut(ClayPlates.Gold.Lit(0.1f), Six(12.1f), 2, 0.6f));
        using var glass = Hexagon(at, 115);
        p.Blend(glass, new SKPoint(at.X - 90, at.Y - 100), new SKPoint(at.X + 90, at.Y + 100), new(244, 248, 250), new(186, 204, 220), new(122, 144, 176));
    }

    /// <summary>As much of swallow and orbits as lies there.</summary>
    private static void Glass(Painter p, int number, SKPoint at)
    {
        // The whole drawing is moved so that the mirror's own place falls on the given point, and
        // the hexagon keeps what lies there. Mirror 1 belongs at (630, 204), so in its picture of
        // 270 the swallow goes to (135, 368 - 204 + 135) = (135, 299), which leaves the head in
        // view. When the point is the place itself, as in Whole, nothing moves.
        var place = PlaceOf(number);
        using var glass = Hexagon(at, 115);
        using (p.Inside(glass))
        {
            foreach (var radius in new[] { 196f, 306 })        // orbits, which go on from mirror to mirror
                using (var orbit = Paths.Circle(630 - place.X + at.X, 430 - place.Y + at.Y, radius))
                    p.Line(orbit, new SKColor(196, 128, 48), 5);
            Swallow(p, SwallowAt.X - place.X + at.X, SwallowAt.Y - place.Y + at.Y);
        }
    }

    /// <summary>Seen from below: a red throat, a pale belly, and feathers in wings and tail.</summary>
    private static void Swallow(Painter p, float x, float y)
    {
        SKColor wing = new(38, 54, 116), edge = new(142, 172, 226);
        // A side of -1 flips the shape across the bird's middle, so a wing is written once and
        // serves for left and right.
        void Fill(string part, SKColor color, int side = 1)
        {
            using var shape = Paths.Parse(part, x, y, side * SwallowSize, SwallowSize);
            p.Fill(shape, color);
        }
        Fill("M-3 -34L0 -41L3 -34Z", new(240, 170, 60));
        Fill(Engraving.SwallowOutline, wing);
        foreach (var side in AnimalParts.Sides)
        {
            Fill("M7 -21C24 -24 42 -15 50 8C42 -6 26 -15 7 -13Z", new(70, 100, 176), side);
            using var feathers = Paths.Parse("M12 -13L15 -4M18 -13L22 -4M24 -12L29 -3.4M30 -10L36 -1M36 -6.4L42 2.4M7 -13C26 -15 42 -6 50 8M4 22L14 43", x, y, side * SwallowSize, SwallowSize);
            p.Line(feathers, edge, 3.5f);
        }
        Fill("M-7 -20C-9 -4 -5 9 0 21C5 9 9 -4 7 -20Z", new(250, 234, 204));
        Fill("M-7 -21C-5 -27 5 -27 7 -21C7 -14 -7 -14 -7 -21Z", new(216, 88, 58));
        foreach (var side in AnimalParts.Sides)
            foreach (var (radius, color) in new[] { (1.9f, SKColors.White), (1.1f, wing.Lit(-0.5f)) })
                using (var eye = Paths.Circle(x + side * 2.9f * SwallowSize, y - 28.4f * SwallowSize, radius * SwallowSize))
                    p.Fill(eye, color);
        using var outline = Paths.Parse(Engraving.SwallowOutline, x, y, SwallowSize);
        p.Line(outline, wing.Lit(-0.3f), 4);
    }

    private static void MirrorShine(Painter p, SKPoint at)
    {
        using var glass = Hexagon(at, 115);
        using (p.Inside(glass))
        using (var shine = Paths.Polygon(new(at.X - 130, at.Y - 20), new(at.X - 30, at.Y - 130), new(at.X + 14, at.Y - 130), new(at.X - 130, at.Y + 34)))
            p.Fill(shine, SKColors.White.Fade(0.3f));
        for (var i = 0; i < 6; i++)        // its ground edge
        {
            var ((sin, cos), (nextSin, nextCos)) = (MathF.SinCos(i * MathF.Tau / 6), MathF.SinCos((i + 1) * MathF.Tau / 6));
            using var facet = Paths.Polygon(new(at.X + cos * 115, at.Y + sin * 115), new(at.X + nextCos * 115, at.Y + nextSin * 115),
                new(at.X + nextCos * 101, at.Y + nextSin * 101), new(at.X + cos * 101, at.Y + sin * 101));
            // Positive for an edge that faces up or left, as y grows downwards, and therefore
            // white; the edge across from it goes dark. For the top one, i = 4, the cosines cancel
            // and the sines add up to -1.73: that gives 0.69 and an opacity of 0.2 + 0.42 = 0.62.
            var light = -(cos + nextCos) * 0.25f - (sin + nextSin) * 0.4f;
            p.Fill(facet, (light > 0 ? SKColors.White : new(30, 44, 84)).Fade(0.2f + MathF.Abs(light) * 0.6f));
        }
        using var inner = Hexagon(at, 101);
        p.Line(inner, SKColors.White.Fade(0.6f), 2);
    }

    protected override void Arrange()
    {
        Put(Ground);
        var board = Field.Add<HexPathManager>();
        (board.Marker, board.Delay, board.PutSeconds) = (LevelManager_24.MirrorsBoardSolved, 2.8f, 0.5f);
        (board.AudioManager, board.WinSound) = (Audio(StudySounds.MirrorSits, InterfaceSounds.SmallClick, InterfaceSounds.SliderTick), Use(HouseSounds.LampOn));
        for (var place = 0; place < Start.Length; place++)
            Touchable($"place {place}", PlaceOf(place), 190, 190).Add<Slot>();
        // Start is indexed by place, and only mirror 1 begins where it belongs. The other six form
        // one ring, which takes five swaps to undo, or four if 3 and 5 end in each other's places.
        // Sorting by mirror creates the pieces in the order 0 to 6, however they are shuffled.
        foreach (var (place, (number, turns)) in Start.Index().OrderBy(piece => piece.Item.Mirror))
        {
            // The back takes the hits and carries glass and shine, so the three move as one. Home
            // is the place where the mirror starts, Answer the place whose share of the picture it
            // bears.
            var mirror = Put($"mirror {number}", Back, PlaceOf(place), takesHits: true).Object.Add<HexPiece>();
            (mirror.Home, mirror.Answer) = (place, number);
            // From place 3 to place 5 is two sixths clockwise round the middle, so mirror 3 fits
            // there after 2 turns, and mirror 5 fits place 3 after 4. It works because the orbits
            // are circles about the middle: a mirror carried round it and turned as far meets them
            // again. The other five have one right place.
            if (AlsoRight.TryGetValue(number, out var other))
                (mirror.AdditionalPlace, mirror.AdditionalTurns) = other;
            // Only this layer gets a HexGlass, so the picture turns while back and shine stay as
            // they are. Its Home is the number of sixths it is turned at the start.
            mirror.Glass = Put("glass", Glasses[number], Center, on: mirror.Object).Object.Add<HexGlass>();
            mirror.Glass.Home = turns;
            Put("shine", Shine, Center, on: mirror.Object);
            Glows(mirror, Picked);
        }
        board.rotateButton = Button(Knobs.Turning("mirrors-turn", 132, Knobs.Claret, isClockwise: true), new(1150, Buttons[0]));
        board.rotateBackButton = Button(Knobs.Turning("mirrors-turn-back", 132, Knobs.Claret, isClockwise: false), new(1150, Buttons[1]));
        board.swapButton = Button(Knobs.Crossing("mirrors-change", 132, Knobs.Claret), new(1150, Buttons[2]));
        board.rotateButton.Clicked.Calls(board.RotateSelectedHexPiece);
        board.rotateBackButton.Clicked.Calls(board.RotateSelectedHexPieceBack);
        board.swapButton.Clicked.Calls(board.SwapSelectedHexPieces);
        // Not the reflection called Shine above: this is the swallow of light, one picture as
        // large as the close-up and laid over all the mirrors.
        board.Shine = Unlit("light", Light, new(CloseUp.Width / 2f, CloseUp.Height / 2f));
    }

    /// <summary>One swallow again, for the close-up.</summary>
    internal static void Whole(Painter p)
    {
        for (var number = 0; number < Start.Length; number++)
        {
            MirrorBack(p, PlaceOf(number));
            Glass(p, number, PlaceOf(number));
            MirrorShine(p, PlaceOf(number));
        }
    }

    private static SKPoint PlaceOf(int number)
    {
        // Angles count from the top, so x takes the sine and y the cosine, subtracted because y
        // grows downwards. Number 2 lies at 60 degrees: 630 + 226 * 0.866 = 826 and 430 - 113 =
        // 317. Number 0 has no direction and is the middle.
        var (x, y) = MathF.SinCos((number - 1) * MathF.Tau / 6);
        return number == 0 ? new(630, 430) : new(630 + Between * x, 430 - Between * y);
    }
}

/// <summary>The upper end of the telescope: mirrors, behind them an eyepiece, and in it what he looks at every night.</summary>
internal sealed class TelescopeView() : StudyView(1150, 204, centimetre: 9, above: 0, far: 300)
{
    private static readonly TelescopeView View = new();
    public static Painting Ground { get; } = View.Background("telescope-near");
    public static Painting Eyepiece { get; } = View.Part("eyepiece");
    public static Painting Mirrors { get; } = View.Part("mirrors-of-the-telescope");
    public static Painting Lighthouse { get; } = View.Part("lighthouse-in-the-telescope");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Turned shapes go round an upright axis; the nod of 90 lays that axis along the line
            // of sight, with negative heights towards the viewer.
            using var facing = c.At(0, 0, 0, nod: 90);
            c.Turned(StudyClay.Copper, "M0 14L45 14L45 -2L43 -4L0 -4Z", 1.4f);
            // Hollows the tube to a radius of 40, which at 9 to the centimetre makes 360 in the
            // picture. The lens of 362 in Air is drawn to fill it, so the two change together.
            c.Turned(Makings.Dark, "M0 0L40 0L40 -20L0 -20Z", 1, cut: true);
            c.Turned(Glaze(new(44, 74, 112)), "M0 3L40 3L40 -0.4L0 -0.4Z", 0.3f);
            for (var i = 0; i < 12; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
                c.Ball(Brass, new(sin * 42.4f, -4, cos * 42.4f), 1.2f);
            }
        });
        set.Shape(c => c.Bow(Glaze(new(246, 196, 74)), new(31, 33, 8), 9, -20));        // somebody's ribbon
        set.Apart("eyepiece", new(c =>
        {
            using var facing = c.At(0, 0, 0, nod: 90);
            c.Turned(Brass, "M0 0L22 0L20 -6L14 -9L13 -22L16 -24L16 -28L0 -28Z", 0.8f);
            c.Turned(Makings.Dark, "M0 -28L12.6 -28L12.6 -28.8L0 -28.8Z", 0.2f);
            c.Turned(Glass(new(38, 58, 112)), "M0 -28.6L7 -28.6L7 -29.2L0 -29.2Z", 0.2f);
            for (var i = 0; i < 32; i++)                                                 // milled, for cold fingers
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 32);
                c.Rod(Brass.Lit(-0.2f), 1, 1, 0, new(sin * 22, -1, cos * 22), new(sin * 20.4f, -6, cos * 20.4f));
            }
        }), 0, 0, 0);
    }

    protected override void Air(Scenery s)
    {
        s.Apart("mirrors-of-the-telescope", MirrorsBoard.Whole);
        s.Apart("lighthouse-in-the-telescope", p =>
        {
            using var lens = Paths.Circle(630, 430, 362);
            using (p.Inside(lens))
            {
                p.Blend(new SKRect(260, 60, 1000, 800), new(14, 18, 62), new(38, 50, 118), new(70, 88, 160));
                p.Stars(new SKRect(260, 60, 1000, 560), 90, p.Dice(Whole));
                p.PutAt(Machines.Lighthouse.Seen(4, 2), 630, 930, 5.4f, Footing.Free);
                // Each row lies 46 lower and further right than the last, and is darker. Balls of
                // radius 74 only 96 apart leave no gap, and i * 5 % 3 * 7 lowers them by 0, 14 and
                // 7 in turn, for an uneven edge.
                foreach (var (row, colour) in new SKColor[] { new(112, 130, 188), new(86, 104, 168), new(60, 76, 142) }.Index())          // mist over the sea, as high as its lower half
                    for (var i = 0; i < 9; i++)
                        p.Ball(250 + row * 46 + i * 96, 712 + row * 46 + i * 5 % 3 * 7, 74, new Material(colour, Grain.None) { IsMatt = true });
                p.Later(q =>
                {
                    q.Glow(630, 304, 210, new(255, 214, 120), 0.6f);
                    q.Glow(632, 590, 80, new(255, 206, 110), 0.7f);
                });
            }
            // Drawn after the clip has ended, since inside it only the inner half of the 16 would
            // show.
            p.Line(lens, new SKColor(16, 14, 30), 16);
            p.Hollow(new SKRect(268, 68, 992, 792), 60, 362, strength: 0.6f);
        });
    }
}
