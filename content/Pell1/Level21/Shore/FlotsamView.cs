/*
 * Shows the flotsam from near, where one click pushes the weed aside and uncovers the pole.
 * AtFlotsam also holds the two pictures of the heap in the wide shore view and swaps them with the
 * same click, so that both views tell the same story. FlotsamView builds the near picture, and its
 * names tie each picture to the clay placed in Build.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtFlotsam()
    {
        var (heap, apart) = (shore.Part(ShoreRoom.Flotsam), shore.Part(ShoreRoom.FlotsamApart).Hidden());
        // The way in is an area of its own that only borrows the outline of the heap, because the
        // heap itself gets hidden by the click below.
        var flotsam = ZoomShot(30, shore.Area("flotsam", ShoreRoom.Flotsam.Area), FlotsamView.Ground);
        flotsam.Area(FlotsamView.Bottle).Says("Pell_L21_Bottle");
        var lift = StepsIn(21, flotsam);
        var pole = flotsam.Collectable(Pole, FlotsamView.Pole).Hidden();
        var aside = flotsam.Part(FlotsamView.WeedAside).Hidden();
        var weed = flotsam.Part(FlotsamView.Weed);
        // The pole is shown at once, while the weed still covers it. The weed fades from 0.2 to
        // 0.6 and the smaller heap comes in from 0.3 to 0.6, so one seems to turn into the other.
        lift.Click(weed).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Show(pole).Shift(weed, -80, 70, until: 0.5f).Vanish(weed, 0.2f, 0.6f).Appear(aside, 0.3f, 0.6f)).Hides(heap).Shows(apart);
    }
}

/// <summary>Weed, a cork, a letter in a bottle. Below it something straight, and the sea makes nothing straight.</summary>
internal sealed class FlotsamView() : ShoreView(440, 840, centimetre: 10, above: 30, far: 220)
{
    private const float Low = 18;

    private static readonly FlotsamView View = new();
    public static Painting Ground { get; } = View.Background("flotsam-near");
    public static Painting Bottle { get; } = View.Detail("letter-in-a-bottle");
    public static Painting Pole { get; } = View.Part("pole-below-the-weed");
    public static Painting Weed { get; } = View.Part("weed-over-the-pole");
    public static Painting WeedAside { get; } = View.Part("weed-aside");

    protected override void Build(Set set)
    {
        Beach(set, Low, 230, 150);
        set.Put(Finds.Shell, 17, Low, 32, 24, scale: 1.3f);
        set.Put(Finds.Sunglasses, -8, Low, 33, -22);
        set.Named("letter-in-a-bottle", Finds.BottlePost, 36, Low, -14, -14, 0, 74, 1.5f);
        set.Put(Finds.Crab, -48, Low, 22, 20);
        set.Put(Finds.Boot, -46, Low, -30, 40, 0, 70, 0.8f);
        set.Shape(c =>
        {
            using (c.At(44, Low - 2, 26, 20, 0, 84))
                c.Turned(Makings.Cork, "M0 0L2.4 0L2.8 -6L0 -6Z", 0.4f);
        });
        set.Apart("pole-below-the-weed", Set.Lying(ShoreFinds.Pole, 78), -2, Low - 0.6f, 2);
        set.Apart("weed-aside", ShoreClay.Weeds(22), -30, Low, -30, 30, scale: 0.66f);
        // Two heaps, the second turned by 160 and a little smaller, so that their gaps don't fall
        // on the same spots above the pole.
        set.Apart("weed-over-the-pole", new(c =>
        {
            c.Put(ShoreClay.Weeds(22));
            using (c.At(6, -5, 4, 160, scale: 0.9f))
                c.Put(ShoreClay.Weeds(22));
        }), -2, Low, 2, scale: 0.82f);
    }
}
