/*
 * Paints the wall, floor, basket, blanket and bowl as one ground, each over the one before, then
 * declares the bolt, the dog and the food as named parts. Basket and PaintBowl are helpers for
 * that ground and run inside its callback. The two poses of the dog are separate parts, and
 * nothing here picks between them.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>Biscuit's blanket on the cellar floor, with his bowl in front.</summary>
internal sealed class DogBasket() : CloseUp(HouseLight.Cellar)
{
    /// <summary>
    /// The painted bowl, its paw mark and the food are all placed from this rectangle; the eating
    /// dog is not, and has to be moved by hand.
    /// </summary>
    private static readonly SKRect Bowl = new(716, 706, 926, 806);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(new SKRect(0, 0, 1260, 330), HouseMaterials.CellarBrick, 210, 92, 12);
            p.Pipe(-20, 76, 1280, 76, 46, Material.Copper.Lit(-0.1f));
            p.Strand("M930 150C880 210 890 300 930 300C980 300 980 210 930 150C960 240 1010 250 1010 290", new(166, 44, 42), 12);
            // Comes after the strand to cover the point 930, 150, where the loop begins and ends.
            p.Knob(930, 148, 14, Material.Iron);
            // Starts at 322 while the brick ends at 330, so the overlap of 8 leaves no gap between
            // them.
            p.FloorGround(new SKRect(0, 322, 1260, 860), 800, (q, r) => q.Blocks(r, HouseMaterials.CellarStone, 330, 240, 10, vary: 0.1f));
            Basket(p);
            p.Drape("M130 570C150 480 300 450 440 450C600 450 740 490 756 570C760 660 620 700 440 700C260 700 130 660 130 570Z", Material.Velvet.Of(new(158, 58, 54)), 24,
                "M240 490C280 560 240 620 280 680", "M400 460C430 560 390 620 420 690", "M560 464C530 560 580 620 560 680", "M680 500C650 560 690 600 670 650");
            PaintBowl(p);
        });
        s.Apart("dog-basket-bolt", p => p.Put(Items.StarBolt with { Turn = 66 }, 440, 662, 180, Footing.Lying));
        s.Apart("dog-basket-lying", p => p.Put(Dogs.Waiting(), 430, 672, 226));
        s.Apart("dog-basket-food", p =>
        {
            // The region holds only for the Put below, as the using ends with that statement.
            using (p.InsideVessel(new SKRect(Bowl.Left + 10, Bowl.Top - 26, Bowl.Right - 10, Bowl.Top + 26)))
                p.Put(Items.DogFood, Bowl.MidX, Bowl.Top + 50, 96, Footing.Free);
        });
        s.Apart("dog-basket-eating", p => p.Put(Dogs.Eating(), 1030, 742, 330));
    }

    /// <summary>Three rows of willow around an oval.</summary>
    private static void Basket(Painter p)
    {
        var (wicker, middle) = (Material.Oak.Lit(-0.04f), new SKPoint(443, 574));
        using (var whole = Paths.Oval(new SKRect(60, 420, 826, 742)))
        {
            p.Shadow(whole, 26, 0.8f);
            p.Shape(whole, wicker.Lit(-0.55f));
        }
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 46; i++)
            {
                // The middle row is shifted by half a twig, so its twigs sit over the joints of
                // its neighbours.
                var (sin, cos) = MathF.SinCos((i + row % 2 * 0.5f) / 46 * MathF.Tau);
                var (across, down) = (366 - row * 22f, 146 - row * 15f);
                // The angle is that of the oval's tangent, so each twig lies along the rim. For
                // row 0 and i 0 the sine is 0 and the cosine 1: the twig sits at 809, 574 and is
                // turned by 90 degrees, upright at the far right.
                using var place = p.At(middle.X + cos * across, middle.Y + sin * down, MathF.Atan2(cos * down, -sin * across) * 180 / MathF.PI);
                using var twig = Paths.Oval(new SKRect(-27, -12, 27, 12));
                p.Form(twig, wicker.Lit(row == 1 ? -0.1f : 0.1f), 3);
            }
    }

    private static void PaintBowl(Painter p)
    {
        p.Vessel(Bowl, 30, Material.Steel.Of(new(96, 140, 150)), new SKColor(120, 130, 136), 1.12f, 0.06f, 12);
        p.Engrave("game-icons:flat-paw-print", Bowl.MidX, Bowl.Bottom - 34, 52, new(232, 238, 232), depth: 1);
    }
}
