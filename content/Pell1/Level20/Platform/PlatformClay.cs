using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>What stands on the platform, in true centimetres.</summary>
internal static class PlatformClay
{
    public static readonly SKColor Rose = new(255, 142, 186), Chalky = new(226, 222, 216);

    public static readonly Material
        Tile = Glaze(new(64, 80, 126)), Wet = new(new(58, 68, 108), Grain.Stone, 1, 0.3f, 1) { IsMatt = true }, Chalk = Glaze(Chalky), Iron = new(new(92, 108, 150), Grain.Metal, 1, 0.5f, 0.4f),
        Tin = new(new(112, 138, 178), Grain.Metal, 1, 0.3f, 0.5f), Pink = new(Rose, Grain.None) { Glow = 0.62f }, White = new(new(255, 236, 240), Grain.None) { Glow = 0.55f },
        Yellow = Glaze(new(236, 178, 74)), Coral = Glaze(new(222, 92, 96)), Rust = new(new(206, 128, 66), Grain.Stone, 1, 0.8f), Toad = Glaze(new(84, 150, 78)), Oxide = new(new(168, 82, 70), Grain.Metal, 1, 0.5f, 0.3f), Teal = new(new(46, 112, 112), Grain.Metal, 1, 0.3f, 0.4f), Black = Glaze(new(40, 44, 74));

    /// <summary>Cast iron, as high as a tall hat. Its globe stands apart.</summary>
    public static Sculpture LampPost { get; } = new(c =>
    {
        c.Turned(Iron, "M0 0L15 0L14 -7L8 -12L6.4 -40L8 -44L5 -48L0 -48Z", 1);
        c.Turned(Iron.Lit(0.06f), "M0 -46L4.6 -46L3.4 -214L0 -214Z", 0.6f);
        foreach (var y in new[] { -98f, -160, -204 })
            c.Hoop(Yellow, y, 4.6f, 1.4f);
        foreach (var side in AnimalParts.Sides)
            c.Bend(Iron, 1.6f, 1.2f, 0, new(0, -184, 0), new(side * 12, -188, 0), new(side * 15, -198, 0), new(side * 10, -203, 0), new(side * 7, -198, 0));
        c.Turned(Iron, "M0 -211L9 -213L13 -220L10 -223L0 -223Z", 0.8f);
    });

    /// <summary>It runs by itself. Nobody has told it that the line is closed.</summary>
    public static Sculpture DrinksMachine { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            c.Block(Iron, new(side * 27, -3, 0), new(12, 6, 40), 2);
        c.Block(Chalk, new(0, -82, 0), new(76, 154, 46), 12);
        c.Block(Black, new(0, -112, 10), new(66, 74, 28), 6);
        c.Block(Pink, new(0, -112, 11.4f), new(62, 70, 28), 5);
        for (var i = 0; i < 3; i++)
            using (c.At(i * 19 - 19, -83, 29, scale: 1.16f))
                Bottle(c, i);
        c.Block(Black, new(-9, -57, 21), new(50, 26, 5), 2);
        for (var i = 0; i < 12; i++)
        {
            c.Block(Tin, ButtonAt(i), new(7, 7.4f, 3), 1.4f);
            c.Sign(Black, Drinks![i], ButtonAt(i) + new Vector3(0, 0, 1.5f), 4.6f, 0.4f);
        }
        c.Block(Coral, new(27, -57, 21), new(14, 26, 5), 2);
        c.Block(Black, new(27, -61, 23), new(2, 8, 3), 0.6f);
        c.Block(Chalk, new(0, -38.4f, 23), new(66, 9, 1.4f), 1);
        c.Raise(Coral.Lit(-0.2f), "PRICE", new(-9, -36.6f, 23.8f), 5.6f, 0.3f);
        for (var line = 1; line < 5; line++)        // a fingerprint
            c.Bend(Coral.Lit(-0.2f), 0.34f, 0.34f, 0, [.. Enumerable.Range(-7, 15).Select(i => MathF.SinCos(i * (0.3f + line % 2 * 0.08f) + line * 0.14f)).Select(at => new Vector3(15 + at.Sin * line * 0.86f, -38.2f - at.Cos * line * 1.02f, 24))]);
        c.Block(Black, new(0, -17, 10), new(54, 24, 28), 3);
        c.Block(Tin.Lit(0.12f), new(0, -30, 23), new(58, 3, 4), 1.2f);
        c.Block(Tin.Lit(0.12f), new(0, -5.4f, 24), new(58, 3, 8), 1.2f);
        c.Block(Chalk, new(0, -161, 2), new(58, 13, 34), 6);
        c.Raise(Coral, "COLD", new(0, -161, 19), 9, 1, Writing.Typewriter);
    });

    /// <summary>What it had, as long as it had something.</summary>
    private static readonly string[] Drinks = ["lemon", "cherry", "milk-carton", "coffee-cup", "grapes", "coconuts", "carrot", "billed-cap", "strawberry", "banana", "teapot", "water-drop"];

    private static Vector3 ButtonAt(int number) => new(number % 6 * 8 - 29, -62 + number / 6 * 10, 23.4f);

    /// <summary>The only one that isn't sold out.</summary>
    public static Sculpture LitButton { get; } = new(c =>
    {
        c.Block(new(new(255, 214, 226), Grain.None) { Glow = 0.5f }, ButtonAt(7) + new Vector3(0, 0, 0.6f), new(7.4f, 7.8f, 3), 1.5f);
        c.Sign(Coral, Drinks[7], ButtonAt(7) + new Vector3(0, 0, 2.2f), 5, 0.4f);
    });

    /// <summary>Over the tray.</summary>
    public static Sculpture DrinksFlap { get; } = new(c =>
    {
        c.Block(Tin.Lit(0.06f), new(0, -17.6f, 25.4f), new(52, 21, 2), 1.6f);
        c.Block(Black, new(0, -11.4f, 26.4f), new(26, 3, 1.4f), 1);
        c.Raise(Chalk, "PUSH", new(0, -20, 26.3f), 6, 0.4f);
    });

    public static void Bottle(Clay c, int number)
    {
        Material drink = new(new[] { new SKColor(250, 196, 84), new(232, 84, 96), new(104, 190, 190) }[number % 3], Grain.None, 1, 0, 1);
        c.Turned(drink, "M0 0L5.4 0L5.8 -2L5.8 -16L2.4 -24L2 -31L0 -31Z", 0.6f);
        c.Turned(Chalk, "M0 -31L2.5 -31L2.5 -33.6L0 -33.6Z", 0.4f);
        c.Turned(Chalk, "M0 -5L6.1 -5L6.1 -13L0 -13Z", 0.2f);
    }

    /// <summary>A desk of tin. Under its glass lies the whole line, as small as a toy.</summary>
    public static Sculpture Cabinet { get; } = new(c =>
    {
        c.Block(Iron, new(0, -4, 0), new(78, 8, 40), 2);
        c.Cut(Teal, "M-36 -6L36 -6L36 -84L-36 -84Z", 36, 3);
        for (var i = 0; i < 2; i++)
        {
            c.Block(Teal.Lit(0.1f), new(i * 35 - 17.5f, -42, 18.6f), new(31, 58, 2), 2);
            c.Ball(Yellow, new(i * 12 - 6, -44, 20.6f), 1.8f);
        }
        using var desk = c.At(0, -92, 4, nod: -38);
        c.Block(Tin.Lit(0.05f), new(0, 0, -4), new(82, 50, 8), 3);
        c.Block(Black, new(0, 0, 0), new(74, 42, 2), 2);
        c.Block(Makings.Cloth(new(64, 84, 128)), new(0, 0, 0.6f), new(72, 35, 2), 1);
        c.Block(Chalk, new(-31, 1, 2), new(7, 24, 2), 0.6f);
        c.Cut(Coral, "M-35.4 -10L-31 -15L-26.6 -10Z", 4, 0.6f);
        foreach (var (_, engine, _, to) in TrainsBoard.Waiting)
            c.Block(Makings.Glaze(Engines.All[engine].Colour), new(29, to * 5.7f - 15.4f, 2), new(13, 5.2f, 2), 0.8f);
    });

    /// <summary>Six trains, and all that each pulls. It hangs from the ceiling.</summary>
    public static Sculpture Board { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            c.Rod(Iron, 1, 1, 0, new(side * 56, -24, -2), new(side * 56, -170, -2));
        c.Block(Iron, new(0, 0, -2), new(142, 62, 5), 4);
        c.Block(Black.Lit(0.05f), new(0, 0, -0.4f), new(134, 54, 5), 2);
        for (var i = 0; i < 6; i++)
        {
            using var row = c.At(i % 2 * 66 - 60, i / 2 * 17 - 10, 3.4f);
            c.Rod(Tin, 0.5f, 0.5f, 0, new(-6, 0.4f, 0), new(55, 0.4f, 0));
            c.Put(Engines.Train(i));
        }
    });

    /// <summary>Red as far as one can see, which isn't far. Its glass stands apart.</summary>
    public static Sculpture Signal { get; } = new(c =>
    {
        c.Turned(Iron, "M0 0L11 0L10 -6L4 -10L3.2 -168L0 -168Z", 0.8f);
        c.Block(Black, new(0, -184, 0), new(27, 54, 12), 6);
        foreach (var y in new[] { -196f, -172 })
        {
            c.Ring(Iron.Lit(0.12f), new(0, y, 6), 9.4f, 1.9f);
            using (c.At(0, y, 10))        // a hood
                c.Cut(Black.Lit(0.12f), "M-11.8 1C-11.8 -15.4 11.8 -15.4 11.8 1L10.2 1C10.2 -13 -10.2 -13 -10.2 1Z", 11, 0.5f);
        }
        c.Ball(Glaze(new(60, 96, 92)), new(0, -172, 5), new Vector3(8, 8, 3));
        for (var i = 0; i < 5; i++)
            c.Rod(Iron, 0.9f, 0.9f, 0, new(-7, -30 - i * 26, 1), new(7, -30 - i * 26, 1));
    });

    public static Sculpture SignalGlass { get; } = new(c => c.Ball(new(new(255, 66, 78), Grain.None) { Glow = 0.85f }, new(0, -196, 6), new Vector3(8.6f, 8.6f, 4)));

    /// <summary>Its ticket was printed long ago.</summary>
    public static Sculpture TicketMachine { get; } = new(c =>
    {
        c.Block(Iron, new(0, -4, 0), new(50, 8, 34), 2);
        c.Block(Yellow, new(0, -72, 0), new(56, 132, 34), 8);
        c.Cut(Yellow.Lit(0.05f), "M-28 -128C-28 -152 28 -152 28 -128Z", 34, 3);
        c.Block(Black, new(0, -108, 16), new(42, 30, 4), 4);
        for (var i = 0; i < 3; i++)
            c.Ring(Material.Brass, new(i * 12 - 12, -108, 18.4f), 3.6f, 1);
        c.Block(Material.Brass, new(0, -81, 17), new(22, 13, 3), 3);
        c.Block(Black, new(0, -81, 18.6f), new(2.2f, 8, 2), 0.8f);
        c.Block(Black, new(0, -47, 16), new(40, 20, 6), 3);
        c.Block(Material.Brass, new(0, -38, 21), new(42, 3, 12), 1.2f);
        c.Block(Yellow.Lit(-0.16f), new(0, -17, 16.4f), new(42, 18, 2), 2);
        c.Ball(Chalk, new(0, -131, 17), new Vector3(9, 9, 1.6f));
        c.Sign(Coral, "ticket", new(0, -131, 18.2f), 12, 0.8f);
        foreach (var x in new[] { -16f, -9 })        // the lamps of the platform, on its glass
            c.Cut(Black.Lit(0.22f), FormattableString.Invariant($"M{x} -95L{x + 10} -121L{x + 13 + x / 9} -121L{x + 3 + x / 9} -95Z"), 36.4f, 0.1f);
        c.Bolts(Material.Brass, new(0, -66, 17), 47, 104, 1.3f);
        foreach (var (x, y) in new[] { (-25f, -10f), (24, -34), (-22, -74), (25, -92) })        // many have leant on it
            c.Worn(Yellow, new(x, y, 17), 7);
    });

    /// <summary>White enamel. Behind it somebody has chalked a small question mark.</summary>
    public static Sculpture PaySign { get; } = new(c =>
    {
        c.Block(Iron, new(0, 0, -1), new(62, 26, 3), 3);
        c.Block(Chalk, new(0, 0, 0), new(58, 22, 3), 2);
        c.Ring(Coral, new(-17, 0, 2), 6, 1.4f);
        c.Raise(Coral, "M", new(-17, 0.4f, 1.8f), 7, 0.8f);
        c.Bend(Black, 1.3f, 1.3f, 0, new(-6, 0, 2), new(12, 0, 2));
        c.Bend(Black, 1.3f, 1.3f, 0, new(6, -5, 2), new(12, 0, 2), new(6, 5, 2));
        c.Block(Black, new(21, 0, 2), new(7, 12, 1), 1);
        c.Raise(new(new(250, 246, 236), Grain.Stone), "?", new(40, 0, -2), 14, 0.6f, Writing.OldHand);
    });

    public static readonly Material Sage = new(new(112, 160, 158), Grain.Metal, 1, 0.3f, 0.5f);

    /// <summary>Whoever had it liked soup. Its door stands apart, in both states.</summary>
    public static Sculpture Locker { get; } = new(c =>
    {
        c.Feet(Iron, 56, 38, 4);
        c.Case(Sage, new(0, -78, 0), new(60, 144, 40), 3);
        c.Block(Sage, new(0, -116, 2), new(56, 3, 34), 0.8f);
        c.Garment(Cloth(new(64, 82, 148)), 2, 0, (new(-4, -106, 0), 4, 3), (new(-4, -98, 0), 15, 8), (new(-4, -62, 0), 16, 9), (new(-4, -24, 0), 18, 10));
        for (var i = 0; i < 3; i++)
            c.Ball(Material.Brass, new(-4, -92 + i * 15, 10), 1.5f);
        for (var i = 0; i < 4; i++)                 // soup in four kinds
            using (c.At(i * 12 - 18, -118, 4, i * 14 - 20, scale: 0.9f))
            {
                c.Turned(Tin, "M0 0L5.6 0L5.6 -13L0 -13Z", 0.5f);
                using (c.At(0, -6.6f, 6, scale: 0.5f))
                    SoupSticker(c, i);
            }
        using (c.At(16, -9, 6, -60))
            c.Put(Finds.Boot);
    });

    /// <summary>Red, open, and left for lunch.</summary>
    public static Sculpture ToolTray { get; } = new(c =>
    {
        var red = Glaze(new(206, 74, 74));
        c.Block(red, new(0, -8, 0), new(62, 16, 38), 1.6f);
        c.Block(Cloth(new(76, 92, 140)), new(0, -12, 0), new(57, 16, 33), 0.8f, cut: true);
        c.Block(red.Lit(-0.1f), new(12, -10, 0), new(1.6f, 9, 34), 0.6f);
        using (c.At(20.6f, -5, -4, 24, scale: 0.9f))
            c.Put(Finds.Sandwich);
        using (c.At(-14, -5, 11))
        using (c.At(0, 0, 0, roll: 0, scale: 0.62f))
            c.Put(Set.Lying(Finds.Spanner, 70));
    });

    public static Sculpture RaspInTheTray { get; } = new(c =>
    {
        using (c.At(-9, -5, -5))
            c.Put(Set.Lying(PlatformFinds.Rasp, 82));
    });

    public static Sculpture LockerDoor(bool isOpen) => new(c =>
    {
        using var door = c.At(-28, 0, 21, isOpen ? -104 : 0);
        c.Block(Sage.Lit(0.1f), new(28, -78, 0), new(56, 138, 3), 1.6f);
        for (var i = 0; i < 4; i++)
            c.Rod(Black, 1, 1, 0, new(14, -138 + i * 5, 1.8f), new(42, -138 + i * 5, 1.8f));
        if (isOpen)
            return;
        c.Block(Material.Brass, new(28, -88, 2), new(36, 20, 3), 2);
        for (var i = 0; i < 4; i++)
            c.Block(Chalk, new(i * 8 + 16, -88, 3.4f), new(6, 12, 2), 1);
        foreach (var (x, y, roll, number) in new[] { (16f, -58f, -9f, 0), (38, -48, 7, 1), (20, -28, 5, 2) })
            using (c.At(x, y, 2, roll: roll))
                SoupSticker(c, number);
    });

    /// <summary>Off a tin. All who worked here ate the same four soups.</summary>
    public static void SoupSticker(Clay c, int number)
    {
        var red = Glaze(new[] { new SKColor(222, 92, 96), new(236, 178, 74), new(104, 160, 122), new(226, 142, 92) }[number % 4]);
        c.Block(red, default, new(14, 17, 0.6f), 0.8f);
        c.Block(Chalk, new(0, -1, 0.3f), new(14, 6, 0.6f), 0.2f);
        c.Ball(red.Lit(0.3f), new(0, 5, 0.3f), new Vector3(3.4f, 1.6f, 0.5f));
        c.Raise(Black, "SOUP", new(0, -1, 0.6f), 4.4f, 0.3f);
    }

    /// <summary>In the wall. 82 wide, 206 high.</summary>
    public static Sculpture IronDoor { get; } = new(c =>
    {
        c.Block(Oxide, new(0, -103, 0), new(80, 204, 6), 2);
        foreach (var y in new[] { -186f, -128, -70, -14 })
        {
            c.Block(Oxide.Lit(0.14f), new(0, y, 3), new(78, 12, 3), 1.6f);
            for (var i = 0; i < 6; i++)
                c.Ball(Iron.Lit(0.32f), new(i * 13 - 32.5f, y, 4.8f), 1.9f);
        }
        foreach (var y in new[] { -172f, -36 })
        {
            for (var i = 0; i < 3; i++)
                c.Rod(i == 1 ? Iron : Rust, 2.6f, 2.6f, 0, new(-39, y - 8 + i * 6.4f, 5), new(-39, y - 4.8f + i * 6.4f, 5));
            c.Cut(Rust, $"M-38 {y - 6}L-12 {y - 3}L-8 {y}L-12 {y + 3}L-38 {y + 6}Z", 4, 0.8f);
        }
        c.Ring(Iron.Lit(0.3f), new(0, -157, 4), 13, 2.6f);
        c.Ball(new(new(128, 236, 190), Grain.None) { Glow = 0.55f }, new(0, -157, 3.4f), new Vector3(12, 12, 2));
        c.Block(Material.Brass, new(27, -99, 4), new(13, 26, 3), 3);
        c.Ball(Black, new(27, -104, 6), new Vector3(2.2f, 2.2f, 0.8f));
        c.Block(Black, new(27, -99.6f, 6), new(1.8f, 7, 1), 0.5f);
        c.Bend(Iron.Lit(0.3f), 2, 2, 0, new(27, -124, 4), new(27, -122, 11), new(27, -142, 11), new(27, -140, 4));
        foreach (var hinge in new[] { -164f, -28 })
            Rusts(c, Oxide, hinge);
    });

    /// <summary>Two thin runs below a hinge, as orange as rust is when it is wet.</summary>
    private static void Rusts(Clay c, Material on, float below)
    {
        foreach (var (x, length) in new[] { (-35f, 17f), (-29, 9) })
            for (var i = 0; i < 16; i++)
                c.Blush(on, new(240, 150, 62, 220), new(x, below + i * length / 16, 3), 1.5f - i * 0.06f);
    }

    /// <summary>It slept in here, with a light on.</summary>
    public static Sculpture Crate { get; } = new(c =>
    {
        Material pine = new(new(214, 160, 102), Grain.Wood, 1, 0.4f);
        c.Block(pine.Lit(-0.5f), new(0, -34, -24), new(84, 64, 3), 0.6f);
        for (var i = 0; i < 4; i++)
            c.Block(pine.Lit(i % 2 * 0.08f - 0.16f), new(0, -10 - i * 16, -22), new(86, 15, 3), 1);
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 4; i++)
                c.Block(pine.Lit(i % 2 * 0.06f - 0.06f), new(side * 42, -10 - i * 16, 0), new(4, 15, 48), 1);
        c.Block(pine, new(0, -2, 0), new(88, 4, 50), 1);
        foreach (var side in AnimalParts.Sides)
            c.Block(pine.Lit(0.12f), new(side * 40, -34, 25), new(9, 68, 4), 1.2f);
        c.Block(pine.Lit(0.1f), new(0, -66, 25), new(88, 8, 4), 1.2f);
        c.Block(pine.Lit(0.1f), new(0, -5, 25), new(88, 9, 4), 1.2f);
        Straw(c, 90, new(0, -5, 4), 36, 18, 7);
        c.Put(NightLight!);
        using (c.At(-12, -9, 8, 20, -60, 0, 0.8f))
            c.Put(Finds.OpenBook);
        using (c.At(30, -8, 14, -30, scale: 0.6f))
            c.Put(Finds.Banana);
        using (c.At(-28, -9, -8, 24, scale: 1.2f))
            c.Put(Finds.Teddy);
    });

    /// <summary>As small as a mushroom, and the same kind of friendly.</summary>
    public static Sculpture NightLight { get; } = new(c =>
    {
        using var there = c.At(20, -9, 2);
        c.Turned(Chalk, "M0 0L6 0L5 -9L0 -9Z", 0.8f);
        c.Ball(new(new(255, 204, 116), Grain.None) { Glow = 0.8f }, new(0, -13, 0), new Vector3(10, 8, 10));
    });

    public static void Straw(Clay c, int count, Vector3 at, float wide, float deep, float high)
    {
        Material straw = new(new(240, 200, 118), Grain.Cloth);
        for (var i = 0; i < count; i++)
        {
            var (x, z, turn) = (i * 0.7549f % 1 * 2 - 1, i * 0.5698f % 1 * 2 - 1, i * 2.4f);
            var middle = at + new Vector3(x * wide, -i * 0.3819f % 1 * high * (1 - x * x * 0.6f), z * deep);
            var (sin, cos) = MathF.SinCos(turn);
            c.Bend(straw.Lit(i % 4 * 0.07f - 0.12f), 0.6f, 0.5f, 0, middle - new Vector3(sin * 8, -1, cos * 5), middle - new Vector3(0, 1, 0), middle + new Vector3(sin * 8, 1, cos * 5));
        }
    }

    /// <summary>An engine that never got home, and looks like it. Its eyes are lamps.</summary>
    /// <param name="isAwake">Somebody has said "home".</param>
    public static Sculpture ToadEngine(bool isAwake) => new(c =>
    {
        c.Block(Toad, new(0, -104, -70), new(212, 168, 160), 40);
        c.Ball(Toad.Lit(0.06f), new(0, -86, 10), new Vector3(104, 66, 34), 16);
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Toad.Lit(0.04f), new(side * 62, -188, -8), new Vector3(37, 36, 34), 14);
            c.Ball(new(new(255, 226, 150), Grain.None) { Glow = 0.6f }, new(side * 62, -184, 6), new Vector3(28, 27, 28));
            c.Ball(Black, new(side * 58, isAwake ? -186 : -181, 27), new Vector3(13, 13, 10));
            c.Ball(White, new(side * 58 - 4, isAwake ? -191 : -184, 36), new Vector3(4, 4, 2));
            if (!isAwake)
                using (c.At(side * 62, -207, 8, 0, 0, side * 18))
                    c.Ball(Toad.Lit(0.12f), default, new Vector3(33, 16, 31));
            c.Ball(Toad.Lit(-0.24f), new(side * 14, -118, 42), new Vector3(4, 2.6f, 2));
        }
        if (isAwake)
            c.Bend(Black, 3.4f, 3.4f, 0, new(-86, -112, 32), new(-56, -78, 42), new(0, -62, 46), new(56, -78, 42), new(86, -112, 32));
        else
            c.Bend(Black, 3.4f, 3.4f, 0, new(-50, -74, 42), new(-26, -82, 45), new(0, -85, 46), new(26, -82, 45), new(50, -74, 42));
        c.Block(Black, new(0, -160, 8), new(58, 24, 10), 5);
        c.Raise(White, "HOME", new(0, -160, 14), 15, 1);
        c.Ring(Makings.Brass, new(0, -206, 8), 17, 5);
        c.Ball(new(new(255, 236, 176), Grain.None) { Glow = 1 }, new(0, -206, 6), new Vector3(15, 15, 9));
        c.Block(Chalk, new(0, -26, 24), new(190, 14, 16), 6);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Makings.Brass, new(side * 66, -26, 34), new(28, 18, 9), 5);
            foreach (var z in new[] { 0f, -110 })
                c.Ball(Black.Lit(0.2f), new(side * 50, -17, z), new Vector3(11, 19, 19));
        }
    });
}
