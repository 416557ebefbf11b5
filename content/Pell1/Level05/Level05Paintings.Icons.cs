using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level05;

// Things as the bar, the bag and the telephone show them.
public static class Level05Paintings
{
    /// <summary>By the numbers that saves know.</summary>
    internal static IReadOnlyList<Painting> Icons { get; } =
    [
        ItemIcon.Of("rag-icon", ShipThings.Rag),
        ItemIcon.Of("lever-icon", ShipThings.Lever with { Turn = 38 }),
        ItemIcon.Of("cabin-key-icon", ShipThings.CabinKey),
        ItemIcon.Of("chip-icon", ShipThings.Chip),
        ItemIcon.Of("brush-icon", ShipThings.Brush with { Turn = -38 }),
        ItemIcon.Of("coin-tin-icon", ShipThings.CoinTin),
        ItemIcon.Of("bolt-cutter-icon", ShipThings.BoltCutter with { Turn = 38 }),
        ItemIcon.Of("cord-icon", ShipThings.Cord),
        ItemIcon.Of("relay-icon", ShipThings.Relay),
        ItemIcon.Of("crank-icon", ShipThings.Crank),
        ItemIcon.Of("card-icon", ShipThings.Card with { Turn = -10 }),
        ItemIcon.Of("letter-opener-icon", ShipThings.LetterOpener with { Turn = -42 }),
        ItemIcon.Of("shadow-slide-icon", ShipThings.ShadowSlide with { Turn = -14 }),
        ItemIcon.Of("glass-ball-icon", ShipThings.GlassBall),
        ItemIcon.Of("glowing-ball-icon", ShipThings.GlowingBall),
        ItemIcon.Of("ladder-icon", ShipThings.Ladder with { Turn = 20 }),
        ItemIcon.Of("screw-icon", new Prop(ShipThings.Screw) { Turn = 38 }),
        ItemIcon.Of("tape-icon", ShipThings.Tape),
        ItemIcon.Of("tiny-key-icon", ShipThings.TinyKey with { Turn = -40 }),
        ItemIcon.Of("honey-slide-icon", ShipThings.HoneySlide with { Turn = -30 }),
        ItemIcon.Of("loose-eyepiece-icon", ShipThings.Eyepiece with { Turn = 14 }),
        ItemIcon.Of("red-honey-icon", ShipThings.Honey(1)),
        ItemIcon.Of("green-honey-icon", ShipThings.Honey(3)),
        ItemIcon.Of("yellow-honey-icon", ShipThings.Honey(0)),
        ItemIcon.Of("pink-honey-icon", ShipThings.Honey(2)),
        ItemIcon.Of("laptop-icon", ShipThings.Laptop),
        ItemIcon.Of("pen-drive-icon", ShipThings.PenDrive with { Turn = -30 }),
        ItemIcon.Of("answer-icon", ShipThings.Answer with { Turn = -30 }),
        ItemIcon.Of("small-key-icon", ShipThings.SmallKey with { Turn = -40 }),
        ItemIcon.Of("fire-axe-icon", ShipThings.FireAxe with { Turn = 24 }),
        ItemIcon.Of("log-icon", ShipThings.Log),
    ];

    /// <summary>The tools in the bag, by theirs.</summary>
    internal static IReadOnlyList<Painting> ToolIcons { get; } =
    [
        ItemIcon.Of("drill-icon", new Prop(ShipThings.Drill) { Turn = -14 }), ItemIcon.Of("stapler-icon", ShipThings.Stapler),
        ItemIcon.Of("clay-icon", ShipThings.Clay),
        ItemIcon.Of("spray-icon", ShipThings.SprayCan), ItemIcon.Of("glue-icon", ShipThings.GlueGun),
        ItemIcon.Of("iron-icon", new Prop(ShipThings.SolderingIron) { Turn = -30 }),
    ];

    /// <summary>The tasks: open, and done.</summary>
    internal static IReadOnlyList<(Painting Open, Painting Done)> Tasks { get; } =
    [
        (ItemIcon.Of("dark-task", Finds.Plug), ItemIcon.Of("light-task", Finds.LightBulb)),
        (ItemIcon.Of("door-task", Finds.Padlock), ItemIcon.Of("wheel-task", ShipFittings.SteeringWheel)),
        (ItemIcon.Of("shut-book-task", ShipThings.Log), ItemIcon.Of("open-book-task", Finds.OpenBook)),
    ];
}
