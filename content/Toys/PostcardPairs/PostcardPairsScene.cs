/*
 * Dresses the pair game as a postcard stall by the sea. It fills in what the base scene asks for:
 * rows, card back, faces, mark, sounds and tune. Quay paints the surroundings and Cork the ground
 * under the cards. Arrange lets the base build the field first, then hands the finished table to
 * the draught.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Game.Toys;
using Pell_Common.Earn_Coins_P1;
using SkiaSharp;

namespace BrindleCove.Content.Toys.PostcardPairs;

/// <summary>The kiosk on the quay, in the morning: the wind has mixed the postcards.</summary>
public sealed class PostcardPairsScene : PairScene<Manager, Point>
{
    protected override int State => 1;

    protected override string SaveName => "EasyMemoryGame";

    /// <summary>
    /// The tables hold 4, 6, 8, 10, 12, 14, 16, 18, 20 and 24 cards. Keep the sums even, since ids
    /// are given out in twos.
    /// </summary>
    protected override int[][] Rows { get; } = [[2, 2], [3, 3], [4, 4], [5, 5], [4, 4, 4], [5, 4, 5], [5, 6, 5], [6, 6, 6], [7, 6, 7], [8, 8, 8]];

    protected override Painting Place { get; } = Cutout.Of("quay", 1920, 1080, Quay, brightness: 1);

    protected override Painting Ground { get; } = Lining("cork", Cork, isWide: true);

    protected override Painting Back => CardPaintings.Cove;

    protected override IReadOnlyList<Painting> Numbers => CardPaintings.Numbers;

    protected override Painting Mark => CardPaintings.Postmark;

    protected override Vector2 MarkPlace => new(12, 56);

    protected override SoundRecipe[] Clips { get; } = [CardSounds.FingerOnPaper, CardSounds.CardTurns, CardSounds.Postmark];

    protected override Piece Tune { get; } = ToyTune.On(Instrument.Celesta);

    protected override void Arrange()
    {
        // The base creates both the table and the draught, so Require would find nothing before
        // this call.
        base.Arrange();
        Field.Require<Draught>().Table = Table;
    }

    /// <summary>Sky and sea between racks of postcards, below a striped awning.</summary>
    private static void Quay(Painter p)
    {
        p.Blend(new SKRect(0, 0, 1920, 700), new(150, 202, 240), new(255, 234, 198));
        p.Blend(new SKRect(0, 700, 1920, 1080), new(116, 188, 206), new(52, 124, 160));
        // A red and a cream stripe of 120 make one step of 240, so eight steps fill the width of
        // 1920.
        for (var x = 0; x < 1920; x += 240)
        {
            p.Fill(Paths.Rect(x, 0, 120, 150), new SKColor(206, 62, 58), 40);
            p.Fill(Paths.Rect(x + 120, 0, 120, 150), new SKColor(255, 246, 226), 40);
        }
        SKColor[] cards = [new(238, 214, 170), new(226, 226, 214), new(170, 192, 202), new(222, 184, 160), new(200, 208, 178)];
        foreach (var left in new[] { 0, 1720 })
        {
            p.Fill(Paths.Rect(left, 260, 200, 820), new SKColor(164, 118, 82));
            // Two columns of five cards. Steps of three through five colours give 0, 3, 1, 4, 2
            // and then the same again, so neighbours in a row or column differ.
            for (var i = 0; i < 10; i++)
                p.Fill(Paths.Rect(left + 14 + i % 2 * 90, 290 + i / 2 * 156, 82, 116), cards[i * 3 % 5]);
        }
    }

    private static void Cork(Painter p, SKRect r)
    {
        p.Shape(r, new Material(new(188, 138, 88), Grain.Plaster, 0.7f, 0.7f), depth: 0.3f);
        var dice = p.Dice(r);
        for (var i = 0; i < 5200; i++)
        {
            // Flecks are scattered over the whole rectangle, and the three tones take turns by
            // index. Small random shifts of the corners keep the flecks from looking alike.
            var (x, y, size) = (dice.Between(r.Left, r.Right), dice.Between(r.Top, r.Bottom), dice.Between(1.5f, 6.5f));
            var tone = i % 3 == 0 ? new SKColor(112, 70, 40).Fade(0.4f) : i % 3 == 1 ? new SKColor(226, 182, 128).Fade(0.38f) : new SKColor(150, 100, 60).Fade(0.4f);
            using var grain = Paths.Polygon(
                new(x - size, y + dice.Between(-1, 1)), new(x + dice.Between(-1, 1), y - size * 0.7f), new(x + size, y + dice.Between(-2, 2)), new(x + dice.Between(-2, 2), y + size * 0.6f));
            p.Fill(grain, tone);
        }
    }
}
