/*
 * Shows a frog sitting on an eye that the player can take once the frog has leapt aside. A click
 * plays the leap, uncovers the eye and puts a second frog, with one eye fewer, on the other stone.
 * The basin is a shared sculpture, while both frogs and the eye are separate pieces that the clip
 * can move or fade.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    private void AtFrogBasin(Place light)
    {
        var basin = ZoomShot(10, light.Area(HallRoom.Basin), FrogBasin.Ground);
        // The eye and the second frog wait hidden; the first frog sits on the spot where the eye
        // will be.
        var (right, frog, aside) = (basin.Collectable(Eye, FrogBasin.Eye).Hidden(), basin.Part(FrogBasin.Frog), basin.Part(FrogBasin.Aside).Hidden());
        // Offsets count from the starting place: a crouch to -14, up to (-90, 130), and down to
        // (-240, 0). The eye appears in mid-leap, and at 0.88 the frogs change places within 0.04,
        // too short to notice.
        StepsIn(8, basin).Click(frog).Sounds(RuinSounds.Splash)
            .Plays(1.6f, clip => clip.Shift(frog, 0, -14, 0, 0.3f).Shift(frog, -90, 130, 0.3f, 0.6f, Ease.OutQuad).Shift(frog, -240, 0, 0.6f, 0.9f, Ease.InQuad).Vanish(frog, 0.88f, 0.92f).Appear(aside, 0.88f, 0.92f).Appear(right, 0.5f, 0.7f))
            .Shows(right).Completed.Says("Pell_L17_FrogLeaps");
        basin.Greets(Line(17), of: frog);
        hall.FromAfar(1247, 711, 212, frog, aside, right);
    }
}

/// <summary>He has kept it warm.</summary>
internal sealed class FrogBasin() : HallView(1350, 800, centimetre: 10.4f, above: 26, far: 220)
{
    /// <summary>
    /// The height of the second frog, equal to that of the guest stone in Pond; change both
    /// together.
    /// </summary>
    private const float Water = 16;

    private static readonly FrogBasin View = new();
    public static Painting Ground { get; } = View.Background("frog-basin-near");
    public static Painting Frog { get; } = View.Part("frog-with-three-eyes");
    public static Painting Aside { get; } = View.Part("frog-with-two-eyes");
    public static Painting Eye { get; } = View.Part("borrowed-eye");

    /// <summary>How large the hall shows it.</summary>
    public const float FromAfar = 0.82f;

    /// <summary>With a stone for him, one for his guests, and leaves. Its water is a little below 0.</summary>
    public static Sculpture Pond { get; } = new(c =>
    {
        c.Turned(HallClay.Pale, "M0 60L20 60L26 44L54 26L58 12L0 12Z", 2);
        // Hollows the turned body out to radius 52. It must follow the body it cuts and come
        // before the water, which fills the hole.
        c.Turned(HallClay.Pale, "M0 4L52 4L52 20L0 20Z", 0.5f, cut: true);
        c.Turned(new(new(44, 126, 122), Grain.None, 1, 0, 1), "M0 17L51 17L51 24L0 24Z", 0.2f);
        // His stone reaches up to 15, above the water at 17, since smaller values are higher. Frog
        // and eye are therefore set at 15.
        c.Turned(HallClay.Pale.Lit(0.08f), "M0 15L15 15L16 24L0 24Z", 1.6f);
        using (c.At(-30, 16, 4))
            c.Turned(HallClay.Pale.Lit(0.02f), "M0 0L14 0L16 8L0 8Z", 1.6f);
        for (var i = 0; i < 5; i++)
            using (c.At(i * 9 + 14, 16.6f, i % 3 * 9 - 16))
                c.Ball(RuinLight.Leaf.Lit(-0.1f), default, new System.Numerics.Vector3(6, 0.6f, 5));
    });

    protected override void Build(Set set)
    {
        set.Put(Pond, 0, 0, 0);
        set.Apart("borrowed-eye", CampFinds.Eye, 0, 15, 2, scale: 1.2f);
        set.Apart("frog-with-three-eyes", HallClay.Frog(hasThird: true), 0, 15, 0, 8, scale: 1.1f);
        // Stands at (-30, 16, 4), exactly where Pond has its second stone.
        set.Apart("frog-with-two-eyes", HallClay.Frog(hasThird: false), -30, Water, 4, 24, scale: 1.1f);
    }
}
