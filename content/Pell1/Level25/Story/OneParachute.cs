/*
 * Plays the scene of a parachute for two coming down over the valley, and builds the sky and the
 * model it needs. OneParachute puts the model into a group on the stage and moves that group with
 * two animators: one brings it into place once and starts the talk, the other rocks it for as long
 * as the scene lasts. The end of the talk calls for the next picture. ParachuteSky supplies the
 * model as a painting, with its own light and backdrop.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>For one, it says. It was asked. Below them the cove holds its lamps up.</summary>
    private SceneObject OneParachute(params Speaker[] who)
    {
        Talk("Sky", 0, who).Calls(script.NextPicture);
        var (stage, clip) = CutScene(AnsweringValley.ByDay, 5);
        Air(stage, AirSounds.Wind);
        var both = stage.Group("in the air");
        both.Part(ParachuteSky.Parachute);
        // Talk has to come before this line, because Count - 1 is worked out while the clip is
        // being set up and must point at the entry Talk has just added. The first Shift takes no
        // time and sets the group 260 to the left and 620 up; the second brings it home over 5
        // seconds, slowing as it arrives.
        clip.Shift(both, -260, 620, 0, 0).Shift(both, 0, 0, 0, 5, Ease.OutQuad).At(0.2f, Sound(HouseSounds.Cloth).Play).At(4.6f, Dialogues.PlayDialogue, Dialogues.dialogueList.Count - 1);

        // It is meant to swing like this.
        var swings = both.Object.AddChild("swings").Add<Animator>();
        // Entry must carry the same name as the clip below. The swing has an animator of its own
        // because it loops every 4.4 seconds while the descent runs once.
        swings.Entry = "swings";
        // The times keep an even pace: 5 degrees in 1.1 seconds, 10 degrees in 2.2, and 5 again in
        // 1.1. It ends at 0, where it began, so the loop shows no jump.
        swings.Clip("swings", 4.4f).Looping().Turn(both, 5, until: 1.1f, ease: Ease.InOutSine).Turn(both, -5, until: 3.3f, ease: Ease.InOutSine).Turn(both, 0, until: 4.4f, ease: Ease.InOutSine);
        return stage.Object;
    }
}

/// <summary>The sun is up. Nobody has ever come home this way.</summary>
internal sealed class ParachuteSky() : WideSet(centimetre: 3, above: 6, far: 900)
{
    /// <summary>
    /// Static initialisers run from top to bottom, so View must stay above Parachute, which calls
    /// it.
    /// </summary>
    private static readonly ParachuteSky View = new();
    public static Painting Parachute { get; } = View.Part("one-parachute-for-two");

    protected override Finish Finish { get; } = new(new SKColor(60, 40, 110), Contrast: 0.16f, Bloom: 0.5f, Corners: 0.3f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(140, 134, 186), new(98, 86, 146));
        s.Lamp(1500, 60, -2400, new(255, 186, 130), 0.9f, reach: 9000, size: 400);
        s.Lamp(-600, -900, 2400, new(255, 222, 196), 0.42f, reach: 6000, size: 400);
        s.OnBack(Sky);
    }

    public static void Sky(Painter p)
    {
        p.Blend(new SKRect(0, 0, 1920, 420), new(66, 106, 186), new(128, 138, 206), new(226, 160, 170), new(255, 196, 140));
        p.Clouds(new SKRect(0, 30, 1920, 220), 16, new(255, 206, 190, 60), 420, p.Dice(Whole, 5));
        Ridge(p, new(150, 132, 190), new(206, 166, 190), 440, (-40, 220), (200, 150), (420, 210), (700, 320), (1060, 440));
        Lit(p, Whole, 0.9f);
        p.Later(q =>
        {
            q.Glow(1500, 252, 460, new(255, 170, 90), 0.4f);
            using var sun = Paths.Circle(1500, 246, 58);
            q.SoftFill(sun, new SKColor(255, 248, 214), 3);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Apart("one-parachute-for-two", new(c =>
        {
            c.Put(Machines.Parachute);
            // A lining closes the gaps between its panels, and the ropes lead to her harness.
            Material lining = Makings.Cloth(new(122, 84, 116)), strap = Makings.Cloth(new(112, 66, 50));
            c.Turned(lining, "M44 -144.4L48 -144.4L48 -150L46.4 -158L42 -158Z", 0.2f);
            c.Bend(strap, 0.9f, 0.9f, 0, new(-22, -77, 4), new(-20, -65, 4), new(-18, -55, 8.5f), new(-17.4f, -45, 8.6f));
            c.Bend(strap, 0.9f, 0.9f, 0, new(-3, -77, 4), new(-6, -65, 4), new(-8, -55, 8.5f), new(-8.6f, -45, 8.6f));
            // The belt passes through x -17.4 and -8.6 at y -45, just where the two ropes above
            // end. Move one and the others must follow.
            c.Bend(strap, 1.1f, 1.1f, 0, new(-19.4f, -45.6f, 3), new(-17.4f, -45, 7.6f), new(-13, -44.6f, 9.4f), new(-8.6f, -45, 7.6f), new(-6.6f, -45.6f, 3));
            using (c.At(-11, -54, 15, scale: 0.62f))         // round her neck: nobody lets go of it for that
                c.Put(WakingDrops.Gold);
        }), -116, 76, 110, 8, scale: 1.17f);
    }
}
