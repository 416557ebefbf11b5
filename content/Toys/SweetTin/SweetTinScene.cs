/*
 * Sets up a puzzle in which a square tin is turned so that sweets fall and melt in threes. Arrange
 * creates the game component, connects buttons and bridge events to it, and builds the board, a
 * stock of hidden pieces, the glass, the sugar bursts and the three arrows. The levels come last,
 * with their solutions. The drag handler shares the board and the arrows with the game, so both
 * must exist before it gets them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;
using BrindleCove.Content.Pell1.Level01;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell.ExtraPuzzle_2;

namespace BrindleCove.Content.Toys.SweetTin;

/// <summary>On the kitchen shelf: the tin turns as a whole, and three sweets of a kind melt.</summary>
public sealed class SweetTinScene : ToyScene
{
    /// <summary>
    /// OfEachColour and Nuts must cover the largest level: TinLevelMaker asks for at most five
    /// colours of three and five nuts. An arrow's centre lies about 581 from the middle (458
    /// across, 358 up or down); less its radius of 52 that is 529, well clear of the ring's 436.
    /// </summary>
    private const int OfEachColour = 3, Nuts = 5, ArrowSize = 104;

    /// <summary>
    /// The swish is highest where it is loudest, as pitch and volume follow the same hump. The
    /// rattle is three landings, each later and quieter than the one before, with seeds of their
    /// own so that their noise differs.
    /// </summary>
    private static readonly Effect
        Turns = new("tin-turns", 0.44, -21, new(230, 420, 400, 4000), () =>
            Hiss.White(0.45, 84).Sweep(t => 700 + 900 * Curve.Hump(t, 0.2, 0.12), 1.4).Shape(t => Curve.Hump(t, 0.2, 0.12)).Fade(0.02, 0.1)),
        Rattles = new("sweets-rattle", 0.24, -19, new(60, 300, 900, 6000), () => Land(1250, 85).Add(Land(1700, 86), 0.05, 0.7).Add(Land(1420, 87), 0.11, 0.45)),
        Cracks = new("sweets-crack", 0.19, -18, new(60, 340, 1500, 9000), () =>
            Hiss.Burst(5200, 0.09, 88).Add(Hiss.Burst(3600, 0.06, 89), 0.05, 0.7).Add(Resonator.Glass.Strike(2600, softness: 0.5, damping: 0.5), gain: 0.3));

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["level 9"] = scene => GoTo(scene, 9),
        ["level 30"] = scene => GoTo(scene, 30),
        ["turning"] = scene =>
        {
            GoTo(scene, 13);
            // Two short steps after the turn has begun show the tin on its way.
            scene.Host.Scenes.Find<Manager>(scene)!.TurnLeft();
            scene.Host.Step(0.1);
            scene.Host.Step(0.1);
        },
    };

    protected override int State => 2;

    protected override string SaveName => "FruitGame";

    protected override Painting Place => KitchenRoom.Ground;

    protected override Painting Ground { get; } = Lining("oilcloth", Oilcloth);

    protected override Piece Tune { get; } = ToyTune.On(Instrument.Vibraphone);

    protected override void Arrange()
    {
        // The game component comes first because the buttons, the bridge and the drag handler all
        // take methods or references from it.
        var game = Field.Add<Manager>();
        (game.Toy, game.earnedCoinsManager, game.Width) = (Frame, Bridge, TinPaintings.Inside);
        (game.Sound, game.TurnClip, game.RattleClip, game.CrackClip) = (Field.Add<AudioSource>(), Use(Turns), Use(Rattles), Use(Cracks));
        Lamps();
        Counts(Signs.Clockwise);
        Again().Clicked.Calls(game.resetGame);
        Solution().Clicked.Calls(game.showWalk);
        Bridge.OnPuzzleContinue.Calls(game.nextLevel);
        Bridge.OnPuzzleReset.Calls(game.resetGame);
        // The hint reward calls addMove with 3.
        Bridge.GiveHintsWatchAds.Calls(game.addMove, 3);

        // The tin itself takes the touches, and the pieces become its children, so they move with
        // it.
        var tin = Put("tin", TinPaintings.Board, 0, 0);
        tin.TakesHits = true;
        game.board = tin.Object;
        var hand = Field.Add<DragTouch>();
        (hand.manager, hand.board) = (game, game.board);
        // Makes 5 nuts and 3 sweets in each of five colours, 20 pieces in all. They are made once
        // and stay hidden until needed.
        for (var colour = 0; colour < TinPaintings.Pieces.Count; colour++)
            for (var i = 0; i < (colour == 0 ? Nuts : OfEachColour); i++)
                game.allcolors.Add(Piece(colour));
        // Put in after the tin and not as its child, so the shine doesn't turn with the board.
        Put("glass", TinPaintings.Glass, 0, 0);
        // Nine bursts, as many as three melting trios have sweets. They don't play merely because
        // they are shown.
        for (var i = 0; i < OfEachColour * 3; i++)
        {
            var dust = Field.Put<Particles>("sugar").At(Side.Middle, 0, 0, 90, 90);
            (dust.Preset, dust.PlaysWhenShown) = (ParticlePreset.Burst, false);
            game.Dust.Add(dust);
        }
        (hand.Left, hand.Right, hand.Over) = (Arrow(Signs.Again, -1, -1, Key.Left), Arrow(Signs.Clockwise, 1, -1, Key.Right), Arrow(Signs.Over, 1, 1, Key.Up));
        hand.Left.Clicked.Calls(game.TurnLeft);
        hand.Right.Clicked.Calls(game.TurnRight);
        hand.Over.Clicked.Calls(game.TurnOver);

        // Board and solution are added together, so the same index finds both.
        foreach (var level in ToyLevels.Of("SweetTin"))
        {
            game.Levels.Add(level.Board);
            game.walkThrough.Add(level.Solution);
        }

        Colors Piece(int colour)
        {
            var image = Put("piece", TinPaintings.Pieces[colour], 0, 0, game.board);
            // The colour is both the picture's index and the ColorCode, with 0 for the nut.
            // Reordering the paintings changes what the codes mean.
            var piece = image.Object.Add<Colors>();
            (piece.ColorCode, piece.spriteRenderer) = (colour, image);
            image.Object.Hide();
            return piece;
        }
    }

    /// <summary>Outside of the ring, in a corner of the board.</summary>
    private PushButton Arrow(string sign, int x, int y, Key key) =>
        Field.RoundButton(sign).At(Side.Middle, x * 458, y * 358, ArrowSize, ArrowSize).PressedBy(key);

    /// <summary>
    /// The noise lies at 1.6 times the pitch, so a landing at 1250 gets a burst at 2000.
    /// </summary>
    private static Wave Land(double pitch, int seed) => Resonator.Glass.Strike(pitch, softness: 1.4, damping: 0.25).Add(Hiss.Burst(pitch * 1.6, 0.02, seed), gain: 0.5);

    private static void Oilcloth(Painter p, SkiaSharp.SKRect r)
    {
        const float square = 44;
        p.Shape(r, new Material(new(244, 236, 216), Grain.Cloth, 0.6f, 0.5f));
        // Every other square is filled, first in columns and then in rows. The colour is half
        // transparent, so the cloth is darkest where the stripes cross.
        for (var i = 0; i * square < r.Width; i += 2)
            p.Fill(Paths.Rect(r.Left + i * square, r.Top, square, r.Height), new(206, 70, 62, 90));
        for (var i = 0; i * square < r.Height; i += 2)
            p.Fill(Paths.Rect(r.Left, r.Top + i * square, r.Width, square), new(206, 70, 62, 90));
    }
}
