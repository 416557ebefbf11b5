using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The things that Velmira can take, as they look in close-ups, in panels and in the inventory bar.</summary>
internal static class Items
{
    public static Prop Mask => HouseFinds.Mask;

    public static Prop DeadLantern => new(Lanterns.Storm(Material.Brass.Lit(-0.16f), isLit: false, isOpen: true));

    public static Prop Screwdriver => Finds.Screwdriver;

    public static Prop OilCan => Finds.OilCan;

    public static Prop Battery => Finds.Battery;

    public static Prop Lamp => new(Lanterns.Storm(Material.Brass.Lit(-0.16f), isLit: true));

    public static Prop Recipe => new(Papers.Scroll(new(168, 44, 46)));

    public static Prop Hawthorn => new(Plants.Hawthorn());

    public static Prop Radio => new(Radios.Valve(Material.Walnut.Lit(0.1f)));

    public static Prop NestingDoll => new(Playthings.NestingDoll());

    public static Prop IronKey => HouseFinds.IronKey;

    public static Prop TinBox => new(Containers.ScrewedLid(new(122, 136, 132), new(226, 196, 128)));

    public static Prop Clamp => new(Tools.Clamp(Material.Iron.Lit(0.26f), hasRod: true));

    public static Prop Notebook => new(Papers.Notebook(Material.Leather, p => p.Swallow(0, -10, 90, Material.Brass.Color)));

    public static Prop Gloves => new(Kit.Gloves.Rubber(new(196, 88, 52)));

    public static Prop SteelRod => new(Tools.Rod());

    public static Prop HandWheel => new(new Figure(new SKRect(-100, -100, 100, 100), p =>
    {
        p.Wheel(0, 0, 100, Material.Brass);
        p.Fill(new SKRect(-9, -9, 9, 9), Tone.Shade);
    }));

    public static Prop Crank => new(WheelAndRod.Of(p =>
    {
        WheelAndRod.Rod(p);
        WheelAndRod.Wheel(p);
        WheelAndRod.Nut(p, isTight: true);
    }));

    public const string FoodSign = "game-icons:flat-paw-print";

    public static readonly SKColor FoodLabel = new(190, 74, 50);

    public static Prop FoodTin => new(Containers.FoodTin(FoodLabel, FoodSign));

    public static Prop TinKnife => HouseFinds.TinKnife;

    public static Prop BrassBox => new(new Figure(new SKRect(-110, -84, 110, 84), p => SignBox.Paint(p, isShut: true)));

    public static Prop DogFood => new(new Figure(new SKRect(-64, -110, 64, 0), p =>
    {
        p.Drum(new SKRect(-62, -92, 62, 0), 16, new Material(new(142, 78, 52), Grain.Stone, 0.5f, 0.9f, 0.25f));
        foreach (var y in new[] { -70f, -48, -26 })
            using (var ridge = Paths.Parse($"M-62 {y - 8}C-40 {y + 9} 40 {y + 9} 62 {y - 8}"))
            {
                p.SoftLine(ridge, Tone.Shade.Fade(0.5f), 5, 1.6f);
                using (p.At(0, 4))
                    p.SoftLine(ridge, SKColors.White.Fade(0.3f), 2.4f, 0.8f);
            }
        foreach (var (x, y) in new[] { (-30f, -96f), (12, -88), (34, -98), (-6, -102) })
            p.Ball(x, y, 7, new Material(new(176, 104, 66), Grain.None, Gloss: 0.5f));
    }));

    public static Prop PadlockKey => HouseFinds.PadlockKey;

    public static Prop Bolt => new(Spares.Bolt(Material.Brass, sign: null));

    public static Prop Spanner => new(Tools.Spanner());

    public static Prop Megaphone => new(Radios.Megaphone(Material.Brass));

    public static Prop Magnet => Finds.Magnet;

    public static Prop SteelCase => new(Containers.SteelCase(LampLid));

    public static Prop Hacksaw => HouseFinds.Hacksaw;

    public static Prop CarKey => HouseFinds.CarKey;

    public static Prop Fuse => new(Spares.Fuse());

    public static Prop ValveWheel => HouseFinds.ValveWheel;

    public static Prop RedWire => new(Spares.Wire(new(204, 54, 46)));

    public static Prop BlueWire => new(Spares.Wire(new(58, 96, 200)));

    public static Prop GreenWire => new(Spares.Wire(new(78, 158, 72)));

    public static Prop CyanWire => new(Spares.Wire(new(70, 190, 204)));

    public static Prop SunBolt => new(Spares.Bolt(Material.Brass, "game-icons:sun"));

    public static Prop MoonBolt => new(Spares.Bolt(Material.Brass, "game-icons:moon"));

    public static Prop StarBolt => new(Spares.Bolt(Material.Brass, "game-icons:round-star"));

    // The things of the bag.

    public static Prop Glue => HouseFinds.Glue;

    public static Prop String => HouseFinds.String;

    public static Prop Paste => HouseFinds.Paste;

    public static Prop Tag => Finds.Tag;

    public static Prop Clay => HouseFinds.Clay;

    public static Prop Tape => HouseFinds.Tape;

    /// <summary>The puzzle on the lid of the steel case, as it looks from afar.</summary>
    private static void LampLid(Painter p)
    {
        const float scale = 0.147f, switches = 150;
        using var place = p.At(-93, -138, scale: scale);
        p.Copy(LampCase.Plate, 0, 0, 1);
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            p.Copy(LampCasePaintings.Switch(i), 630 + sin * switches - 55, 430 - cos * switches - 53, 1);
        }
    }
}
