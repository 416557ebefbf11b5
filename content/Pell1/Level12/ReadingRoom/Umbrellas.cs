using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Three shut umbrellas, and an open one that has caught the morning.</summary>
internal sealed class Umbrellas() : CloseUp(LibraryLight.ReadingRoom)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(LibraryGrounds.ReadingRoom);
        Large(s, ReadingRoomThings.ShutUmbrellas);
        s.ApartBehind("umbrella-full", () => Large(s, p => p.Put(LibraryThings.Umbrella, 160, 336, 236, Footing.Free)));
        Large(s, ReadingRoomThings.Stand);
    }

    private static void Large(Scenery s, Action<Painter> draw) => s.OnBack(p =>
    {
        using (p.At(326, 24, 0, 1.9f))
            draw(p);
    });
}
