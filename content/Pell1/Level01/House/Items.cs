/*
 * Gives the things of the level one set of names, whichever class models them. Most properties
 * only pass on a prop from Finds or HouseFinds, so a change to the model there shows wherever the
 * item is used. A few are put together here from a figure, a container or another view of a model,
 * and LampLid paints the lid for one of them.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The things that Velmira can take, as they look in close-ups, in panels and in the inventory bar.</summary>
internal static class Items
{
    public static Prop Mask => HouseFinds.Mask;

    public static Prop DeadLantern => HouseFinds.DeadLantern;

    public static Prop Screwdriver => Finds.Screwdriver;

    public static Prop OilCan => Finds.OilCan;

    public static Prop Battery => Finds.Battery;

    public static Prop Lamp => HouseFinds.Lamp;

    public static Prop Recipe => HouseFinds.Recipe;

    public static Prop Hawthorn => HouseFinds.Hawthorn;

    public static Prop Radio => Finds.Radio;

    public static Prop NestingDoll => Finds.NestingDolls;

    public static Prop IronKey => HouseFinds.IronKey;

    public static Prop TinBox => HouseFinds.TinBox;

    public static Prop Clamp => Finds.Clamp;

    public static Prop Notebook => HouseFinds.Notebook;

    public static Prop Gloves => HouseFinds.Gloves;

    public static Prop SteelRod => HouseFinds.SteelRod;

    public static Prop HandWheel => HouseFinds.HandWheel;

    /// <summary>
    /// The same crank as in HouseFinds, only seen from another angle; the model itself is shared.
    /// </summary>
    public static Prop Crank => HouseFinds.Crank.Seen(54, 12);

    public static Prop FoodTin => HouseFinds.FoodTin;

    public static Prop TinKnife => HouseFinds.TinKnife;

    /// <summary>
    /// Built anew on each read, so two reads give two objects. The frame is 220 by 168 around the
    /// origin.
    /// </summary>
    public static Prop BrassBox => new(new Figure(new SKRect(-110, -84, 110, 84), p => SignBox.Paint(p, isShut: true)));

    public static Prop DogFood => FoodTinPanel.FullTin;

    public static Prop PadlockKey => HouseFinds.PadlockKey;

    public static Prop Bolt => HouseFinds.Bolt;

    public static Prop Spanner => Finds.Spanner;

    public static Prop Megaphone => Finds.Megaphone;

    public static Prop Magnet => Finds.Magnet;

    /// <summary>
    /// Also new on each read. LampLid is handed over as a method, for the container to paint its
    /// lid with.
    /// </summary>
    public static Prop SteelCase => new(Containers.SteelCase(LampLid));

    public static Prop Hacksaw => HouseFinds.Hacksaw;

    public static Prop CarKey => HouseFinds.CarKey;

    public static Prop Fuse => HouseFinds.Fuse;

    public static Prop ValveWheel => HouseFinds.ValveWheel;

    public static Prop RedWire => HouseFinds.RedWire;

    public static Prop BlueWire => HouseFinds.BlueWire;

    public static Prop GreenWire => HouseFinds.GreenWire;

    public static Prop CyanWire => HouseFinds.CyanWire;

    // The things of the bag.

    public static Prop Glue => HouseFinds.Glue;

    /// <summary>
    /// In expressions within this class the bare name String means this prop and hides
    /// System.String.
    /// </summary>
    public static Prop String => HouseFinds.String;

    public static Prop Paste => HouseFinds.Paste;

    public static Prop Tag => Finds.Tag;

    public static Prop Clay => Finds.LumpOfClay;

    public static Prop Tape => HouseFinds.Tape;

    /// <summary>The puzzle on the lid of the steel case, as it looks from afar.</summary>
    private static void LampLid(Painter p)
    {
        const float scale = 0.147f, switches = 150;
        // Shrinks the puzzle's own coordinates to the lid. The middle of the ring, 630 and 430,
        // lands at about -0.4 and -74.8, so it is centred from side to side.
        using var place = p.At(-93, -138, scale: scale);
        // The plate comes first, since the switches are painted over it.
        p.Copy(LampCase.Plate, 0, 0, 1);
        for (var i = 0; i < 6; i++)
        {
            // Six places 60 degrees apart, clockwise from the top, because sine goes to x and
            // minus cosine to y. Switch 0 is copied to 575, 227 and switch 3, opposite, to 575,
            // 527.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            p.Copy(LampCasePaintings.Switch(i), 630 + sin * switches - 55, 430 - cos * switches - 53, 1);
        }
    }
}
