using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level06;

// Things as the bar shows them, and the tasks on the telephone.
public static class Level06Paintings
{
    /// <summary>In the order of their numbers; the last one is the purse.</summary>
    public static Painting[] Items { get; } =
    [
        ItemIcon.Of("gate-key-icon", DesertThings.GateKey),
        ItemIcon.Of("brush-icon", new Prop(DesertThings.Brush) { Turn = -20 }),
        ItemIcon.Of("pliers-icon", new Prop(DesertThings.Pliers) { Turn = 30 }),
        ItemIcon.Of("tool-roll-icon", new Prop(DesertThings.ToolRoll) { Turn = -14 }),
        ItemIcon.Of("oil-tin-icon", DesertThings.OilTin(false)),
        ItemIcon.Of("canister-icon", DesertThings.Canister(false)),
        ItemIcon.Of("shed-key-icon", DesertThings.ShedKey),
        ItemIcon.Of("spanner-icon", DesertThings.Spanner with { Turn = 42 }),
        ItemIcon.Of("oil-icon", DesertThings.OilTin(true)),
        ItemIcon.Of("water-icon", DesertThings.Canister(true)),
        ItemIcon.Of("wheel-icon", DesertThings.Wheel),
        ItemIcon.Of("marble-box-icon", DesertThings.MarbleBox),
        ItemIcon.Of("wrench-icon", new Prop(DesertThings.Wrench) { Turn = 18 }),
        ItemIcon.Of("jack-icon", DesertThings.JackOf(110)),
        ItemIcon.Of("nozzle-icon", DesertThings.Nozzle),
        ItemIcon.Of("jack-handle-icon", new Prop(DesertThings.JackHandle) { Turn = -20 }),
        ItemIcon.Of("engine-fan-icon", DesertThings.Fan()),
        ItemIcon.Of("coin-icon", DesertThings.Coin),
        ItemIcon.Of("fat-icon", DesertThings.Fat),
        ItemIcon.Of("crank-icon", DesertThings.Crank),
        ItemIcon.Of("propeller-icon", DesertThings.Propeller),
        ItemIcon.Of("bread-knife-icon", new Prop(DesertThings.BreadKnife) { Turn = -36 }),
        ItemIcon.Of("purse-icon", DesertThings.Purse),
    ];

    /// <summary>Steam above, no air below.</summary>
    private static readonly Painting BrokenCar = ItemIcon.Of("broken-car-task", new Figure(new(-10, -330, 528, 6), p =>
    {
        p.Put(new Prop(DesertCars.Car(DesertCars.Turquoise, DesertCars.Cream)), 264, 0, 240, Footing.Free);
        DesertCars.FlatWheel(p, DesertCars.Front, 0, 48, DesertCars.Turquoise);
        for (var i = 0; i < 4; i++)
            p.Ball(96 + i * 26, -178 - i * 34, 26 + i * 7, new(new(236, 240, 244), Grain.None));
    }));

    /// <summary>On the telephone, open and done.</summary>
    public static (Painting Open, Painting Done)[] Tasks { get; } =
    [
        (BrokenCar, ItemIcon.Of("car-task", DesertCars.Car(DesertCars.Turquoise, DesertCars.Cream, isDriven: true))),
        (ItemIcon.Of("pump-task", new("fuel-pump")), ItemIcon.Of("coin-task", DesertThings.Coin)),
        (ItemIcon.Of("covered-boat-task", RiverBoat.Covered), ItemIcon.Of("boat-task", RiverBoat.Bare)),
    ];
}
