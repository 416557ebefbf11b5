using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using Pell_Common.Pell_Level_15;
using Pell_Common.Pell_Level_15.Solving_2;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Solving song = null!;
    private Puzzle tinShip = null!;

    /// <summary>Its front wants a song, and folds down to a sea chart.</summary>
    private void AtCabinet()
    {
        var (open, shut) = (library.Part(LibraryRoom.CabinetOpen).Hidden(), library.Part(LibraryRoom.CabinetShut));
        var chartAfar = library.Part(LibraryRoom.ChartOnTheFlap).Hidden();
        var cabinet = ZoomShot(14, library.Area("cabinet", 740, 425, 285, 395), CabinetFront.Ground).Refuses("Pell_L15_OnlyListens", Songbook);
        var front = StepsIn(10, cabinet);
        var inside = cabinet.Part(CabinetView.Ground).Hidden();
        var key = cabinet.Collectable(SquareKey, CabinetView.SquareKey).Hidden();
        var chart = cabinet.Part(CabinetView.Chart).Hidden();
        front.Automatic().Sounds(QuietSounds.Shh).Plays(1.3f, clip => clip.At(0.5f, Sound(HouseSounds.DrawerOpen).Play).Appear(inside, 0.5f, 1.1f).Appear(chart, 0.5f, 1.1f)).Hides(shut).Shows(open, chartAfar);
        front.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.9f, clip => clip.Show(key).Shift(chart, 0, 60, 0.2f, 0.8f).Vanish(chart, 0.4f, 0.8f)).Hides(chartAfar);
        song = Lock(4, cabinet, new SongBoard(), script.Solving_SG_14_solving_Completed, tips: 6);
        song.Says(song.Manager.Rules<Manager>()!.Misheard, "Pell_L15_OtherTune");
        cabinet.Greets(Line(17), of: song);
        var notes = library.Group("notes on the cabinet");
        notes.Object.LocalAngle = -LibraryRoom.Lean;
        notes.FromAfar(761, 514, width: 225, song);
        script.songLock = song;
        song.Clue(Step(7, 0)).Hides(song.Area("half a song", 60, 40, 1140, 780).Says("Pell_L15_HalfATune"));
        song.Clue(Panel(1).Opened).Hides(song.Area("no song yet", 60, 40, 1140, 780).Says("Pell_L15_NoTune"));

        tinShip = Puzzle(1, chart, SeaChart.Ground, new ShipBoard()).Tips("Pell_L15_Hint_Ship", "Pell_L15_Hint_Ship_2").AgainstTheClock(150, script.OnPuzzle1ChallengeShown);
        tinShip.Says(tinShip.Manager.OnPuzzleOpened, Line(18));
        tinShip.Solved.Calls(script.OnPuzzle1BG2Completed);
        script.Puzzle1ChallengeScript = tinShip.Limits;
    }
}

/// <summary>Behind the front: a chart on a board, and under the board a bed for one key.</summary>
internal sealed class CabinetView() : LibraryView(880, 620, centimetre: 11.6f, above: 36, far: 170)
{
    private static readonly CabinetView View = new();
    public static Painting Ground { get; } = View.Background("cabinet-inside");
    public static Painting Chart { get; } = View.Part("small-sea-chart");
    public static Painting SquareKey { get; } = View.Part("square-key-in-its-bed");

    protected override void Build(Set set)
    {
        var lacquer = LibraryThings.Black;
        set.Shape(c =>
        {
            c.Block(lacquer, new(0, -22, -30), new(104, 66, 3), 1);
            c.Block(Makings.Cloth(new(44, 92, 104)), new(0, -22, -28), new(94, 58, 1), 0.4f);
            foreach (var side in new[] { -1, 1 })
            {
                c.Block(lacquer, new(side * 52, -14, -12), new(4, 60, 40), 1.2f);
                c.Block(LibraryThings.Gold, new(side * 52, -14, 8.6f), new(4.6f, 60, 1), 0.4f);
            }
            c.Block(lacquer, new(0, 14, 2), new(100, 5, 72), 1.6f);
            c.Block(LibraryThings.Gold, new(0, 12.6f, 12), new(88, 1.4f, 46), 0.6f);
            c.Block(Material.Velvet, new(0, 11.4f, 12), new(84, 2, 42), 0.6f);
            c.Block(Material.Velvet.Lit(-0.3f), new(0, 11, 12), new(27, 4, 25), 1.4f, cut: true);
            c.Block(Material.Velvet.Lit(-0.24f), new(0, 12.2f, 12), new(28, 1.4f, 26), 0.3f);
        });
        set.Put(Finds.Lighthouse, 36, 11, -18, scale: 1.1f);
        set.Put(Finds.Compass, -36, 11, -17, turn: 20, scale: 0.96f);
        set.Put(Finds.Shell, 14, 11, -20, turn: -30, scale: 0.7f);
        set.Put(Finds.Hourglass, -12, 11, -20, scale: 0.7f);
        set.Apart("square-key-in-its-bed", Set.Lying(LibraryThings.SquareKey, 20), 0, 11, 12, scale: 1.24f);
        set.Apart("small-sea-chart", new(c =>
        {
            c.Block(LibraryThings.Gold, new(0, 9, 13), new(86, 3.4f, 44), 1);
            c.Block(SeaChart.Sea, new(0, 7.4f, 13), new(82, 2, 40), 0.6f);
            foreach (var (column, row) in SeaChart.Rocks)
                SeaChart.Rock(c, new(column * 7 - 35, 6.4f, row * 5.2f - 2.6f), 0.66f, column + row * 3);
            using (c.At(-35, 6.4f, 28.6f, turn: 20, scale: 0.8f))
                c.Put(SeaChart.Ship);
            using (c.At(21, 6.4f, 18.2f, scale: 0.7f))
                c.Put(SeaChart.Harbour);
        }), 0, 0, 0);
    }
}

/// <summary>Shut: five lines of brass, and a track for each note.</summary>
internal sealed class CabinetFront() : SmallSet(ShipLight.Library, centimetre: 10, above: 0, far: 600)
{
    public static Painting Ground { get; } = new CabinetFront().Background("cabinet-front");

    protected override void Behind(Painter p) => p.Fill(Whole, new(26, 20, 30));

    protected override void Build(Set set) => set.Shape(c =>
    {
        c.Block(LibraryThings.Black, new(0, 0, -3), new(132, 92, 4), 1);
        c.Block(LibraryThings.Gold, new(0, 0, -1.2f), new(122, 82, 2), 2.4f);
        c.Block(new(new(40, 108, 118), Grain.Wood, 1, 0.3f, 0.3f), new(0, 0, -0.9f), new(117, 77, 2), 2);
        for (var i = 0; i < Notes.Song.Length; i++)
        {
            var x = SongBoard.TrackX(i);
            c.Block(LibraryThings.Gold.Lit(-0.2f), new(x, 0, -0.3f), new(5.6f, 42, 1.4f), 2.6f);
            c.Block(LibraryThings.Black, new(x, 0, 0), new(3, 39, 1.4f), 1.4f);
        }
        for (var line = -2; line <= 2; line++)
            c.Rod(LibraryThings.Gold.Lit(0.1f), 0.7f, 0.7f, 0, new(-55, line * SongBoard.Line, 0.7f), new(55, line * SongBoard.Line, 0.7f));
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(LibraryThings.Gold, 1.1f, 1.1f, 0, new(side * 55, -SongBoard.Line * 2, 0.8f), new(side * 55, SongBoard.Line * 2, 0.8f));
            for (var i = 0; i < 2; i++)
                c.Ball(LibraryThings.Gold.Lit(0.1f), new(side * 55, (i * 2 - 1) * SongBoard.Line * 2, 1), 2);
        }
        c.Sign(LibraryThings.Gold.Lit(0.14f), "g-clef", new(-50.6f, 0, 1), 37, 1.4f);
        c.Raise(LibraryThings.Gold, "ppp", new(-36, 30, 0.4f), 15, by: Writing.OldHand);          // as softly as anybody can
        using var swallow = c.At(0, -29.4f, 0.2f, scale: 0.09f);
        c.Cut(LibraryThings.Gold, Engraving.SwallowOutline, 10, 2);
    });
}

/// <summary>Five notes of felt, to be laid as in the songbook.</summary>
public sealed class SongBoard : SolvingDesign
{
    /// <summary>Centimetres from a line to the next one, and steps from the middle line to an outer one.</summary>
    internal const float Line = 7.6f;
    private const int Outer = 4;

    private const int Width = 150, Height = 460;

    /// <summary>In centimetres from the middle. The clef has its place before the first one.</summary>
    internal static float TrackX(int number) => number * 19 - 32;

    protected override void Arrange()
    {
        var board = Field.Add<Manager>();
        (board.Marker, board.Step, board.StepSeconds) = (LevelManager_15.SongBoardSolved, new(0, Line * 5), 0.25f);
        board.AudioManager = Audio([HouseSounds.Cloth, .. PillowNotes.FromE]);
        foreach (var (i, letter) in Notes.Song.Index())
        {
            var place = new SKPoint(CloseUp.Width / 2f + TrackX(i) * 10, CloseUp.Height / 2f);
            var note = Put("note", Felt(i % 2 == 0), new(50, 50), on: Spot($"track {i}", place)).Object.Add<Draggable>();
            Grip(note.Object, new(0, Height / 2 - 60, Width, Height / 2 + 60));
            note.Object.LocalAngle = 180;
            (note.Lowest, note.Highest, note.Answer) = (-Outer, Outer, Notes.StepOf(letter));
        }
    }

    /// <summary>Stuffed, with stitches. Its middle is that of its head.</summary>
    private static Painting Felt(bool isRed) => Cutout.Piece($"felt-note-{(isRed ? "red" : "cream")}", Width, Height, p => p.PutAt(new Sculpture(c =>
    {
        var felt = Makings.Cloth(isRed ? new(206, 62, 54) : new(230, 212, 176));
        c.Rod(felt, 1.1f, 1.1f, 0, new(4.6f, -1, -0.6f), new(4.6f, -19, -0.6f));
        using var head = c.At(0, 0, 0, roll: -20);
        c.Ball(felt, default, new Vector3(6, 4.4f, 2.8f));
        for (var i = 0; i < 18; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18);
            c.Rod(felt.Lit(isRed ? 0.44f : -0.44f), 0.2f, 0.2f, 0, new(sin * 5.1f, cos * 3.7f, 1.5f), new(sin * 4.5f, cos * 3.2f, 2));
        }
    }).Seen(0, 0), Width / 2f, Height / 2f, 10, Footing.Free), brightness: 1);
}

/// <summary>The notes of the five lines and the gaps between them, as one hears them through a pillow.</summary>
internal static class PillowNotes
{
    public static readonly Effect[] FromE = [.. new[] { 64, 65, 67, 69, 71, 72, 74, 76, 77 }.Select(pitch => new Effect($"pillow-note-{pitch}", 0.9, -21, new(60, 900, 60, 1600),
        () => Orchestra.Strike(Instrument.Celesta, pitch, 0.3, 0.7, ring: 0.7).LowPass(1500).Cut(0, 0.9).Fade(0.01, 0.2)))];
}
