/*
 * Wires and models the van, whose stuck bonnet must be forced before the big battery can go in.
 * AtVan sets up two steps in order, the crowbar on the bonnet and then the battery in the engine,
 * and returns the view to its caller. The battery step also raises the bonnet in the yard and
 * starts the script's next events. Van supplies the bonnet shut and open, and the battery, as
 * separate parts that the clips swap.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private ZoomShot AtVan()
    {
        var van = ZoomShot(8, yard.Area("van", 176, 420, 390, 460), Van.Ground);
        // In order, so the battery isn't accepted while the bonnet is still shut.
        var engine = StepsIn(4, van, inOrder: true);
        var battery = van.Part(Van.BatteryInTheVan).Hidden();
        var open = van.Part(Van.OpenBonnet).Hidden();
        var bonnet = van.Part(Van.Bonnet).Touchable();
        // A plain click goes to the script, whose StuckSound is filled below. The bonnet also has
        // to serve as a target for the engine steps, hence AlsoOn.
        bonnet.Clicked.Calls(script.BG1CarbannetSound);
        engine.AlsoOn(bonnet);
        engine.Drop(Crowbar, Van.Bonnet.Area).Says(Remark(6)).Refuses("Pell_L11_NoNuts", Spanner, Shears, NailFile).Refuses(Remark(6), BigBattery).Sounds(HouseSounds.MetalClang)
            .Plays(0.7f, clip => clip.Vanish(bonnet).Appear(open, 0.2f));
        // The script gets its audio component from here, on a child object of the van, before the
        // clip can be added to it.
        script.StuckSound = van.Object.AddChild("stuck bonnet").Add<Pell_Common.AudioManager>();
        script.StuckSound.AudioClips.Add(Use(MuseumSounds.Stuck));
        // The view closes shortly after the battery is in, while the start of this step tells the
        // script to count the battery and bring on the man.
        engine.Drop(BigBattery, SKRectI.Create(320, 400, 360, 260)).Later().Says(Remark(7)).Refuses("Pell_L11_BatteryWaits", BigBattery).Refuses("Pell_L11_WrongSize", Batteries)
            .Sounds(InterfaceSounds.BrassLatch).Plays(0.7f, clip => clip.Appear(battery)).Shows(bonnetUp)
            .ThenCloses(0.1f).Started.Calls(script.BG1BatteryHasDroppedCount).Calls(script.BG1ManAttaking);
        return van;
    }
}

/// <summary>Its bonnet is stuck, and proud of it.</summary>
internal sealed class Van() : SmallSet(MuseumLight.Yard, centimetre: 17.1f, above: 3, far: 121)
{
    private static readonly Van View = new();
    public static Painting Ground { get; } = View.Background("van");
    public static Painting BatteryInTheVan { get; } = View.Part("battery-in-the-van");
    public static Painting OpenBonnet { get; } = View.Part("open-bonnet");
    public static Painting Bonnet { get; } = View.Part("bonnet");

    protected override void Behind(Painter p) => p.Blurred(YardRoom.Ground, -300, -1000, 2.3f);

    protected override void Build(Set set)
    {
        // Works in the van's own measures, scaled by 0.45: the foot is at 35.1 and the hinge 49.5
        // above it, at -14.4. Changing size keeps bonnet, battery and van together.
        const float size = 0.45f, foot = 78 * size, hinge = foot - 110 * size;
        set.Put(YardMachines.VanWithoutBonnet, 0, foot, 0, scale: size);
        set.Apart("battery-in-the-van", MuseumThings.BigBattery, -14 * size, foot - 50 * size, -11 * size, turn: -8, scale: 1.3f * size);
        // The same bonnet on the same hinge as the shut one, tipped by 104 degrees, so the swap
        // looks like a lid swinging up.
        set.Apart("open-bonnet", YardMachines.Bonnet, 0, hinge, 2 * size, nod: -104, scale: size);
        set.Apart("bonnet", YardMachines.Bonnet, 0, hinge, 2 * size, scale: size);
    }

    protected override void Air(Scenery s) => s.OnBack(p =>
        p.Text("TIK 12", 630, 834, 56, new(62, 58, 76), by: Writing.Sign));
}
