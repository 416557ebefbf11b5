/*
 * Models the pump house as clay solids and draws from them the background, the loose parts that
 * lie over it, and the light. The paintings are asked of one shared View; Build supplies the
 * solids, Light the lamps, and Air the water and the rings of light. A painting and its piece meet
 * by name, so the string given to View.Part has to equal the one given to Apart. In the set y
 * grows downwards and z towards the viewer, so a height above the ground is taken away from Floor.
 * At turns such a place into pixels with the same Size, Above and Far that the base class gets.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>A staircase in an aquarium. The morning shines through it, and throws its rings on everything that is made of brass.</summary>
internal sealed class PumpRoom() : WideSet(centimetre: Size, above: Above, far: Far)
{
    /// <summary>
    /// The tiled wall is at z -110 and the far wall of the stairwell at z -250, which leaves 140 of
    /// depth for the steps. Half is both half the width of the glass and the radius of its arch;
    /// the gap in the tiles and the edges of the water follow it too. Springing is the height at
    /// which the arches of the frame and of the pipes begin to curve.
    /// </summary>
    private const float Size = 2.9f, Above = 4, Far = 800, Floor = 95, Back = -110, Half = 92, Springing = -30, Behind0 = -250;

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stand above the paintings that
    /// call it, or they would meet null.
    /// </summary>
    private static readonly PumpRoom View = new();
    public static Painting Ground { get; } = View.Background("pump-house");
    public static Painting Water { get; } = View.Part("stair-under-water");
    public static Painting DoorShut { get; } = View.Part("door-at-the-foot");
    /// <summary>
    /// One painting for each pass of the layer loop in Air, which makes the names by number.
    /// Another layer needs a change in both places.
    /// </summary>
    public static Painting[] Rings { get; } = [View.Part("rings-of-light-0"), View.Part("rings-of-light-1")];
    public static Painting Captain { get; } = View.Part("duck-on-the-floor");
    public static Painting Glue { get; } = View.Part("glue-on-the-stool");
    public static Painting HandleOnThePump { get; } = View.Part("handle-on-the-pump");
    public static Painting LockerShut { get; } = View.Part("hat-locker-shut");
    public static Painting LockerOpen { get; } = View.Part("hat-locker-open");
    public static Painting Pump { get; } = View.Detail("pump");
    /// <summary>
    /// The word after "without" is the name that Build gives with set.Named, and the detail above
    /// it uses the same one. Rename all three together.
    /// </summary>
    public static Painting WithoutPump { get; } = View.Background("pump-house-without-pump", without: "pump");

    /// <summary>Where things are to be touched: their light and shadow reach farther.</summary>
    public static readonly SKRectI LockerAt = SKRectI.Create(222, 326, 150, 470), GaugesAt = SKRectI.Create(488, 444, 216, 264);

    /// <summary>What is seen of the stair.</summary>
    public static SKRectI Stairwell { get; } = SKRectI.Create((int)At(new(-Half, 0, Back)).X, (int)At(new(0, -124, Back)).Y, (int)(At(new(Half, 0, Back)).X - At(new(-Half, 0, Back)).X), (int)(At(new(0, Floor, Back)).Y - At(new(0, -124, Back)).Y));

    protected override Finish Finish { get; } = new(new SKColor(14, 50, 70), Contrast: 0.22f, Bloom: 0.55f, Corners: 0.46f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(112, 128, 146), new(96, 110, 124));
        // In pixels this lamp hangs near the middle of the stairwell, which At puts at about (960,
        // 481), so the greenish light seems to come through the glass.
        s.Lamp(960, 470, 300, new(220, 240, 196), 0.85f, reach: 620, size: 150);
        s.Lamp(250, 260, 600, new(255, 196, 140), 0.5f, reach: 800, size: 90);
        s.OnBack(p => p.Fill(Whole, new(38, 54, 66)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 20;
        set.Shape(Shell);
        set.Shape(Well);
        // The leaf runs from -22 to 22 around x 52, so it covers 30 to 74, just the opening that
        // Well cuts. It stands 4 in front of that opening, at Behind0 + 8 against Behind0 + 4, and
        // hides it while it is shown.
        set.Apart("door-at-the-foot", new(c =>
        {
            c.Cut(PumpClay.Red, "M-22 0L-22 -62C-22 -84 22 -84 22 -62L22 0Z", 4, 1);
            c.Ring(Makings.Brass, new(0, -58, 3), 9, 1.6f);
            c.Ball(Makings.Brass, new(14, -32, 4), 2.6f);
        }), 52, Floor - 2, Behind0 + 8);
        set.Shape(Rainbow);
        set.Put(new(Glasses), 0, 0, Back + 14);
        set.Put(new(Frame), 0, Floor, Back + 4);

        set.Put(HatLocker.InTheRoom, -242, Floor, -52, 12, scale: 0.94f);
        // Both states of the locker repeat the place, turn and scale of the one put above. They
        // have to move together, or the locker would jump when one painting takes the place of
        // another.
        set.Apart("hat-locker-shut", new(c =>
        {
            c.Put(Furniture.TinLocker.Shut);
            // The four hats fill two columns and two shelves: i % 2 gives x -8 or 9, and i / 2
            // gives y -86 or -65. Hat 3, the crown, comes to (9, -65).
            foreach (var (i, hat) in new[] { Finds.Bowler, Finds.Cap, Finds.HairBow, Finds.Crown }.Index())
                using (c.At(i % 2 * 17 - 8, -86 + i / 2 * 21, 24, scale: 0.62f))
                    c.Put(hat);
        }), -242, Floor, -52, 12, scale: 0.94f);
        set.Apart("hat-locker-open", Furniture.TinLocker.Open, -242, Floor, -52, 12, scale: 0.94f);

        set.Named("pump", PumpClay.Pump(), 206, Floor, -20, -10, scale: 1.06f);
        // The handle has the place and scale of the pump, and its own offsets count from there, so
        // it fits only as long as the two calls agree.
        set.Apart("handle-on-the-pump", new(c =>
        {
            using (c.At(34, -58, 52, 0, 0, 24))
            using (c.At(0, -1, 0))
                c.Put(PumpClay.Handle);
        }), 206, Floor, -20, -10, scale: 1.06f);
        set.Put(Furniture.Stool, 92, Floor, 74, 20, scale: 0.8f);
        // The glue shares x and z with the stool, and stands at y 95 - 36 = 59. A new scale for
        // the stool needs a new StoolTop.
        set.Apart("glue-on-the-stool", PumpClay.Glue, 92, Floor - StoolTop, 74, -10, scale: 1.3f);
        set.Put(Finds.Bucket, -124, Floor, 40, scale: 1.5f);
        set.Put(Finds.Boot, -170, Floor, 78, 50, scale: 1.2f);
        set.Put(Finds.Boot, -150, Floor, 92, 20, scale: 1.2f);
        set.Apart("duck-on-the-floor", Finds.RubberDuck, 10, Floor, 110, -30, scale: 1.3f);
    }

    private const float StoolTop = 36;

    /// <summary>Ivory tiles with a dado of green ones, and a floor of both.</summary>
    private static void Shell(Clay c)
    {
        // Thirteen rows go up from the floor, 29 tiles in each, and odd rows are shifted by half a
        // tile. Tiles of 29.2 on a pitch of 30 leave a joint of 0.8.
        for (var row = 0; row < 13; row++)
            for (var i = -14; i <= 14; i++)
            {
                var (x, y) = (i * 30f + row % 2 * 15, Floor - 13 - row * 26f);
                // Leaves the wall open for the glass. Rows 0 to 7 lie below the limit (row 7 is at
                // y -100), and lose the tiles with x between -84 and 84. Row 8, at y -126, is
                // whole again and closes the wall over the arch.
                if (MathF.Abs(x) < Half - 8 && y > -112)
                    continue;
                var isGreen = row is 0 or 1 or 4;
                // The remainder varies the brightness in six steps from -0.1 to 0.05, the same at
                // each drawing. Adding 200 keeps it from being negative, as i * 7 goes down to
                // -98.
                c.Block((isGreen ? PumpClay.Verdigris.Lit(-0.16f) with { Gloss = 0.2f } : PumpClay.Tile).Lit((i * 7 + row * 5 + 200) % 6 * 0.03f - 0.1f), new(x, y, Back - 6), new(29.2f, 25.2f, 8), 1.4f);
            }
        // The blocks are 8 high with their middle at Floor + 4, so their upper face is exactly at
        // Floor, where the furniture stands. Testing the remainder against 0 keeps the chequer
        // right for negative i as well.
        for (var row = 0; row < 9; row++)
            for (var i = -9; i <= 9; i++)
                c.Block(((i + row) % 2 == 0 ? PumpClay.Tile.Lit(-0.1f) : PumpClay.Verdigris.Lit(-0.3f)) with { IsMatt = true }, new(i * 46f, Floor + 4, Back + 20 + row * 46), new(45, 8, 45), 1.4f);
    }

    /// <summary>The stairwell behind the glass: a round window, nine steps, and a way out at their foot.</summary>
    private static void Well(Clay c)
    {
        Material wall = new(new(112, 150, 130), Grain.Plaster, 1, 0.5f);
        c.Block(wall, new(0, -20, Behind0 - 6), new(300, 260, 8), 1);
        foreach (var side in AnimalParts.Sides)
            c.Block(wall.Lit(-0.2f), new(side * (Half + 30), -20, (Back + Behind0) / 2), new(8, 260, Back - Behind0), 1);
        c.Block(wall.Lit(-0.16f), new(0, Floor + 3, (Back + Behind0) / 2), new(300, 8, Back - Behind0), 1);
        c.Ball(new(new(255, 226, 160), Grain.None) { Glow = 0.34f }, new(34, -74, Behind0 + 2), new Vector3(30, 30, 4));
        c.Ring(PumpClay.Copper, new(34, -74, Behind0 + 4), 32, 4.4f);
        c.Rod(PumpClay.Copper, 1.8f, 1.8f, 0, new(4, -74, Behind0 + 7), new(64, -74, Behind0 + 7));
        c.Rod(PumpClay.Copper, 1.8f, 1.8f, 0, new(34, -104, Behind0 + 7), new(34, -44, Behind0 + 7));
        // Each step is a block that reaches down to the floor, so its middle is halfway between
        // top and Floor. The first has its top at -44 and is 139 high; the ninth has it at 79.2
        // and is 15.8 high.
        for (var i = 0; i < 9; i++)
        {
            var (x, top) = (-106 + i * 15.4f, -44 + i * 15.4f);
            c.Block(PumpClay.Tile.Lit(i % 2 * 0.08f - 0.3f), new(x, (top + Floor) / 2, Behind0 + 34), new(15.2f, Floor - top, 56), 0.8f);
            c.Block(PumpClay.Copper, new(x + 7, top, Behind0 + 34), new(2.4f, 2.4f, 57), 0.6f);
        }
        c.Rod(Makings.Brass, 2, 2, 0, new(-110, -84, Behind0 + 60), new(18, 46, Behind0 + 60));
        // Posts go 27 along and 27 down, nearly the slope of the rail (130 down over 128), so that
        // they stay under it and end just above the steps.
        for (var i = 0; i < 5; i++)
            c.Rod(Makings.Brass, 1.4f, 1.4f, 0, new(-96 + i * 27, -70 + i * 27, Behind0 + 60), new(-96 + i * 27, -36 + i * 27, Behind0 + 60));
        // what is behind the door
        using var open = c.At(0, 0, Behind0 + 4);
        // The path is written with the invariant culture, because a decimal comma would spoil it.
        // Its foot is at y 93, the same Floor - 2 at which the door is set. The scope above lasts
        // until the method ends, so whatever is added below it would be moved back as well.
        c.Cut(new(new(186, 206, 140), Grain.None) { Glow = 0.06f }, FormattableString.Invariant($"M30 {Floor - 2}L30 33C30 11 74 11 74 33L74 {Floor - 2}Z"), 1, 0.4f);
    }

    /// <summary>The iron frame around the glass, with its rivets.</summary>
    private static void Frame(Clay c)
    {
        var iron = PumpClay.Verdigris.Lit(-0.2f);
        // Build puts the frame at Floor, so y counts from the ground here. The posts are 126 high
        // around -62 and reach up to -125, which is Springing - Floor, where the arch takes over.
        foreach (var side in AnimalParts.Sides)
            c.Block(iron, new(side * Half, -62, 0), new(12, 126, 12), 2);
        // Thirteen points, 15 degrees apart, make the half circle from left to right. The pattern
        // always matches; it only unpacks sine and cosine inside the lambda, and the default is
        // not reached.
        c.Bend(iron, 6.6f, 6.6f, 0, [.. Enumerable.Range(0, 13).Select(i => MathF.SinCos(i * MathF.PI / 12) is var (sin, cos) ? new Vector3(-cos * Half, Springing - Floor - sin * Half, 0) : default)]);
        c.Block(iron, new(0, -4, 2), new(Half * 2 + 12, 12, 14), 2);
        for (var i = 0; i < 15; i++)
        {
            // The half puts a rivet in the middle of each of fifteen slices of 12 degrees: the
            // first is at 6 degrees, the last at 174, and none falls on the joint with a post.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.PI / 15);
            c.Ball(Makings.Brass, new(-cos * Half, Springing - Floor - sin * Half, 6), 2.2f);
        }
        for (var i = 0; i < 6; i++)
            foreach (var side in AnimalParts.Sides)
                c.Ball(Makings.Brass, new(side * Half, -14 - i * 21, 6), 2.2f);
    }

    /// <summary>How far each pipe of the bow is from its middle, and what it is made of.</summary>
    private static readonly (float Radius, Material Metal)[] Bow =
        [(112, PumpClay.Copper), (131, PumpClay.Ivory), (150, Makings.Brass), (169, PumpClay.Red)];

    /// <summary>Four pipes in a bow over the stair. On the left they are made of glass.</summary>
    private static void Rainbow(Clay c)
    {
        foreach (var (radius, metal) in Bow)
        {
            // One bend from the floor on the right, up to y 0, and over the arch to the left side
            // at Springing. The radii in Bow are 19 apart and a pipe is 14 thick, which leaves 5
            // between neighbours.
            c.Bend(metal, 7, 7, 0, [new(radius, Floor, Back + 12), new(radius, Springing + 30, Back + 12), .. Enumerable.Range(0, 13).Select(i => MathF.SinCos(i * MathF.PI / 12) is var (sin, cos) ? new Vector3(cos * radius, Springing - sin * radius, Back + 12) : default)]);
            // On the left the pipe stops at y -24 and goes on at 66. The gap is for the tube from
            // Glasses, and the steel hoops cover both joints.
            c.Rod(metal, 7, 7, 0, new(-radius, Springing, Back + 12), new(-radius, -24, Back + 12));
            c.Rod(metal, 7, 7, 0, new(-radius, 66, Back + 12), new(-radius, Floor, Back + 12));
            foreach (var y in new[] { -24f, 66 })
                c.Hoop(PumpClay.Steel, y, 8, 2.6f, -radius, Back + 12);
            foreach (var y in new[] { 30f, 74 })
                c.Hoop(PumpClay.Steel, y, 7.4f, 2, radius, Back + 12);
        }
    }

    private static void Glasses(Clay c)
    {
        // Bow is read backwards, so duck 0 belongs to the outermost pipe, the red one at 169, and
        // the ducks count from left to right as they are seen. Ducks needs an entry for each pipe.
        foreach (var (i, (radius, _)) in Bow.Reverse().Index())
        {
            var mark = PumpClay.Ducks[i].Mark;
            // A higher mark lifts the duck: mark 3 gives y 58 - 22.8 = 35.2, with the water's
            // upper end 5 lower, at 40.2. The tube ends at -20, so a mark above 10 would lift the
            // duck out of it.
            var level = 58 - mark * 7.6f;
            c.Rod(new Material(new(90, 190, 196), Grain.None, 1, 0, 0.7f) { Glow = 0.1f }, 5.4f, 5.4f, 0, new(-radius, 64, 0), new(-radius, level + 5, 0));
            using (c.At(-radius, level, 1, scale: 0.66f))
                PumpClay.Duck(c, i);
            c.Rod(Material.Glass with { Clear = 0.86f }, 7.6f, 7.6f, 0, new(-radius, 62, 0), new(-radius, -20, 0));
        }
    }

    /// <summary>Where a place of the set is seen.</summary>
    private static SKPoint At(Vector3 at)
    {
        // Tilts the place by Above degrees around the x axis, then enlarges it by its nearness;
        // (960, 540) is the middle of the picture. For (0, 95, -110), y becomes 87.1 and z -116.4,
        // the size is 2.9 * 800 / 916.4 = 2.53, and the point is seen at about (960, 760). The
        // turned z has to stay below Far, or the division fails or flips the picture.
        var (sin, cos) = MathF.SinCos(Above * MathF.PI / 180);
        var (y, z) = (at.Y * cos + at.Z * sin, at.Z * cos - at.Y * sin);
        var size = Size * Far / (Far - z);
        return new(960 + at.X * size, 540 + y * size);
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            using var day = Paths.Polygon(new(730, 776), new(1190, 776), new(1420, 1100), new(560, 1100));       // what falls through the door of glass
            p.SoftFill(day, new SKColor(170, 255, 170).Fade(0.09f), 30);
            p.Puddle(new(660, 832, 1120, 892), new(110, 190, 180), (840, new(150, 240, 190)), (1030, new(255, 236, 140)));
            p.Puddle(new(500, 950, 900, 1012), new(110, 190, 180), (640, new(255, 140, 110)), (790, new(150, 240, 190)));
        });
        s.Apart("stair-under-water", p =>
        {
            // The water is measured in the set and drawn in pixels, here about 738 to 1182 across
            // and 454 to 740 down. It is 5 narrower than the glass on either side, so that the
            // frame stays dry.
            var (left, top, right, foot) = (At(new(-Half + 5, 0, Back)).X, At(new(0, -26, Back)).Y, At(new(Half - 5, 0, Back)).X, At(new(0, Floor - 8, Back)).Y);
            var water = new SKRect(left, top, right, foot);
            p.Blend(water, new SKColor(70, 160, 150, 190), new SKColor(24, 96, 110, 222), new SKColor(10, 46, 70, 242));
            using (var all = Paths.Box(water))
                p.Shining(all, 0.8f);
            p.Later(q =>
            {
                // Keeps beams and glints within the water: the beams are blurred and would
                // otherwise run over the frame.
                using var inside = q.Inside(water);
                for (var i = 0; i < 5; i++)        // the window's light goes down in steps
                    using (var beam = Paths.Parse(FormattableString.Invariant($"M{1000 + i * 26} {top}L{1016 + i * 26} {top}L{850 + i * 62} {foot}L{810 + i * 62} {foot}Z")))
                        q.SoftFill(beam, new SKColor(220, 255, 210).Fade(0.13f), 6);
                // Multiples of 0.618 and 0.41, without their whole part, scatter the glints evenly
                // and alike at each drawing. Glint 1 lies 0.618 of the way across.
                for (var i = 0; i < 22; i++)
                    q.Glow(left + i * 0.618f % 1 * (right - left), top + 30 + i * 0.41f % 1 * (foot - top - 40), 4 + i % 4 * 2, new(214, 255, 240), 0.6f);
                q.Fill(new SKRect(left, top, right, top + 5), new SKColor(230, 255, 236).Fade(0.8f));
                q.Fill(new SKRect(left, top + 5, right, top + 14), new SKColor(200, 250, 230).Fade(0.3f));
            });
        });
        for (var layer = 0; layer < 2; layer++)
        {
            // Declared inside the loop, so that each painting keeps its own phase. A lambda that
            // used layer itself would share one variable with the other and could find it already
            // at 2.
            var phase = layer * 1.7f;
            s.Apart($"rings-of-light-{layer}", p => p.Later(q =>
            {
                foreach (var (x, y, wide, high) in new[] { (330f, 200f, 520f, 330f), (1600, 190, 560, 360), (960, 905, 900, 190) })
                    Ripples(q, x, y, wide, high, phase);
            }));
        }
        s.InAir(p => p.Glow(1040, 350, 420, new(210, 255, 190), 0.2f));
    }

    /// <summary>Light that has come through moving water, in rows of soft lenses.</summary>
    private static void Ripples(Painter p, float x, float y, float wide, float high, float phase)
    {
        for (var row = 0; row < 9; row++)
            for (var i = 0; i < 7; i++)
            {
                // Both run from -0.5 to 0.5 over the patch, and odd rows are moved by half a lens.
                var (across, down) = ((i + row % 2 * 0.5f) / 6.5f - 0.5f, row / 8f - 0.5f);
                // Strength falls from the middle to nothing at a distance of about 0.53, which
                // makes the patch round. A corner, at 0.71, gives -0.34 and is left out; the
                // others fade in proportion.
                var near = 1 - MathF.Sqrt(across * across + down * down) * 1.9f;
                if (near <= 0)
                    continue;
                var (left, top) = (x + across * wide, y + down * high + MathF.Sin(i * 2 + row + phase) * high * 0.03f);
                // Half the length of a lens, between 0.6 and 1.4 times 8.5 percent of the width:
                // 27 to 62 pixels for a patch of 520. The phase changes length and height, so the
                // two layers differ and can stand for moving light.
                var length = wide * 0.085f * (1 + 0.4f * MathF.Sin(i * 3 + row * 2 + phase));
                using var lens = Paths.Parse(FormattableString.Invariant($"M{left - length} {top}Q{left} {top - high * 0.034f} {left + length} {top}Q{left} {top + high * 0.02f} {left - length} {top}Z"));
                p.SoftFill(lens, new SKColor(222, 255, 226).Fade(0.7f * near), 3);
            }
    }
}
