/*
 * Paints the bridge as a set in depth and keeps its wheel as a separate cutout, so that it can
 * turn in front. A single View supplies finish, lights and furniture through its overrides, and
 * Ground takes its picture from View's Render. The front wall is left open between the planks,
 * where the sea shows. Heights grow downwards, and people and furniture are placed from Boards.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level15.DeckThings;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>The bridge from behind. Nobody holds the wheel, and nobody minds.</summary>
internal sealed class BridgeAtNight() : WideSet(centimetre: 3.7f, above: 4, far: 760)
{
    /// <summary>
    /// The height of the floor.
    /// </summary>
    private const float Boards = 118;

    /// <summary>
    /// Must stay above Ground, whose initializer calls it at once.
    /// </summary>
    private static readonly BridgeAtNight View = new();

    /// <summary>The sea is seen through its windows.</summary>
    public static Painting Ground { get; } = new("bridge-at-night", 1920, 1080, View.Background("bridge-at-night").Render);

    /// <summary>It turns by itself.</summary>
    public static Painting Wheel { get; } = Cutout.Of("ships-wheel", 420, 420, p => p.PutAt(new Sculpture(c =>
    {
        c.Ring(Material.Walnut, default, 32, 3.4f);
        c.Ball(Material.Brass, default, new System.Numerics.Vector3(7, 7, 4));
        // The ochre handle makes one of eight alike spokes different, so the eye can follow the
        // turning. A handle reaches 49 * 4 = 196 from the middle, within the 210 to the edge at
        // any angle.
        for (var i = 0; i < 8; i++)
            using (c.At(0, 0, 0, roll: i * 45))
            {
                c.Rod(Material.Walnut, 1.9f, 1.9f, 0, new(0, -6, 0), new(0, -44, 0));
                c.Ball(i == 0 ? Ochre : Material.Walnut, new(0, -44, 0), new System.Numerics.Vector3(3, 5, 3));
            }
    }), 210, 210, 4, Footing.Free), brightness: 0.5f);

    protected override Finish Finish { get; } = new(new SKColor(14, 16, 52), Contrast: 0.22f, Bloom: 0.6f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(84, 94, 140), new(66, 74, 116));
        // The green light for the small lamp that Build sets at x 156. Neither follows the other,
        // so move both.
        s.Lamp(1440, 560, 260, new(130, 250, 180), 1.2f, reach: 760, size: 40);
        s.Lamp(700, -500, 900, new(170, 196, 255), 0.5f, reach: 4000, size: 200);
    }

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Boards(Material.Oak.Lit(-0.2f), 0, Boards, 20, 640, 420, 8, 14);
        set.Shape(c =>
        {
            // Planks 26 high at steps of 27 leave a seam of 1, and every other one is darker.
            for (var i = 0; i < 3; i++)
                c.Block(White.Lit(-0.14f - i % 2 * 0.05f), new(0, Boards - 14 - i * 27, -120), new(700, 26, 8), 1.4f);
            // 6 high around Boards - 84, so its top is at Boards - 87. Compass, cosy and lamp
            // stand on that number.
            c.Block(Material.Oak.Lit(-0.1f), new(0, Boards - 84, -112), new(700, 6, 26), 1.6f);
            // The posts fill the height between the upper planks and the shelf. The panes between
            // them stay empty.
            for (var i = 0; i < 5; i++)
                c.Block(Slate, new(i * 128 - 256, -42, -123), new(14, 152, 10), 2);
            for (var i = 0; i < 2; i++)
                c.Block(White.Lit(-0.24f), new(0, -130 - i * 27, -120), new(700, 26, 10), 1.4f);
            // The outline repeats Boards as 118, so change both together.
            c.Turned(Slate, "M0 118L18 118L14 108L8 104L8 20L0 20Z", 1);
        });
        set.Put(Finds.Compass, -40, Boards - 87, -108, 10, scale: 2);
        set.Put(Cosy, -214, Boards - 87, -108, scale: 1.2f);
        // With z around -20 his hands are behind his back.
        set.Put(Puppets.Maltrave.In(Puppets.Maltrave.Own with { LeftHand = new(-6, -100, -20), RightHand = new(6, -97, -21), Look = -36 }), 80, Boards, -30, 110);
        // His lamp: small, green and steady.
        set.Shape(c =>
        {
            // The same lamp as FilmThings.GreenLamp, here larger and with four guard rods in place
            // of a chain.
            using var lamp = c.At(156, Boards - 87, -104, scale: 1.5f);
            c.Turned(Slate, "M0 0L8 0L8 -3L0 -3Z", 0.5f);
            c.Ball(new Material(new(120, 255, 176), Grain.None, 1, 0, 0.5f) { Glow = 0.8f }, new(0, -11, 0), new System.Numerics.Vector3(5.6f, 7.6f, 5.6f));
            c.Turned(Slate, "M0 -18L8 -18L4 -23L0 -24Z", 0.5f);
            for (var i = 0; i < 4; i++)
            {
                var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 4);
                c.Rod(Slate, 0.8f, 0.8f, 0, new(sin * 7, -3, cos * 7), new(sin * 7, -18, cos * 7));
            }
        });
        // Turns of 160 and -168 are nearly half way round, so both sailors show their backs and
        // face the windows.
        set.Put(Crew.Sailor.In(Pose.Standing with { LeftHand = new(-12, -92, 26), RightHand = new(12, -92, 26), Look = -26 }), -150, Boards, 10, 160);
        set.Put(Crew.Sailor.In(Pose.Standing with { Look = -52 }), -92, Boards, 26, -168);
    }
}
