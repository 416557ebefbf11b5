/*
 * Sets up the quilt toy around a MainController. Arrange adds the controller, gives it sounds,
 * labels, levels, board, lamp and gift dialog, and ties buttons and events to its methods; from
 * then on the controller is called by them. Limit, Figure, Light and SewingBox each build one part
 * and return what the controller has to hold. States bring the scene into a named view: some only
 * go to a level, the others fetch the controller through QuiltAt and call it or its parts.
 */
using BrindleCove.Content.Fixtures.KeepersHut;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys.LighthouseQuilt;
using Piece = BrindleCove.Content.Kit.Sound.Scores.Piece;

namespace BrindleCove.Content.Toys.LighthouseQuilt;

/// <summary>On the first landing of the lighthouse: patches of old cloth are sewn together again. Behind them the lamp turns.</summary>
public sealed class QuiltScene : ToyScene
{
    /// <summary>
    /// Filled before the constructor runs, when no instance members can be used yet; so its helpers
    /// are static and get the scene handed in.
    /// </summary>
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["level 30"] = scene => GoTo(scene, 30),
        ["level 109"] = scene => GoTo(scene, 109),
        ["level 235"] = scene => GoTo(scene, 235),
        ["sewn"] = scene => QuiltAt(scene, 100).tileRegion!.LayAll(but: 2),
        ["hint"] = scene => QuiltAt(scene, 50).ShowHint(),
        ["gift"] = scene => Gift(scene, isOpen: false),
        ["gift open"] = scene => Gift(scene, isOpen: true),
    };

    protected override int State => 10;

    protected override string SaveName => "Hexa_Puzzle";

    protected override Painting Place => HutPaintings.Hut;

    protected override Painting Ground { get; } = Lining("blanket", QuiltPaintings.Blanket, isWide: true);

    /// <summary>
    /// At the usual tempo of 96, 16 bars of three beats last 48 * 60 / 96 = 30 seconds before the
    /// tune starts again.
    /// </summary>
    protected override Piece Tune { get; } = ToyTune.On(Instrument.Clarinet);

    protected override bool IsWide => true;

    protected override void Arrange()
    {
        Lamps("Mini_10_Lamps");
        Counts(Signs.Watch).IsOn = false;       // it shows a time, not a number
        var game = Field.Add<MainController>();
        (game.Toy, game.earnedCoinsPuzzleManager, game.Sound) = (Frame, Bridge, Field.Add<AudioSource>());
        (game.Select, game.OnBoard, game.OnBottom) = (Use(QuiltSounds.Taken), Use(QuiltSounds.SewnOn), Use(QuiltSounds.Falls));
        (game.Shaken, game.Complete) = (Use(QuiltSounds.Shaken), Use(QuiltSounds.Finished));
        Bridge.OnPuzzleContinue.Calls(game.OnNextClick);
        // One event does two things: it adds a coin and then asks for a hint, through the same
        // method as the hint button.
        Bridge.GiveHintsWatchAds.Calls(game.addCoin, 1);
        Bridge.GiveHintsWatchAds.Calls(game.ShowHint);
        game.LimitText = Limit();
        game.moveText = Figure(2, "Mini_10_Moves", out var moves);
        moves.Symbol(Signs.Needle, Palette.Brass100, Palette.Brass300).At(Side.Start, 20, 0, 40, 40);
        Again().Clicked.Calls(game.Replay);
        Pause().Replay.Calls(game.Replay);
        Hint().Clicked.Calls(game.ShowHint);
        // Both lists grow together, so one index finds the board and the pieces of the same level.
        // QuiltMaker writes them as text: cells parted by '|', those with a button ending in ",1",
        // and pieces with '-' between their cells, then their place in the box and "-r" for a
        // spare one.
        foreach (var level in ToyLevels.Of("LighthouseQuilt"))
        {
            game.positions.Add(level.Board);
            game.pieces.Add(level.Solution);
        }

        // The board is a mere point without a size, and BoxPlace is counted from it: 436 + 232 =
        // 668 units to the right.
        var board = game.tileRegion = Field.Put<TileRegion>("board").At(Side.Middle, QuiltPaintings.BoardX, 0, 0, 0);
        (board.mainController, board.BoxPlace) = (game, new(QuiltPaintings.BoxX - QuiltPaintings.BoardX, 0));
        (board.Stitch, board.Button) = (Use(QuiltPaintings.Stitch), Use(QuiltPaintings.Button));
        board.tileSprites.AddRange(QuiltPaintings.Cloths.Select(Use));
        game.Lamp = Light();
        game.NextButton = Field.Button("Speech_Next", Signs.Next, Plate.Main).At(Side.Middle, QuiltPaintings.BoxX, 0, 300, 100);
        game.NextButton.Object.Localized().Hide();
        game.Gift = SewingBox();
    }

    /// <summary>Below the clock: a lamp, and the time until which it burns.</summary>
    private Label Limit()
    {
        var text = Figure(1, "Mini_10_Limit", out var plate);
        Put("lamp", ToyPaintings.DarkLamp, 0, 0, plate).At(Side.Start, 8, 0, ToyPaintings.LampSize, ToyPaintings.LampSize);
        // Same place and size as the dark lamp, so it has to come second to lie over it.
        Put("light", ToyPaintings.Light, 0, 0, plate).At(Side.Start, 8, 0, ToyPaintings.LampSize, ToyPaintings.LampSize);
        return text;
    }

    private Label Figure(int below, string tip, out SceneObject plate)
    {
        // The plate becomes a neighbour of the clock, not its child. Frame.Counter and both
        // parents must exist by now, or this fails.
        var clock = Frame.Counter!.Object.Parent!;
        // Rows are 80 units apart and plates 64 high, which leaves 16 between them: row 1 lies 160
        // below the edge, row 2 lies 240.
        plate = clock.Parent!.Surface(Skins.NightPlate).At(Side.TopEnd, ToyFrameTemplate.Edge, ToyFrameTemplate.Edge + 80 * (below + 1), 160, 64).Object;
        plate.Tells(tip).Require<Tip>().IsBeside = true;
        return plate.Write("", TextStyles.Figure.At(30).AtEnd()).At(Side.End, 22, 0, 74, 40);
    }

    private Image Light()
    {
        // Fills the field and clips the beam, which would otherwise shine beyond it when it turns.
        var night = Field.AddChild("night").Filling();
        night.Add<ClipArea>();
        var beam = Put("beam", QuiltPaintings.Beam, 0, 0, night).At(Side.Top, 0, -70, QuiltPaintings.BeamWidth, QuiltPaintings.BeamHeight);
        // The pivot goes to where the painted cones begin, so that the light swings around its
        // lamp and not around its own middle.
        beam.Object.AddBox().MovePivot(new(0.5f, 1));
        // Unseen until the controller, which gets it as Lamp, makes it brighter.
        beam.Opacity = 0;
        return beam;
    }

    private GiftDialog SewingBox()
    {
        // Over the way home, too: going back opens and closes the box first.
        var cover = Field.Parent!.Put<PushButton>("gift").Filling();
        cover.IsMain = true;
        cover.Object.Add<Image>().Colour = Colour.Black.WithOpacity(0.45f);
        var gift = cover.Object.Add<GiftDialog>();
        cover.GoingBack().Clicked.Calls(gift.OnOkDialog);
        // Lies at the same spot as the open box, so that only the lid seems to change.
        gift.before = Put("shut", QuiltPaintings.Gift(isOpen: false), 0, 20, cover.Object).Object;
        // One parent for open box, lantern and words, so that they appear together.
        gift.after = cover.Object.AddChild("after").Filling();
        Put("open", QuiltPaintings.Gift(isOpen: true), 0, 20, gift.after);
        gift.after.Symbol(Signs.Lantern, Palette.Brass100, Palette.Brass300).At(Side.Middle, 0, 290, 130, 130);
        var words = gift.after.Surface(Skins.PaperPanel).At(Side.Middle, 0, -300, 640, 120).Object;
        gift.multipleHintText = words.Write("", TextStyles.Body.At(32).Centred().Shrinking(0.6f), Palette.Ink).Filling(24);
        cover.Object.Localized().Hide();
        return gift;
    }

    private static MainController QuiltAt(Scene scene, int level)
    {
        // The level comes first, since the controller is looked up in the scene afterwards.
        GoTo(scene, level);
        return scene.Host.Scenes.Find<MainController>(scene)!;
    }

    private static void Gift(Scene scene, bool isOpen)
    {
        // Any level would do; it is only needed to reach the dialog, which is then shown without
        // being earned.
        var gift = QuiltAt(scene, 1).Gift!;
        gift.Object.Show();
        // The same call that a press on the cover makes; one is enough to open the box.
        if (isOpen)
            gift.OnOkDialog();
        gift.IsOn = false;      // or it were gone before anybody saw it
    }
}
