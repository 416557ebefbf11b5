/*
 * Covers the torch from the watchman's hook to the moment it shines. AtWatchmansHook lets the
 * empty torch be taken in the close-up that the class WatchmansHook paints. TorchOnTheTable then
 * opens that torch in a picture of its own, painted by TorchTable, where bulb and battery are
 * dropped in and the finished torch is taken out. Both classes build their layers under the names
 * that their paintings ask for.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    private void AtWatchmansHook()
    {
        // The torch is painted twice, in the room and in the close-up, so taking the near one has
        // to hide this one as well.
        var afar = store.Part(StoreRoom.Torch);
        Words(ZoomShot(21, store.Area("watchman's hook", StoreRoom.HookAt), WatchmansHook.Ground), ("NightLog", 965, 150, 250, 290), ("ThirdSandwich", 800, 715, 180, 140)).Collectable(EmptyTorch, WatchmansHook.Torch).Hides(afar);
    }

    /// <summary>On the table it wants a bulb and a battery, in any order.</summary>
    private void TorchOnTheTable()
    {
        var table = Container(4, EmptyTorch, TorchTable.Ground);
        var mend = StepsIn(15, table);
        // The bulb and the battery already lie in their places, unseen; each drop only shows its
        // own layer.
        var (bulb, battery) = (table.Part(TorchTable.BulbIn).Hidden(), table.Part(TorchTable.BatteryIn).Hidden());
        var bulbIn = mend.Drop(Bulb, TorchTable.BulbIn).Says(Line(7)).Sounds(InterfaceSounds.SmallClick).Shows(bulb);
        var batteryIn = mend.Drop(Battery, TorchTable.BatteryIn).Says(Line(8)).Sounds(InterfaceSounds.SmallClick).Shows(battery);
        // Once needs both drops, so whichever comes second brings the shining torch. The lamp's
        // sound belongs to the taking, not to the last drop.
        Empties(EmptyTorch, Once(table, bulbIn, batteryIn).Collectable(Torch, TorchTable.Lit)).Taken.Calls(Sound(HouseSounds.LampOn).Play);
    }
}

/// <summary>When he doesn't watch, his coat does it for him.</summary>
internal sealed class WatchmansHook() : StoreView(1190, 560, centimetre: 10.4f, above: 4, far: 240)
{
    private static readonly WatchmansHook View = new();
    public static Painting Ground { get; } = View.Background("watchmans-hook-near");
    public static Painting Torch { get; } = View.Part("torch-without-a-bulb");

    protected override void Build(Set set)
    {
        set.Wall(StoreClay.Bottle with { Grain = Grain.Wood }, 0, 60, -14, 130, 120, 9);
        set.Put(StoreClay.WatchmansHook, -7, -29, -8, scale: 1.24f);
        set.Shape(c =>
        {
            using (c.At(45, -13, -11, roll: 4))       // his rounds
            {
                c.Block(StoreClay.Sheet, default, new(22, 28, 0.8f), 0.4f);
                // Index pairs each text with its number. The lines are 4.6 apart, from -7.6 to
                // 10.8, and the sheet ends at 14, so a sixth line would run off it.
                foreach (var (i, text) in new[] { "10  all quiet", "11  all quiet", "12  sandwich", "1   cat", "2   sandwich" }.Index())
                    c.Raise(Makings.Dark, text, new(0, -7.6f + i * 4.6f, 0.5f), 3, 0.25f, Writing.OldHand);
                c.Ball(Glaze(new(214, 74, 72)), new(0, -12, 0.8f), 1.1f);
            }
            // The ledge is 4 thick around 43, so its top is at 41, where the mug, the cap and the
            // sandwich stand.
            c.Block(StoreClay.Wood.Lit(0.1f), new(0, 43, -2), new(140, 4, 26), 1);
        });
        set.Put(Finds.Mug, 42, 41, 0, -30, scale: 1.1f);
        set.Put(Finds.Cap, 4, 41, 6, 24, scale: 0.9f);
        set.Put(Finds.Sandwich, 24, 41, 2, 20, scale: 0.9f);
        set.Apart("torch-without-a-bulb", StoreFinds.EmptyTorch, 13, -20, 5, 0, 0, 180, 1.3f);
    }
}

/// <summary>A shelf at the height of the hands, for whoever has to mend something at once.</summary>
internal sealed class TorchTable() : StoreView(700, 700, centimetre: 15, above: 30, far: 170)
{
    /// <summary>
    /// Shared by the open torch, its battery, its bulb and the shining torch. The layers fit onto
    /// each other only while all of them use the same place, turn and size.
    /// </summary>
    private const float Top = 17, Size = 2.2f, Turn = -26;

    private static readonly TorchTable View = new();
    public static Painting Ground { get; } = View.Background("torch-on-the-table");
    public static Painting BulbIn { get; } = View.Part("bulb-in-the-torch");
    public static Painting BatteryIn { get; } = View.Part("battery-in-the-torch");
    public static Painting Lit { get; } = View.Part("torch-that-shines");

    protected override void Build(Set set)
    {
        set.Boards(StoreClay.Wood, 0, Top + 2, 4, 150, 74, 4, 5);
        set.Shape(c =>
        {
            // The mat reaches from Top + 0.4 down to Top + 2, the height at which the things
            // beside it stand.
            c.Block(StoreClay.Bottle, new(0, Top + 1.2f, 3), new(84, 1.6f, 42), 0.7f);
            c.Stitches(StoreClay.Mustard, 26, new(-39, Top + 0.2f, 21), new(39, Top + 0.2f, 21), 0.4f);
        });
        set.Put(Finds.Sandwich, -48, Top + 2, -8, 24, scale: 0.9f);
        set.Put(Finds.Screwdriver, 51, Top + 2, -14, 30, scale: 0.7f);
        set.Put(Finds.Tin, 40, Top + 2, -22, 10, scale: 0.9f);
        // The open torch is part of the background and cannot be hidden, so the shining one has to
        // cover it.
        set.Put(new(c => Lying(c, isLit: false)), 0, Top, 4, Turn, scale: Size);
        set.Apart("battery-in-the-torch", new(c =>
        {
            // This scale multiplies with Size: 0.68 * 2.2 makes the battery about 1.5 times its
            // own size.
            using (c.At(-9.8f, -7, 0, roll: 90, scale: 0.68f))
                c.Put(StoreFinds.Battery);
        }), 0, Top, 4, Turn, scale: Size);
        set.Apart("bulb-in-the-torch", new(c =>
        {
            using (c.At(6.8f, -6.2f, 0, roll: 90, scale: 0.44f))
                c.Put(StoreFinds.Bulb);
        }), 0, Top, 4, Turn, scale: Size);
        set.Apart("torch-that-shines", new(c => Lying(c, isLit: true)), 0, Top, 4, Turn, scale: Size);
    }

    private static void Lying(Clay c, bool isLit)
    {
        // The roll lays the upright torch on its side. It is open only while unlit, so that what
        // is dropped into it can be seen.
        using var place = c.At(-12, -6.2f, 0, roll: 90);
        StoreFinds.TorchWith(c, isLit, isOpen: !isLit);
    }
}
