/*
 * Paints the hatch where Pim is fed, as one background and six loose parts that a cutscene can
 * move and fade on their own. Furnish paints the wall, the frame and the kitchen behind it, then
 * gives each part the name under which a property above asks for it. Parts that replace one
 * another share one position, so that a fade between them does not jump. Kitchen can also be
 * painted by itself, in its own coordinates.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Warm light in a hatch. A beak opens wider than the chick.</summary>
internal sealed class Feeding : Room
{
    /// <summary>
    /// 1260 wide and 710 high, the size for which Kitchen is painted; change one and the other no
    /// longer fits.
    /// </summary>
    private static readonly SKRect Opening = new(330, 130, 1590, 840);

    private static readonly Feeding View = new();
    /// <summary>
    /// The names asked for here and below must be spelled as in Furnish. View stands above them
    /// because static members are set in the order in which they are written.
    /// </summary>
    public static Painting Ground { get; } = View.Background("feeding");
    public static Painting PimAtTheHatch { get; } = View.Part("pim-at-the-hatch");
    public static Painting ChickHungry { get; } = View.Part("chick-hungry");
    public static Painting ChickFull { get; } = View.Part("chick-full");
    public static Painting SyringeAtTheBeak { get; } = View.Part("syringe-at-the-beak");
    public static Painting EmptySyringe { get; } = View.Part("empty-syringe");
    public static Painting KeyOnTheRail { get; } = View.Part("key-on-the-rail");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(40, 20, 70), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(112, 116, 156), new(100, 104, 146));
        s.Lamp(960, 500, 400, new(255, 206, 120), 0.85f, reach: 860, size: 240);
        s.OnBack(p =>
        {
            p.Blocks(new SKRect(0, 0, 1920, 1080), ClinicLight.Tile.Of(new(196, 214, 226)), 200, 140, 6, vary: 0.06f);
            // The number of the sheet picks its colour and darkens the paper by 0.03 a sheet. The
            // sheets hang at the far left and right, clear of the frame, which reaches from 284 to
            // 1636.
            foreach (var (i, (x, y, turn)) in new[] { (128f, 250f, -5f), (150, 500, 4), (1792, 300, 6), (1780, 560, -4) }.Index())          // by his only guest, or about her
                using (p.At(x, y, turn))
                {
                    p.Form(Paths.Rect(-78, -96, 156, 192), new Material(new SKColor(240, 228, 196).Lit(i * -0.03f), Grain.Paper), 3);
                    p.Swallow(0, -16, 104, new SKColor[] { new(206, 84, 70), new(70, 110, 176), new(236, 164, 60), new(92, 140, 96) }[i], 0.5f);
                    p.SoftLine(Paths.Parse("M-52 62C-26 50 -10 74 14 60C32 50 44 66 54 58"), new(92, 150, 96), 6, 1);
                    p.Fill(Paths.Rect(-26, -108, 52, 22), new SKColor(250, 214, 140).Fade(0.8f), 2);
                }
            // A negative shrink widens: the oak stands out 46 beyond the opening on its sides.
            p.Plate(Opening.Shrink(-46), Material.Oak, 12, 10);
            using var light = Paths.Box(Opening, 6);
            // The clip keeps the kitchen within the frame, and the shift puts its zero point at
            // the opening's upper left corner.
            using (p.Inside(light))
            using (p.At(Opening.Left, Opening.Top))
                Kitchen(p, 1.6f);
            p.Form(Paths.Rect(Opening.Left, 206, Opening.Width, 12), Material.Brass, 5);          // for what is hung up
            p.Shining(light, 0.5f);
            p.Hollow(light, 34, 0.6f);
            p.Form(new SKRect(250, 836, 1670, 900), Material.Oak.Lit(0.2f), 10);
        });
        // Piece 0 is left out here and painted as a part of its own, hungry or full. The rest of
        // Pim comes from the hungry figure in both cases and can stay still while piece 0 changes.
        s.Apart("pim-at-the-hatch", p =>
        {
            // The sill begins at 836 and the clip ends at 837, so no gap shows between them.
            using var aboveTheSill = p.Inside(new SKRect(0, 0, 1920, 837));
            Pim(p, Hungry.Without(0));
        });
        s.Apart("chick-hungry", p => Pim(p, Hungry.Only(0)));
        s.Apart("chick-full", p => Pim(p, Fed.Only(0)));
        s.Apart("syringe-at-the-beak",
            p => p.Put(new Prop(ClinicItems.Feeder(5, isFull: true)) { Flip = true, Turn = 16 }, 504, 636, 170, Footing.Free));
        s.Apart("empty-syringe",
            p => p.Put(new Prop(ClinicItems.Feeder(0, isFull: false)) { Flip = true, Turn = 16 }, 504, 636, 170, Footing.Free));
        s.Apart("key-on-the-rail", p =>
        {
            p.Put(ClinicItems.GateKey with { Turn = 90 }, 1010, 412, 108, Footing.Free);
            // The hook starts at 212, in the middle of the rail that runs from 206 to 218.
            p.Line(1023, 212, 1023, 263, Material.Brass.Color.Lit(-0.3f), 7);
        });
    }

    /// <summary>What Pim's hatch shows of his kitchen, out of focus: 1260 wide and 710 high.</summary>
    internal static void Kitchen(Painter p, float blur)
    {
        using var soft = SKImageFilter.CreateBlur(blur, blur);
        using var far = new SKPaint { ImageFilter = soft };
        // What is painted until Restore gathers in one layer and is blurred as a whole. The tiles
        // reach 20 beyond the kitchen's edges, so that the pale rim left by the blur falls outside
        // the opening.
        p.Canvas.SaveLayer(far);
        p.Blocks(new SKRect(-20, -20, 1280, 730), Material.Tile.Of(new(222, 176, 112)), 96, 74, 4, vary: 0.1f);
        p.Blend(new SKRect(-20, -20, 1280, 730), new SKColor(255, 214, 130).Fade(0.2f), new SKColor(120, 60, 40).Fade(0.34f));
        p.Form(new SKRect(20, 262, 560, 282), Material.Walnut, 4);
        (Sculpture Thing, float X, float Size)[] shelf =
            [(Finds.Honey, 70, 9), (SoupTins.Pyramid, 190, 7), (Finds.BiscuitJar, 316, 7.4f),
            (Finds.Milk, 396, 7), (Finds.Mug, 480, 7)];
        foreach (var (thing, x, size) in shelf)
            p.PutAt(thing, x, 264, size, Footing.Free);
        foreach (var (thing, x) in new[] { (Finds.Ladle, 1130f), (Finds.Colander, 1210) })
            p.PutAt(thing, x, 320, 6.4f, Footing.Free);
        p.PutAt(Furniture.Range.Whole(0), 330, 800, 4.2f, Footing.Free);
        p.PutAt(Finds.Pot, 300, 446, 5.4f, Footing.Free);
        foreach (var (x, thick) in new[] { (286f, 9f), (306, 12) })          // it steams
            p.SoftLine(Paths.Parse($"M{x} 318C{x - 26} 290 {x + 24} 268 {x} 236C{x - 14} 216 {x + 4} 200 {x + 10} 186"),
                new SKColor(255, 246, 226).Fade(0.34f), thick, 6);
        p.Canvas.Restore();
    }

    /// <summary>
    /// Set after View and the paintings above, since they are written later. They are therefore
    /// read inside the painting lambdas and not while Furnish's parts are being named.
    /// </summary>
    private static readonly Sculpture Hungry = ClinicFittings.Pim(isHungry: true), Fed = ClinicFittings.Pim(isHungry: false);

    private static void Pim(Painter p, Sculpture pim) => ClinicFittings.PutPim(p, pim, 1240, 1302, 8);
}
