/*
 * Paints close-up parts for a bottle, a tiny key and a grease gun on a felt-covered table, before
 * a blurred view of the library. Build sets up one scene with all the states in it, and each
 * property asks the shared View for one of them by name. Those names must match the ones given to
 * Apart.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>Things from the bar on the captain's felt: a bottle, and a grease gun.</summary>
internal sealed class LibraryPanels() : SmallSet(ShipLight.Library, centimetre: 15, above: 46, far: 150)
{
    /// <summary>
    /// Height of the table, with y growing downwards: felt and stitches are reckoned from it, and
    /// the objects stand on it.
    /// </summary>
    private const float Table = 13;

    /// <summary>
    /// Must stay above the properties, because static initialisers run in order and each of them
    /// calls it.
    /// </summary>
    private static readonly LibraryPanels View = new();
    public static Painting Ground { get; } = View.Background("library-panels");
    public static Painting Bottle { get; } = View.Part("panel-corked-bottle");
    public static Painting OpenBottle { get; } = View.Part("panel-open-bottle");
    public static Painting TinyKey { get; } = View.Part("panel-tiny-key");
    public static Painting EmptyGun { get; } = View.Part("panel-empty-gun");
    public static Painting GunWithNozzle { get; } = View.Part("panel-gun-with-nozzle");
    public static Painting GreaseGun { get; } = View.Part("panel-grease-gun");

    /// <summary>
    /// The backdrop is taken from the painting of the room, so changes to that show up here too.
    /// </summary>
    protected override void Behind(Painter p) => p.BlurredAround(LibraryRoom.Ground, 1360, 480);

    protected override void Build(Set set)
    {
        set.Boards(LibraryFurniture.Wood, 0, Table + 1, -40, 260, 190, 4, 10);
        set.Shape(c =>
        {
            c.Block(LibraryThings.Felt.Lit(-0.1f), new(0, Table + 0.4f, 2), new(76, 1.2f, 50), 0.6f);
            // Stitches along both long edges, 2 cm inside the felt: each is 1.8 long in a step of
            // 3.2, which leaves gaps of 1.4.
            for (var i = 0; i < 22; i++)
                foreach (var side in new[] { -1, 1 })
                    c.Rod(Makings.Cloth(new(196, 60, 52)), 0.3f, 0.3f, 0, new(i * 3.2f - 34.4f, Table - 0.3f, 2 + side * 23), new(i * 3.2f - 32.6f, Table - 0.3f, 2 + side * 23));
        });
        // Both bottles have the same place, turn and scale, so one can replace the other without a
        // jump. The three guns do likewise.
        set.Apart("panel-corked-bottle", LibraryThings.ShipInABottle, -2, Table, 0, turn: 8, scale: 1.2f);
        set.Apart("panel-open-bottle", LibraryThings.OpenBottle, -2, Table, 0, turn: 8, scale: 1.2f);
        set.Apart("panel-tiny-key", Set.Lying(LibraryThings.TinyKey, 70), 25, Table, 15, scale: 1.3f);
        set.Apart("panel-empty-gun", LibraryThings.EmptyGun, 2, Table, 0, turn: -8, scale: 1.5f);
        set.Apart("panel-gun-with-nozzle", LibraryThings.GunWithNozzle, 2, Table, 0, turn: -8, scale: 1.5f);
        set.Apart("panel-grease-gun", LibraryThings.GreaseGun, 2, Table, 0, turn: -8, scale: 1.5f);
    }
}
