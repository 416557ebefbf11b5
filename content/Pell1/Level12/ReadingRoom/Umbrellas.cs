using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtUmbrellaStand()
    {
        readingRoom.Part(ReadingRoom.Umbrellas);
        var full = readingRoom.Part(ReadingRoom.UmbrellasWithTheFullOne);
        var stand = ZoomShot(0, readingRoom.Area("umbrella stand", 232, 652, 172, 290), Umbrellas.Ground);
        stand.Area("shut umbrellas", 400, 50, 480, 520).Says("Pell_L12_Umbrellas");
        stand.Area("owl on the stand", 410, 570, 440, 290).Says("Pell_L12_StandOwl");
        stand.Collectable(Umbrella, Umbrellas.UmbrellaFull).Hides(full).Taken.Says(Line(43));
    }
}

/// <summary>Three shut umbrellas, and an open one that has caught the morning.</summary>
internal sealed class Umbrellas() : CloseUp(LibraryLight.ReadingRoom)
{
    private static readonly Umbrellas View = new();
    public static Painting Ground { get; } = View.Background("umbrella-stand");
    public static Painting UmbrellaFull { get; } = View.Part("umbrella-full");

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
