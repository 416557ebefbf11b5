/*
 * Offers a close look at a knitting basket from which one ball of wool can be taken. AtBasket
 * opens the view from the gatehouse and makes that ball collectable, while the wool at work only
 * answers with a line. Basket models wickerwork, yarn and a half-knitted warmer as the still
 * ground, and keeps the collectable ball apart so that it can vanish alone.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void AtBasket()
    {
        var basket = ZoomShot(0, gatehouse.Area("knitting basket", 900, 800, 180, 140), Basket.Ground);
        basket.Area("wool at work", 260, 130, 760, 570).Says("Pell_L7_OtherWool");
        // Taking the ball also hides the one in the room, so the two views agree.
        basket.Collectable(Wool, Basket.BasketWool).Hides(gatehouse.Part(GatehouseRoom.WoolInTheBasket));
    }
}

/// <summary>Wool in four colours, and a warmer for somebody's ears.</summary>
internal sealed class Basket() : SmallSet(ClinicLight.Gatehouse, centimetre: 15, above: 52, far: 130)
{
    private static readonly Material Willow = Material.Oak.Lit(0.04f), Cream = Makings.Cloth(new(220, 214, 192));

    private static readonly Basket View = new();
    public static Painting Ground { get; } = View.Background("basket");
    public static Painting BasketWool { get; } = View.Part("basket-wool");

    protected override void Build(Set set)
    {
        set.Stones(ClinicLight.Slab, 0, 13, 0, 130, 110, 30);
        set.Shape(c =>
        {
            c.Turned(Willow.Lit(-0.4f), "M0 12L25 12L26 10L0 10Z", 0.4f);
            // Up is negative here. Each hoop lies 2.2 higher and 0.7 wider than the last, from
            // radius 26 at y 10 to 31.6 at -7.6, and light and dark rows alternate.
            for (var row = 0; row < 9; row++)
                c.Hoop(Willow.Lit(row % 2 * 0.16f - 0.06f), 10 - row * 2.2f, 26 + row * 0.7f, 1.5f);
            for (var i = 0; i < 22; i++)          // the stakes
            {
                // The stakes lean out from radius 25 to 31 to follow the flare of the hoops, and
                // end just under the rim.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 22);
                c.Rod(Willow.Lit(-0.14f), 1.1f, 1.1f, 0, new(sin * 25, 11, cos * 25), new(sin * 31, -9, cos * 31));
            }
            c.Hoop(Willow.Lit(0.2f), -10.6f, 32, 2.3f);
        });
        foreach (var (colour, x, z, turn) in new[] { (new SKColor(86, 140, 180), -15f, -11f, 0f),
            (new(216, 210, 188), 12, -12, 60),
            (new(90, 158, 122), -15, 9, 130) })
            set.Put(ClinicItems.Yarn(colour), x, 8, z, turn: turn, scale: 1.75f);
        set.Shape(c =>          // half a warmer, with its needles
        {
            using var warmer = c.At(14, -3, 11, turn: -12, nod: 24);
            // Each stitch is a small V, 2.2 wide at a spacing of 2.3. Rows 0, 1, 4 and 5 are
            // cream, 2 and 3 blue.
            for (var row = 0; row < 6; row++)
                for (var i = 0; i < 8; i++)
                    c.Rod(row % 4 < 2 ? Cream : Makings.Cloth(new(86, 140, 180)), 0.8f, 0.6f, 0.2f,
                        new(i * 2.3f - 9.5f, 0, row * 1.9f - 5), new(i * 2.3f - 8.4f, -0.4f, row * 1.9f - 3.6f),
                        new(i * 2.3f - 7.3f, 0, row * 1.9f - 5));
            foreach (var (x, turn) in new[] { (-3f, 14f), (3, -20) })
                using (c.At(x, -1.4f, -6, turn))
                {
                    c.Rod(Material.Steel, 0.5f, 0.4f, 0, new(-16, 0, 0), new(15, 0, 0));
                    c.Ball(ClinicLight.Mint, new(-16.6f, 0, 0), 1.3f);
                }
        });
        set.Put(Finds.Scissors, 43, 11.6f, 20, nod: -84, turn: 0, roll: 40, scale: 0.8f);
        set.Put(Finds.Thread, -44, 12.6f, 20, turn: 30, scale: 0.9f);
        // Uses the item's own sculpture. The ! only silences the compiler, so the item must really
        // have one.
        set.Apart("basket-wool", ClinicItems.Wool.Sculpture!, 0, -2, -2, turn: 20, scale: 1.85f);
    }
}
