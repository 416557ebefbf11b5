using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtFern()
    {
        var (limp, upright) = (readingRoom.Part(ReadingRoom.FernLimp), readingRoom.Part(ReadingRoom.FernUpright).Hidden());
        var fern = ZoomShot(3, readingRoom.Area("fern", 1176, 420, 196, 366), FernView.Ground);
        var water = StepsIn(1, fern);
        var up = fern.Part(FernView.FernLeavesUp).Hidden();
        var key = fern.Collectable(DrawerKey, FernView.KeyOnTheMoss).Hidden();
        var down = fern.Part(FernView.FernLeavesDown);
        water.Drop(Umbrella, SKRectI.Create(360, 380, 540, 300)).Says(Line(0)).Sounds(LibrarySounds.Pouring)
            .Plays(1.8f, clip => clip.Vanish(down, 0.5f, 1.2f).Appear(up, 0.7f, 1.5f).Show(key))
            .Hides(limp).Shows(upright);
    }
}

/// <summary>A thirsty fern in a brass pot. Something lies on the moss, below its leaves.</summary>
internal sealed class FernView() : CloseUp(LibraryLight.ReadingRoom)
{
    private static readonly FernView View = new();
    public static Painting Ground { get; } = View.Background("fern");
    public static Painting FernLeavesUp { get; } = View.Part("fern-leaves-up");
    public static Painting KeyOnTheMoss { get; } = View.Part("key-on-the-moss");
    public static Painting FernLeavesDown { get; } = View.Part("fern-leaves-down");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(LibraryGrounds.ReadingRoom);
        s.ApartBehind("fern-leaves-up", () => Large(s, p => ReadingRoomThings.Leaves(p, isUpright: true)));
        Large(s, p =>
        {
            ReadingRoomThings.Pot(p);
            using var moss = Paths.Oval(new SKRect(104, 216, 236, 246));
            p.Foliage(moss, new(92, 132, 62), 6);
        });
        s.Apart("key-on-the-moss", p => p.Put(LibraryThings.DrawerKey with { Turn = -6 }, 640, 492, 74, Footing.Lying));
        s.Apart("fern-leaves-down", () => Large(s, p => ReadingRoomThings.Leaves(p, isUpright: false)));
    }

    private static void Large(Scenery s, Action<Painter> draw) => s.OnBack(p =>
    {
        using (p.At(307, 20, 0, 1.9f))
            draw(p);
    });
}
