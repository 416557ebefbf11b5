using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Midnight, and it is always the same low sun: it comes into each room by another way. Outside all is white, blue and one line of gold.</summary>
internal static class StationLight
{
    public static readonly Material
        Snow = new(new(214, 224, 232), Grain.Plaster, 0.7f, 0.2f), Ice = new(new(150, 200, 222), Grain.None, 1, 0, 0.6f), Red = Material.Painted.Of(new(196, 48, 42)),
        Cocoa = new(new(112, 68, 46), Grain.Wood, 1, 0.5f, 0.2f), Linoleum = new(new(136, 88, 60), Grain.None, 1, 0, 0.3f), Copper = new(new(206, 116, 68), Grain.None, 1, 0, 0.7f),
        Oilskin = new(new(232, 178, 48), Grain.Leather, 1, 0.2f, 0.3f), Honey = new(new(206, 146, 82), Grain.Wood, 1, 0.6f, 0.2f);

    /// <summary>Gold from the horizon, and blue wherever it doesn't come.</summary>
    public static readonly Mood IceFront = new(new(182, 200, 226), new(160, 178, 208), new(255, 216, 150), new(44, 60, 118), 0.7f);

    /// <summary>The boiler's mouth, and a frosted window.</summary>
    public static readonly Mood BoilerHut = new(new(190, 166, 160), new(164, 140, 142), new(255, 178, 104), new(44, 30, 62), 0.8f);

    /// <summary>Five gold coins on a mint wall.</summary>
    public static readonly Mood Corridor = new(new(206, 206, 192), new(172, 178, 170), new(255, 220, 150), new(44, 52, 76), 0.7f);

    /// <summary>A green shade, low over a round table.</summary>
    public static readonly Mood CardRoom = new(new(176, 180, 156), new(146, 150, 136), new(255, 216, 146), new(22, 44, 44), 0.8f);

    /// <summary>Through a wall of ice, blue and slow.</summary>
    public static readonly Mood FishStore = new(new(164, 190, 220), new(138, 160, 196), new(206, 232, 255), new(20, 36, 84), 0.8f);

    /// <summary>A skylight, and a shelf of flasks that makes a rainbow of it.</summary>
    public static readonly Mood Laboratory = new(new(216, 196, 172), new(184, 164, 156), new(255, 224, 160), new(66, 44, 84), 0.7f);
}
