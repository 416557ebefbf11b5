using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void AtIceHole()
    {
        var spoon = front.Part(IceFrontRoom.SealsSpoon).Hidden();
        front.Part(IceFrontRoom.Seal).Talks().Says(Line(48)).Refuses(Line(48)).Refuses("Pell_L16_HisOwnFish", Fish, Breakfast);
        var hole = ZoomShot(2, front.Area("ice hole", 520, 800, 310, 100), SpoonAngler.Ground);
        var thanks = hole.Part(SpoonAngler.SealHasIt).Hidden();
        var waits = hole.Part(SpoonAngler.SealWaits);
        var magnet = hole.Collectable(Magnet, SpoonAngler.Magnet).Hidden();
        var caught = hole.Part(SpoonAngler.Caught);
        StepsIn(3, hole).Click(caught).Sounds(HouseSounds.WaterDrop)
            .Plays(1, clip => clip.Show(magnet, 0.2f).Vanish(caught, 0.2f, 0.5f).Hide(waits, 0.6f).Show(thanks, 0.6f).At(0.6f, Sound(StationSounds.Spoons).Play)).Shows(spoon).Started.Says(Line(5));
    }
}

/// <summary>A stick, a string, a magnet, and on it a spoon. Its owner looks on.</summary>
internal sealed class SpoonAngler() : IceView(660, 850, centimetre: 8, above: 30, far: 230)
{
    private const float Ice = 26;

    private static readonly SpoonAngler View = new();
    public static Painting Ground { get; } = View.Background("spoon-angler");
    public static Painting SealWaits { get; } = View.Part("seal-waits");
    public static Painting SealHasIt { get; } = View.Part("seal-has-his-spoon");
    public static Painting Caught { get; } = View.Part("spoon-on-the-magnet");
    public static Painting Magnet { get; } = View.Part("magnet-on-its-string");

    protected override void Build(Set set)
    {
        Snow(set, Ice + 3, 320, 220, -20);
        set.Put(IceClay.IceHole, 0, Ice, 0);
        set.Put(IceClay.FishingStick, 0, Ice, 0);
        set.Put(Finds.Bucket, -78, Ice, 24, 20, scale: 1.2f);
        for (var i = 0; i < 4; i++)
            set.Put(Finds.Spoon, -80 + i * 3, Ice - 13, 22 + i, i * 60, scale: 0.9f);
        set.Apart("seal-waits", IceClay.Seal(hasSpoon: false), -14, Ice, -6, 20);
        set.Apart("seal-has-his-spoon", IceClay.Seal(hasSpoon: true), -14, Ice, -6, 10);
        set.Apart("magnet-on-its-string", HutFinds.Magnet, 22, Ice - 8, 10, scale: 1.05f);
        set.Apart("spoon-on-the-magnet", new(c =>
        {
            c.Put(HutFinds.Magnet);
            using (c.At(1, 4, 2, 0, 0, 80, 1.1f))
                c.Put(Finds.Spoon);
        }), 22, Ice - 8, 10, scale: 1.05f);
    }
}
