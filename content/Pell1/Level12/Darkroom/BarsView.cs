/*
 * Sets up the barred cupboard: its close-up, the steps that open it and the puzzle with the bars.
 * The room and the close-up each have pictures of their own, so a step changes both. BarsView
 * models the close-up and gives out its backdrop and parts by key, and the scene starts with the
 * nest and the key hidden.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtBarredCupboard()
    {
        var (free, barred, openDoor) = (darkroom.Part(DarkroomRoom.NoBars).Hidden(), darkroom.Part(DarkroomRoom.Bars),
            darkroom.Part(DarkroomRoom.CupboardOfTheFeltKey).Hidden());
        var cupboard = ZoomShot(30, darkroom.Area("barred cupboard", 1384, 284, 176, 198), BarsView.Ground);
        cupboard.Opened.Calls(script.LookAtBars);
        // The steps run in order, so the flat key counts only after the automatic step has taken
        // the bars away.
        var unlock = StepsIn(28, cupboard, inOrder: true);
        var nest = cupboard.Part(BarsView.NestOfWool).Hidden();
        var key = cupboard.Collectable(FeltKey, BarsView.FeltKeyInItsNest).Hidden();
        // Kept in a field, and needed below as the thing that opens the puzzle.
        bars = cupboard.Part(BarsView.SixBars);
        unlock.Automatic().Refuses("Pell_L12_ByHand", Screwdriver).Sounds(HouseSounds.MetalClang).Plays(0.8f, clip => clip.Vanish(bars)).Hides(barred).Shows(free);
        unlock.Drop(FlatKey, SKRectI.Create(700, 330, 230, 240)).Says(Line(34)).SaysFirst("Pell_L12_ByHand")
            .Sounds(HouseSounds.KeyInLock).Plays(0.8f, clip => clip.Appear(nest, 0.3f, 0.6f).Show(key, 0.5f))
            .Shows(openDoor);
        script.Thirdpuzzleopenbtn = bars;
        bars.Refuses("Pell_L12_ByHand", Screwdriver);
        cupboard.Refuses("Pell_L12_QuietHinges", LampOil);

        var board = new BarsBoard();
        var puzzle = Puzzle(3, bars, BarsView.Ground, board).Tips("Pell_L12_Hint_Bars", "Pell_L12_Hint_Bars_2");
        puzzle.Says(puzzle.Manager.OnPuzzleOpened, "Pell_L12_How_Bars").Solved.Calls(script.Puzzle3skip);
        puzzle.Manager.OnPuzzleStop.Calls(script.puzzlestop);
        puzzle.Manager.OnPuzzleContinue.Calls(script.PuzzleContinue);
        // The spread copies the entries as they stand, so the board must be arranged by now;
        // before that they are null. Moving pictures come first, then the still ones, in the same
        // order of bars.
        script.Puzzles = [.. board.Moving, .. board.Still];
    }
}

/// <summary>Six brass bars and nine screws. Somebody thorough was here.</summary>
internal sealed class BarsView() : SmallSet(LibraryLight.Darkroom, centimetre: 10, above: 4, far: 150)
{
    /// <summary>
    /// Must stay above the paintings: static initialisers run from top to bottom, and those below
    /// call View, which would still be null.
    /// </summary>
    private static readonly BarsView View = new();
    public static Painting Ground { get; } = View.Background("barred-cupboard");
    public static Painting NestOfWool { get; } = View.Part("nest-of-wool");
    public static Painting FeltKeyInItsNest { get; } = View.Part("felt-key-in-its-nest");
    public static Painting SixBars { get; } = View.Part("six-bars");

    protected override void Behind(Painter p) => LibraryGrounds.Darkroom(p);

    protected override void Build(Set set)
    {
        set.Put(DarkroomFurniture.SmallCupboard, 0, 42, -12);
        set.Apart("nest-of-wool", DarkroomFurniture.SmallCupboardOpen, 0, 40, 10, scale: 0.93f);
        set.Apart("felt-key-in-its-nest", LibraryFinds.FeltKey, -2, 29, 16, turn: 8, nod: -30, roll: 70, scale: 1.1f);
        // Same place as the closed cupboard, so the bars sit on its door. The keys in Build have
        // to match those asked for by View.Part above.
        set.Apart("six-bars", DarkroomFurniture.Bars, 0, 42, -12);
    }
}
