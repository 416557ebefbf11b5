/*
 * Paints the close-ups of a hall, one class for each thing looked at. Each class gives its light
 * to CloseUp and fills Arrange, where OnBack gets the fixed scene and Apart gets named pieces that
 * can change, such as a lid, a key or a loose bulb. What a piece hides is painted in the
 * background or handed over before it, for instance the straw and the key before the crate's lid.
 * StairPost has no such pieces and paints only a background. HallThings and VillaThings draw the
 * objects, and the classes here decide place, size and turn.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09.CloseUps;

/// <summary>Long white coats, and below them a picnic basket that somebody has locked.</summary>
internal sealed class CoatRack() : CloseUp(VillaLight.Hall)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(new SKRect(0, 0, Width, 620), VillaMaterials.Paper, 190);
            p.Wainscot(new SKRect(0, 480, Width, 760), VillaMaterials.Wood, 330);
            p.Planks(new SKRect(0, 740, Width, Height), VillaMaterials.Wood.Lit(0.12f), 60);
            p.Form(Paths.Rect(90, 44, 1080, 52), VillaMaterials.Wood.Lit(0.25f), 12);
            foreach (var x in new[] { 260f, 630, 1000 })
                p.Ball(x, 74, 24, Material.Brass);
            p.Put(new Prop(Clothes.Coat(new(new(232, 228, 224), Grain.Cloth))), 300, 690, 640, Footing.Hanging);
            p.Put(new Prop(Clothes.Coat(new(new(220, 218, 222), Grain.Cloth))), 970, 670, 620, Footing.Hanging);
        });
        s.Apart("basket-under-the-coats", p => p.Put(new Prop(VillaThings.Basket), 630, 824, 330));
    }
}

/// <summary>Boards with the stamps of ships. What they hide lies in straw.</summary>
internal sealed class ShipsCrate() : CloseUp(VillaLight.Hall)
{
    private static readonly SKRect Lid = new(130, 90, 1130, 640);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, VillaMaterials.Wood, 130);
            // Growing Lid by 34 gives sides at 96 and 1164, the same as the front boards painted
            // next. Those are written as plain numbers, so a change to Lid must be repeated there.
            // The dark inside is filled afterwards and leaves the grown part as a wooden rim.
            p.Form(Lid.Shrink(-34) with { Bottom = 850 }, Material.Oak.Of(new(176, 126, 84)), 12);
            p.Planks(new SKRect(96, 670, 1164, 850), Material.Oak.Of(new(190, 138, 90)), 90);
            p.Fill(Lid, new(64, 40, 40));
            using (var straw = Paths.Box(Lid.Shrink(24), 60))
                p.Straw(straw, new(228, 188, 110), 96);
            p.Hollow(Lid, 60);
            using (p.At(620, 380, -6))
                p.Form(Paths.Rect(-300, -170, 600, 330), new(new(196, 214, 222), Grain.Paper), 5);
        });
        s.Apart("spanner-in-the-straw", p => p.Put(new Prop(VillaThings.Spanner) { Turn = 72 }, 660, 660, 400, Footing.Lying));
        s.Apart("key-in-the-straw", p => p.Put(new Prop(VillaThings.ArchiveKey) { Turn = -10 }, 600, 360, 140, Footing.Lying));
        // The lid fills the same rectangle as the opening, so it covers the straw, the paper and
        // the key. Nails sit at heights 150, 292, 434 and 576 along both sides. The dark notch at
        // the end crosses the lower edge at 640, and the poker's place is beneath it.
        s.Apart("crate-lid", p =>
        {
            HallThings.Crate(p, Lid);
            foreach (var x in new[] { 176f, 1084 })
                for (var i = 0; i < 4; i++)
                    p.Ball(x, 150 + i * 142, 11, Material.Iron);
            p.Form("M560 610L700 612L690 648L574 648Z", new(new(44, 26, 32), Grain.None), 2);
        });
        s.Apart("poker-below-the-lid", p => p.Put(new Prop(VillaThings.Poker) { Turn = 58 }, 770, 800, 520, Footing.Free));
    }
}

/// <summary>A copper helmet. Something glints behind its window.</summary>
internal sealed class Helmet() : CloseUp(VillaLight.Hall)
{
    public static readonly SKPoint Window = new(630, 420);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, VillaMaterials.Paper, 190);
            var copper = Material.Copper with { Gloss = 1 };
            p.Form("M130 900C180 740 1080 740 1130 900Z", copper, 14, 20);
            // The two minus signs cancel, so bolts further from the middle sit lower: 861.5 at the
            // ends and 834.5 next to the centre. This follows the arch of the copper collar.
            for (var i = 0; i < 8; i++)
                p.Ball(250 + i * 109, 830 - MathF.Abs(i - 3.5f) * -9, 19, Material.Brass);
            p.Ball(630, 400, 372, copper);
            foreach (var x in new[] { 250f, 1010 })
            {
                p.Ball(x, 420, 76, Material.Brass);
                p.Fill(Paths.Circle(x, 420, 46), new(40, 40, 58));
            }
            p.Form(Paths.Rect(566, 0, 128, 60), Material.Brass, 20);
            HallThings.HelmetWindow(p, Window.X, Window.Y, 226, hasWindow: false);
        });
        s.Apart("key-in-the-helmet", p => p.Put(new Prop(VillaThings.TinyKey) { Turn = -24 }, Window.X, Window.Y + 90, 74, Footing.Lying));
        // The window is drawn again at the same centre and radius as the open one, now with its
        // pane. The glint is part of this piece and not of the key, so it shows with the window
        // whether or not the key is painted.
        s.Apart("helmet-window", p =>
        {
            HallThings.HelmetWindow(p, Window.X, Window.Y, 226, hasWindow: true);
            p.SoftFill(Paths.Circle(690, 500, 14), new SKColor(255, 226, 150).Fade(0.8f), 6);
        });
    }
}

/// <summary>Cushions, rain on the pane, and what a child has left there.</summary>
internal sealed class WindowSeat() : CloseUp(new(new(156, 158, 196), new(140, 118, 138), new(206, 222, 255), new(40, 20, 74), 0.9f))
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, VillaMaterials.Paper, 190);
            var pane = new SKRect(150, -60, 1110, 500);
            p.Form(pane.Shrink(-40), VillaMaterials.Wood.Lit(0.2f), 10);
            using (var glass = Paths.Box(pane))
            {
                p.Blend(glass, new SKPoint(0, 0), new SKPoint(0, 500), new(66, 76, 148), new(120, 134, 196), new(166, 166, 212));
                // Only the firs are clipped, because their row is drawn up to the pane's edges and
                // would spill onto the frame. They come before the rain and the shine, which must
                // lie over them.
                using (p.Inside(glass))
                    p.Firs(150, 1110, 520, 190, new(48, 52, 104), p.Dice(pane));
                p.RainOnGlass(pane);
                p.Shining(glass, 0.85f);
            }
            // The pane is 960 wide, so bars at 470 and 790 split it into three parts of 320.
            foreach (var x in new[] { 470f, 790 })
                p.Form(Paths.Rect(x - 12, -40, 24, 540), VillaMaterials.Wood.Lit(0.2f), 4, upright: true);
            p.Form(Paths.Rect(60, 690, 1140, 200), VillaMaterials.Wood.Lit(0.15f), 10);
            p.Form(Paths.Rect(80, 600, 1100, 130), new(new(140, 44, 56), Grain.Cloth), 40);
            // The first entry sets the element type, with its f endings and its SKColor. The later
            // entries rely on it for their whole numbers and the short new(...), so it must keep
            // that full form if the cushions are reordered.
            foreach (var (x, turn, colour) in new[] { (210f, -8f, new SKColor(214, 100, 78)), (390, 6, new(230, 172, 96)), (1040, 10, new(112, 126, 180)) })
                using (p.At(x, 520, turn))
                    p.Form("M-120 -100C-60 -84 60 -84 120 -100C104 -40 104 40 120 100C60 84 -60 84 -120 100C-104 40 -104 -40 -120 -100Z", new(colour, Grain.Cloth), 9, 14);
        });
        s.Apart("paintbox-on-the-cushions", p => p.Put(new Prop(VillaThings.Paintbox) { Turn = -7 }, 720, 704, 190, Footing.Lying));
    }
}

/// <summary>White wood: a line for each summer of a child, then nothing.</summary>
internal sealed class StairPost() : CloseUp(VillaLight.Hall)
{
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Papered(new SKRect(0, 0, Width, 560), VillaMaterials.Paper, 190);
        p.Wainscot(new SKRect(0, 540, Width, Height), VillaMaterials.Wood, 330);
        for (var i = 0; i < 3; i++)
            p.Form(Paths.Rect(860 + i * 150, -20, 50, 900), HallThings.White.Lit(-0.1f), 16, upright: true);
        p.Form(Paths.Rect(360, 60, 400, 820), HallThings.White, 14, upright: true);
        p.Form(Paths.Rect(330, 30, 460, 66), HallThings.White.Lit(0.06f), 16);
        p.Ball(560, -40, 120, HallThings.White with { Gloss = 0.5f });
        var pencil = new SKColor(88, 80, 104);
        for (var i = 0; i < 8; i++)
        {
            // The square term draws the lines closer towards the top, as growth slows. They start
            // at 790 and 729.6, a gap of 60.4, and end at 475.6 and 434.4, a gap of 41.2.
            var y = 790 - i * 62 + i * i * 1.6f;
            p.Line(Paths.Parse($"M430 {y}C500 {y - 5} 560 {y + 3} 640 {y - 2}"), pencil, 7);
        }
        p.Put(new Prop("game-icons:sun") { Tint = new(240, 190, 96) }, 690, 400, 64, Footing.Free);
    });
}

/// <summary>A low door with a slate. Behind it is what small hands should not turn.</summary>
internal sealed class WhiteCupboard() : CloseUp(VillaLight.Hall)
{
    private static readonly SKRect Door = new(230, 40, 1030, 900);
    public static readonly SKPoint Slate = new(630, 400);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Wainscot(Whole, VillaMaterials.Wood, 400);
            p.Fill(Door, new(86, 50, 56));
            // The shelf's upper edge is at 560, the same height at which the bear is put, so it
            // stands on the shelf. The other toys stand below, near the bottom of the door.
            p.Form(Paths.Rect(Door.Left, 560, Door.Width, 30), HallThings.White.Lit(-0.25f), 5);
            p.Put("teddy-bear", 390, 560, 220);
            p.Put("nesting-dolls", 640, 840, 200);
            p.Put("yo-yo", 390, 830, 130);
            p.Form(Paths.Rect(500, 76, 260, 26), Material.Brass, 8);
            p.Hook(630, 96, 60);
            p.Hollow(Door, 90);
        });
        s.Apart("crank-on-the-hook", p => p.Put(new Prop(VillaThings.Crank) { Turn = 90 }, 678, 424, 220, Footing.Hanging));
        s.Apart("cupboard-door", p =>
        {
            p.Form(Door, HallThings.White, 14, upright: true);
            p.Panel(Door.Shrink(64), HallThings.White.Lit(0.04f), 16);
            p.Ball(950, 520, 36, Material.Brass);
        });
        s.Apart("slate-front", p => Turned(p, isTurned: false));
        s.Apart("slate-back", p =>
        {
            Turned(p, isTurned: true);
            // The keypad is copied after Turned has ended its own scaling, so 0.245 and the
            // offsets count in plain picture units. It would be enlarged by 1.16 if it were moved
            // inside.
            p.Copy(Boards.ChildKeypad.Small, Slate.X - 160, Slate.Y - 96, 0.245f);
        });
    }

    private static void Turned(Painter p, bool isTurned)
    {
        using (p.At(Slate.X, Slate.Y, 0, 1.16f))
            HallThings.Slate(p, isTurned);
    }
}

/// <summary>A ring with twelve bulbs. Two of them are loose.</summary>
internal sealed class LowChandelier() : CloseUp(VillaLight.Hall)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, VillaMaterials.Paper, 190);
            foreach (var x in new[] { 90f, 630, 1170 })
                p.Line(630, -260, x, 400, Material.Brass.Color.Lit(-0.3f), 14);
            // Even-odd filling leaves out what lies within both ovals, so one path gives a ring
            // with an open middle.
            using (var ring = Paths.Make(b =>
            {
                b.AddOval(new SKRect(60, 320, 1200, 640));
                b.AddOval(new SKRect(130, 360, 1130, 590));
            }, SKPathFillType.EvenOdd))
                p.Form(ring, Material.Brass with { Gloss = 1 }, 14, 18);
            // Bulbs 0 to 5 are on the far side and come first, so the nearer ones are painted over
            // them. Numbers 9 and 10 are missing here, are painted as their own piece, and are the
            // ones Bulb tilts: keep the three places in step.
            foreach (var i in new[] { 0, 1, 2, 3, 4, 5, 6, 7, 8, 11 })
                Bulb(p, i);
        });
        s.Apart("loose-bulbs", p =>
        {
            Bulb(p, 9);
            Bulb(p, 10);
        });
    }

    private static void Bulb(Painter p, int number)
    {
        // Twelve bulbs stand half a step off the axes, on an oval of 540 by 138. A positive sine
        // means the far side: higher up and smaller. Bulb 0, at 15 degrees, stands near 108, 440
        // at scale 1.10; bulb 9, at 285 degrees, near 490, 609 at 1.34, tilted by -16.
        var (sin, cos) = MathF.SinCos((number + 0.5f) / 12 * MathF.Tau);
        var isLoose = number is 9 or 10;
        using (p.At(630 - cos * 540, 476 - sin * 138, isLoose ? number == 9 ? -16 : 18 : 0, 1.15f + sin * -0.2f))
            VillaThings.Bulb(p);
    }
}

/// <summary>Glass tubes on slate, and a porcelain switch.</summary>
internal sealed class GlassTubes() : CloseUp(VillaLight.Hall)
{
    private static readonly SKRect Board = new(150, 60, 900, 800);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, VillaMaterials.Paper, 190);
            HallThings.Tubes(p, Board, isLit: false);
            p.Swallow(840, 744, 44, Material.Brass.Color.Lit(0.25f), 2);
            p.Cable(new(60, 48, 66), 16, new SKPoint(900, 620), new SKPoint(980, 640), new SKPoint(1060, 620));
            p.Ball(1070, 620, 92, Material.Brass);
            p.Ball(1070, 620, 72, VillaThings.Enamel(new(244, 240, 232)));
        });
        s.Apart("tubes-on", p => HallThings.Tubes(p, Board, isLit: true));
        s.Apart("tube-switch-off", p => Knob(p, -40));
        s.Apart("tube-switch-on", p => Knob(p, 50));
    }

    /// <summary>
    /// The bar is centred on 0, 0 and reaches 58 from the middle, so it stays within the porcelain
    /// of radius 72 at any turn.
    /// </summary>
    private static void Knob(Painter p, float turn)
    {
        using (p.At(1070, 620, turn))
            p.Form(Paths.Rect(-16, -58, 32, 116), VillaThings.Enamel(new(72, 60, 76)), 14);
    }
}

/// <summary>Steel, a lit eye, and a keyhole.</summary>
internal sealed class ArchiveDoor() : CloseUp(VillaLight.Hall)
{
    public static readonly SKPoint Keyhole = new(630, 590);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var steel = Material.Steel.Of(new(128, 138, 164));
            p.Papered(Whole, VillaMaterials.Paper, 190);
            p.Plate(new SKRect(110, -60, 1150, 940), steel.Lit(-0.25f), 20, 12);
            p.Plate(new SKRect(170, -60, 1090, 940), steel, 12, 10);
            foreach (var y in new[] { 60f, 760 })
            {
                p.Form(Paths.Rect(170, y, 920, 70), steel.Lit(0.1f), 5);
                // Seven rivets from 230 to 1034, halfway down a band 70 high, leave about 60 free
                // at either end of the door.
                for (var i = 0; i < 7; i++)
                    p.Rivet(230 + i * 134, y + 35, 16, steel);
            }
            p.Ball(630, 310, 130, Material.Brass);
            using (var eye = Paths.Circle(630, 310, 92))
            {
                p.Blend(eye, new SKPoint(0, 220), new SKPoint(0, 400), new(255, 246, 196), new(255, 196, 96));
                p.Shining(eye);
            }
            // The glow is painted through Later with its own painter, q, and uses no path from
            // this block, since eye is disposed before the block is left.
            p.Later(q => q.Glow(630, 310, 330, new(255, 194, 100), 0.5f));
            p.Plate(Paths.Rect(Keyhole.X - 96, Keyhole.Y - 90, 192, 200), Material.Brass, 24, 7);
            p.Keyhole(Keyhole.X, Keyhole.Y, 40);
            p.Swallow(Keyhole.X + 62, Keyhole.Y + 78, 36, Material.Brass.Color.Lit(0.25f), 2);
        });
        s.Apart("key-in-the-archive-door", p => p.Put(new Prop(VillaThings.ArchiveKey) { Turn = 90 }, Keyhole.X, Keyhole.Y + 200, 78, Footing.Free));
    }
}
