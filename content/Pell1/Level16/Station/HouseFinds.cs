using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void HouseItems()
    {
        Item(FreeCard, HouseFinds.FreeCard);
        Item(Sock, HouseFinds.Sock);
        Item(Ribbon, HouseFinds.Ribbon);
        Item(Stamp, HouseFinds.Stamp);
        Item(Fish, HouseFinds.Fish);
        Item(Crank, HouseFinds.Crank);
        Item(Bolt, HouseFinds.Bolt);
        Item(Cocoa, HouseFinds.Cocoa);
        Item(Breakfast, HouseFinds.Breakfast);
    }
}

/// <summary>What is found in the corridor, the card room and the fish store.</summary>
internal static class HouseFinds
{
    public static Sculpture FreeCard => Finds.Tag;
    public static Sculpture Sock => Finds.Sock;
    public static Sculpture Ribbon => Finds.Thread;
    public static Sculpture Stamp => Finds.RubberStamp;
    public static Sculpture Fish => Finds.FishOnWheels;
    public static Sculpture Crank => Finds.WindingKey;
    public static Sculpture Bolt => Finds.NutAndBolt;
    public static Sculpture Cocoa => Finds.Tin;
    public static Sculpture Breakfast => Finds.Soup;
}
