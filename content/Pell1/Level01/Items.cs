/*
 * Gives each item its look as a Prop, mostly by the name of a picture, some with a tint or less
 * saturation. Every property builds its Prop anew when read, so nothing is shared between the
 * places that show it. Several items use one picture, so a new name in one place leaves its
 * lookalikes unchanged.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The things that Velmira can take, as they look in close-ups, in panels and in the inventory bar.</summary>
internal static class Items
{
    public static Prop Mask => new("ogre") { Tint = new(196, 150, 110), Saturation = 0.3f };

    /// <summary>
    /// The same picture as Lamp; only the low saturation tells the two apart.
    /// </summary>
    public static Prop DeadLantern => new("red-paper-lantern") { Saturation = 0.1f };

    public static Prop Screwdriver => new("screwdriver");

    public static Prop OilCan => new("oil-drum");

    public static Prop Battery => new("battery");

    public static Prop Lamp => new("red-paper-lantern");

    public static Prop Recipe => new("scroll");

    public static Prop Hawthorn => new("herb");

    public static Prop Radio => new("radio");

    public static Prop NestingDoll => new("nesting-dolls");

    /// <summary>
    /// Drawn from iron by Keys.Old instead of being looked up by name.
    /// </summary>
    public static Prop IronKey => new(Keys.Old(Material.Iron.Lit(0.3f)));

    public static Prop TinBox => new("toolbox") { Saturation = 0.1f };

    public static Prop Clamp => new("clamp");

    public static Prop Notebook => new("notebook-with-decorative-cover");

    public static Prop Gloves => new("gloves");

    public static Prop SteelRod => new("white-cane");

    public static Prop HandWheel => new("wheel");

    public static Prop Crank => new("wheel");

    public static Prop FoodTin => new("canned-food");

    public static Prop TinKnife => new("kitchen-knife");

    public static Prop BrassBox => new("control-knobs");

    public static Prop DogFood => new("cut-of-meat");

    public static Prop PadlockKey => new("key");

    public static Prop Bolt => new("nut-and-bolt");

    public static Prop Spanner => new("wrench");

    public static Prop Megaphone => new("loudspeaker");

    public static Prop Magnet => new("magnet");

    public static Prop SteelCase => new("briefcase") { Saturation = 0.1f };

    public static Prop Hacksaw => new("carpentry-saw");

    public static Prop CarKey => new("key");

    public static Prop Fuse => new("test-tube");

    /// <summary>
    /// HandWheel and Crank use this picture too; the red tint sets this one off.
    /// </summary>
    public static Prop ValveWheel => new("wheel") { Tint = new(220, 90, 80) };

    /// <summary>
    /// The four wires are one picture and differ by tint alone, so the tints must stay easy to tell
    /// apart.
    /// </summary>
    public static Prop RedWire => new("thread") { Tint = new(230, 90, 80) };

    public static Prop BlueWire => new("thread") { Tint = new(90, 130, 230) };

    public static Prop GreenWire => new("thread") { Tint = new(110, 190, 100) };

    public static Prop CyanWire => new("thread") { Tint = new(100, 210, 220) };

    /// <summary>
    /// These three go through Bolt, so a change there reaches them all.
    /// </summary>
    public static Prop SunBolt => Bolt;

    public static Prop MoonBolt => Bolt;

    public static Prop StarBolt => Bolt;
}
