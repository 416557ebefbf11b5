/*
 * Paints one wide still picture: the end of a tunnel seen from inside, a muddy shore, water and a
 * dawn sky. Ground asks View for the finished background, and Light, Build and Air each supply a
 * layer: the back with its lamps, the solid shapes, and the glow in front. Mud is the height of
 * the ground for the shapes, with y growing downwards, while Horizon, Sun and Lantern are pixels
 * of the picture.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>Out of the dark into the first light. Two wheel tracks go on, straight into the water, and far away somebody is up.</summary>
internal sealed class MouthOfTheTunnel() : WideSet(centimetre: 2.6f, above: 3, far: 1000)
{
    private const float Mud = 86, Horizon = 404;

    private static readonly SKPoint Sun = new(1090, 372), Lantern = new(770, 600);

    /// <summary>A lantern that was of use until now.</summary>
    private static readonly Sculpture Arrives = Puppets.Velmira.In(Pose.Standing with
    {
        RightHand = new(20, -116, 34), RightGrip = 0.9f, Look = 8, Nod = -4, Wind = 14, Face = Mouth.SmallSmile,
    }, (c, pose) =>
    {
        var hand = pose.Fist(1);
        // The lantern hangs 39 below the fist and so follows when the pose changes. Its flame is
        // set in the same frame and keeps its place inside.
        using var hangs = c.At(hand.X, hand.Y + 39, hand.Z + 1, 20, scale: 1.4f);
        c.Put(Finds.Lantern);
        c.Ball(new(new(255, 214, 130), Grain.None) { Glow = 0.9f }, new(0, -10, 0), new Vector3(4.6f, 5.4f, 4.6f));
    });

    /// <summary>
    /// Static initialisers run from top to bottom, so View must stand above Ground, which calls it.
    /// </summary>
    private static readonly MouthOfTheTunnel View = new();
    public static Painting Ground { get; } = View.Background("mouth-of-the-tunnel");

    protected override Finish Finish { get; } = new(new SKColor(58, 50, 108), Contrast: 0.2f, Bloom: 0.4f, Corners: 0.34f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(146, 150, 186), new(126, 120, 154));
        s.Lamp(1800, -900, -2400, new(255, 206, 190), 0.9f, reach: 9000, size: 500);
        s.Lamp(850, 560, 1190, new(255, 200, 112), 2.2f, reach: 330, size: 40);
        s.OnBack(p =>
        {
            // The sky ends at Horizon and the water begins there with nearly the same pink, then
            // runs through the colours in reverse, as a reflection does.
            p.Blend(new SKRect(0, 0, 1920, Horizon), new(96, 118, 168), new(136, 148, 190), new(200, 160, 186), new(240, 162, 150));
            p.Blend(new SKRect(0, Horizon, 1920, 1080), new(236, 164, 154), new(186, 156, 186), new(134, 146, 188), new(96, 116, 162));
            foreach (var (x, y, size) in new[] { (560f, 300f, 1.7f), (1010, 130, 2.2f), (1500, 250, 1.9f) })
                p.PutAt(MarshClay.Cloud.Seen(0, 0), x, y, size, Footing.Free);
            Lit(p, Whole, 0.85f);
            p.Later(q => MorningSun.Rises(q, Sun, Horizon, size: 46, pieces: 20));
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 40;
        set.Shape(Arch);
        set.Shape(Shore);
        set.Shape(c =>
        {
            foreach (var (x, z, wide) in new[] { (300f, -700f, 420f), (-420, -560, 420), (560, -2240, 700), (-300, -1500, 600) })
            {
                c.Ball(MarshClay.Mud.Lit(0.08f), new(x, Mud + 3, z), new Vector3(wide * 0.6f, 7, 60));
                c.Reeds(new(x, Mud, z), wide, 40, 30, 84);
            }
            c.Reeds(new(-190, Mud, 80), 90, 50, 26, 110);
            c.Reeds(new(206, Mud, 120), 70, 60, 26, 100);
        });
        set.Put(MarshClay.PumpHouse, 500, Mud, -2300, -14);
        set.Put(MarshClay.WindWheel, 490, Mud - 330, -2220, -14);
        set.Put(Kit.Matron.Sitting(CatMood.Curious), 92, Mud, 330, -24, scale: 1.15f);
        set.Put(Arrives, -80, Mud, 390, 46);
    }

    /// <summary>Here the ground ends, and what drove here didn't.</summary>
    private static void Shore(Clay c)
    {
        c.Block(MarshClay.Mud, new(0, Mud + 8, 400), new(1200, 16, 760), 6);
        // Each mound has its middle 8 under the ground and a height radius of 8, so its top is
        // level with the slab. They reach past the slab's straight edge at z 20, the first to 30 -
        // 70 = -40, and make the shore uneven.
        foreach (var (x, z, wide) in new[] { (-260f, 30f, 190f), (-60, 10, 130), (120, 30, 150), (330, 60, 200) })
            c.Ball(MarshClay.Mud, new(x, Mud + 8, z), new Vector3(wide, 8, 70), 10);
        foreach (var x in new[] { -34f, 52 })
            c.Groove(MarshClay.Mud.Lit(-0.4f), 5, new(x + 20, Mud, 560), new(x, Mud, 300), new(x + 14, Mud, 120), new(x + 40, Mud, -60));
    }

    /// <summary>The last bricks of the tunnel, from inside.</summary>
    private static void Arch(Clay c)
    {
        using var mouth = c.At(0, Mud, 300);
        Material brick = new(new(150, 92, 92), Grain.Stone, 1, 0.5f);
        const float wide = 240, high = 234, foot = 30;
        c.Block(brick.Lit(-0.3f), new(0, -180, -3), new(900, 560, 60), 2);
        // The opening is an oval on a box. The oval's middle lies at foot and its top at 30 + 204
        // = 234, which is high; the box clears the rest from foot down past the wall's lower edge.
        // Both need the same half width, 240, or a step shows.
        c.Ball(brick, new(0, -foot, -10), new Vector3(wide, high - foot, 200), cut: true);
        c.Block(brick, new(0, 40, -10), new(wide * 2, foot * 2 + 80, 200), 1, cut: true);
        for (var ring = 0; ring < 3; ring++)
            for (var i = 0; i < 27; i++)
            {
                var (sin, cos) = MathF.SinCos((i + ring % 2 * 0.5f - 13) * 0.121f);
                // An oval's slope isn't its angle, so the tilt comes from the tangent: at 45
                // degrees a brick tilts by atan(204 / 240), about 40 degrees.
                using (c.At(sin * (wide + 12 + ring * 26), -foot - cos * (high - foot + 12 + ring * 26), 24, 0, 0, MathF.Atan2(sin * (high - foot), cos * wide) * 180 / MathF.PI))
                    c.Block(brick.Lit((i * 5 + ring * 3) % 5 * 0.05f - 0.12f), default, new(27.6f + ring * 3.2f, 25, 26), 1.6f);
            }
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        // Lantern is a fixed pixel, not worked out from the figure, so moving Arrives means moving
        // this too.
        p.Glow(Lantern.X, Lantern.Y, 190, new(255, 196, 100), 0.75f);
        using var fog = Paths.Oval(Paths.Rect(-200, Horizon - 20, 2320, 60));
        p.SoftFill(fog, new SKColor(250, 190, 184).Fade(0.25f), 16);
    });
}
