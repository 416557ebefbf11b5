/*
 * Paints the room around the iron door as one background and a set of overlays. Furnish lays out
 * lights, surfaces and furniture in one go; what it wraps in Apart carries a name, and the
 * Painting properties ask View.Part for those same names, so each must be spelt alike in both
 * places. The helpers after it draw what takes more steps, such as pipes, footprints and the pane.
 * They share the stage's coordinates, many of them written out as plain numbers.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>One heavy door, round at the top like a bread oven. Behind its pane burns the porch lamp.</summary>
internal sealed class BackDoorRoom : Room
{
    private const float Floor = 740;

    private static readonly SKColor Porch = new(255, 214, 98);
    /// <summary>
    /// Furnish takes just its MidX, 980, for the iron door. The pane, the porch light and the glow
    /// on the floor repeat or centre on that 980 as plain numbers and must move with it.
    /// </summary>
    private static readonly SKRect Door = new(800, 120, 1160, Floor);

    /// <summary>Where the tub stands on the floor.</summary>
    private static readonly SKPoint Tub = new(1376, 100);

    /// <summary>
    /// Static initialisers run in text order, so View has to stand above the pictures; below them
    /// it would still be null when they ask for it.
    /// </summary>
    private static readonly BackDoorRoom View = new();
    public static Painting Ground { get; } = View.Background("pension-back-door");
    public static Painting MatFolded { get; } = View.Part("mat-folded");
    public static Painting GloveDrawerOut { get; } = View.Part("glove-drawer-out");
    public static Painting KeyBoxOpen { get; } = View.Part("key-box-open");
    public static Painting MachineInTheClamp { get; } = View.Part("machine-in-the-clamp");
    public static Painting ToothOnTheLamp { get; } = View.Part("tooth-on-the-lamp");
    public static Painting ButtonInTheUmbrellaStand { get; } = View.Part("button-in-the-umbrella-stand");
    public static Painting ButtonGives { get; } = View.Part("button-gives");
    public static Painting ToothInHisHand { get; } = View.Part("tooth-in-his-hand");

    protected override Stage Stage { get; } =
        new(Left: 270, Ceiling: 20, Right: 1670, Floor: Floor) { Eye = new SKPoint(960, 410) };

    protected override Finish Finish { get; } =
        new(new SKColor(4, 40, 44), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.3f, Grain: 2.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(142, 164, 158), new(134, 154, 150));
        s.Lamp(980, 330, 170, Porch, 1.9f, reach: 640, size: 50);
        s.Lamp(1500, 640, 560, new(255, 138, 62), 1.3f, reach: 330, size: 40);          // out of the boiler
        s.Lamp(560, 300, 1000, new(255, 214, 140), 1, reach: 460, size: 90);
        s.Lamp(1100, 240, 820, new(206, 230, 212), 0.7f, reach: 700, size: 120);

        s.Floor((p, r) => p.Blocks(r, Material.Tile.Of(new(176, 150, 108)), 110, 110, shift: 0, vary: 0.24f));
        s.Ceiling((p, r) => p.Planks(r, Material.Painted.Of(new(50, 84, 72)), 120, upright: true));
        s.Walls((p, r) =>
        {
            // OldTiles repeats this 58 and counts its cells on the same grid.
            p.Blocks(r, PensionLight.Tiles.Lit(0.14f) with { Gloss = 0.16f }, 58, 58, 3, shift: 0, vary: 0.24f);
            p.Form(new SKRect(r.Left, 556, r.Right, 578), Material.Tile.Of(new(226, 174, 76)), 2);
        });
        s.OnBack(OldTiles);
        s.OnBack(WaterPipes);
        s.On(s.Stage.LeftWall, new SKRect(40, 160, 440, Floor), p =>
        {
            using var frame = Paths.Arch(new SKRect(104, 222, 336, Floor), 120);
            p.Form(frame, Material.Sandstone.Of(new(206, 160, 100)), 5, 5);
            using var hole = Paths.Arch(new SKRect(120, 240, 320, Floor), 104);
            p.Blend(hole, new SKPoint(0, 240), new SKPoint(0, Floor), new(70, 34, 40), new(206, 108, 62));
            p.Shining(hole, 0.5f);
            p.Hollow(hole, 22);
        });
        s.Furnish(BackDoorFurniture.IronDoor, Door.MidX, 8);
        // The plane is far larger than the pane because Glass adds a glow that reaches 66 * 3.4 =
        // 224: from 756 to 1204 across and from 102 to 550 down.
        s.On(s.Stage.Facing(30), new SKRect(700, 60, 1260, 620), p => Glass(p, 980, 326, 66));
        KeyBox(s);
        Clamp(s);
        s.PutIn(BackDoorFurniture.WallLamp, 636, 258, 4, hangs: true);
        s.Apart("tooth-on-the-lamp",
            () => s.On(s.Stage.Facing(44), new SKRect(590, 130, 720, 240),
                p => p.Put(PensionThings.Tooth with { Turn = -8 }, 650, 224, 38, Footing.Lying)));
        s.Furnish(BackDoorFurniture.GloveCabinet, 515, 50, turned: 6);
        // Same place and turn as the cabinet, so the open drawer lands on the shut one.
        s.Apart("glove-drawer-out", () => s.Furnish(BackDoorFurniture.GloveDrawer, 515, 50, turned: 6));
        s.Furnish(BackDoorFurniture.UmbrellaTub, Tub.X, Tub.Y);
        // Tub.Y is a depth, not a height: PutIn takes it last, after the floor line. Both tubs
        // with Button are whole tubs and cover the plain one, while the tooth layer has no tub and
        // needs button-gives beneath it.
        s.Apart("button-in-the-umbrella-stand", () => s.PutIn(BackDoorFurniture.TubWithButton, Tub.X, Floor, Tub.Y));
        s.Apart("button-gives", () => s.PutIn(BackDoorFurniture.TubWithGivingButton, Tub.X, Floor, Tub.Y));
        s.Apart("tooth-in-his-hand", () => s.PutIn(BackDoorFurniture.ToothInHisHand, Tub.X, Floor, Tub.Y));
        s.On(s.Stage.FloorPlane, new SKRect(600, 0, 1380, 620), p =>
        {
            p.SoftFill(Paths.Oval(new SKRect(720, 20, 1240, 560)), new(255, 220, 130, 70), 60);
            p.SoftFill(Paths.Oval(new SKRect(880, 290, 1080, 540)), new(255, 232, 150, 130), 10);       // the round pane, once more
        });
        s.On(s.Stage.FloorPlane, new SKRect(270, 180, 1500, 760), WetSteps);
        s.PutIn(Finds.Coat, 1290, 470, 6, 5, hangs: true);
        s.Furnish(Finds.Bucket, 1180, 330, 20, 5.4f);          // the roof isn't what it was
        s.Furnish(Furnishings.Boiler, 1480, 410, -20);
        s.Furnish(Furniture.BottleCrate, 640, 720, 24);
        s.On(s.Stage.FloorPlane, new SKRect(780, 60, 1200, 260), p =>
        {
            var mat = new SKRect(830, 90, 1140, 220);
            p.Shadow(mat, 5);
            p.Shape(mat, Material.Linen.Of(new(170, 112, 66)), 6);
            p.Line(Paths.Box(mat.Shrink(14), 4), new(86, 50, 40), 6);
            p.Print("game-icons:umbrella", mat.MidX, mat.MidY, 74, new(86, 50, 40));
        });
        s.Apart("mat-folded", () => s.On(s.Stage.FloorPlane, new SKRect(1060, 150, 1160, 240), p =>
        {
            // The flat mat is painted already, so its corner is covered with another colour, 1 to
            // 2 past the edges at 1140 and 220. The flap shares the fold from (1141, 164) to
            // (1083, 222) and lies on the mat's side of it.
            p.Fill(Paths.Parse("M1141 164L1141 222L1083 222Z"), new(150, 128, 78));
            p.Form("M1141 164L1083 222L1086 168Z", Material.Linen.Of(new(206, 158, 108)), 3);
        }));
        foreach (var (x, turned) in new[] { (868f, 24f), (894, 6) })
            s.Furnish(Furnishings.Shoe(4), x, 118, turned, 1.9f);
    }

    /// <summary>Some have come off, and some were put in from another house.</summary>
    private static void OldTiles(Painter p)
    {
        const float size = 58;
        // Cells count from zero at the stage's corner (270, 20), so (1, 5) starts at (328, 310).
        // Row 8 ends at 542, above the band at 556; row 9 would run into it.
        foreach (var (i, (column, row)) in new[] { (1, 5), (2, 5), (2, 6), (8, 3), (16, 7), (17, 7), (17, 8), (22, 4), (6, 8) }.Index())
        {
            var place = Paths.Rect(270 + column * size, 20 + row * size, size, size);
            p.Fill(place, new SKColor(104, 92, 78).Lit(i % 3 * 0.06f));
            p.Hollow(place, 7, 0.7f);
        }
        // Two less on each side leaves the joint open. No cell stands in both lists, or the new
        // tile would cover the gap.
        foreach (var (i, (column, row)) in new[] { (3, 2), (7, 7), (16, 3), (18, 5), (20, 7), (21, 2), (1, 8) }.Index())
            p.Form(Paths.Rect(272 + column * size, 22 + row * size, size - 4, size - 4), Material.Tile.Of(i % 2 == 0 ? new(214, 164, 84) : new(120, 176, 150)), 4);
    }

    private static readonly Material Copper = Makings.Glaze(new(206, 112, 74));

    /// <summary>What the boiler has warmed goes round the whole house.</summary>
    private static void WaterPipes(Painter p) => p.Sculpt(0, 0, (c, plan) =>
    {
        // The runs go 20 past the stage at both ends and the upright 8 below the floor, so no pipe
        // stops short on the wall.
        foreach (var (y, thick) in new[] { (64f, 17f), (104, 12) })
            plan.Bend(c, Copper, thick, new(250, y, 3), new(960, y + 2, 3), new(1690, y, 3));
        plan.Bend(c, Copper, 12, new(724, 104, 3), new(724, 300, 3), new(724, 520, 3), new(724, 748, 3));
        // Each collar sits on a pipe by its numbers: 64 and 104 are the runs, 724 the upright, and
        // (724, 104) is where it branches off.
        foreach (var (x, y) in new[] { (420f, 64f), (724, 104), (724, 420), (1220, 64), (1330, 104), (1560, 64) })
            plan.Disc(c, Makings.Glaze(new(222, 170, 84)), x, y, 24, 2, 5, 0.8f);
    });

    /// <summary>Somebody came in from the rain, and went on to the laundry.</summary>
    private static void WetSteps(Painter p)
    {
        var (wet, shine) = (new SKColor(62, 58, 50).Fade(0.5f), new SKColor(255, 236, 176).Fade(0.5f));
        for (var i = 0; i < 9; i++)
        {
            // Even steps get side -1 and odd ones 1, which puts them 30 to either side of a
            // curving line. It goes left by 62 a step, from 850 to 354.
            var (x, z, side) = (850 - i * 62f, 300 + MathF.Sin(i * 0.34f) * 90, i % 2 * 2 - 1);
            using var step = p.At(x, z + side * 30, -84 + i * 3);
            // Parsed anew for each step, as the using disposes every path once drawn; made once
            // before the loop, they would be gone by the second step.
            foreach (var print in new[] { Paths.Parse("M-13 6C-17 -14 -14 -40 0 -42C14 -40 17 -14 13 6C6 10 -6 10 -13 6Z"), Paths.Parse("M-11 14C-4 18 4 18 11 14L10 32C6 40 -6 40 -10 32Z") })
                using (print)
                {
                    p.SoftFill(print, wet, 1.5f);
                    // The factor falls from 0.5 to 0.18 at the ninth step, so the trail dries as
                    // it goes.
                    p.SoftLine(print, shine.Fade(0.5f - i * 0.04f), 2, 1);
                }
        }
        foreach (var (x, z, wide) in new[] { (1250f, 330f, 110f), (1170, 400, 60) })        // below the umbrellas
            using (var pool = Paths.Oval(Paths.Rect(x - wide, z - wide * 0.5f, wide * 2, wide)))
            {
                p.SoftFill(pool, wet, 4);
                using (p.Inside(pool))
                    p.SoftFill(Paths.Oval(Paths.Rect(x - wide * 0.8f, z - wide * 0.4f, wide * 1.1f, wide * 0.26f)), shine, 5);
            }
    }

    /// <summary>Rain runs down it, and the porch lamp burns behind.</summary>
    private static void Glass(Painter p, float x, float y, float radius)
    {
        using var glass = Paths.Circle(x, y, radius);
        p.Blend(glass, new SKPoint(x, y - radius), new SKPoint(x, y + radius), new(255, 240, 168), new(250, 190, 72));
        // The rain gets the whole square around the pane, and the clip keeps it off the corners.
        using (p.Inside(glass))
        {
            p.Ball(x + radius * 0.1f, y - radius * 0.1f, radius * 0.4f, new(new(255, 252, 226), Grain.None));
            p.RainOnGlass(Paths.Rect(x - radius, y - radius, radius * 2, radius * 2));
        }
        p.Shining(glass);
        p.Hollow(glass, radius * 0.1f, 0.5f);
        // The glow reaches well past the rim, so it stays outside the clip and waits for Later,
        // which hands over its own painter.
        p.Later(q => q.Glow(x, y, radius * 3.4f, Porch, 0.5f));
    }

    /// <summary>Screwed to the door, as all that belongs to its lock.</summary>
    private static readonly SKRect KeyBoxLid = new(1054, 516, 1118, 606);

    private static void KeyBox(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Plate(new SKRect(1046, 508, 1126, 614), Material.Iron.Of(new(120, 126, 130)), 8, 4);
            p.Plate(KeyBoxLid, Material.Painted.Of(new(206, 148, 66)), 5, 3);
            p.Print("game-icons:key", KeyBoxLid.MidX, KeyBoxLid.MidY, 50, new(74, 46, 40));
        });
        // A negative Shrink widens: the plane runs from 994 to 1178, with room for the lid that
        // swings out to 1162.
        s.Apart("key-box-open", () => s.On(s.Stage.Facing(6), KeyBoxLid.Shrink(-60, -20), p =>
        {
            p.Fill(KeyBoxLid, new(38, 40, 50), 4);
            p.Hollow(KeyBoxLid, 12);
            p.Ball(KeyBoxLid.MidX, KeyBoxLid.Top + 20, 5, Material.Brass);
            // The whole numbers in KeyBoxLid keep this text free of a decimal mark, which would
            // vary with the culture: M1118 516L1162 506L1162 616L1118 606Z.
            p.Form($"M{KeyBoxLid.Right} {KeyBoxLid.Top}L{KeyBoxLid.Right + 44} {KeyBoxLid.Top - 10}L{KeyBoxLid.Right + 44} {KeyBoxLid.Bottom + 10}L{KeyBoxLid.Right} {KeyBoxLid.Bottom}Z",
                Material.Painted.Of(new(206, 148, 66)), 3);
        }));
    }

    private static void Clamp(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Plate(new SKRect(826, 594, 908, 618), Material.Iron.Lit(0.2f), 5, 3);
            // The jaws leave 50 open, from 842 to 892. The middle is 867, where the machine is
            // put, so the two must move together.
            foreach (var x in new[] { 830f, 892 })
                p.Form(new SKRect(x, 556, x + 12, 598), Material.Iron.Lit(0.24f), 3, upright: true);
        });
        s.Apart("machine-in-the-clamp",
            () => s.On(s.Stage.Facing(10), new SKRect(780, 480, 960, 630), p => p.Put(PensionThings.KeyMachine, 867, 596, 110)));
    }
}
