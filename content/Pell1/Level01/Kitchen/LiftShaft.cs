/*
 * Makes the ride between floors. LiftTo builds a lift component with a clip for going up and one
 * for going down, and Ride fills such a clip by sliding a tall picture of the shaft across the
 * view. The clips share one picture, which Shaft creates when first asked and LiftShaft paints.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common.Pell_Level_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private const float RideSeconds = 1.7f;

    private LiftOn_1 LiftTo(bool attic)
    {
        var lift = script.Object.AddChild(attic ? "lift to the attic" : "lift to the workshop").Add<LiftOn_1>();
        (lift.LevelManager, lift.isecond, lift.Animator) = (Hub, attic, lift.Object.Add<Animator>());
        Ride(lift.Animator.Clip("0", RideSeconds), up: true);
        Ride(lift.Animator.Clip("1", RideSeconds), up: false);
        return lift;
    }

    /// <summary>The shaft passes by, in front of the room that the player comes to.</summary>
    private void Ride(AnimationClip clip, bool up)
    {
        // The shaft stops at 1.7 - 0.4 = 1.3 s, which leaves 0.4 s to fade it out.
        const float Way = 480, Arrival = RideSeconds - 0.4f;
        var shaft = Shaft;
        // Shown and put at its starting end at once, the shaft then travels 960, from 480 on one
        // side to 480 on the other. The closing Hide takes it out of the way of the room behind.
        clip.Show(shaft).Fade(shaft, 1, until: 0).Move(shaft, new(0, up ? Way : -Way), until: 0)
            .Move(shaft, new(0, up ? -Way : Way), 0, Arrival, Ease.InOutSine).Fade(shaft, 0, Arrival).Hide(shaft, RideSeconds)
            .At(0, Sound(HouseSounds.GearTurns).Play).At(0.8f, Sound(HouseSounds.GearTurns).Play)
            .At(Arrival, Sound(HouseSounds.MetalClang).Play);
    }

    private SceneObject Shaft
    {
        get
        {
            var canvas = Below("lift shaft", LevelLayer.Backgrounds);
            // Finds the picture by the name it is given below, so later calls get the same one
            // instead of stacking up more.
            if (canvas.Child("wall") is { } known)
                return known;
            var wall = canvas.Put<Image>("wall").Sized(4 * LiftShaft.Width, 4 * LiftShaft.Height);
            wall.Picture = Use(LiftShaft.PassingBy);
            // Hidden from the start, or it would cover the room before the first ride.
            wall.Object.Hide();
            return wall.Object;
        }
    }
}

/// <summary>What passes by while the lift goes from floor to floor: bricks, rails, and a lit door in between.</summary>
internal static class LiftShaft
{
    public const int Width = 640, Height = 720;

    private static readonly SKRect Door = new(230, 250, 410, 480);

    /// <summary>To be shown four times as large.</summary>
    public static Painting PassingBy { get; } = Cutout.Of("lift-shaft", Width, Height, Draw, 0.6f);

    private static void Draw(Painter p)
    {
        p.Blocks(new SKRect(0, 0, Width, Height), HouseMaterials.CellarBrick.Lit(-0.35f), 62, 26);
        // Rails and sill run 20 past the picture's edges, so that their ends don't show.
        foreach (var x in new[] { 90f, 530 })
            p.Plate(Paths.Rect(x, -20, 20, Height + 40), Material.Iron.Lit(0.1f), 0, 3);
        p.Plate(new SKRect(-20, Door.Bottom, Width + 20, Door.Bottom + 34), Material.Iron, 0, 3);
        p.LiftGate(Door, HouseMaterials.KitchenWood);
        p.Later(q => q.Glow(Door.MidX, Door.MidY, 240, new(255, 190, 104), 0.75f));
    }
}
