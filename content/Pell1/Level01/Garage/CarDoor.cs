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
        var ready = garage.Area("ready car", 682, 392, 700, 440).Says("Pell_L1_NoTonic").Hidden();
        var waits = garage.Part(GarageRoom.Grandfather).Talks().Hidden();
        waits.Clicked.Calls(script.AskInTheGarage);
        dawn =
        [
            garage.Part(GarageRoom.FirstLight).Hidden(), car.Part(CarDoor.Dawn).Hidden(), waits,
        ];
        var cloth = garage.Part(GarageRoom.CarCloth);
        StepsOn(26, cloth).Click(cloth).Sounds(HouseSounds.Cloth)
            .Plays(1, clip => clip.Shift(cloth, -260, -60)
                .Vanish(cloth, 0.3f)).Shows(car);

        var ignition = StepsIn(29, car).Drop(CarKey, CarDoor.Key).Says("Pell_L1_Inter_26").Sounds(HouseSounds.KeyInLock);
        var key = car.Part(CarDoor.Key).Hidden();
        ignition.Plays(1, clip => clip.Appear(key, until: 0.3f)).Hides(car).Shows(ready).ThenCloses(0).Started.Calls(script.ShowTaskFourCompleted);
    }
}

/// <summary>The old car from near: its door, and the lock below the handle.</summary>
internal sealed class CarDoor() : SmallSet(HouseLight.Garage, centimetre: 11, above: 6, far: 190)
{
    private const float Scale = 2.4f, Side = 63;

    private static readonly Material Chrome = Material.Steel.Lit(0.2f) with { Gloss = 0.9f };

    private static readonly CarDoor View = new();
    public static Painting Ground { get; } = View.Background("car-door");
    /// <summary>What its windows show when the morning comes.</summary>
    public static Painting Dawn { get; } = View.Part("car-door-dawn");
    /// <summary>The key in the lock.</summary>
    public static Painting Key { get; } = View.Part("car-door-key");

    protected override void Behind(Painter p) => p.Blurred(GarageRoom.Ground, -1250, -150, 1.7f);

    protected override void Build(Set set)
    {
        set.Put(Machines.RedCar, 14, 74, 0, scale: Scale);
        set.Shape(c =>
        {
            using var side = c.At(-1, -0.4f, Side);
            c.Bend(Chrome, 1.6f, 1.6f, 0, new(-16, -4, 0), new(-14, -5, 3), new(0, -5, 3.4f), new(4, -4, 0));
            c.Ball(Chrome, new(-6, -5, -1), new Vector3(12, 4.4f, 2));
            c.Ball(Chrome, new(-6, 9, 0), new Vector3(4, 4, 1.2f));
            c.Ball(Makings.Dark, new(-6, 9, 0.9f), new Vector3(0.8f, 2, 0.8f));
        });
        set.Shape(c =>      // what fifty years leave on a door: a mended place, a scratch, a dent, and a shine along its edge
        {
            using var side = c.At(0, 0, Side - 1.4f);
            c.Patch(Makings.Cloth(new(222, 184, 108)), Makings.Paper, new(29, 5, 2), 11, 0, 0, -9);
            c.Bend(Makings.Glaze(new(226, 150, 134)), 0.26f, 0.1f, 0, new(-42, 13, 1.7f), new(-33, 10.4f, 1.9f), new(-22, 11.4f, 1.9f));
            c.Bend(Chrome, 1, 1, 0, new(-62, 20, 1.4f), new(0, 20.6f, 2), new(62, 20, 1.4f));
            c.Rod(Makings.Glaze(new(92, 22, 26)), 0.4f, 0.4f, 0, new(-37, -12, 1.6f), new(-37, 44, 1.6f));
        });
        set.Apart("car-door-key", HouseFinds.CarKey, -7, 12.6f, Side + 11, turn: 96);
    }

    protected override void Air(Scenery s) => s.Apart("car-door-dawn", p =>
    {
        using var light = Paths.Oval(new SKRect(160, -60, 1180, 330));
        p.SoftFill(light, new SKColor(255, 176, 116).Fade(0.42f), 60);
    });
}
