using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtSewingBasket() =>
        ZoomShot(26, gateHall.Area("sewing basket", GateHallRoom.Basket).Says(Line(61)).Until(script.AsHerself, "Pell_L21_HalfASock"), SewingBasketView.Ground).Collectable(Scissors, SewingBasketView.Scissors);
}

/// <summary>Half a sock, and all that it takes to make it whole.</summary>
internal sealed class SewingBasketView() : HallView(1600, 820, centimetre: 12.4f, above: 56, far: 190)
{
    private const float Low = 8;

    private static readonly SewingBasketView View = new();
    public static Painting Ground { get; } = View.Background("sewing-basket-near");
    public static Painting Scissors { get; } = View.Part("scissors-in-the-basket");

    protected override void Build(Set set)
    {
        WetTiles(set, Low + 20, 150, 130, 24);
        Material wicker = new(new(196, 150, 96), Grain.Wood, 0.6f), dark = new(new(166, 118, 70), Grain.Wood);
        set.Shape(c =>
        {
            using var middle = c.At(0, Low + 18, 0);
            c.Turned(wicker, "M0 0L31 0L35 -20L0 -20Z", 1.2f);
            c.Turned(HallClay.Rose, "M0 -4L29 -4L33 -22L0 -22Z", 0.6f, cut: true);
            for (var i = 0; i < 5; i++)
                c.Hoop(i % 2 == 0 ? dark : wicker.Lit(0.1f), -2 - i * 4.4f, 31.6f + i * 0.9f, 1.6f);
            for (var i = 0; i < 40; i++)
                using (c.At(0, 0, 0, i * 9))
                    c.Ball(i % 2 == 0 ? wicker : dark, new(0, -20.4f, 34.6f), new Vector3(3.2f, 1.7f, 1.9f));
        });
        set.Put(Finds.Yarn, -15, Low + 10, -11, 20, scale: 1.2f);
        set.Put(Finds.Thread, 18, Low + 12, -13, 30, 0, 80, 1.1f);
        set.Put(Finds.Thread, 21, Low + 12, -1, -50, 0, 84);
        set.Put(Set.Lying(new Sculpture(c =>        // it has lost its toes
        {
            c.Cut(HallClay.Grey, "M-6 0L6 0L6 22C8 27 12 28 14 30C13 37 4 40 -1 38C-6 36 -6 30 -6 24Z", 2.6f, 1);
            c.Patch(Cloth(new(206, 86, 76)), HallClay.Linen, new(1, 31, 1.2f), 7);
            for (var i = 0; i < 4; i++)
                c.Rod(Cloth(new(206, 86, 76)), 0.3f, 0.3f, 0, new(6 + i * 2.2f, 29, 1.4f), new(11 + i * 2.6f, 38 + i, 1.4f));
        }), -24), -13, Low + 9, 10, scale: 0.8f);
        foreach (var (i, (x, z)) in new[] { (4f, 21f), (10, 18), (15, 21), (20, 15), (1, 15) }.Index())
            set.Put(Set.Lying(new Sculpture(c =>
            {
                using (c.At(0, 0, 0, 0, 90))
                    c.Turned(Glaze(i % 2 == 0 ? new(224, 176, 84) : new(96, 142, 190)), "M0 0L2.4 0L2.4 -1L0 -1Z", 0.3f);
                foreach (var side in AnimalParts.Sides)
                    c.Ball(Makings.Dark, new(side * 0.7f, 0, 1), 0.34f);
            })), x, Low + 12, z);
        set.Apart("scissors-in-the-basket", Set.Lying(Finds.Scissors, 38), 7, Low + 9, 2, scale: 1.15f);
    }
}
