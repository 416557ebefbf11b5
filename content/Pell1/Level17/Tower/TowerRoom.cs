/*
 * Models the whole tower as one wide picture, and cuts out the parts that the scene shows, hides
 * or moves. Build shapes the stone, plants and things, Light sets the lamps and the sky behind,
 * and Air paints rays, water and dust over them. The static paintings ask for these parts by name,
 * so a name there and its Apart call must agree to the letter. Ring and OnWall hold the geometry
 * of the wall, on which the courses, petals and growth are all placed. Up is negative y, and away
 * from the viewer is negative z.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>A hollow tower, seen from its bottom: rings of stone, each smaller than the one before, up to a star of light.</summary>
internal sealed class TowerRoom() : WideSet(centimetre: 1.9f, above: 0, far: 620)
{
    /// <summary>How far below the middle of the picture the ground lies.</summary>
    private const float Soil = 150;

    /// <summary>Where the star is in the picture.</summary>
    public static readonly SKPoint Star = new(930, 262);

    /// <summary>Where the small birds sit, and which way they look.</summary>
    private static readonly (float X, float Y, float Z, float Turn)[] Choir =
    [
        (-196, -40, -60, 30), (-172, -42, -62, -10), (-110, Soil - 84, 6, 20), (-178, Soil - 84, 0, 30), (40, Soil - 186, -250, 10), (4, Soil - 186, -246, 30), (262, Soil - 200, -100, -20),
        (224, Soil - 162, -66, -30), (120, Soil - 24, 116, -20), (22, Soil - 24, 130, 20), (-236, Soil, 190, 30), (200, Soil, 160, -30), (-320, -88, -20, 40), (180, -60, -250, -10),
    ];

    /// <summary>
    /// Static members are set in the order they stand in. The pictures below need View, and Singers
    /// counts Choir, so both must come before them.
    /// </summary>
    private static readonly TowerRoom View = new();
    public static Painting Ground { get; } = View.Background("tower");
    public static Painting Beard { get; } = View.Part("beard-from-afar");
    public static Painting Breakfast { get; } = View.Part("breakfast-on-the-ledge");
    public static Painting Leaf { get; } = View.Part("giant-leaf-from-afar");
    public static Painting Lianas { get; } = View.Part("curtain-of-lianas");
    /// <summary>
    /// These three rectangles are in picture coordinates and do not follow the model. Move the
    /// bath, the stone or the gentleman in Build, and they must be measured again.
    /// </summary>
    public static SKRectI BirdBath { get; } = SKRectI.Create(580, 610, 220, 230);
    public static SKRectI FlatStone { get; } = SKRectI.Create(985, 794, 310, 144);
    public static SKRectI Gentleman { get; } = SKRectI.Create(1250, 400, 260, 390);
    /// <summary>
    /// Air paints just as many waterfalls, 0 to 2. A different number has to be changed in both
    /// places.
    /// </summary>
    public static Painting[] Water { get; } = [.. Enumerable.Range(0, 3).Select(i => View.Part($"waterfall-{i}"))];
    public static Painting[] Singers { get; } = [.. Enumerable.Range(0, Choir.Length).Select(i => View.Part($"singer-{i}"))];
    public static Painting LyingLadder { get; } = View.Part("ladder-on-the-ground");
    public static Painting LeaningLadder { get; } = View.Part("ladder-against-the-wall");
    public static Painting Rope { get; } = View.Part("rope-between-the-rings");
    public static Painting Hammock { get; } = View.Part("hammock-from-afar");
    public static Painting BirdOnTheNet { get; } = View.Part("bird-on-the-net");
    public static Painting OpenRoof { get; } = View.Part("open-roof");
    public static Painting BirdFarUp { get; } = View.Part("bird-far-up");
    public static Painting BirdHides { get; } = View.Part("bird-hides");

    protected override Finish Finish { get; } = new(new SKColor(4, 38, 56), Contrast: 0.2f, Bloom: 0.55f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(160, 196, 158), new(78, 118, 120));
        s.Lamp(700, -4600, 1500, new(255, 240, 186), 1, reach: 26000, size: 400);
        // The first two numbers are a place in the picture: 1300, 470 lies within the Gentleman
        // rectangle.
        s.Lamp(1300, 470, 190, new(255, 196, 112), 1.3f, reach: 430, size: 70);         // on the gentleman
        s.OnBack(p =>
        {
            p.Fill(Whole, new SKColor(16, 52, 56));
            p.Later(q =>
            {
                q.Glow(Star.X, Star.Y, 300, TowerLight.Gold, 0.25f);
            });
            // The bright disc lies behind the model. The petals cover most of it, and what is left
            // open between them becomes the star.
            using var sky = Paths.Circle(Star.X, Star.Y, 190);
            p.Fill(sky, new SKColor(255, 250, 214));
            p.Shining(sky, 1);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 34;
        for (var course = 0; course < Courses; course++)
        {
            // A for loop has one variable for all its rounds. The copy gives each shape its own
            // course, even if it is built after the loop has gone on.
            var ring = course;
            set.Shape(c => Course(c, ring));
        }
        set.Shape(Floor);
        set.Shape(Petals);
        set.Shape(Growth);
        set.Shape(Pool);
        set.Shape(Doorway);
        // The beard on the next line has the same place, turn and scale, and must keep them to
        // stay on his chin.
        set.Put(StoneGentleman.Holding, 262, Soil - 6, -118, -24, scale: 1.02f);
        set.Apart("beard-from-afar", StoneGentleman.Beard, 262, Soil - 6, -118, -24, scale: 1.02f);
        set.Put(Ledge.Shelf, 110, Soil, -330);
        set.Put(Ledge.Below, 110, Soil, -330);
        set.Put(Balcony.DishOnItsStand, 200, Soil - Ledge.Height, -300);
        set.Apart("breakfast-on-the-ledge", Balcony.ForTwo, 200, Soil - Ledge.Height, -300);
        set.Named("bird-bath", TowerThings.BirdBath, -150, Soil, -40);
        set.Put(BathView.Bathers, -150, Soil, -40);
        set.Put(TowerThings.FlatStone, 76, Soil, 110, -8);
        // A roll of -84 degrees lays this ladder almost flat. The one that leans on the wall is a
        // separate part further down, so the scene can show either.
        set.Apart("ladder-on-the-ground", TowerThings.HensLadder(), -112, Soil - 7, 138, roll: -84, scale: 0.9f);
        set.Apart("giant-leaf-from-afar", TowerThings.GiantLeaf, -206, Soil, 130, -8, 16);
        set.Put(TowerClay.FernBush(13, 74, 1), -60, Soil, -250);
        set.Put(TowerClay.FernBush(11, 62, 3), -290, Soil, -110);
        set.Put(TowerClay.Leaves(5, 74, 1), -226, Soil, -150);
        set.Put(TowerClay.Leaves(5, 70, 2), 420, Soil + 30, 130, -20);
        set.Put(TowerClay.Leaves(4, 84, 3), -382, Soil + 40, 190, 20);
        set.Apart("curtain-of-lianas", Ledge.Lianas, 110, Soil, -330);
        SKColor[] colours = [new(250, 204, 90), new(110, 176, 208), new(236, 140, 120), new(150, 190, 110), new(224, 150, 196)];
        // Steps of three through five colours reach each of them before one repeats: 0, 3, 1, 4,
        // 2. Birds 1, 4, 7, 10 and 13 keep their beaks shut, the other nine sing. The index also
        // makes the part's name, so a bird added to Choir gets its picture by itself.
        foreach (var (i, (x, y, z, turn)) in Choir.Index())
            set.Apart($"singer-{i}", TowerThings.SmallBird(colours[i * 3 % 5], isSinging: i % 3 != 1), x, y, z, turn, scale: 1.7f);
        set.Apart("rope-between-the-rings", Ledge.RopeFromAfar, 110, Soil, -330);
        set.Apart("hammock-from-afar", Ledge.NetFromAfar, 110, Soil, -330);
        set.Apart("bird-on-the-net", CoralBird.In(BirdMood.Glad), 160, Soil - Ledge.Height - 64, -320, -16, scale: 1.25f);
        set.Apart("ladder-against-the-wall", TowerFinds.Ladder, 80, Soil + 3, -184, 10, -16, 4, 1.06f);
        // Both moods sit on the same spot, so the scene can cut from one to the other and the
        // branch seems to stay.
        foreach (var (name, mood) in new[] { ("bird-far-up", BirdMood.Curious), ("bird-hides", BirdMood.Shy) })
            set.Apart(name, CoralBird.OnBranch(mood), -210, -214, -470, 20, scale: 1.5f);
    }

    /// <summary>
    /// The courses are numbered 0 to 12. Petals asks for ring 13 and so closes the tower one step
    /// beyond the last stones.
    /// </summary>
    private const int Courses = 13;

    /// <summary>The middle of a ring of stones, and its radius.</summary>
    private static (Vector3 Middle, float Radius) Ring(float course)
    {
        // The distance grows faster with each course: -160 for the first, 1284.8 for course 12.
        // The radius shrinks from 408 to 206 on the way, while the middle rises. Course may be a
        // fraction, which lets plants lie between two rings.
        var far = -160 + course * (58 + course * 5.2f);
        return (new(-10 - far * 0.03f, -60 - far * 0.3f, -far), 386 - far * 0.14f);
    }

    /// <summary>A place on the wall.</summary>
    /// <param name="angle">0 is above, 90 on the right.</param>
    private static Vector3 OnWall(float course, float angle, float off = 50)
    {
        var ((middle, radius), (sin, cos)) = (Ring(course), MathF.SinCos(angle * MathF.PI / 180));
        // Off draws the point from the ring towards its middle. Course 0 at 90 degrees has a
        // radius of 408.4, so with 50 off the point is 358.4 to the right of the middle. The
        // stones stand in by 45 at most, so the usual 50 just clears them.
        return middle + new Vector3(sin, -cos, 0) * (radius - off);
    }

    private static void Course(Clay c, int course)
    {
        var (middle, radius) = Ring(course);
        const int stones = 24;
        for (var i = 0; i < stones; i++)
        {
            // Odd courses are turned by half a stone, 7.5 degrees, so that joints do not run on
            // from one ring to the next.
            var angle = (i + course % 2 * 0.5f) * 360f / stones;
            var at = OnWall(course, angle, 0);
            // Stones more than 60 below the ground would be hidden by the floor and are left out.
            if (at.Y > Soil + 60)
                continue;
            // A fixed sum in place of chance: 0 to 12, the same each time. Two of the thirteen
            // values give moss, and the rest set the shade and how far a stone stands out.
            var chance = (i * 7 + course * 11) % 13;
            var stone = chance is 1 or 8 ? TowerClay.Moss.Lit(-0.2f) : TowerClay.Stone.Lit(chance * 0.02f - 0.14f);
            using var place = c.At(at.X, at.Y, at.Z, roll: angle);
            // The width is the stone's share of the circle less 2 for the joint, about 105 in
            // course 0. The depth grows by 10.4 per course, just as the distance between rings
            // does, so a gap of 7.2 remains throughout.
            c.Block(stone, new(0, 20 - chance % 4 * 3, 0), new(radius * MathF.Tau / stones - 2, 50, 56 + course * 10.4f), 8);
        }
    }

    /// <summary>Flags in circles, with moss between them.</summary>
    private static void Floor(Clay c)
    {
        // The moss ends at Soil + 4 and the flags reach up to Soil - 1, so it shows only in the
        // joints.
        c.Block(TowerClay.Moss.Lit(-0.24f), new(0, Soil + 34, 0), new(1200, 60, 900), 2);
        for (var ring = 0; ring < 6; ring++)
        {
            // Seven more flags for each ring keep the width of a flag's place at 55.7, as the
            // radius grows by 62 each time. The ring in the middle would have none, and Max gives
            // it its single flag.
            var count = Math.Max(1, ring * 7);
            for (var i = 0; i < count; i++)
            {
                var angle = (i + ring * 0.3f) * 360f / count;
                var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
                using var place = c.At(sin * ring * 62, Soil + 4, cos * ring * 62 - 20, angle);
                c.Block(TowerClay.Stone.Lit((i * 5 + ring * 3) % 7 * 0.025f), default, new(ring == 0 ? 60 : 52, 10, 56), 5);
            }
        }
    }

    /// <summary>Bronze leaves that close the top, and leave a star between them.</summary>
    private static void Petals(Clay c)
    {
        var (middle, radius) = Ring(Courses);
        // Eight petals, 45 degrees apart. Each is narrower than its share of the circle and starts
        // at a fifth of the radius, which leaves the slits and the open middle.
        for (var i = 0; i < 8; i++)
            using (c.At(middle.X, middle.Y, middle.Z, roll: i * 45))
                c.Cut(TowerClay.Bronze, $"M0 {-radius * 0.2f}L{radius * 0.24f} {-radius * 0.84f}L{radius * 0.2f} {-radius * 1.1f}L{-radius * 0.2f} {-radius * 1.1f}L{-radius * 0.24f} {-radius * 0.84f}Z", 10, 3);
    }

    /// <summary>Whatever grows on a wall hangs down along it, away from the star.</summary>
    private static void Growth(Clay c)
    {
        foreach (var (i, (angle, from, to)) in new[] { (200f, 12f, 5f), (216, 11, 3), (236, 12, 4), (250, 9, 1.5f), (272, 12, 3), (292, 10, 2), (318, 12, 4), (342, 11, 4), (16, 12, 5), (40, 11, 2.4f), (62, 12, 4), (84, 10, 3), (150, 12, 7) }.Index())
        {
            var green = TowerClay.Liana.Lit(i % 3 * 0.1f - 0.1f);
            // The liana goes from the high course to the low one in eight steps and wavers by up
            // to 2.4 degrees. At 62 off the wall it hangs clear of the stones.
            Vector3[] way = [.. Enumerable.Range(0, 9).Select(at => OnWall(from + (to - from) * at / 8, angle + MathF.Sin(at * 0.9f + i) * 2.4f, 62))];
            c.Bend(green, 3, 5, 0, way);
            for (var at = 1; at < 9; at++)
            {
                // The direction comes from the point before, so the loop starts at 1. Leaves
                // change sides at each point and lean down along the stem.
                var (side, down) = (at % 2 * 2 - 1, Vector3.Normalize(way[at] - way[at - 1]));
                var across = Vector3.Normalize(Vector3.Cross(down, Vector3.UnitZ)) * side;
                c.Feather(green.Lit(0.14f), way[at], way[at] + (across + down) * 22, new(0, -0.3f, 1), 9);
                // Counting the liana's own number in moves the blossoms along, so that they are
                // not at the same height everywhere. Each liana gets one or two.
                if ((at + i) % 5 == 0)
                    c.Blossom(i % 2 == 0 ? TowerClay.Pink : TowerClay.White, TowerClay.Yellow, way[at] + new Vector3(0, 0, 10), 13);
            }
        }
        for (var i = 0; i < 30; i++)
        {
            // The angles run from 60 to 299 and leave the top of the rings free.
            var angle = 60 + i * 47 % 240;
            var at = OnWall(1.4f + i * 0.618f * 8 % 9, angle, 38);
            // The stones are rolled by the angle alone, with their upper side outwards. Half a
            // turn more lets the cushions face the middle of the tower.
            using var place = c.At(at.X, at.Y, at.Z, roll: angle + 180);
            if (at.Y < Soil)
                c.Cushion(default, new(30 + i % 3 * 10, 13, 26), i);
        }
    }

    /// <summary>A spout like a beak, and the pool where the waterfall ends.</summary>
    private static void Pool(Clay c)
    {
        // The water itself is painted in Waterfall with fixed picture coordinates, and the scene
        // has a clickable area of its own for it. Whoever moves the spout or the pool must move
        // those as well.
        c.Block(TowerClay.Stone.Lit(0.2f), new(326, -132, 110), new(78, 24, 60), 6);
        c.Block(TowerClay.Stone.Lit(0.1f), new(336, -108, 104), new(54, 28, 50), 8);
        c.Cushion(new(336, -148, 124), new(22, 8, 18), 2);
        c.Ball(Makings.Glass(new(94, 180, 176)), new(312, Soil - 2, 40), new Vector3(66, 6, 46));
        for (var i = 0; i < 9; i++)
        {
            // Nine stones on an oval of 68 by 46, a little beyond the edge of the water, hide its
            // rim.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
            c.Ball(TowerClay.Stone.Lit(0.1f + i % 3 * 0.05f), new(312 + sin * 68, Soil - 4, 40 + cos * 46), new Vector3(18, 11, 14));
        }
    }

    /// <summary>Back to the store. Its honey light comes in a little.</summary>
    private static void Doorway(Clay c)
    {
        using var place = c.At(-316, Soil, -30, 44);
        var frame = TowerClay.Stone.Lit(0.12f);
        c.Block(new(new(236, 178, 96), Grain.Plaster), new(0, -100, -4), new(120, 206, 20), 4);
        c.Turned(new(new(150, 84, 56), Grain.Stone), "M0 0L17 0L30 -30L28 -62L15 -76L0 -76Z", 3);      // a jar with its hat on
        c.Turned(new(new(176, 104, 66), Grain.Stone), "M0 -74L26 -74L22 -82L5 -88L0 -98Z", 2);
        // Four blocks of 48 at steps of 50 reach up to -200. The lintel begins at -202 and so
        // rests on them with the same narrow joint.
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 4; i++)
                c.Block(frame.Lit(i % 2 * 0.08f), new(side * 72, -26 - i * 50, 4), new(36, 48, 46), 6);
        c.Block(frame.Lit(0.06f), new(0, -222, 6), new(196, 40, 52), 8);
        c.Cushion(new(-30, -244, 16), new(40, 10, 20), 1);
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            p.Glow(Star.X, Star.Y, 560, TowerLight.Gold, 0.22f);
            p.Glow(Star.X, Star.Y, 190, TowerLight.Gold, 0.2f);
            p.Glow(1370, 560, 260, new(255, 190, 110), 0.22f);
            TowerLight.Rays(p, Star, 50, 900, 10, 170, 15, 0.22f);
            StarOnTheFloor(p);
        });
        s.Apart("open-roof", p =>
        {
            // Three discs over each other, from wide and faint to small and full, make a glow with
            // a bright core. The small one has to come last.
            foreach (var (radius, strength, blur) in new[] { (340f, 0.2f, 90f), (190, 0.4f, 40), (98, 1, 5) })
                using (var sky = Paths.Circle(Star.X, Star.Y, radius))
                    p.SoftFill(sky, new SKColor(255, 246, 200).Fade(strength), blur);
            Lit(p, Whole, 1);
        });
        for (var i = 0; i < 3; i++)
        {
            // Its own copy for each picture, as with the courses: the painter may run when i has
            // already moved on.
            var number = i;
            s.Apart($"waterfall-{i}", p => Waterfall(p, number));
        }
        s.Motes(new SKRect(300, 200, 1600, 960), 90, new SKColor(240, 255, 190), 1);
    }

    /// <summary>The slits between the petals, thrown onto the flags.</summary>
    private static void StarOnTheFloor(Painter p)
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
        paint.Color = TowerLight.Gold.Fade(0.3f);
        // The star is drawn as if seen from above. The matrix flattens it to 0.36 of its height
        // and then moves it to 900, 872, so it seems to lie on the floor.
        using var there = p.In(SKMatrix.CreateScaleTranslation(1, 0.36f, 900, 872));
        for (var i = 0; i < 8; i++)
        {
            // The half step puts the rays at 22.5, 67.5 degrees and so on, between the petals,
            // which stand at multiples of 45.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.PI / 4);
            // Far runs along the ray and aside across it, so the same five corners serve for all
            // eight directions.
            SKPoint At(float far, float aside) => new(sin * far + cos * aside, cos * far - sin * aside);
            using var ray = Paths.Make(b => b.AddPoly([At(34, 0), At(170, -27), At(330, -17), At(330, 17), At(170, 27)], true));
            p.Canvas.DrawPath(ray, paint);
        }
    }

    /// <summary>As thin as a scarf: threads of light, that jump from one stone of the wall to the next.</summary>
    private static void Waterfall(Painter p, int number)
    {
        const float left = 1612, top = 196, foot = 852;
        // Number enters the drawing here and nowhere else. It is what makes the three pictures
        // differ, and without it the loop in the scene would show no movement.
        var dice = new Dice(new SKRect(number, 4, number + 9, 30));
        // The blur is the same for the thirty threads, so it is made once and must outlive the
        // loop.
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.6f);
        for (var i = 0; i < 30; i++)
        {
            var (aside, wide) = (dice.Between(-1, 1), dice.Between(1.5f, 5));
            using var thread = Paths.Make(b =>
            {
                // The threads leave the spout within 7 of its middle, bend over to the left, and
                // are spread by 24 to each side at the foot. One value of aside serves all three
                // points, so threads do not cross.
                b.MoveTo(left + 46 + aside * 7, top + 4);
                b.QuadTo(left + 6 + aside * 12, top + 6, left + aside * 15, top + 120);
                b.LineTo(left + aside * 24, foot);
            });
            // Dashes of random length and start break a thread into pieces. As the pictures
            // change, these seem to leap down the wall.
            using var dash = SKPathEffect.CreateDash([dice.Between(60, 220), dice.Between(20, 90)], dice.Between(0, 300));
            using var paint = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = wide, IsAntialias = true, PathEffect = dash, StrokeCap = SKStrokeCap.Round, MaskFilter = soft, Color = new SKColor(226, 250, 240).Fade(dice.Between(0.2f, 0.6f)) };
            p.Canvas.DrawPath(thread, paint);
        }
        // Foam is painted after the threads, and so covers their lower ends at 852.
        for (var i = 0; i < 16; i++)
            using (var foam = Paths.Oval(Paths.Rect(1546 + dice.Between(0, 110), 842 + dice.Between(0, 26), dice.Between(12, 40), 9)))
                p.SoftFill(foam, new SKColor(236, 252, 244).Fade(0.7f), 3);
        Lit(p, Whole, 0.7f);
        p.Later(q => q.Glow(1612, 856, 90, new(210, 255, 240), 0.3f));
    }
}
