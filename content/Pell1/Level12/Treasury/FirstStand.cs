using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private Step AtFirstStand()
    {
        var left = ZoomShot(14, treasury.Area("first stand", 352, 446, 150, 310), FirstStand.Ground);
        var mirror = left.Part(FirstStand.MirrorInTheFork).Hidden();
        return StepsIn(15, left).Drop(Mirror, SKRectI.Create(330, 130, 600, 560)).Says(Line(12)).Sounds(HouseSounds.GlassClink)
            .Plays(1.1f, clip => clip.Appear(mirror, until: 0.5f)).Hides(left);
    }
}

/// <summary>A fork without a mirror. The light ends here.</summary>
internal sealed class FirstStand() : CloseUp(LibraryLight.Treasury)
{
    private static readonly FirstStand View = new();
    public static Painting Ground { get; } = View.Background("first-stand");
    public static Painting MirrorInTheFork { get; } = View.Part("mirror-in-the-fork");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(LibraryGrounds.Treasury);
        s.OnBack(p => Large(p, TreasuryThings.Stand.Empty));
        s.OnBack(p => p.Later(q =>
        {
            using var beam = Paths.Polygon(new(1260, -140), new(1260, 60), new(560, 560), new(500, 420));
            q.SoftFill(beam, new SKColor(206, 224, 255).Fade(0.4f), 30);
        }));
        s.Apart("mirror-in-the-fork", p =>
        {
            Large(p, TreasuryThings.Stand.Mirror);
            p.Later(q =>
            {
                q.Glow(630, 400, 330, new(214, 228, 255), 0.7f);
                using var beam = Paths.Polygon(new(560, 330), new(700, 470), new(1300, 470), new(1300, 330));
                q.SoftFill(beam, new SKColor(206, 224, 255).Fade(0.4f), 24);
            });
        });
    }

    private static void Large(Painter p, TreasuryThings.Stand stand)
    {
        using (p.At(630 - 130 * 2.2f, 116, 0, 2.2f))
            TreasuryThings.MirrorStand(p, stand);
    }
}
