/*
 * Paints the sideboard close-up as a ground and a stack of parts that the breakfast scene shows,
 * hides and moves one by one. Arrange draws each part under the name by which its property asks
 * for it. Butter and Jam are drawn by methods of their own, because the bitten slice needs them
 * again. Lock, Slots and Lift tie the pictures to the scene: the first two are its click and drop
 * places, the third the height at which whole and bitten toast change places.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level10.Rooms;
using BrindleCove.Content.Pell1.Level10.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10.CloseUps;

/// <summary>The sideboard: first two doors and a lock, then a toaster on felt.</summary>
internal sealed class SideboardView() : CloseUp(PensionLight.Breakfast)
{
    /// <summary>
    /// Stays above the paintings, whose initialisers call it; static members are set in the order
    /// they are written.
    /// </summary>
    private static readonly SideboardView View = new();

    public static Painting Ground { get; } = View.Background("sideboard-view");
    public static Painting ToasterBack { get; } = View.Part("sideboard-toaster-back", SKRectI.Create(421, 375, 442, 303));
    public static Painting Toaster { get; } = View.Part("sideboard-toaster", SKRectI.Create(345, 296, 602, 412));
    public static Painting Toast { get; } = View.Part("sideboard-toast", SKRectI.Create(434, 111, 410, 250));
    public static Painting Browned { get; } = View.Part("sideboard-browned", SKRectI.Create(450, 125, 345, 215));
    /// <summary>
    /// Reaches about Lift higher than the whole toast: its top is at 1 instead of 111, since the
    /// bitten slice is painted already raised.
    /// </summary>
    public static Painting Bitten { get; } = View.Part("sideboard-bitten", SKRectI.Create(434, 1, 410, 260));
    public static Painting Buttered { get; } = View.Part("sideboard-buttered", SKRectI.Create(470, 144, 308, 190));
    public static Painting Jammed { get; } = View.Part("sideboard-jammed", SKRectI.Create(494, 164, 258, 150));
    public static Painting Doors { get; } = View.Part("sideboard-doors", SKRectI.Create(26, -4, 1208, 868));

    /// <summary>The lock on the doors.</summary>
    public static readonly SKRectI Lock = SKRectI.Create(450, 330, 360, 190);

    /// <summary>Where slices go in, and come out.</summary>
    public static readonly SKRectI Slots = SKRectI.Create(380, 260, 500, 420);

    /// <summary>How high the toast is held for a bite.</summary>
    public const int Lift = 100;

    /// <summary>
    /// Used twice, for the loose buttered part and, moved up, for the bitten slice. A change of
    /// shape here keeps both alike.
    /// </summary>
    private static void Butter(Painter p) => p.Form("M484 166C550 146 700 148 760 168C778 220 758 270 762 312C690 324 560 322 492 312C500 264 470 220 484 166Z", new(new(252, 222, 110), Grain.None, Gloss: 0.3f), 5, 3);

    private static void Jam(Painter p) => p.Form("M508 184C560 166 690 168 734 186C750 226 732 266 738 296C680 306 570 304 514 296C522 258 494 226 508 184Z", new(new(126, 36, 82), Grain.None, Gloss: 0.6f), 5, 3);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.OpenCabinetGround(Whole, PensionLight.Mint, 150);
            p.Form(new SKRect(260, 650, 1000, 730), Material.Velvet.Of(new(160, 50, 66)), 10);
        });
        s.Apart("sideboard-toaster-back", p =>
        {
            BreakfastRoom.Toaster(p, 630, 672, 300);
            // Later puts the glow off, so it is not painted in its turn with the toaster.
            p.Later(q => q.Glow(560, 442, 60, SKColors.White, 0.5f));
        });
        s.Apart("sideboard-toaster", p => BreakfastRoom.Toaster(p, 630, 700, 410));
        s.Apart("sideboard-toast", p => p.Put(PensionThings.Bread, 630, 344, 230, Footing.Free));
        s.Apart("sideboard-browned", p =>
        {
            // The crumb is only a brown, see-through layer with soft edges. It holds no bread of
            // its own and has to lie over the pale slice at the same spot.
            using var crumb = Paths.Parse("M476 160C550 140 700 140 768 160C786 220 764 280 768 318L488 318C494 270 462 220 476 160Z");
            p.SoftFill(crumb, new SKColor(138, 66, 22).Fade(0.62f), 8);
        });
        s.Apart("sideboard-buttered", Butter);
        s.Apart("sideboard-jammed", Jam);
        // Somebody was hungry.
        s.Apart("sideboard-bitten", p =>
        {
            using var bites = Paths.Make(b =>
            {
                foreach (var (x, y, size) in new[] { (800f, 60f, 62f), (742, 34, 50), (812, 128, 44) })
                    b.AddCircle(x, y, size);
            });
            // The clip comes before the shift, so the circles count in the picture's own
            // coordinates, where the slice is already raised. Clipped after it, the bites would
            // sit 100 higher. Bread, butter and jam are all drawn under this clip, so each bite
            // goes through the three of them.
            p.Canvas.ClipPath(bites, SKClipOperation.Difference, antialias: true);
            // Up is negative for the painter, whose y grows downwards; the scene moves the toast
            // by plus Lift for the same way.
            using var lifted = p.At(0, -Lift);
            p.Put(PensionThings.Bread, 630, 344, 230, Footing.Free);
            Butter(p);
            Jam(p);
        });
        s.Apart("sideboard-doors", p =>
        {
            // This dark strip lies below the doors and shows only in the slit between them, from
            // 626 to 634.
            p.Fill(new SKRect(606, -20, 654, 900), PensionLight.Mint.Color.Lit(-0.6f));
            foreach (var leaf in new[] { new SKRect(30, -20, 626, 900), new SKRect(634, -20, 1230, 900) })
            {
                p.Form(leaf, PensionLight.Mint, 6, upright: true);
                p.Panel(leaf.Shrink(64, 90), PensionLight.Mint.Lit(0.12f), 18, upright: true);
            }
            var plate = SKRect.Create(Lock.Left, Lock.Top, Lock.Width, Lock.Height);
            p.Plate(plate, Material.Brass, 20, 8);
            for (var i = 0; i < 4; i++)
            {
                // Four windows, 80 apart and 68 wide: the first begins 26 from the left of the
                // plate and the last ends at 334 of 360, again 26 from the edge. The hats sit 34
                // farther in, in the middle of each window.
                p.Fill(Paths.Rect(plate.Left + 26 + i * 80, plate.Top + 56, 68, 104), new(236, 220, 182), 8);
                Furnishings.EggHat(p, 0, plate.Left + 60 + i * 80, plate.Top + 108, 58);
            }
            p.Swallow(plate.MidX, plate.Top + 28, 32, new(92, 56, 36), 1.4f);
        });
    }
}
