/*
 * Paints the cellar and cuts it into one background and a set of named parts that can be shown
 * over it. The static properties ask View for a painting by name, and Furnish draws the room and
 * marks each part with Apart under the same name, so the two strings have to change together.
 * Furnish lays floor, ceiling, walls and arches first, then leaves the coffee wall, the sink, the
 * shoe rack and the waiter to methods of their own. Things that replace one another, such as the
 * basket with legs and the basket with its guest, share an anchor and a scale so that nothing
 * jumps when they are swapped.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Three round arches. A storm lantern burns on the floor.</summary>
internal sealed class CellarRoom : Room
{
    private const float Floor = 720;

    private static readonly SKColor Flame = new(255, 168, 84);
    /// <summary>
    /// All three arches stand on Floor. The washing line hangs at 495, the middle of the first, and
    /// the shoe rack stands at 1450, near the middle of the last.
    /// </summary>
    private static readonly SKRect[] Arches =
        [new(300, 130, 690, Floor), new(730, 110, 1210, Floor), new(1250, 130, 1640, Floor)];

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stand above the properties that
    /// call it. WashingLine, WashTub and the basin are set further down, so Furnish must not run
    /// while these properties are still being filled.
    /// </summary>
    private static readonly CellarRoom View = new();
    public static Painting Ground { get; } = View.Background("pension-cellar");
    public static Painting CoffeeCabinetOpen { get; } = View.Part("coffee-cabinet-open");
    public static Painting WheelOnThePipe { get; } = View.Part("wheel-on-the-pipe");
    public static Painting SteamAtTheTap { get; } = View.Part("steam-at-the-tap");
    public static Painting ShoeRackInPlace { get; } = View.Part("shoe-rack");
    public static Painting ShoeRackAside { get; } = View.Part("shoe-rack-aside");
    public static Painting WaiterHere { get; } = View.Part("waiter-here");
    public static Painting WaiterThere { get; } = View.Part("waiter-there");
    public static Painting WaiterBowsHere { get; } = View.Part("waiter-bows-here");
    public static Painting WaiterBowsThere { get; } = View.Part("waiter-bows-there");
    /// <summary>
    /// The list index is the step number, and the names must match those that Waiter builds in its
    /// loop from 0 to 2.
    /// </summary>
    public static IReadOnlyList<Painting> WaiterGoes { get; } =
        [View.Part("waiter-goes-0"), View.Part("waiter-goes-1"), View.Part("waiter-goes-2")];
    public static IReadOnlyList<Painting> WaiterReturns { get; } =
        [View.Part("waiter-returns-0"), View.Part("waiter-returns-1"), View.Part("waiter-returns-2")];
    public static Painting BasketBeforeTheHat { get; } = View.Part("basket-before-the-hat");
    public static Painting HatThatFalls { get; } = View.Part("hat-that-falls");
    public static Painting CupInHisHands { get; } = View.Part("cup-in-his-hands");
    public static Painting QuorlInTheBasket { get; } = View.Part("quorl-in-the-basket");

    protected override Stage Stage { get; } =
        new(Left: 250, Ceiling: 20, Right: 1690, Floor: Floor) { Eye = new SKPoint(960, 400) };

    protected override Finish Finish { get; } =
        new(new SKColor(48, 18, 40), Contrast: 0.32f, Bloom: 0.5f, Corners: 0.5f, Grain: 2.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(122, 108, 136), new(126, 108, 130));
        // This is the light of the storm lantern, which is itself painted near the end of Furnish.
        // Whoever moves the lantern has to move this lamp, the shining oval and the glow as well.
        s.Lamp(700, 640, 470, Flame, 2, reach: 800, size: 16);
        s.Lamp(1380, 260, 760, new(140, 166, 250), 1.05f, reach: 820, size: 120);
        s.Lamp(330, 420, 300, new(120, 160, 255), 1.1f, reach: 460, size: 80);         // blue paper, where the stairs come down

        s.Floor((p, r) => p.Blocks(r, Material.Granite.Of(new(170, 138, 116)), 120, 76, vary: 0.22f));
        s.Ceiling((p, r) => p.Blocks(r, Material.Brick.Of(new(150, 86, 66)), 62, 28));
        s.Walls((p, r) => p.Blocks(r, Material.Brick.Of(new(188, 110, 82)), 62, 28, 2));
        s.On(s.Stage.LeftWall, new SKRect(40, 140, 460, Floor), p =>
        {
            var opening = new SKRect(130, 220, 350, Floor);
            // A negative shrink makes the surround 18 larger than the opening on each side. It is
            // painted as a whole arch, and the opening then covers its middle.
            using (var arch = Paths.Arch(opening.Shrink(-18, -18), 120))
                p.Form(arch, Material.Sandstone.Of(new(206, 150, 104)), 5, 5);
            using var hole = Paths.Arch(opening, 104);
            // The clip ends before the path is disposed, because the hole was declared outside
            // this block.
            using (p.Inside(hole))
            {
                p.Blend(opening, new(92, 116, 206), new(56, 70, 146));
                p.Shining(Paths.Box(opening), 0.5f);
                // Nine steps, each 38 high and 44 above the last, leave a gap of 6 between them.
                // The lowest runs from 674 to 712, the highest starts at 322, and the shade falls
                // from 0.2 to -0.2 on the way up.
                for (var i = 0; i < 9; i++)
                    p.Form(new SKRect(opening.Left, Floor - 46 - i * 44, opening.Right, Floor - 8 - i * 44),
                        PensionLight.DarkWood.Lit(0.2f - i * 0.05f), 2);
            }
        });
        s.OnBack(p =>
        {
            foreach (var arch in Arches)
                Niche(p, arch);
        });
        s.PutIn(DucksView.Frieze, 1076, 280, 6, 2.05f, hangs: true);
        s.PutIn(CupsView.Board, 510, 302, 10, 2.26f, hangs: true);
        s.PutIn(WashingLine, 495, 470, 16, hangs: true);
        CoffeeWall(s);
        Sink(s);
        Rack(s);
        Waiter(s);
        // Both basket parts use Basin, Centimetre and the same tilt of 14, so the burglar can take
        // the place of his two legs without the wicker moving.
        s.Apart("quorl-in-the-basket", () => s.Flat(260, new SKRect(180, 480, 860, 980),
            p => p.PutAt(SitsInLaundry.Seen(14, 14), Basin.X, Basin.Y, Centimetre)));
        s.Apart("cup-in-his-hands", p => p.Put(PensionThings.FullCup, 570, 776, 34, Footing.Free));
        s.Apart("basket-before-the-hat", () => s.Flat(260, new SKRect(180, 600, 860, 980),
            p => p.PutAt(Laundry(hasLegs: true).Seen(0, 14), Basin.X, Basin.Y, Centimetre)));
        s.Apart("hat-that-falls",
            () => s.Flat(262, new SKRect(330, 600, 760, 940), LandedHat));
        // The lantern belongs to no named part, so it stays whichever parts are shown. Its glow is
        // centred on the flame at 896 and not on the foot at 990.
        s.Flat(470, new SKRect(560, 700, 960, 1080), p =>
        {
            p.Put(Lanterns.Storm(Material.Iron.Of(new(206, 96, 66)), isLit: true), 758, 990, 190);
            p.Shining(Paths.Oval(new SKRect(724, 862, 792, 936)), 0.8f);
            p.Later(q => q.Glow(758, 896, 230, Flame, 0.8f));
        });
        s.Furnish(WashTub, 1165, 425, -14);
        s.Furnish(CellarFurniture.Coals, 1400, 600, -24);
        s.Motes(new SKRect(400, 300, 1400, 900), 50, Flame);
    }

    /// <summary>From one side of the arch to the other: what the guests have left to be washed.</summary>
    private static Sculpture WashingLine { get; } = new(c =>
    {
        // The cord sags from -4 at the ends to 4 in the middle, and the brass balls sit exactly on
        // its two ends.
        c.Bend(Cloth(Cream), 0.8f, 0.8f, 0, new(-84, -4, 0), new(-40, 2, 0), new(0, 4, 0), new(40, 2, 0), new(84, -4, 0));
        foreach (var side in new[] { -1, 1 })
            c.Ball(Brass, new(side * 84, -4, 0), 2.6f);
        foreach (var (x, wide, high, color) in new[] { (-58f, 34f, 52f, Mustard), (-18, 30, 38, Cream), (56, 40, 46, Sky) })
        {
            var cloth = Cloth(color);
            // Six rods side by side make one cloth. They are spaced by a sixth of the width above
            // and by slightly more below, so the cloth flares, and every second hem comes 2.4
            // forward to make folds. The first rod takes 0 where the others take 3, as no fold of
            // its own cloth stands before it.
            for (var fold = 0; fold < 6; fold++)
                c.Rod(cloth, 2.2f, 4, fold == 0 ? 0 : 3, new(x + (fold - 2.5f) * wide / 6, 3, 1),
                    new(x + (fold - 2.5f) * wide / 5.6f, high, fold % 2 * 2.4f + 1));
            c.Block(Cloth(Red), new(x, high - 5, 4.2f), new(wide + 4, 2.6f, 7), 1);
            foreach (var side in new[] { -1, 1 })
                c.Block(Oak, new(x + side * wide * 0.36f, 2, 3.4f), new(1.8f, 8, 2.4f), 0.5f);
        }
        // The stockings hang in the gap between the second cloth, which ends at about x = -3, and
        // the third, which begins at about 36. Their coordinates are local, so the peg turns with
        // the stocking.
        foreach (var (x, turn) in new[] { (12f, 4f), (24, -5) })
            using (c.At(x, 3, 1, 0, 0, turn))
            {
                c.Bend(Cloth(Red), 3, 3.2f, 0, new(0, 0, 0), new(0, 14, 0), new(0, 22, 0), new(9, 25, 1));
                c.Rod(Cloth(Cream), 3.4f, 3.4f, 0, new(0, 1, 0), new(0, 4, 0));
                c.Block(Oak, new(0, -1, 3), new(1.8f, 8, 2.4f), 0.5f);
            }
    });

    /// <summary>Suds, and the board that belongs to them.</summary>
    private static Sculpture WashTub { get; } = new(c =>
    {
        var wood = Oak.Of(new(176, 120, 74));
        for (var i = 0; i < 20; i++)
        {
            // Twenty staves stand 18 degrees apart, and they lean outwards from a radius of 26 at
            // the foot to 31 at the rim.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 20);
            c.Rod(wood.Lit(i % 3 * 0.06f), 4.4f, 5, i == 0 ? 0 : 0.4f, new(sin * 26, -4, cos * 26), new(sin * 31, -31, cos * 31));
        }
        // The hoop follows the flare: at y = -9 the staves' axis is about 26.9 from the middle and
        // their thickness 4.5, which gives 31.4. A hoop at another height needs another radius.
        c.Hoop(Steel, -9, 31.4f, 1.3f);
        c.Hoop(Steel, -26, 34.6f, 1.3f);
        c.Turned(Cloth(Sky), "M0 -20L29 -20L29 -28L0 -28Z", 1);
        // The suds wind outwards to a radius of 21.6, inside the water's 29, and their sizes
        // repeat as 4, 7, 6, 5.
        for (var i = 0; i < 13; i++)
            c.Ball(White, new(MathF.Sin(i * 2.4f) * i * 1.8f, -29, MathF.Cos(i * 2.4f) * i * 1.8f), 4 + i * 7 % 4, i == 0 ? 0 : 1);
        using (c.At(8, -22, -14, 0, -14, 8))
        {
            foreach (var side in new[] { -1, 1 })
                c.Block(wood.Lit(0.14f), new(side * 13, -18, 0), new(4, 44, 4), 1);
            c.Block(wood.Lit(0.14f), new(0, -36, 0), new(26, 7, 3.4f), 1);
            // The rods are 3.4 thick but only 3.2 apart, so they overlap and close into one ribbed
            // sheet.
            for (var row = 0; row < 8; row++)
                c.Rod(Steel, 1.7f, 1.7f, row == 0 ? 0 : 0.4f, new(-12, -30 + row * 3.2f, 0), new(12, -30 + row * 3.2f, 0));
        }
    });

    private static void Niche(Painter p, SKRect r)
    {
        // The rise is a little less than half the width, which keeps the arch nearly round: 390
        // wide gives 179.4.
        var rise = r.Width * 0.46f;
        // Growing the rectangle by 26 would also push its foot below the floor, so the bottom is
        // set back to that of the niche. The stones come first because the slate then covers all
        // but their rim.
        using (var stones = Paths.Arch(r.Shrink(-26, -26) with { Bottom = r.Bottom }, rise + 22))
            p.Form(stones, Material.Sandstone.Of(new(214, 150, 100)), 6, 8);
        using var hole = Paths.Arch(r, rise);
        using (p.Inside(hole))
            p.Blocks(r, PensionLight.Slate, 62, 28);
        p.Hollow(hole, 34, 0.9f);
    }

    private static void CoffeeWall(Scenery s)
    {
        // The closed safe, the things above it and the open cabinet all take their position from
        // this rectangle, so it can be shifted sideways in one place. The heights of the mill and
        // the teapot are fixed and would not follow.
        var cabinet = new SKRect(756, 520, 940, Floor);
        s.Furnish(CellarFurniture.Safe, cabinet.MidX, 42);
        s.PutIn(TubesView.Rack, cabinet.MidX, cabinet.Top, 40, 1.86f);
        s.PutIn(Finds.CoffeeMill, cabinet.MidX - 54, 397, 40, 3);
        s.PutIn(Finds.Teapot, cabinet.MidX + 16, 397, 40, 2.6f);
        s.Apart("coffee-cabinet-open", () => s.On(s.Stage.Facing(82), new SKRect(640, 500, 980, Floor + 10), p =>
        {
            var inside = cabinet.Shrink(14, 16);
            p.Fill(inside, new(112, 40, 58), 8);
            p.Hollow(inside, 26, 8);
            p.Form(new SKRect(inside.MidX - 32, inside.Bottom - 30, inside.MidX + 32, inside.Bottom - 8), Material.Velvet.Of(new(186, 66, 88)), 8);
            p.Put(Finds.CoffeeMill, inside.Left + 28, inside.Bottom - 6, 54);
            p.Put(Finds.Urn, inside.Right - 26, inside.Bottom - 6, 52);
            // The door leaf is hinged on the left edge and grows by 14 above and below towards its
            // free side, as if it swung at the viewer. Its corners are (770, 536), (686, 522),
            // (686, 718) and (770, 704).
            p.Form($"M{inside.Left} {inside.Top}L{inside.Left - 84} {inside.Top - 14}"
                + $"L{inside.Left - 84} {inside.Bottom + 14}L{inside.Left} {inside.Bottom}Z",
                Material.Iron.Of(new(124, 130, 150)), 4);
        }));
    }

    private static void Sink(Scenery s)
    {
        s.PutIn(CellarFurniture.Pipe, 1090, 520, 12, hangs: true);
        // The wheel is painted on the plane at 12, the depth at which the pipe hangs, so that it
        // sits on the pipe's hub.
        s.Apart("wheel-on-the-pipe",
            () => s.On(s.Stage.Facing(12), new SKRect(1010, 340, 1180, 500),
                p => p.Put(PensionThings.ValveWheel, 1090, 468, 96, Footing.Hanging)));
        s.Furnish(CellarFurniture.Sink, 1090, 58);
        s.Apart("steam-at-the-tap", () => s.On(s.Stage.Facing(60), new SKRect(1020, 330, 1220, 610), p =>
        {
            // Five puffs climb from 574 to 420, swaying from side to side and growing from 16 to
            // more than 30 as they rise.
            foreach (var (x, y, size) in new[] { (1122f, 574f, 16f), (1112, 544, 24), (1132, 508, 30),
                (1112, 464, 36), (1140, 420, 34) })
                p.SoftFill(Paths.Circle(x, y, size), new SKColor(196, 216, 236).Fade(0.36f), 12);
            p.Shining(Paths.Oval(new SKRect(1060, 380, 1190, 600)), 0.5f);
        }));
    }

    /// <summary>Three shelves of odd shoes, as high as a door.</summary>
    private static void Rack(Scenery s)
    {
        // One name covers both the rack and the light at its side, so the two appear and vanish
        // together.
        s.Apart("shoe-rack", () =>
        {
            s.Furnish(CellarFurniture.ShoeRack, 1450, 26);
            // Behind it a lamp is on.
            s.On(s.Stage.Facing(41), new SKRect(1560, 280, 1660, Floor + 10), p =>
            {
                p.Later(q =>
                {
                    // Seven glows, from 350 to 710, overlap into a single strip of light along the
                    // rack's edge.
                    for (var y = 350; y < Floor; y += 60)
                        q.Glow(1596, y, 64, new(255, 204, 110), 0.3f);
                });
            });
        });
        s.Apart("shoe-rack-aside", () =>
        {
            s.OnBack(p =>
            {
                // The doorway is centred on 1450, where the full rack stands in the other part.
                // Showing both parts at once would put that rack in front of the way out.
                using var hole = Paths.Arch(new SKRect(1330, 290, 1570, Floor), 110);
                // Green tiles, and an iron door at the end of them.
                using (p.Inside(hole))
                {
                    p.Blocks(new SKRect(1330, 290, 1570, Floor), PensionLight.Tiles.Lit(-0.1f), 30, 30, 2, shift: 0, vary: 0.24f);
                    // The floor narrows by 54 on each side over a height of 64, which gives the
                    // passage its depth. The iron door stands on the far edge, so both use Floor -
                    // 64.
                    p.Form($"M1330 {Floor}L1384 {Floor - 64}L1516 {Floor - 64}L1570 {Floor}Z",
                        Material.Tile.Of(new(170, 144, 88)), 2);
                    p.Put(BackDoorFurniture.IronDoor.Seen(0, 0), 1450, Floor - 64, 214);
                }
                p.Shining(hole, 0.45f);
                p.Hollow(hole, 22);
            });
            // The rack pushed aside is the empty one, turned by -70 to show its side.
            s.Furnish(CellarFurniture.EmptyShoeRack, 1636, 116, turned: -70);
        });
    }

    /// <summary>He stands before one arch or before another, bows, and is on his way before anybody has run there.</summary>
    private static void Waiter(Scenery s)
    {
        const float z = 130;
        // Here and There are measured in the picture, while PutIn wants a place on the stage.
        // FromPicture takes a rectangle, so x goes in as one without width and only its left edge
        // is read back for the depth z.
        void Stand(string name, Sculpture him, float x) =>
            s.Apart(name, () => s.PutIn(him, s.Stage.FromPicture(new SKRect(x, 0, x, 0), z).Left, s.Stage.Floor, z));
        Stand("waiter-here", NightPeople.Waiter(Pose.Standing with { Look = -14 }).Seen(-18), Here);
        Stand("waiter-there", NightPeople.Waiter(Pose.Standing with { Look = 18 }).Seen(20), There);
        Stand("waiter-bows-here", NightPeople.Waiter(NightPeople.Bow).Seen(-24), Here);
        Stand("waiter-bows-there", NightPeople.Waiter(NightPeople.Bow).Seen(24), There);
        // All three steps of a walk stand on the same spot, Here when he goes and There when he
        // returns. The paintings move his legs and do not carry him across the room.
        for (var step = 0; step < 3; step++)
        {
            Stand($"waiter-goes-{step}", NightPeople.WaiterWalks(step).Seen(-66), Here);
            Stand($"waiter-returns-{step}", NightPeople.WaiterWalks(step).Seen(66), There);
        }
    }

    /// <summary>Where he stands in the picture.</summary>
    public const int Here = 1420, There = 470;

    private const float Centimetre = 2.9f;

    /// <summary>
    /// The anchor for the basket, and for the hat as an offset from it.
    /// </summary>
    private static readonly SKPoint Basin = new(520, 886);

    private static readonly Material Trousers = Cloth(new(52, 50, 66));

    /// <summary>
    /// At 2.9 to the centimetre, 116 is 40 above the anchor, so the hat lies on the sheets, whose
    /// left heap tops out at about 42.
    /// </summary>
    private static void LandedHat(Painter p) =>
        p.PutAt(Bowlers.Hat.Seen(-20, 16), Basin.X - 66, Basin.Y - 116, Centimetre, Footing.Free);

    /// <summary>He has found his hat, and a comfortable place.</summary>
    private static Sculpture SitsInLaundry { get; } = new(c =>
    {
        // He is cut at -90 and lowered by 62, so the cut ends at -28, just under the basket's rim
        // at -31 and hidden by wicker and sheets.
        using (c.At(6, 62, -4))
            c.Put(NightPeople.Burglar(Pose.Standing with
            {
                LeftHand = new(-11, -136, 19), LeftElbow = new(-1, 0.8f, 0.6f), RightHand = new(15, -106, 24), Grip = 0.6f, Face = Feeling.Glad,
            }, (c, _) => c.CutBelow(-90)));
        c.Put(Laundry(hasLegs: false));
    });

    /// <summary>He lands softly: two long shoes look out of it.</summary>
    private static Sculpture Laundry(bool hasLegs) => new(c =>
    {
        var (wicker, sheet) = (Oak.Of(new(200, 142, 80)), Cloth(new(224, 220, 212)));
        c.Block(wicker.Lit(-0.4f), new(0, -15, 0), new(98, 28, 48), 5);
        // Only the front is woven. Neighbours in the chequered pattern differ in shade and in how
        // far they bulge, 2 against 1.2.
        for (var row = 0; row < 6; row++)
            for (var i = 0; i < 15; i++)
                c.Ball((i + row) % 2 == 0 ? wicker : wicker.Lit(-0.14f), new(i * 6.8f - 47.6f, -3 - row * 4.8f, 24),
                    new Vector3(4.4f, 2.5f, (i + row) % 2 == 0 ? 2 : 1.2f));
        foreach (var z in new[] { -23, 24 })
            c.Rod(wicker.Lit(0.14f), 2.6f, 2.6f, 0, new(-50, -31, z), new(50, -31, z));
        foreach (var side in new[] { -1, 1 })
            c.Rod(wicker.Lit(0.14f), 2.6f, 2.6f, 0, new(side * 50, -31, -23), new(side * 50, -31, 24));
        foreach (var (i, (x, y, z, wide)) in new[] { (-28f, -33f, 2f, 20f), (2, -35, -4, 24), (30, -33, 3, 19),
            (-12, -34, 12, 18), (16, -33, 14, 16) }.Index())
            c.Ball(sheet.Lit(i % 2 * -0.08f), new(x, y, z), new Vector3(wide, 9, 13), i == 0 ? 0 : 4);
        // What both baskets share has to be built above this line, since the basket he sits in
        // stops here.
        if (!hasLegs)
            return;
        // He has landed head first, so the legs point up: trousers, sock, heel and sole follow one
        // another towards negative y. The trousers begin 4 below the local origin, which buries
        // their ends in the sheets.
        foreach (var (x, turn) in new[] { (24f, 8f), (36, 22) })
            using (c.At(x, -36, 2, 0, 0, turn))
            {
                c.Rod(Trousers, 5.6f, 5, 0, new(0, 4, 0), new(0, -17, 0));
                c.Rod(Cloth(Cream), 4.4f, 4.2f, 0, new(0, -15, 0), new(0, -20, 0));
                c.Ball(Makings.Dark, new(0, -23, 2), new Vector3(5, 4.6f, 7));
                c.Ball(Makings.Dark, new(0, -31, 4), new Vector3(5.4f, 9, 4.4f), join: 3);
            }
    });
}
