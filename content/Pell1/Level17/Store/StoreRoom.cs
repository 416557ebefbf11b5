/*
 * Models the store of the ruin in clay and hands it out as paintings: one background, and separate
 * pieces that the scene can lay over it. The single View serves them all: Build sets the shapes,
 * Light the lamps, and Air paints the shaft of noon and two blurred jars in front. A piece is
 * found by its name, so the string given to View.Part or View.Detail has to equal the one given to
 * set.Apart or set.Named. Bowl ties together the honey, the signs and the chalk squares.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>Jars as tall as a man, with hats. One shaft of noon falls on a bowl, and squares of chalk lead there.</summary>
internal sealed class StoreRoom() : WideSet(centimetre: 2.5f, above: 11, far: 900)
{
    /// <summary>
    /// Y grows downwards, so things stand at Soil, and what hangs is at Soil less its height. Back
    /// is the front face of the far wall, and a larger z is nearer to the viewer.
    /// </summary>
    private const float Soil = 132, Back = -190;

    /// <summary>Where the light falls.</summary>
    private static readonly Vector3 Bowl = new(70, Soil, 104);

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stand above the paintings; below
    /// them it would still be null when they call it.
    /// </summary>
    private static readonly StoreRoom View = new();
    public static Painting Ground { get; } = View.Background("store-of-the-ruin");
    public static Painting FallenJar { get; } = View.Detail("fallen-jar");
    public static Painting Hat { get; } = View.Part("highest-hat");
    public static Painting CabinetShut { get; } = View.Part("leaf-doors-from-afar");
    public static Painting TowerShut { get; } = View.Part("tower-door-from-afar");
    public static Painting SignTurned { get; } = View.Part("sign-turned-round");
    public static Painting SignBack { get; } = View.Part("sign-that-looks-at-the-wall");

    protected override Finish Finish { get; } = new(new SKColor(52, 26, 48), Contrast: 0.22f, Bloom: 0.56f, Corners: 0.46f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(74, 72, 114), new(66, 60, 96));
        s.Lamp(840, 60, 700, new(240, 208, 170), 0.66f, reach: 860, size: 120);
        // Air only paints the shaft; this lamp, by far the strongest at 2.3, lights the clay where
        // it lands. Its x of 1170 lies within the painted pool, 930 to 1350, so move the two
        // together.
        s.Lamp(1170, 640, 330, new(255, 222, 160), 2.3f, reach: 440, size: 60);
        s.Lamp(200, 420, 260, new(170, 220, 226), 0.3f, reach: 460, size: 60);
        s.OnBack(p => p.Fill(Whole, new(44, 28, 40)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(Walls);
        set.Put(new(c =>
        {
            CourtRoom.Doorway(c, StoreClay.Wall.Lit(0.1f), new(new(150, 206, 212), Grain.None) { Glow = 0.26f });
            c.Block(CourtClay.Chalk with { Glow = 0.2f }, new(0, -54, 20), new(99, 104, 7), 0.6f);
            foreach (var x in new[] { -36f, 0, 36 })
                c.Block(CourtClay.Chalk with { Glow = 0.2f }, new(x, -112, 20), new(20, 14, 7), 0.8f);
            c.Block(CourtClay.Blue with { Glow = 0.16f }, new(0, -7, 21), new(99, 14, 8), 0.6f);
        }), -356, Soil, -92, 56);
        set.Put(ToolWall.Tools, -236, Soil - 118, Back + 2, scale: 1.1f);
        foreach (var (x, z, size, number) in new[]
        {
            (26f, -140f, 1.66f, 1), (92, -146, 1.5f, 3), (148, -138, 1.5f, 4), (352, -92, 1.5f, 1), (388, 10, 1.7f, 3),
        })
            set.Put(new(c => StoreClay.Jar(c, number)), x, Soil, z, number * 20, scale: size);
        set.Put(new(c => StoreClay.Jar(c, 2, isOpen: true)), -162, Soil, -136, 8, scale: 1.3f);
        // The hat is a piece of its own, but it shares x, z and scale with the open jar before it,
        // and 99 * 1.3 = 128.7 lifts it to the top. Move or scale both, or it floats.
        set.Apart("highest-hat", new(c =>
        {
            c.Turned(new(new(120, 62, 56), Grain.Plaster, 1, 0.5f), "M0 1L27 2C28 -1 24 -4 18 -6L12 -24L8 -44L0 -48Z", 1.2f);
            c.Hoop(StoreClay.Gold, -8, 17, 2.4f);
            c.Ball(StoreClay.Gold, new(0, -49, 0), 4);
        }), -162, Soil - 99 * 1.3f, -136, scale: 1.3f);
        set.Shape(FromTheCeiling);
        // Case, contents and doors share one origin, which lies 76 above the foot: 132 - 76 * 1.12
        // = 46.88. Change the place or scale of one alone and the doors no longer fit.
        set.Put(BeetleCabinet.Case, -76, Soil - 76 * 1.12f, Back + 44, scale: 1.12f);
        set.Put(BeetleCabinet.Kept, -76, Soil - 76 * 1.12f, Back + 44, scale: 1.12f);
        set.Apart("leaf-doors-from-afar", new(c => BeetleCabinet.Doors(c, 0, isHome: false)), -76, Soil - 76 * 1.12f, Back + 44, scale: 1.12f);
        set.Put(TowerDoor.Frame, 244, Soil, Back + 16);
        // A separate shut leaf, so that the scene can hide it when the way into the tower opens.
        set.Apart("tower-door-from-afar", TowerDoor.Leaf(0), 244, Soil, Back + 16);
        set.Put(FoldingDesk, 88, Soil, -44, -8);
        set.Put(Furniture.Stool, 150, Soil, -10, 20);
        set.Put(MortarCorner.Mortar, -180, Soil, 70, scale: 1.3f);
        set.Put(Finds.Backpack, -250, Soil, 40, 20, scale: 1.1f);
        set.Put(Finds.Lantern, -112, Soil, 34, scale: 1.2f);
        set.Shape(Hopscotch);
        set.Named("fallen-jar", new(c =>
        {
            // The inner step puts the jar's foot 50 below the pivot, so the jar rolls about its
            // belly and not about its foot. The pivot lies 33 * 0.9 = 29.7 above the floor, which
            // leaves the jar resting on its side.
            using (c.At(0, -33 * 0.9f, 0, roll: -84, scale: 0.9f))
            using (c.At(0, 50, 0))
                StoreClay.Jar(c, 2, isOpen: true);
            // Fractions of i * 0.618 and i * 0.367 scatter the grains without chance, so they fall
            // alike each time. For i = 1, x is -62 - 0.618 * 56 = -96.6 and z is (0.367 - 0.5) *
            // 40 = -5.3.
            for (var i = 0; i < 46; i++)
                c.Ball(new(new(224, 178, 96), Grain.None, 1, 0, 0.2f), new(-62 - i * 0.618f % 1 * 56, -1 - i % 3 * 0.6f, (i * 0.367f % 1 - 0.5f) * 40), new Vector3(2.8f, 2, 2));
        }), 290, Soil, 150, -14);
        set.Put(StoreClay.HoneyBowl, Bowl.X, Bowl.Y, Bowl.Z, scale: 1.1f);
        set.Put(new(c => StoreClay.Ribbon(c, 1.3f)), Bowl.X - 34, Soil, Bowl.Z + 18, 20);
        set.Apart("sign-that-looks-at-the-wall", HoneyPlace.Sign(isBack: true), Bowl.X + 32, Soil, Bowl.Z - 8, -16, scale: 1.1f);
        set.Apart("sign-turned-round", HoneyPlace.Sign(isBack: false), Bowl.X + 32, Soil, Bowl.Z - 8, -16, scale: 1.1f);
    }

    private static void Walls(Clay c)
    {
        // Adding 80 keeps the sum positive even at x = -8, where % would otherwise give a negative
        // rest. There 40 % 7 = 5 gives a shade of 5 * 0.024 - 0.08 = 0.04. Blocks of 65.2 at steps
        // of 66 leave a joint of 0.8.
        for (var z = 0; z < 8; z++)
            for (var x = -8; x < 8; x++)
                c.Block((StoreClay.Floor with { IsMatt = true }).Lit((x * 5 + z * 3 + 80) % 7 * 0.024f - 0.08f), new(x * 66 + 33 + z % 2 * 20, Soil + 10, Back + 30 + z * 60), new(65.2f, 20, 59.2f), 1);
        for (var row = 0; row < 10; row++)
        {
            for (var i = -7; i < 7; i++)
                c.Block(StoreClay.Wall.Lit((i * 3 + row * 5 + 70) % 7 * 0.034f - 0.06f - row * 0.034f), new(i * 76 + 38 + row % 2 * 30, Soil - 19 - row * 38, Back - 12), new(75.2f, 37.2f, 24), 2);
            foreach (var side in AnimalParts.Sides)
                for (var i = 0; i < 6; i++)
                    c.Block(StoreClay.Wall.Lit((i * 3 + row * 5) % 7 * 0.022f - 0.38f), new(side * 440, Soil - 19 - row * 38, Back + 40 + i * 80 + row % 2 * 30), new(24, 37.2f, 79.2f), 2);
        }
        for (var i = 0; i < 9; i++)       // a row of beetles below the ceiling
            c.Sign(CourtClay.Yellow, "scarab-beetle", new(i * 92 - 368, Soil - 296, Back + 1), 30, 3);
        c.Block(StoreClay.Wall.Lit(-0.1f), new(0, Soil - 330, Back + 8), new(900, 16, 40), 3);
    }

    /// <summary>Maize, garlic and a net hang from a pole. Whoever put them there meant to come back.</summary>
    private static void FromTheCeiling(Clay c)
    {
        const float high = Soil - 266, z = Back + 70;
        Material rope = Makings.Cloth(new(196, 162, 104)), maize = new(new(224, 168, 62), Grain.Stone, 0.6f, 1), husk = Makings.Cloth(new(186, 168, 104)), garlic = Makings.Glaze(new(214, 200, 186));
        c.Bend(StoreClay.Wood.Lit(-0.1f), 5, 4, 0, new(-420, high + 4, z), new(-120, high - 2, z), new(160, high + 3, z), new(430, high - 3, z));
        foreach (var (i, x) in new[] { -330f, -268, -96, -34, 346, 398 }.Index())
        {
            // Three lengths of rope take turns: i * 5 % 3 runs 0, 2, 1, so the bundles hang 26, 44
            // and 35 below the pole.
            var low = high + 26 + i * 5 % 3 * 9;
            c.Rod(rope, 1.2f, 1.2f, 0, new(x, high - 3, z + 4), new(x, low + 4, z + 6));
            c.Ring(rope, new(x, high, z), 6.4f, 1.4f);
            for (var k = 0; k < 7; k++)
            {
                var (sin, cos) = MathF.SinCos(k * 0.9f);
                using var hangs = c.At(x + sin * 7, low + k % 3 * 7, z + 7 + cos * 5, roll: -sin * 22);
                // Positions 2 and 5 are garlic, at x = -96 and 398. The continue still ends this
                // placement, since hangs is disposed at the end of each pass.
                if (i % 3 == 2)
                {
                    c.Ball(garlic.Lit(k % 2 * 0.05f), new(0, 8, 0), new Vector3(6.4f, 6, 6));
                    c.Rod(husk, 1.6f, 0.8f, 0, new(0, 3, 0), new(0, -5, 0));
                    continue;
                }
                c.Ball(maize.Lit(k % 3 * 0.07f - 0.1f), new(0, 15, 0), new Vector3(4.4f, 13, 4.4f));
                foreach (var side in AnimalParts.Sides)
                    c.Bend(husk, 2.2f, 0.6f, 0, new(side * 1.6f, 3, 2), new(side * 4.6f, 7, 3), new(side * 6.4f, 15, 3));
            }
        }
    }

    /// <summary>Six squares of chalk. The last one is the bowl.</summary>
    private static void Hopscotch(Clay c)
    {
        Material chalk = new(new(228, 216, 196), Grain.Stone);
        // X counts squares back from the bowl, and a z of half a square either way sets 3 and 4
        // side by side, at -15 and +15. Steps of 30 leave a gap of 2 between squares 28 wide.
        foreach (var (i, (x, z)) in new[] { (-5f, 0f), (-4, 0), (-3, -0.5f), (-3, 0.5f), (-2, 0), (-1, 0) }.Index())
        {
            using var square = c.At(Bowl.X - 8 + x * 30 + 2, Soil, Bowl.Z + 8 + z * 30, -3 + i % 3 * 2);
            foreach (var side in AnimalParts.Sides)
            {
                c.Rod(chalk, 0.9f, 0.7f, 0, new(side * 14, 0, -14), new(side * 13.4f, 0, 14));
                c.Rod(chalk, 0.7f, 0.9f, 0, new(-14, 0, side * 14), new(14, 0, side * 13.6f));
            }
            using (c.At(0, 0, 8, nod: -90))
                c.Raise(chalk, $"{i + 1}", default, 20, 0.9f, Writing.YoungHand);
        }
    }

    /// <summary>Canvas and oak, with all that it had to carry on an eighth of April.</summary>
    private static Sculpture FoldingDesk { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            foreach (var z in AnimalParts.Sides)
                c.Rod(StoreClay.Wood, 2, 2, 0, new(side * 40, 0, z * 18), new(-side * 34, -72, z * 18));
        c.Block(StoreClay.Wood.Lit(0.1f), new(0, -74, 0), new(96, 4, 52), 1);
        c.Block(StoreClay.Canvas, new(0, -76.4f, 0), new(84, 1.4f, 42), 0.5f);
        // Here x serves twice, as place and as turn, so the candlestick at -34 also turns by -34.
        foreach (var (thing, x, z) in new[] { (Finds.Candlestick, -34f, -8f), (Finds.Spectacles, -16, -10), (CampFinds.EnamelMug, 4, -13), (Finds.Inkwell, 21, -12), (Finds.Compass, 36, 4) })
            using (c.At(x, -77, z, x, scale: 1.2f))
                c.Put(thing);
    });

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            using (var shaft = Paths.Polygon(new(740, -20), new(850, -20), new(1310, 880), new(1010, 880)))
                p.SoftFill(shaft, new SKColor(255, 226, 170).Fade(0.13f), 30);
            // The core lies within the shaft, so the middle gets both layers and the light fades
            // towards its edges. Both end at 880, the middle of the pool.
            using (var core = Paths.Polygon(new(776, -20), new(820, -20), new(1240, 880), new(1090, 880)))
                p.SoftFill(core, new SKColor(255, 236, 196).Fade(0.11f), 22);
            using (var pool = Paths.Oval(new SKRect(930, 800, 1350, 960)))
                p.SoftFill(pool, new SKColor(255, 214, 140).Fade(0.42f), 34);
        });
        s.Motes(new SKRect(880, 60, 1300, 880), 90, new(255, 232, 190));
        s.OutOfFocus(2.4f, () => s.OnBack(p =>
        {
            p.PutAt(Near(4, isOpen: false), 70, 1280, 3.4f, Footing.Free);
            p.PutAt(Near(1, isOpen: true), 300, 1330, 3.5f, Footing.Free);
        }));
    }

    /// <summary>More of them stand behind the viewer.</summary>
    private static Sculpture Near(int number, bool isOpen) => new Sculpture(c => StoreClay.Jar(c, number, hat: 2, isOpen)).Seen(number * 20, 14);
}
