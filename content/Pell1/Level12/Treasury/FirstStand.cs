/*
 * Sets up the first empty mirror stand, where the mirror is dropped into the fork. AtFirstStand
 * returns its step, so that the caller can add what the placed mirror sets off.
 */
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
        // The mirror is in place at 0.5 s of 1.1, which leaves a moment to see it before the zoom
        // is hidden.
        return StepsIn(15, left).Drop(Mirror, SKRectI.Create(330, 130, 600, 560)).Says(Line(12)).Sounds(HouseSounds.GlassClink)
            .Plays(1.1f, clip => clip.Appear(mirror, until: 0.5f)).Hides(left);
    }
}

/// <summary>A fork without a mirror. The light ends here.</summary>
internal sealed class FirstStand() : SmallSet(LibraryLight.Treasury, centimetre: 11, above: 4, far: 150)
{
    private static readonly FirstStand View = new();
    public static Painting Ground { get; } = View.Background("first-stand");
    public static Painting MirrorInTheFork { get; } = View.Part("mirror-in-the-fork");

    protected override void Behind(Painter p) => p.Blurred(TreasuryRoom.Ground, -440, -780, 2.4f);

    protected override void Build(Set set)
    {
        set.Put(LibraryFurniture.StandEmpty, 0, 104, 0, turn: 10);
        // Same place and same turn as the stand, or the mirror would sit crooked in its fork.
        set.Apart("mirror-in-the-fork", LibraryFurniture.MirrorInFork, 0, 104, 0, turn: 10);
    }

    protected override void Air(Scenery s) => s.OnBack(p => p.Later(q =>
    {
        // The beam enters beyond the right edge and narrows from 200 to about 152 at the fork. It
        // is painted on the back, behind the stand.
        using var beam = Paths.Polygon(new(1260, -140), new(1260, 60), new(560, 560), new(500, 420));
        q.SoftFill(beam, new SKColor(206, 224, 255).Fade(0.36f), 30);
    }));
}
