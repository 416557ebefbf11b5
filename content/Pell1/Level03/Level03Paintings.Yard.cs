using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The close-ups of the yard. Each background has its parts below it, the farthest first.
public static partial class Level03Paintings
{
    private static readonly CloseUps.FirstAid FirstAidView = new();
    private static readonly CloseUps.PianoLegs PianoLegsView = new();
    private static readonly CloseUps.OilDrum OilDrumView = new();
    private static readonly CloseUps.SeizedLock SeizedLockView = new();

    /// <summary>The white tin cupboard, open.</summary>
    public static Painting FirstAid { get; } = FirstAidView.Background("first-aid");

    /// <summary>The syringe.</summary>
    public static Painting FirstAidSyringe { get; } = FirstAidView.Part("first-aid-syringe", SKRectI.Create(225, 570, 510, 169));

    /// <summary>The brown bottle.</summary>
    public static Painting FirstAidSpirit { get; } = FirstAidView.Part("first-aid-spirit", SKRectI.Create(731, 453, 267, 394));

    /// <summary>Its door, shut.</summary>
    public static Painting FirstAidDoor { get; } = FirstAidView.Part("first-aid-door", SKRectI.Create(217, 41, 857, 803));

    /// <summary>The piano from near, with an empty hook above it.</summary>
    public static Painting PianoLegs { get; } = PianoLegsView.Background("piano-legs");

    /// <summary>The strap round the piano, on the hook.</summary>
    public static Painting PianoLegsStrap { get; } = PianoLegsView.Part("piano-legs-strap", SKRectI.Create(384, 133, 509, 387));

    /// <summary>Oil as thick as honey.</summary>
    public static Painting OilDrum { get; } = OilDrumView.Background("oil-drum");

    /// <summary>The same, thinned with spirit.</summary>
    public static Painting OilDrumThin { get; } = OilDrumView.Part("oil-drum-thin", SKRectI.Create(310, 120, 640, 640));

    /// <summary>The salty lock of the side door.</summary>
    public static Painting SeizedLock { get; } = SeizedLockView.Background("seized-lock");
}
