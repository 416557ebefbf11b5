/*
 * Models the sea floor once and hands it out as a background and a number of separate pictures.
 * Light paints the water and the far ridges behind the set, Build places the solid things in it,
 * and Air lays rays, ripples and motes over them. Bottom and Wall shape the ground and the rock
 * which the other pieces stand on or in. Names tie the halves together: a name given to View.Part
 * or View.Detail must be one that Build gives to set.Apart or set.Named.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>Below the rocket: a wreck that leans, a blue gap with a hull far above, a coral wall like an organ, and in it a door.</summary>
internal sealed class ReefRoom() : WideSet(centimetre: 2, above: 7, far: 1050)
{
    /// <summary>
    /// The height of the sand. Y grows downwards, so Soil - 100 is above the ground and Soil + 4 is
    /// sunk into it.
    /// </summary>
    private const float Soil = 136;

    private static readonly SKPoint Sun = new(700, 150);

    /// <summary>The foot of the door.</summary>
    private static readonly Vector3 Door = new(104, Soil - 16, -26);

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stand above the paintings that
    /// ask it for their parts.
    /// </summary>
    private static readonly ReefRoom View = new();
    public static Painting Ground { get; } = View.Background("reef");
    public static Painting Thrower { get; } = View.Part("line-thrower-on-the-rail");
    public static Painting CrabInKnob { get; } = View.Part("crab-in-a-knob");
    public static Painting CrabInCup { get; } = View.Part("crab-in-a-cup");
    public static Painting Anchor { get; } = View.Detail("ferrys-anchor");
    public static Painting Seahorse { get; } = View.Part("seahorse");
    public static Painting Weed { get; } = View.Part("curtain-of-weed");
    public static Painting BrassDoor { get; } = View.Part("brass-door-in-the-reef");
    public static Painting Netted { get; } = View.Part("octopus-in-a-net");
    public static Painting Free { get; } = View.Part("octopus-at-the-door");

    protected override Finish Finish { get; } = new(new SKColor(8, 36, 92), Contrast: 0.2f, Bloom: 0.55f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(150, 208, 216), new(92, 146, 172));
        s.Lamp(300, -5600, 1900, new(255, 240, 200), 1, reach: 28000, size: 400);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 900), new(40, 150, 168), new(28, 122, 152), new(20, 92, 132), new(14, 62, 104));
            Lit(p, Whole, 0.86f);
            p.Later(Surface);
            // The second ridge has the larger shade: its tops lie lower (592 against 570 for the
            // highest) and its colour is lifted less, 0.028 against 0.05.
            foreach (var (shade, foot, x) in new[] { (0.5f, 700f, 620f), (0.72f, 760, 840) })
                Ridge(p, new SKColor(30, 118, 148).Lit(0.1f - shade * 0.1f), new SKColor(18, 84, 124), foot, (x - 300, 690), (x - 130, 560 + shade * 80), (x - 40, 620), (x + 60, 520 + shade * 100), (x + 170, 640), (x + 360, 690));
        });
    }

    /// <summary>The sea from below: a small sun in it, and far off the hull of the Silence, as a dark leaf.</summary>
    private static void Surface(Painter p)
    {
        p.Glow(Sun.X, Sun.Y, 560, new(150, 240, 226), 0.5f);
        p.Glow(Sun.X, Sun.Y, 250, new(255, 238, 180), 0.9f);
        for (var i = 0; i < 64; i++)
        {
            // A turn of 2.4 radians is close to the golden angle, so the glints wind outwards
            // without forming spokes. The spiral is pressed flat, 1.5 across to 0.5 down, and the
            // glints widen from 32 to 105 as far grows from 40 to 494.
            var (far, turn) = (40 + i * 7.2f, i * 2.4f);
            var (sin, cos) = MathF.SinCos(turn);
            var (x, y, wide) = (Sun.X + sin * far * 1.5f, Sun.Y + cos * far * 0.5f, 26 + far * 0.16f);
            using var glint = Paths.Make(b =>
            {
                b.MoveTo(x - wide, y);
                b.QuadTo(x, y - 9 - i % 3 * 3, x + wide, y + 2);
                b.QuadTo(x, y + 1, x - wide, y);
            });
            // Glints fade outwards from 0.5 and stay at 0.05 from number 53 on, so the outermost
            // do not vanish.
            p.SoftFill(glint, ReefLight.Gold.Fade(MathF.Max(0.05f, 0.5f - i * 0.0085f)), 3);
        }
        using (var sun = Paths.Circle(Sun.X, Sun.Y, 34))
            p.SoftFill(sun, new(255, 253, 240), 3);
        // The hull comes after the glints, so that it darkens those it covers.
        using var hull = Paths.Parse("M-104 0C-70 -30 40 -34 108 -4C50 26 -60 26 -104 0Z", 838, 262);
        p.SoftFill(hull, new SKColor(8, 46, 84).Fade(0.9f), 2.5f);
        p.SoftLine(hull, new SKColor(170, 244, 226).Fade(0.5f), 2, 2);
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Shape(Bottom);
        set.Put(ReefWreck.Ferry, -322, Soil + 2, -70, 14, 0, -9);
        set.Put(ReefWreck.Sign, -322, Soil - 100, 6, 8, 0, -9);
        set.Shape(Wall);
        // The first tuple makes the element type float for the last four values; the whole numbers
        // in the others are converted to it.
        foreach (var (number, pipes, wide, high, x, z) in new[] { (1, 10, 270f, 370f, 336f, -14f), (2, 7, 130, 128, 262, 66), (3, 5, 66, 124, -6, 0), (4, 6, 100, 92, 440, 112) })
            set.Put(ReefClay.Organ(number, pipes, wide, high, number == 1 ? 12 : 7.6f), x, Soil, z);
        set.Put(ReefClay.Branches(ReefClay.Orange, 0.9f), 58, -206, -54, 20);
        set.Put(ReefClay.Fan(ReefClay.Violet.Lit(0.1f), 1.1f), 120, -196, -60, 10);
        set.Put(ReefClay.Branches(ReefClay.Pink, 1.1f), 196, -199, -50, -20);
        set.Put(ReefClay.Fan(ReefClay.Violet, 1.9f), 214, Soil - 4, 66, -14);
        set.Put(ReefClay.Fan(ReefClay.Violet.Lit(0.16f), 1.5f), 22, Soil, 52, 16);
        set.Put(ReefClay.Fan(ReefClay.Pink, 1.5f), -452, Soil, 130, 20);
        set.Put(ReefClay.Branches(ReefClay.Orange, 1.1f), -196, Soil, 60, 10);
        set.Put(ReefClay.Branches(ReefClay.Pink, 0.8f), 250, Soil, 128, 10);
        set.Put(ReefClay.Kelp(6, 60, 230, 1, 16), -470, Soil, 80);
        set.Put(ReefClay.Kelp(4, 40, 110, 2), -250, Soil, 40);
        set.Put(ReefClay.Kelp(3, 26, 90, 3), 420, Soil, 160);
        set.Put(ReefClay.Star, -20, Soil, 128, 20);
        set.Put(ReefClay.Star, 178, Soil, 150, 50, scale: 0.8f);
        set.Put(Finds.Teapot, -262, Soil + 2, 128, -30, 0, 24, 1.5f);
        set.Put(Finds.Chair, -350, Soil + 4, 84, 40, 30, -62, 1.2f);
        // The ferry's anchor, right before the viewer: she never used it.
        set.Named("ferrys-anchor", Finds.Anchor, -196, Soil + 18, 342, 24, -30, -52, 3.4f);
        set.Put(ReefClay.Branches(ReefClay.Pink, 0.7f), -240, Soil, 336, 20);
        set.Put(ReefClay.Star, -140, Soil, 290, 20, scale: 0.9f);
        // Each fish is turned 3 further than the one before, from 6 to 24, so the school does not
        // look stamped.
        foreach (var (i, (x, y)) in new[] { (-60f, -20f), (-38, -34), (-20, -14), (-44, 2), (-2, -30), (-74, -44), (14, -8) }.Index())
            set.Put(ReefClay.Fish(new(255, 206, 110)), x - 20, y - 40, -60, 6 + i * 3, scale: 0.95f);

        set.Apart("line-thrower-on-the-rail", ReefWreck.Thrower(false, false), -160, -54, -64, 26, scale: 1.15f);
        // Both crabs have the same place, turn and scale, so one can take the other's place
        // without a jump. Move them together.
        set.Apart("crab-in-a-knob", new(c => HermitCrab.InKnob(c)), -88, Soil, 96, 14, scale: 2.1f);
        set.Apart("crab-in-a-cup", new(c => HermitCrab.InCup(c)), -88, Soil, 96, 14, scale: 2.1f);
        set.Apart("seahorse", ReefClay.Seahorse, 252, 30, 90, scale: 1.5f);
        // Higher z is nearer to the viewer. The curtain hangs at 4, the door stands at -30, and
        // the octopus is behind it, at -46 when free and at -72 in the net.
        set.Apart("octopus-in-a-net", new(c => OctopusAtHome.InNet(c)), Door.X, Door.Y - 6, Door.Z - 46, scale: 1.05f);
        set.Apart("octopus-at-the-door", new(c => OctopusAtHome.AtDoor(c)), Door.X, Door.Y - 4, Door.Z - 20, scale: 1.1f);
        set.Apart("brass-door-in-the-reef", MarksDoor.FromAfar, Door.X, Door.Y + 4, Door.Z - 4);
        set.Apart("curtain-of-weed", Curtain, Door.X, Door.Y - 246, Door.Z + 30);
    }

    /// <summary>It has hung there since the door was shut for the last time.</summary>
    private static Sculpture Curtain { get; } = new(c =>
    {
        for (var i = 0; i < 17; i++)
        {
            // Seventeen strands reach from -83 to 83 and so cover the opening, which is 142 wide.
            // A strand ends at 244 at the lowest, and the curtain hangs 246 above the foot of the
            // door, so none touches the sill.
            var (x, tall, turn) = ((i - 8) * 10.4f, 214 + 30 * MathF.Sin(i * 2.3f) - MathF.Abs(i - 8) * 2, i * 1.9f);
            var green = ReefClay.Weed.Lit(MathF.Sin(i * 1.7f) * 0.2f);
            // The strands begin along an arch: at -14 in the middle and at 26 on both sides.
            var top = 5 * MathF.Abs(i - 8) - 14;
            Vector3[] way = [.. Enumerable.Range(0, 9).Select(at => new Vector3(x + MathF.Sin(at * 0.9f + turn) * 5, top + (tall - top) * at / 8, i % 3 * 5 + MathF.Cos(turn + at) * 2))];
            c.Bend(green, 7.6f, 3, 0, way);
            // A pale rib runs down the front of the strand. Its distance shrinks from 7 to 3 while
            // the strand thins from 7.6 to 3, so it stays on the surface.
            c.Bend(green.Lit(0.3f), 0.9f, 0.5f, 0, [.. way.Select((place, at) => place + new Vector3(0, 0, 7 - at * 0.5f))]);
            // Leaves change sides at every point, and adding i makes neighbouring strands start on
            // opposite sides.
            for (var at = 1; at < 8; at++)
                c.Ball(green.Lit(0.12f), way[at] + new Vector3((at + i) % 2 * 12 - 6, -8, 1), new Vector3(5, 11 - at * 0.6f, 2), join: 2);
        }
        for (var i = 0; i < 9; i++)
            c.Ball(i % 2 == 0 ? ReefClay.Pink : ReefClay.Orange, new(i * 20 - 80, 6 * MathF.Abs(i - 4) - 14, 12), 8 + i % 3);
    });

    private static void Bottom(Clay c)
    {
        // Centred 30 below Soil and 60 high, the slab has its top exactly at Soil.
        c.Block(ReefClay.Sand, new(0, Soil + 30, 140), new(1200, 60, 640), 8);
        for (var i = 0; i < 9; i++)
            c.Ball(ReefClay.Sand.Of(ReefClay.Sand.Color.Mix(ReefLight.Shallow, 0.4f)), new(i * 62 - 250, Soil + 8, -170 - i % 2 * 30), new Vector3(70, 18 + i % 3 * 7, 40));
        for (var i = 0; i < 26; i++)
        {
            // Multiples of a fraction with the whole part dropped scatter things evenly, and in
            // the same way each time. For i = 2, 1.5098 leaves 0.5098, and x becomes 0.5098 * 900
            // - 450 = 9.
            var (x, z) = (i * 0.7549f % 1 * 900 - 450, i * 0.5698f % 1 * 330 - 120);
            c.Ball(ReefClay.Sand.Lit(0.05f), new(x, Soil + 3, z), new Vector3(44, 6, 12), join: 5);
        }
        for (var i = 0; i < 44; i++)
        {
            var (x, z) = (i * 0.6180f % 1 * 900 - 450, i * 0.4656f % 1 * 300 - 60);
            c.Ball(i % 4 == 0 ? ReefClay.Pink.Lit(0.3f) : ReefClay.Rock.Lit(0.3f + i % 3 * 0.1f), new(x, Soil - 1, z), new Vector3(3 + i % 4, 2 + i % 3, 3));
        }
    }

    /// <summary>Rock with a way in, as high as two men.</summary>
    private static void Wall(Clay c)
    {
        c.Block(ReefClay.Rock, new(300, -20, -90), new(560, 350, 90), 40);
        for (var i = 0; i < 34; i++)
        {
            var (x, y) = (i * 0.7549f % 1 * 500 + 54, i * 0.5698f % 1 * 370 - 205);
            c.Ball((i % 6 == 3 ? ReefClay.Rock.Of(new(104, 108, 154)) : ReefClay.Rock).Lit(i % 5 * 0.05f - 0.08f), new(x, y, -56), new Vector3(38 + i % 4 * 9, 32 + i % 3 * 9, 24), join: 14);
        }
        // The cut follows the lumps, so that it clears those in the doorway too. It is 200 deep
        // against 90 for the rock and goes right through; the ball below rounds its top into an
        // arch.
        c.Block(ReefClay.Rock, new(Door.X, Door.Y - 92, -60), new(142, 190, 200), 20, join: 6, cut: true);
        c.Ball(ReefClay.Rock, new(Door.X, Door.Y - 180, -60), new Vector3(71, 54, 100), join: 6, cut: true);
        // This dark plate closes the hole from behind. It lies within the depth of the cut, so it
        // has to come after it.
        c.Block(ReefClay.Rock.Of(new(36, 62, 104)), new(Door.X + 12, -20, -146), new(178, 330, 10), 4);
        for (var i = 0; i < 9; i++)
        {
            // The corals follow an ellipse a little wider than the arch, from -1.44 to 1.44
            // radians, with number 4 at the very top.
            var (sin, cos) = MathF.SinCos((i - 4) * 0.36f);
            c.Ball(i % 2 == 0 ? ReefClay.Orange : ReefClay.Pink.Lit(0.1f), new(Door.X + sin * 84, Door.Y - 172 - cos * 70, -26), new Vector3(11, 9, 9));
        }
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            // The rays start 30 above the painted sun, so that the point where they meet is not
            // seen in its middle.
            ReefLight.Rays(p, new(Sun.X, Sun.Y - 30), 1150, 17, 0.17f, 2.5f);
            ReefLight.Ripples(p, new SKRect(0, 800, 1920, 1080), 130, 0.2f);
        });
        s.Motes(new SKRect(60, 60, 1860, 1000), 90, new SKColor(220, 255, 240), 1);
    }
}
