using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level06;

// Things as the bar shows them, and the tasks on the telephone.
public static partial class Level06Paintings
{
    public static Painting GateKeyIcon { get; } = ItemIcon.Of("gate-key-icon", DesertThings.GateKey);

    public static Painting BrushIcon { get; } = ItemIcon.Of("brush-icon", new Prop(DesertThings.Brush) with { Turn = -20 });

    public static Painting PliersIcon { get; } = ItemIcon.Of("pliers-icon", new Prop(DesertThings.Pliers) with { Turn = 30 });

    public static Painting ToolRollIcon { get; } = ItemIcon.Of("tool-roll-icon", new Prop(DesertThings.ToolRoll) with { Turn = -14 });

    public static Painting OilTinIcon { get; } = ItemIcon.Of("oil-tin-icon", DesertThings.OilTin(false));

    public static Painting CanisterIcon { get; } = ItemIcon.Of("canister-icon", DesertThings.Canister(false));

    public static Painting ShedKeyIcon { get; } = ItemIcon.Of("shed-key-icon", DesertThings.ShedKey);

    public static Painting SpannerIcon { get; } = ItemIcon.Of("spanner-icon", DesertThings.Spanner with { Turn = 42 });

    public static Painting OilIcon { get; } = ItemIcon.Of("oil-icon", DesertThings.OilTin(true));

    public static Painting WaterIcon { get; } = ItemIcon.Of("water-icon", DesertThings.Canister(true));

    public static Painting WheelIcon { get; } = ItemIcon.Of("wheel-icon", DesertThings.Wheel);

    public static Painting MarbleBoxIcon { get; } = ItemIcon.Of("marble-box-icon", DesertThings.MarbleBox);

    public static Painting WrenchIcon { get; } = ItemIcon.Of("wrench-icon", new Prop(DesertThings.Wrench) with { Turn = 18 });

    public static Painting JackIcon { get; } = ItemIcon.Of("jack-icon", DesertThings.JackOf(110));

    public static Painting NozzleIcon { get; } = ItemIcon.Of("nozzle-icon", DesertThings.Nozzle);

    public static Painting JackHandleIcon { get; } = ItemIcon.Of("jack-handle-icon", new Prop(DesertThings.JackHandle) with { Turn = -20 });

    public static Painting EngineFanIcon { get; } = ItemIcon.Of("engine-fan-icon", DesertThings.Fan());

    public static Painting CoinIcon { get; } = ItemIcon.Of("coin-icon", DesertThings.Coin);

    public static Painting FatIcon { get; } = ItemIcon.Of("fat-icon", DesertThings.Fat);

    public static Painting CrankIcon { get; } = ItemIcon.Of("crank-icon", DesertThings.Crank);

    public static Painting PropellerIcon { get; } = ItemIcon.Of("propeller-icon", DesertThings.Propeller);

    public static Painting BreadKnifeIcon { get; } = ItemIcon.Of("bread-knife-icon", new Prop(DesertThings.BreadKnife) with { Turn = -36 });

    public static Painting PurseIcon { get; } = ItemIcon.Of("purse-icon", DesertThings.Purse);

    // The tasks: open, and done

    /// <summary>Steam above, no air below.</summary>
    public static Painting BrokenCarTask { get; } = ItemIcon.Of("broken-car-task", new Figure(new(-10, -330, 528, 6), p =>
    {
        p.Put(new Prop(DesertCars.Car(DesertCars.Turquoise, DesertCars.Cream)), 264, 0, 240, Footing.Free);
        DesertCars.FlatWheel(p, DesertCars.Front, 0, 48, DesertCars.Turquoise);
        for (var i = 0; i < 4; i++)
            p.Ball(96 + i * 26, -178 - i * 34, 26 + i * 7, new(new(236, 240, 244), Grain.None));
    }));

    public static Painting CarTask { get; } = ItemIcon.Of("car-task", DesertCars.Car(DesertCars.Turquoise, DesertCars.Cream, isDriven: true));

    public static Painting PumpTask { get; } = ItemIcon.Of("pump-task", new("fuel-pump"));

    public static Painting CoinTask { get; } = ItemIcon.Of("coin-task", DesertThings.Coin);

    public static Painting CoveredBoatTask { get; } = ItemIcon.Of("covered-boat-task", RiverBoat.Covered);

    public static Painting BoatTask { get; } = ItemIcon.Of("boat-task", RiverBoat.Bare);
}
