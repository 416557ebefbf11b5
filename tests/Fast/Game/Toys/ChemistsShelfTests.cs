using System.Numerics;
using BrindleCove.Content.Toys.Kit;
using Xunit;

namespace BrindleCove.Tests.Game.Toys;

/// <summary>What becomes of a shelf by some pushes. Boards lie in the lower left corner: B11 is the first cell of their last row.</summary>
public sealed class ChemistsShelfTests
{
    [Theory]
    [InlineData("over an edge it falls", "a../#../#.b", "B9>", ".../#../#ab")]
    [InlineData("equal jars foam away, what stood on them falls", "b...c/a.a##", "B11>", "....c/b..##")]
    [InlineData("no way", "a#b", "B11> D11<", "a#b")]
    [InlineData("a biscuit breaks", "a.b/#T#", "B10>", "..b/#a#")]
    [InlineData("a hot plate burns straw", "o.b/#~#", "B10>", "..b/#~#")]
    [InlineData("a jar boils over", "a.b/#~#", "B10>", "a.b/#~#", 2)]
    [InlineData("powder takes all around it", "a...b/#B###", "B10>", "....b/...##/...##")]
    [InlineData("spilt syrup ends the attempt, though no jar is left", "a...#/#BS##", "B10>", "a...#/#BS##", 2)]
    [InlineData("Inspector has a bite", "a..b/#2##", "B10>", "...b/#1##")]
    [InlineData("Inspector is full", "a..b/#1##", "B10>", "...b/#F##")]
    [InlineData("jam holds it", "a..b/#J##", "B10> C10>", ".a.b/#J##")]
    [InlineData("through the tube", "...O/aI../##..", "B10>", "...O/.I../##.a")]
    [InlineData("no room below the tube", "...O/aI.b/####", "B10>", "...O/aI.b/####")]
    [InlineData("the magnet pulls", "o..M/#.../#W.a", "B9>", "...M/#o.a/#W..")]
    [InlineData("and lets go", "o..M/#.../#W.a", "B9> C10>", "...M/#.../#Woa")]
    [InlineData("a ray ends the attempt", "a.../#>..", "B10> C10>", "a.../#>..", 2)]
    [InlineData("straw stops it", "ao.../#>...", "C10> B10> C10> D10>", "...../#>oa.")]
    [InlineData("bars stop it on one side", "a.)..b/######", "B10> C10> G10< F10< E10<", ".ab.../######")]
    [InlineData("and on the other", "a.(..b/######", "G10< F10< E10< B10> C10>", "..ab../######")]
    [InlineData("rays up and down", "a.../#^.v/####", "B9>", "a.../#^.v/####", 2)]
    public void PushesDoWhatTheKindsSay(string what, string before, string pushes, string after, int plays = 1)
    {
        var top = 11 - before.Split('/').Length;
        using var shelf = new ShelfGame(new(Fill(before, top), "B11>"));
        shelf.Push(pushes);
        shelf.Wait(4);
        Assert.Equal((what, Fill(after, top), plays), (what, shelf.Board, shelf.Plays));
    }

    [Theory]
    [InlineData("a../#../#.b", "B9>")]
    [InlineData("b...c/a.a##", "B11>")]
    [InlineData("a.b/#T#", "B10>")]
    [InlineData("a...b/#B###", "B10>")]
    [InlineData("a..b/#1##", "B10>")]
    [InlineData("ac..b/##2##", "C10> B10> C10>")]
    [InlineData("a..b/#J##", "B10>")]
    [InlineData("...O/aI../##..", "B10>")]
    [InlineData("o..M/#.../#W.a", "B9> C10>")]
    [InlineData("o...M/#..../#W.ab", "B9> F10<")]
    public void PushesAreTakenBack(string before, string pushes)
    {
        var top = 11 - before.Split('/').Length;
        using var shelf = new ShelfGame(new(Fill(before, top), "B11>"));
        List<string> boards = [];
        foreach (var push in pushes.Split(' '))
        {
            boards.Add(shelf.Board);
            shelf.Push(push);
        }
        for (var i = boards.Count - 1; i >= 0; i--)
        {
            shelf.Shelf.Undo();
            shelf.Wait(1);
            Assert.Equal(boards[i], shelf.Board);
        }
        Assert.Equal(1, shelf.Plays);
    }

    [Theory]
    [InlineData("..a../.###./a###.", "D9>", false)]
    [InlineData("..a../.###./a###.", "D9> E9>", true)]      // it lies in a pit, and the other one in another
    public void AWrongPushIsToldAndTakenBack(string board, string pushes, bool isDead)
    {
        var top = 11 - board.Split('/').Length;
        using var shelf = new ShelfGame(new(Fill(board, top), "B11>"));
        shelf.Push(pushes);
        Assert.Equal(isDead, shelf.SaysItIsLost);
        shelf.Shelf.Undo();
        shelf.Wait(3);
        Assert.False(shelf.SaysItIsLost);
    }

    /// <summary>The second push comes while the first jar still falls.</summary>
    [Fact]
    public void AQuickHandIsWaitedFor()
    {
        using var shelf = new ShelfGame(new(Fill("a..../#..../#..b.", 8), "B9>"));
        shelf.Push("B9>", seconds: 0);
        shelf.Push("E11>");
        Assert.Equal(Fill("...../#..../#a..b", 8), shelf.Board);
    }

    /// <summary>Pushes come at any moment: while biscuits break, magnets pull, a ray fires or the level begins anew.</summary>
    [Theory]
    [InlineData(11)]
    [InlineData(23)]
    [InlineData(36)]
    [InlineData(44)]
    [InlineData(48)]
    [InlineData(49)]
    public void WhateverIsPushedComesToRest(int level)
    {
        var dice = new Random(level);
        using var shelf = new ShelfGame(ToyLevels.Of("ChemistsShelf")[level]);
        for (var i = 0; i < 150; i++)
        {
            shelf.Wait(dice.NextDouble());
            if (dice.Next(20) == 0)
                shelf.Shelf.resetGame();
            else if (dice.Next(6) == 0)
                shelf.Shelf.Undo();
            else
                shelf.PushAny(dice);
        }
        shelf.Wait(20);
        if (shelf.Pay > 0)
            shelf.Collect();    // the next level comes
        Assert.True(shelf.Shelf is { canPlay: true, movingObjects: 0 });
        Assert.All(shelf.Boxes, box => Assert.True(box.Object.IsShown && box == shelf.Shelf.getBox(box.i, box.j)
            && Vector2.Distance(box.Object.LocalPosition, shelf.Shelf.screenGrid!.GetCellCenter(box.i, box.j)) < 1, $"{shelf.Board} {box.i} {box.j}"));
    }

    [Theory]
    [InlineData(true, 1, "F9>")]
    [InlineData(false, 2, null)]
    public void BeginningAnewCostsALampAndASolutionAllButOne(bool isShown, int prize, string? next)
    {
        var level = ToyLevels.Of("ChemistsShelf")[0];
        using var shelf = new ShelfGame(level);
        if (isShown)
            shelf.Shelf.showWalk();
        shelf.Push("E11<");
        shelf.Shelf.resetGame();
        Assert.Equal(next, shelf.Shelf.Toy!.Solution!.Next);
        shelf.Push(level.Solution);
        Assert.Equal(prize, shelf.Pay);
    }

    /// <summary>Tiles all around.</summary>
    private static string Fill(string corner, int top)
    {
        var rows = Enumerable.Repeat(new string('#', 12), 12).ToArray();
        foreach (var (i, row) in corner.Split('/').Index())
            rows[top + i] = $"#{row}".PadRight(12, '#');
        return string.Join('/', rows);
    }
}
