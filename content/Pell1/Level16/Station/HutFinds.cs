using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void HutItems()
    {
        Item(Battery, HutFinds.Battery);
        Item(LongJohns, HutFinds.LongJohns);
        Item(Magnet, HutFinds.Magnet);
        Item(Scraper, HutFinds.Scraper, turn: 20);
        Item(IcePick, HutFinds.IcePick, turn: 20);
        Item(Pedal, HutFinds.Pedal);
        Item(OvenGlove, HutFinds.OvenGlove);
        Item(Regulator, HutFinds.Regulator);
        Item(GuestCard, HutFinds.GuestCard);
        Item(Box, HutFinds.Box);
        Item(WetWood, HutFinds.WetWood);
    }
}

/// <summary>What is found on the ice and in the boiler hut, in clay: the same in its room, from near, and in the bar.</summary>
internal static class HutFinds
{
    public static Sculpture Battery => Finds.Battery;
    public static Sculpture LongJohns => Finds.Jeans;
    public static Sculpture Magnet => Finds.Magnet;
    public static Sculpture Scraper => Finds.Broom;
    public static Sculpture IcePick => Finds.Hammer;
    public static Sculpture Pedal => Finds.Skate;
    public static Sculpture OvenGlove => Finds.Glove;
    public static Sculpture Regulator => Finds.Timer;

    /// <summary>White, a soup plate on it. It stands upright, 8.6 wide and 5.4 high.</summary>
    public static Sculpture GuestCard => Finds.Tag;

    /// <summary>The fitter's box, 14 wide: dark, two green lamps, a small mouth. "Talks to doors."</summary>
    public static Sculpture Box => Finds.Radio;
    public static Sculpture WetWood => Finds.Firewood;
}
