using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The pictures of the keeper's hut.</summary>
public static class HutPaintings
{
    private static readonly HutRoom HutRoom = new();
    private static readonly LampRoom Top = new();

    public static Painting Hut { get; } = HutRoom.Background("hut");

    public static Painting OpenDoor { get; } = HutRoom.Part(HutRoom.OpenDoor, SKRectI.Create(1380, 270, 290, 560));

    public static Painting Bolt { get; } = HutRoom.Part(HutRoom.Bolt, SKRectI.Create(1480, 494, 129, 64));

    public static Painting LampRoom { get; } = Top.Background("lamp-room");

    public static Painting Light { get; } = Top.Part(KeepersHut.LampRoom.Light, SKRectI.Create(584, 19, 752, 752));
}
