using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>For one, it says. It was asked. Below them the cove holds its lamps up, in two rows.</summary>
    private SceneObject OneParachute(params Speaker[] who)
    {
        Talk("Sky", 0, who).Calls(script.NextPicture);
        var (stage, clip) = CutScene(ParachuteSky.Ground, 5);
        Air(stage, AirSounds.Wind);
        foreach (var (i, (x, y, size)) in ParachuteSky.Street.Index())
        {
            var light = LightsOfTheCove.All[i];
            var glow = stage.Part(LightsOfTheCove.OnMist, x - 200, y - 120);
            Colour(glow, light.Colour);
            var (left, top) = LightsOfTheCove.Corner(x, y, size);
            var outline = stage.Part(light.Who, left, top);
            clip.Scale(glow, size * 2, 0, 0).Scale(outline, size, 0, 0);
        }
        var both = stage.Group("in the air");
        both.Part(ParachuteSky.Parachute);
        clip.Shift(both, -260, 620, 0, 0).Shift(both, 0, 0, 0, 5, Ease.OutQuad).At(0.2f, Sound(HouseSounds.Cloth).Play).At(4.6f, Dialogues.PlayDialogue, Dialogues.dialogueList.Count - 1);

        // It is meant to swing like this.
        var swings = both.Object.AddChild("swings").Add<Animator>();
        swings.Entry = "swings";
        swings.Clip("swings", 4.4f).Looping().Turn(both, 5, until: 1.1f, ease: Ease.InOutSine).Turn(both, -5, until: 3.3f, ease: Ease.InOutSine).Turn(both, 0, until: 4.4f, ease: Ease.InOutSine);
        return stage.Object;
    }
}

/// <summary>The sun is up. Nobody has ever come home this way.</summary>
internal sealed class ParachuteSky() : WideSet(centimetre: 3, above: 6, far: 900)
{
    private static readonly ParachuteSky View = new();
    public static Painting Ground { get; } = View.Background("morning-sky");
    public static Painting Parachute { get; } = View.Part("one-parachute-for-two");

    /// <summary>Where the lamps of the cove stand now, far ones last: they lead to the lighthouse.</summary>
    public static readonly (int X, int Y, float Size)[] Street =
    [
        (190, 790, 0.66f), (1760, 800, 0.66f), (350, 716, 0.54f), (1630, 726, 0.5f), (470, 660, 0.44f), (1500, 672, 0.44f), (1370, 628, 0.4f), (1000, 590, 0.36f),
        (1270, 588, 0.32f), (1560, 860, 0.6f), (240, 590, 0.36f), (1186, 700, 0.42f),
    ];

    protected override Finish Finish { get; } = new(new SKColor(60, 40, 110), Contrast: 0.16f, Bloom: 0.5f, Corners: 0.3f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(140, 134, 186), new(98, 86, 146));
        s.Lamp(1500, 60, -2400, new(255, 186, 130), 0.9f, reach: 9000, size: 400);
        s.Lamp(-600, -900, 2400, new(255, 222, 196), 0.42f, reach: 6000, size: 400);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 330), new(66, 106, 186), new(128, 138, 206), new(226, 160, 170), new(255, 196, 140));
            p.Clouds(new SKRect(0, 30, 1920, 220), 16, new(255, 206, 190, 60), 420, p.Dice(Whole, 5));
            p.Blend(new SKRect(0, 296, 1920, 1080), new(240, 176, 160), new(176, 146, 190), new(120, 112, 180));
            Ridge(p, new(150, 132, 190), new(206, 166, 190), 350, (-40, 200), (200, 130), (420, 190), (700, 280), (1060, 350));
            Lit(p, Whole, 0.9f);
            p.Later(q =>
            {
                q.Glow(1500, 252, 460, new(255, 170, 90), 0.4f);
                using var sun = Paths.Circle(1500, 246, 58);
                q.SoftFill(sun, new SKColor(255, 248, 214), 3);
            });
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Shape(c => c.Mist(96));
        set.Put(Machines.LighthouseAsleep, 62, 66, -150, scale: 0.86f);
        set.Apart("one-parachute-for-two", new(c =>
        {
            c.Put(Machines.Parachute);
            // A lining closes the gaps between its panels, and the ropes lead to her harness.
            Material lining = Makings.Cloth(new(122, 84, 116)), strap = Makings.Cloth(new(112, 66, 50));
            c.Turned(lining, "M44 -144.4L48 -144.4L48 -150L46.4 -158L42 -158Z", 0.2f);
            c.Bend(strap, 0.9f, 0.9f, 0, new(-22, -77, 4), new(-20, -65, 4), new(-18, -55, 8.5f), new(-17.4f, -45, 8.6f));
            c.Bend(strap, 0.9f, 0.9f, 0, new(-3, -77, 4), new(-6, -65, 4), new(-8, -55, 8.5f), new(-8.6f, -45, 8.6f));
            c.Bend(strap, 1.1f, 1.1f, 0, new(-19.4f, -45.6f, 3), new(-17.4f, -45, 7.6f), new(-13, -44.6f, 9.4f), new(-8.6f, -45, 7.6f), new(-6.6f, -45.6f, 3));
            using (c.At(-11, -54, 15, scale: 0.62f))         // round her neck: nobody lets go of it for that
                c.Put(WakingDrops.Gold);
        }), -70, 76, 110, 8, scale: 1.24f);
    }
}
