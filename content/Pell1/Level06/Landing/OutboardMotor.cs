/*
 * Sets up the outboard motor: its pictures on the landing, its close-up, and the order of work on
 * it. In the close-up the hood comes off, the propeller goes on the shaft and the cord is pulled;
 * AtMotor gathers the landing's pictures first, because these steps change them too. The cord step
 * plays Starts in the close-up, then shows the departing boat from BoatLeaves in place of the
 * stand and the moored boat. The OutboardMotor class draws the close-up's parts.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtMotor()
    {
        var stand = landing.Group("motor on its stand");
        stand.Part(LandingRoom.MotorOnItsStand);
        var (turns, below, hat) = (stand.Part(LandingRoom.PropellerOnTheMotor).Hidden(), stand.Group("below the hood"),
            stand.Part(LandingRoom.HoodOnTheMotor));
        var moored = landing.Group("moored");
        boatAtJetty = moored.Part(LandingRoom.BoatAtTheJetty).Says("Pell_L6_BoatWaits").Hidden();
        var leaves = BoatLeaves();

        var motor = ZoomShot(27, landing.Area("motor", 984, 524, 200, 300), OutboardMotor.Ground)
            .Refuses("Pell_L6_ByCord", Crank);
        boatBehindMotor = motor.Part(OutboardMotor.Stern).Hidden();
        // inOrder holds the steps to the order in which they are written below: hood, propeller,
        // cord.
        var start = StepsIn(19, motor, inOrder: true);
        var whole = motor.Framed("above the water").Group("whole motor");
        whole.Part(OutboardMotor.Body);
        var propeller = whole.Part(OutboardMotor.Propeller).Hidden();
        var cord = whole.Part(OutboardMotor.Cord);
        // The cord's pivot is the disc, so that the stretch to 1.5 in Starts draws it out from
        // there.
        TurnsAbout(cord, OutboardMotor.Cord, OutboardMotor.Disc);
        cord.AlsoTouchedAt(SKRectI.Create(425, 225, 130, 130));
        below.FromAfar(863, 506, 563, cord);
        // Two areas cover the same place, each with its own line. Fitting the propeller hides
        // noPropeller; noBoat is kept in a field and the steps below leave it alone.
        noBoat = motor.Area("no boat", 480, 230, 330, 250).Says(Line(28));
        var noPropeller = motor.Area("no propeller", 480, 230, 330, 250).Says(Line(27));
        var hood = motor.Framed("hood").Part(OutboardMotor.Hood);
        var lifted = hood.Object.Box!.Offset + new Vector2(-120, 420);
        start.Click(hood).Sounds(HouseSounds.MetalClang)
            .Plays(0.8f, clip => clip.Move(hood, lifted, ease: Ease.InQuad).Vanish(hood, 0.5f)).Hides(hat);
        start.Drop(Propeller, SKRectI.Create(330, 520, 330, 280)).Says(Line(27)).Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Appear(propeller, 0, 0.3f).Spin(propeller, -360, 0.3f, ease: Ease.OutQuad))
            .Hides(noPropeller).Shows(turns);
        // The 3.4 has to cover all of Starts, whose last shake ends at 2.1 + 13 * 0.1 = 3.4.
        start.Click(cord).Says("Pell_L6_OnePull").Plays(3.4f, clip => Starts(clip, whole, cord)).Hides(motor, stand, moored)
            .Shows(leaves).ThenCloses(0.2f).Started.Calls(script.ShowTaskFourCompleted);
    }

    /// <summary>Over to the stern, one pull that does nothing, one that does.</summary>
    private void Starts(AnimationClip clip, Place motor, Thing cord)
    {
        var place = motor.Object.Box!.Offset;
        var hung = place + new Vector2(330, -30);
        clip.Move(motor, place + new Vector2(170, 90), 0, 0.5f).Move(motor, hung, 0.5f, 0.9f, Ease.InQuad)
            .At(0.9f, Sound(HouseSounds.MetalClang).Play);
        // A pull stretches the cord within 0.15 and lets it back by 0.45, so the first ends at
        // 1.65, before the second begins at 1.8. The purr at 1.95 falls on the second pull's full
        // stretch.
        foreach (var pull in new[] { 1.2f, 1.8f })
            clip.Scale(cord, new Vector2(1.5f, 1), pull, pull + 0.15f)
                .Scale(cord, Vector2.One, pull + 0.2f, pull + 0.45f).At(pull, Sound(HouseSounds.Cloth).Play);
        clip.At(1.95f, Sound(DesertSounds.Purr).Play);
        // The shaking: from 2 on, the target changes every tenth of a second between hung and a
        // point 5 away from it.
        for (var i = 0; i < 14; i++)
            clip.Move(motor, hung + new Vector2(0, i % 2 * 5), 2 + i * 0.1f, 2.1f + i * 0.1f);
    }

    /// <summary>Down the river, past the end of the jetty.</summary>
    private Thing BoatLeaves()
    {
        var boat = landing.Part(LandingRoom.BoatLeaves).Hidden();
        // The boat stays hidden until the cord step shows it. Entry names the clip to begin with,
        // so it must match the name given to Clip.
        var leaves = boat.Object.Add<Animator>();
        leaves.Entry = "leaves";
        leaves.Clip("leaves", 3.4f).Shift(boat, 40, 4, 0.3f, 0.9f, Ease.InQuad)
            .Shift(boat, 860, -10, 0.9f, 3.3f, Ease.InQuad).Fade(boat, 0, 3.3f);
        return boat;
    }
}

/// <summary>Under a hood with a painted eye: a motor, a bare shaft, a cord.</summary>
internal sealed class OutboardMotor() : SmallSet(DesertLight.Dusk, centimetre: 9.4f, above: 9, far: 240)
{
    private const float X = -15, Planks = 38;

    /// <summary>The brass disc from which the cord runs.</summary>
    public static readonly SKPoint Disc = new(490, 290);

    private static readonly OutboardMotor View = new();
    public static Painting Ground { get; } = View.Background("outboard-motor-close-up");
    public static Painting Stern { get; } = View.Part("motor-stern");
    public static Painting Body { get; } = View.Part("motor-body");
    public static Painting Propeller { get; } = View.Part("motor-propeller");
    public static Painting Cord { get; } = View.Part("motor-cord");
    public static Painting Hood { get; } = View.Part("motor-hood");

    protected override void Behind(Painter p)
    {
        p.Blurred(LandingRoom.Ground, -1680, -420, 2.1f);
        p.Fill(Whole, new SKColor(34, 26, 78).Fade(0.42f));
    }

    protected override void Build(Set set)
    {
        set.Boards(Material.Oak.Of(new(166, 138, 146)), 0, Planks, 6, 190, 78, boards: 6);
        set.Put(RiverBoat.Trestle, X, Planks, 0);
        set.Put(Finds.OilCan, -54, Planks, -6, turn: 30);
        set.Shape(c =>
        {
            for (var i = 0; i < 5; i++)
                using (c.At(-47, Planks - 1.4f - i * 2.4f, 24, 0, 90))
                    c.Ring(MachineParts.Straw.Lit(i % 2 * 0.08f - 0.06f), default, 10 - i % 2 * 0.8f, 1.5f);
        });
        set.Apart("motor-stern", new Sculpture(RiverBoat.Body), 113, 55, -56, scale: 1.5f);
        // Body, cord and hood share one origin, so they fit together as modelled. The propeller
        // starts from the same point, shifted by DesertThings.Axle less 1.6 and set 11 forward.
        // Move all four as one.
        set.Moves("motor-body", RiverBoat.Motor, X, Planks - 14, 0);
        set.Moves("motor-propeller", DesertThings.Propeller, X, Planks - 14 - 1.6f + DesertThings.Axle, 11);
        set.Moves("motor-cord", new Sculpture(c =>
        {
            c.Bend(MachineParts.Straw, 1.1f, 1.1f, 0, new(2, -40, 12), new(10, -38, 15), new(18, -33, 16), new(25, -29, 16));
            c.Rod(Makings.Glaze(new(206, 62, 50)), 2.3f, 2.3f, 0, new(23, -25.4f, 16), new(28, -31, 16));
        }), X, Planks - 14, 0);
        set.Moves("motor-hood", RiverBoat.Hood, X, Planks - 14, 0);
    }
}
