/*
 * Shows the shelf of cups from near, where the small one can be taken. AtSilverCups sets up the
 * shot and links the cup to its picture in the room, and SilverCups models the shelf.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtSilverCups()
    {
        var small = mixing.Part(MixingRoom.SmallCup);
        var shelf = ZoomShot(16, mixing.Area("silver cups", 1234, 322, 168, 92), SilverCups.Ground);
        shelf.Rest("trophies").Says("Pell_L13_Trophies");
        // Taking the cup here also hides the one in the room, or it would still stand there.
        shelf.Collectable(Cup, SilverCups.Small).Hides(small);
    }
}

/// <summary>One for every day, and one for Sundays. It is a very small shelf.</summary>
internal sealed class SilverCups() : SmallSet(LabLight.MixingRoom, centimetre: 17, above: 9, far: 130)
{
    private static readonly SilverCups View = new();
    public static Painting Ground { get; } = View.Background("silver-cups");
    public static Painting Small { get; } = View.Part("small-silver-cup");

    /// <summary>
    /// Certificate is declared last and static members are filled from top to bottom, so this must
    /// not run before it has its value.
    /// </summary>
    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(MixingFurniture.WallPaint, new(0, 0, -11), new(160, 120, 4), 0.2f));
        set.Put(MixingFurniture.CupShelf, 0, 13, 0, scale: 1.1f);
        set.Put(LabThings.Cup, -16, 13, 0, turn: 10, scale: 1.5f);
        set.Put(Certificate, 20, -2, -8);
        set.Put(Finds.Cheese, 24, 13, 3, turn: -20, scale: 0.6f);
        set.Apart("small-silver-cup", LabThings.Cup, 8, 13, 3, turn: -10);
    }

    /// <summary>Passed. By whom, one can see.</summary>
    private static Sculpture Certificate { get; } = new(c =>
    {
        c.Block(Material.Brass, default, new(17, 14, 1.4f), 0.5f);
        // Set forward by 0.6 so that it stands out of the brass, with the paw and lines at 1.2
        // before it.
        c.Block(Makings.Paper.Lit(0.1f), new(0, 0, 0.6f), new(14.6f, 11.6f, 1), 0.2f);
        c.Paw(Makings.Glaze(LabThings.Raspberry), new(0, -0.4f, 1.2f), 3.4f);
        // Two lines of writing, the second shorter by one at each end.
        for (var i = 0; i < 2; i++)
            c.Rod(Makings.Dark, 0.2f, 0.2f, 0, new(-5 + i, 3.6f + i, 1.2f), new(5 - i, 3.6f + i, 1.2f));
    });
}
