using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>He holds out a card, and later his hand. In her bag lie seven others, and none of them was ever posted.</summary>
    /// <param name="queue">Window and bag leave with all the others.</param>
    /// <returns>The window, and his hand once it is empty.</returns>
    private (ZoomShot Window, Thing Hand) FathersWindow(Place queue)
    {
        var window = ZoomShot(19, queue.Area("truck's window", ShutterRoom.WindowAt), TruckWindow.Ground).Refuses("Pell_L25_OnlyPost").Stays();
        var hand = window.Over(TruckWindow.Card).Says(Line(27)).Hidden();
        window.Collectable(GuestCard, TruckWindow.Card).Taken.Says(Line(21));
        var bag = ZoomShot(20, queue.Area("my bag", ShutterRoom.BagAt), BagNear.Ground).Greets(Line(61));
        bag.Area("scarf", BagNear.ScarfAt).Says("Pell_L25_Scarf");
        bag.Area("lens", BagNear.LensAt).Says("Pell_L25_Lens").Sounds(HouseSounds.GlassClink);
        bag.Area("silver bell", BagNear.BellAt).Says("Pell_L25_Bell").Sounds(Keepsakes.SelasTone);
        bag.Collectable(SevenCards, BagNear.Cards).Taken.Says("Pell_L25_Cards");
        return (window, hand);
    }
}

/// <summary>He leans out, as on any other morning.</summary>
internal sealed class TruckWindow() : ShutterView(300, 300, centimetre: 8.6f, above: 0, Far)
{
    private const float Far = 420, X = -60, Y = 182;

    private static readonly TruckWindow View = new();
    public static Painting Ground { get; } = View.Background("father-at-the-wheel");
    public static Painting Card { get; } = View.Part("guest-card-between-two-fingers");

    /// <summary>Without what is below his belt. His hand lies on the sill.</summary>
    public static Sculpture Father { get; } = new(c => c.Put(Puppets.Father.In(Pose.Driving with
    {
        RightHand = new(18, -99, 50), RightElbow = new(1, 0.4f, 0.4f), RightGrip = 0.2f, LeftHand = new(-20, -88, 28), Look = -6, Tilt = 4, Face = Level24.Fathers.Gentle,
    }, (cut, pose) =>
    {
        cut.CutBelow(pose.Hips.Y);
        var hand = pose.Fist(-1);
        using (cut.At(hand.X + 9, hand.Y, hand.Z - 3, -34, 24))        // he holds the wheel at its rim
            cut.Ring(Makings.Hide.Lit(-0.3f), default, 11, 1.5f);
    })));

    protected override void Build(Set set)
    {
        set.Put(LastTruck.With(isAwake: true, c =>
        {
            using var seat = c.At(-50, -62, -40, 184);
            c.Put(Father);
        }), X, Y, -84, 180);
        set.Apart("guest-card-between-two-fingers", StationCards.Guest, 13, 16, 20, -6, 0, 8);
    }
}

/// <summary>Her bag, open on the running board.</summary>
internal sealed class BagNear() : ShutterView(260, 700, centimetre: 15, above: 56, far: 170)
{
    private static readonly BagNear View = new();
    public static Painting Ground { get; } = View.Background("velmiras-bag");
    public static Painting Cards { get; } = View.Part("seven-cards-in-her-bag");
    public static readonly SKRectI ScarfAt = SKRectI.Create(240, 310, 760, 170), LensAt = SKRectI.Create(270, 535, 200, 115), BellAt = SKRectI.Create(880, 530, 150, 120);

    /// <summary>In three layers, as Mum folds. 44 wide.</summary>
    private static Sculpture FoldedScarf { get; } = new(c =>
    {
        Material red = new(new(196, 44, 48), Grain.Cloth, 1, 1.2f), mustard = new(new(240, 190, 90), Grain.Cloth, 1, 1.2f);
        for (var layer = 0; layer < 3; layer++)
            for (var i = 0; i < 10; i++)
                c.Block(i % 5 == 2 ? mustard : red, new(i * 4.2f - 19 + layer * 0.7f, -1.2f - layer * 2.4f, layer * -0.6f), new(4.4f, 2.3f, 15), 0.9f, i == 0 ? 0 : 0.2f);
        for (var i = 0; i < 9; i++)
            c.Rod(red, 0.5f, 0.4f, 0, new(20.6f, -6, i * 1.6f - 7), new(25, -5.4f + i % 2 * 0.4f, i * 1.7f - 7.4f));
    });

    protected override void Build(Set set)
    {
        const float floor = 14;
        set.Boards(Makings.Glaze(new(82, 66, 112)), 0, floor + 3, 0, 130, 90, 4, 3);
        Material lining = new(new(170, 62, 84), Grain.Cloth, 1, 1.4f);
        set.Shape(c =>
        {
            c.Block(Makings.Hide.Lit(0.06f), new(0, floor - 9, 0), new(66, 19, 44), 9);
            c.Block(lining, new(0, floor - 14, 0), new(58, 22, 36), 9, cut: true);
            c.Block(lining, new(0, floor - 2.4f, 0), new(54, 2, 32), 1);
        });
        foreach (var x in new[] { -16f, 16 })
            set.Shape(c =>
            {
                c.Block(Makings.Hide.Lit(-0.34f), new(x, floor - 8, 22), new(5, 15, 1.6f), 0.6f);
                c.Block(Makings.Brass, new(x, floor - 9, 23), new(7.4f, 5, 1.4f), 0.8f);
            });
        set.Shape(c => c.Stitches(Makings.White, 22, new(-27, floor - 15.6f, 21.6f), new(27, floor - 15.6f, 21.6f), 0.3f));
        set.Shape(c =>
        {
            using var flap = c.At(0, floor - 15, -20, 0, 30);
            c.Block(Makings.Hide.Lit(-0.04f), new(0, -13, -1), new(62, 26, 4), 9);
            foreach (var x in AnimalParts.Sides)
                c.Block(Makings.Brass, new(x * 16, -20, 1), new(7, 5, 1.4f), 0.6f);
        });
        set.Put(FoldedScarf, 0, floor - 3, -6, -5);
        set.Shape(c =>
        {
            using var lens = c.At(-17, floor - 6, 12, 0, -70);
            c.Ring(Material.Steel.Of(new(232, 238, 248)), default, 5, 1);
            c.Ball(new(new(190, 222, 240), Grain.None, 1, 0, 1) { Clear = 0.5f }, default, new Vector3(4.8f, 4.8f, 0.8f));
        });
        set.Put(Keepsakes.SelasBell, 22, floor - 3, 10, -20, scale: 1.2f);
        set.Apart("seven-cards-in-her-bag", BirthdayCards.InRibbon, 5, floor - 4, 4, 12, scale: 1.15f);
    }
}
