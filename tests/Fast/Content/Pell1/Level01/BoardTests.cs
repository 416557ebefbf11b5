/*
 * Plays ten boards on a stage and checks when they are won, when they report it and where their
 * pieces end up. Boards holds for each name a factory, a marker, a delay and a solution written as
 * text. Open makes a fresh BoardStage of the first two, and the tests drive it with Play, Begin,
 * Leave, Return, Reset and Skip. IsWon turns true with the last move or the skip, while Reports
 * counts the reports, which come after the delay.
 */
using BrindleCove.Content.Pell1.Level01.Boards;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Each board of level 1 as it is authored, played by the pointer.</summary>
public sealed class BoardTests
{
    /// <summary>Its marker, the seconds from the win to the report, and what the player does: touches a thing, or drags from one to others.</summary>
    private static readonly Dictionary<string, (Func<BoardDesign> Design, string Marker, float Delay, string Solution)> Boards = new()
    {
        ["rings"] = (() => new RingLock(), "BG2CompletedPuzzle", 0.5f,
            "flap 0/picture/grip, ring-lock-on-0, ring-lock-on-0, flap 1/picture/grip, ring-lock-on-1, ring-lock-on-1, flap 2/picture/grip, ring-lock-on-2, key/picture/grip"),
        ["tiles"] = (() => new PictureTiles(), "Bg1PuzzleHasCompleted", 1,
            "tile 5, tile 1, tile 4, tile 2, tile 0, tile 3, tile 1, tile 4, tile 2, tile 1, tile 4, tile 5"),
        ["lamps"] = (() => new LampCase(), "BG3PuzzleHasCompleted", 0.5f, "switch 1, switch 2, switch 3, switch 4"),
        ["lines"] = (() => new LineLock(), "BG1Solving2HasCopmpleted", 0.5f,
            "list/cards/place 1/card 0 > slot 2, list/cards/place 3/card 2 > slot 0, " + string.Concat(Enumerable.Repeat("line-lock-down, ", 7)) + "list/cards/place 5/card 1 > slot 1"),
        ["strips"] = (() => new SignStrips(), "BG3InnerSolvingHasCompleted", 0.5f,
            "sign-strips-up-0, sign-strips-up-0, sign-strips-down-1, sign-strips-down-1, sign-strips-up-2"),
        ["wires"] = (() => new WireBoard(), "BG3WireSolvingHasCompleted", 0.5f,
            "red source, terminal 2, blue source, terminal 0, green source, terminal 3, cyan source, terminal 1"),
        ["stars"] = (() => new StarLine(), "BG4InnerSolvingHaCompleted", 0.5f, "cursor > star 4 > star 6 > star 7 > star 8 > star 5 > star 1"),
        ["house"] = (() => new HousePath(), "BG4SolvingCarkeyHasCompleted", 0.5f, "cursor > corner 1 > corner 0 > corner 3 > corner 2 > corner 4 > corner 3"),
        ["lift"] = (() => new LiftKeypad(), "BG1Solving1HasCopmpleted", 1, "up 3, up 7, up 1, up 5, keypad-lock-button"),
        ["door"] = (() => new DoorKeypad(), "Bg4SolvingHasCompleted", 1, "up 6, up 2, up 9, up 4, keypad-lock-button"),
    };

    /// <summary>
    /// Read from the keys of the table, so a board that is added there is also won and skipped in
    /// the tests below.
    /// </summary>
    public static TheoryData<string> Names => [.. Boards.Keys];

    /// <summary>The number locks come back as they were left.</summary>
    public static TheoryData<string> WithPieces => [.. Boards.Keys.Except(["lift", "door"])];

    [Theory, MemberData(nameof(Names))]
    public void ItsSolutionWinsOnceAndItsStartDoesNot(string name)
    {
        using var board = Open(name);
        // Two seconds without a touch, so that a board which wins by itself at its start is
        // caught.
        board.Wait(2);
        Assert.False(board.IsWon);

        board.Play(Boards[name].Solution);
        Assert.True(board.IsWon);
        // The win shows as soon as the last move is played, but its delay isn't over yet, so
        // nothing may have been reported.
        Assert.Equal(0, board.Reports);
        // The reset falls between the win and its report and must not swallow it. For "tiles" the
        // report is due after 1 second, so at 1.1 seconds it has to be there.
        board.Reset().Wait(Boards[name].Delay + 0.1f);
        Assert.Equal(1, board.Reports);
        // A reset that started the count anew, or a second report of the same win, would show in
        // these three seconds.
        board.Wait(3);
        Assert.Equal(1, board.Reports);
    }

    [Theory, MemberData(nameof(WithPieces))]
    public void LeftOrResetInMidMoveItCanBeSolved(string name)
    {
        using var board = Open(name);
        var solution = Boards[name].Solution;
        // The solution is broken off twice: first the player leaves with a move begun, returns a
        // tenth of a second later and resets, then he resets without having left. Each time the
        // board gets two seconds to settle.
        board.Begin(solution).Leave().Wait(0.1f).Return().Reset().Wait(2);
        board.Begin(solution).Reset().Wait(2);
        Assert.False(board.IsWon);
        // A solution is written for the layout at the start, so it relies on the resets having put
        // the pieces back.
        board.Play(solution);
        Assert.True(board.IsWon);
    }

    [Theory, MemberData(nameof(Names))]
    public void SkippedInMidMoveItIsSolvedOnce(string name)
    {
        using var board = Open(name);
        board.Begin(Boards[name].Solution).Skip();
        Assert.True(board.IsWon);
        // The player leaves before the report is due. Five seconds outlast the longest delay in
        // the table, 1 second, so a lost report and a doubled one would both show in the count.
        board.Leave().Wait(5);
        Assert.Equal(1, board.Reports);
    }

    [Theory]
    [InlineData("rings", "ring-lock-on-0", "ring 0", 0)]                            // a flap lies on its track
    [InlineData("rings", "flap 1/picture/grip", "flap 1/picture", 0)]               // another flap lies where it would go
    [InlineData("rings", "flap 0/picture/grip, ring-lock-on-0, flap 1/picture/grip", "flap 1/picture", 0)]
    [InlineData("rings", "ring-lock-back-2", "ring 2", 0)]                          // never back past the key
    [InlineData("rings", "key/picture/grip", "key", 0)]
    [InlineData("tiles", "tile 3", "tile 3", 4)]                                    // not beside the gap
    [InlineData("lamps", "switch 4, switch 4", "lamp 4", 0)]
    [InlineData("lines", "list/cards/place 1/card 0 > slot 0, list/cards/place 0/card 4 > slot 1", "list/cards/place 0/card 4", -1)]    // they share a line
    [InlineData("lines", "list/cards/place 1/card 0 > slot 0, slot 0", "list/cards/place 1/card 0", -1)]
    [InlineData("lines", "list/cards/place 1/card 0 > line-lock-plate", "list/cards/place 1/card 0", -1)]
    [InlineData("strips", "sign-strips-up-0, sign-strips-up-0, sign-strips-up-0, sign-strips-up-0", "drum 0/signs", 3)]
    [InlineData("strips", "drum 0/signs > sign-strips-up-0", "drum 0/signs", 1)]
    [InlineData("strips", "drum 1/signs > drum 2/signs", "drum 1/signs", 0)]        // sideways
    [InlineData("wires", "terminal 3", "red source", 0)]                            // nothing is picked
    [InlineData("stars", "cursor > star 4 > star 6 > star 4 ...", "line 0 4", 0)]   // no star twice
    [InlineData("stars", "cursor > star 4 > star 6 ...", "line 0 4", 1)]
    [InlineData("stars", "cursor > star 4 > star 6", "line 0 4", 0)]                // let go too early
    [InlineData("house", "cursor > corner 1 > corner 2 ...", "line 1 2", 0)]        // going back takes a line away
    [InlineData("house", "cursor > corner 1 > corner 4 > corner 0 ...", "line 0 1", 1)]     // no way leads from the floor to the roof
    public void AMoveEndsWhereTheRulesSay(string name, string moves, string piece, int expected)
    {
        using var board = Open(name);
        board.Play(moves);
        Assert.Equal(expected, board.PlaceOf(piece));
    }

    /// <summary>
    /// Calls the factory each time, so no test gets pieces that another has moved. The caller
    /// disposes of the stage.
    /// </summary>
    private static BoardStage Open(string name) => new(Boards[name].Design(), Boards[name].Marker);
}
