/*
 * Plays the quilt through its own controllers: Sew presses a patch and releases it over a cell,
 * and the tests then read where the board says it lies, what the clock shows and what the shell
 * would pay. Waits let game time pass, for the clock as well as for what follows a move. Board and
 * Needed are looked up anew at each use, so after a change of level they speak of the new quilt.
 * The tests of single rules start on the first level, which needs two patches.
 */
using System.Numerics;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Game.Toys.LighthouseQuilt;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.Toys;

/// <summary>The real quilt, sewn by a hand that knows where everything belongs.</summary>
public sealed class LighthouseQuiltTests : IDisposable
{
    private readonly ToyGame game = new(10);

    private MainController Quilt => game.Rules<MainController>();

    private TileRegion Board => Quilt.tileRegion!;

    /// <summary>
    /// Extra patches lie on the board too but belong nowhere, so a quilt is finished without them.
    /// </summary>
    private List<Piece> Needed => Board.pieces.FindAll(piece => !piece.isExtra);

    public void Dispose() => game.Dispose();

    /// <summary>One after the other, as players get them: that is ten times as quick as a game for each.</summary>
    [Fact]
    public void EveryQuiltPaysTheHighestPrizeAndLeadsToTheNext()
    {
        var levels = ToyLevels.Of("LighthouseQuilt");
        for (var level = 0; level < levels.Count; level++)
        {
            // The level stands on both sides so that a failure names it. A prize of 0 also shows
            // that the win before it has been cleared away.
            Assert.Equal((level, 0), (level, game.Prize));
            // The solution has one part for each patch, extra ones included; the outer bars are
            // trimmed because they would add empty parts.
            Assert.Equal(levels[level].Solution.Trim('|').Split('|').Length, Board.pieces.Count);
            foreach (var piece in Needed)
                Sew(piece, piece.center);
            game.Wait(4);
            Assert.Equal((level, 3), (level, game.Prize));
            game.Rules<EarnCoinManager>().CollectValue();
            game.Wait(0.4f);
            Assert.All(Needed, piece => Assert.Equal(piece.center, piece.boardPosition));       // it stays to be looked at
            Quilt.NextButton!.Press();
            game.Wait(1.3f);
        }
    }

    [Fact]
    public void APauseStopsTheClockAndBeginningAnewCountsMovesFromNothing()
    {
        Sew(Needed[0], Needed[0].center);
        game.Wait(1);
        var pause = Quilt.Toy!.Pause!;
        pause.PauseButton!.Press();
        // Both are read right after the pause begins, as beginning anew sets the moves back.
        var (time, moves) = (Quilt.currentTime, Quilt.moveCount);
        game.Wait(5);
        pause.ReplayButton!.Press();
        game.Wait(1);
        Assert.Equal((1, 0), (moves, Quilt.moveCount));
        // The clock goes on from where it stood: below the range it would have been reset, and
        // above it the five seconds of the pause would have counted.
        Assert.InRange(Quilt.currentTime, time, time + 1.1f);
        Assert.All(Needed, piece => Assert.Null(piece.boardPosition));
    }

    [Theory]
    [InlineData("in its place", 0, 0, true)]
    [InlineData("beside it, where it nearly fits", 0.6f, -0.5f, true)]
    [InlineData("half on the bare blanket", 2, 2, false)]
    [InlineData("far away", 9, 0, false)]
    public void APatchIsSewnOnWhereItFits(string where, float right, float up, bool isSewn)
    {
        var piece = Board.pieces[0];
        // The offsets are given in sides of a cell, so they hold whatever size the board has.
        Sew(piece, piece.center, new Vector2(right, up) * Board.Side);
        Assert.Equal((where, isSewn ? piece.center : null), (where, piece.boardPosition));
    }

    [Theory]
    [InlineData(29, 3)]
    [InlineData(33, 2)]
    [InlineData(63, 1)]
    public void TheClockBeginsWithTheFirstPatchAndTheLampsBurnDown(int seconds, int prize)
    {
        // These idle seconds must not count: with them the first row would measure about 34
        // instead of 29, and its timing would leave the range below.
        game.Wait(5);
        Sew(Needed[0], Needed[0].center);
        game.Wait(seconds);
        Sew(Needed[1], Needed[1].center);
        game.Wait(2.5f);
        // The rows enclose the limits: one lamp goes out between 29 and 33 seconds, another
        // between 33 and 63.
        Assert.Equal(prize, game.Prize);
        var result = DataManager.Instance.gameData.miniGames.Single();
        Assert.Equal((1, MiniGameType.MiniGameName.FixHex, true), (result.LevelNumber, result.minigameName, game.Rules<EarnCoinManager>().Result!.IsShown));
        Assert.InRange(result.Timing, seconds - 1, seconds);
    }

    [Fact]
    public void AHalfFinishedQuiltIsFoundAgainAndAFinishedOneIsNot()
    {
        Sew(Needed[0], Needed[0].center);
        // The same level is laid again without clearing it first, so the sewn patch has to come
        // back from what was saved.
        Quilt.Begin();
        game.Wait(4);       // meanwhile the other patch beckons
        Assert.Equal([Needed[0].center, null], Needed.Select(piece => piece.boardPosition));
        // Knowing its cell isn't enough; the patch must also be drawn there, whatever the waiting
        // has moved.
        Assert.Equal(0, Vector2.Distance(Board.PlaceOf(Needed[0].center), Needed[0].Object.LocalPosition), 0.01f);

        Board.LayAll();
        // With all patches laid, loading the same level from its saved state must give an empty
        // blanket.
        Board.Load(new(Quilt.positions[0], Quilt.pieces[0]), Board.GetPrefs());
        Assert.All(Needed, piece => Assert.Null(piece.boardPosition));
    }

    [Fact]
    public void AHintHelpsFirstWithWhatLiesWrong()
    {
        const int level = 1;        // in the first one no patch fits where it doesn't belong
        // The saved number decides which level Begin lays.
        Quilt.earnedCoinsPuzzleManager!.SaveCurrentEarnedCoinsPuzzleState(level);
        Quilt.Begin();
        var last = Needed[^1];
        var cells = new GameLevel(Quilt.positions[level], Quilt.pieces[level]).Slots;
        // Contains stops at the first foreign cell that takes the patch, so it is left lying there
        // for the hint to find.
        Assert.Contains(cells, cell => cell != last.center && Try(last, cell));
        Assert.Equal(last, Board.NextHint());
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 1.5f)]
    [InlineData(2, 0.1f)]
    public void TheSewingBoxGivesItsHintsAndGoesAwayByItself(int clicks, float seconds)
    {
        var (box, given) = (Quilt.Gift!, 0);
        // Added up instead of overwritten, so that hints given twice can show as too many.
        box.Given = hints => given += hints;
        box.Object.Show();
        for (var click = 0; click < clicks; click++)
            box.OnOkDialog();
        game.Wait(seconds);
        Assert.False(box.Object.IsShown);
        Assert.InRange(given, box.minHint, box.maxHint);
    }

    private bool Try(Piece piece, HexCell place)
    {
        Sew(piece, place);
        return piece.boardPosition == place;
    }

    /// <summary>
    /// Takes the patch where it lies now and lets go at the middle of the cell, moved by an offset
    /// in the board's own measure. Whether it stays is up to the board.
    /// </summary>
    private void Sew(Piece piece, HexCell place, Vector2 beside = default)
    {
        piece.Pressed(new() { World = piece.Object.Position });
        piece.Released(new() { World = Board.Object.LocalToWorld(Board.PlaceOf(place) + beside) });
    }
}
