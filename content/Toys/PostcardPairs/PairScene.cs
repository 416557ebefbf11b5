/*
 * Lays out a memory game of ten card tables and connects it to the toy's frame. Arrange adds the
 * table component, gives it sounds and faces, then lets LayOut build a scaled group for a table
 * and Card build the cards in it. Derived scenes supply the rows, pictures and sounds. The entries
 * in States reach a level through Open, which drives the running table step by step.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys;

namespace BrindleCove.Content.Toys.PostcardPairs;

/// <summary>Ten tables of cards, of which two always show the same.</summary>
/// <typeparam name="TTable">The rules.</typeparam>
/// <typeparam name="TCard">A card under them.</typeparam>
public abstract class PairScene<TTable, TCard> : ToyScene where TTable : PairTable, new() where TCard : PairCard, new()
{
    private const float Apart = 20, Edge = 18;

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["dealt"] = scene => Open(scene, 3, 0),
        ["open"] = scene => Open(scene, 6, 5),
        ["ribbons"] = scene => Open(scene, 19, 14),
        ["views"] = scene => Open(scene, 39, 13),
        ["coloured"] = scene => Open(scene, 30, 13),
        ["signs"] = scene => Open(scene, 49, 13),
        ["won"] = scene => Open(scene, 2, 8),
    };

    /// <summary>How many cards lie in each row of each table.</summary>
    protected abstract int[][] Rows { get; }

    protected abstract Painting Back { get; }

    /// <summary>The faces of the first levels: of each thing another number.</summary>
    protected abstract IReadOnlyList<Painting> Numbers { get; }

    /// <summary>Lands on a pair that was found.</summary>
    protected abstract Painting Mark { get; }

    /// <summary>Where it lands on the card.</summary>
    protected abstract Vector2 MarkPlace { get; }

    /// <summary>A finger on a card, a card that turns, the mark.</summary>
    protected abstract SoundRecipe[] Clips { get; }

    protected override bool IsWide => true;

    protected TTable Table { get; private set; } = null!;

    protected override void Arrange()
    {
        // The table comes first, because LayOut and Card read it. Its defaut picture must be set
        // before any card is laid, since a card takes its back from there.
        Table = Field.Add<TTable>();
        (Table.Toy, Table.earnedCoinsPuzzleManager, Table.defaut) = (Frame, Bridge, Use(Back));
        Bridge.OnPuzzleContinue.Calls(Table.ChangeState);
        Table.audioSource = Field.Add<AudioSource>();
        // The clips keep the order of Clips, so a derived scene must list finger, turn and mark in
        // that order.
        Table.AudioClips.AddRange(Clips.Select(sound => Use(sound)));
        Table.NumberOnlySprites = CardPack.Of(Numbers);
        Table.ColorOnlySprites = CardPack.Of(CardPaintings.Ribbons);
        Table.NumberColorOnlySprites = CardPack.Of(CardPaintings.ColouredNumbers);
        Table.SymbolOnlySprites = CardPack.Of(CardPaintings.Views);
        Table.SymbolColorOnlySprites = CardPack.Of(CardPaintings.ColouredSigns);
        List<PairCard>[] tables =
        [
            Table.PointsStage1, Table.PointsStage2, Table.PointsStage3, Table.PointsStage4, Table.PointsStage5,
            Table.PointsStage6, Table.PointsStage7, Table.PointsStage8, Table.PointsStage9, Table.PointsStage10,
        ];
        // Zip stops at the shorter side: with fewer than ten entries in Rows, the later tables
        // would stay empty without an error.
        foreach (var (cards, rows) in tables.Zip(Rows))
            LayOut(cards, rows);
        // Needs at least one card in the first table, so it has to follow the layout.
        Field.Add<Draught>().Card = Table.PointsStage1[0];
    }

    /// <summary>Few cards lie there larger than many.</summary>
    private void LayOut(List<PairCard> cards, int[] rows)
    {
        var group = Field.AddChild($"table {Table.stages.Count + 1}");
        group.AddBox();
        // Only the first table starts out shown. The count of stages works as the index here,
        // because it grows at the end of this method.
        group.SelfShown = Table.stages.Count == 0;
        var (across, down) = (CardPaintings.Width + Apart, CardPaintings.Height + Apart);
        // A row is measured as cards times across, which counts one gap too many. Taking off 2 *
        // 18 - 20 = 16 instead of 36 makes up for it and leaves an edge of 18 on both sides at
        // full scale.
        var size = Field.Box!.SizeDelta - new Vector2(2 * Edge - Apart);
        group.LocalScale = new(Math.Min(CardPaintings.Largest, Math.Min(size.X / (rows.Max() * across), size.Y / (rows.Length * down))));
        // Rows are centred one by one: five cards stand at -2 to 2 steps, four at -1.5 to 1.5. The
        // first row gets the greatest y.
        for (var row = 0; row < rows.Length; row++)
            for (var column = 0; column < rows[row]; column++)
                cards.Add(Card(group, cards.Count, (column - (rows[row] - 1) / 2f) * across, ((rows.Length - 1) / 2f - row) * down));
        Table.ChangeObjs.Add(group);
        Table.stages.Add(cards.Count);
    }

    private TCard Card(SceneObject group, int number, float x, float y)
    {
        var place = group.Put<Image>($"card {number}").At(Side.Middle, x, y, CardPaintings.Width, CardPaintings.Height);
        place.Opacity = 0;
        // Two cards in succession share an id: numbers 0 and 1 get 1, numbers 2 and 3 get 2. A
        // table therefore needs an even number of cards.
        var card = place.Object.Add<TCard>();
        (card.manager, card.id, card.defaultSprite) = (Table, number / 2 + 1, Table.defaut);
        card.Shadow = Put("shadow", CardPaintings.Shadow, 0, 0, place.Object);
        card.spriteRendenrer = place.Object.Put<Sheet>("sheet").Filling(-CardPaintings.Margin);
        card.spriteRendenrer.Picture = Table.defaut;
        card.Mark = Put("mark", Mark, MarkPlace.X, MarkPlace.Y, card.spriteRendenrer.Object);
        return card;
    }

    /// <summary>Shows a level with some cards open.</summary>
    protected static void Open(Scene scene, int level, int cards)
    {
        var table = scene.Host.Scenes.Find<PairTable>(scene)!;
        table.LevelId = level - 1;
        // LevelId counts from zero and has to be set before the change of state. The ten steps
        // after it give the table one second to settle.
        table.ChangeState();
        for (var i = 0; i < 10; i++)
            scene.Host.Step(0.1);
        foreach (var card in table.ChangeObjs[table.stage].AllBelow<PairCard>().Take(cards))
        {
            // Two seconds pass after a press, so that one card has finished before the next is
            // touched.
            card.Pressed(default);
            for (var i = 0; i < 20; i++)
                scene.Host.Step(0.1);
        }
    }
}
