/*
 * Paints the yard as a background and a set of separate paintings that the scene can show, hide
 * and move. Furnish sets the lamps and then builds from the sky forward: harbour, paving,
 * building, crane, sign, drum, van and car. What goes through Apart gets a name, and the static
 * properties fetch it by that same name, so both strings have to agree. Paintings that replace one
 * another, such as those of the piano, are given the same place.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The yard of Quay 9 after the rain: one crane, one orange sign, and a grand piano where the door should be.</summary>
internal sealed class YardRoom : Room
{
    /// <summary>
    /// In picture pixels, as left, top, right and bottom. The level lays its door areas over the
    /// same place, 1160, 320 with a size of 220 by 470, so they have to move with Door.
    /// </summary>
    private static readonly SKRect Shed = new(880, 262, 1700, 790), Door = new(1160, 320, 1380, 790),
        Cupboard = new(924, 324, 1046, 466);
    private static readonly SKColor SignLight = QuayMaterials.Neon, LampLight = new(255, 210, 140);

    private static readonly YardRoom View = new();
    public static Painting Ground { get; } = View.Background("yard");
    public static Painting Piano { get; } = View.Part("piano");
    /// <summary>Of the crane, empty above the piano.</summary>
    public static Painting Hook { get; } = View.Part("crane-hook");
    public static Painting PianoOnHook { get; } = View.Part("piano-on-hook");
    public static Painting CraneGrip { get; } = View.Part("crane-grip");
    public static Painting PianoInTheAir { get; } = View.Part("piano-in-the-air");
    public static Painting FirstAidOpen { get; } = View.Part("first-aid-cupboard-open");
    public static Painting DoorOpen { get; } = View.Part("door-open");
    public static Painting Gull { get; } = View.Part("gull");
    public static Painting OldBag { get; } = View.Part("old-bag");
    public static Painting Biscuit { get; } = View.Part("biscuit");
    public static Painting MenWithPiano { get; } = View.Part("men-with-piano");
    public static Painting MenLeave { get; } = View.Part("men-leave");
    public static Painting MenWithBox { get; } = View.Part("men-with-box");
    public static Painting VelmiraArrives { get; } = View.Part("velmira-arrives");

    /// <summary>
    /// The sides lie 1860 from the eye at 960, at -900 and 2820, the span that the paving fills.
    /// Floor is also the lower edge of Shed and Door, so the building stands on the ground.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: -900, Ceiling: -600, Right: 2820, Floor: 790) { Eye = new SKPoint(960, 470) };

    protected override Finish Finish { get; } = new(new SKColor(24, 34, 92), Contrast: 0.08f, Bloom: 0.45f, Corners: 0.35f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(182, 190, 238), new(166, 170, 214));
        s.Lamp(1400, 170, 330, SignLight, 1.05f, reach: 520, size: 90);
        // Hangs just under the bulb that DoorLamp paints at 1300. The cone in UnderTheDoorLamp and
        // the first light in Puddle are placed by it, too, so move all four together.
        s.Lamp(1300, 350, 120, LampLight, 2.4f, reach: 300, size: 24);
        s.Lamp(1230, 420, 320, LampLight, 3, reach: 230, size: 40);       // the same, on lid and keys of the piano
        s.Lamp(1120, 420, 470, new(255, 200, 150), 0.7f, reach: 260, size: 40);
        s.Lamp(420, 300, 700, new(150, 172, 236), 0.7f, reach: 700, size: 120);
        s.Lamp(1610, 500, 330, LampLight, 1.5f, reach: 190, size: 30);                    // in the van
        s.Lamp(430, 420, 980, new(255, 190, 150), 1f, reach: 300, size: 90);              // the last of the sun, on the car
        s.Lamp(560, 700, 560, new(255, 206, 140), 1.4f, reach: 260, size: 30);            // the lamps of the car

        s.OnBack(Evening);
        s.On(Stage.FloorPlane, new SKRect(-900, 0, 2820, 1000), Paving);
        Building(s);
        UnderTheDoorLamp(s);
        // The corners open from a depth of 50 near the car, 570 to 620, to 250 at the far end, 270
        // to 520, so the light widens like a beam.
        Pool(s, new(690, 590), 620, 0.8f, new(690, 570), new(690, 620), new(1320, 520), new(1250, 270));       // from the car
        s.On(s.Stage.Facing(24), new SKRect(380, -20, 940, 800), Crane);
        s.On(s.Stage.Facing(60), new SKRect(840, -20, 1760, 280), Sign);
        Oil(s);
        // The piano, the crane-hook and the piano-on-hook share the place 1250, depth 225, turn 36
        // and scale 2.5, so that nothing jumps when the scene swaps them.
        s.Apart("piano", () => s.Furnish(GrandPiano.Whole, 1250, 225, 36, centimetre: 2.5f));
        s.Apart("crane-hook", () => s.PutIn(GrandPiano.HookAbove, 1250, s.Stage.Floor, 225, centimetre: 2.5f, turned: 36));
        s.Apart("piano-on-hook", () => s.PutIn(GrandPiano.OnHook, 1250, s.Stage.Floor, 225, centimetre: 2.5f, turned: 36));
        // The grip lies at 728 in a slot that runs from 682 to 752. The level moves it up by 44,
        // to 684, so it stops just inside the upper end.
        s.Apart("crane-grip", () => s.On(s.Stage.Facing(24), new SKRect(440, 620, 560, 800), p =>
            p.Form(Paths.Rect(476, 728, 48, 18), new(Makings.Red, Grain.None, Gloss: 0.5f), 8)));
        s.Apart("piano-in-the-air", () => s.On(s.Stage.Facing(40), new SKRect(560, 0, 980, 360), HangingPiano));
        Van(s);
        s.Apart("gull", () => s.Stand(Machines.Gull.Seen(-40), 1318, 420, 64));
        // Depth 230 is a little nearer than the piano's 225. The men here and in men-leave stand
        // at 990 and 1506 in the same scale, so one painting can take the place of the other.
        s.Apart("men-with-piano", () => s.On(s.Stage.Facing(230), new SKRect(820, 330, 1680, 820), p =>
        {
            p.PutAt(GrandPiano.Whole.Seen(-4, 4), 1250, 752, 2.3f, Footing.Free);
            p.PutAt(Workmen.Carrying.Seen(74, 4), 990, 790, 2.15f);
            p.PutAt(Workmen.CarryingToo.Seen(-74, 4), 1506, 790, 2.15f);
        }));
        s.Apart("men-leave", () => s.On(s.Stage.Facing(230), new SKRect(820, 330, 1680, 820), p =>
        {
            p.PutAt(Workmen.Leaving.Seen(74, 4), 990, 790, 2.15f);
            p.PutAt(Workmen.LeavingToo.Seen(74, 4), 1506, 790, 2.15f);
        }));
        s.Apart("men-with-box", () => s.On(s.Stage.Facing(230), new SKRect(1040, 330, 1480, 820), p =>
        {
            Carton(p, Paths.Rect(1248, 500, 116, 92));
            p.PutAt(Workmen.Carrying.Seen(70, 4), 1190, 790, 2.15f);
        }));
        s.Apart("velmira-arrives",
            () => s.Furnish(Puppets.Velmira.Standing, 700, 330, 152, centimetre: 2.1f));
        Car(s);
        HeadLamps(s);
        s.Apart("old-bag", () => s.Furnish(OldBagThings.Bag, 612, 330, 8));
        s.Apart("biscuit", () => s.Furnish(Dog.Biscuit.Sitting, 790, 340, 18));
        s.Motes(new SKRect(300, 200, 1800, 900), 26, new(190, 205, 255));
    }

    internal static void Evening(Painter p)
    {
        var sky = new SKRect(0, 0, 1920, 800);
        // One set of dice serves stars, clouds and harbour in turn, so a throw added early changes
        // what is scattered after it.
        var dice = p.Dice(sky);
        p.Blend(sky, new(16, 26, 80), new(38, 48, 122), new(116, 74, 142), new(236, 118, 110), new(255, 190, 116));
        p.Stars(new SKRect(0, 0, 1920, 240), 60, dice);
        p.Clouds(new SKRect(0, 80, 1920, 420), 9, new(60, 72, 116, 120), 520, dice);
        Harbour(p, dice);
        using var whole = Paths.Box(sky);
        p.Shining(whole, 0.92f);
    }

    /// <summary>Masts, rigging and a few lights over the water.</summary>
    private static void Harbour(Painter p, Dice dice)
    {
        var far = new SKColor(46, 58, 102);
        // With a height of 300 a mast has its top at 700 - 300 = 400 and its yard, at seven
        // tenths, at 490.
        foreach (var (x, height) in new[] { (40f, 300f), (120, 240), (214, 350), (300, 210), (690, 260), (770, 330),
            (838, 220), (1760, 300), (1850, 230) })
        {
            p.Line(x, 700, x, 700 - height, far, 7);
            p.Line(x - 46, 700 - height * 0.7f, x + 46, 700 - height * 0.7f, far, 4);
            p.Line(x, 700 - height, x - 60, 700, far.Fade(0.7f), 1.6f);
            p.Line(x, 700 - height, x + 60, 700, far.Fade(0.7f), 1.6f);
        }
        foreach (var (x, length) in new[] { (80f, 200f), (214, 230), (770, 250), (1800, 240) })
            using (var hull = Paths.Parse("M-50 -14C-40 -8 30 -8 52 -18L38 6L-38 6Z", x, 676, length / 100))
                p.Fill(hull, new(32, 42, 86));
        // Painted over the feet of the masts, which run down to 700, and over the bottoms of the
        // hulls, so that they stand in the water. The mole and the glints have to come after it.
        p.Blend(new SKRect(0, 676, 1920, 800), new(132, 116, 148), new(62, 82, 132), new(30, 46, 96));
        using (var mole = Paths.Parse("M0 664L330 668L420 678L330 684L0 686Z"))
            p.Fill(mole, new(30, 40, 82));
        for (var i = 0; i < 70; i++)
        {
            var (x, y, half) = (dice.Between(0, 1920), dice.Between(690, 790), dice.Between(10, 44));
            p.Line(x - half, y, x + half, y, new SKColor(228, 176, 160).Fade(dice.Between(0.08f, 0.34f)), 2);
        }
        // Nine lights from 30 to 382, so that they end before the tip of the mole at 420. The
        // streak below starts at x + 2, about the middle of the 5 wide light.
        for (var i = 0; i < 9; i++)
        {
            var x = 30 + i * 44f;
            p.Fill(Paths.Rect(x, 662, 5, 5), new SKColor(255, 220, 150));
            p.Line(x + 2, 690, x + 2, 730, new SKColor(255, 210, 140).Fade(0.3f), 4);
        }
    }

    private static void Paving(Painter p)
    {
        p.Blocks(new SKRect(-900, 0, 2820, 1000), Material.Granite.Of(new(98, 106, 128)), 92, 58, 7, 0.5f, 0.2f, 16);
        // These are places on the floor, with x across and z from the wall toward the viewer. A
        // puddle is given by its middle and size, so the first covers 1020 to 1640 across and 445
        // to 635 in depth.
        foreach (var (x, z, width, depth) in new[] { (1330f, 540f, 620f, 190f), (700, 470, 250, 80), (560, 130, 330, 90) })
            Puddle(p, new SKRect(x - width / 2, z - depth / 2, x + width / 2, z + depth / 2));
    }

    /// <summary>Water between the stones. The highest look out of it, and what shines above burns in it, too.</summary>
    private static void Puddle(Painter p, SKRect r)
    {
        var dice = p.Dice(r);
        using var water = Paths.Puddle(r, dice);
        p.SoftFill(water, new SKColor(16, 22, 52).Fade(0.7f), 12);
        p.Blend(water, new SKPoint(0, r.Top), new SKPoint(0, r.Bottom), new(96, 96, 138), new(48, 66, 120), new(30, 44, 92));
        // Glints are cut off at the water's edge. A light at 1530 gives, at depth 540, 960 + 570 *
        // 960 / 1500 = 1324.8 on the floor. Nearer rows move toward the middle at 960 because
        // nearness spreads the picture outward from there; without this the streaks would slant.
        using (p.Inside(water))
            foreach (var (at, wide, colour) in new[] { (1300f, 26f, new SKColor(255, 214, 150)), (1392, 34, SignLight),
                (1460, 30, SignLight), (1530, 34, SignLight), (1650, 26, SignLight) })
                for (var z = r.Top; z < r.Bottom; z += 6)
                {
                    // Right below its light, wherever the water lies, and broken by the wind.
                    var x = 960 + (at - 960) * (1500 - z) / 1500 + dice.Between(-9, 9);
                    var half = wide * dice.Between(0.35f, 1);
                    using var glint = Paths.Oval(new SKRect(x - half, z - 2.2f, x + half, z + 2.2f));
                    p.SoftFill(glint, colour.Fade(dice.Between(0.35f, 0.9f)), 1.6f);
                }
        p.Line(water, new SKColor(180, 196, 236).Fade(0.3f), 1.6f);
        p.Shining(water, 0.75f);
    }

    private static void Building(Scenery s)
    {
        s.Add(new Box(Shed, 0, 60, QuayMaterials.Brick)
        {
            OnFront = p =>
            {
                p.Blocks(Shed, QuayMaterials.Brick, 58, 24, 4);
                p.Shape(new SKRect(Shed.Left, 742, Shed.Right, 790), Material.Granite.Lit(-0.2f));
                p.Dust(new SKRect(Shed.Left, 640, Shed.Right, 790), 0.2f);
            },
        });
        s.OnBack(p =>
        {
            // Reaches to 272, ten below the top of Shed, so the eaves hide the upper edge of the
            // bricks.
            var eaves = new SKRect(Shed.Left - 26, 236, Shed.Right + 40, 272);
            p.Shadow(eaves, 16, 0.7f);
            p.Shape(eaves, Material.Iron.Lit(-0.1f), 3);
            p.Raise(eaves, 3);
            p.Pipe(1440, 272, 1440, 790, 20, Material.Iron.Lit(0.1f));
            p.PlankDoor(Door, Material.Painted.Of(new(66, 116, 124)), Material.Iron, Material.Granite.Lit(-0.25f));
            // The plate runs from 1294 to 1332 across and from 536 to 610 down. The keyhole at 584
            // and the salt, kept 3 inside the sides and between 562 and 606, depend on these
            // numbers and would leave the brass if it moved alone.
            var plate = Paths.Rect(Door.Right - 86, 536, 38, 74);
            p.Plate(plate, Material.Brass.Lit(-0.12f), 6, 2);
            p.Swallow(plate.MidX, 552, 20, new(82, 52, 34), 1);
            p.Keyhole(plate.MidX, 584, 9, Material.Brass);
            var salt = p.Dice(plate);
            for (var i = 0; i < 26; i++)
                p.Ball(salt.Between(plate.Left + 3, plate.Right - 3), salt.Between(562, 606), salt.Between(1.4f, 2.6f), Material.Parchment.Of(new(226, 232, 238)));
            p.Ball(Door.Right - 32, 572, 11, Material.Brass);
            DoorLamp(p);
            Window(p, new SKRect(1500, 350, 1640, 520));
        });
        // The closed cupboard belongs to the background. The open one is put at the same place,
        // depth and scale, so it covers the closed one when it is shown.
        s.PutIn(OfficeMachines.FirstAid.Whole(), Cupboard.MidX, Cupboard.Bottom, 4, 2.5f, hangs: true);
        s.Apart("first-aid-cupboard-open", () => s.PutIn(OfficeMachines.FirstAid.Whole(1), Cupboard.MidX, Cupboard.Bottom, 4, 2.5f, hangs: true));
        s.Apart("door-open", () => s.OnBack(p =>
        {
            // Smaller than Door by 16 at the sides and 18 at the top, but not at the bottom, so
            // the frame stays visible and the opening reaches the ground.
            var gap = new SKRect(Door.Left + 16, Door.Top + 18, Door.Right - 16, Door.Bottom);
            p.Blend(gap, new(72, 104, 76), new(134, 130, 82), new(70, 74, 58));
            using var light = Paths.Box(gap);
            p.Shining(light, 0.8f);
            p.Hollow(gap, 26);
            p.Later(q => q.Glow(gap.MidX, gap.MidY, 260, new(214, 220, 140), 0.4f));
        }));
    }

    /// <summary>It shows the piano to everybody who wants to come in.</summary>
    private static void DoorLamp(Painter p)
    {
        p.Strand("M1270 282C1270 262 1300 262 1300 286", Material.Iron.Color.Lit(0.2f), 6);
        using (var shade = Paths.Parse("M-10 -14L10 -14L32 12L-32 12Z", 1300, 300))
            p.Form(shade, new(new(62, 116, 96), Grain.None, Gloss: 0.5f), 2, 4);
        using var bulb = Paths.Oval(new SKRect(1278, 308, 1322, 320));
        p.Fill(bulb, new(255, 236, 190));
        p.Shining(bulb);
        p.Later(q => q.Glow(1300, 330, 190, new(255, 206, 130), 0.5f));
    }

    /// <summary>Its light in the wet air and on the stones, so that the eye begins at the piano.</summary>
    private static void UnderTheDoorLamp(Scenery s)
    {
        // The circle reaches 330 round 1250, from 920 to 1580, and so stays inside these corners
        // except behind the wall at depth 0, where it is cut off.
        Pool(s, new(1250, 250), 330, 0.5f, new(900, 0), new(1600, 0), new(1600, 600), new(900, 600));
        s.InAir(p =>
        {
            using var cone = Paths.Polygon(new(1276, 318), new(1324, 318), new(1530, 800), new(1060, 800));
            p.SoftFill(cone, LampLight.Fade(0.15f), 22);
        });
    }

    /// <summary>Grandfather's car looks at the door, too: its lamps lie on the wet stones.</summary>
    private static void HeadLamps(Scenery s)
    {
        s.InAir(p =>
        {
            // The three cones start at the same edge and end at 1180, 900 and 680, so they add up
            // near the car and thin out with distance. The longest widens from 42 at the car to
            // about 221 at its end.
            foreach (var (far, strength) in new[] { (1180f, 0.07f), (900, 0.09f), (680, 0.1f) })
                using (var cone = Paths.Polygon(new(400, 796), new(400, 838), new(far, 838 + (far - 400) * 0.13f), new(far, 796 - (far - 400) * 0.1f)))
                    p.SoftFill(cone, LampLight.Fade(strength), 18);
            foreach (var lens in new[] { new SKRect(382, 764, 430, 824), new SKRect(332, 790, 392, 862) })
            {
                using (var white = Paths.Oval(lens))
                    p.SoftFill(white, new SKColor(255, 248, 214).Fade(0.5f), 8);
                p.Glow(lens.MidX, lens.MidY, 74, new(255, 240, 190), 0.36f);
            }
            p.Glow(380, 810, 190, LampLight, 0.4f);
        });
    }

    /// <summary>Light on the stones: strong where it falls, and only within its corners.</summary>
    private static void Pool(Scenery s, SKPoint at, float reach, float strength, params SKPoint[] corners) =>
        s.On(s.Stage.FloorPlane, new SKRect(at.X - reach, 0, at.X + reach, at.Y + reach), p => p.Later(q =>
        {
            // Plus adds the light to the colours of the stones instead of covering them, and the
            // blur softens the edge of the polygon.
            using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16) };
            // With a reach of 620 and a strength of 0.8 the light is 0.8 in the middle, 0.48 at
            // 248 and nothing at 620. Clamp carries that nothing on, so a corner farther out gets
            // no light.
            paint.Shader = SKShader.CreateRadialGradient(at, reach, [LampLight.Fade(strength), LampLight.Fade(strength * 0.6f), LampLight.Fade(0)], [0, 0.4f, 1], SKShaderTileMode.Clamp);
            using var within = Paths.Polygon(corners);
            q.Canvas.DrawPath(within, paint);
        }));

    private static void Window(Painter p, SKRect r)
    {
        // A negative shrink grows the plate by 10 on each side, which shows as a frame round the
        // panes.
        p.Plate(r.Shrink(-10), Material.Painted.Of(new(54, 86, 100)), 3, 4);
        for (var i = 0; i < 6; i++)
        {
            var pane = r.Cell(i, 2, 3, 8);
            p.Blend(pane, new(58, 82, 122), new(30, 44, 84));
            p.Hollow(pane, 6);
        }
    }

    /// <summary>A lattice tower with a long arm; its hook hangs over the piano's place in the air.</summary>
    private static void Crane(Painter p)
    {
        var steel = new SKColor(38, 44, 74);
        var rim = new SKColor(216, 128, 92);
        foreach (var x in new[] { 452f, 548 })
        {
            p.Line(x, 792, x, 30, steel, 13);
            p.Line(x + 5, 792, x + 5, 30, rim.Fade(0.35f), 2.4f);
        }
        // Ten crossed fields of 76, the first from 790 and the last from 106 up to 30, where the
        // posts end, too. Another height needs a step that comes out even again.
        for (var y = 790f; y > 60; y -= 76)
        {
            p.Line(452, y, 548, y - 76, steel, 6);
            p.Line(548, y, 452, y - 76, steel, 6);
            p.Line(452, y, 548, y, steel, 5);
        }
        p.Line(392, 44, 900, 44, steel, 14);
        p.Line(392, 12, 900, 30, steel, 7);
        for (var x = 560f; x < 890; x += 42)
            p.Line(x, 46, x + 21, 18, steel, 4);
        p.Line(396, 50, 900, 50, rim.Fade(0.4f), 2.4f);
        p.Form(Paths.Rect(404, 22, 74, 74), Material.Iron.Of(new(62, 66, 96)), 4);
        p.Form(Paths.Rect(462, 640, 76, 150), Material.Iron.Of(new(196, 138, 58)), 6);
        p.Form(Paths.Rect(493, 682, 14, 70), Material.Iron.Lit(-0.5f), 6);          // its grip goes up in there
        p.Form(Paths.Parse("M-15 9L0 -9L15 9Z", 500, 662), Makings.White, 2);
    }

    private static void HangingPiano(Painter p)
    {
        // The straps come before the piano, which is painted over their lower ends at 170. They
        // meet at 761, midway between 690 and 832, where the rod of the hook ends.
        foreach (var x in new[] { 690f, 832 })
            p.Line(761, 60, x, 170, Material.Leather.Color, 5);
        p.Line(761, 40, 761, 66, Material.Steel.Color, 5);
        p.Put(new Prop(GrandPiano.Whole.Seen(-6, -14)) { Turn = -3 }, 761, 296, 152, Footing.Free);
    }

    private static void Sign(Painter p)
    {
        foreach (var x in new[] { 1330f, 1500, 1670 })
            p.Line(x, 240, x, 92, Material.Iron.Color.Lit(-0.3f), 9);
        p.Line(1310, 226, 1690, 226, Material.Iron.Color.Lit(-0.3f), 8);
        QuayMaterials.NeonText(p, "QUAY 9", 1500, 214, 112);       // clear of the counters above it
    }

    private static void Oil(Scenery s)
    {
        // Turns a rectangle of the finished picture into stage measures at depth 180. Stand has to
        // get the same depth, or the drum would come out in another size and place.
        var r = s.Stage.FromPicture(new SKRect(766, 672, 902, 868), 180);
        s.Stand(QuayThings.OilDrum, r.MidX, 180, r.Height);
    }

    /// <summary>Half loaded: a lamp, boxes, a rubber plant.</summary>
    private static void Van(Scenery s)
    {
        const float z = 230;
        // The right edge at 1990 lies outside the 1920 wide picture, so the van is cut off there.
        var r = s.Stage.FromPicture(new SKRect(1490, 388, 1990, 836), z);
        // The body ends 26 above r.Bottom. The wheel, centred 30 above it with a radius of 36,
        // therefore stands out 32 below the body.
        s.Add(new Box(new SKRect(r.Left, r.Top, r.Right, r.Bottom - 26), z, 120, Material.Painted.Of(new(66, 96, 88)))
        {
            Support = Support.Painted,
            OnFront = p =>
            {
                var hold = new SKRect(r.Left + 18, r.Top + 22, r.Right - 4, r.Bottom - 52);
                p.Blend(hold, new(156, 112, 74), new(104, 76, 72), new(58, 46, 64));
                p.Hollow(hold, 30);
                var lamp = new SKPoint(hold.Left + 92, hold.Top + 26);
                p.Line(lamp.X, hold.Top, lamp.X, lamp.Y, new SKColor(40, 34, 44), 3);
                p.Ball(lamp.X, lamp.Y + 8, 9, new(new(255, 232, 180), Grain.None));
                p.Later(q => q.Glow(lamp.X, lamp.Y + 8, 170, LampLight, 0.6f));
                // Each y counts from 262 above the floor of the hold. The first two boxes end at
                // 260, almost on it. The third ends at 104 + 74 = 178, on top of the second, and
                // the fourth at 84 + 66 = 150, on the first. The cactus stands at 104, on the
                // third.
                foreach (var (x, y, w, h) in new[] { (20f, 150f, 110f, 110f), (136, 178, 130, 82),
                    (150, 104, 96, 74), (28, 84, 80, 66) })
                    Carton(p, Paths.Rect(hold.Left + x, hold.Bottom - 262 + y, w, h));
                p.Put(Finds.Cactus, hold.Left + 196, hold.Bottom - 158, 88);
                p.Line(hold.Left, hold.Top, hold.Left, hold.Bottom, Material.Steel.Color, 5);
            },
        });
        s.On(s.Stage.Facing(z + 2), new SKRect(r.Left - 20, r.Bottom - 90, r.Right + 60, r.Bottom + 20), p =>
        {
            // Under a mudguard, like that of a car.
            var (x, y) = (r.Left + 74, r.Bottom - 30);
            // The clip ends 6 above the axle, so only the upper part of the circle is left as a
            // mudguard.
            using (var guard = Paths.Circle(x, y - 2, 44))
            using (p.Inside(Paths.Rect(x - 50, y - 60, 100, 54)))
                p.Shape(guard, Material.Painted.Of(new(66, 96, 88)).Lit(-0.3f));
            void Disc(float radius, Material material, float raised)
            {
                using var disc = Paths.Circle(x, y, radius);
                p.Shape(disc, material);
                p.Raise(disc, raised);
            }
            Disc(36, new(new(52, 50, 62), Grain.None), 4);
            Disc(23, new(new(206, 190, 150), Grain.None), 2);
            for (var i = 0; i < 5; i++)
            {
                // Five bolts, 72 degrees apart and 13 from the axle. The first has sine 0 and
                // cosine 1, so it sits straight above.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
                p.Ball(x + sin * 13, y - cos * 13, 2.8f, Material.Steel.Lit(-0.4f));
            }
            p.Ball(x, y, 6, Material.Steel);
            p.Form(Paths.Rect(r.Left - 4, r.Bottom - 42, 24, 10), new Material(new(190, 46, 38), Grain.None, Gloss: 0.4f), 2);
        });
    }

    private static void Carton(Painter p, SKRect r)
    {
        const float centimetre = 2.2f, turned = 14;
        // The box is turned, so part of the width goes to its side. A square of 110 gives 44 wide,
        // 50 high and 26.4 deep; turned by 14 degrees it spans about 44 * 0.97 + 26.4 * 0.24 = 49,
        // which times 2.2 is about 108.
        var wide = r.Width / centimetre * 0.88f;
        p.PutAt(QuayThings.Carton(wide, r.Height / centimetre, wide * 0.6f).Seen(r.Width > r.Height ? turned : -turned, 5), r.MidX, r.Bottom, centimetre, Footing.Free);
    }

    /// <summary>The bonnet of Grandfather's car and its open window, near the viewer.</summary>
    private static void Car(Scenery s) => s.On(s.Stage.Facing(640), new SKRect(100, 400, 900, 900), p =>
    {
        p.PutAt(CarWithLamps.Seen(-8, 6), 384, 806, 4.6f);
    });

    /// <summary>The car of the family. A broad rim of steel holds each glass, so that it is seen for a lamp in its own glare.</summary>
    private static Sculpture CarWithLamps { get; } = new(c =>
    {
        c.Put(Machines.RedCar);
        // The roll of 90 lays the axis of the lamp along the car, so that its round face looks
        // forward and not up. The hoop sits at the -4 end of the glass, with nearly its radius:
        // 6.4 against 6.6.
        foreach (var side in AnimalParts.Sides)
            using (c.At(50, -31, side * 15, roll: 90))
            {
                c.Turned(Makings.Glaze(new(96, 108, 132)), "M0 -4L6.6 -4L6.6 4L0 4Z", 0.5f);
                c.Hoop(Makings.Glaze(new(176, 186, 200)), -4, 6.4f, 0.9f);
            }
    });
}
