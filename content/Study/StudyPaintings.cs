using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Study;

/// <summary>The pictures of the study.</summary>
public static class StudyPaintings
{
    private static readonly StudyRoom Room = new();

    /// <summary>The room with the cabinet shut and no key on the rug.</summary>
    public static Painting Background { get; } = Room.Background("study");

    /// <summary>The key as it lies on the rug, with its shadow.</summary>
    public static Painting KeyOnRug { get; } = Room.Part(StudyRoom.Key);

    /// <summary>The cabinet with its doors open, to be laid over the shut one.</summary>
    public static Painting OpenCabinet { get; } = Room.Part(StudyRoom.OpenCabinet);

    /// <summary>The key in the inventory bar.</summary>
    public static Painting KeyIcon { get; } = ItemIcon.Of("key", new Prop(Keys.Old(Material.Brass)) { Turn = -40, Relief = 0.3f });

    /// <summary>Where the cabinet is tapped and takes the key.</summary>
    public static SKRectI CabinetArea => Room.CabinetArea;
}
