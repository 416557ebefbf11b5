using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>The key to his ring has grown on himself.</summary>
    private void AtHisFoot(ZoomShot foot)
    {
        var open = StepsIn(27, foot);
        var polite = foot.Part(HisFoot.Polite).Talks().Says("Pell_L17_HisFoot");
        var glad = foot.Part(HisFoot.Glad).Talks().Says("Pell_L17_Lighter").Hidden();
        var ring = foot.Collectable(Ring, HisFoot.Open).Hidden();
        var (shut, feather) = (foot.Part(HisFoot.Shut), foot.Part(HisFoot.Feather).Hidden());
        open.Drop(Feather, HisFoot.Shut).Says(Line(51)).Sounds(HouseSounds.KeyInLock).Hides(shut).Shows(ring).Plays(2.6f, clip => clip
            .Show(feather).Shift(feather, 120, 20, 0, 0).Shift(feather, 0, 0, 0, 0.5f).Turn(feather, 16, 0.6f, 1.1f, Ease.InOutSine).At(1.1f, Sound(HouseSounds.LockOpens).Play)
            .Vanish(feather, 1.5f, 1.9f).Hide(shut, 1.2f).Show(ring, 1.2f).At(1.8f, Sound(TowerSounds.Chirp).Play).Hide(polite, 1.7f).Show(glad, 1.7f));
        ring.Taken.Says(Line(59));
        LeavesAWord(foot, tower, SKRectI.Create(1010, 330, 290, 260), "Pell_L17_Friend");
    }
}

/// <summary>He holds out a foot, as others hold out a hand. On it sits a ring, a little too tight.</summary>
internal sealed class HisFoot() : SmallSet(TowerLight.Garden, centimetre: 7.9f, above: 4, far: 230)
{
    private const float Turn = -38;

    private static readonly Vector3 Toe = new(-12, 36, -8);

    private static readonly HisFoot View = new();
    public static Painting Ground { get; } = View.Background("his-foot");
    public static Painting Polite { get; } = View.Part("he-holds-out-his-foot");
    public static Painting Glad { get; } = View.Part("he-is-rid-of-it");
    public static Painting Shut { get; } = View.Part("ring-with-a-lock");
    public static Painting Open { get; } = View.Part("ring-that-is-open");
    public static Painting Feather { get; } = View.Part("feather-as-a-key");

    protected override void Behind(Painter p) => p.BlurredAround(TowerRoom.Ground, TowerRoom.Star.X + 60, TowerRoom.Star.Y + 150, 2, 9);

    protected override void Build(Set set)
    {
        set.Reach = 12;
        set.Apart("he-holds-out-his-foot", CoralBird.In(BirdMood.Polite), Toe.X, Toe.Y, Toe.Z, Turn);
        set.Apart("he-is-rid-of-it", CoralBird.In(BirdMood.Polite with { Lids = 1, Beak = 0.5f, Crest = 1 }), Toe.X, Toe.Y, Toe.Z, Turn);
        set.Shape(c =>
        {
            using var foot = c.At(Toe.X - 7, Toe.Y + 36, Toe.Z - 4, 196, -84, 0, 1.35f);
            InTheHammock.Boot(c);
        });
        set.Apart("ring-with-a-lock", OnHisLeg(new(c =>
        {
            c.Put(TowerFinds.Ring);
            c.Put(TowerFinds.RingLock);
        })), Toe.X, Toe.Y, Toe.Z, Turn);
        set.Apart("ring-that-is-open", OnHisLeg(TowerFinds.Ring), Toe.X, Toe.Y, Toe.Z, Turn);
        set.Apart("feather-as-a-key", TowerFinds.Feather, Toe.X + 1, Toe.Y - 9, Toe.Z + 24, 0, 0, 62, 1.1f);
    }

    private static Sculpture OnHisLeg(Sculpture ring) => new(c =>
    {
        using (c.Along(CoralBird.Ankle, CoralBird.Shin, -Vector3.UnitY))
        using (c.At(0, 1.9f, 0, scale: 1.25f))
            c.Put(ring);
    });
}
