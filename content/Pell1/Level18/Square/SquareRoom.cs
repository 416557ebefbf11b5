/*
 * Sets up the whole square at dusk and offers its pictures: the background, the parts that change
 * and the details that can be seen from near. One shared instance, `View`, is asked for each
 * picture by name; `Build` places the sculptures under those same names, while `Light` and `Air`
 * add lamps, sky, glow and haze. The wire's course is computed in one place, by `OnWire` and
 * `Hung`, so that the lanterns and their glow agree. Heights are counted from `Paving`, with up
 * being negative.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>Dusk. Paper lanterns hang across the square, and under them stands a small elephant in her pool.</summary>
internal sealed class SquareRoom() : WideSet(centimetre: 2.1f, above: 5, far: 1150)
{
    /// <summary>How far below the middle of the picture the paving lies.</summary>
    private const float Paving = 130;

    /// <summary>
    /// One colour for each place in `Hung`, by index. A ninth lantern without a ninth colour would
    /// be out of range.
    /// </summary>
    private static readonly SKColor[] Papers = [new(255, 186, 86), new(255, 140, 122), new(255, 190, 96), new(150, 214, 166), new(255, 168, 110), new(246, 156, 186), new(255, 210, 112), new(255, 150, 110)];

    /// <summary>
    /// Has to repeat the numbers given to the base class above: `Air` uses it to find where a
    /// lantern appears in the picture, and with other numbers the glow would drift away from the
    /// paper.
    /// </summary>
    private static StageLens Lens => new(Centimetre: 2.1f, Above: 5, Far: 1150);

    /// <summary>
    /// Must stay above the paintings, whose initialisers run in order and already use it.
    /// </summary>
    private static readonly SquareRoom View = new();
    public static Painting Ground { get; } = View.Background("square");
    /// <summary>
    /// `Part` takes names given to `Apart` in `Build`, and `Detail` those given to `Named`. A name
    /// changed here has to be changed there too.
    /// </summary>
    public static Painting KitchenDoor { get; } = View.Part("kitchen-door-shut");
    public static Painting Giraffe { get; } = View.Part("giraffe-looks-on");
    public static Painting GiraffeBlinks { get; } = View.Part("giraffe-blinks");
    public static Painting GiraffeReaches { get; } = View.Part("giraffe-reaches-up");
    public static Painting GiraffeGives { get; } = View.Part("giraffe-gives");
    public static Painting Fence { get; } = View.Part("giraffes-fence");
    public static Painting WoolOnTheLamp { get; } = View.Part("wool-on-the-lamp");
    public static Painting WoolOnTheFence { get; } = View.Part("wool-on-the-fence");
    public static Painting ElephantWithRing { get; } = View.Part("elephant-with-ring");
    public static Painting ElephantAsks { get; } = View.Part("elephant-asks");
    /// <summary>
    /// The index is the phase that `Elephant.Waving` is given.
    /// </summary>
    public static Painting[] ElephantWaves { get; } = [View.Part("elephant-waves-0"), View.Part("elephant-waves-1")];
    public static Painting EmptyBowl { get; } = View.Part("empty-bowl-at-the-pool");
    public static Painting AntennaOnTheShelf { get; } = View.Part("antenna-on-the-shelf");
    public static Painting LockerShut { get; } = View.Part("locker-shut");
    public static Painting LockerOpen { get; } = View.Part("locker-open");
    public static Painting Dish { get; } = View.Part("dish-that-cannot-hear");
    public static Painting WholeDish { get; } = View.Part("dish-that-hears");
    public static Painting RodInTheDish { get; } = View.Part("rod-in-the-far-dish");
    public static Painting RingInTheDish { get; } = View.Part("ring-in-the-far-dish");
    public static Painting Barrow { get; } = View.Detail("barrow-of-peanuts");
    public static Painting RedLamp { get; } = View.Part("red-lamp");
    public static Painting GreenLamp { get; } = View.Part("green-lamp");
    public static Painting Shelf { get; } = View.Detail("tool-shelf");
    public static Painting BirdBath { get; } = View.Detail("bird-bath");
    public static Painting GlassGable { get; } = View.Detail("glass-gable");

    protected override Finish Finish { get; } = new(new SKColor(54, 30, 110), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.36f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(126, 122, 182), new(104, 94, 152));
        s.Lamp(-2200, -500, 1600, new(255, 170, 170), 0.34f, reach: 9000, size: 300);
        s.Lamp(960, 380, 520, new(255, 206, 140), 0.4f, reach: 800, size: 160);
        s.Lamp(1240, 560, 330, new(255, 206, 150), 0.34f, reach: 420, size: 90);
        s.OnBack(p =>
        {
            // The sky comes first, since stars and clouds are painted over it.
            p.Blend(new SKRect(0, 0, 1920, 620), new(58, 58, 128), new(122, 92, 158), new(206, 132, 160), new(246, 178, 156));
            p.Stars(new SKRect(0, 0, 1920, 260), 60, p.Dice(Whole));
            p.Clouds(new SKRect(0, 250, 1920, 480), 5, new(255, 190, 180), 110, p.Dice(Whole));
            Lit(p, Whole, 0.85f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 34;
        set.Shape(Floor);
        set.Shape(Far);
        set.Put(SquareClay.Kitchen, -296, Paving, -34);
        // Same x as the kitchen, as both are measured from the middle of the doorway, and 2 nearer
        // to the viewer.
        set.Apart("kitchen-door-shut", SquareClay.KitchenDoor, -296, Paving, -32);
        set.Named("glass-gable", SquareClay.GlassGable, 340, Paving, -50, -14);

        set.Shape(c =>        // the hedge over which she looks
        {
            // Bushes 2 to 4 are 30 higher and stand at x = -230, -202 and -174, right in front of
            // the giraffe at -200. Bush 3 is 124 + 0 + 30 = 154 high.
            for (var i = 0; i < 7; i++)
                c.Bush(SquareClay.Leaf.Lit(0.08f + i % 2 * 0.06f), new(-286 + i * 28, Paving, -176), 64, 124 + i * 5 % 3 * 5 + (i is > 1 and < 5 ? 30 : 0), i);
        });
        // Her four poses share one place and turn, so one can replace another without her feet
        // moving.
        set.Apart("giraffe-looks-on", Kit.Giraffe.Standing, -200, Paving, -250, 12);
        set.Apart("giraffe-blinks", Kit.Giraffe.Reaching(new(6, -296, 52), 16, 10, isContent: true), -200, Paving, -250, 12);
        set.Apart("giraffe-reaches-up", Kit.Giraffe.Reaching(new(52, -290, 58), 24, 4), -200, Paving, -250, 12);
        set.Apart("giraffe-gives", Kit.Giraffe.Reaching(new(16, -150, 96), 10, 26, isContent: true), -200, Paving, -250, 12);
        set.Apart("giraffes-fence", SquareClay.Fence, -196, Paving, -150);
        // The fence's upper rail is 68 up and 4 in front of its posts, which is where the wool
        // lies.
        set.Apart("wool-on-the-fence", SquareThings.Wool, -178, Paving - 68, -146, scale: 1.9f);
        set.Put(SquareClay.LampPost, -120, Paving, -120, scale: 1.04f);
        // The arm's highest stretch is 266 * 1.04 = 277 up, between 8 and 25 to the right of the
        // post; the wool hangs there.
        set.Apart("wool-on-the-lamp", SquareThings.Wool, -104, Paving - 274, -118, scale: 1.9f);

        set.Put(SquareClay.Mast, 106, Paving, -96, scale: 0.84f);
        // The mast is 304 * 0.84 = 255 high. The dish's stem reaches 14 below its origin, to 254,
        // and so meets the top. All four dish parts need the same place to fit together.
        set.Apart("dish-that-cannot-hear", SquareClay.Dish(false), 106, Paving - 268, -84);
        set.Apart("dish-that-hears", SquareClay.Dish(true), 106, Paving - 268, -84);
        set.Apart("rod-in-the-far-dish", SquareClay.DishRod, 106, Paving - 268, -84);
        set.Apart("ring-in-the-far-dish", SquareClay.DishRing, 106, Paving - 268, -84);
        set.Apart("red-lamp", SquareClay.MastLamp(new(255, 74, 84)), 106, Paving - 190, -84, scale: 1.3f);
        set.Apart("green-lamp", SquareClay.MastLamp(new(108, 246, 150)), 106, Paving - 190, -84, scale: 1.3f);
        set.Put(SquareClay.Hut, -6, Paving, -20);
        // 5 above the paving is the top of the hut's floor.
        set.Named("tool-shelf", SquareClay.Shelf, -40, Paving - 5, -44);
        set.Apart("antenna-on-the-shelf", SquareClay.ShelfAntenna, -40, Paving - 5, -44);
        set.Put(TinLocker.InTheRoom, 40, Paving - 5, -44, scale: 0.86f);
        // Shut and open share place and scale with the locker that is always there, so they fit
        // it.
        set.Apart("locker-shut", Furniture.TinLocker.Shut, 40, Paving - 5, -44, scale: 0.86f);
        set.Apart("locker-open", Furniture.TinLocker.Open, 40, Paving - 5, -44, scale: 0.86f);

        set.Put(SquareClay.Basin, 172, Paving, 60);
        // She stands 3 above the paving, just over the basin's floor, and the water's surface is
        // at 14, so her feet are under water.
        void InThePool(string name, ElephantPose pose, bool hasRing = false) =>
            set.Apart(name, Elephant.In(pose, hasRing ? ElephantsPool.Bracelet : null), 166, Paving - 3, 46, -16, scale: 1.08f);
        InThePool("elephant-with-ring", ElephantsPool.Waiting, hasRing: true);
        InThePool("elephant-asks", ElephantsPool.Asking, hasRing: true);
        InThePool("elephant-waves-0", Elephant.Waving(0));
        InThePool("elephant-waves-1", Elephant.Waving(1));
        set.Put(SquareClay.Water, 172, Paving, 60);
        // One unit lower than the surface, so the duck sits in the water and not on it.
        set.Put(Finds.RubberDuck, 218, Paving - 13, 104, -40, scale: 1.3f);
        set.Apart("empty-bowl-at-the-pool", HouseFinds.Bowl, 168, Paving - 14, 126, scale: 1.1f);

        set.Named("bird-bath", SquareClay.BirdBath, -96, Paving, 160, scale: 0.98f);
        // The bath's water is at 60 * 0.98 = 58.8. This bird is at 62, about the height of the
        // rim; the next, at 58, is just in the water.
        set.Put(Sparrow.Real, -116, Paving - 62, 172, 40, scale: 0.9f);
        set.Put(Sparrow.Splashing, -90, Paving - 58, 160, -20, scale: 0.9f);
        set.Shape(Lanterns);
        set.Named("barrow-of-peanuts", SquareClay.Barrow, 330, Paving, 190, 24, scale: 1.1f);
        set.Shape(Footprints);
        set.Shape(Hopscotch);
        set.Shape(Near);
    }

    /// <summary>Rose and lilac slabs in a ring, grass around them.</summary>
    private static void Floor(Clay c)
    {
        Material grass = new(new(112, 158, 132), Grain.Cloth, 1, 1.4f), joint = new(new(146, 120, 132), Grain.Stone);
        // Three levels keep the surfaces apart: the grass is 2 below `Paving`, the joints lie
        // exactly on it, and the slabs rise 1 above. Footprints and chalk are placed by the slabs'
        // top.
        c.Block(grass, new(0, Paving + 32, -520), new(2600, 60, 900), 0.05f);
        c.Block(joint, new(0, Paving + 30, 170), new(1300, 60, 620), 0.05f);
        for (var row = 0; row < 11; row++)
            for (var i = -8; i <= 8; i++)
            {
                var z = 430 - row * 50f;
                // Every other row is shifted by half a slab. Slabs are 71 by 47 on steps of 74 by
                // 50, which leaves joints of 3.
                var x = i * 74 + row % 2 * 37f;
                c.Block(SquareClay.Stone.Lit((row * 5 + i * 3 + 40) % 6 * 0.035f - 0.1f), new(x, Paving + 3, z), new(71, 8, 47), 3);
            }
    }

    /// <summary>Hedges, round trees, and the roofs of other houses.</summary>
    private static void Far(Clay c)
    {
        // Bushes 150 wide stand 105 apart, so they close into one hedge; depth and height vary to
        // break up its outline.
        for (var i = 0; i < 17; i++)
            c.Bush(SquareClay.Pine.Lit(-0.06f), new(-840 + i * 105, Paving + 16, -640 - i % 3 * 30), 150, 130 + i * 37 % 70, i);
        foreach (var (x, high, number) in new[] { (-560f, 330f, 3), (-20, 250, 5), (420, 300, 8), (690, 360, 1) })
        {
            // The trunk ends at 0.6 of the height and the crown begins at 0.34, so the trunk's end
            // is hidden in it.
            c.Rod(new Material(new(126, 84, 96), Grain.Wood), 12, 8, 0, new(x, Paving, -560), new(x, Paving - high * 0.6f, -560));
            c.Bush(SquareClay.Leaf.Lit(-0.04f), new(x, Paving - high * 0.34f, -560), 220, high * 0.9f, number);
        }
    }

    protected override void Air(Scenery s)
    {
        s.OnBack(p => p.PutAt(OfficeClay.Bench.Seen(196, 10), 350, 1200, 3.3f, Footing.Free));
        s.InAir(p =>
        {
            foreach (var (i, (at, _)) in Hung().Index())
            {
                // 24 below the wire is about the middle of a lantern, which hangs 22 * 1.05 = 23
                // down.
                var middle = Lens.Seen(at + new Vector3(0, 24, 0));
                p.Glow(middle.X, middle.Y, 150, Papers[i], 0.26f);
            }
            p.Blend(new SKRect(0, 820, 1920, 1080), new SKColor(40, 24, 84).Fade(0), new SKColor(40, 24, 84).Fade(0.6f));
        });
    }

    /// <summary>The wire, from the kitchen to the glass house over lamp post and mast.</summary>
    private static readonly Vector3[] Hooks = [new(-436, -214, 30), new(-96, -141, -20), new(106, -136, -60), new(346, -152, -10), new(500, -200, 20)];

    /// <summary>Where it comes from the kitchen it is tied lower to the lamp post, below the giraffe's chin.</summary>
    private static readonly Vector3 LowerTie = new(-107, -117, -20);

    /// <summary>
    /// A straight line between two hooks plus a sag that is zero at both ends and greatest in the
    /// middle. Half way along span 1 that is (5, -138.5, -40), lowered by 30 to y = -108.5. The
    /// first span ends at the lower tie instead of the hook.
    /// </summary>
    private static Vector3 OnWire(int span, float share) => Vector3.Lerp(Hooks[span], span == 0 ? LowerTie : Hooks[span + 1], share) + new Vector3(0, MathF.Sin(share * MathF.PI) * (span == 0 ? 34 : 30), 0);

    /// <summary>
    /// Span and share for each lantern, with tilts of -4, 0 and 4 in turn. It has no random part,
    /// so the glow and the lanterns get the same places.
    /// </summary>
    private static (Vector3 At, float Tilt)[] Hung() =>
        [.. new[] { (0, 0.1f), (0, 0.68f), (1, 0.3f), (1, 0.68f), (2, 0.28f), (2, 0.64f), (3, 0.12f), (3, 0.56f) }.Select((at, i) => (OnWire(at.Item1, at.Item2), i % 3 * 4f - 4))];

    /// <summary>On the same line of sight, but behind the giraffe's neck.</summary>
    private static Vector3 FartherOff(Vector3 at)
    {
        // The eye is `Far` away and raised by `Above` degrees. Going 1.28 of the way from it to
        // the point, past the point itself, keeps the place in the picture but moves it back: z =
        // -12 becomes about -336, behind the giraffe at -250.
        var (sin, cos) = MathF.SinCos(Lens.Above * MathF.PI / 180);
        return Vector3.Lerp(new Vector3(0, -sin, cos) * Lens.Far, at, 1.28f);
    }

    private static void Lanterns(Clay c)
    {
        // Draws from one 24th of the span to another, both included, hence the + 1.
        void Wire(int span, int from, int to) => c.Rod(SquareClay.Dark, 0.9f, 0.9f, 0, [.. Enumerable.Range(from, to - from + 1).Select(i => OnWire(span, i / 24f))]);
        // The first span stops at 17, because the stretch from 17 to 23 passes the giraffe's neck
        // and is drawn further back below. Its second lantern, at 0.68 or 16.3, still hangs on the
        // near piece.
        for (var span = 0; span + 1 < Hooks.Length; span++)
            Wire(span, 0, span == 0 ? 17 : 24);
        Wire(0, 23, 24);
        // 0.9 * 1.28 = 1.15: thicker by as much as it is farther, so the wire looks equally thick
        // all along.
        c.Rod(SquareClay.Dark, 1.15f, 1.15f, 0, [.. Enumerable.Range(17, 7).Select(i => FartherOff(OnWire(0, i / 24f)))]);
        // Leads from the lower tie up to the hook where the next span starts.
        c.Rod(SquareClay.Dark, 0.9f, 0.9f, 0, LowerTie, LowerTie + new Vector3(0, -14, 0), Hooks[1]);
        foreach (var (i, (at, tilt)) in Hung().Index())
            using (c.At(at.X, at.Y, at.Z, 0, 0, tilt, 1.05f))
                c.Put(SquareClay.PaperLantern(Papers[i]));
    }

    /// <summary>Round and wet: somebody has tried the kitchen's door, and gone back.</summary>
    private static void Footprints(Clay c)
    {
        Material wet = new(new(92, 78, 108), Grain.Stone, 1, 0.3f);
        for (var i = 0; i < 22; i++)
        {
            var share = i / 21f;
            // The walk goes from the pool's side at x = 74 to -256 near the kitchen, in a bow that
            // comes up to 120 towards the viewer. Left and right prints lie 9 to either side of
            // it.
            var (x, z) = (74 - share * 330, 112 + MathF.Sin(share * MathF.PI) * 120 - share * 60);
            c.Ball(wet, new(x, Paving - 1, z + (i % 2 * 2 - 1) * 9), new Vector3(7.4f, 0.7f, 7));
            // Toes lie ahead, towards smaller x, with the middle one 2 further than the others.
            for (var toe = -1; toe <= 1; toe++)
                c.Ball(wet, new(x - 8 + toe * toe * 2, Paving - 1, z + (i % 2 * 2 - 1) * 9 + toe * 4.4f), new Vector3(2, 0.6f, 2));
        }
    }

    /// <summary>Chalk. In a zoo one hops to the tenth animal, and back.</summary>
    private static void Hopscotch(Clay c)
    {
        Material chalk = new(new(246, 234, 224), Grain.Stone, 1, 0.8f);
        void Line(float x1, float z1, float x2, float z2) => c.Rod(chalk, 0.8f, 0.8f, 0, new(x1, Paving - 0.9f, z1), new(x2, Paving - 0.9f, z2));
        // In force to the end, so the whole game is turned by 5 degrees and the numbers below are
        // in its own directions.
        using var turned = c.At(-20, 0, 0, 5);
        var (near, number) = (384f, 1);
        // Rows of one and two squares in turn, numbered from 1 to 6. Each row starts where the
        // last one ended, so `near` goes from 384 to 248.
        foreach (var wide in new[] { 1, 2, 1, 2 })
        {
            // Keeps each row centred: two squares start at -34 and have their middles at -17 and
            // 17.
            var (left, far) = (-17f * wide, near - 34);
            for (var i = 0; i < wide; i++)
                using (c.At(left + 17 + i * 34, Paving - 1, near - 17, 0, -90))
                    c.Raise(chalk, $"{number++}", new(0, 0, 0.2f), 17);
            Line(left, near, -left, near);
            Line(left, far, -left, far);
            for (var i = 0; i <= wide; i++)
                Line(left + i * 34, near, left + i * 34, far);
            near = far;
        }
        // The closing bow uses the value of `near` that the last row has left behind.
        c.Bend(chalk, 0.8f, 0.8f, 0, new(-30, Paving - 0.9f, near), new(-24, Paving - 0.9f, near - 20), new(0, Paving - 0.9f, near - 30), new(24, Paving - 0.9f, near - 20), new(30, Paving - 0.9f, near));
    }

    private static void Near(Clay c)
    {
        using (c.At(-330, Paving, 150, 20))
        {
            c.Turned(SquareClay.Brick, "M0 0L22 0L28 -30L31 -30L31 -36L0 -36Z", 1.4f);
            // The bush begins at 22, below the pot's rim at 36, so its foot is hidden inside.
            c.Bush(SquareClay.Leaf.Lit(0.08f), new(0, -22, 0), 66, 60, 4);
            for (var i = 0; i < 9; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                c.Blossom(Makings.Glaze(i % 2 == 0 ? new(252, 140, 150) : new(255, 216, 136)), SquareClay.Cream, new(sin * 24, -58 - cos * 13, 15 + MathF.Abs(cos) * 6), 7);
            }
        }
    }
}
