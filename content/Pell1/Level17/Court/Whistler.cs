using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>The wind blows through him: three notes. The same comes back from the tower, and a slab slides aside.</summary>
    private void AtWhistler()
    {
        var (head, slab, aside) = (court.Part(CourtRoom.Head).Hidden(), court.Part(CourtRoom.Slab).Says("Pell_L17_Slab"), court.Part(CourtRoom.SlabAside).Hidden());
        StepsOn(28, court.Group("slab")).Automatic().Plays(8, clip => clip
            .At(1.4f, Sound(FourNotes.OnlyThree).Play)
            .At(4.4f, Sound(TowerSounds.OnlyThree).Play)
            .At(6.3f, Sound(HouseSounds.DrawerOpen).Play)
            .Shift(slab, 134, -6, 6.3f, 7.6f, Ease.InOutSine)).Hides(slab).Shows(aside, plug);

        var whistler = ZoomShot(17, court.Area("whistler", 1006, 300, 170, 445), Whistler.Ground);
        var mend = StepsIn(18, whistler, inOrder: true);
        var (reed, whole) = (whistler.Part(Whistler.Reed).Hidden(), whistler.Part(Whistler.Head).Hidden());
        mend.Drop(Reed, Whistler.Head).Says(Line(24)).Sounds(InterfaceSounds.WoodKnock).Plays(0.8f, clip => clip.Show(reed).Shift(reed, 0, 90, 0, 0).Shift(reed, 0, 0, 0, 0.6f));
        mend.Drop(StoneHead, Whistler.Head).Says(Line(25)).SaysFirst(Line(24)).Sounds(HouseSounds.LockNotch)
            .Plays(1.2f, clip => clip.Show(whole).Shift(whole, 0, 70, 0, 0).Shift(whole, 0, 0, 0, 0.7f)).Hides(whistler).Shows(head).ThenCloses().Started.Calls(script.HeadDropAfterBoxClickAnim);
    }
}

/// <summary>Stone shoulders, and a hole in a neck.</summary>
internal sealed class Whistler() : CourtView(1430, 440, centimetre: 8.6f, above: 10, far: 260, isDoorShut: true)
{
    private const float Feet = 172;

    private static readonly Whistler View = new();
    public static Painting Ground { get; } = View.Background("whistler");
    public static Painting Reed { get; } = View.Part("reed-in-his-neck");
    public static Painting Head { get; } = View.Part("head-on-his-neck");

    protected override void Build(Set set)
    {
        set.Reach = 12;
        set.Put(new(CourtClay.Shoulders), 0, Feet, 0);
        set.Shape(c => CourtClay.Tuft(c, new(20, Feet - 152, 2), 5, 1));
        set.Apart("reed-in-his-neck", ReedBed.Hollow, 0, Feet - 160, 1, scale: 0.7f);
        set.Apart("head-on-his-neck", CourtClay.HeadOnHisReed, 0, Feet - 164, 1);
    }
}
