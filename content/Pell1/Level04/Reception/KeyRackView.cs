/*
 * Sets up the key rack behind the counter and models the cupboard that it hides. AtKeyRack gives
 * the close-up its parts, puts the key puzzle on the closed rack and hands puzzle area and limits
 * to the script. When the swing step runs, the closed rack vanishes, the duster shows, and the
 * open rack appears in the room too. KeyRackView keeps duster and closed rack out of the
 * background so that each can come and go.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtKeyRack(Place counter)
    {
        var rack = ZoomShot(5, counter.Area("key rack", 776, 236, 200, 200), KeyRackView.Ground);
        var swings = StepsIn(2, rack);
        var openInRoom = counter.Part(ReceptionRoom.RackOpen).Hidden();
        var duster = rack.Collectable(Duster, KeyRackView.Duster).Hidden();
        var shut = rack.Part(KeyRackView.Rack);
        swings.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Show(duster).Vanish(shut, 0.2f)).Shows(openInRoom);
        counter.FromAfar(729, 233, width: 294, duster);
        // These are the bounds at which Air paints the closed rack, (232, 30) to (1028, 826). Move
        // one and the other must follow.
        var mixed = rack.Area("mixed keys", 232, 30, 796, 796);
        script.puzzleTriggerBtn = mixed;
        keys = Puzzle(1, mixed, AnglersLock.Ground, new KeyRackBoard())
            .Tips("Pell_L4_Hint_Keys", "Pell_L4_Hint_Keys_2", TipPages.Keys, TipPages.KeysMore)
            .AgainstTheClock(150, script.AskedAboutKeys);
        keys.Solved.Calls(script.BG1_PuzzleCompleted);
        script.challenge = keys.Limits;
    }
}

/// <summary>The key rack. It swings open like a door, and behind it are the brooms.</summary>
internal sealed class KeyRackView() : SmallSet(HotelLight.Reception, centimetre: 11, above: 8, far: 150)
{
    /// <summary>
    /// Heights count downwards from the middle, so 33 is near the bottom of a case that reaches
    /// from -38 to 38.
    /// </summary>
    private const float Floor = 33;

    private static readonly KeyRackView View = new();
    public static Painting Ground { get; } = View.Background("key-rack");
    public static Painting Duster { get; } = View.Part("key-rack-duster");
    public static Painting Rack { get; } = View.Part("key-rack-shut");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Two planks on each side: centres at 45.5 and 58.5 with a width of 12.8 leave a joint
            // of 0.2.
            foreach (var side in new[] { -1, 1 })
                for (var i = 0; i < 2; i++)
                    c.Block(HotelMaterials.Mahogany.Lit(i * 0.06f), new(side * (45.5f + i * 13), 0, -6), new(12.8f, 84, 5), 0.6f);
            c.Case(Material.Oak.Lit(-0.1f), new(0, 0, -18), new(78, 76, 36), wall: 3);
            // The first corner comes again at the end, which closes the gold frame.
            c.Rod(HotelMaterials.Gold, 1.3f, 1.3f, 0, new(-38, -37, 1), new(38, -37, 1), new(38, 37, 1), new(-38, 37, 1), new(-38, -37, 1));
            c.Rod(Material.Oak.Lit(0.1f), 1.2f, 1.2f, 0, new(-34, -26, -30), new(34, -26, -30));
            foreach (var x in new[] { -20f, -2, 17 })
                c.Bend(Material.Brass, 0.6f, 0.6f, 0, new(x, -26, -29), new(x, -23, -27), new(x, -25, -25));
        });
        set.Put(Finds.Broom, -20, Floor, -22, turn: -12, roll: -5, scale: 1.5f);
        set.Put(Finds.Bucket, 20, Floor, -14, turn: 24);
        set.Put(Finds.Sponge, 2, Floor, -7, turn: -20, scale: 0.7f);
        set.Put(Finds.WasteBasket, 25, Floor, -28, scale: 0.9f);
        set.Put(Finds.Glove, 17, -5, -25, roll: 6, scale: 0.9f);
        set.Put(Finds.Soap, -4, Floor, -17, turn: 30, scale: 0.6f);
        set.Apart("key-rack-duster", HotelItems.Duster.Sculpture!, -1, 6, -22, roll: 4, scale: 1.3f);
    }

    protected override void Air(Scenery s) =>
        s.Apart("key-rack-shut", p => DeskThings.KeyRack(p, new SKRect(232, 30, 1028, 826), hasKeys: true));
}
