using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>Fuel, the last rope, the key.</summary>
    private void OnBoard(Thing plank)
    {
        var deck = ZoomShot(56, plank, DeckNear.Ground);
        var go = StepsIn(48, deck, inOrder: true);
        deck.Area(DeckNear.Bowl).Says("Pell_L22_BowlOnBoard");
        var rope = deck.Part(DeckNear.Rope);
        var lamp = deck.Part(DeckNear.Lamp).Hidden();
        go.Drop(FullCanister, deck.Spot("filler", DeckNear.Filler.Area)).Says(Line(35)).Refuses(Line(72), Canister).Sounds(HouseSounds.WaterDrop).Plays(1, clip => clip.At(0.3f, Sound(HouseSounds.WaterDrop).Play).At(0.6f, Sound(HouseSounds.WaterDrop).Play));
        go.Drop(Knife, DeckNear.Rope).Says(Line(36)).SaysFirst(Line(74)).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Shift(rope, 90, -40, 0.2f, 0.6f).Vanish(rope, 0.3f, 0.7f));
        go.Drop(BoatKey, deck.Spot("keyhole", DeckNear.Helm.Area)).Says(Line(37)).SaysFirst(Line(75)).Sounds(HouseSounds.KeyInLock)
            .Plays(1.6f, clip => clip.Appear(lamp, 0.5f, 0.7f).At(0.5f, Sound(DockSounds.BilgePump).Play)).Hides(deck).ThenCloses().Started.Calls(script.ShowFinalTask);
    }
}

/// <summary>Her deck: a pot for a funnel, a helm, and a crate with one small bowl. Somebody has loaded it after all.</summary>
internal sealed class DeckNear() : DockView(960, 640, centimetre: 6.4f, above: 20, far: 300)
{
    private const float Deck = 34;

    private static readonly DeckNear View = new();
    public static Painting Ground { get; } = View.Background("on-board");
    public static Painting Filler { get; } = View.Detail("filler");
    public static Painting Helm { get; } = View.Detail("helm-with-a-keyhole");
    public static Painting Bowl { get; } = View.Detail("bowl-on-board");
    public static Painting Rope { get; } = View.Part("last-rope");
    public static Painting Lamp { get; } = View.Part("lamp-on-board");

    private static readonly Material Orange = Glaze(new(226, 124, 52)), Hull = Glaze(new(214, 198, 162));

    protected override void Build(Set set)
    {
        set.Boards(Material.Oak.Lit(0.04f), 10, Deck, -6, 230, 104, 4, 8);
        set.Shape(c =>
        {
            foreach (var (z, high) in new[] { (-60f, 18f), (48, 16) })        // her sides
            {
                c.Block(Hull, new(10, Deck - high / 2 + 4, z), new(240, high + 10, 6), 2);
                c.Block(Orange, new(10, Deck - high, z), new(244, 6, 10), 2.4f);
            }
            for (var i = 0; i < 3; i++)
                c.Ring(BayClay.Rubber, new(-66 + i * 76, Deck + 8, 53), 12, 4);
            c.Block(Orange, new(-62, Deck - 42, -20), new(72, 84, 56), 5);        // the wheelhouse that nobody fits into
            c.Block(Hull, new(-62, Deck - 86, -20), new(86, 7, 68), 3);
            foreach (var x in new[] { -79f, -46 })
            {
                using (c.At(x, Deck - 56, 8, 0, 90))
                    c.Turned(Brass, "M0 -2L12 -2L12 2L0 2Z", 0.8f);
                c.Ball(new(new(255, 206, 110), Grain.None) { Glow = 0.4f }, new(x, Deck - 56, 10), new Vector3(9, 9, 2));
            }
        });
        set.Named("filler", new(c =>
        {
            c.Turned(Brass, "M0 0L11 0L11 -3L6 -5L6 -14L9 -16L0 -16Z", 0.8f);
            c.Ball(Makings.Dark, new(0, -16, 0), new Vector3(6, 1.2f, 6));
            c.Chain(Steel, 1.2f, new(8, -14, 0), new(12, -7, 2), new(13, -1, 2));
        }), -14, Deck - 4, 32, scale: 1.5f);
        set.Named("helm-with-a-keyhole", new(c =>
        {
            c.Rod(Material.Oak, 4, 3.4f, 0, new(0, 0, 0), new(0, -54, 0));
            c.Block(Brass, new(0, -30, 5), new(13, 17, 3), 1.6f);
            c.Ball(Makings.Dark, new(0, -32, 6.6f), new Vector3(2, 2, 0.8f));
            c.Block(Makings.Dark, new(0, -28, 6.6f), new(1.6f, 6, 0.9f), 0.3f);
            using (c.At(0, -62, 4, 18))
            {
                c.Ring(Material.Walnut, default, 17, 2.4f);
                for (var i = 0; i < 4; i++)
                    using (c.At(0, 0, 0, roll: i * 45))
                        c.Rod(Material.Walnut, 1.5f, 1.5f, 0, new(-23, 0, 0), new(23, 0, 0));
            }
        }), 14, Deck, 2, scale: 1.1f);
        set.Put(BayClay.Crate, 82, Deck, -18, -14, scale: 0.62f);
        set.Named("bowl-on-board", SmallBowl.Full, 82, Deck - 68 * 0.62f, -14, 10, scale: 1.15f);
        set.Put(Finds.Lifebelt, -62, Deck - 91, -12, 0, -84, 0, 1.2f);
        set.Apart("last-rope", new(c =>
        {
            c.Bend(DockClay.Rope, 2, 2, 0, new(34, Deck - 18, 50), new(44, Deck - 26, 54), new(58, Deck - 17, 56), new(78, Deck + 14, 64), new(96, Deck + 66, 74));
            c.Ring(DockClay.Rope, new(46, Deck - 18, 54), 6, 2.2f);
            c.Ring(DockClay.Rope.Lit(-0.1f), new(52, Deck - 15, 56), 5, 2.2f);
        }), 0, 0, 0);
    }

    protected override void Air(Scenery s) => s.Apart("lamp-on-board", p => p.Later(q => q.Glow(400, 420, 260, new(255, 206, 120), 0.7f)));
}
