using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

// The pictures of the cut-scenes. Each background has its layers below it, the farthest first.
public static partial class Level01Paintings
{
    private static readonly FrontDoor FrontDoorView = new();
    private static readonly StrongRoom StrongRoomView = new();
    private static readonly StrongRoomDoorway DoorwayView = new();
    private static readonly MorningRoad MorningRoadView = new();

    /// <summary>Cut-scene 1: the open front door of Harrow House, dark inside.</summary>
    public static Painting FrontDoor { get; } = FrontDoorView.Background("front-door");

    /// <summary>The same door, shut.</summary>
    public static Painting FrontDoorShut { get; } = FrontDoorView.Part("front-door-shut", SKRectI.Create(1055, 231, 274, 526));

    /// <summary>Velmira on the path, on the telephone.</summary>
    public static Painting VelmiraCalling { get; } = FrontDoorView.Part("velmira-calling", SKRectI.Create(910, 383, 214, 555));

    /// <summary>Velmira in the doorway, lighting her way with the telephone.</summary>
    public static Painting VelmiraEntering { get; } = FrontDoorView.Part("velmira-entering", SKRectI.Create(1031, 259, 334, 503));

    /// <summary>Cut-scene 2: Aldous in his chair, between his clocks.</summary>
    public static Painting StrongRoom { get; } = StrongRoomView.Background("strong-room");

    /// <summary>The dark in which he sits until the door opens.</summary>
    public static Painting StrongRoomDark { get; } = StrongRoomView.Dark("strong-room-dark", places: [Paths.Rect(1130, 420, 160, 200)], ways: []);

    /// <summary>The steel door, shut. It swings about its left edge.</summary>
    public static Painting StrongRoomDoor { get; } = DoorwayView.Part("strong-room-door", SKRectI.Create(426, 36, 1069, 1044));

    /// <summary>The wall of the workshop around the door, in front of everything.</summary>
    public static Painting StrongRoomFrame { get; } = DoorwayView.Part("strong-room-frame", SKRectI.Create(0, 0, 1920, 1080));

    /// <summary>Cut-scene 3: the road along the coast at sunrise.</summary>
    public static Painting MorningRoad { get; } = MorningRoadView.Background("morning-road");

    /// <summary>The light on the mountain. It blinks four times.</summary>
    public static Painting MountainLight { get; } = MorningRoadView.Part("mountain-light", SKRectI.Create(385, 195, 134, 134));

    /// <summary>The old car on its way to the right, Biscuit's head out of the window.</summary>
    public static Painting MorningCar { get; } = MorningRoadView.Part("morning-car", SKRectI.Create(575, 578, 1130, 252));

    /// <summary>The garage with its gate open; the car comes out from behind it.</summary>
    public static Painting MorningGarage { get; } = MorningRoadView.Part("morning-garage", SKRectI.Create(0, 87, 332, 733));
}
