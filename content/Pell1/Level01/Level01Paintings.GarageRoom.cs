using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

// The garage and what changes in it, the farthest first.
public static partial class Level01Paintings
{
    private static readonly GarageRoom GarageView = new();

    /// <summary>The garage in moonlight, the car without its cloth.</summary>
    public static Painting Garage { get; } = GarageView.Background("garage");

    /// <summary>The first light behind the panes of the gate.</summary>
    public static Painting GarageDawn { get; } = GarageView.Part("garage-dawn", SKRectI.Create(712, 105, 768, 455));

    /// <summary>The ladder on the wall. It swings about the middle of its upper edge.</summary>
    public static Painting GarageLadder { get; } = GarageView.Part("garage-ladder", SKRectI.Create(1520, 205, 94, 398));

    /// <summary>The bell by the door. It can be struck.</summary>
    public static Painting GarageBell { get; } = GarageView.Part("garage-bell", SKRectI.Create(637, 233, 73, 99));

    /// <summary>The bicycle before the tyres. Its bell rings.</summary>
    public static Painting GarageBicycle { get; } = GarageView.Part("garage-bicycle", SKRectI.Create(1513, 644, 315, 228));

    /// <summary>Grandfather, who waits until they can leave.</summary>
    public static Painting GarageGrandfather { get; } = GarageView.Part("garage-grandfather", SKRectI.Create(318, 448, 186, 423));

    /// <summary>The dust sheet over the car.</summary>
    public static Painting CarCloth { get; } = GarageView.Part("car-cloth", SKRectI.Create(559, 521, 964, 340));
}
