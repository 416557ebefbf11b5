/*
 * Builds the laboratory as a set in three dimensions and offers its paintings and touch rectangles
 * to the level scene. The one instance, View, makes them: Ground is the whole background, and the
 * other paintings are asked for by the names under which Build sets their pieces Apart. Light
 * gives the lamps and the sky at the back, Build places furniture and room shapes, and Air adds
 * moonlight, glow and motes. Heights grow downward, so Floor minus a number lies above the floor.
 * The touch rectangles are fixed picture numbers and don't follow when Build moves something.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>A town of glass on a workbench, with its own street lamps, and behind it more stars than it has windows.</summary>
internal sealed class LabRoom() : WideSet(centimetre: 3.2f, above: 7, far: 820)
{
    /// <summary>
    /// What is put at Top stands on the bench. Arch is the window's radius: the cut in the wall,
    /// the frame and the bars are derived from it, but the moonlight in Air has its own radius of
    /// 190 and must be changed by hand.
    /// </summary>
    private const float Floor = 122, Back = -130, Top = Floor - LabClay.BenchHigh, BenchX = 26, BenchZ = -62, Arch = 148;

    /// <summary>
    /// View has to stand before the paintings, because static initialisers run in the order of the
    /// text and those below call it.
    /// </summary>
    private static readonly LabRoom View = new();
    public static Painting Ground { get; } = View.Background("laboratory");
    public static Painting DoorShut { get; } = View.Part("grey-door-shut");
    public static Painting Inspector { get; } = View.Part("inspector-on-the-computer");
    public static Painting BaseInCupboard { get; } = View.Part("raspberry-behind-glass");

    /// <summary>Where they are to be touched.</summary>
    public static readonly SKRectI
        WayBackAt = SKRectI.Create(172, 260, 124, 620), ShelfAt = SKRectI.Create(345, 262, 225, 122), CupboardAt = SKRectI.Create(325, 482, 250, 366), KettleAt = SKRectI.Create(708, 470, 244, 178),
        RingAt = SKRectI.Create(1030, 444, 124, 204), ComputerAt = SKRectI.Create(1256, 484, 156, 156), DoorAt = SKRectI.Create(1444, 238, 314, 596), TownAt = SKRectI.Create(660, 330, 740, 300),
        CoatAt = SKRectI.Create(1762, 328, 108, 244), CrateAt = SKRectI.Create(1357, 824, 188, 140), StoolAt = SKRectI.Create(794, 766, 132, 208),
        DrawersAt = SKRectI.Create(663, 672, 751, 192);

    protected override Finish Finish { get; } = new(new SKColor(16, 22, 84), Contrast: 0.2f, Bloom: 0.62f, Corners: 0.44f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(104, 114, 146), new(92, 92, 128));
        s.Lamp(1000, 380, 260, new(160, 246, 232), 0.55f, reach: 620, size: 110);
        s.Lamp(380, 620, 420, new(255, 176, 130), 0.75f, reach: 620, size: 90);
        s.Lamp(1290, 500, 170, new(255, 136, 170), 1.1f, reach: 380, size: 50);
        s.Lamp(1500, 240, 800, new(222, 220, 244), 0.55f, reach: 1300, size: 200);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 1080), new(8, 12, 50), new(18, 24, 76), new(36, 46, 108), new(62, 76, 136));
            var sky = new SKRect(600, 100, 1450, 620);
            using (var way = Paths.Polygon(new(640, 560), new(900, 120), new(1160, 120), new(860, 600)))        // a way of milk
                p.SoftFill(way, new SKColor(170, 180, 255).Fade(0.34f), 60);
            p.Stars(sky, 420, p.Dice(sky));
            // The second field covers a smaller piece of the same sky, so the stars are denser
            // towards its middle.
            p.Stars(sky.Shrink(60), 160, p.Dice(sky.Shrink(60)));
            Lit(p, new SKRect(0, 0, 1920, 1080), 0.9f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 22;
        set.Shape(Hall);
        set.Shape(WayBack);
        set.Put(LabClay.TeaShelf, -178, Floor - 182, Back + 8);
        set.Put(LabClay.Cupboard, -178, Floor, Back + 34, 6);
        set.Apart("raspberry-behind-glass", new(c =>
        {
            using var small = c.At(0, 0, 0, scale: 1.1f);
            c.Put(WakingDrops.Raspberry);
        }), -172, Floor - 49, Back + 44, 6);
        set.Put(LabClay.Bench, BenchX, Floor, BenchZ);
        set.Put(LabClay.GlassTown, BenchX - 2, Top, BenchZ - 18, scale: 1.22f);
        // Six lamps, 44 apart, from x -100 to 120. The remainder is taken before the product, so
        // the odd ones get a turn of 8 and the even ones none.
        for (var i = 0; i < 6; i++)
            set.Put(LabClay.StreetLamp, BenchX - 126 + i * 44, Top, BenchZ + 4, i % 2 * 8, scale: 1.4f);
        set.Put(LabClay.Tins[0], BenchX - 124, Top, BenchZ + 12, 16, scale: 1.05f);
        set.Put(LabClay.Tins[2], BenchX - 70, Top, BenchZ + 6, -12, scale: 1.05f);
        set.Put(LabClay.Burner, BenchX - 92, Top, BenchZ + 17, scale: 1.15f);
        // OnBurner is a measure of the unscaled burner, so it takes the burner's 1.15 as a factor.
        // Change the two together, or the kettle no longer meets its burner.
        set.Put(LabClay.Kettle, BenchX - 92, Top + LabClay.OnBurner * 1.15f, BenchZ + 17, scale: 1.15f);
        set.Put(LabClay.Cup, BenchX - 52, Top, BenchZ + 21, -6, scale: 1.15f);
        set.Put(Finds.Hourglass, BenchX - 28, Top, BenchZ + 15, 8, scale: 1.15f);
        set.Put(LabClay.RingStand, BenchX + 14, Top, BenchZ + 18, scale: 1.3f);
        set.Put(LabClay.Computer, BenchX + 100, Top, BenchZ + 4, scale: 0.94f);
        set.Apart("inspector-on-the-computer", Animals.InspectorAsleep, BenchX + 98, Top - 49, BenchZ + 2, -10, scale: 0.9f);
        set.Shape(ToFather);
        // ToFather has already built the doorway with its leaf open, as part of the ground. This
        // shut door is a separate painting on the same spot, so showing or hiding it shuts or
        // opens the way. Its place and turn repeat those in AtGreyDoor and must change with them.
        set.Apart("grey-door-shut", LabClay.GreyDoor, 226, Floor, Back + 8, -6);
        set.Put(LabClay.Rug, 30, Floor, 52);
        set.Put(LabClay.Stool, -30, Floor - 1, 44, 20);
        set.Put(LabClay.CoatOnItsHook, 304, Floor - 186, Back + 6);
        set.Put(LabClay.LemonadeCrate, 150, Floor, 30, -18);
    }

    private static void Hall(Clay c)
    {
        // Tiles of 51.4 on a grid of 52 leave joints of 0.6, and a centre at Floor + 8 with a
        // height of 16 brings their faces to Floor. Comparing the remainder with 0 also works left
        // of the middle, where an odd sum gives -1.
        for (var z = 0; z < 7; z++)
            for (var x = -7; x < 8; x++)
                c.Block(((x + z) % 2 == 0 ? LabClay.Tile.Lit(0.2f) : LabClay.Tile.Lit(-0.26f)) with { IsMatt = true }, new(x * 52, Floor + 8, Back + 26 + z * 52), new(51.4f, 16, 51.4f), 0.9f);
        // A wall below a dome, with a half-round window as wide as the bench.
        using (c.At(0, 0, Back))
        {
            c.Block(LabClay.Wall, new(0, Floor - 190, -8), new(860, 400, 12), 1);
            // The tiles and the rail are added after this cut, so Holes is called again for them
            // further down.
            Holes(c);
            // Two curves make the half circle; 0.552 is the usual factor for a quarter circle,
            // here 148 * 0.552 = 81.696. The numbers are written in the current culture, and where
            // that uses a decimal comma, 81,696 would be read as two numbers, hence the Replace.
            using (c.At(BenchX, Top - 14, 0))
                c.Cut(LabClay.Wall, $"M{-Arch} 0C{-Arch} {-Arch * 0.552f} {-Arch * 0.552f} {-Arch} 0 {-Arch}C{Arch * 0.552f} {-Arch} {Arch} {-Arch * 0.552f} {Arch} 0Z".Replace(',', '.'), 60, 0.4f, cut: true);
            for (var row = 0; row < 5; row++)
                for (var i = -12; i < 13; i++)
                {
                    // Odd rows shift by 17, half a tile. Adding 90 keeps the sum positive, so the
                    // remainder is 0 to 6 and the shade -0.07 to 0.05: tile -12 of row 0 gives 30
                    // % 7 = 2, which is -0.03.
                    c.Block((row == 4 ? LabClay.Turquoise : LabClay.Tile.Lit(0.3f)).Lit((i * 5 + row * 3 + 90) % 7 * 0.02f - 0.07f), new(i * 34 + row % 2 * 17, Floor - 10 - row * 20, -1), new(33.4f, 19.4f, 5), 0.9f);
                    // Only tiles near a door are cut. The left hole ends at x -236: tile -7,
                    // centred on -238, reaches into it, while tile -6, on -204, stays clear.
                    if (i is < -6 or > 3)
                        Holes(c);
                }
            c.Rod(Makings.Brass.Lit(-0.1f), 2.2f, 2.2f, 0, new(-430, Floor - 102, 2), new(430, Floor - 102, 2));
            Holes(c);
            // The leftmost rib stands over the way back, whose hole reaches up to Floor - 214, so
            // it begins at Floor - 236. The others rise from just above the rail.
            foreach (var (x, lean) in new[] { (-322f, 0.2f), (-118, 0.07f), (168, -0.07f), (322, -0.2f) })           // ribs of the dome
            {
                c.Bend(LabClay.Wall.Lit(0.16f), 6, 5, 0, new(x, x < -300 ? Floor - 236 : Floor - 104, 0), new(x + lean * 60, x < -300 ? Floor - 250 : Floor - 190, 2), new(x + lean * 240, Floor - 300, 10), new(x + lean * 520, Floor - 400, 24));
                // Starting at 4 puts the first stud of the leftmost rib at Floor - 124 - 4 * 28 =
                // Floor - 236, just where that rib begins.
                for (var i = x < -300 ? 4 : 0; i < 7; i++)
                    c.Ball(Makings.Brass, new(x + lean * i * i * 6, Floor - 124 - i * 28, 6 + i * 0.9f), 2);
            }
        }
        // The wall's own shift has ended here, so Back is given again; this is the same origin as
        // that of the cut.
        using var window = c.At(BenchX, Top - 14, Back);
        // Seventeen points from -90 to 90 degrees, with 0 at the top: the first is (-148, 0), the
        // ninth (0, -148), the last (148, 0).
        c.Bend(Makings.Brass, 3.6f, 3.6f, 0, [.. Enumerable.Range(0, 17).Select(i => MathF.SinCos((i - 8) * MathF.PI / 16)).Select(at => new Vector3(at.Sin * Arch, -at.Cos * Arch, 0))]);
        c.Rod(Makings.Brass, 3, 3, 0, new(-Arch - 2, 0, 0), new(Arch + 2, 0, 0));
        // The bars run from half the radius to the rim. With the inner arc they part the window
        // into six outer panes of 30 degrees and an inner half disc, a division that Air repeats
        // on the floor.
        foreach (var turn in new[] { -60, -30, 0, 30, 60 })
            using (c.At(0, 0, 0, 0, 0, turn))
                c.Rod(Makings.Brass.Lit(-0.16f), 1.5f, 1.5f, 0, new(0, -Arch * 0.5f, -4), new(0, -Arch, -4));
        c.Bend(Makings.Brass.Lit(-0.16f), 1.8f, 1.8f, 0, [.. Enumerable.Range(0, 13).Select(i => MathF.SinCos((i - 6) * MathF.PI / 12)).Select(at => new Vector3(at.Sin * Arch * 0.5f, -at.Cos * Arch * 0.5f, -4))]);
    }

    private static Clay.Restore AtWayBack(Clay c) => c.At(-262, Floor, -46, 52);

    /// <summary>
    /// Counted from the middle of the room, not from the wall. The caller has to dispose of the
    /// result, or what it builds next stays shifted too.
    /// </summary>
    private static Clay.Restore AtGreyDoor(Clay c) => c.At(226, Floor, Back + 8, -6);

    /// <summary>Where there are doors the wall ends.</summary>
    private static void Holes(Clay c)
    {
        // Expects to be called while the origin lies at Back. The left hole is given from there,
        // but AtGreyDoor counts from the room, so the shift by -Back first undoes the wall's.
        c.Block(Makings.Dark, new(-338, Floor - 106, 0), new(204, 216, 60), 0.3f, cut: true);
        using (c.At(0, 0, -Back))
        using (AtGreyDoor(c))
            Doorway.Hole(c, 92, 202);
    }

    /// <summary>Outside hang paper chains for a birthday.</summary>
    private static void WayBack(Clay c)
    {
        using var door = AtWayBack(c);
        c.Block(LabClay.Plate.Lit(-0.1f), new(0, -108, -4), new(124, 222, 12), 4);
        c.Block(LabClay.Plate, new(0, -103, 0), new(98, 204, 60), 3, cut: true);
        using var sill = c.At(0, 0, -32);
        // A width of 270 from -60 on puts the middle of this corridor at x 75, which is why the
        // panel on its far wall is centred there.
        Doorway.Room(c, CorridorClay.Cream with { Glow = 0.2f }, new(new(142, 96, 74), Grain.Wood, 1, 0.5f), wide: 270, high: 216, deep: 170, left: -60);
        c.Block(CorridorClay.Ink with { Glow = 0.1f }, new(75, -44, -165), new(266, 88, 6), 1);
        c.Rod(CorridorClay.Raspberry, 3.4f, 3.4f, 0, new(-58, -92, -161), new(206, -92, -161));
        // Eleven links hang lowest in the middle: link 5 is at -190, the two ends at -190 - 25 =
        // -215. Each second one is turned by 84, so neighbours stand almost crosswise, like a
        // chain.
        for (var i = 0; i < 11; i++)
            using (c.At(i * 18 - 30, -190 + MathF.Pow(i - 5, 2) * -1f, -70, i % 2 * 84))
                c.Ring(i % 2 == 0 ? LabClay.Raspberry : CorridorClay.Gold, default, 8, 1.8f);
        c.Ring(Makings.Brass, new(116, -142, -164), 26, 4);
        c.Ball(new(new(40, 54, 130), Grain.None), new(116, -142, -165), new Vector3(24, 24, 2));
        c.Ball(new(new(172, 204, 255), Grain.None) { Glow = 0.55f }, new(122, -148, -163), new Vector3(9, 9, 1.4f));
    }

    /// <summary>Behind the grey door: wood, candlelight, and a window in which it is always noon.</summary>
    private static void ToFather(Clay c)
    {
        using var door = AtGreyDoor(c);
        Doorway.Frame(c, LabClay.Indigo.Lit(-0.1f), 90, 200, deep: 16, thick: 11);
        using (c.At(0, 0, -26))
        {
            Doorway.Room(c, TowerClay.Leather with { Glow = 0.2f }, TowerClay.Wood, wide: 172, high: 206, deep: 200, left: -50);
            using (c.At(52, -138, -194, scale: 0.42f))
            {
                c.Ball(new(new(44, 58, 128), Grain.None) { Glow = 0.2f }, default, new Vector3(TowerClay.Window, TowerClay.Window, 2));
                c.Ball(new(new(255, 214, 130), Grain.None) { Glow = 1 }, new(38, 6, 3), 4);
                c.Put(TowerClay.WindowFrame);
            }
            using (c.At(66, 0, -150))
            {
                c.Put(TowerClay.Bench);
                using (c.At(-24, -80.5f, 0, scale: 1.2f))
                    c.Put(TowerClay.Candle);
            }
        }
        // The turn of 62 is made at the left jamb, and the leaf is then moved 45 along, half the
        // doorway's width, so that it swings on its edge and not about its middle.
        using var leaf = c.At(-44, 0, -4, 62);
        using (c.At(45, 0, 0))
            c.Put(LabClay.GreyLeaf);
    }

    protected override void Air(Scenery s)
    {
        // These repeat the numbers given to the base constructor. If they differ, the moonlight no
        // longer lies on the floor that Build made.
        StageLens lens = new(3.2f, Above: 7, Far: 820);
        s.InAir(p =>            // the half-round window lies on the floor, upside down
        {
            // A point on the floor as x and depth. Turn 0 points towards the viewer: Falls(0, 1)
            // is (10, 220), and Falls(-90, 1) is (-180, 30).
            Vector2 Falls(float turn, float reach)
            {
                var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
                return new(10 + sin * 190 * reach, 30 + cos * 190 * reach);
            }
            // Each outline goes along the outer arc and comes back along the inner one, so it
            // closes without crossing itself. It starts 1.5 degrees inside its pane and ends 1.5
            // before the next, which leaves the shadow of a bar 3 degrees wide.
            for (var pane = -90; pane < 90; pane += 30)
                Moonlight.OnFloor(p, lens, Floor, 0.2f, [.. Enumerable.Range(0, 9).Select(i => Falls(pane + 1.5f + i * 27 / 8f, 1)), .. Enumerable.Range(0, 9).Select(i => Falls(pane + 28 - i * 26 / 8f, 0.54f))]);
            // The inner half disc ends at 0.49 and the panes begin at 0.54; the gap is the shadow
            // of the inner arc.
            Moonlight.OnFloor(p, lens, Floor, 0.2f, Enumerable.Range(0, 19).Select(i => Falls(i * 10 - 90, 0.49f)));
        });
        s.InAir(p => p.Glow(1040, 520, 620, new(110, 240, 230), 0.16f));
        s.Motes(new SKRect(400, 160, 1600, 900), 50, new(170, 250, 240));
    }
}
