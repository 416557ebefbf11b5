/*
 * Builds the marble tower out of bowls, lips, glasses, marbles, cannon and clock, and joins them
 * to the two managers that run the game. Arrange makes the managers, hands them sounds, stages and
 * buttons, and lets Build add the parts in the order in which they cover one another. The
 * managers' lists are filled by number, so a bowl, its two lips and its place must agree with what
 * Tower and TowerStage count. Play drives the finished scene with TowerHand until a chosen moment,
 * and stops time there.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Pell1.Level01;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys.MarbleTower;
using Pell_Common.Pell_Extra_3;
using Cord = Pell_Common.LevelKit.Cord;

namespace BrindleCove.Content.Toys.MarbleTower;

/// <summary>In the workshop of Aldous: marbles fall from bowl to bowl, and the player opens the way to their glasses.</summary>
public sealed class MarbleTowerScene : ToyScene
{
    /// <summary>
    /// The parts are built once, for the largest stage: four rows make 4 * 5 / 2 = 10 bowls with 20
    /// lips, and 5 glasses with 5 marbles. A stage with more rows, links or glides needs higher
    /// numbers here.
    /// </summary>
    private const int MostRows = 4, MostLinks = 2, MostGlides = 2;

    private static readonly Effect
        Wood = new("marble-on-wood", 0.16, -20, new(20, 200, 300, 4000), () => Resonator.Wood.Strike(620, softness: 1, damping: 0.8).Add(Resonator.Wood.Strike(780, softness: 1, damping: 0.9), 0.06, 0.4)),
        Lip = new("brass-lip", 0.3, -20, new(10, 300, 700, 6000), () => Resonator.Brass.Strike(980, 0.3, 0.7).Add(Hiss.Burst(2400, 0.03, 95), gain: 0.3)),
        Ring = new("marble-in-glass", 0.31, -18, new(10, 400, 1200, 8000), () => Resonator.Glass.Strike(1760, 0.4, 0.3).Add(Resonator.Glass.Strike(2210, 0.5, 0.4), 0.07, 0.4));

    /// <summary>See <see cref="TowerStage"/>.</summary>
    private static readonly string[] stages =
    [
        "01 7", "10 6", "021 8", "102 7", "120 6 1r", "102 5 2l", "0312 8", "2031 7", "1203 7 1r", "2130 7 2l 3r",
        "021 6 0l>1l", "3021 7 0l>1l", "0312 7 1l>2l 2r>1r", "1320 6 4l 0l>1l", "120 9 2~0.7",
        "0312 10 1~0.55", "2103 10 3l 3~0.7", "04213 12 2~-0.6", "20431 12 1~0.5 1r 6l>0l", "20413 13 4~0.6 6l 1r>7r 1~0.5",
    ];

    /// <summary>
    /// Each state gives a stage, counted from 1, and the seconds to play in it before time stops.
    /// </summary>
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["level 6"] = scene => Play(scene, 6, 9),
        ["level 13"] = scene => Play(scene, 13, 12),
        ["level 15"] = scene => Play(scene, 15, 4),
        ["level 17"] = scene => Play(scene, 17, 10),
        ["level 20"] = scene => Play(scene, 20, 16),
    };

    protected override int State => 3;

    protected override string SaveName => "GearGame";

    protected override Painting Place => WorkshopRoom.Ground;

    protected override Painting Ground { get; } = Lining("tower-felt", TowerPaintings.Ground);

    protected override Piece Tune { get; } = ToyTune.On(Instrument.Marimba);

    protected override void Arrange()
    {
        var stage = Field.AddChild("stage").Filling();
        stage.Add<ClipArea>();
        // The two managers refer to each other: this one gets the list of stages and the bridge,
        // the other one the parts of the tower.
        var game = Field.Add<PellBallBinManager>();
        var tower = game.stageManager = stage.Add<Manager>();
        (game.Toy, game.earnedCoinsPuzzleManager, tower.mainManager) = (Frame, Bridge, game);
        (tower.Sound, tower.ThrowClip, tower.GateClip, tower.GlassClip) = (stage.Add<AudioSource>(), Use(Wood), Use(Lip), Use(Ring));
        game.stages.AddRange(stages);
        Lamps();
        Again().Clicked.Calls(game.StageReset);
        Bridge.OnPuzzleContinue.Calls(game.ChangeStage);
        Bridge.OnPuzzleReset.Calls(game.StageReset);

        // The tower's parts hang on this point in the middle, while clock and arrows hang on the
        // stage, so that a change to the pyramid's size leaves them alone. There are as many sizes
        // as MostRows, falling from 1.19 to 0.58.
        tower.Pyramid = stage.AddChild("pyramid").At(Side.Middle, 0, 0, 1, 1);
        (tower.Mouth, tower.Sizes) = (350, [1.19f, 0.92f, 0.71f, 0.58f]);
        Build(tower, tower.Pyramid);
        Clock(tower.cannon = stage.AddChild("clock").At(Side.Middle, 205, 362, TowerPaintings.ClockSize, TowerPaintings.ClockSize).Add<Cannon>());
        tower.LeftButton = Arrow(stage, 0, Key.Left);
        tower.LeftButton.Clicked.Calls(tower.openLeftgate);
        tower.RightButton = Arrow(stage, 1, Key.Right);
        tower.RightButton.Clicked.Calls(tower.openRightgate);
    }

    /// <summary>From the back to the front.</summary>
    private void Build(Manager tower, SceneObject on)
    {
        // What is added later covers what came before, so the rails lie behind the bowls.
        for (var i = 0; i < MostGlides; i++)
            tower.Rails.Add(Rail(on));
        // The place in the list is the bowl's number, counted from the top: bowl 0 is row 0, bowls
        // 1 and 2 are row 1. TowerHand relies on this when it looks up lip / 2.
        for (var bowl = 0; bowl < MostRows * (MostRows + 1) / 2; bowl++)
            tower.allWheels.Add(Bowl(tower, on, bowl));
        for (var glass = 0; glass <= MostRows; glass++)
            tower.allBuckets.Add(Glass(on, glass));
        // A second pass, so that lips lie over all bowls. Gates[0] is the left lip and Gates[1]
        // the right one, which gives a lip the number 2 * bowl + side: lip 5 is the right one of
        // bowl 2.
        foreach (var (bowl, wheel) in tower.allWheels.Index())
            for (var side = 0; side < 2; side++)
                wheel.Gates.Add(Gate(on, bowl, side));
        for (var i = 0; i < MostLinks; i++)
            tower.Cords.Add(Cord(on, i));
        // Marbles come after the backs of the glasses and before their fronts, so that they are
        // seen to fall into a glass and not past it.
        for (var i = 0; i <= MostRows; i++)
            tower.allBalls.Add(Marble(on));
        foreach (var (glass, bucket) in tower.allBuckets.Index())
        {
            // The front gets a holder of its own on the pyramid: as a child of the bucket it would
            // be drawn with the back, behind the marbles.
            bucket.Front = Holder(on, "front");
            Put("front", TowerPaintings.Fronts[glass], 0, TowerPaintings.GlassMiddle, bucket.Front);
            bucket.BlastEffect = bucket.Front.Put<Particles>("sparks").At(Side.Middle, 0, 0, 90, 90);
            (bucket.BlastEffect.Preset, bucket.BlastEffect.PlaysWhenShown) = (ParticlePreset.Burst, false);
        }
        // Comes last, so that the tube hides a marble until it drops out.
        Put("cannon", TowerPaintings.Cannon, 0, TowerPaintings.CannonMiddle, on);
    }

    private Rail Rail(SceneObject on)
    {
        var rail = Holder(on, "rail").Add<Rail>();
        // From the widest and darkest line to the narrowest and brightest, one over the other:
        // together they look like a round brass bar.
        foreach (var (width, colour) in new[] { (26f, Colour.Black.WithOpacity(0.45f)), (18f, Colour.Hex("#8A6A2C")), (9f, Colour.Hex("#E9C873")) })
        {
            var line = rail.Object.AddChild("line");
            line.AddBox();
            var stroke = line.Add<Stroke>();
            (stroke.Width, stroke.Colour) = (width, colour);
            rail.Lines.Add(stroke);
        }
        (rail.LeftEnd, rail.RightEnd) = (Put("knob", TowerPaintings.Knob, 0, 0, rail.Object).Object, Put("knob", TowerPaintings.Knob, 0, 0, rail.Object).Object);
        return rail;
    }

    private Wheel Bowl(Manager tower, SceneObject on, int bowl)
    {
        var (row, place) = Tower.RowOf(bowl);
        var hinge = Tower.PlaceOf(row, place) * Manager.Unit;
        // The hinge is painted below the middle of the picture, so the picture is lifted by
        // BowlMiddle to bring that point onto the real hinge.
        var image = Put($"bowl {bowl}", TowerPaintings.Bowl, hinge.X, hinge.Y + TowerPaintings.BowlMiddle, on);
        image.TakesHits = true;
        var wheel = image.Object.Add<Wheel>();
        (wheel.manager, wheel.Rim) = (tower, Put("rim", TowerPaintings.Rim, 0, 0, image.Object));
        wheel.Rim.Opacity = 0;
        return wheel;
    }

    private Gate Gate(SceneObject on, int bowl, int side)
    {
        var (row, place) = Tower.RowOf(bowl);
        var hinge = Tower.PlaceOf(row, place) * Manager.Unit;
        // Needs no lift as the bowl does: the lip is painted with its hinge in the middle, and so
        // turns about it.
        var gate = Put($"lip {bowl} {side}", TowerPaintings.Lips[side], hinge.X, hinge.Y, on).Object.Add<Gate>();
        gate.isLeftGate = side == 0;
        // A child of the lip, 0.36 units out from the hinge on the lip's own side, so that it goes
        // wherever the lip goes.
        gate.Screw = Put("screw", TowerPaintings.Screw, (side == 0 ? -0.36f : 0.36f) * Manager.Unit, -4, gate.Object).Object;
        return gate;
    }

    private Bucket Glass(SceneObject on, int glass)
    {
        var bucket = Holder(on, $"glass {glass}").Add<Bucket>();
        Put("glass", TowerPaintings.Glasses[glass], 0, TowerPaintings.GlassMiddle, bucket.Object);
        // Appears from the bottom up; with a fill of 0 nothing of it shows at first.
        bucket.filledElement = Put("light", TowerPaintings.Lights[glass], 0, TowerPaintings.GlassMiddle, bucket.Object);
        (bucket.filledElement.FillMode, bucket.filledElement.Fill) = (FillMode.FromBottom, 0);
        bucket.Object.Put<Image>("touch").At(Side.Middle, 0, 0.35f * Manager.Unit, 2 * Manager.Unit, 1.4f * Manager.Unit).Opacity = 0;
        return bucket;
    }

    /// <summary>A bead sits on the lip that pulls.</summary>
    private Cord Cord(SceneObject on, int link)
    {
        var cord = on.Cable("cord", Colour.Hex("#E01C1C"), width: 13);
        // The first cord sags by 50 and the second by 100, so that two cords between the same lips
        // would still be told apart.
        cord.Sag = new(0, -50 * (link + 1));
        Put("bead", TowerPaintings.Bead, 0, 0, cord.Object);
        return cord;
    }

    private Ball Marble(SceneObject on)
    {
        var ball = Holder(on, "marble").Add<Ball>();
        // The shine is a neighbour of this picture and not its child, so the glass can turn while
        // the light stays on top.
        ball.Glass = Put("glass", TowerPaintings.Marbles[0], 0, 0, ball.Object);
        Put("shine", TowerPaintings.Shine, 0, 0, ball.Object);
        // In the order of the glasses, so that the number of a marble's glass also picks its
        // colour.
        ball.Colours.AddRange(TowerPaintings.Marbles.Select(Use));
        return ball;
    }

    private void Clock(Cannon clock)
    {
        Put("dial", TowerPaintings.Clock, 0, 0, clock.Object);
        clock.Ring = Put("ring", TowerPaintings.Ring, 0, 0, clock.Object);
        clock.Ring.FillMode = FillMode.Ring;
        clock.Next = Put("next", TowerPaintings.Marbles[0], 0, 0, clock.Object);
        // Here the shine is a child of the marble, so that both vanish together when Next is
        // hidden.
        Put("shine", TowerPaintings.Shine, 0, 0, clock.Next.Object);
        clock.Colours.AddRange(TowerPaintings.Marbles.Select(Use));
        clock.timerText = clock.Object.Write("", TextStyles.Figure.At(40).Centred(), Palette.Brass100).At(Side.Middle, 112, 0, 110, 56);
    }

    private PushButton Arrow(SceneObject on, int side, Key key) =>
        on.RoundButton(Use(TowerPaintings.Arrows[side])).At(Side.Middle, (side == 0 ? -1 : 1) * 430, 236, 136, 136).PressedBy(key);

    private static SceneObject Holder(SceneObject on, string name) => on.AddChild(name).At(Side.Middle, 0, 0, 1, 1);

    /// <summary>A stage after so many seconds, with a simple player.</summary>
    private static void Play(Scene scene, int stage, float seconds)
    {
        var game = scene.Host.Scenes.Find<PellBallBinManager>(scene)!;
        // The game begins with stage 1, so stage 6 takes five changes.
        for (var i = 1; i < stage; i++)
            game.ChangeStage();
        // Steps of 0.05 seconds, so 9 seconds are about 180 rounds. In each the player looks at
        // the tower first, and then time moves on.
        for (var time = 0f; time < seconds; time += 0.05f)
        {
            TowerHand.Play(game.stageManager!);
            scene.Host.Step(0.05);
        }
        scene.Host.Clock.Scale = 0;
    }
}
