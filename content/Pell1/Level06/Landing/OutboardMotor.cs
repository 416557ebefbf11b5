using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtMotor()
    {
        var stand = landing.Group("motor on its stand");
        stand.Part(LandingRoom.MotorOnItsStand);
        var (turns, hat) = (stand.Part(LandingRoom.PropellerOnTheMotor).Hidden(), stand.Part(LandingRoom.HoodOnTheMotor));
        var moored = landing.Group("moored");
        boatAtJetty = moored.Part(LandingRoom.BoatAtTheJetty).Says("Pell_L6_BoatWaits").Hidden();
        var leaves = BoatLeaves();

        var motor = ZoomShot(27, landing.Area("motor", 984, 524, 200, 300), OutboardMotor.Ground);
        boatBehindMotor = motor.Part(OutboardMotor.Stern).Hidden();
        var start = StepsIn(19, motor, inOrder: true);
        var whole = motor.Framed("above the water").Group("whole motor");
        whole.Part(OutboardMotor.Body);
        var propeller = whole.Part(OutboardMotor.Propeller).Hidden();
        var cord = whole.Part(OutboardMotor.Cord);
        noBoat = motor.Area("no boat", 520, 170, 390, 170).Says(Line(28));
        var noPropeller = motor.Area("no propeller", 520, 170, 390, 170).Says(Line(27));
        var hood = motor.Framed("hood").Part(OutboardMotor.Hood);
        var lifted = hood.Object.Box!.Offset + new Vector2(-120, 420);
        start.Click(hood).Sounds(HouseSounds.MetalClang)
            .Plays(0.8f, clip => clip.Move(hood, lifted, ease: Ease.InQuad).Vanish(hood, 0.5f)).Hides(hat);
        start.Drop(Propeller, SKRectI.Create(340, 640, 440, 220)).Says(Line(27)).Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Appear(propeller, 0, 0.3f).Spin(propeller, -360, 0.3f, ease: Ease.OutQuad))
            .Hides(noPropeller).Shows(turns);
        start.Click(cord).Plays(3.4f, clip => Starts(clip, whole, cord)).Hides(motor, stand, moored).Shows(leaves)
            .ThenCloses(0.2f).Started.Calls(script.ShowTaskFourCompleted);
    }

    /// <summary>Over to the stern, one pull that does nothing, one that does.</summary>
    private void Starts(AnimationClip clip, Place motor, Thing cord)
    {
        var place = motor.Object.Box!.Offset;
        var hung = place + new Vector2(330, -30);
        cord.Object.Box!.MovePivot(new(0, 0.5f));
        clip.Move(motor, place + new Vector2(170, 90), 0, 0.5f).Move(motor, hung, 0.5f, 0.9f, Ease.InQuad)
            .At(0.9f, Sound(HouseSounds.MetalClang).Play);
        foreach (var pull in new[] { 1.2f, 1.8f })
            clip.Scale(cord, new Vector2(1.5f, 1), pull, pull + 0.15f)
                .Scale(cord, Vector2.One, pull + 0.2f, pull + 0.45f).At(pull, Sound(HouseSounds.Cloth).Play);
        clip.At(1.95f, Sound(DesertSounds.Purr).Play);
        for (var i = 0; i < 14; i++)
            clip.Move(motor, hung + new Vector2(0, i % 2 * 5), 2 + i * 0.1f, 2.1f + i * 0.1f);
    }

    /// <summary>Down the river, past the end of the jetty.</summary>
    private Thing BoatLeaves()
    {
        var boat = landing.Part(LandingRoom.BoatLeaves).Hidden();
        var leaves = boat.Object.Add<Animator>();
        leaves.Entry = "leaves";
        leaves.Clip("leaves", 3.4f).Shift(boat, 40, 4, 0.3f, 0.9f, Ease.InQuad)
            .Shift(boat, 860, -10, 0.9f, 3.3f, Ease.InQuad).Fade(boat, 0, 3.3f);
        return boat;
    }
}

/// <summary>Under a hood with a painted eye: a motor, a bare shaft, a cord.</summary>
internal sealed class OutboardMotor() : CloseUp(DesertLight.Dusk)
{
    private static readonly OutboardMotor View = new();
    public static Painting Ground { get; } = View.Background("outboard-motor-close-up");
    public static Painting Stern { get; } = View.Part("motor-stern");
    public static Painting Body { get; } = View.Part("motor-body");
    public static Painting Propeller { get; } = View.Part("motor-propeller");
    public static Painting Cord { get; } = View.Part("motor-cord");
    public static Painting Hood { get; } = View.Part("motor-hood");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(226, 164, 140), new(112, 120, 142), new(34, 84, 98), new(22, 56, 80));
            for (var i = 0; i < 40; i++)
            {
                var dice = p.Dice(Whole, i);
                var (x, y) = (dice.Between(0, 1260), dice.Between(320, 850));
                p.Line(x - 50, y, x + 50, y, new SKColor(255, 214, 150).Fade(0.22f), 5);
            }
            p.Form(Paths.Rect(-10, 470, 1280, 60), Material.Oak.Lit(0.1f), 8);
        });
        s.Apart("motor-stern", p => RiverBoat.Put(p, RiverBoat.Bare, 1730, 796, 16));
        s.Apart("motor-body", p => p.PutAt(RiverBoat.Motor, 480, 806, 13.2f, Footing.Free));
        s.Apart("motor-propeller", p => p.PutAt(DesertThings.Propeller, 650, 872, 10.3f, Footing.Free));
        s.Apart("motor-cord", p =>
        {
            p.Strand("M530 190C620 210 760 190 830 250", new(226, 186, 130), 13);
            p.Form("M810 220L890 250L860 320L780 290Z", DesertThings.Enamel(new(206, 62, 50)), 12, 10);
        });
        s.Apart("motor-hood", p => p.PutAt(RiverBoat.Hood, 484, 790, 13.4f, Footing.Free));
    }
}
