using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

// The pictures of the cut-scenes. Each background has its layers below it, the farthest first.
public static partial class Level01Paintings
{
    private static readonly CutScenes.FrontDoor FrontDoorView = new();
    private static readonly CutScenes.StrongRoom StrongRoomView = new();
    private static readonly CutScenes.MorningRoad MorningRoadView = new();

    /// <summary>Cut-scene 1: the open front door of Harrow House, dark inside.</summary>
    public static Painting FrontDoor { get; } = FrontDoorView.Background("front-door");

    /// <summary>The same door, shut.</summary>
    public static Painting FrontDoorShut { get; } = FrontDoorView.Part("front-door-shut", SKRectI.Create(1029, 303, 293, 593));

    /// <summary>Velmira on the path, on the telephone.</summary>
    public static Painting VelmiraCalling { get; } = FrontDoorView.Part("velmira-calling", SKRectI.Create(667, 470, 109, 420));

    /// <summary>Velmira in the doorway, lighting her way with the telephone.</summary>
    public static Painting VelmiraEntering { get; } = FrontDoorView.Part("velmira-entering", SKRectI.Create(1112, 478, 102, 394));

    /// <summary>A sheet of rain, to be moved over the picture. Its edges fit together, so two of them fall without end.</summary>
    public static Painting Rain { get; } = CutScenes.Rainfall.Sheet("rain");

    /// <summary>Cut-scene 2: Aldous in his chair, between his clocks.</summary>
    public static Painting StrongRoom { get; } = StrongRoomView.Background("strong-room");

    /// <summary>The light that falls on him when the door opens.</summary>
    public static Painting StrongRoomLight { get; } = StrongRoomView.Part("strong-room-light", SKRectI.Create(300, 100, 800, 800));

    /// <summary>The steel door before all this. It swings about its left edge.</summary>
    public static Painting StrongRoomDoor { get; } = StrongRoomView.Part("strong-room-door", SKRectI.Create(415, 0, 1100, 1016));

    /// <summary>Cut-scene 3: the road along the coast at sunrise.</summary>
    public static Painting MorningRoad { get; } = MorningRoadView.Background("morning-road");

    /// <summary>The light on the mountain. It blinks four times.</summary>
    public static Painting MountainLight { get; } = MorningRoadView.Part("mountain-light", SKRectI.Create(364, 194, 112, 112));

    /// <summary>The old car on its way to the right, Biscuit's head out of the window.</summary>
    public static Painting MorningCar { get; } = MorningRoadView.Part("morning-car", SKRectI.Create(504, 641, 811, 292));

    /// <summary>The garage with its gate open; the car comes out from behind it.</summary>
    public static Painting MorningGarage { get; } = MorningRoadView.Part("morning-garage", SKRectI.Create(0, 296, 504, 588));
}
