/*
 * Paints the view from the back seat at sunset. Light paints what lies outside: sky, half a sun,
 * the road and the far country. Build models the inside of the car with wheel, two riders and the
 * front seat, and Air adds the face in the mirror and the padlock under it. The padlock and its
 * glint are separate parts, which Level06Scene.OnTheBackSeat animates. Sun.X and Horizon are
 * shared by sun, road and country, which keeps them on one vanishing point.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>The evening road from the back seat: two heads, a windscreen, and what hangs on the mirror.</summary>
internal sealed class InTheCar() : WideSet(centimetre: 8.6f, above: 0, far: 220)
{
    private const float Horizon = 544;

    private static readonly SKPoint Sun = new(1010, 508);

    private static readonly InTheCar View = new();
    public static Painting Ground { get; } = View.Background("in-the-car");
    /// <summary>It belongs to somebody.</summary>
    public static Painting TinyLock { get; } = View.Part("tiny-lock");
    public static Painting TinyLockShines { get; } = View.Part("tiny-lock-shines");

    protected override Finish Finish { get; } = new(new SKColor(84, 40, 86), Contrast: 0.18f, Bloom: 0.4f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(196, 166, 176), new(156, 126, 152));
        s.Lamp(Sun.X, Sun.Y, 560, new(255, 196, 132), 0.7f, reach: 1100, size: 80);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 620), new(96, 92, 156), new(176, 116, 156), new(232, 146, 128), new(248, 196, 134));
            p.Clouds(new SKRect(0, 130, 1920, 380), 7, new(255, 176, 150, 120), 520, p.Dice(Whole));
            Lit(p, new SKRect(0, 0, 1920, 620), 0.85f);
            p.Later(q =>
            {
                q.Glow(Sun.X, Sun.Y, 330, new(255, 186, 110), 0.5f);
                using var sun = Paths.Circle(Sun.X, Sun.Y, 56);
                // The disc reaches down to 508 + 56 = 564, which is 20 below Horizon; the
                // intersection keeps what is above, so the sun looks half set.
                using var half = sun.Op(Paths.Box(new SKRect(0, 0, 1920, Horizon)), SKPathOp.Intersect);
                q.Fill(half, new(255, 240, 198));
            });
        });
        s.OnBack(Sand);
        // The eye of the model is 32 above its ground, and 32 times the scale of 8 is 256, so eye
        // level meets Horizon. Placing it at Sun.X makes the row of poles run towards the same
        // point as the road.
        s.OnBack(p => p.PutAt(Country, Sun.X, Horizon + 256, 8, Footing.Free));
    }

    private static void Sand(Painter p)
    {
        p.Blend(new SKRect(0, Horizon, 1920, 1080), new(236, 170, 130), new(206, 134, 116), new(160, 96, 110));
        DesertLand.Ripples(p, new SKRect(0, Horizon + 8, 1920, Horizon + 308), new(130, 66, 92), 90);
        // The shoulder is painted first and the road over it. At the lower edge they reach 470 and
        // 420 to each side, which leaves 50 pixels of shoulder.
        using (var edge = Paths.Parse($"M{Sun.X - 5} {Horizon}L{Sun.X + 5} {Horizon}L{Sun.X + 470} 1080L{Sun.X - 470} 1080Z"))
            p.SoftFill(edge, new(216, 150, 122), 5);
        using (var road = Paths.Parse($"M{Sun.X - 3} {Horizon}L{Sun.X + 3} {Horizon}L{Sun.X + 420} 1080L{Sun.X - 420} 1080Z"))
            p.Blend(road, new SKPoint(0, Horizon), new SKPoint(0, 860), new(236, 164, 138), new(150, 96, 120), new(104, 70, 108));
        // Perspective by division: a point further off lies closer to Horizon, and the width is
        // 0.04 of that same distance to each side, so the dashes taper towards the vanishing
        // point. Dash 0 runs from 800 up to about 767, dash 11 from about 603.5 to 601.5. Adding
        // 0.5 to i makes dash and gap equally long on the ground.
        for (var i = 0; i < 12; i++)
        {
            var (far, near) = (256 / (1 + (i + 0.5f) * 0.3f), 256 / (1 + i * 0.3f));
            using var dash = Paths.Parse($"M{Sun.X - far * 0.04f} {Horizon + far}L{Sun.X + far * 0.04f} {Horizon + far}L{Sun.X + near * 0.04f} {Horizon + near}L{Sun.X - near * 0.04f} {Horizon + near}Z");
            p.Fill(dash, new(250, 222, 176));
        }
        Pebbles(p, new SKRect(0, Horizon + 30, 1920, 840), new(200, 128, 108), 70);
    }

    /// <summary>Tables of rock, dunes, and poles that carry the telephone as far as one sees.</summary>
    private static Sculpture Country { get; } = new Sculpture(c =>
    {
        c.Reach = 30;
        var rock = new SKColor(186, 100, 96);
        // The further the rock, the more haze is mixed in: a share of 0.31 at z -1300 and 0.55 at
        // z -2300. The f suffixes of the first tuple make the whole array float.
        foreach (var (i, (x, z, wide, high)) in new[] { (-900f, -1500f, 330f, 300f), (-560, -1900, 240, 210), (-1250, -1300, 300, 210), (820, -1700, 300, 270), (1180, -1500, 320, 360), (500, -2300, 200, 170) }.Index())
            c.Tower(rock.Mix(new(220, 140, 140), -z / 4200), new(x, 6, z), new(wide, high, 160), i + 40, 0.66f, 0.9f);
        foreach (var (x, z, wide, high) in new[] { (-330f, -600f, 250f, 38f), (-170, -270, 84, 13), (420, -760, 280, 42), (190, -330, 90, 15) })
            c.Dune(new(226, 156, 122), x, z, wide, high);
        foreach (var side in MachineParts.Sides)
            c.Rubble(rock.Lit(0.1f), new(side * 66, 0, -90), 16, 9);
        for (var i = 0; i < 9; i++)
            using (c.At(-54, 0, -80 - i * 100))
                c.Pole(new(126, 78, 84), next: new(0, 0, -100));
    }).SeenFrom(new(0, -32, 200), 0);

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(Cabin);
        set.Shape(c =>
        {
            // The wheel is modelled around its own centre, so this one placement moves and tilts
            // it as a whole. Its x of -30 is the Driver's too; move them together.
            using (c.At(-30, 31, -27, nod: -14))
                c.Put(SteeringWheel);
        });
        // She drives on the left, whoever asks.
        set.Put(Upper(Puppets.Driver, -14), -30, 135, 0, 180);
        set.Put(Upper(Puppets.Velmira, 24), 36, 132, 0, 180);
        set.Shape(Bench);
    }

    /// <summary>Roof, posts and dashboard of a car that was loved once.</summary>
    private static void Cabin(Clay c)
    {
        Material lining = new(new(156, 96, 92), Grain.Cloth, 1.4f), paint = DesertThings.Enamel(DesertCars.Turquoise), chrome = Material.Steel.Lit(0.2f);
        // Front wall, sides and roof are solid at first, and the windows are cut out afterwards.
        // Each cut is thicker than its wall, 40 against 8 in front and 40 against 10 at the sides,
        // so it goes right through.
        c.Block(lining, new(0, -10, -64), new(330, 190, 8), 3);
        foreach (var side in MachineParts.Sides)
            c.Block(lining, new(side * 133, -10, -10), new(10, 190, 120), 3, join: 8);
        c.Block(lining, new(0, -76, -10), new(280, 10, 120), 3, join: 8);
        c.Block(lining, new(0, -16, -64), new(236, 94, 40), 16, cut: true);
        foreach (var side in MachineParts.Sides)
            c.Block(lining, new(side * 133, -14, 0), new(40, 84, 76), 12, cut: true);
        c.Block(paint, new(0, 47, -52), new(270, 32, 32), 9);
        c.Rod(chrome, 1, 1, 0, new(-130, 42, -35.5f), new(130, 42, -35.5f));
        foreach (var side in MachineParts.Sides)
            using (c.At(side * 62, -58, -52, nod: 18))
                c.Block(lining.Lit(0.14f), default, new(74, 15, 3.4f), 1.6f);
        c.Rod(chrome, 1.4f, 1.2f, 0, new(-7.8f, -68, -58), new(-7.8f, -54, -50));
        // This is the frame for the glass painted in Air. At this depth a unit is about 8.6 * 220
        // / (220 + 49) = 7.03 pixels, so the centre lands near (905, 172), in the middle of that
        // glass. Move one and the other has to follow.
        c.Block(chrome, new(-7.8f, -52.3f, -49), new(44, 12.4f, 4), 4);
    }

    /// <summary>The back of the front seat, in pleats.</summary>
    private static void Bench(Clay c)
    {
        Material leather = new(new(178, 74, 70), Grain.Leather, 0.6f, 0.4f);
        c.Block(leather, new(0, 68, 20), new(214, 70, 16), 7);
        // Seventeen grooves from -96 to 96, inside a seat that reaches 107 to each side. They lie
        // at z 28 because that is the seat's face: 20 plus half of its 16.
        for (var i = -8; i < 9; i++)
            c.Groove(leather.Lit(-0.3f), 0.7f, new(i * 12, 42, 28), new(i * 12, 98, 28));
        c.Rod(Material.Steel, 0.8f, 0.8f, 0, new(-102, 40, 28), new(102, 40, 28));
    }

    /// <summary>What hangs on the mirror, and who is seen in it.</summary>
    protected override void Air(Scenery s)
    {
        s.OnBack(p =>
        {
            using var mirror = Paths.Box(Paths.Rect(772, 146, 266, 54), 18);
            p.Blend(mirror, new SKPoint(0, 146), new SKPoint(0, 200), new(236, 190, 170), new(190, 140, 150));
            // Clips the figure to the glass. Its origin is far below, at 844, so that the head
            // comes to lie in the mirror, and the body is cut off at the neck.
            using (p.Inside(mirror))          // she sees who is asking
                p.PutAt(Puppets.Driver.In(Pose.Driving with { Look = 14, Face = Feeling.Glad },
                    (c, pose) => c.CutBelow(pose.Neck.Y)),
                    905, 844, 5.2f, Footing.Free);
        });
        s.Apart("tiny-lock", p =>
        {
            const float tiny = 0.6f;
            // Shrinks the drawing around (905, 216), where the cord is tied: x becomes 0.6 * x +
            // 362, so 905 stays 905, while the cord's end moves from 330 to about 284. The
            // coordinates below are those before shrinking.
            using var place = p.At(905 * (1 - tiny), 216 * (1 - tiny), 0, tiny);
            p.Line(905, 216, 905, 330, new(250, 230, 186), 5);
            using (var bow = Paths.Parse("M872 372L872 352C872 316 938 316 938 352L938 372"))
            {
                // The same bow is stroked twice, dark and then light and narrower, which leaves a
                // dark rim of 3.5 on both sides.
                p.Line(bow, Material.Brass.Color.Lit(-0.4f), 19);
                p.Line(bow, Material.Brass.Color.Lit(0.2f), 12);
            }
            p.Form(Paths.Rect(846, 366, 118, 104), Material.Brass.Lit(0.1f), 18);
            p.Swallow(905, 418, 74, Material.Brass.Color.Lit(-0.45f), 2);
            p.Later(q => q.Glow(905, 410, 150, new(255, 220, 130), 0.35f));
        });
        s.Apart("tiny-lock-shines", p => p.Later(q =>
        {
            // Not shrunk like the lock, so these are final pixels: (888, 318) is the upper left of
            // the body, which spans about 870 to 940 across and 306 to 368 down.
            q.Glow(888, 318, 110, new(255, 236, 170), 0.9f);
            using var star = Paths.Parse("M0 -80L6 -6L80 0L6 6L0 80L-6 6L-80 0L-6 -6Z", 888, 318);
            q.Fill(star, new(255, 250, 226));
        }));
    }

    /// <summary>Its middle is the place.</summary>
    private static Sculpture SteeringWheel { get; } = new(c =>
    {
        c.Ring(Makings.Glaze(new(116, 62, 50)), default, 24, 2);
        foreach (var side in MachineParts.Sides)
            c.Rod(Material.Steel, 1, 1.4f, 0, new(side * 23, 0, 0), new(0, 4, -2));
        c.Ball(Makings.Glaze(DesertCars.Turquoise), new(0, 4, -1), new Vector3(5, 5, 2));
    });

    /// <param name="look">Towards the other one.</param>
    private static Sculpture Upper(Puppet who, float look) =>
        who.In(Pose.Driving with { Look = look }, (c, pose) => c.CutBelow(pose.Hips.Y - 10));
}
