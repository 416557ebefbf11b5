/*
 * Plays the moment of being caught: the camera starts close to a guard's boots, draws back to the
 * whole picture and then hands over to script.Caught. CaughtAtTheFence puts the paintings of
 * CaughtView together and drives them with two timelines, a short one for the camera and a slow
 * one that swaps the guard's pose. CaughtView paints the guard three times apart from the ground,
 * so that he can change while the rest stays.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>Two boots beside the hole. Then all that stands in them, and three feathers at the side of her nose.</summary>
    private SceneObject CaughtAtTheFence()
    {
        var (stage, clip) = CutScene(CaughtView.Ground, 3.6f);
        var view = stage.Group("the camera");
        view.Part(CaughtView.Ground);
        var (aims, lowers, sniffs) = (view.Part(CaughtView.Aims), view.Part(CaughtView.Lowers).Hidden(), view.Part(CaughtView.Sniffs).Hidden());
        view.Object.Add<Group>();
        // The point that holds still while the view shrinks from 2.6 to 1, near the guard's boots:
        // he stands 65 units right of the middle, 960 + 65 * 4.3 is about 1240, and that is 0.65
        // of 1920.
        view.Object.Box!.Pivot = new(0.64f, 0.12f);
        clip.Scale(view, 2.6f, 0, 0).At(0.5f, Sound(HouseSounds.Footstep1).Play).At(0.9f, Sound(HouseSounds.Footstep2).Play).Scale(view, 1, 1.5f, 2.9f, Ease.InOutSine).At(3.5f, script.Caught);

        // While they talk: he lowers it, and in the end he smells something.
        var thinks = aims.Object.Parent!.AddChild("what he thinks of").Add<Animator>();
        // This clip runs apart from the camera's, which lasts 3.6 seconds. He aims until 9, holds
        // it lowered until 19 and sniffs from then on; each hide has its show at the same second,
        // so there is no gap between two poses.
        thinks.Entry = "thinks";
        thinks.Clip("thinks", 24).Hide(aims, 9).Show(lowers, 9).Hide(lowers, 19).Show(sniffs, 19);
        return stage.Object;
    }
}

/// <summary>On this side of the fence one looks up.</summary>
internal sealed class CaughtView() : WideSet(centimetre: 4.3f, above: -4, far: 620)
{
    private const float Floor = 92;

    private static readonly CaughtView View = new();
    public static Painting Ground { get; } = View.Background("a-boot-beside-the-hole");
    public static Painting Aims { get; } = View.Part("guard-with-his-feathers-up");
    public static Painting Lowers { get; } = View.Part("guard-lowers-his-tickler");
    public static Painting Sniffs { get; } = View.Part("guard-smells-soup");

    protected override Finish Finish { get; } = new(new SKColor(44, 20, 92), Contrast: 0.24f, Bloom: 0.62f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(112, 100, 160), new(98, 80, 136));
        s.Lamp(470, 170, 260, new(255, 170, 92), 1.1f, reach: 1100, size: 80);
        s.Lamp(1800, 300, 700, new(168, 160, 255), 0.5f, reach: 1600, size: 200);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 1080), new(20, 15, 58), new(48, 32, 98), new(120, 58, 106), new(196, 98, 82));
            p.Stars(new SKRect(0, 0, 1920, 620), 120, p.Dice(Whole));
            Lit(p, Whole, 0.86f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Stones(GateClay.Brick.Lit(0.1f), 0, Floor, -30, 620, 300, 44);
        set.Shape(c =>
        {
            // The remainder is 0 for -3, 0 and 3 and 1 for the others, which gives two shades,
            // 0.04 and 0.07. Blocks 55 wide and 56 apart leave a joint of 1.
            for (var i = -4; i < 5; i++)
                c.Block(GateClay.Brick.Lit(0.04f + i * i % 3 * 0.03f), new(i * 56, Floor + 26, 112), new(55, 50, 20), 2);
        });
        set.Put(GateClay.Tower(190, 300, 100, 2), 210, Floor, -260);
        set.Put(GateClay.RedLamp, 130, Floor - 344, -264);
        set.Put(GateClay.HoleInTheFence, -128, Floor, -60, 24);
        set.Put(GateClay.HoleInTheFence, -262, Floor, -120, 24);
        set.Put(Puppets.Velmira.In(Pose.Standing with
        {
            Lean = -3, Look = 10, Nod = -6, Face = Expression.Of(Feeling.Surprised) with { Gaze = new(0.8f, 0.6f), Gape = 1.6f },
            RightHand = new(27, -132, 10), RightElbow = new(1, 0.6f, 0), RightGrip = 0,
        }), -57, Floor, 10, 24);
        // Place and turn are the same for all three, so that a swap looks like one man moving.
        set.Apart("guard-with-his-feathers-up", Guards.WithTickler(Feeling.Stern), 65, Floor, 14, -24);
        set.Apart("guard-lowers-his-tickler", Guards.WithTickler(Feeling.Calm, 1), 65, Floor, 14, -24);
        set.Apart("guard-smells-soup", Guards.WithTickler(Guards.Sniffs, 1), 65, Floor, 14, -24);
    }

    protected override void Air(Scenery s) => s.InAir(p => p.Glow(480, 200, 420, new(255, 160, 80), 0.24f));
}
