using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The icons of bar, bag and tasks, in the order of the entries.</summary>
public static class Level01Paintings
{
    public static Painting MaskIcon { get; } = ItemIcon.Of("mask-icon", Items.Mask); // 0
    public static Painting DeadLanternIcon { get; } = ItemIcon.Of("dead-lantern-icon", Items.DeadLantern); // 1
    public static Painting ScrewdriverIcon { get; } = ItemIcon.Of("screwdriver-icon", Items.Screwdriver with { Turn = 42 }); // 2
    public static Painting OilCanIcon { get; } = ItemIcon.Of("oil-can-icon", Items.OilCan); // 3
    public static Painting BatteryIcon { get; } = ItemIcon.Of("battery-icon", Items.Battery); // 4
    public static Painting LampIcon { get; } = ItemIcon.Of("lamp-icon", Items.Lamp); // 5
    public static Painting RecipeIcon { get; } = ItemIcon.Of("recipe-icon", Items.Recipe with { Turn = -24 }); // 6
    public static Painting HawthornIcon { get; } = ItemIcon.Of("hawthorn-icon", Items.Hawthorn); // 7
    public static Painting RadioIcon { get; } = ItemIcon.Of("radio-icon", Items.Radio); // 8
    public static Painting NestingDollIcon { get; } = ItemIcon.Of("nesting-doll-icon", Items.NestingDoll); // 9
    public static Painting IronKeyIcon { get; } = ItemIcon.Of("iron-key-icon", Items.IronKey with { Turn = -42 }); // 10
    public static Painting TinBoxIcon { get; } = ItemIcon.Of("tin-box-icon", Items.TinBox); // 11
    public static Painting ClampIcon { get; } = ItemIcon.Of("clamp-icon", Items.Clamp); // 12
    public static Painting NotebookIcon { get; } = ItemIcon.Of("notebook-icon", Items.Notebook); // 13
    public static Painting GlovesIcon { get; } = ItemIcon.Of("gloves-icon", Items.Gloves); // 14
    public static Painting SteelRodIcon { get; } = ItemIcon.Of("steel-rod-icon", Items.SteelRod with { Turn = -42 }); // 15
    public static Painting HandWheelIcon { get; } = ItemIcon.Of("hand-wheel-icon", Items.HandWheel); // 16
    public static Painting CrankIcon { get; } = ItemIcon.Of("crank-icon", Items.Crank); // 17
    public static Painting FoodTinIcon { get; } = ItemIcon.Of("food-tin-icon", Items.FoodTin); // 18
    public static Painting TinKnifeIcon { get; } = ItemIcon.Of("tin-knife-icon", Items.TinKnife with { Turn = 38 }); // 19
    public static Painting BrassBoxIcon { get; } = ItemIcon.Of("brass-box-icon", Items.BrassBox); // 20
    public static Painting DogFoodIcon { get; } = ItemIcon.Of("dog-food-icon", Items.DogFood); // 21
    public static Painting PadlockKeyIcon { get; } = ItemIcon.Of("padlock-key-icon", Items.PadlockKey with { Turn = -42 }); // 22
    public static Painting BoltIcon { get; } = ItemIcon.Of("bolt-icon", Items.Bolt); // 23
    public static Painting SpannerIcon { get; } = ItemIcon.Of("spanner-icon", Items.Spanner with { Turn = 42 }); // 24
    public static Painting MegaphoneIcon { get; } = ItemIcon.Of("megaphone-icon", Items.Megaphone); // 25
    public static Painting MagnetIcon { get; } = ItemIcon.Of("magnet-icon", Items.Magnet); // 26
    public static Painting SteelCaseIcon { get; } = ItemIcon.Of("steel-case-icon", Items.SteelCase); // 27
    public static Painting HacksawIcon { get; } = ItemIcon.Of("hacksaw-icon", Items.Hacksaw with { Turn = -18 }); // 28
    public static Painting CarKeyIcon { get; } = ItemIcon.Of("car-key-icon", Items.CarKey with { Turn = -24 }); // 29
    public static Painting FuseIcon { get; } = ItemIcon.Of("fuse-icon", Items.Fuse with { Turn = -42 }); // 35
    public static Painting ValveWheelIcon { get; } = ItemIcon.Of("valve-wheel-icon", Items.ValveWheel); // 37
    public static Painting RedWireIcon { get; } = ItemIcon.Of("red-wire-icon", Items.RedWire); // 38
    public static Painting BlueWireIcon { get; } = ItemIcon.Of("blue-wire-icon", Items.BlueWire); // 39
    public static Painting GreenWireIcon { get; } = ItemIcon.Of("green-wire-icon", Items.GreenWire); // 40
    public static Painting CyanWireIcon { get; } = ItemIcon.Of("cyan-wire-icon", Items.CyanWire); // 41

    // The things of the bag, by their numbers.

    public static Painting GlueIcon { get; } = ItemIcon.Of("glue-icon", Items.Glue); // 0
    public static Painting StringIcon { get; } = ItemIcon.Of("string-icon", Items.String); // 1
    public static Painting PasteIcon { get; } = ItemIcon.Of("paste-icon", Items.Paste); // 2
    public static Painting TagIcon { get; } = ItemIcon.Of("tag-icon", Items.Tag); // 3
    public static Painting ClayIcon { get; } = ItemIcon.Of("clay-icon", Items.Clay); // 4
    public static Painting TapeIcon { get; } = ItemIcon.Of("tape-icon", Items.Tape); // 5
    // in the list of the junk cupboard only
    public static Painting SpyglassIcon { get; } = ItemIcon.Of("spyglass-icon", Finds.Telescope);

    // The tasks on the telephone: open, and done

    public static Painting RecipeTask { get; } = ItemIcon.Of("recipe-task", Items.Recipe);
    public static Painting TonicTask { get; } = ItemIcon.Of("tonic-task", Finds.Teapot);
    public static Painting CandleTask { get; } = ItemIcon.Of("candle-task", GrandfathersCandle.Candlestick);
    public static Painting BulbTask { get; } = ItemIcon.Of("bulb-task", Finds.LightBulb);
    public static Painting DoorTask { get; } = ItemIcon.Of("door-task",
        new Figure(new SKRect(0, 0, 90, 180), p => p.Door(new SKRect(0, 0, 90, 180), Material.Painted.Of(new(74, 112, 112)), panels: 3)));
    public static Painting GrandfatherTask { get; } = Cameo.Of("grandfather-task", Cast.Aldous, Feeling.Glad);
    public static Painting KeyTask { get; } = ItemIcon.Of("key-task", Items.CarKey);
    public static Painting CarTask { get; } = ItemIcon.Of("car-task", Machines.RedCar.Seen(-24, 10));
}
