/*
 * Models the room before the gate in clay, lights it and paints its pictures. Build sets the
 * ground, the jungle, the owl-shaped gate, the pond and the camp, while Light and Air add lamps,
 * far trees, the sunbeam and its dust. What is set with Put, Shape or Named belongs to the ground;
 * Apart pieces become parts that the scene can show, hide or hand over. The static paintings ask
 * the one View for them by name, so the strings in both places must agree.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level17.RuinLight;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>A gate like a sleeping owl. One sunbeam finds its way through the leaves, and it stands on the only stone where somebody needs it.</summary>
internal sealed class GateRoom() : WideSet(centimetre: 1.9f, above: 13, far: 1000)
{
    /// <summary>
    /// The y of the ground. Y grows downwards, so Soil - 4 is a little above it and -350 is high
    /// among the leaves. Sculptures with an origin of their own count from 0 and are put at Soil
    /// later.
    /// </summary>
    private const float Soil = 150;

    /// <summary>Where the beam comes through the leaves, and where it stands.</summary>
    private static readonly SKPoint Hole = new(1090, -60), Foot = new(1030, 800);

    /// <summary>
    /// Gate, Curtain and Compared are static too but stand further down, so they're still null
    /// while the paintings below are being declared. Build uses them and mustn't run before the
    /// whole class is initialised.
    /// </summary>
    private static readonly GateRoom View = new();
    public static Painting Ground { get; } = View.Background("gate");
    /// <summary>
    /// Leaves out the piece that Build names spyglass. SpyglassView takes this one as its room, or
    /// a blurred tube would stand behind the near one.
    /// </summary>
    public static Painting WithoutSpyglass { get; } = View.Background("gate-without-spyglass", without: "spyglass");
    public static Painting Creepers { get; } = View.Part("creepers-over-the-gate");
    public static Painting TurtleSteps { get; } = View.Part("turtle-steps");
    public static Painting TinOpener { get; } = View.Part("tin-opener-on-the-line");
    public static Painting Spyglass { get; } = View.Detail("spyglass");
    public static Painting Slab { get; } = View.Detail("slab");
    public static Painting Kitchen { get; } = View.Detail("camp-kitchen");
    public static Painting Chest { get; } = View.Detail("tool-chest");
    /// <summary>
    /// Lid, wax and open chest are laid over a chest that has no lid of its own in the ground.
    /// GateView also draws this lid into its blurred room.
    /// </summary>
    public static Painting ChestLid { get; } = View.Part("chest-lid-from-afar");
    public static Painting Wax { get; } = View.Part("wax-from-afar");
    public static Painting OpenChest { get; } = View.Part("open-chest-from-afar");
    public static Painting Mailbag { get; } = View.Detail("mailbag");
    /// <summary>Velmira before all this, with the card on which it is painted.</summary>
    public static Painting Compares { get; } = View.Part("velmira-compares");

    protected override Finish Finish { get; } = new(new SKColor(12, 50, 54), Contrast: 0.2f, Bloom: 0.55f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(132, 166, 150), new(104, 138, 122));
        // The high lamp lights the whole wood; the weak one below it has a short reach and makes
        // the warm spot where the beam lands. Their x of 1060 and 1030 go with Hole and Foot, so
        // move them together.
        s.Lamp(1060, -300, 420, new(255, 222, 140), 1.5f, reach: 2100, size: 90);
        s.Lamp(1030, 560, 430, new(255, 214, 120), 0.6f, reach: 560, size: 40);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 760), new(58, 112, 82), new(150, 196, 124), new(84, 140, 104));
            Lit(p, Whole, 0.75f);
            var dice = p.Dice(Whole);
            // From far to near: each layer is darker (0, 0.4 and 0.8 of the way to the dark
            // green), sharper, and has thicker trunks, up to 26 × 2.6 = 67.6. Bushes come after
            // the trunks of their layer and cover the feet.
            for (var layer = 0; layer < 3; layer++)
            {
                var colour = new SKColor(138, 186, 124).Mix(new(44, 104, 84), layer * 0.4f);
                for (var i = 0; i < 11; i++)
                {
                    var (x, wide) = (dice.Between(-40, 1960), dice.Between(12, 26) * (1 + layer * 0.8f));
                    // Invariant, because the decimal comma of some cultures would break the path.
                    using var trunk = Paths.Parse(FormattableString.Invariant($"M{x} -20L{x + wide} -20Q{x + wide * 0.8f} 400 {x + wide * 1.7f} 700L{x - wide * 0.7f} 700Q{x + wide * 0.2f} 400 {x} -20Z"));
                    p.SoftFill(trunk, colour, 9 - layer * 2);
                }
                // Bushes are 170 wide and 80 apart. Even if the dice push two neighbours apart by
                // 40 there's no gap, and the row runs past both sides of the picture.
                for (var i = 0; i < 26; i++)
                {
                    using var bush = Paths.Oval(Paths.Rect(i * 80 - 90 + dice.Between(-20, 20), 560 - layer * 6 + dice.Between(-34, 24), 170, 190));
                    p.SoftFill(bush, colour.Lit(dice.Between(-0.06f, 0.06f)), 10 - layer * 2);
                }
            }
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 40;
        set.Shape(c =>
        {
            c.Block(Moss.Lit(-0.2f), new(0, Soil + 30, -60), new(1500, 60, 760), 2);
            // i * 0.618f % 1 keeps the fraction, from 0 up to 1, which spreads things evenly
            // without dice and the same way each time. Mound 1 gets 0.618 × 1200 - 600 = 141.6,
            // mound 2 gets 0.236 × 1200 - 600 = -316.8.
            for (var i = 0; i < 16; i++)
                c.Ball(Moss.Lit(i % 4 * 0.06f - 0.26f), new(i * 0.618f % 1 * 1200 - 600, Soil + 6, i * 0.381f % 1 * 300 - 330), new Vector3(90, 18 + i % 3 * 8, 50), 12);
        });
        set.Shape(Foreground);
        set.Flags(10, Soil - 3, 66, 560, 200, 50);
        Undergrowth(set);
        Jungle(set);
        // Turtle steps, curtain and pond are centred on the same x of 226, the pond by numbers
        // inside its own shape. If the gate moves, they have to follow.
        set.Put(Gate, 226, Soil, -110);
        Pond(set);
        Camp(set);
        set.Apart("turtle-steps", new(c =>
        {
            // The numbers given to Turtle are 2, 4, 6, 8, 10 and 12; the pond uses 3, 7 and 11, so
            // none comes twice. The using ends each placement, or the next turtle would be set
            // relative to this one.
            foreach (var (i, (x, z)) in new[] { (-50f, 82f), (-22, 56), (8, 34), (30, 6), (6, -18), (22, -44) }.Index())
                using (c.At(x, -3, z, i * 70, scale: 1.15f))
                    c.Put(RuinClay.Turtle(i * 2 + 2));
        }), 226, Soil - 4, -10);
        set.Apart("creepers-over-the-gate", Curtain, 226, Soil, -10);
        set.Apart("velmira-compares", Compared, -186, Soil, 300, 56, scale: 1.75f);
        // x runs from -736 to 736 in steps of 92. i * 7 % 5 goes 0, 2, 4, 1, 3, so the depth jumps
        // between -410 and -346 and neighbours don't stand in a row.
        for (var i = 0; i < 17; i++)        // the wood doesn't end in a line
            set.Put(RuinClay.Bush(i + 20, 9, new((byte)(44 + i % 3 * 8), (byte)(104 + i % 4 * 8), 74)), i * 92f - 736, Soil + 6, -410 + i * 7 % 5 * 16, i * 70, scale: 1.9f + i * 5 % 4 * 0.3f);
        foreach (var (i, (x, z, size)) in new[] { (-500f, 120f, 1.9f), (-440, 190, 1.5f), (480, 170, 2), (530, 60, 2.2f), (-560, -40, 2.3f), (-330, -230, 1.9f), (30, -260, 1.8f), (420, -60, 1.4f) }.Index())
            set.Put(RuinClay.Bush(i), x, Soil + 4, z, i * 50, scale: size);
    }

    private static readonly Sculpture Compared = Puppets.Velmira.In(Pose.Standing with
    {
        RightHand = new(16, -124, 34), RightGrip = 0.7f, Look = -22, Nod = -2, Face = Expression.Of(Feeling.Calm) with { Lids = 0, Mouth = new(1.4f, 2.9f) },
    }, (c, pose) =>
    {
        // The card is placed from the fist of the pose, so it follows when RightHand changes.
        var hand = pose.Fist(1);
        using var card = c.At(hand.X + 1, hand.Y + 4, hand.Z + 1, -64, 0, 3, 1.6f);
        c.Put(BirthdayCards.All[^1]);
    });

    /// <summary>Cushions of moss, and a root that has come to look.</summary>
    private static void Foreground(Clay c)
    {
        foreach (var (i, (x, z, wide)) in new[] { (-430f, 262f, 90f), (-300, 296, 70), (-140, 286, 84), (20, 304, 66), (150, 276, 92), (310, 300, 74), (440, 262, 90) }.Index())
        {
            c.Ball(Moss.Lit(i % 3 * 0.07f - 0.12f), new(x, Soil + 6, z), new Vector3(wide, 15 + i % 3 * 5, 34));
            c.Ball(Moss.Lit(i % 3 * 0.07f - 0.08f), new(x + wide * 0.5f, Soil + 4, z + 14), new Vector3(wide * 0.6f, 14, 26), 8);
            for (var k = 0; k < 9; k++)
                c.Blade(new(x + (k - 4) * wide * 0.2f, Soil - 8, z + k * 7 % 5 * 4 - 6), 13 + k % 4 * 4, k * 47, 10, k * 19 % 60 - 30, Leaf.Lit(k % 4 * 0.07f));
        }
        Material bark = new(new(106, 92, 66), Grain.Wood, 1.4f, 0.8f);
        c.Bend(bark, 13, 5, 0, new(-560, Soil + 2, 250), new(-400, Soil - 8, 226), new(-250, Soil + 4, 246), new(-120, Soil - 3, 236), new(-40, Soil + 8, 250));
        c.Bend(bark.Lit(-0.08f), 11, 4, 0, new(560, Soil, 206), new(420, Soil - 9, 214), new(300, Soil + 2, 238), new(210, Soil + 8, 232));
    }

    /// <summary>Grass between the flags, toadstools, and what has fallen from above.</summary>
    private static void Undergrowth(Set set) => set.Shape(c =>
    {
        for (var i = 0; i < 130; i++)
        {
            var (x, z) = (i * 0.618f % 1 * 1060 - 530, i * 0.3819f % 1 * 420 - 170);
            // Keeps grass out of the pond, whose stones stand from about x 96 to 356, and leaves
            // every third tuft between the things of the camp. In front of the pond, from z 130,
            // it may grow.
            if (x is > 80 and < 370 && z < 130 || x is > -330 and < 60 && i % 3 > 0)
                continue;
            for (var blade = 0; blade < 4; blade++)
                c.Blade(new(x + blade * 4 - 6, Soil + 2, z), 15 + (i + blade) % 4 * 5, i * 40, 10, blade * 17 - 26, Leaf.Lit(i % 5 * 0.06f - 0.1f));
        }
        for (var i = 0; i < 34; i++)
            c.Ball(new Material(i % 3 == 0 ? new(214, 150, 62) : new(150, 170, 70), Grain.None, 1, 0, 0.2f), new(i * 0.7549f % 1 * 900 - 450, Soil - 4, i * 0.5698f % 1 * 260 - 60), new Vector3(6, 0.9f, 3.6f));
        foreach (var (x, z, size) in new[] { (-390f, 130f, 1f), (-374, 142, 0.7f), (-404, 144, 0.6f), (396, 130, 0.9f), (412, 140, 0.6f) })
            using (c.At(x, Soil + 2, z, scale: size * 1.7f))
                c.Put(Finds.Toadstool);
    });

    /// <summary>Trunks as wide as doors, and ropes of leaves between them.</summary>
    private static void Jungle(Set set)
    {
        Material bark = new(new(116, 112, 84), Grain.Wood, 1.4f, 0.8f);
        foreach (var (i, (x, z, thick)) in new[] { (-410f, -250f, 34f), (-180, -330, 26), (-20, -300, 38), (440, -270, 30), (-640, -120, 44) }.Index())
            set.Shape(c =>
            {
                c.Bend(bark.Lit(i % 3 * 0.08f - 0.1f), thick * 1.2f, thick, 0, new(x, Soil + 10, z), new(x + 8, 0, z), new(x - 12 + i * 6, -260, z), new(x, -460, z));
                for (var root = 0; root < 6; root++)
                {
                    // Six roots at 1.05 make 6.3, about one full turn, so they stand all round the
                    // trunk. Adding i turns them differently for each tree.
                    var (sin, cos) = MathF.SinCos(root * 1.05f + i);
                    c.Bend(bark.Lit(-0.1f), thick * 0.5f, 6, 10, new(x + sin * thick * 0.4f, Soil - 70, z + cos * thick * 0.4f), new(x + sin * thick * 1.3f, Soil - 20, z + cos * thick * 1.2f), new(x + sin * thick * 2.6f, Soil + 8, z + cos * thick * 2.2f));
                }
            });
        set.Shape(c =>
        {
            for (var i = 0; i < 9; i++)
            {
                var x = i * 118f - 520;
                c.Creeps(2.6f, 7, 26, i, new(x - 70, -350, -180 + i % 3 * 30), new(x, -230 + i * 37 % 70, -150), new(x + 80, -350, -170));
            }
            foreach (var x in new[] { -480, -330, -90, 60, 470 })
                c.Creeps(2, 6, 20, (int)x + 900, new(x, -360, -120), new(x + 8, -240, -110), new(x - 4, -130 + x % 50, -112));
        });
    }

    /// <summary>Two closed eyes, a beak, and a door where others have a belly.</summary>
    public static Sculpture Gate { get; } = new(c =>
    {
        var (stone, dark, light) = (Stone, Stone.Lit(-0.34f), Stone.Lit(0.12f));
        c.Block(new Material(new(34, 66, 60), Grain.Stone, 1), new(0, -110, -60), new(190, 230, 10), 1);                              // the way in
        for (var step = 0; step < 4; step++)
            c.Block(stone.Lit(-0.1f - step * 0.12f), new(0, -8 - step * 13, -6 - step * 14), new(164, 16, 18), 2);
        // The outline goes round the doorway as well (88 to either side, 206 high), so it's a real
        // opening with the steps behind it. The stone is 90 deep with its front at about z 45,
        // which is why eyes, feathers and creepers sit at 42 to 62.
        c.Cut(stone, "M-172 0L-168 -210C-172 -270 -160 -300 -176 -372C-130 -340 -70 -334 0 -334C70 -334 130 -340 176 -372C160 -300 172 -270 168 -210L172 0L88 0L88 -120C88 -176 54 -206 0 -206C-54 -206 -88 -176 -88 -120L-88 0Z", 90, 9);
        foreach (var side in new[] { -1, 1 })
        {
            // Odd rows are shifted by 6, like tiles. The innermost feather begins at 107 - 15 =
            // 92, so none hangs into the doorway, which ends at 88.
            for (var row = 0; row < 5; row++)                                                                                            // feathers
                for (var i = 0; i < 3; i++)
                    c.Ball(stone.Lit((row + i) % 3 * 0.06f - 0.05f), new(side * (107 + i * 25f + row % 2 * 6), -22 - row * 36, 44), new Vector3(15, 21, 7));
            c.Ring(light, new(side * 74, -258, 47), 47, 8);
            c.Ball(new(new(214, 190, 142), Grain.Stone, 1, 0.5f), new(side * 74, -258, 42), new Vector3(41, 41, 17));
            c.Bend(dark.Lit(-0.3f), 3.6f, 3.6f, 0, new(side * 74 - 31, -254, 56), new(side * 74 - 17, -240, 60), new(side * 74, -235, 61), new(side * 74 + 17, -240, 60), new(side * 74 + 31, -254, 56));
            for (var lash = -2; lash < 3; lash++)
                c.Rod(dark.Lit(-0.3f), 2.8f, 1.6f, 0, new(side * 74 + lash * 12, -236 - lash * lash * 3, 60), new(side * 74 + lash * 16, -224 - lash * lash * 4, 57));
            c.Bend(light, 8, 4, 0, new(side * 18, -296, 46), new(side * 78, -318, 48), new(side * 156, -346, 44));                           // brows
        }
        c.Cut(new(new(206, 166, 92), Grain.Stone, 1, 0.5f), "M-19 -256C-8 -266 8 -266 19 -256L0 -206Z", 120, 8);
        for (var i = 0; i < 26; i++)
            c.Ball(Moss.Lit(i % 4 * 0.06f - 0.1f), new(i * 13.4f - 168, -338 - MathF.Abs(i - 12.5f) * 1.4f, i * 17 % 60 - 20), new Vector3(15, 6, 15), i == 0 ? 0 : 4);
        foreach (var (i, x) in new[] { -150f, -120, 128, 158 }.Index())
            c.Creeps(3, 8, 19, i * 7, new(x, -352, 50), new(x + 6, -240, 58), new(x - 8, -130, 60), new(x, -40 - i * 13, 62));
        // Twelve numbers over the door.
        for (var i = 0; i < 12; i++)
        {
            // Centred on 5.5, between the sixth and the seventh, so there are six on each side.
            // They run from -1.29 to 1.29 radians on a bow of about 104, outside the doorway's 88;
            // the first lands near x -100, y -141.
            var (sin, cos) = MathF.SinCos((i - 5.5f) * 0.235f);
            c.Ball(dark, new(sin * 104, -112 - cos * 106, 46), new Vector3(6.4f, 6.4f, 2));
        }
    });

    private static void Pond(Set set) => set.Shape(c =>
    {
        c.Ball(new Material(new(36, 128, 96), Grain.None, 1, 0, 1), new(226, Soil - 4, 20), new Vector3(126, 3, 96));
        for (var i = 0; i < 34; i++)
        {
            // 34 stones in one full turn, on an oval slightly larger than the water (130 by 99
            // against 126 by 96), so they cover its edge.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 34);
            using (c.At(226 + sin * 130, Soil - 4, 20 + cos * 99, i * 47))
                c.Block(Stone.Lit(i % 5 * 0.05f - 0.16f), default, new(21, 13 + i % 3 * 4, 17), 4);
        }
        foreach (var (i, (x, z)) in new[] { (150f, 20f), (216, 60), (290, 10) }.Index())
            using (c.At(x, Soil - 6, z, i * 100 - 60, scale: 0.9f))
                c.Put(RuinClay.Turtle(i * 4 + 3));
        for (var i = 0; i < 7; i++)
            c.Ball(Leaf.Lit(0.1f), new(226 + i * 0.618f % 1 * 190 - 95, Soil - 7.4f, 20 + i * 0.41f % 1 * 110 - 55), new Vector3(13, 0.7f, 11));
    });

    /// <summary>As thick as an arm, down to the ground, and over all that lies before the door.</summary>
    private static Sculpture Curtain { get; } = new(c =>
    {
        for (var i = 0; i < 19; i++)
        {
            var x = i * 11.6f - 104;
            // x * x * 0.005f lowers the upper ends towards the sides, from -214 in the middle to
            // about -160, as the arch of the door does.
            c.Creeps(i % 4 == 0 ? 6 : 3.4f, 5, 27, i + 40, new(x * 0.9f, -214 + x * x * 0.005f, -46), new(x + i * 7 % 20 - 10, -140, -30), new(x * 1.1f, -70, i % 3 * 12 - 14), new(x * 1.24f, -6, 30 + i * 13 % 60));
        }
        // Two dark bodies under the leaves, so that neither pond nor doorway shows between them.
        // The first is a little wider than the ring of stones, the second a little wider than the
        // door.
        c.Ball(Leaf.Lit(-0.42f), new(0, -4, 36), new Vector3(140, 40, 96));
        c.Ball(Leaf.Lit(-0.5f), new(0, -100, -44), new Vector3(92, 120, 12));
        for (var i = 0; i < 130; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The root of i / 130 together with the turn of 2.4 gives a sunflower's pattern, as
            // dense at the rim as in the middle. far stays below 1, so the root in the height
            // never gets a negative number.
            var far = MathF.Sqrt(i / 130f);
            c.Blade(new(sin * far * 142, -6 - 36 * MathF.Sqrt(1 - far * far * 0.98f), 36 + cos * far * 98), 34, i * 137, 60 + i % 4 * 8, i * 40 % 60 - 30, Leaf.Lit(i * 0.618f % 1 * 0.4f - 0.26f));
        }
        c.Creeps(9, 4, 32, 92, new(-82, -204, -24), new(-44, -150, 4), new(6, -96, 16), new(34, -8, 70));
    });

    private static void Camp(Set set)
    {
        // A line from tree to tree, and what has been drying on it for seven years.
        set.Shape(c =>
        {
            // Pegs, socks and tin opener hang at places written out by hand along this line, so it
            // can't be bent differently without moving them.
            c.Bend(Makings.Cloth(new(206, 190, 150)), 1, 1, 0, new(-400, -128, -110), new(-230, -98, -40), new(-90, -92, -30), new(40, -116, -60), new(92, -134, -70));
            foreach (var (x, y) in new[] { (-250f, -102f), (-212, -97), (-170, -94), (-66, -92) })
                c.Block(Material.Oak, new(x, y + 2, -32), new(3, 9, 4), 0.8f);
        });
        set.Put(Finds.Sock, -250, -62, -36, scale: 1.6f);
        set.Put(Finds.Sock, -212, -58, -35, 20, scale: 1.6f);
        set.Put(Finds.Sock, -172, -70, -34, -10, scale: 0.9f);
        set.Apart("tin-opener-on-the-line", Finds.TinOpener, -118, -53, -30, 0, 0, 8, 1.7f);

        set.Named("spyglass", CampFinds.Spyglass, -164, Soil - 4, -20, -24, scale: 1.15f);
        set.Named("camp-kitchen", new(c =>
        {
            foreach (var (i, (x, z)) in new[] { (-32f, 0f), (0, -16), (32, -2), (0, 20) }.Index())
                using (c.At(x, -8, z, i * 33))
                    c.Block(Stone.Lit(i * 0.05f - 0.08f), default, new(36, 17, 29), 5);
            c.Ball(new Material(new(66, 60, 62), Grain.Stone, 1), new(0, -9, 2), new Vector3(19, 4, 15));
            foreach (var (x, z, size) in new[] { (-38f, 2f, 1.3f), (-10, -18, 1.3f), (2, 20, 0.9f) })
                using (c.At(x, -17, z, x, scale: size))
                    c.Put(CampFinds.EnamelMug);
        }), -290, Soil - 4, 70);
        // Chest, lid, wax and open chest repeat the same place, turn and scale. One that differed
        // would no longer fit on the others.
        set.Named("tool-chest", new(c => CampFinds.ToolChest(c, hasLid: false)), -66, Soil - 4, 96, 14, scale: 1.3f);
        set.Apart("chest-lid-from-afar", new(CampFinds.ChestLid), -66, Soil - 4, 96, 14, scale: 1.3f);
        set.Apart("wax-from-afar", new(c =>
        {
            using (c.At(0, -25, 26))
                c.Put(CampFinds.Wax);
        }), -66, Soil - 4, 96, 14, scale: 1.3f);
        set.Apart("open-chest-from-afar", new(CampFinds.OpenChest), -66, Soil - 4, 96, 14, scale: 1.3f);
        set.Named("mailbag", CampFinds.Mailbag, -180, Soil - 4, 150, -14, scale: 1.15f);
        set.Named("slab", new(c =>
        {
            c.Block(Stone.Lit(0.1f), new(0, -13, 0), new(78, 26, 56), 4);
            c.Block(Stone.Lit(0.16f), new(0, -29, 0), new(64, 8, 46), 3);
        }), 44, Soil - 4, 6, 10);
    }

    /// <summary>One column of gold, as thick as a tree.</summary>
    protected override void Air(Scenery s)
    {
        s.OnBack(p => p.Later(q =>
        {
            // Both outlines are measured from Hole and Foot and stop above Foot. The pale core is
            // narrower than the beam at either end, so the gold is strongest in the middle and
            // softer at the sides.
            using var beam = Paths.Parse(FormattableString.Invariant($"M{Hole.X - 62} {Hole.Y}L{Hole.X + 74} {Hole.Y}L{Foot.X + 92} {Foot.Y - 60}C{Foot.X + 70} {Foot.Y - 24} {Foot.X - 60} {Foot.Y - 24} {Foot.X - 88} {Foot.Y - 60}Z"));
            using var core = Paths.Parse(FormattableString.Invariant($"M{Hole.X - 30} {Hole.Y}L{Hole.X + 40} {Hole.Y}L{Foot.X + 54} {Foot.Y - 60}L{Foot.X - 48} {Foot.Y - 60}Z"));
            q.SoftFill(beam, new SKColor(255, 226, 140).Fade(0.3f), 18);
            q.SoftFill(core, new SKColor(255, 240, 180).Fade(0.3f), 14);
            q.Glow(Foot.X, Foot.Y - 110, 190, new(255, 220, 120), 0.26f);
            q.Glow(Hole.X, 0, 300, new(236, 255, 170), 0.5f);
        }));
        s.Motes(new SKRect(900, 100, 1180, 760), 60, new SKColor(255, 244, 190), 2);
        s.Motes(new SKRect(200, 200, 1700, 900), 40, new SKColor(214, 255, 190), 1.4f);
    }
}
