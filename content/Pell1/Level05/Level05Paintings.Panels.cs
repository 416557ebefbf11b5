using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

// What the things of the bar show when they are looked at.
public static partial class Level05Paintings
{
    private static readonly ThingPanel VelvetView = new();

    /// <summary>Dark velvet: they lie on it.</summary>
    public static Painting Velvet { get; } = VelvetView.Background("velvet");

    public static Painting RelayPanelLid { get; } = VelvetView.Part("relay-panel-lid", SKRectI.Create(151, 79, 986, 746));

    public static Painting TinPanelOpen { get; } = VelvetView.Part("tin-panel-open", SKRectI.Create(246, 236, 768, 558));

    public static Painting TinPanelCrank { get; } = VelvetView.Part("tin-panel-crank", SKRectI.Create(434, 173, 409, 319));

    public static Painting TinPanelShut { get; } = VelvetView.Part("tin-panel-shut", SKRectI.Create(203, 196, 868, 614));

    public static Painting CordPanelCord { get; } = VelvetView.Part("cord-panel-cord", SKRectI.Create(381, 182, 498, 602));

    public static Painting PlatePanelPlate { get; } = VelvetView.Part("plate-panel-plate", SKRectI.Create(109, 218, 1074, 474));

    public static Painting LaptopPanelLaptop { get; } = VelvetView.Part("laptop-panel-laptop", SKRectI.Create(59, 47, 1153, 802));

    public static Painting LaptopPanelDrive { get; } = VelvetView.Part("laptop-panel-drive", SKRectI.Create(20, 680, 120, 76));

    public static Painting LaptopPanelAnswer { get; } = VelvetView.Part("laptop-panel-answer", SKRectI.Create(24, 676, 204, 90));

    public static Painting LaptopPanelScreen { get; } = VelvetView.Part("laptop-panel-screen", SKRectI.Create(256, 102, 748, 462));
}
