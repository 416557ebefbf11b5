using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_15;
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
        var cabinet = ZoomShot(14, library.Area("cabinet", 740, 425, 285, 395), CabinetFront.Ground);
        var front = StepsIn(10, cabinet);
        var inside = cabinet.Part(CabinetView.Ground).Hidden();
        var key = cabinet.Collectable(SquareKey, CabinetView.SquareKey).Hidden();
        var chart = cabinet.Part(CabinetView.Chart).Hidden();
        front.Automatic().Sounds(QuietSounds.Shh).Plays(1.3f, clip => clip.At(0.5f, Sound(HouseSounds.DrawerOpen).Play).Appear(inside, 0.5f, 1.1f).Appear(chart, 0.5f, 1.1f)).Hides(shut).Shows(open);
        front.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.9f, clip => clip.Show(key).Shift(chart, 0, 60, 0.2f, 0.8f).Vanish(chart, 0.4f, 0.8f));
        song = Lock(4, cabinet, new SongBoard(), script.Solving_SG_14_solving_Completed, tips: 6);
        cabinet.Greets(Line(17), of: song);
        script.songLock = song;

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

/// <summary>Shut: six keys of felt, and above each its note.</summary>
internal sealed class CabinetFront() : SmallSet(ShipLight.Library, centimetre: 10, above: 0, far: 600)
{
    public static Painting Ground { get; } = new CabinetFront().Background("cabinet-front");

    protected override void Behind(Painter p) => p.Fill(Whole, new(26, 20, 30));

    protected override void Build(Set set) => set.Shape(c =>
    {
        c.Block(LibraryThings.Black, new(0, 0, -3), new(132, 92, 4), 1);
        c.Block(LibraryThings.Gold, new(0, 0, -1.2f), new(122, 82, 2), 2.4f);
        c.Block(new(new(74, 34, 44), Grain.Wood, 1, 0.4f, 0.3f), new(0, 0, -0.9f), new(117, 77, 2), 2);
        for (var i = 0; i < Notes.Keys.Length; i++)
        {
            using var there = c.At(SongBoard.KeyX(i), -19.6f, 0);
            KeySign(c, Notes.Keys[i]);
        }
        c.Block(Makings.Cloth(new(60, 26, 36)), new(0, 15, -0.6f), new(111, 33, 1), 1);                       // where the keys lie
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 4; i++)
                c.Bend(LibraryThings.Gold, 0.5f, 0.3f, 0, new(side * (57.6f - i), 37, 0), new(side * (58 - i * 0.4f), 20, 0), new(side * (57 + i * 0.4f), 2 - i * 6, 0));
    });

    /// <summary>A note on its five lines, in a golden frame.</summary>
    public static void KeySign(Clay c, string note)
    {
        c.Block(LibraryThings.Gold, default, new(16.8f, 29, 1.6f), 1.4f);
        c.Block(Makings.Paper, new(0, 0, 0.6f), new(14.8f, 27, 1), 0.5f);
        using var sheet = c.At(0, 0, 1.3f);
        c.Lines(Makings.Dark, 13.4f);
        c.Note(Makings.Dark, note, 0);
    }
}

/// <summary>Six felt keys, each with a note on its lines. They want the song.</summary>
public sealed class SongBoard : SolvingDesign
{
    private const int KeyY = 580;

    /// <summary>In centimetres from the middle.</summary>
    internal static float KeyX(int number) => number * 18 - 45;

    protected override void Arrange()
    {
        var board = Field.Add<OrderBoard>();
        (board.Marker, board.Order, board.TellsLate) = (LevelManager_15.SongBoardSolved, [.. Notes.Song.Select(note => Array.IndexOf(Notes.Keys, note))], true);
        board.AudioManager = Audio([.. Chimes.Notes.Take(Notes.Keys.Length), InterfaceSounds.Refused]);
        for (var i = 0; i < Notes.Keys.Length; i++)
        {
            var place = new SKPoint(CloseUp.Width / 2f + KeyX(i) * 10, KeyY);
            var key = Put($"key {Notes.Keys[i]}", Felt(i, isPressed: false), place, takesHits: true).Object.Add<OrderKey>();
            key.Right = Unlit($"pressed {Notes.Keys[i]}", Felt(i, isPressed: true), place);
        }
    }

    /// <summary>Soft, with a button sewn on.</summary>
    private static Painting Felt(int number, bool isPressed) => Cutout.Of($"felt-key-{number}{(isPressed ? "-pressed" : "")}", 176, 330, p => p.PutAt(new Sculpture(c =>
    {
        var felt = Makings.Cloth(number % 2 == 0 ? new(196, 60, 52) : new(218, 202, 170)).Lit(isPressed ? 0.1f : 0);
        c.Block(felt, default, new(15.4f, 30, isPressed ? 2 : 5), isPressed ? 0.9f : 2.3f);
        c.Ball(LibraryThings.Gold, new(0, 9, isPressed ? 1.2f : 2.7f), new Vector3(2.1f, 2.1f, 0.8f));
        for (var i = 0; i < 7; i++)
            foreach (var side in new[] { -1, 1 })
                c.Rod(felt.Lit(-0.34f), 0.24f, 0.24f, 0, new(side * 6, i * 3.8f - 12.4f, isPressed ? 1 : 2.6f), new(side * 6, i * 3.8f - 10.4f, isPressed ? 1 : 2.6f));
    }).Seen(0, 0), 88, 165, 10, Footing.Lying), brightness: 1);
}
