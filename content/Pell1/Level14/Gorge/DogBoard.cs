using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A very long dog of enamel, badly filed. Screws turn two strips at a time. On its coat stands the code of the toolbox.</summary>
public sealed class DogBoard : SolvingDesign
{
    /// <summary>From one piece to the next, in centimetres.</summary>
    internal const int PieceApart = 37;

    private const int Wide = 172, High = 430;

    /// <summary>So much of an arc can be touched about its screw. The next one begins there.</summary>
    private const float ScrewHigh = 64;

    private const float Centimetre = (float)Wide / PieceApart;

    internal static readonly int[] Start = [5, 4, 3, 0, 1, 2];

    /// <summary>Joined by a screw, from left to right. Who has to cross goes to the middle, over, and makes room.</summary>
    internal static readonly (int From, int To)[] Pairs = [(0, 2), (1, 3), (2, 3), (2, 4), (3, 5)];

    /// <summary>What is an odd number of turns from home stands on its head.</summary>
    internal static bool IsUpright(int place, int piece) => (place is 0 or 3 or 4) == (piece is 0 or 3 or 4);

    /// <summary>How far below the middle of the sign the arc between two places begins, and how far it goes on, in centimetres.</summary>
    internal static (float Foot, float High) ArcOf(int from, int to) => from % 2 == 0 && to - from > 1 ? (-54, -26) : (54, to - from > 1 ? 26 : 12);

    protected override void Arrange()
    {
        var board = Field.Add<HalfTurnBoard>();
        (board.Marker, board.AudioManager, board.WinSound, board.TurnSeconds) =
            (LevelManager_14.DogBoardSolved, Audio(HouseSounds.GearTurns, InterfaceSounds.SmallClick), Use(InterfaceSounds.Hint), 0.9f);
        for (var place = 0; place < Start.Length; place++)
            Node($"place {place}", PlaceOf(place)).Ways.AddRange(Pairs.Where(pair => pair.From == place || pair.To == place).Select(pair => pair.From + pair.To - place));
        foreach (var (from, to) in Pairs)
        {
            var (foot, high) = ArcOf(from, to);
            var middle = new SKPoint((PlaceOf(from).X + PlaceOf(to).X) / 2, PlaceOf(from).Y + (foot + high) * Centimetre);
            var screw = Touchable($"screw {from} {to}", middle, (to - from) * Wide * 0.6f, ScrewHigh).Add<HalfTurnScrew>();
            (screw.From, screw.To, screw.Light) = (from, to, Unlit($"light {from} {to}", Light(from, to), new(CloseUp.Width / 2f, CloseUp.Height / 2f)));
            board.Screws.Add(screw);
        }
        foreach (var (place, piece) in Start.Index())
        {
            var strip = Put($"piece {piece}", Strip(piece), PlaceOf(place), takesHits: true).Object.Add<HalfTurnPiece>();
            (strip.Home, strip.Answer) = (place, piece);
        }
    }

    private static SKPoint PlaceOf(int place) => new(200 + Wide * place, 430);

    private static Painting Strip(int piece) => Cutout.Piece($"dog-piece-{piece}", Wide, High, p =>
        p.PutAt(new Sculpture(c => GorgeClay.DogPiece(c, piece)).Seen(0, 0), Wide / 2f, High / 2f, 4.6f, Footing.Free), brightness: 0.95f);

    /// <summary>Along the arc of the two.</summary>
    private static Painting Light(int from, int to) => Cutout.Piece($"dog-arc-{from}-{to}", CloseUp.Width, CloseUp.Height, p =>
    {
        var (foot, high) = ArcOf(from, to);
        var (left, right, y) = (PlaceOf(from).X, PlaceOf(to).X, PlaceOf(from).Y + foot * Centimetre);
        p.Later(q =>
        {
            using var arc = Paths.Parse(FormattableString.Invariant($"M{left} {y}A{(right - left) / 2} {MathF.Abs(high) * Centimetre} 0 0 {(high < 0 ? 1 : 0)} {right} {y}"));
            q.Line(arc, new SKColor(255, 200, 90).Fade(0.35f), 30);
            q.Line(arc, new(255, 236, 170), 11);
        });
    }, brightness: 1);
}
