using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A thirsty fern in a brass pot. Something lies on the moss, below its leaves.</summary>
internal sealed class FernView() : CloseUp(LibraryLight.ReadingRoom)
{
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
