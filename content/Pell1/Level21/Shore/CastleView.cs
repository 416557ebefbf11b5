/*
 * Runs the close-up of the sand castle and the toy car beside it, which hides a battery.
 * AtSandCastle makes the car collectable in CastleView, then gives it a panel of its own,
 * CarPanel, where a click on the shut bonnet uncovers the battery. Both views build named parts,
 * and the scene decides when each is shown.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtSandCastle()
    {
        var parked = shore.Part(ShoreRoom.Car);
        var castle = ZoomShot(31, shore.Area(ShoreRoom.Castle), CastleView.Ground).Greets(Line(58)).Refuses("Pell_L21_Wrong_4", Shovel).Refuses("Pell_L21_PoleWithAFlag", Blade).Hides(parked);
        castle.Trigger.SaysAfterwards("Pell_L21_FlagStays");
        castle.Collectable(ToyCar, CastleView.Car);
        var car = Container(7, ToyCar, CarPanel.Ground);
        var open = StepsIn(33, car);
        // The battery starts hidden, as does the open car below, so neither is there before the
        // bonnet is clicked.
        var battery = Empties(ToyCar, car.Collectable(Battery, CarPanel.Battery).Hidden());
        battery.Shows(shore.Part(ShoreRoom.Car).Hidden()).Taken.Says(Line(45));
        var bonnet = car.Part(CarPanel.Shut);
        var up = car.Part(CarPanel.Open).Hidden();
        // The open car fades in from the start and the shut one fades out only from 0.1, so the
        // car never disappears between the two. The battery is last, at 0.4.
        open.Click(bonnet).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(up, until: 0.3f).Vanish(bonnet, 0.1f, 0.3f).Appear(battery, 0.1f, 0.4f));
    }
}

/// <summary>The fort in small, with a car park. One place is taken.</summary>
internal sealed class CastleView() : ShoreView(500, 660, centimetre: 8.6f, above: 22, far: 240)
{
    private const float Low = 19;

    private static readonly CastleView View = new();
    public static Painting Ground { get; } = View.Background("sand-castle-near");
    public static Painting Car { get; } = View.Part("car-in-its-place");

    protected override void Build(Set set)
    {
        Beach(set, Low, 280, 180);
        set.Put(ShoreClay.Castle, -6, Low, -22, scale: 1.22f);
        set.Shape(c =>
        {
            c.Block(ShoreClay.Wet.Lit(0.04f), new(0, Low + 0.4f, 36), new(112, 4, 34), 1.6f);
            // Six chalk lines from -50 to 50 make five bays, each 20 wide. The car stands at -20,
            // in the middle of the second.
            for (var i = 0; i < 6; i++)
                c.Block(ShoreClay.Chalk, new(-50 + i * 20, Low - 1.8f, 36), new(1.2f, 0.8f, 26), 0.3f);
        });
        set.Put(Finds.Bucket, 66, Low, -10, 20, 0, 78, 1.1f);
        set.Put(Finds.Snail, 30, Low - 2, 36, 84, scale: 0.62f);        // it has parked, too
        set.Apart("car-in-its-place", ShoreFinds.Car, -20, Low - 2, 38, 62, scale: 1.1f);
    }
}

/// <summary>Number 7, with its bonnet.</summary>
internal sealed class CarPanel : ShoreTowel
{
    private static readonly CarPanel View = new();
    public static Painting Ground { get; } = View.Background("toy-car-panel");
    public static Painting Shut { get; } = View.Part("toy-car-shut");
    public static Painting Open { get; } = View.Part("toy-car-open");
    public static Painting Battery { get; } = View.Part("battery-in-the-car");

    protected override void Lay(Set set)
    {
        // Shut and open car share position, turn and scale; if they differed, the car would jump
        // during the fade.
        set.Apart("toy-car-shut", ShoreFinds.Car, -2, Top, 4, 24, scale: 2.4f);
        set.Apart("toy-car-open", new(c =>
        {
            c.Put(ShoreFinds.Car);
            c.Block(Makings.Dark, new(7, -8, 0), new(7, 4, 6), 0.8f, cut: true);
            // The bonnet's centre is set 3.6 from the pivot, about half its length of 7, so it
            // tilts about its edge like a hinged lid and not about its middle.
            using (c.At(3.6f, -8, 0, roll: -66))
                c.Block(Makings.Glaze(Makings.Red), new(3.6f, -0.4f, 0), new(7, 1, 7.4f), 0.4f);
        }), -2, Top, 4, 24, scale: 2.4f);
        set.Apart("battery-in-the-car", ShoreFinds.Battery, 15, Top - 17, 4, 10, 0, 18);
    }
}
