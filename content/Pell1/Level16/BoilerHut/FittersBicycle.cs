/*
 * Runs the bicycle in the closet, where battery, regulator and pedal are fitted and a ride then
 * wakes the box. Each drop shows a hidden part, the three together open an area for riding, and
 * the ride swaps the sleeping box for one that can be taken. The class below builds those parts at
 * the places HutClay names, on the same origin and scale as the bicycle, so that they land on its
 * frame. The parts are also shown small in the closet.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    /// <summary>
    /// The second argument is the hut's own picture of the box. It is passed in so that it can go
    /// when the box does.
    /// </summary>
    private void AtBicycle(Place closet, Thing far)
    {
        var bicycle = ZoomShot(14, closet.Area(BoilerHutRoom.Bicycle).AlsoTouchedAt(BoilerHutRoom.Box.Area), FittersBicycle.Ground);
        var (battery, regulator, pedal) = (bicycle.Part(FittersBicycle.Battery).Hidden(), bicycle.Part(FittersBicycle.Regulator).Hidden(), bicycle.Part(FittersBicycle.Pedal).Hidden());
        var runs = bicycle.Part(FittersBicycle.WheelRuns).Hidden();
        var asleep = bicycle.Part(FittersBicycle.BoxAsleep);
        bicycle.Greets(Line(60), of: asleep);
        var charge = StepsIn(11, bicycle).AlsoOn(asleep);
        var box = bicycle.Collectable(Box, FittersBicycle.Box, uses: 2).Hidden();
        // The three drops have no order among themselves, unlike the steps at the chimney. Once
        // waits for them all before it makes the area to ride in, so nobody can ride with a part
        // missing.
        var pedals = Once(bicycle,
            charge.Drop(Battery, FittersBicycle.Battery).Says(Line(15)).Sounds(HouseSounds.LockNotch).Shows(battery),
            charge.Drop(Regulator, FittersBicycle.Regulator).Says(Line(16)).Sounds(HouseSounds.LockNotch).Shows(regulator),
            charge.Drop(Pedal, FittersBicycle.Pedal).Says(Line(17)).Sounds(HouseSounds.GearTurns).Shows(pedal)).Area("pedals", FittersBicycle.Pedals.Area).AlsoTouchedAt(SkiaSharp.SKRectI.Create(330, 60, 620, 760));        // wherever one would get on
        var ride = charge.Click(pedals).Says("Pell_L16_WantsLegs").Sounds(StationSounds.Pedals).Plays(2.2f, clip =>
        {
            clip.Appear(runs, 0.1f, 0.5f);
            // Five strokes of 0.3 s. Even ones move the pedal to -6, 0 and odd ones to -30, 14, so
            // it swings between two places until 1.5.
            for (var i = 0; i < 5; i++)
                clip.Shift(pedal, i % 2 * -24 - 6, i % 2 * 14, i * 0.3f, (i + 1) * 0.3f);
            // A shift of 0, 0 brings the pedal back to rest. The two boxes change places at 1.7,
            // together with the sound, and the wheel's blur has gone by 2.2, when the clip ends.
            // Hiding the pedals afterwards keeps the ride from being taken twice.
            clip.Shift(pedal, 0, 0, 1.6f, 1.8f).Hide(asleep, 1.7f).Show(box, 1.7f).At(1.7f, Sound(HouseSounds.LampOn).Play).Fade(runs, 0, 1.6f, 2.2f);
        }).Hides(pedals, runs);
        ride.Started.Says(Line(18));
        // Uses the same four things as the close-up, so what is fitted there shows here too. It
        // has to come after they are made.
        closet.FromAfar(1293, 386, width: 516, battery, regulator, pedal, box);
        box.Hides(far).Taken.Says(Line(63));
    }
}

/// <summary>A fitter rode it to charge his box. "Talks to doors," says a sticker.</summary>
internal sealed class FittersBicycle() : HutView(1520, 560, centimetre: 7.1f, above: 8, far: 230)
{
    /// <summary>
    /// Shared by the bicycle and by what is fitted to it. Change them here and the parts stay on
    /// the frame.
    /// </summary>
    private const float Floor = 59, Size = 0.9f;

    private static readonly FittersBicycle View = new();
    public static Painting Ground { get; } = View.Background("fitters-bicycle");
    public static Painting BoxAsleep { get; } = View.Part("box-asleep");
    public static Painting Box { get; } = View.Part("box-awake");
    public static Painting Battery { get; } = View.Part("battery-in-its-place");
    public static Painting Regulator { get; } = View.Part("regulator-in-its-place");
    public static Painting Pedal { get; } = View.Part("second-pedal");
    public static Painting WheelRuns { get; } = View.Part("wheel-runs");
    public static Painting Pedals { get; } = View.Detail("where-one-pedals");

    protected override void Build(Set set)
    {
        set.Boards(StationLight.Honey.Lit(-0.2f), 0, Floor, 0, 210, 110, 5, 5);
        set.Wall(StationLight.Honey.Lit(-0.1f), 0, Floor, -44, 210, 130, 12);
        // Where he rode to, in pencil.
        set.Shape(c =>
        {
            using var map = c.At(-52, -18, -41, roll: -3);
            c.Block(Makings.Paper, default, new(44, 32, 1), 0.4f);
            c.Bend(Makings.Glaze(Makings.Red), 0.7f, 0.7f, 0, new(-16, 10, 1), new(-8, 2, 1), new(0, 6, 1), new(6, -4, 1), new(14, -9, 1));
            c.Ball(Makings.Glaze(Makings.Red), new(14.6f, -9.4f, 1), new Vector3(2, 2, 0.8f));
            c.Raise(Makings.Dark, "40 km", new(-6, -9, 0.6f), 6, 0.4f, Writing.YoungHand);
        });
        set.Put(HutClay.Bicycle, 6, Floor, 0, scale: Size);
        // Repeats the chain-wheel and crank of HutClay.Bicycle, with the axle at 0, -36, only to
        // mark where they are. If they move there, move them here.
        set.Named("where-one-pedals", new(c =>
        {
            using (c.At(0, -36, 5.4f))
                c.Ring(Material.Brass, default, 8.2f, 1.3f);
            c.Rod(Material.Steel, 1.6f, 1.4f, 0, new(0, -36, 7), new(10, -23, 8));
        }), 6, Floor, 0, scale: Size);
        set.Put(Finds.Lemonade, -72, Floor, 20, scale: 1.1f);
        set.Put(Finds.RunningShoe, 62, Floor, 26, 20, scale: 0.8f);
        At(set, "battery-in-its-place", Set.Lying(HutFinds.Battery, 84), HutClay.BatteryAt, 0.62f, nod: 90);
        // The inner shift lowers the regulator by 9 before it is placed, which both scales bring
        // down to about 5.3.
        At(set, "regulator-in-its-place", new(c =>
        {
            using (c.At(0, 9, 0))
                c.Put(HutFinds.Regulator);
        }), HutClay.RegulatorAt, 0.66f);
        At(set, "second-pedal", new(c =>
        {
            using (c.At(0, 5, 0))
                c.Put(Finds.Pedal);
        }), HutClay.PedalAt, 0.8f, turn: 12);
        // Centred on the front wheel at 27, -26. A half-clear disc of radius 17 stays inside the
        // tyre of 20, and three thin rings stand in for spokes too fast to see.
        set.Apart("wheel-runs", new(c =>
        {
            c.Ball(new(new(214, 222, 232), Grain.None) { Clear = 0.4f }, new(27, -26, 1), new Vector3(17, 17, 1.6f));
            foreach (var radius in new[] { 6f, 11, 15 })
                c.Ring(Makings.White, new(27, -26, 2), radius, 0.5f);
        }), 6, Floor, 0, scale: Size);
        At(set, "box-asleep", HutFinds.BoxAsleep, HutClay.BoxAt, 1.15f);
        At(set, "box-awake", HutFinds.Box, HutClay.BoxAt, 1.15f);
    }

    /// <summary>
    /// Turns a place on the bicycle into one in the set. BoxAt, 28, -102, 8, becomes 31.2, -32.8,
    /// 7.2, and its scale 1.15 becomes 1.035.
    /// </summary>
    private static void At(Set set, string name, Sculpture thing, Vector3 place, float scale, float turn = 0, float nod = 0) =>
        set.Apart(name, thing, 6 + place.X * Size, Floor + place.Y * Size, place.Z * Size, turn, nod, 0, scale * Size);
}
