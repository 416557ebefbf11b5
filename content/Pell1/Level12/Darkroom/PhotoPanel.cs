/*
 * Shows the photo from near and lets the player look closer. A click on the magnifier, or on most
 * of the photo, reports the clue, and LookCloser swaps the magnifier for four lenses, each tied by
 * a line to a badge. AtPlateCabinet also listens to the magnifier, so LookAtPhoto has to run
 * before it.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void LookAtPhoto()
    {
        var look = InnerPanel(PhotoFromNear, Photo, PhotoPanel.Ground);
        var animals = look.Part(PhotoPanel.AnimalsFromNear).Hidden();
        // The touch area starts at the photo's corner and ends at x 940, short of the magnifier's
        // ring, which begins at 1076 - 130 = 946.
        magnifier = look.Part(PhotoPanel.Magnifier).Touchable().AlsoTouchedAt(SKRectI.Create(70, 140, 870, 576));
        magnifier.Clicked.Calls(script.Finalsolvingclueviewed_2).Says(Line(36));
        script.LookCloser.Hides(magnifier).Shows(animals);
    }
}

/// <summary>Three friends. Whoever looks closer sees that each wears an animal.</summary>
internal sealed class PhotoPanel : ItemPanel
{
    /// <summary>
    /// Pixels for each unit of the photo's own drawing: 1.8 on the table and 4.6 in a lens, about
    /// 2.6 times as large.
    /// </summary>
    private const float Scale = 1.8f, Near = 4.6f;

    private static readonly SKRect Photo = SKRect.Create(70, 140, 500 * Scale, 320 * Scale);

    private static readonly SKPoint[] Lenses = [new(1110, 130), new(1110, 330), new(1110, 530), new(1110, 730)];

    private static readonly PhotoPanel View = new();
    public static Painting Ground { get; } = View.Background("photo-panel");
    public static Painting Magnifier { get; } = View.Part("magnifier");
    public static Painting AnimalsFromNear { get; } = View.Part("animals-from-near");

    protected override void Table(Painter p) => LibraryGrounds.ReadingTable(p);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Plate(Photo.Shrink(-16), Material.Parchment, 6, 6);
            ThreeFriends.Draw(p, Photo.Left, Photo.Top, Photo.Width);
            p.Shining(Paths.Box(Photo), 0.8f);
        });
        s.Apart("magnifier", p =>
        {
            p.Form(Paths.Rect(1046, 430, 60, 260), Material.Walnut.Lit(0.1f), 22, upright: true);
            p.MetalRing(1076, 330, 130, 104, Material.Brass);
            using var glass = Paths.Circle(1076, 330, 104);
            p.Fill(glass, new SKColor(206, 234, 240).Fade(0.5f));
            p.SoftLine(Paths.Parse("M1000 330C1000 290 1020 262 1056 252"), SKColors.White, 14, 4);
        });
        s.Apart("animals-from-near", p =>
        {
            for (var i = 0; i < 4; i++)
            {
                var (lens, badge) = (Lenses[i], ThreeFriends.Badges[i]);
                // A badge's place is counted in the photo's own units; one at (100, 50) lands at
                // (70 + 180, 140 + 90) = (250, 230).
                var there = new SKPoint(Photo.Left + badge.Place.X * Scale, Photo.Top + badge.Place.Y * Scale);
                p.Line(there.X, there.Y, lens.X - 90, lens.Y, new SKColor(255, 226, 150).Fade(0.75f), 4);
                using (var rim = Paths.Circle(there.X, there.Y, 30))
                    p.Line(rim, new(255, 226, 150), 6);
                p.MetalRing(lens.X, lens.Y, 96, 84, Material.Brass);
                using (var glass = Paths.Circle(lens.X, lens.Y, 84))
                using (p.Inside(glass))
                {
                    // Draws the whole photo again at 4.6, shifted so that the badge lands on the
                    // middle of the lens: a badge at x 100 puts the photo's left edge 460 before
                    // it.
                    ThreeFriends.Draw(p, lens.X - badge.Place.X * Near, lens.Y - badge.Place.Y * Near, ThreeFriends.Width * Near);
                    p.SoftLine(Paths.Parse($"M{lens.X - 66} {lens.Y}C{lens.X - 66} {lens.Y - 34} {lens.X - 44} {lens.Y - 58} {lens.X - 14} {lens.Y - 64}"), SKColors.White.Fade(0.7f), 9, 3);
                }
            }
        });
    }
}
