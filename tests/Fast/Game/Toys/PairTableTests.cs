/*
 * Opens either table of cards in a bare host and touches the cards directly, without a mouse.
 * Sorted by id, the two cards of a pair stand next to each other, which is how the tests know what
 * matches. Table and Cards are looked up at each use, because levels change the stage and Open
 * replaces the whole game. The disk is shared by the games of one test, so a new game goes on from
 * what the last one saved.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Toys;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>The two tables of cards, played by somebody who knows where everything lies.</summary>
public sealed class PairTableTests : IDisposable
{
    private const int Easy = 1, Hard = 5;

    private readonly MemoryDisk disk = new();
    private GameHost game = null!;

    private PairTable Table => game.Scenes.Find<PairTable>()!;

    /// <summary>
    /// The cards of the present stage, in the order of the scene and not by id.
    /// </summary>
    private List<PairCard> Cards => [.. Table.ChangeObjs[Table.stage].AllBelow<PairCard>()];

    public void Dispose() => game?.Dispose();

    [Theory]
    [InlineData(0, RandomCatagory.SymbolColorOnly)]
    [InlineData(1, RandomCatagory.NumberOnly)]
    [InlineData(10, RandomCatagory.NumberOnly)]
    [InlineData(11, RandomCatagory.ColorOnly)]
    [InlineData(50, RandomCatagory.SymbolColorOnly)]
    [InlineData(51, RandomCatagory.NumberOnly)]
    [InlineData(90, RandomCatagory.SymbolOnly)]
    [InlineData(95, RandomCatagory.SymbolColorOnly)]
    [InlineData(101, RandomCatagory.SymbolColorOnly)]
    public void FacesFollowTheLevel(int level, RandomCatagory faces) => Assert.Equal(faces, PairFaces.Of(level));

    [Theory]
    [InlineData(Easy)]
    [InlineData(Hard)]
    public void EveryTableIsWonAndLeadsToTheNextAlsoAfterAKill(int toy)
    {
        Open(toy);
        for (var level = 1; level <= 11; level++)
        {
            // There are ten stages, so level 11 comes back to stage 0.
            Assert.Equal((level, (level - 1) % 10), (Table.LevelId, Table.stage));
            Assert.Equal(Cards.Count / 2, Cards.Select(card => card.answerSprite).Distinct().Count());
            LetClose();
            foreach (var card in Cards.OrderBy(card => card.id))
                Touch(card);
            // At levels 3, 6 and 9 the game is killed after the last card and before the stars are
            // taken; the new one must still offer them from the disk.
            if (level % 3 == 0)
                Open(toy);
            Wait(2);
            game.Scenes.Find<EarnCoinManager>()!.CollectValue();
            Wait(1);
        }
    }

    [Theory]
    [InlineData(Easy, 2)]
    [InlineData(Hard, 0)]
    public void AWrongPairClosesItselfOrTheWholeTable(int toy, int open)
    {
        Open(toy);
        Table.LevelId = 2;
        Table.ChangeState();
        LetClose();
        var cards = Cards.OrderBy(card => card.id).ToList();
        // Cards 0 and 1 are a pair, 2 and 4 are not. The easy table keeps the pair open, the hard
        // one closes that too.
        foreach (var card in cards.Take(3).Append(cards[4]))
            Touch(card);
        Wait(1);
        Assert.Equal(open, cards.Count(card => card.isOpened));
    }

    [Fact]
    public void TheSecondCardMayBeTouchedEarlyAThirdMayNot()
    {
        Open(Easy);
        var cards = Cards.OrderBy(card => card.id).ToList();
        foreach (var card in cards.Take(2))
        {
            card.Pressed(default);
            // Shorter than Touch would wait, so the second card is pressed while the first may
            // still be turning.
            Wait(0.1f);
        }
        Wait(0.5f);
        cards[2].Pressed(default);
        Wait(1);
        // The third card was pressed while the pair was still being dealt with, and that press is
        // lost, not kept for later.
        Assert.Equal([true, true, false, false], cards.Select(card => card.isOpened));
    }

    /// <summary>The first look counts for nothing, and whoever has seen enough begins at once.</summary>
    [Fact]
    public void AHardTableShowsItsFacesFirst()
    {
        Open(Hard);
        Assert.All(Cards, card => Assert.Same(card.answerSprite, card.spriteRendenrer!.Picture));
        Touch(Cards[0]);
        Wait(1);
        // The touch ends the look: the other cards hide their faces, and the touched one counts as
        // opened.
        Assert.All(Cards, card => Assert.Equal((card == Cards[0], card == Cards[0]), (card.isOpened, card.spriteRendenrer!.Picture == card.answerSprite)));
    }

    /// <summary>The first levels forgive everything, later ones two mistakes. Then two cards change places, past each other.</summary>
    [Theory]
    [InlineData(3, 4, 0)]
    [InlineData(4, 2, 0)]
    [InlineData(4, 3, 2)]
    public void AfterSomeMistakesTwoCardsChangePlaces(int level, int mistakes, int moved)
    {
        Open(Hard);
        // The number is set one below the level of the row, and ChangeState then lays the table.
        Table.LevelId = level - 1;
        Table.ChangeState();
        LetClose();
        var places = Cards.ToDictionary(card => card, card => card.Object.LocalPosition);
        var nearest = float.MaxValue;
        for (var i = 0; i < mistakes; i++)
        {
            // These two must not be a pair, as each round has to be one mistake.
            Touch(Cards[0]);
            Touch(Cards[2]);
            while (Table.isReseting)
            {
                // Less than one step of a thirtieth, so it makes exactly one and the distance is
                // measured on every step of the move.
                Wait(0.03f);
                nearest = Math.Min(nearest, Cards.Min(card => Cards.Where(other => other != card).Min(other => (other.Object.LocalPosition - card.Object.LocalPosition).Length())));
            }
        }
        Assert.Equal(moved, Cards.Count(card => card.Object.LocalPosition != places[card]));
        // Sorted, the places are the same as before: cards have swapped them, and none lies
        // somewhere new. Vectors have no order of their own, so X decides and then Y.
        Assert.Equal(places.Values.Order(Comparer<System.Numerics.Vector2>.Create((a, b) => (a.X, a.Y).CompareTo((b.X, b.Y)))),
            Cards.Select(card => card.Object.LocalPosition).Order(Comparer<System.Numerics.Vector2>.Create((a, b) => (a.X, a.Y).CompareTo((b.X, b.Y)))));
        // Cards that went straight through each other would come nearer than this.
        Assert.True(nearest > 100, $"{nearest}");
    }

    /// <summary>
    /// While the table is resetting it takes no ordinary pair of touches, so the tests let it
    /// finish first.
    /// </summary>
    private void LetClose()
    {
        while (Table.isReseting)
            Wait(0.5f);
    }

    private void Open(int toy)
    {
        // The old game goes before the new one opens on the same disk; on the first call there is
        // none.
        game?.Dispose();
        var scene = $"EarnedCoins/P{toy}";
        game = new(PlannedScenes.Open(scene) with { IsTest = true, Disk = disk });
        game.Scenes.Load(scene);
        Wait(1);
    }

    private void Touch(PairCard card)
    {
        card.Pressed(default);
        Wait(0.6f);
    }

    private void Wait(float seconds)
    {
        // Goes in steps of a thirtieth of a second and rounds up to whole ones.
        for (var i = 0; i < seconds * 30; i++)
            game.Step(1 / 30.0);
    }
}
