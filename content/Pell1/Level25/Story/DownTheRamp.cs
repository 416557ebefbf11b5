/*
 * Plays the ride down the mountain ramp and builds the set it is played on. DownToTheShutters
 * joins the truck, the four cart pictures and the headlights in one group, moves that group in x
 * and y along the slope, and then calls ArriveAtShutters. RampDown makes these as separate
 * paintings over one background. The angle of its clay floor and the fall used for the movement
 * have to agree, or the wheels leave the road.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>The truck rolls down to the shutters. Behind it, on a cart of his own, comes somebody who doesn't want to stop.</summary>
    private SceneObject DownToTheShutters()
    {
        const float comes = 0.3f, slow = 2.2f, waves = 4.8f, gone = 6.8f, seconds = gone + 0.2f;
        var (stage, clip) = CutScene(RampDown.Ground, seconds);
        var convoy = stage.Framed("on the ramp").Group("all who go down");
        Runs(convoy.Part(RampDown.Truck));
        Pedals(convoy, [.. RampDown.Pedals.Select(look => convoy.Part(look))]);
        convoy.Part(RampDown.Headlights);
        // Shift counts y upwards, so the convoy is higher on the right: x = 1900 gives 133, x =
        // -2000 gives -140. Moving the group keeps the cart and the lights from drifting away from
        // the truck.
        void To(float x, float from, float until, Ease ease) => clip.Shift(convoy, x, x * RampDown.Fall, from, until, ease);
        // A move without duration sets the start, out of sight on the right. Each later move
        // begins where the one before it ends, and from slow to waves the convoy only creeps, 140
        // in 2.6 seconds.
        To(1900, 0, 0, Ease.Linear);
        To(70, comes, slow, Ease.OutQuad);
        To(-70, slow, waves, Ease.Linear);
        To(-2000, waves, gone, Ease.InQuad);
        // Black is full at 6.8, and at 7 it goes in one step, at the moment when ArriveAtShutters
        // is called.
        clip.At(0.1f, Sound(LastMusic.Engine).Play).At(2.4f, Sound(LastMusic.Horn).Play).At(4.9f, Sound(HouseSounds.GearTurns).Play)
            .Fade(Black, 1, gone - 0.6f, gone).Fade(Black, 0, seconds, seconds).At(seconds, script.ArriveAtShutters);
        return stage.Object;
    }
}

/// <summary>Down through the mountain, from lamp to lamp.</summary>
internal sealed class RampDown() : WideSet(centimetre: 2, above: 5, far: 900)
{
    /// <summary>How far it goes down on the way to the left.</summary>
    public const float Fall = 0.07f;

    /// <summary>
    /// Slope and Fall are the same incline: the tangent of 4 degrees is 0.07. Change one with the
    /// other. CartAt and CartHigh are measured in the truck's own frame.
    /// </summary>
    private const float Floor = 196, Slope = -4, X = -126, Size = 0.94f, CartAt = 452, CartHigh = 26;

    private static readonly RampDown View = new();
    public static Painting Ground { get; } = View.Background("ramp-to-the-shutters");
    public static Painting Truck { get; } = View.Part("truck-on-the-ramp");
    public static Painting[] Pedals { get; } = [.. Enumerable.Range(0, 4).Select(i => View.Part($"gorilla-on-his-cart-{i}"))];
    public static Painting Headlights { get; } = View.Part("headlights-on-the-ramp", SKRectI.Create(0, 380, 900, 700));

    protected override Finish Finish { get; } = new(new SKColor(22, 26, 76), Contrast: 0.22f, Bloom: 0.6f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(112, 118, 166), new(86, 84, 130));
        s.Lamp(700, 60, 460, new(255, 206, 150), 1.1f, reach: 1500, size: 120);
        s.Lamp(1600, 200, 500, new(255, 190, 140), 0.7f, reach: 1200, size: 120);
        s.Lamp(560, 620, 240, new(255, 206, 150), 1.6f, reach: 190, size: 20);          // on Father's face
        s.OnBack(p => p.Fill(Whole, new(26, 30, 70)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Shape(c =>
        {
            for (var i = 0; i < 9; i++)
                for (var row = 0; row < 5; row++)
                    c.Block(BayClay.Wall.Lit((i * 3 + row * 5) % 6 * 0.026f - 0.14f), new(i * 150 - 600 + row % 2 * 60, 260 - row * 120, -210), new(148, 118, 16), 2);
            for (var i = 0; i < 6; i++)
            {
                var x = i * 232 - 580;
                c.Bend(BayClay.Rib, 13, 13, 0, new(x, 280, -190), new(x, -120, -190), new(x, -220, -150), new(x, -280, -20));
                c.Ball(BayClay.Dawn, new(x + 116, -150, -192), new Vector3(26, 9, 9));
            }
            c.Raise(Makings.Glaze(new(236, 196, 104)), "STILL NO QUESTIONS", new(0, -196, -198), 19, 2);
        });
        set.Shape(c =>
        {
            // Tilts all that follows, so the flags are laid as if level, with their tops at 0.
            using var slope = c.At(0, Floor, 0, 0, 0, Slope);
            for (var row = 0; row < 6; row++)
                for (var i = 0; i < 10; i++)
                    c.Block(BayClay.Flag.Lit((row * 5 + i * 3) % 7 * 0.024f - 0.08f) with { IsMatt = true }, new(i * 118 - 530 + row % 2 * 52, 20, row * 62 - 170), new(117, 40, 61), 1.6f);
            for (var i = 0; i < 9; i++)
                c.Block(new(new(212, 178, 92), Grain.Stone, 1, 0.6f), new(i * 124 - 500, -0.4f, 118), new(70, 1.6f, 8), 0.4f);
        });
        // At x = -126 the floor is at 196 + 8.82 = 204.82. The carts below use the same place,
        // tilt and size, which keeps them in line with the bar that Riders builds behind the
        // truck.
        set.Apart("truck-on-the-ramp", LastTruck.With(isAwake: true, Riders, isShut: true), X, Floor - X * Fall, -10, 0, 0, Slope, Size);
        for (var i = 0; i < 4; i++)
        {
            // A copy for the lambda: the loop shares one i, and a sculpture that is shaped after
            // the loop would find 4 in it.
            var step = i;
            set.Apart($"gorilla-on-his-cart-{i}", new(c =>
            {
                using var cart = c.At(CartAt, -CartHigh, 0, 180);
                BayRoom.Rides(c, step);
            }), X, Floor - X * Fall, -10, 0, 0, Slope, Size);
        }
    }

    private static void Riders(Clay c)
    {
        LastTruck.Passengers(c);
        LastTruck.FatherDrives(c);
        using (c.At(70, -LastTruck.Deck, 56, -12, scale: 0.92f))
            c.Put(Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-22, -92, 14), RightHand = new(33, -150, 18), RightElbow = new(1, 0.9f, 0), RightGrip = 0, Look = -20, Face = Feeling.Glad }));
        using (c.At(236, -LastTruck.Deck, 30, 30, scale: 0.92f))
            c.Put(Puppets.DorricWith(rat: false).In(Pose.Standing with { LeftHand = new(-24, -100, 14), RightHand = new(20, -104, 20), Look = 24, Face = Feeling.Glad }));
        c.Rod(BayClay.Steel, 2.4f, 2.4f, 0, new(300, -60, 0), new(CartAt - 104, -CartHigh + 6, 0));
        c.Bend(BayFinds.Cherry, 1.8f, 1.8f, 0, new(300, -78, 30), new(330, -30, 36), new(356, -40, 30), new(CartAt - 60, -CartHigh - 50, 12));
        // The top is at 4 - 26 - 4 = -26, which is -CartHigh, the height at which Build places
        // what BayRoom.Rides shapes.
        c.Block(BayClay.Bench, new(CartAt, 4 - CartHigh, 0), new(216, 8, 92), 2);
        foreach (var x in AnimalParts.Sides)
            foreach (var z in AnimalParts.Sides)
                using (c.At(CartAt + x * 80, -11, z * 40, 0, 90))
                {
                    // The wheel's radius is 11 and its middle is at -11, so it just touches the
                    // ground at 0.
                    c.Turned(BayFinds.Coal, "M0 -4L11 -4L11 4L0 4Z", 1.4f);
                    c.Turned(Material.Brass, "M0 -5L4 -5L4 5L0 5Z", 0.6f);
                }
    }

    protected override void Air(Scenery s) => s.Apart("headlights-on-the-ramp", p => p.Later(q =>
    {
        q.Glow(262, 742, 330, new(255, 216, 130), 0.75f);
        q.Glow(110, 900, 260, new(255, 204, 120), 0.3f);
    }));
}
