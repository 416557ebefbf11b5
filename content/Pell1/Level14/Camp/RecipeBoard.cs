using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>
/// A torn recipe, and eight suspects. Four scraps have a pin and show only a tip of their thing; beside each holds its other half, and no
/// other one, although each tear is there in both inks.
/// </summary>
public sealed class RecipeBoard : SolvingDesign
{
    private const int Red = 0, Blue = 1;
    private const float Wide = 144, High = 124, Tooth = 14;

    /// <summary>So much of each thing looks over the tear: a rim, a stalk, a leaf.</summary>
    private const float Peeps = 0.27f;

    /// <summary>Scraps are painted with a rim for teeth that stick out.</summary>
    private const int Rim = 20, PictureWide = (int)Wide + 2 * Rim, PictureHigh = (int)High + 2 * Rim;

    /// <summary>Where the two halves meet.</summary>
    private const float TearX = 630;

    /// <summary>How far the left scrap reaches out at each tooth.</summary>
    private static readonly int[][] Tears = [[1, 1, -1, 0, -1], [-1, 0, 1, 1, 0], [0, -1, -1, 1, 1], [1, -1, 0, -1, 1]];

    private static readonly SKColor[] Inks = [new(226, 44, 84), new(36, 92, 226)];

    private const float Pinned = 306, Left = 150, Right = 1102;

    /// <summary>As they hang on the board, column by column. Those with a pin hang beside the sheet, so that no two look like halves of one.</summary>
    internal static readonly Scrap[] Heap =
    [
        new("melon", Red, 0, Pinned, 0), new("cucumber", Blue, 2, Pinned, 1), new("onion", Red, 1, Pinned, 2), new("mint", Blue, 3, Pinned, 3),
        new("carrot", Red, 3, Left, 0), new("mint", Blue, 3, Left, 1), new("potato", Blue, 0, Left, 2), new("onion", Red, 1, Left, 3),
        new("cucumber", Blue, 2, Right, 0), new("fish", Red, 2, Right, 1), new("melon", Red, 0, Right, 2), new("hot-pepper", Blue, 1, Right, 3),
    ];

    internal sealed record Scrap(string Thing, int Ink, int Tear, float X, int Row)
    {
        public bool HasPin => X == Pinned;

        public SKPoint Place => new(X, RowAt(Row));

        /// <summary>Clockwise.</summary>
        public float Tilt => (X == Right ? 5 : X == Left ? -3 : 2) * (Row % 2 == 0 ? 1 : -1);

        /// <summary>The paper about its middle.</summary>
        public string Outline
        {
            get
            {
                // Both halves follow the same line; the left one ends there, the right one begins.
                var side = HasPin ? 1 : -1;
                var tear = Enumerable.Range(0, 5).Select(tooth => FormattableString.Invariant(
                    $"L{side * Wide / 2 + Tears[Tear][tooth] * Tooth:0.#} {(tooth + 0.5f) * High / 5 - High / 2:0.#}L{side * Wide / 2:0.#} {(tooth + 1) * High / 5 - High / 2:0.#}"));
                return FormattableString.Invariant($"M{-side * Wide / 2} {-High / 2}L{side * Wide / 2} {-High / 2}{string.Concat(tear)}L{-side * Wide / 2} {High / 2}Z");
            }
        }
    }

    protected override void Arrange()
    {
        var board = Field.Add<Check>();
        (board.Marker, board.AudioManager, board.WinSound, board.Reach) = (LevelManager_14.RecipeBoardSolved, Audio(HouseSounds.Paper, InterfaceSounds.SmallClick), Use(InterfaceSounds.Hint), 110);
        Put(Places);
        foreach (var (side, x) in new[] { ("left", TearX - Wide / 2), ("right", TearX + Wide / 2) })
            for (var row = 0; row < Check.Rows; row++)
                Touchable($"{side} {row}", new(x, RowAt(row)), Wide, High).Add<Slot>();
        foreach (var (place, scrap) in Heap.Index())
            Node($"heap {place}", scrap.Place);
        foreach (var (place, scrap) in Heap.Index())
        {
            var piece = Put(scrap.HasPin ? $"pinned {scrap.Thing}" : scrap.Thing, Paper(scrap), scrap.Place, takesHits: true).Object.Add<DragDrop>();
            (piece.HasPin, piece.Ink, piece.Tear, piece.Tilt, piece.Home) = (scrap.HasPin, scrap.Ink, scrap.Tear, -scrap.Tilt, 2 * Check.Rows + place);
            var row = Array.FindIndex(Heap, other => other.HasPin && (other.Ink, other.Tear) == (scrap.Ink, scrap.Tear));
            piece.Answer = row < 0 ? piece.Home : scrap.HasPin ? row : Check.Rows + row;
            Glows(piece, HaloPainting);
        }
        for (var pin = 0; pin < 2 * Check.Rows; pin++)
            board.Pins.Add(Unlit($"pins {pin}", Pins(pin % 2), new(TearX + Wide / 2, RowAt(pin / 2) - High / 2 + 14)));
    }

    private static float RowAt(int row) => 190 + 165 * row;

    private static readonly float[] PinsAt = [-44, 52];

    /// <summary>Four rows on the sheet, and two pins that wait in each.</summary>
    private static Painting Places { get; } = Cutout.Piece("recipe-rows", CloseUp.Width, CloseUp.Height, p =>
    {
        for (var row = 0; row < Check.Rows; row++)
        {
            var place = new SKRect(TearX - Wide, RowAt(row) - High / 2, TearX + Wide, RowAt(row) + High / 2);
            p.Fill(place, new SKColor(70, 40, 150).Fade(0.28f), 6);
            p.Sink(place, 3, 6, 0.6f);
            foreach (var x in PinsAt)
                p.Ball(TearX + Wide / 2 + x, RowAt(row) - High / 2 + 14, 8, new(new(206, 200, 224), Grain.None, Gloss: 0.4f));
        }
    }, brightness: 1);

    private static Painting Pins(int ink) => Cutout.Piece($"recipe-pins-{ink}", 140, 40, p =>
    {
        foreach (var x in PinsAt)
            Pin(p, 70 + x, 20, 9, ink);
    }, brightness: 1);

    private static void Pin(Painter p, float x, float y, float radius, int ink)
    {
        p.Ball(x, y, radius, new(Inks[ink].Lit(0.12f), Grain.None, Gloss: 0.7f));
        p.Later(q => q.Glow(x, y, radius * 2.2f, Inks[ink].Lit(0.3f), 0.5f));
    }

    /// <summary>White paper, and ink that only violet light knows.</summary>
    private static Painting Paper(Scrap scrap) => Cutout.Piece($"recipe-{(scrap.HasPin ? "left" : "right")}-{scrap.Thing}", PictureWide, PictureHigh, p =>
    {
        var (x, y, side) = (PictureWide / 2f, PictureHigh / 2f, scrap.HasPin ? 1 : -1);
        using var paper = Paths.Parse(scrap.Outline, x, y);
        p.Form(paper, new(new(186, 164, 240), Grain.Paper, 1, 0.4f), 3);
        using (p.Inside(paper))
        {
            // A label in its ink: the frame and the lines run on in the other half.
            var label = Paths.Rect(x + side * Wide / 2 - Wide + 9, y - High / 2 + 9, 2 * Wide - 18, High - 18);
            p.Fill(label, Inks[scrap.Ink].Fade(0.34f), 10);
            using (var frame = Paths.Box(label, 10))
                p.Line(frame, Inks[scrap.Ink], 6);
            var look = LarderLock.LookOf(scrap.Thing);
            var wide = MathF.Min(Wide * 1.12f, 96 * look.Bounds.Width / look.Bounds.Height);
            var high = wide * look.Bounds.Height / look.Bounds.Width;
            p.Put(new Prop(look) { Tint = new(240, 222, 255) }, x + side * Wide / 2 + wide * (0.5f - Peeps), y + high / 2, high, Footing.Lying);
        }
        p.Shining(paper, 0.5f);
        if (scrap.HasPin)
            Pin(p, x - 14, y - High / 2 + 14, 11, scrap.Ink);
    }, brightness: 1);
}
