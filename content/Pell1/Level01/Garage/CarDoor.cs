/*
 * Sets up the steps that uncover the car and put the key in its lock, and models the near view of
 * the door that they use. AtCar hides the near view until the cloth is clicked; dropping the key
 * then swaps it for the finished car area and tells the script. CarDoor is built once as a static
 * view, whose ground, dawn and key paintings AtCar takes. The names given to Part must equal those
 * given to Apart in Build and Air.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtCar()
    {
        var car = ZoomShot(36, garage.Area("car", 682, 392, 700, 440).Hidden(), CarDoor.Ground);
        car.Area("handle", 376, 418, 282, 112).Says("Pell_L1_CarHandle");
        // This area has the same rectangle as the near view's. Both start hidden, and the key step
        // hides the one as it shows the other.
        var ready = garage.Area("ready car", 682, 392, 700, 440).Says("Pell_L1_NoTonic").Hidden();
        script.WordsOfTheCar = ready.Words;
        var waits = garage.Part(GarageRoom.Grandfather).Talks().Hidden();
        waits.Refuses("Pell_L1_KeyForTheCar", CarKey).Refuses("Pell_L1_HasAll").Clicked.Calls(script.AskInTheGarage);
        // The collection takes the values the fields have now, so forTheJourney and wayByCar must
        // be set before this method runs.
        dawn =
        [
            garage.Part(GarageRoom.FirstLight).Hidden(), car.Part(CarDoor.Dawn).Hidden(), waits, forTheJourney, wayByCar,
        ];
        var cloth = garage.Part(GarageRoom.CarCloth);
        StepsOn(26, cloth).Click(cloth).Sounds(HouseSounds.Cloth)
            .Plays(1, clip => clip.Shift(cloth, -260, -60)
                .Vanish(cloth, 0.3f)).Shows(car);

        // The key painting serves twice: here as the place to drop on, and below as the hidden
        // part that appears once the key is in.
        var ignition = StepsIn(29, car).Drop(CarKey, CarDoor.Key).Says("Pell_L1_Inter_26").Sounds(HouseSounds.KeyInLock);
        var key = car.Part(CarDoor.Key).Hidden();
        ignition.Plays(1, clip => clip.Appear(key, until: 0.3f)).Hides(car).Shows(ready).ThenCloses(0).Started.Calls(script.ShowTaskFourCompleted);
    }
}

/// <summary>The old car from near: its door, and the lock below the handle.</summary>
internal sealed class CarDoor() : SmallSet(HouseLight.Garage, centimetre: 11, above: 6, far: 190)
{
    /// <summary>
    /// Side is the depth of the car's flank; the handle, the seams and the key are all placed from
    /// it.
    /// </summary>
    private const float Scale = 2.4f, Side = 55.3f;

    private static readonly Material Chrome = Material.Steel.Lit(0.2f) with { Gloss = 0.9f }, Mud = new(new(112, 70, 48), Grain.Stone) { IsMatt = true };

    /// <summary>
    /// Static initialisers run from top to bottom, so View must stay above the paintings that are
    /// taken from it.
    /// </summary>
    private static readonly CarDoor View = new();
    public static Painting Ground { get; } = View.Background("car-door");
    /// <summary>What its windows show when the morning comes.</summary>
    public static Painting Dawn { get; } = View.Part("car-door-dawn");
    /// <summary>The key in the lock.</summary>
    public static Painting Key { get; } = View.Part("car-door-key");

    protected override void Behind(Painter p) => p.Blurred(GarageRoom.Ground, -1250, -150, 1.7f);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            using (c.At(14, 74, 0, scale: Scale))
                c.Put(Machines.RedCarWith(GarageRoom.Seats));
            // The car's scaled placement has ended here, so the seams use the set's own measure.
            Seam(c, -23.4f, -15, 44);
            Seam(c, 36, -8, 44);
        });
        set.Shape(c =>
        {
            // From here z 0 is the flank, and a positive z stands out from it.
            using var side = c.At(0, 0, Side);
            // The strip is broken where the seams run: the gap from -24.6 to -22 holds the seam at
            // -23.4, and the gap from 34.8 to 37.2 the one at 36.
            foreach (var (left, right) in new[] { (-36f, -24.6f), (-22, 34.8f), (37.2f, 70) })
            {
                c.Rod(MachineParts.Red, 4, 4, 0, new(left, 13.6f, -2.6f), new(right, 13.6f, -2.6f));          // the fold that the strip sits on
                c.Rod(Chrome, 0.8f, 0.8f, 0, new(left, 13.4f, 1.3f), new(right, 13.4f, 1.3f));
            }
            c.Ball(Chrome, new(-7.6f, -3, 0), new Vector3(8.8f, 3.4f, 4.4f));
            c.Bend(Chrome, 1.1f, 1, 0, new(-14.4f, -3, 2), new(-13, -3.2f, 5.6f), new(-4, -3.2f, 6), new(-1.2f, -3, 2));
            c.Ball(Chrome, new(-8, 6, 0), new Vector3(2.8f, 2.8f, 1.2f));
            c.Ball(Makings.Dark, new(-8, 6, 0.9f), new Vector3(0.6f, 1.5f, 0.6f));
            c.Patch(Makings.Cloth(new(222, 184, 108)), Makings.Paper, new(46.6f, 2, 1.6f), 7, 0, 0, -9);         // on the wing
            // Somebody has asked with both paws whether he may come along.
            foreach (var (x, y, tilt) in new[] { (12f, -3f, -10f), (23, -5, 9) })
                using (c.At(x, y, 0.3f, roll: tilt))
                {
                    c.Ball(Mud, new(0, 1.6f, 0), new Vector3(2.6f, 2, 0.5f));
                    // A negative y is up, so the four toes form an arc above the pad, with the
                    // middle two highest.
                    foreach (var (toe, up) in new[] { (-2.9f, -0.8f), (-1.1f, -2.2f), (1.1f, -2.2f), (2.9f, -0.8f) })
                        c.Ball(Mud, new(toe, up, 0), new Vector3(0.9f, 1.2f, 0.45f));
                    foreach (var (drop, low) in new[] { (-1.1f, 4.6f), (0.7f, 6.4f) })          // they have slid down
                        c.Rod(Mud, 0.62f, 0.22f, 0, new(drop, 2, -0.1f), new(drop * 0.8f, low, -0.1f));
                }
        });
        // The key sits just below the lock at -8, 6 and 6 in front of the flank. Being apart, it
        // is absent from the ground painting.
        set.Apart("car-door-key", HouseFinds.CarKey, -8.6f, 8.4f, Side + 6, turn: 74, scale: 0.75f);
    }

    /// <summary>The gap beside the door, and the light on its edge.</summary>
    private static void Seam(Clay c, float x, float top, float foot)
    {
        // Each of the 24 points is found on the clay from just inside the flank, so the seam
        // follows the curve of the body; the car must be put first. Dividing by 23 makes the last
        // point reach foot: from -15 to 44 the steps are about 2.57.
        Vector3[] way = [.. Enumerable.Range(0, 24).Select(i => c.Skin(new(x, top + (foot - top) * i / 23, Side - 5), Vector3.UnitZ))];
        c.Bend(Makings.Glaze(new(62, 14, 22)), 0.42f, 0.42f, 0, way);
        // The thinner light line is the same way moved 0.6 to the right, so it lies along the dark
        // one's edge.
        c.Bend(Makings.Glaze(new(226, 96, 84)), 0.24f, 0.24f, 0, [.. way.Select(at => at + new Vector3(0.6f, 0, 0))]);
    }

    protected override void Air(Scenery s)
    {
        s.OnBack(p =>       // the garage, in its paint
        {
            p.SoftLine(Paths.Parse("M300 392C560 366 900 372 1180 350"), new SKColor(255, 206, 196).Fade(0.24f), 26, 12);
            p.SoftLine(Paths.Parse("M300 640C560 620 900 626 1240 606"), new SKColor(255, 190, 186).Fade(0.14f), 50, 18);
        });
        s.Apart("car-door-dawn", p =>
        {
            using var light = Paths.Oval(new SKRect(160, -60, 1180, 330));
            p.SoftFill(light, new SKColor(255, 176, 116).Fade(0.42f), 60);
        });
    }
}
