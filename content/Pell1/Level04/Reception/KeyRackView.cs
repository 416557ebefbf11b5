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
        var duster = rack.Collectable(Duster, KeyRackView.Duster).Hidden();
        var shut = rack.Part(KeyRackView.Rack);
        swings.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Show(duster).Vanish(shut, 0.2f));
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
internal sealed class KeyRackView() : CloseUp(HotelLight.Reception)
{
    private static readonly KeyRackView View = new();
    public static Painting Ground { get; } = View.Background("key-rack");
    public static Painting Duster { get; } = View.Part("key-rack-duster");
    public static Painting Rack { get; } = View.Part("key-rack-shut");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HotelMaterials.Mahogany, 230, upright: true, length: 3000);
            var hole = new SKRect(236, 34, 1024, 826);
            p.Form(hole.Shrink(-24), HotelMaterials.Gold, 12);
            p.Planks(hole, Material.Oak.Lit(-0.42f), 130, upright: true);
            p.Hollow(hole, 90);
            p.Form(new SKRect(hole.Left, 740, hole.Right, hole.Bottom), Material.Oak.Lit(-0.25f), 3);
            p.Put(Finds.Broom, 450, 780, 430);
            p.Put(Finds.Bucket, 850, 800, 250);
            p.Put(new Prop(Finds.Sponge) { Turn = 6 }, 700, 796, 84);
        });
        s.Apart("key-rack-duster", p => p.Put(HotelItems.Duster with { Turn = 8 }, 610, 640, 540, Footing.Hanging));
        s.Apart("key-rack-shut", p => DeskThings.KeyRack(p, new SKRect(232, 30, 1028, 826), hasKeys: true));
    }
}
