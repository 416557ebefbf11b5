/*
 * Paints a photo on a wall in several states, and a figure who stands before it in a beam of
 * light. The background holds just the wall and the floor. Photo draws the picture for the blurred
 * part and for the three sharp ones, which differ only in how far down they reach.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>The photo on the wall, and before it somebody who is no taller than they are.</summary>
internal sealed class AsTallAsAMan : Room
{
    private const float Width = 1330, Left = 400, Top = 70;

    private static readonly AsTallAsAMan View = new();
    public static Painting Ground { get; } = View.Background("as-tall-as-a-man");
    public static Painting PhotoOutOfFocus { get; } = View.Part("photo-out-of-focus");
    public static Painting PhotoHats { get; } = View.Part("photo-hats");
    public static Painting PhotoHands { get; } = View.Part("photo-hands");
    public static Painting PhotoBoots { get; } = View.Part("photo-boots");
    public static Painting VelmiraBeforeThePhoto { get; } =
        View.Part("velmira-before-the-photo");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(40, 6, 24), Contrast: 0.18f, Bloom: 0.6f, Corners: 0.7f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(96, 50, 56), new(74, 34, 44));
        s.OnBack(p =>
        {
            p.Shape(new SKRect(0, 0, 1920, 1080), Material.Plaster.Of(new(150, 116, 114)), depth: 0.6f);
            p.FloorGround(new SKRect(0, 960, 1920, 1080), 200,
                (q, r) => q.Blocks(r, Material.Tile.Of(new(150, 116, 118)), 110, 90, 5), 1.5f);
        });
        s.Apart("photo-out-of-focus", () => s.OutOfFocus(22, () => s.OnBack(p => Photo(p, 1))));
        // The three shares all start from the top edge, so each part contains the one before it:
        // 0.4, then 0.7, then the whole.
        s.Apart("photo-hats", p => Photo(p, 0.4f));
        s.Apart("photo-hands", p => Photo(p, 0.7f));
        s.Apart("photo-boots", p => Photo(p, 1));
        s.Apart("velmira-before-the-photo", p =>
        {
            p.Later(q =>
            {
                // The beam widens from the right edge of the picture to the photo. The photo's
                // lower right corner needs no point, as it already lies inside. The 851 is a fixed
                // number, while Photo works out its height, so a new Width has to be followed here
                // by hand.
                using var cone =
                    Paths.Polygon(new(1920, 1060), new(1920, 1080), new(Left, Top + 851), new(Left, Top), new(Left + Width, Top));
                q.SoftFill(cone, new SKColor(255, 240, 214).Fade(0.07f), 20);
            });
            p.WalkingAway(Cast.Velmira, 236, 1010, 690);
        });
    }

    /// <summary>Its upper part, down to a share of its height.</summary>
    private static void Photo(Painter p, float share)
    {
        // Width is a float and is multiplied first, so the division keeps its fraction. The photo
        // is drawn at full size and clipped, so a smaller share cuts it off and does not squash
        // it.
        var height = Width * ThreeFriends.Height / ThreeFriends.Width;
        var part = new SKRect(Left, Top, Left + Width, Top + height * share);
        using (p.Inside(part))
            ThreeFriends.Draw(p, Left, Top, Width);
        p.Shining(Paths.Box(part));
    }
}
