using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The brass box from the cellar wall, 220 wide and 168 high around the origin: a plate with three holes. Above each is
/// the place where its bolt was put away.</summary>
internal static class SignBox
{
    /// <summary>Tub, barrel and basket.</summary>
    public static readonly IReadOnlyList<Sculpture> Places = [WashTub.InTheRoom, HouseFurniture.MoonBarrel, Dog.Biscuit.Sitting.Seen(-24)];

    private static readonly SKRect Rim = new(-110, -84, 110, 84), Opening = new(-88, -62, 88, 62);

    public static SKPoint Hole(int number) => new((number - 1) * 56, 10);

    /// <summary>Shut, or open and empty.</summary>
    public static void Paint(Painter p, bool isShut)
    {
        p.Shape(Rim, Material.Brass.Lit(-0.12f), 10);
        p.Raise(Rim, 4, 10);
        p.Rivets(Rim, 11, 5, Material.Brass);
        p.Fill(Opening, Tone.Shade, 4);
        if (isShut)
            PaintPlate(p);
        else
        {
            p.Shape(Opening, Material.Velvet, 4);
            p.Hollow(Opening, 14, 4);
        }
    }

    public static void PaintPlate(Painter p)
    {
        var plate = Opening.Shrink(2);
        p.Shape(plate, Material.Brass.Lit(0.06f) with { Gloss = 0.5f }, 4);
        p.Raise(plate, 2.4f, 4);
        for (var i = 0; i < Places.Count; i++)
        {
            var at = Hole(i);
            using (var hole = Paths.Circle(at.X, at.Y, 20))
            {
                p.Fill(hole, Tone.Shade);
                p.Sink(hole, 3);
            }
            p.Press(i, at.X, at.Y - 39, 30);
        }
    }

    /// <summary>One of the three places as a relief in brass. x and y are its middle.</summary>
    public static void Press(this Painter p, int place, float x, float y, float size)
    {
        var (thing, brass) = (Places[place], Material.Brass.Color.Lit(0.1f));
        var high = size * MathF.Min(1, thing.Bounds.Height / thing.Bounds.Width);
        using var metal = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([.. Of(brass.Red), .. Of(brass.Green), .. Of(brass.Blue), 0, 0, 0, 1, 0]) };
        p.Canvas.SaveLayer(metal);
        p.Put(thing, x, y + high / 2, high, Footing.Lying);
        p.Canvas.Restore();

        static float[] Of(byte light) => [light / 255f * 0.7f, light / 255f * 0.8f, light / 255f * 0.3f, 0, 0];
    }
}
