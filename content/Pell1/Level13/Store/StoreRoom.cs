/*
 * Paints the store room under its barrel vault and offers it as ready paintings. The static
 * properties ask the one shared View for a background, a detail or a part by name, and Furnish,
 * with HalfMoon, puts the things under those names into the scene, so both strings must agree.
 * Shapes on the back wall are given either in picture units or in centimetres from its middle, at
 * 2.25 units to the centimetre. Arch and HalfWidth describe nearly the same curve in these two
 * measures and have to change together.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>A barrel vault, and jars up to its crown. The last sun comes through coloured bottles at the height of the street.</summary>
internal sealed class StoreRoom : Room
{
    /// <summary>
    /// Heights on the back wall, where y grows downwards: the arch leaves the side walls at 400 and
    /// tops out at 16. Middle is halfway between the stage's sides, (205 + 1555) / 2 = 880.
    /// </summary>
    private const float Springing = 400, Crown = 16, Middle = 880;

    private static readonly Material Brick = Material.Brick.Of(new(84, 128, 134)), Teal = LabLight.Teal;
    private static readonly SKColor Sun = new(255, 196, 120);

    /// <summary>
    /// HalfMoon draws the pane here and ColouredLight starts its shafts from it. The sill, the
    /// bottles and the peeping monkey have coordinates of their own and do not follow when it
    /// moves.
    /// </summary>
    private static readonly SKRect Window = new(292, 168, 572, 308);

    /// <summary>
    /// Static initialisers run from top to bottom, and the properties below read View, so it has to
    /// stay above them.
    /// </summary>
    private static readonly StoreRoom View = new();
    public static Painting Ground { get; } = View.Background("store");

    /// <summary>For the close-up of the head, behind which it would stand a second time.</summary>
    public static Painting WithoutHead { get; } = View.Background("store-without-head", without: "head-on-its-barrel");
    public static Painting ButtonAtTheWindow { get; } = View.Part("button-at-the-window");
    public static Painting FileOnThePile { get; } = View.Part("file-on-the-pile");
    public static Painting SpeakingTube { get; } = View.Detail("speaking-tube");
    public static Painting CabinetOpen { get; } = View.Part("cabinet-open");
    public static Painting LightOnTheDrawers { get; } = View.Part("light-on-the-drawers");
    public static Painting JawShut { get; } = View.Part("far-jaw-shut");
    public static Painting JawOpen { get; } = View.Part("far-jaw-open");

    /// <summary>
    /// The back wall is 1350 units wide, which is the 600 centimetres of HalfWidth at 2.25. Arch,
    /// Tympanum and Dusk repeat these edges as plain numbers, so a new stage size has to be carried
    /// over to them.
    /// </summary>
    protected override Stage Stage { get; } = new(Left: 205, Ceiling: 10, Right: 1555, Floor: 744) { Eye = new SKPoint(900, 430), Detail = 2 };

    protected override Finish Finish { get; } = new(new SKColor(6, 40, 66), Contrast: 0.2f, Bloom: 0.55f, Corners: 0.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(116, 144, 156), new(110, 120, 136));
        s.Lamp(440, 240, 200, Sun, 0.9f, reach: 520, size: 90);
        s.Lamp(840, 300, 560, new(255, 206, 140), 0.82f, reach: 520, size: 120);
        s.Lamp(1560, 520, 260, new(110, 170, 255), 0.7f, reach: 240, size: 60);
        s.Lamp(700, 520, 1020, new(255, 214, 170), 1.1f, reach: 420, size: 90);            // for the jars before the viewer

        s.Floor((p, r) => p.Blocks(r, Material.Granite.Of(new(134, 142, 142)), 124, 104, 4, vary: 0.12f));
        // The blocks begin at 340, 60 above the springing line, so that the brick overlaps the
        // lowest part of the vault instead of ending exactly at the joint.
        s.Walls((p, r) => p.Blocks(r with { Top = Springing - 60 }, Brick, 64, 30, 3, vary: 0.14f));
        s.OnBack(Tympanum);
        HalfMoon(s);
        // HalfWidth and IsFree go along as functions, so the jars can keep to the arch and leave
        // gaps. IsFree drops the fraction of a height before it compares: 116.7 counts as 116. Its
        // rows 116, 180 and 148 lie 8 above the boards filled below, at 108, 172 and 140; move a
        // board and its row has to move too.
        s.PutIn(StoreFurniture.JarWall(-124, 299, HalfWidth, IsFree), Middle, s.Stage.Floor, 36, hangs: true);
        s.OnBack(Dusk);
        OnBoard(s, StoreFurniture.BakingThings, 139, 172);
        OnBoard(s, StoreFurniture.OldLamps, 139, 108);
        OnBoard(s, StoreFurniture.SkullBottles, 244, 140);
        s.OnBack(Vault);
        Door(s);
        s.Named("speaking-tube", () => s.HangIn(new SKRect(520, 446, 596, 526), Furniture.SpeakingTube.Whole(1), 8));
        s.PutIn(StoreFurniture.NoAnimals, 500, 384, 16, hangs: true);
        s.PutIn(StoreFurniture.LabCoat, 318, 716, 24, hangs: true);
        // Barrel and head share one name because WithoutHead leaves out everything under it, the
        // barrel included.
        s.Named("head-on-its-barrel", () =>
        {
            s.Furnish(Furniture.Barrel, 500, 110, centimetre: 1.9f);
            // The head rests 74 * 1.9 = 140.6 above the floor, at y 603.4. The 1.9 is the barrel's
            // own scale from the line before, so a barrel of another size needs the same change
            // here and in the jaws.
            s.PutIn(StoreFurniture.Head, 500, s.Stage.Floor - 74 * 1.9f, 110, 2.6f, 14);
        });
        // Both jaws take exactly the place, scale and turn of the head, so either overlay fits
        // onto it. The names are the ones JawShut and JawOpen ask for.
        foreach (var (name, open) in new[] { ("far-jaw-shut", 0), ("far-jaw-open", 24) })
            s.Apart(name, () => s.PutIn(StoreFurniture.Jaw(open), 500, s.Stage.Floor - 74 * 1.9f, 110, 2.6f, 14));
        s.Furnish(StoreFurniture.CabinetShut, 790, 80);
        // Stands on the same spot as the shut cabinet, so that the overlay covers it.
        s.ApartBehind("cabinet-open", () => s.Furnish(StoreFurniture.CabinetOpen, 790, 80));
        s.Furnish(StoreFurniture.Ladder, 1010, 40);
        s.Furnish(Furniture.TeaChest, 520, 330, 14, 1.5f);
        // Lifted by the chest's height at the chest's scale: (52 + 2) * 1.5 = 81, which gives y
        // 663. The 1.5 repeats the one passed with the tea chest.
        s.PutIn(TeaCorner.Laid, 520, s.Stage.Floor - (TeaChestHigh + 2) * 1.5f, 330, 1.9f, -14);
        s.Furnish(StoreFurniture.Files, 800, 300, 8);
        s.Apart("file-on-the-pile", () => s.PutIn(Set.Lying(LabThings.File), 800, s.Stage.Floor - 31.6f * 2.25f, 300, 2.9f, -10));
        s.Furnish(StoreFurniture.PartyBox, 1060, 320, -8);
        s.OutOfFocus(1, () => s.Furnish(StoreFurniture.FloorJars, 612, 770, 10));
        s.InAir(ColouredLight);
        // ColouredLight already paints these patches into the background. As a part they can also
        // be laid over another overlay, and a change in OnTheDrawers shows in both.
        s.Apart("light-on-the-drawers", p => p.Later(OnTheDrawers));
        s.Motes(new SKRect(380, 200, 1200, 800), 70, Sun);
    }

    /// <summary>What the bottles on the sill do with the sun: raspberry, green and gold on floor and cabinet.</summary>
    private void ColouredLight(Painter p)
    {
        SKColor[] colours = [LabThings.Raspberry, new(60, 220, 110), new(255, 176, 50), LabThings.Raspberry, new(70, 140, 255)];
        foreach (var (i, colour) in colours.Index())
        {
            // The patches lie 116 apart, and every second one is 40 nearer the viewer: the first
            // starts at x 470 and depth 330, the second at 586 and 370.
            var (x, z) = (470f + i * 116, 330f + i % 2 * 40);
            // Takes a point on the floor into the picture. Half a unit sideways for each unit of
            // depth makes the light fall aslant: for the first colour, On(64, z + 200) is x 470 +
            // 64 + 100 = 634 at depth 530. The outline is a bottle 96 wide that narrows to a neck
            // of 32.
            SKPoint On(float over, float far) => Stage.InPicture(x + over + (far - z) * 0.5f, Stage.Floor, far);
            using (var patch = Paths.Polygon(On(0, z), On(96, z), On(96, z + 116), On(64, z + 150), On(64, z + 200), On(32, z + 200), On(32, z + 150), On(0, z + 116)))
                Shine(p, patch, colour.Fade(0.84f), 4);
            // The shafts begin 52 apart, from x 322 to 530, inside the window's 292 to 572, and
            // end within the patch of their own colour. They are much fainter than the patches,
            // being light in the air.
            var from = new SKPoint(Window.Left + 30 + i * 52, Window.Bottom - 30);
            using var shaft = Paths.Polygon(new(from.X - 12, from.Y), new(from.X + 12, from.Y - 20), On(96, z + 60), On(0, z + 130));
            Shine(p, shaft, colour.Fade(0.19f), 12);
        }
        OnTheDrawers(p);
    }

    private static void OnTheDrawers(Painter p)
    {
        // Three slanted bottle shapes, each 88 to the right of and 36 below the one before. The
        // points are in the picture itself, so they do not follow the cabinet if it is moved.
        foreach (var (x, y, colour) in new[] { (658f, 552f, new SKColor(255, 176, 50)), (746, 588, LabThings.Raspberry), (834, 624, new(60, 220, 110)) })
            using (var patch = Paths.Polygon(new(x, y), new(x + 20, y - 9), new(x + 24, y - 48), new(x + 48, y - 40), new(x + 50, y + 2), new(x + 74, y + 26), new(x + 74, y + 116), new(x, y + 90)))
                p.SoftFill(patch, colour.Fade(0.34f), 4);
    }

    /// <summary>On a dark floor the light adds to what is there.</summary>
    private static void Shine(Painter p, SKPath place, SKColor colour, float blur)
    {
        // Screen can only brighten, and it nears white without overshooting: half on half gives
        // three quarters. Painted normally, the colour would cover the stones.
        using var light = new SKPaint { IsAntialias = true, Color = colour, BlendMode = SKBlendMode.Screen, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };
        p.Canvas.DrawPath(place, light);
    }

    private const float TeaChestHigh = 52;

    /// <summary>
    /// From centimetres to the picture: x 139 and height 172 become 880 + 312.75 and 744 - 387,
    /// that is (1192.75, 357).
    /// </summary>
    private static void OnBoard(Scenery s, Sculpture things, float x, float high) => s.PutIn(things, Middle + x * 2.25f, s.Stage.Floor - high * 2.25f, 40, hangs: true);

    /// <summary>Half of the room's width at a height above the ground, in centimetres.</summary>
    private static float HalfWidth(float high)
    {
        // The wall is upright up to 152 and closes at 324. Between them it is an ellipse: at 238,
        // up is 0.5 and the half width about 260. The two limits also keep the root from getting a
        // negative number.
        var up = (high - 152) / 172;
        return up <= 0 ? 300 : up >= 1 ? 0 : 300 * MathF.Sqrt(1 - up * up);
    }

    /// <summary>Behind the cabinet, and on three boards.</summary>
    private static bool IsFree(float x, float high) => (x is > -110 and < 28 && high < 190) || (x is > 86 and < 190 && (int)high is 116 or 180) || (x > 190 && (int)high == 148);

    /// <summary>The point of the vault over the back wall, from 0 (left) to 1.</summary>
    private static SKPoint Arch(float along)
    {
        // Half an ellipse by angle: 0 gives (205, 400), 0.5 gives (880, 16) and 1 gives (1555,
        // 400). Equal steps of along are equal angles, not equal widths.
        var (sin, cos) = MathF.SinCos(MathF.PI * along);
        return new(Middle - cos * 675, Springing - sin * (Springing - Crown));
    }

    private static void Tympanum(Painter p)
    {
        // Up the left side, over the arch in 40 short chords, and down the right. The blocks are
        // laid as a full rectangle and only this outline cuts them to the vault.
        using var wall = Paths.Polygon([new(205, 744), .. Enumerable.Range(0, 41).Select(i => Arch(i / 40f)), new(1555, 744)]);
        using (p.Inside(wall))
            p.Blocks(new SKRect(205, 0, 1555, 744), Brick.Lit(0.04f), 64, 30, 3, vary: 0.14f);
    }

    /// <summary>The lamp reaches the boards that are in use. The jars around them are only a wall.</summary>
    private void Dusk(Painter p)
    {
        using var wall = Paths.Box(Paths.Rect(600, 0, 960, 760));
        // The step-shaped outline surrounds the three boards, whose things stand at y 357, 501 and
        // 429. It is cut out of the first shade only; the second falls from the top over the whole
        // wall and is gone at y 290.
        using var boards = Paths.Polygon(new(1076, 272), new(1330, 272), new(1330, 330), new(1556, 330), new(1556, 446), new(1330, 446), new(1330, 524), new(1076, 524));
        using var around = wall.Op(boards, SKPathOp.Difference);
        var dark = new SKColor(8, 26, 44);
        p.SoftFill(around, dark.Fade(0.5f), 16);
        p.Blend(wall, new(0, 60), new(0, 290), dark.Fade(0.42f), dark.Fade(0));
    }

    /// <summary>Rings of stone that come towards the viewer.</summary>
    private void Vault(Painter p)
    {
        const int stones = 26, rings = 9;
        for (var ring = 0; ring < rings; ring++)
            for (var i = 0; i < stones; i++)
            {
                // Odd rings move back by half a stone so that the joints do not line up. Their
                // first stone would begin at -0.5 / 26, which is cut to 0.
                var shift = ring % 2 * 0.5f;
                var (from, to) = (MathF.Max(0, (i - shift) / stones), MathF.Min(1, (i + 1 - shift) / stones));
                SKPoint At(float along, float z)
                {
                    var at = Arch(along);
                    return Stage.InPicture(at.X, at.Y, z);
                }
                var (near, far) = ((ring + 1) * 84f, ring * 84f);
                // The extra point halfway along bends both long edges, so that a stone follows the
                // arch in two chords instead of one.
                using var stone = Paths.Polygon(At(from, far), At((from + to) / 2, far), At(to, far), At(to, near), At((from + to) / 2, near), At(from, near));
                // Ring and stone number go into the dice, which gives neighbours different shades.
                // Rings 3 and 7 are 0.16 darker and stand out as bands.
                p.Form(stone, Brick.Lit(p.Dice(new SKRect(ring, i, 4, 4)).Between(-0.16f, 0.06f) - (ring % 4 == 3 ? 0.16f : 0)), 2);
            }
    }

    /// <summary>As high as the street. Its sill is a rainbow of bottles.</summary>
    private static void HalfMoon(Scenery s)
    {
        s.OnBack(p =>
        {
            using (var frame = Paths.Arch(Window.Shrink(-22), 162))
                p.Form(frame, Material.Sandstone.Of(new(196, 176, 150)), 6, 6);
            using var pane = Paths.Arch(Window, 140);
            p.Blend(pane, new(0, Window.Top), new(0, Window.Bottom), new(255, 112, 120), new(255, 176, 104), new(255, 232, 170));
            p.Shining(pane);
            p.Hollow(pane, 10);
            p.Later(q => q.Glow(Window.MidX, Window.MidY + 20, 330, Sun, 0.55f));
        });
        // Comes after the pane and before the bars, so that the monkey looks out from behind them.
        // The arch is the same as the pane's and cuts him off at its edge.
        s.ApartBehind("button-at-the-window", () => s.OnBack(p =>
        {
            using var pane = Paths.Arch(Window, 140);
            using (p.Inside(pane))
                p.Put(ButtonTheMonkey.Peeping, 424, 310, 112, Footing.Free);
        }));
        s.OnBack(p =>
        {
            // Bars at x 362, 432 and 502. The outer two start 20 lower because the arch has
            // already dropped there.
            foreach (var i in new[] { 1, 2, 3 })
                p.Line(Window.Left + i * 70, Window.Top + (i == 2 ? 0 : 20), Window.Left + i * 70, Window.Bottom, new(52, 84, 92), 7);
        });
        s.Sill(new SKRect(262, 308, 602, 324), 40, Material.Sandstone.Of(new(176, 160, 140)));
        s.PutIn(StoreFurniture.BottlesInTheSun, 432, 309, 26, hangs: true);
    }

    /// <summary>Round at the top, and blue behind it.</summary>
    private static void Door(Scenery s) => s.RightWall((p, _) =>
    {
        var r = new SKRect(30, 330, 330, 744);
        using (var frame = Paths.Arch(r.Shrink(-24), 150))
            p.Form(frame, Teal.Lit(0.2f), 7, 8, upright: true);
        using var way = Paths.Arch(r, 130);
        // The view through the door is the mixing room's own background, shrunk and clipped to the
        // arch. The store's painting therefore depends on that one, and a change there shows here.
        // The blue laid over it is half transparent.
        using (p.Inside(way))
            p.Copy(MixingRoom.Ground, -430, 160, 0.62f, gain: 1);
        p.Blend(way, new(0, r.Top), new(0, r.Bottom), new(30, 60, 160, 150), new(60, 110, 230, 60), new(120, 170, 255, 110));
        p.Shining(way, 0.7f);
        p.Hollow(way, 26);
        p.Later(q => q.Glow(r.MidX, r.MidY, 280, new(90, 150, 255), 0.24f));
    });
}
