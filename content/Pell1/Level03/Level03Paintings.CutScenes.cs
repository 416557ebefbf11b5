using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The pictures of the cut-scenes, and who moves in them.
public static partial class Level03Paintings
{
    private static readonly CutScenes.Injection InjectionView = new();
    private static readonly CutScenes.TeaRoom TeaRoomView = new();
    private static readonly CutScenes.QuayFromTheSea SeaView = new();

    /// <summary>The seized lock, very near.</summary>
    public static Painting Injection { get; } = InjectionView.Background("injection");

    /// <summary>Three drops.</summary>
    public static Painting InjectionDrops { get; } = InjectionView.Part("injection-drops", SKRectI.Create(921, 563, 86, 188));

    /// <summary>The syringe.</summary>
    public static Painting InjectionSyringe { get; } = InjectionView.Part("injection-syringe", SKRectI.Create(-4, 347, 1269, 737));

    /// <summary>Three people behind frosted glass.</summary>
    public static Painting TeaRoom { get; } = TeaRoomView.Background("tea-room");

    /// <summary>The quay at midnight.</summary>
    public static Painting QuayFromTheSea { get; } = SeaView.Background("quay-from-the-sea");

    public static Painting QuayLetterQ { get; } = SeaView.Part("quay-letter-Q", SKRectI.Create(826, 199, 208, 745));

    public static Painting QuayLetterU { get; } = SeaView.Part("quay-letter-U", SKRectI.Create(956, 199, 208, 745));

    public static Painting QuayLetterA { get; } = SeaView.Part("quay-letter-A", SKRectI.Create(1076, 199, 208, 745));

    public static Painting QuayLetterY { get; } = SeaView.Part("quay-letter-Y", SKRectI.Create(1192, 199, 208, 745));

    public static Painting QuayLetter9 { get; } = SeaView.Part("quay-letter-9", SKRectI.Create(1366, 199, 208, 745));

    /// <summary>The removal men look for a piano.</summary>
    public static Painting QuayMenSearching { get; } = SeaView.Part("quay-men-searching", SKRectI.Create(1072, 566, 549, 144));

    /// <summary>They have found it.</summary>
    public static Painting QuayMenLookingUp { get; } = SeaView.Part("quay-men-looking-up", SKRectI.Create(1089, 566, 178, 144));
}
