/*
 * Lays out the harder game of pairs on the shared PairScene, with its own tables, cards, sounds
 * and candle. Arrange lets the base build the table first, then lays the dusk over it, puts the
 * candle beside it and ties the candle to the table's mistakes. CandleLight sits on the dusk
 * itself and is given both pictures that it changes.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys;
using Pell_Common.Earn_Coins_P5;
using SkiaSharp;

namespace BrindleCove.Content.Toys.PostcardPairs;

/// <summary>The back room of the inn, by one candle: Quorl allows no mistake.</summary>
public sealed class BurglarsPairsScene : PairScene<Manager, Point>
{
    /// <summary>
    /// Copies the base's states into a new dictionary, so adding "swap" leaves the base's own
    /// untouched.
    /// </summary>
    public override IReadOnlyDictionary<string, Action<Scene>> States => new Dictionary<string, Action<Scene>>(base.States) { ["swap"] = Swap };

    protected override int State => 5;

    protected override string SaveName => "HardMemoryGame";

    /// <summary>
    /// Cards in each row, table by table: 6 in all, then two more each time, up to 24. Each sum
    /// must be even to make pairs, and 24 cards use up the twelve faces of Loot.
    /// </summary>
    protected override int[][] Rows { get; } = [[3, 3], [4, 4], [5, 5], [4, 4, 4], [5, 4, 5], [5, 6, 5], [6, 6, 6], [7, 6, 7], [7, 8, 7], [8, 8, 8]];

    protected override Painting Place { get; } = BurglarPaintings.BackRoom;

    protected override Painting Ground { get; } = Lining("baize", Baize, isWide: true);

    protected override Painting Back => CardPaintings.Velvet;

    protected override IReadOnlyList<Painting> Numbers => CardPaintings.Loot;

    protected override Painting Mark => CardPaintings.Seal;

    protected override Vector2 MarkPlace => new(46, -68);

    protected override SoundRecipe[] Clips { get; } = [CardSounds.FingerOnCloth, CardSounds.VelvetTurns, CardSounds.Seal];

    protected override Piece Tune { get; } = ToyTune.On(Instrument.Clarinet);

    protected override void Arrange()
    {
        base.Arrange();
        var candle = Put("dusk", BurglarPaintings.Dusk, 0, 0).Filling(-ToyPaintings.Wood).Object.Add<CandleLight>();
        candle.Dusk = candle.Object.Require<Image>();
        Table.Mistaken.Calls(candle.Flicker);
        var stick = Put("candlestick", BurglarPaintings.Candlestick, 0, 0).At(Side.Start, -226, -120, BurglarPaintings.CandleWidth, BurglarPaintings.CandleHeight);
        // The flame is a child of the stick, so its place is counted from there and it follows
        // when the stick is moved.
        candle.Flame = Put("flame", BurglarPaintings.Flame, 0, 178, stick.Object);
        candle.Flame.Object.AddBox().MovePivot(new(0.5f, 0.3f));
    }

    /// <summary>After the third mistake, while two neighbours change places.</summary>
    private static void Swap(Scene scene)
    {
        Open(scene, 4, 0);
        var cards = scene.Host.Scenes.Find<Manager>(scene)!.PointsStage4;
        // Presses cards 0 and 2 in turn, six times, which makes three tries. Thirty steps of 0.1
        // let each touch play out; after the last there are just two, so the state stops while the
        // cards are still moving.
        for (var touch = 0; touch < 6; touch++)
        {
            cards[touch % 2 * 2].Pressed(default);
            for (var i = 0; i < (touch < 5 ? 30 : 2); i++)
                scene.Host.Step(0.1);
        }
    }

    private static void Baize(Painter p, SKRect r) => p.Shape(r, new Material(new(30, 92, 66), Grain.Cloth, 0.8f, 0.9f), depth: 0.3f);
}
