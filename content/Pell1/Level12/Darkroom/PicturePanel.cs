/*
 * Paints the picture from behind as loose layers over an open frame: wire and flat key, the wooden
 * back, the screws. AtPicture takes away the screws and then the back, so each layer needs its own
 * painting, under the name used in Arrange.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A picture from behind: four screws, and a back that rattles.</summary>
internal sealed class PicturePanel : ItemPanel
{
    private static readonly SKRect Frame = new(270, 60, 990, 800);

    private static readonly PicturePanel View = new();
    public static Painting Ground { get; } = View.Background("picture-panel");
    public static Painting WireBehindThePicture { get; } =
        View.Part("wire-behind-the-picture");
    public static Painting FlatKeyBehindThePicture { get; } =
        View.Part("flat-key-behind-the-picture");
    public static Painting BackOfThePicture { get; } = View.Part("back-of-the-picture");
    public static Painting ScrewsOfThePicture { get; } = View.Part("screws-of-the-picture");

    protected override void Table(Painter p) => LibraryGrounds.ReadingTable(p);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var inside = p.Frame(Frame, Material.Oak.Lit(-0.06f), 76);
            p.Shape(inside, Material.Linen.Of(new(176, 158, 138)));
            p.Hollow(inside, 40);
        });
        s.Apart("wire-behind-the-picture", p => p.Put(LibraryThings.Wire, 730, 640, 128, Footing.Lying));
        // The with expression makes a turned copy, so LibraryThings.FlatKey keeps its own angle
        // wherever else it is used.
        s.Apart("flat-key-behind-the-picture",
            p => p.Put(LibraryThings.FlatKey with { Turn = -18 }, 520, 430, 110, Footing.Lying));
        s.Apart("back-of-the-picture", p =>
        {
            // The back covers 350 to 910 by 140 to 720, and the screws sit 40 inside its corners,
            // so both have to change together.
            p.Planks(Frame.Shrink(80), Material.Oak.Lit(0.06f), 150);
            p.Raise(Frame.Shrink(80), 8);
            p.Strand("M400 300C500 260 760 260 860 300", Material.Brass.Color, 8);
            p.Text("M. Q., 7", 630, 560, 70, new(96, 60, 48));
        });
        // One painting holds all four screws, so they turn and vanish together.
        s.Apart("screws-of-the-picture", p =>
        {
            foreach (var (x, y) in new[] { (390f, 180f), (870, 180), (390, 680), (870, 680) })
                p.Screw(x, y, 28, Material.Steel, x + y);
        });
    }
}
