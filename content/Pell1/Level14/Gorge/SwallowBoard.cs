/*
 * Makes the swallow puzzle: a plate, one large picture cut into square pieces, and the places
 * between which they move. A piece's number is also the place where it belongs, so row, column,
 * cut-out and answer all follow from that number. Arrange sets up the playable board from Start,
 * while FromAfar paints the same plate smaller, as found or solved, for the winch view. Both take
 * their positions from PlaceOf, which keeps the small picture and the board alike.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A swallow over red mountains, in twenty-three square pieces. Neighbours change places, and both turn over.</summary>
public sealed class SwallowBoard : PuzzleDesign
{
    /// <summary>
    /// Pieces of 148 stand 150 apart, which leaves a gap of 2. Cap is both a piece number and a
    /// place, the top left corner; Start must keep it there.
    /// </summary>
    private const int Columns = 6, Rows = 4, Size = 148, Apart = 150, Cap = 0;

    /// <summary>Which piece lies at each place, by rows. A cap is screwed onto the first.</summary>
    private static readonly int[] Start =
    [
        Cap, 1, 21, 14, 3, 5,
        6, 7, 2, 20, 10, 11,
        12, 13, 4, 15, 16, 17,
        19, 18, 9, 8, 22, 23,
    ];

    internal static Painting Plate { get; } = BoardPlate.Of("swallow-plate", CatcherLight.Gorge, p =>
    {
        var plate = Paths.Rect(128, 82, 1004, 704);
        p.Plate(plate, Makings.Glaze(new(60, 134, 150)), 40, 9);
        p.Rivets(plate, 24, 9, Material.Brass);
        // The six by four places cover 900 by 600 from (180, 134); the negative shrink widens that
        // by a margin, so the sunken field frames the pieces.
        var field = Paths.Rect(PlaceOf(0).X - Apart / 2f, PlaceOf(0).Y - Apart / 2f, Apart * Columns, Apart * Rows).Shrink(-6);
        p.Fill(field, Tone.Shade.Fade(0.7f), 14);
        p.Sink(field, 5, 14);
        var cap = Paths.Rect(PlaceOf(Cap).X - Size / 2f, PlaceOf(Cap).Y - Size / 2f, Size, Size);
        p.Plate(cap, Makings.Glaze(new(60, 134, 150)).Lit(0.1f), 14, 5);
        p.Rivets(cap, 20, 8, Material.Brass);
        p.Swallow(PlaceOf(Cap).X, PlaceOf(Cap).Y, 76, Material.Brass.Color.Lit(0.2f), 2);
    });

    /// <summary>She chases a bee over red mountains and somebody's washing. No two pieces are alike, and each has an up and a down.</summary>
    internal static void Picture(Painter p)
    {
        // The picture is painted in its own measure, 900 by 600, with 150 for each piece. Things
        // painted later cover earlier ones, so the sky comes first and the swallow last.
        var all = new SKRect(0, 0, Apart * Columns, Apart * Rows);
        p.Blend(all, new(66, 148, 196), new(146, 204, 214), new(252, 224, 172));
        p.Ball(675, 72, 46, new(new(255, 226, 140), Grain.None, Gloss: 0.2f));
        for (var i = 0; i < 10; i++)
            using (p.At(675, 72, i * 36))
                p.Line(0, -54, 0, -67, new(255, 226, 140), 7);
        // The sun is centred in column 4 of the top row, on piece 4. A plain disc with even rays
        // would look much the same upside down.
        SunFace(p, 675, 72);
        p.PutAt(FlatCloud, 525, 84, 1.1f, Footing.Free);
        p.PutAt(Mountains, 450, 610, 4.4f, Footing.Free);
        p.Line(Paths.Parse("M-10 352Q450 386 910 352"), new(92, 54, 66), 9);
        p.Line(Paths.Parse("M-10 350Q450 384 910 350"), new(250, 214, 150), 4);
        // The bottom row stands at the column centres, 75 to 825 in steps of 150, so that pieces
        // 18 to 23 each get a different thing. Moving one sideways brings it towards a seam.
        foreach (var (thing, x, y, high) in new[]
        {
            (Finds.Balloon, 196f, 134f, 116f), (Finds.Kite, 825, 132, 112), (Finds.Bee, 680, 262, 50), (Marmot.AtTheRim, 826, 214, 58),
            (Finds.Sock, 76, 432, 78), (Finds.Shirt, 226, 440, 80), (Finds.Glove, 372, 446, 72), (Finds.Jeans, 524, 446, 84), (Finds.Scarf, 676, 440, 80), (Finds.Dress, 826, 438, 86),
            (Finds.Cactus, 75, 582, 112), (Finds.Tent, 225, 582, 112), (Finds.Sunflower, 375, 582, 112), (Finds.Basket, 525, 582, 112), (Finds.Lantern, 675, 582, 112), (Finds.Boot, 825, 582, 112),
        })
            p.Put(thing, x, y, high, Footing.Free);
        p.PutAt(Animals.Swallow.Seen(104, 34), 420, 240, 12.6f, Footing.Free);
    }

    /// <summary>Round as it is, it must show when it stands on its head.</summary>
    private static void SunFace(Painter p, float x, float y)
    {
        SKColor ink = new(150, 70, 40);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Paths.Oval(Paths.Rect(x + side * 16 - 5, y - 17, 10, 15)), ink);
            p.Fill(Paths.Oval(Paths.Rect(x + side * 28 - 8, y + 2, 16, 11)), new SKColor(244, 130, 90).Fade(0.7f));
        }
        p.Line(Paths.Parse(FormattableString.Invariant($"M{x - 19} {y + 12}Q{x} {y + 34} {x + 19} {y + 12}")), ink, 5);
    }

    /// <summary>Heaped up on a flat bottom, for the same reason.</summary>
    private static Sculpture FlatCloud { get; } = new(c =>
    {
        Material white = new(new(250, 250, 252), Grain.Cloth);
        foreach (var (x, high, size) in new[] { (-40f, 8f, 15f), (-18, 18, 21), (8, 26, 24), (32, 13, 18), (48, 5, 11) })
            c.Ball(white, new(x, -high, 0), new Vector3(size, size, 12), join: 3);
        // This block is cut away from the balls, and its top is at height 0, which gives the
        // straight edge below.
        c.Block(white, new(0, 30, 0), new(160, 60, 60), 0, cut: true);
    });

    private static Sculpture Mountains { get; } = new Sculpture(c =>
    {
        foreach (var (i, (x, wide, high, colour)) in new[] { (-76f, 54f, 76f, GorgeClay.Brick), (-26, 50, 58, new(214, 132, 84)), (26, 50, 62, new(150, 84, 120)), (78, 58, 88, new(176, 70, 66)) }.Index())
            c.Tower(colour, new(x, 0, i % 2 * 10), new(wide, high, 30), i + 70, 0.6f, 0.5f);
    }).Seen(0, 2);

    private static Painting Piece(int number) => Cutout.Piece($"swallow-{number}", Size, Size, p =>
    {
        var rim = new SKRect(0, 0, Size, Size);
        p.Form(rim, Material.Brass, 12);
        var enamel = rim.Shrink(4);
        // Moves the picture so that the middle of this piece's cell lands on the middle of the
        // piece. For piece 7 the cell's middle is (225, 225), so the shift is 74 - 225 = -151 both
        // ways; the enamel's edge clips the rest.
        using (p.Inside(enamel))
        using (p.At(Size / 2f - (number % Columns + 0.5f) * Apart, Size / 2f - (number / Columns + 0.5f) * Apart))
            Picture(p);
        p.Sink(enamel, 2, 9);
    }, brightness: 0.95f);

    /// <summary>Around a piece with which the lifted one can change.</summary>
    private static readonly Painting Frame = Cutout.Piece("swallow-frame", Size + 24, Size + 24, p => p.Later(q =>
    {
        using var frame = Paths.Box(new SKRect(14, 14, Size + 10, Size + 10));
        q.Line(frame, new SKColor(255, 200, 90).Fade(0.4f), 24);
        q.Line(frame, new(255, 240, 180), 7);
    }), brightness: 1);

    /// <summary>As it is found, or whole, about the middle of a close-up.</summary>
    internal static void FromAfar(Painter p, float scale, bool isWhole)
    {
        // Shrinks about the middle: half the width times (1 - scale), plus half the width times
        // scale, is half the width again.
        using var middle = p.At(CloseUp.Width / 2 * (1 - scale), CloseUp.Height / 2 * (1 - scale));
        p.Copy(Plate, 0, 0, scale);
        // In the whole picture place and number are equal, so each piece is upright; otherwise
        // Start says what lies where. The corner is skipped both times, as Plate already shows the
        // cap.
        foreach (var (place, number) in (isWhole ? Enumerable.Range(0, Start.Length) : Start).Index().Where(piece => piece.Item != Cap))
            using (p.At(PlaceOf(place).X * scale, PlaceOf(place).Y * scale, IsUpright(place, number) ? 0 : 180))
                p.Copy(Piece(number), -Size / 2f * scale, -Size / 2f * scale, scale);
    }

    protected override void Arrange()
    {
        var board = Field.Add<HalfTurnBoard>();
        (board.Marker, board.AudioManager, board.WinSound, board.Delay) =
            (LevelManager_14.SwallowBoardSolved, Audio(InterfaceSounds.BrassLatch, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens), 1.4f);
        Put(Plate);
        // The capped corner gets a node too, with no ways, so that the nodes keep the numbers of
        // their places.
        for (var place = 0; place < Start.Length; place++)
            Node($"place {place}", PlaceOf(place)).Ways.AddRange(Around(place));
        foreach (var (place, number) in Start.Index().Where(piece => piece.Item != Cap))
        {
            var piece = Put($"piece {number}", Piece(number), PlaceOf(place), takesHits: true).Object.Add<HalfTurnPiece>();
            (piece.Home, piece.Answer) = (place, number);
            // The frame is 24 larger than the piece and centred on it, so its glow reaches 12
            // beyond each side.
            piece.Glow = Unlit("can change", Frame, new(Size / 2f, Size / 2f), piece.Object);
        }
    }

    /// <summary>
    /// A change moves a piece one step and turns it over, so an even distance from home means
    /// upright and an odd one upside down. Piece 14 at place 3 is 1 + 2 = 3 steps away and stands
    /// on its head; at home the distance is 0.
    /// </summary>
    private static bool IsUpright(int place, int piece) => (StepsBetween(place, piece) & 1) == 0;

    /// <summary>
    /// Place 1 leads to 2 and 7, but not to the cap at 0. Places 5 and 6 follow each other in
    /// number yet are 6 steps apart, so rows do not run into one another.
    /// </summary>
    private static IEnumerable<int> Around(int place) => Enumerable.Range(0, Start.Length).Where(other => place != Cap && other != Cap && StepsBetween(place, other) == 1);

    private static int StepsBetween(int one, int other) => Math.Abs(one % Columns - other % Columns) + Math.Abs(one / Columns - other / Columns);

    /// <summary>
    /// Gives the middle of a place on the plate: place 7 is column 1, row 1, and so (405, 359).
    /// </summary>
    private static SKPoint PlaceOf(int place) => new(255 + place % Columns * Apart, 209 + place / Columns * Apart);
}
