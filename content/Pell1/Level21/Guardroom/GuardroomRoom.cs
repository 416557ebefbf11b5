/*
 * Models the guardroom as the inside of a round pot and hands out its pictures: the whole room as
 * Ground, and single things in it that a scene can show, hide or make touchable. Build shapes wall
 * and floor first, then Hang places things by angle along the wall, with OnWall turning angle,
 * height and distance into coordinates. A painting finds its thing by name, so the string in the
 * property and the one in Build must be spelled alike. Close-ups borrow the ground through Behind,
 * and Through shows it, darkened, in an arch.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level21.GuardroomClay;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>A room like the inside of a pot: round, riveted, with a rim. One mountain hangs on its wall, as often as it fits.</summary>
internal sealed class GuardroomRoom() : WideSet(centimetre: 2.8f, above: 4, far: 800)
{
    /// <summary>
    /// Here y grows downwards: Level is the y of the floor, and heights such as Rim are subtracted
    /// from it. Middle is the z of the pot's axis, which puts the wall straight ahead at 230 - 430
    /// = -200.
    /// </summary>
    private const float Level = 96, Radius = 430, Middle = 230, Rim = 280;

    /// <summary>
    /// A rectangle in the picture, typed in and not measured from the model. Whoever moves the box
    /// that Build hangs at 30 degrees has to move this as well.
    /// </summary>
    public static readonly SKRectI FirstAid = SKRectI.Create(1416, 336, 92, 98);

    /// <summary>
    /// Static members get their values from top to bottom, so View has to stand above the paintings
    /// that ask it. Rug and the sculptures further down are still unset at this moment, so Build
    /// must not run before the type is ready.
    /// </summary>
    private static readonly GuardroomRoom View = new();
    public static Painting Ground { get; } = View.Background("guardroom");
    public static Painting Pots { get; } = View.Part("pots-from-afar");
    public static Painting Pantry { get; } = View.Part("pantry-from-afar");
    public static Painting WhitePanes { get; } = View.Part("cupboard-of-white-panes");
    public static Painting ColouredPanes { get; } = View.Part("cupboard-of-coloured-panes");
    public static Painting MirroredPanes { get; } = View.Part("cupboard-of-mirrored-panes");
    public static Painting GateDown { get; } = View.Part("portcullis-from-afar");
    /// <summary>
    /// Detail goes with things that Build places by Named and that stay in the ground, Part with
    /// those placed by Apart. Changing one side means changing the other.
    /// </summary>
    public static Painting Boots { get; } = View.Detail("boots-before-the-fire");
    public static Painting Porthole { get; } = View.Detail("porthole");
    public static Painting Lunch { get; } = View.Detail("lunch-on-a-pot");
    public static Painting BlueDoor { get; } = View.Part("blue-door");
    public static Painting SteelDoor { get; } = View.Part("steel-door");

    protected override Finish Finish { get; } = new(new SKColor(58, 24, 54), Contrast: 0.36f, Bloom: 0.34f, Corners: 0.5f);

    /// <summary>What a close-up has behind it, from a place of the room on.</summary>
    public static void Behind(Painter p, float x, float y, float nearer = 2.4f) => p.BlurredAround(Ground, x, y, nearer);

    /// <summary>What one sees of it through an arch of stone. Beside the noon out there its fire is small.</summary>
    public static void Through(Painter p, SKRect arch)
    {
        // Half the width is the radius of the round top. An arch 100 wide and 200 high at 0, 0
        // gives M0 200, V50, a half circle of radius 50 to 100 50, and V200. It has to be at least
        // half as high as it is wide, or its sides would run the wrong way. The path is written
        // invariantly because a decimal comma would spoil it.
        var high = arch.Width / 2;
        using var opening = Paths.Parse(FormattableString.Invariant($"M{arch.Left} {arch.Bottom}V{arch.Top + high}A{high} {high} 0 0 1 {arch.Right} {arch.Top + high}V{arch.Bottom}Z"));
        using var inside = p.Inside(opening);
        // Every channel keeps 0.52 of itself, gets the same grey made of 0.05 red, 0.12 green and
        // 0.02 blue, and loses 0.05. White comes out as 0.52 + 0.19 - 0.05 = 0.66, and black stays
        // black. Alpha is left as it is.
        const float own = 0.52f, red = 0.05f, green = 0.12f, blue = 0.02f, off = -0.05f;
        using var dusk = new SKPaint
        {
            ColorFilter = SKColorFilter.CreateColorMatrix([own + red, green, blue, 0, off, red, own + green, blue, 0, off, red, green, own + blue, 0, off, 0, 0, 0, 1, 0]),
        };
        // The filter works on the layer as a whole when Restore lays it down, so the glimpse must
        // be drawn between the two calls.
        p.Canvas.SaveLayer(dusk);
        p.Glimpse(arch, Ground, x: 810, foot: 1000, size: 0.62f);
        p.Canvas.Restore();
    }

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(86, 94, 150), new(62, 62, 108));
        // This lamp and both glows in Air follow the stove by numbers only. If Build moves the
        // stove, they stay behind unless they are moved too.
        s.Lamp(830, 700, 380, new(255, 158, 72), 1.7f, reach: 430, size: 80);        // the fire
        s.Lamp(1240, 420, 900, new(206, 214, 240), 0.52f, reach: 1000, size: 110);
        s.OnBack(p => p.Fill(Whole, new(80, 44, 52)));
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        p.Glow(826, 870, 330, new(255, 160, 70), 0.34f);        // the fire, on the floor
        p.Glow(826, 680, 170, new(255, 190, 90), 0.3f);
    });

    protected override void Build(Set set)
    {
        set.Reach = 20;
        set.Shape(Pot);
        set.Shape(Floor);
        Hang(set, RoundWindow, -4, 196, name: "porthole", isPainted: true);
        Hang(set, CellDoor, -42, 0, 8);
        Hang(set, GuardroomClay.Hooks, -26.6f, 148, 6);
        Hang(set, GuardroomClay.Lift, -26.6f, 22, 8);
        // Both fillings hang at exactly the angle, height and distance of the empty lift above,
        // which belongs to the ground. Move the three together, or the pots will hang beside their
        // hatch.
        Hang(set, LiftWithPots, -26.6f, 22, 8, "pots-from-afar");
        Hang(set, LiftWithPantry, -26.6f, 22, 8, "pantry-from-afar");
        // The same cupboard three times in one place, for the scene to choose from. The function
        // tells which colour a pane gets, and null leaves it white.
        Hang(set, Cupboard(static _ => null), 6.6f, 0, 22, "cupboard-of-white-panes");
        Hang(set, Cupboard(static pane => pane), 6.6f, 0, 22, "cupboard-of-coloured-panes");
        // Keeps the row and turns the column round. If Across were 4, pane 5 would be in row 1,
        // column 1, and would take 4 + 3 - 1 = 6.
        Hang(set, Cupboard(static pane => pane / PanesBoard.Across * PanesBoard.Across + PanesBoard.Across - 1 - pane % PanesBoard.Across), 6.6f, 0, 22, "cupboard-of-mirrored-panes");
        Hang(set, ToTheComputers, 20.6f, 0, 8);
        // The class name is needed here: plain BlueDoor would be the painting declared above, not
        // the sculpture. The same goes for SteelDoor.
        Hang(set, GuardroomClay.BlueDoor, 20.6f, 0, 12, "blue-door");
        Hang(set, Furniture.FirstAid.Whole(), 30, 132, 10, scale: 0.8f);
        Hang(set, ToTheGate, 39.4f, 0, 8);
        Hang(set, GateFromAfar, 39.4f, 0, 8, "portcullis-from-afar");
        Hang(set, GuardroomClay.SteelDoor, 39.4f, 0, 12, "steel-door");
        Gallery(set);
        set.Named("lunch-on-a-pot", PotForATable, 92, Level, 300, 14);
        set.Put(Furniture.Stool, 168, Level, 224, 20, scale: 0.9f);
        // The boots carry their own distance from the middle in PairOfBoots, so x and z are 0
        // here. The rings of the floor reach up to Level - 4, and Level - 5 keeps the soles just
        // clear of them.
        set.Named("boots-before-the-fire", PairOfBoots, 0, Level - 5, 0);
        set.Put(GuardroomClay.Stove, -48, Level, -96, 4, scale: 0.9f);
    }

    /// <summary>Puts something along the round wall.</summary>
    /// <param name="angle">0 is the middle, 90 on the right.</param>
    /// <param name="high">How far its foot is above the floor.</param>
    /// <param name="off">How far it stands out of the wall.</param>
    /// <param name="name">If it can be taken away or change, or at least be touched.</param>
    /// <param name="isPainted">It stays where it is.</param>
    private static void Hang(Set set, Sculpture thing, float angle, float high, float off = 3, string? name = null, float scale = 1, float roll = 0, bool isPainted = false)
    {
        var at = OnWall(angle, high, off);
        // Without a name a thing melts into the ground and can't be asked for again. With one it
        // is either only marked there or kept apart as a picture of its own. The turn is -angle in
        // each case, so that its front looks at the middle of the pot.
        if (name == null)
            set.Put(thing, at.X, at.Y, at.Z, -angle, roll: roll, scale: scale);
        else if (isPainted)
            set.Named(name, thing, at.X, at.Y, at.Z, -angle, roll: roll, scale: scale);
        else
            set.Apart(name, thing, at.X, at.Y, at.Z, -angle, roll: roll, scale: scale);
    }

    private static Vector3 OnWall(float angle, float high, float off = 0)
    {
        // At 0 degrees this gives x 0 and z -200, at 90 degrees x 430 and z 230. A larger off
        // shortens the radius and so brings a thing into the room; a negative one puts it behind
        // the wall.
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return new(sin * (Radius - off), Level - high, Middle - cos * (Radius - off));
    }

    /// <summary>Copper below, violet enamel above, a rim, and the lid, which lies a little askew.</summary>
    private static void Pot(Clay c)
    {
        const int plates = 27;
        // Plates 0 to 26 stand at -65 to 65 degrees. Five degrees of this circle are about 37.5
        // long and a plate is 39 wide, so neighbours overlap a little. A larger Radius or a wider
        // step would open gaps between them.
        const float each = 5;
        for (var i = 0; i < plates; i++)
        {
            var angle = (i - plates / 2) * each;
            var at = OnWall(angle, 0);
            using var place = c.At(at.X, at.Y, at.Z, -angle);
            c.Block(Enamel.Lit(i * 5 % 4 * 0.015f), new(0, -190, -8), new(39, 250, 16), 0.3f);
            c.Block(Tarnished.Lit(i * 3 % 5 * 0.03f - 0.1f), new(0, -38, -5), new(37, 78, 16), 1.4f);
            // The copper's front is at -5 + 8 = 3, and that is where the rivets sit, half sunk.
            foreach (var y in new[] { -8f, -68 })
                c.Ball(Tarnished.Lit(0.2f), new(0, y, 3), new Vector3(2.8f, 2.8f, 1.6f));
        }
        // A hoop is one rod through 31 points from -69 to 69 degrees, a little further than the
        // plates go, so its ends lie beyond the last plate.
        void Hoop(Material m, float high, float thick, float off) =>
            c.Rod(m, thick, thick, 0, [.. Enumerable.Range(-15, 31).Select(i => OnWall(i * 4.6f, high, off))]);
        Hoop(Tomato, 84, 4, 0);
        Hoop(Copper, Rim, 11, 2);
        Hoop(Copper.Lit(-0.24f), Rim + 24, 16, -6);
    }

    /// <summary>In rings, like the bottom of a pan that somebody has scoured well.</summary>
    private static void Floor(Clay c)
    {
        Material stone = new(new(104, 92, 122), Grain.Stone, 1, 0.8f) { IsMatt = true };
        c.Block(stone.Lit(-0.7f), new(0, Level + 20, 120), new(1200, 30, 760), 1);
        using var middle = c.At(0, Level + 4, Middle - 40);
        for (var ring = 0; ring < 10; ring++)
        {
            // A ring begins every 46 and is 43 wide, which leaves a groove of 3. The last one runs
            // from 414 to 457.
            var (from, to) = (ring * 46f, ring * 46 + 43f);
            // Rings 0 to 2 are the rug, with the middle one dyed lighter. From ring 3 on it is
            // stone, in four shades that change from ring to ring.
            c.Turned(ring < 3 ? ring == 1 ? Rug.Of(new(122, 108, 118)) : Rug : stone.Lit(ring * 3 % 4 * 0.05f - 0.3f), FormattableString.Invariant($"M{from} 0L{to} 0L{to} -8L{from} -8Z"), 1);
            for (var i = 0; i < ring * 6 && ring > 2; i++)
            {
                // Joints between the stones: ring 3 has 18 of them, one every 20 degrees. Odd
                // rings are shifted by half a stone, so that joints don't run on from one ring to
                // the next.
                var (sin, cos) = MathF.SinCos((i + ring % 2 * 0.5f) * MathF.Tau / (ring * 6));
                c.Rod(stone.Lit(-0.6f), 1, 1, 0, new(sin * from, -8.6f, cos * from), new(sin * to, -8.6f, cos * to));
            }
        }
    }

    /// <summary>What they see when they look up from their soup.</summary>
    private static Sculpture RoundWindow { get; } = new(c =>
    {
        // Turned shapes stand upright around their axis. The nod of 90 lays the axis towards the
        // viewer, which makes a pane of the disc and a frame of the hoop.
        using (c.At(0, -34, 0, nod: 90))
        {
            c.Turned(new(new(140, 196, 228), Grain.None) { Glow = 0.5f }, "M0 -1L30 -1L30 -3L0 -3Z", 0.2f);
            c.Hoop(Copper, -3, 33, 5);
        }
        using (c.At(2, -18, 3))
            Watercolours.Relief(c, 42, 27, PeaMountain.Noon, thick: 1);
        c.Block(Makings.Glaze(new(88, 142, 186)), new(0, -14, 4), new(44, 8, 2.4f), 0.4f);
        for (var i = 0; i < 8; i++)
        {
            // Eight bolts, 45 degrees apart, around the pane's middle at y -34 and on the frame's
            // radius of 33. The first is at the top, since cos is subtracted.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            c.Ball(Makings.Brass, new(sin * 33, -34 - cos * 33, 8), 2.4f);
        }
    });

    private static readonly Material Rug = new(new(70, 78, 122), Grain.Cloth, 1.6f, 1) { IsMatt = true };

    /// <summary>Sun in stripes, where she has slept.</summary>
    private static Sculpture CellDoor { get; } = new(c =>
    {
        c.Put(Portal(new(112, 128, 172), new(186, 156, 124), -0.3f));
        // The stripes are 10 wide and 17 apart at the near edge, 8 wide and 14 apart at the far
        // one. That makes a flat cut look like light lying on a floor.
        for (var i = 0; i < 3; i++)
            c.Cut(new(new(255, 206, 112), Grain.None) { Glow = 0.6f }, FormattableString.Invariant($"M{-24 + i * 17} -8L{-14 + i * 17} -8L{-8 + i * 14} -28L{-16 + i * 14} -28Z"), 5.4f, 0.3f);
        using (c.At(-8, -30, 1, scale: 0.42f))
            c.Put(CellFurniture.LimpingTable(limps: 5));        // she has its shoe
    });

    /// <summary>Twelve screens, and before them a console.</summary>
    private static Sculpture ToTheComputers { get; } = new(c =>
    {
        c.Put(Portal(new(40, 92, 104), new(64, 96, 108), 0.2f));
        // Four in a row and three rows: columns at -25.5 to 25.5, rows at -132, -119 and -106.
        // Steps of 17 and 13 leave 1.6 between screens.
        for (var i = 0; i < 12; i++)
            c.Block(new(new(134, 226, 200), Grain.None) { Glow = 0.5f }, new((i % 4 - 1.5f) * 17, -132 + i / 4 * 13, 3), new(15.4f, 11.4f, 1.6f), 0.6f);
        c.Block(new(new(70, 150, 140), Grain.Metal), new(0, -78, 3), new(72, 30, 3), 1);
        using (c.At(12, -26, 4, scale: 0.36f))
            c.Put(Furniture.Stool);
    });

    /// <summary>Washing day, and behind it the gate.</summary>
    private static Sculpture ToTheGate { get; } = new(c =>
    {
        c.Put(Portal(new(146, 160, 186), new(176, 182, 194), 0.3f));
        c.Cut(new(new(150, 214, 246), Grain.None) { Glow = 0.5f }, "M2 -34L2 -96C2 -112 32 -112 32 -96L32 -34Z", 5, 0.4f);
        using (c.At(17, -58, 6))
            Watercolours.Relief(c, 27, 19, PeaMountain.Noon, thick: 0.6f);
        c.Block(new(new(232, 240, 240), Grain.None) { Glow = 0.5f }, new(17, -45, 6.4f), new(28, 21, 1), 0.4f);
        foreach (var (i, colour) in new SkiaSharp.SKColor[] { new(92, 142, 206), new(232, 228, 218), new(222, 120, 142), new(92, 142, 206) }.Index())
            c.Block(Makings.Cloth(colour), new(i * 15 - 24, -138 + i % 2, 4), new(12, 20, 1.6f), 0.8f);
    });

    private static Sculpture GateFromAfar { get; } = new(c =>
    {
        // Drawn in the coordinates of ToTheGate, whose opening goes from 2 to 32, and hung at the
        // same spot. The bars stand at 6 to 28.2 and at z 8, in front of the mountain at 6.
        for (var i = 0; i < 4; i++)
            c.Rod(Steel.Lit(-0.3f), 0.9f, 0.9f, 0, new(6 + i * 7.4f, -35, 8), new(6 + i * 7.4f, -104, 8));
        for (var i = 0; i < 3; i++)
            c.Rod(Steel.Lit(-0.3f), 0.8f, 0.8f, 0, new(3, -48 - i * 20, 8), new(31, -48 - i * 20, 8));
    });

    /// <summary>They dry before the fire.</summary>
    private static Sculpture PairOfBoots { get; } = new(c =>
    {
        foreach (var (x, z, turn) in new[] { (-128f, 20f, -34f), (-104, 44, -52) })
            using (c.At(x, 0, z, turn, scale: 1.3f))
                c.Put(Finds.Boot);
    });

    /// <summary>Fine days, rain, and next to it more rain.</summary>
    private static void Gallery(Set set)
    {
        // The index varies the sheets without chance, so the room looks the same each time it is
        // made. The third value of Sheet runs 0, 3, 2, 1 and begins again; the tilt goes from -4
        // to 4 degrees over nine pictures, and the tenth is back at -4.
        foreach (var (i, (angle, high, wide, rain)) in new[]
        {
            (-52f, 212f, 46f, 0), (-43.4f, 226, 44, 1), (-34.4f, 212, 50, 2), (-26.4f, 204, 44, 0),
            (5.6f, 206, 60, 0), (14.4f, 214, 48, 1), (24, 226, 46, 0), (33.4f, 206, 54, 0), (43, 224, 48, 2), (30.2f, 100, 22, 0),
        }.Index())
            Hang(set, Watercolours.Sheet(wide, rain, i * 3 % 4), angle, high, 1.4f, roll: i * 37 % 9 - 4);
    }

    /// <summary>One more mountain on a wall that is seen from near.</summary>
    /// <param name="y">Its lower edge.</param>
    public static void Picture(Set set, float x, float y, float z, float wide, int rain = 0, float roll = 0) => set.Put(Watercolours.Sheet(wide, rain, (int)wide), x, y, z, roll: roll);

    /// <summary>An upturned pot for a table, and lunch, as at any hour.</summary>
    private static Sculpture PotForATable { get; } = new(c =>
    {
        // The legs spread: one at x 28 leaves the pot at 24 and meets the floor at 33.6. Their
        // upper ends at -22 are hidden in the pot, which begins at -18. What stands on it uses
        // -52, the height of the upturned bottom.
        foreach (var (x, z) in new[] { (-28f, 16f), (28, 16), (0, -30) })        // a pot has become a table
            c.Rod(Wood, 3.6f, 2.8f, 0, new(x * 0.86f, -22, z * 0.86f), new(x * 1.2f, 0, z * 1.2f));
        c.Turned(Blue, "M0 -18L40 -18L40 -22L38 -24L36 -44C36 -50 32 -52 26 -52L0 -52Z", 1.4f);
        c.Hoop(Milk, -20, 40, 2.6f);
        foreach (var side in AnimalParts.Sides)
            c.Bend(Milk, 2.6f, 2.6f, 0, new(side * 37, -28, 0), new(side * 49, -27, 0), new(side * 49, -40, 0), new(side * 36, -41, 0));
        foreach (var (x, z) in new[] { (-17f, 6f), (13, 12), (4, -17) })
            CellFurniture.SoupBowl(c, new(x, -52, z), 1.1f);
        using (c.At(-2, -52, 22, 70, -88))
            c.Put(Finds.Spoon);
        using (c.At(26, -52, -8, 30))
            c.Put(Finds.Loaf);
    });
}
