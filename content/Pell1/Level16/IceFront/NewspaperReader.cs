using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void AtSnowman()
    {
        var (far, farOff) = (front.Part(IceFrontRoom.Torch), front.Part(IceFrontRoom.TorchOff).Hidden());
        var snowman = ZoomShot(0, front.Area("snowman", 176, 514, 168, 304), NewspaperReader.Ground);
        snowman.Area("newspaper reader", 330, 0, 480, 860).Says("Pell_L16_Snowman");
        var off = snowman.Part(NewspaperReader.TorchOff).Says("Pell_L16_TorchOff").Hidden();
        var battery = snowman.Collectable(Battery, NewspaperReader.Battery).Hidden();
        var torch = snowman.Part(NewspaperReader.Torch);
        StepsIn(2, snowman).Click(torch).Sounds(HouseSounds.LampOn).Plays(0.9f, clip => clip.Show(off).Hide(torch).Appear(battery, 0.4f, 0.7f)).Hides(far).Shows(farOff).Started.Says(Line(3));
    }
}

/// <summary>He reads by torchlight, at midnight, in full sun. It's a habit.</summary>
internal sealed class NewspaperReader() : IceView(690, 700, centimetre: 7.4f, above: 8, far: 200)
{
    private const float Foot = 100;

    private static readonly NewspaperReader View = new();
    public static Painting Ground { get; } = View.Background("newspaper-reader");
    public static Painting Torch { get; } = View.Part("reading-torch");
    public static Painting TorchOff { get; } = View.Part("reading-torch-off");
    public static Painting Battery { get; } = View.Part("fat-red-battery");

    protected override void Build(Set set)
    {
        Snow(set, Foot - 22, 300, 160, -10);
        set.Put(IceClay.Snowman, -8, Foot, 0);
        set.Put(Finds.Mug, -50, Foot - 24, 40, 30, scale: 1.2f);
        set.Apart("reading-torch", IceClay.Torch(isLit: true), -8, Foot, 0);
        set.Apart("reading-torch-off", IceClay.Torch(isLit: false), -8, Foot, 0);
        set.Apart("fat-red-battery", HutFinds.Battery, 15, Foot - 70, 46, roll: 14, scale: 0.8f);
    }
}
