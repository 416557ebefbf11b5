using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>Light and stuff of the airship: copper, canvas, and a sun that is about to rise.</summary>
internal static class ShipLight
{
    public static readonly Material Copper = Material.Copper.Of(new(190, 104, 66)),
        Canvas = Material.Linen.Of(new(196, 164, 126)), Petrol = Material.Painted.Of(new(48, 92, 104)),
        NearPetrol = Petrol with { Carved = 1 };

    /// <summary>A low peach sun, and petrol-blue shadows.</summary>
    public static readonly Mood EngineRoom = new(new(150, 158, 172), new(130, 138, 154), new(255, 190, 138), new(16, 48, 74));

    /// <summary>Rose-coloured cloud through slanted panes.</summary>
    public static readonly Mood Cabin = new(new(186, 164, 186), new(162, 142, 172), new(255, 196, 176), new(66, 36, 96));

    /// <summary>White-gold and open blue.</summary>
    public static readonly Mood Cockpit = new(new(190, 196, 214), new(164, 172, 196), new(255, 232, 184), new(26, 50, 104));
}
