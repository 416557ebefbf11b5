using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Thing eightArms = null!, netted = null!, brassDoor = null!;

    /// <summary>What lies behind the brass door, one view after the other in the same place: each covers the one before.</summary>
    private void AtGrotto()
    {
        var doorway = ZoomShot(33, reef.Area("doorway", 1010, 260, 300, 480).Hidden(), Doorway.Ground);
        Blinks(doorway.Part(Doorway.Eye).Says("Pell_L15_Eye"));
        StepsIn(16, doorway).Automatic().Sounds(HouseSounds.GearTurns).Hides(Zoom(30), brassDoor, farKnobs).Shows(doorway, doorway.Collectable(Knife, Doorway.Knife).Hidden()).Completed.Says(Line(41));
        var grotto = ZoomShot(36, reef.Area("grotto", 1010, 260, 300, 480).Hidden(), GrottoView.Ground).Refuses(Line(64), Knife, Arrow)
            .Refuses(Line(42), Shaft).Refuses("Pell_L15_AnotherRope", Cord).Refuses(Line(48));
        doorway.Shows(grotto);
        var caught = grotto.Part(GrottoView.Caught);
        var (unsure, sunk) = (grotto.Part(GrottoView.Free).Hidden(), grotto.Part(GrottoView.Sunk).Hidden());
        var net = grotto.Part(GrottoView.Net);
        var arrow = grotto.Part(GrottoView.Arrow).Hidden();
        grotto.Greets(Line(46), of: net);

        var free = reef.Part(ReefRoom.Free).Hidden();
        eightArms = reef.Area("eight arms", 1010, 260, 300, 480).Talks().Hidden();
        // The rope parts, the net sinks, and he lets go of one knot after the other.
        StepsIn(18, grotto).Automatic().Plays(5, clip =>
        {
            clip.Shift(arrow, -700, -40, until: 0).Show(arrow, 0.5f).Shift(arrow, 0, 0, 0.5f, 0.7f, Ease.Linear).At(0.7f, Sound(InterfaceSounds.WoodKnock).Play)
                .Shift(net, 0, -26, 0.8f, 1.3f, Ease.InQuad).Shift(net, 10, -150, 1.3f, 2.4f, Ease.InOutSine).Vanish(net, 1.7f, 2.4f).Appear(sunk, 1.8f, 2.5f)
                .At(1.2f, Sound(ReefSounds.Rises).Play).Vanish(caught, 3.4f, 3.9f).Appear(unsure, 3.3f, 3.7f);
            for (var knot = 0; knot < 8; knot++)
                clip.At(2.4f + knot * 0.16f, Sound(ReefSounds.Pop).Play);
        }).Hides(net, grotto, netted).Shows(eightArms, free).ThenCloses(1).Started.Says(Line(65));
        var hands = MiniGame(1, eightArms, Handshakes.Ground, new Handshakes()).Tips("Pell_L15_Hint_Hands", "Pell_L15_Hint_Hands_2");
        hands.Manager.OnMiniGameCompleted.Calls(script.OnMiniGameCompleted);
        script.eightArms = eightArms;
    }

    /// <summary>Somebody is awake in there.</summary>
    private static void Blinks(Thing eye)
    {
        var lids = eye.Object.Add<Animator>();
        lids.Entry = "blinks";
        var clip = lids.Clip("blinks", 4.6f).Looping();
        foreach (var (time, opacity) in new[] { (0f, 1f), (2.1f, 0), (2.25f, 1), (2.5f, 0), (2.65f, 1) })
            clip.Fade(eye.Object, opacity, time, time);
    }
}

/// <summary>A high cave, and in it a net like a lampshade on one rope. Somebody sits below it.</summary>
internal sealed class GrottoView() : ReefGround(1160, 420, centimetre: 4.1f, above: 8, far: 420)
{
    private const float Soil = 78;

    private static readonly GrottoView View = new();
    public static Painting Ground { get; } = View.Background("grotto");
    public static Painting Caught { get; } = View.Part("octopus-caught");
    public static Painting Net { get; } = View.Part("net-on-a-rope");
    public static Painting Sunk { get; } = View.Part("net-on-the-sand");
    public static Painting Free { get; } = View.Part("octopus-unsure");
    public static Painting Arrow { get; } = View.Part("arrow-in-the-rock");

    protected override void Build(Set set)
    {
        set.Reach = 24;
        Sand(set, Soil, 380, 220);
        set.Shape(c =>
        {
            c.Block(ReefClay.Rock.Of(new(40, 84, 124)), new(0, 0, -110), new(460, 300, 8), 1);
            for (var i = 0; i < 52; i++)
            {
                var turn = i / 51f * 2 - 1;
                var (sin, cos) = MathF.SinCos(turn * 2.1f);
                c.Ball(ReefClay.Rock, new(sin * 152, 2 - cos * 128, -40 + i % 3 * 12), new Vector3(34 + i % 4 * 5, 30 + i % 3 * 6, 36), i == 0 ? 0 : 12);
            }
            c.Bend(Material.Iron.Lit(0.2f), 2.4f, 1.6f, 0, new(0, -112, 0), new(0, -100, 0), new(7, -94, 0), new(5, -87, 0), new(-3, -88, 0));
        });
        set.Put(ReefClay.Organ(31, 6, 62, 96, 7), -112, Soil, 10);
        set.Put(ReefClay.Organ(32, 5, 44, 60, 6), 120, Soil, 14);
        set.Put(ReefClay.Fan(ReefClay.Violet.Lit(0.1f), 1), 94, Soil, -20, -10);
        set.Put(ReefClay.Kelp(5, 60, 60, 4, 7), 78, -104, -10, roll: 180);
        set.Put(ReefClay.Kelp(4, 46, 44, 7, 6), -76, -104, -10, roll: 180);
        for (var i = 0; i < 5; i++)
            set.Put(Finds.Shell, 84 - i * 9, Soil, 66, i * 20, scale: 1 - i * 0.14f);
        set.Apart("octopus-caught", Octopus.InNet, 0, Soil, 0, scale: 0.92f);
        set.Apart("net-on-a-rope", new(c => OctopusAtHome.Net(c, isWhole: false)), 0, Soil, 0, scale: 1.02f);
        set.Apart("octopus-unsure", Octopus.Shy, 0, Soil, 0, scale: 1);
        set.Apart("net-on-the-sand", new(OctopusAtHome.SunkNet), 0, Soil, 34);
        set.Apart("arrow-in-the-rock", ReefClay.Arrow, -16, -62, 40, 0, 0, 74, 0.8f);
    }
}
