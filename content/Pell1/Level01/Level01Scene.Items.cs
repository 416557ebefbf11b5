/*
 * Gives the carried items and the things in the bag their icons, then hands the bag to the level's
 * script. The constants are the numbers by which the other methods name an item, for instance in
 * Collectable, Drop and Container. Items goes through one table for Item and one for BagThing, and
 * links the bag last, which must exist by then together with its manager.
 */
namespace BrindleCove.Content.Pell1.Level01;

// What can be carried. Saves, scripts and hints know things by their numbers.
public sealed partial class Level01Scene
{
    /// <summary>
    /// A number stands for a kind and not for one object: the bolts from tub, barrel and basket are
    /// all Bolt, 23. There are gaps at 30 to 34 and at 36, so don't use the numbers as positions in
    /// a dense list.
    /// </summary>
    private const int
        Mask = 0, DeadLantern = 1, Screwdriver = 2, OilCan = 3, Battery = 4, Lamp = 5, Recipe = 6, Hawthorn = 7, Radio = 8, NestingDoll = 9,
        IronKey = 10, TinBox = 11, Clamp = 12, Notebook = 13, Gloves = 14, SteelRod = 15, HandWheel = 16, Crank = 17, FoodTin = 18, TinKnife = 19,
        BrassBox = 20, DogFood = 21, PadlockKey = 22, Bolt = 23, Spanner = 24, Megaphone = 25, Magnet = 26, SteelCase = 27, Hacksaw = 28, CarKey = 29,
        Fuse = 35, ValveWheel = 37, RedWire = 38, BlueWire = 39, GreenWire = 40, CyanWire = 41;

    /// <summary>Things in the bag: what the junk cupboard holds, apart from the valve wheel and the spyglass.</summary>
    private const int Glue = 0, String = 1, Paste = 2, Tag = 3, Clay = 4, Tape = 5;

    private void Items()
    {
        foreach (var (id, icon) in new[]
        {
            (Mask, Level01Paintings.MaskIcon), (DeadLantern, Level01Paintings.DeadLanternIcon), (Screwdriver, Level01Paintings.ScrewdriverIcon),
            (OilCan, Level01Paintings.OilCanIcon), (Battery, Level01Paintings.BatteryIcon), (Lamp, Level01Paintings.LampIcon),
            (Recipe, Level01Paintings.RecipeIcon), (Hawthorn, Level01Paintings.HawthornIcon), (Radio, Level01Paintings.RadioIcon),
            (NestingDoll, Level01Paintings.NestingDollIcon), (IronKey, Level01Paintings.IronKeyIcon), (TinBox, Level01Paintings.TinBoxIcon),
            (Clamp, Level01Paintings.ClampIcon), (Notebook, Level01Paintings.NotebookIcon), (Gloves, Level01Paintings.GlovesIcon),
            (SteelRod, Level01Paintings.SteelRodIcon), (HandWheel, Level01Paintings.HandWheelIcon), (Crank, Level01Paintings.CrankIcon),
            (FoodTin, Level01Paintings.FoodTinIcon), (TinKnife, Level01Paintings.TinKnifeIcon), (BrassBox, Level01Paintings.BrassBoxIcon),
            (DogFood, Level01Paintings.DogFoodIcon), (PadlockKey, Level01Paintings.PadlockKeyIcon), (Bolt, Level01Paintings.BoltIcon),
            (Spanner, Level01Paintings.SpannerIcon), (Megaphone, Level01Paintings.MegaphoneIcon), (Magnet, Level01Paintings.MagnetIcon),
            (SteelCase, Level01Paintings.SteelCaseIcon), (Hacksaw, Level01Paintings.HacksawIcon), (CarKey, Level01Paintings.CarKeyIcon),
            (Fuse, Level01Paintings.FuseIcon), (ValveWheel, Level01Paintings.ValveWheelIcon), (RedWire, Level01Paintings.RedWireIcon),
            (BlueWire, Level01Paintings.BlueWireIcon), (GreenWire, Level01Paintings.GreenWireIcon), (CyanWire, Level01Paintings.CyanWireIcon),
        })
            Item(id, icon);

        // These count apart from the items: Glue is 0 just as Mask is, so they go to BagThing and
        // not to Item. The number ends the name, which makes Glue Pell_L1_Bag_0 and Tape
        // Pell_L1_Bag_5. String is the constant 1 here, not the system's type.
        foreach (var (thing, icon) in new[]
        {
            (Glue, Level01Paintings.GlueIcon), (String, Level01Paintings.StringIcon), (Paste, Level01Paintings.PasteIcon),
            (Tag, Level01Paintings.TagIcon), (Clay, Level01Paintings.ClayIcon), (Tape, Level01Paintings.TapeIcon),
        })
            BagThing($"Pell_L1_Bag_{thing}", icon);
        script.ManagerHiden = script.BashidenMangaerAll = Bag;
        script.BagManager = Bag.HiddenObjectBagManager!;
        // The button starts hidden and is put on the list of what HiddenGameCompleted shows, so it
        // isn't there to be pressed before that.
        script.BagManager.OpenCloseBagButton!.Object.Hide();
        script.HiddenGameCompleted.objectsToShow.Add(script.BagManager.OpenCloseBagButton.Object);
    }
}
