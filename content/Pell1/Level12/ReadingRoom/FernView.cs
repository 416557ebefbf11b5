/*
 * Lets the player water the fern with the umbrella and find the key of the drawer beneath its
 * leaves. AtFern swaps the leaves in the close-up and the whole plant in the room, while FernView
 * paints the pot, both sets of leaves and the key as pictures that fit over each other. The key
 * taken here is the one that AtLostProperty waits for.
 */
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
        // The drooping leaves fade from 0.5 to 1.2 and the raised ones come from 0.7 to 1.5, so
        // the pot is not bare in between. Hides and Shows do the same for the plant in the room.
        water.Drop(Umbrella, SKRectI.Create(360, 380, 540, 300)).Says(Line(0)).Sounds(LibrarySounds.Pouring)
            .Plays(1.8f, clip => clip.Vanish(down, 0.5f, 1.2f).Appear(up, 0.7f, 1.5f).Show(key))
            .Hides(limp).Shows(upright);
    }
}

/// <summary>A thirsty fern in a brass pot. Something lies on the moss, below its leaves.</summary>
internal sealed class FernView() : SmallSet(LibraryLight.ReadingRoom, centimetre: 11.6f, above: 20, far: 150)
{
    private static readonly FernView View = new();
    public static Painting Ground { get; } = View.Background("fern");
    public static Painting FernLeavesUp { get; } = View.Part("fern-leaves-up");
    public static Painting KeyOnTheMoss { get; } = View.Part("key-on-the-moss");
    public static Painting FernLeavesDown { get; } = View.Part("fern-leaves-down");

    protected override void Behind(Painter p) => p.Blurred(ReadingRoom.Ground, -2400, -900, 2.4f);

    protected override void Build(Set set)
    {
        set.Put(ReadingFurniture.Pot, 0, 102, 0);
        set.Apart("fern-leaves-up", ReadingFurniture.LeavesUp, 0, 102, 0);
        // Y grows downwards, so with the pot's foot at 102 the key at 14.6 lies 87.4 above it.
        set.Apart("key-on-the-moss", LibraryFinds.DrawerKey, -5, 14.6f, 9, nod: -60, roll: 62);
        set.Apart("fern-leaves-down", ReadingFurniture.LeavesDown, 0, 102, 0);
    }
}
