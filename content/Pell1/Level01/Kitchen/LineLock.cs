using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.Pell_Level_1.Solving_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The lock of the cellar door: twelve glass lines, and seven cards of which three light each line once.</summary>
public sealed class LineLock : SolvingDesign
{
    /// <summary>
    /// Edge is the length of a glass line. The tray is 560 high, so 560 / 140 = 4 cards fit, and
    /// HiddenCards becomes 7 - 4 = 3.
    /// </summary>
    private const float Edge = 205, CardStep = 140;

    private static readonly SKRect Tray = new(140, 150, 330, 710);
    private static readonly SKPoint Corner = new(570, 94);

    /// <summary>The lines of each card.</summary>
    internal static readonly int[][] Cards =
        [[0, 3, 5, 8], [1, 4, 9, 10], [2, 6, 7, 11], [0, 1, 6, 9], [3, 4, 7, 8], [2, 5, 9, 10], [6, 8, 10, 11]];

    /// <summary>The first three are the solution, so they don't lie side by side.</summary>
    private static readonly int[] FromTheTop = [4, 0, 5, 2, 6, 1, 3];

    internal static readonly Painting Plate =
        BoardPlate.Of("line-lock-plate", Mood.Board, LineLockPaintings.Plate(Tray, Corner, Edge));

    public L1S2_Manager Board { get; private set; } = null!;

    public override void Join(SolvingManager wrapper)
    {
        base.Join(wrapper);
        wrapper.OnSolvingSideHint.Calls(Board.ShowSideHintCLueSoOlving2);
        wrapper.SolvingSideHint = Board.ShowSideHintClue;
    }

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<L1S2_Manager>();
        Board.AudioManager = Audio(HouseSounds.LockNotch);
        Board.WinSound = Use(HouseSounds.LockOpens);
        // Added in order, so that a place in LinesObject equals the line number used in Cards.
        for (var line = 0; line < 12; line++)
            Board.LinesObject.Add(GlassLine(line));
        for (var i = 0; i < 3; i++)
            Put($"slot {i}", LineLockPaintings.Slot, new(Corner.X + Edge * i, 676), takesHits: true).Object.Add<L1S2_Slot>();
        Board.Shine = Halo(new(Corner.X + Edge, Corner.Y + Edge), 760);
        // Drawn from the first three cards, so the note follows by itself if the solution changes.
        Board.ShowSideHintClue = Put("note", LineLockPaintings.Note(Cards[..3]), new(1102, 660)).Object;
        Board.ShowSideHintClue.Hide();
        (Board.scrollRect, Board.HiddenCards) = (List(), Cards.Length - (int)(Tray.Height / CardStep));
        Button(Knobs.Arrow("line-lock-up", 64), new(Tray.MidX, Tray.Top - 50)).Clicked.Calls(Board.MoveScrollRectUp);
        Button(Knobs.Arrow("line-lock-down", 64, 180), new(Tray.MidX, Tray.Bottom + 50)).Clicked.Calls(Board.MoveScrollRectDown);
        Board.initialPosition = Field.AddChild("out of the list");
        Board.initialPosition.AddBox();
    }

    /// <summary>
    /// Gives the ends of a line in grid steps, for numbers 0 to 11. The first six are level, two to
    /// a row: 3 runs from (1, 1) to (2, 1). The rest are upright, three to a row: 8 runs from (2,
    /// 0) to (2, 1).
    /// </summary>
    public static (SKPoint From, SKPoint To) Line(int number)
    {
        var isLevel = number < 6;
        var (row, column) = isLevel ? (number / 2, number % 2) : ((number - 6) / 3, number % 3);
        return (new(column, row), isLevel ? new(column + 1, row) : new(column, row + 1));
    }

    private Image GlassLine(int number)
    {
        var (from, to) = Line(number);
        var light = Put($"line {number}", LineLockPaintings.Light,
            new(Corner.X + Edge * (from.X + to.X) / 2, Corner.Y + Edge * (from.Y + to.Y) / 2));
        light.Object.LocalAngle = from.X == to.X ? 90 : 0;
        return light;
    }

    private ScrollView List()
    {
        var view = Field.Area("list", SKRectI.Round(Tray)).Add<ScrollView>();
        view.Ends = ScrollEnds.Clamped;
        view.Object.Add<ClipArea>();
        view.Object.Add<Image>().Opacity = 0;
        view.Content = view.Object.AddChild("cards");
        // Seven cards make 980, more than the tray shows. Anchor and pivot both sit at the top, so
        // the list begins with its first card.
        view.Content.AddBox().Anchor(0.5f, 1).Size = new(Tray.Width, CardStep * Cards.Length);
        view.Content.Box!.Pivot = new(0.5f, 1);
        for (var i = 0; i < Cards.Length; i++)
        {
            var slot = view.Content.Area($"place {i}", SKRectI.Round(Paths.Rect(0, CardStep * i, Tray.Width, CardStep)));
            var card = Put($"card {FromTheTop[i]}", LineLockPaintings.Card(FromTheTop[i], Cards[FromTheTop[i]]),
                default, takesHits: true, slot);
            card.Object.AddBox().Anchor(0.5f, 0.5f).Offset = default;
            // Answer is the card's own number for the three right ones and -1 for the others. The
            // lines are spread into a new collection, so a change to them leaves the shared Cards
            // alone.
            var item = card.Object.Add<L1S2_Item>();
            (item.slot, item.Home, item.Answer, item.lines) =
                (slot, -1, FromTheTop[i] < 3 ? FromTheTop[i] : -1, [.. Cards[FromTheTop[i]]]);
            Glows(item, LineLockPaintings.Picked);
        }
        return view;
    }
}
