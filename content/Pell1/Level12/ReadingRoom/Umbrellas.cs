/*
 * Lets the player look closely at the umbrella stand and take the full umbrella. The room shows
 * two parts here, the plain stand and the one with the full umbrella, and taking the umbrella
 * hides the second so that the plain one remains. The set builds the close-up from the same
 * sculptures as the room.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtUmbrellaStand()
    {
        readingRoom.Part(ReadingRoom.Umbrellas);
        var full = readingRoom.Part(ReadingRoom.UmbrellasWithTheFullOne);
        var stand = ZoomShot(0, readingRoom.Area("umbrella stand", 232, 652, 172, 290), Umbrellas.Ground).Stays();
        // The full umbrella rises above the clickable area, so a click on its picture is passed on
        // to the area's button.
        full.Clicked.Calls(stand.Trigger.Button!.Press);
        stand.Area("shut umbrellas", 400, 50, 480, 520).Says("Pell_L12_Umbrellas", "Pell_L12_HookedHandles");
        stand.Area("owl on the stand", 410, 570, 440, 290).Says("Pell_L12_StandOwl");
        stand.Collectable(Umbrella, Umbrellas.UmbrellaFull).Hides(full).Taken.Says(Line(43));
    }
}

/// <summary>Three shut umbrellas, and an open one that has caught the morning.</summary>
internal sealed class Umbrellas() : SmallSet(LibraryLight.ReadingRoom, centimetre: 10.6f, above: 31, far: 150)
{
    private static readonly Umbrellas View = new();
    public static Painting Ground { get; } = View.Background("umbrella-stand");
    public static Painting UmbrellaFull { get; } = View.Part("umbrella-full");

    protected override void Behind(Painter p) => p.Blurred(ReadingRoom.Ground, -130, -1500, 2.4f);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // The added 20 keeps the remainder from going negative when i is. Odd rows shift by
            // 23, half a board. Centred at 43.5 and 3 thick, the boards have their top at 42,
            // where stand and umbrellas are put.
            for (var row = 0; row < 11; row++)
                for (var i = -2; i <= 2; i++)
                    c.NearBlock(Material.Oak.Lit((row * 5 + i * 3 + 20) % 6 * 0.04f - 0.16f), new(i * 46 + row % 2 * 23, 43.5f, -50 + row * 11), new(45.6f, 3, 10.7f), 0.5f);
        });
        set.Put(ReadingFurniture.ShutUmbrellas, 0, 42, 0);
        set.Put(ReadingFurniture.Stand, 0, 42, 0);
        set.Apart("umbrella-full", ReadingFurniture.FullUmbrella, 0, 42, 0);
    }
}
