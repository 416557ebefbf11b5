/*
 * Puts a car into a room with the shadows that make it stand on the floor. Park paints the shade,
 * then sets the car there with the same place, turn and scale. Shades are given along and aside of
 * the car, and On turns them into points of the floor.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>Cars that stand in a room on their own four tyres.</summary>
internal static class ParkedCars
{
    private static readonly SKColor Ground = new(18, 14, 36);

    /// <summary>The same as to furnish it, with the dark below its belly and where each tyre touches the floor.</summary>
    public static void Park(this Scenery s, Sculpture car, float x, float z, float turned, float centimetre)
    {
        s.ShadeBelowCar(x, z, turned, centimetre);
        s.PutIn(car, x, s.Stage.Floor, z, centimetre, turned);
    }

    public static void ShadeBelowCar(this Scenery s, float x, float z, float turned, float centimetre)
    {
        var (sin, cos) = MathF.SinCos(turned * MathF.PI / 180);
        var reach = 90 * centimetre;
        // The farthest corner of a shade is about 60 from the middle (52 along, 29 aside), so 90
        // holds it at any turn and leaves room for soft edges.
        s.On(s.Stage.FloorPlane, new SKRect(x - reach, MathF.Max(0, z - reach), x + reach, z + reach), p =>
        {
            Shade(0, 0, 52, 29, 0.86f, 3.4f);
            foreach (var along in new[] { -30f, 31 })
                foreach (var aside in MachineParts.Sides)
                    Shade(along, aside * 21, 10, 6, 0.9f, 1.3f);

            void Shade(float along, float aside, float halfLong, float halfWide, float dark, float soft)
            {
                using var place = Paths.Polygon(On(along - halfLong, aside - halfWide), On(along + halfLong, aside - halfWide),
                    On(along + halfLong, aside + halfWide), On(along - halfLong, aside + halfWide));
                p.SoftFill(place, Ground.Fade(dark), soft * centimetre);
            }
        });

        // At a turn of 90, sin is 1 and cos 0: a point 10 along the car moves 10 centimetres
        // towards z 0.
        SKPoint On(float along, float aside) =>
            new(x + (along * cos + aside * sin) * centimetre, z + (aside * cos - along * sin) * centimetre);
    }
}
