using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell.Wheels;

/// <summary>Puts prize wheels together.</summary>
internal static class WheelParts
{
    private const int LampCount = 24;

    /// <param name="use">Takes a painting into the scene.</param>
    /// <param name="write">Puts something onto a field, which stands upright under the tongue. Fields count from 1.</param>
    public static PrizeWheel Wheel(this SceneObject page, Painting disc, Func<Painting, Picture> use, Action<SceneObject, int> write)
    {
        var place = page.AddChild("wheel").At(Side.Middle, -330, -52, 900, 900);
        place.Add<FixedSides>();
        var wheel = place.Add<PrizeWheel>();
        Put(place, WheelPaintings.Ring);
        wheel.Wheel = Put(place, disc).Object;
        for (var field = 1; field <= PrizeWheel.Fields; field++)
        {
            var side = wheel.Wheel.AddChild($"field {field}").At(Side.Middle, 0, 0, 10, 10);
            side.LocalAngle = -(field - 1) * PrizeWheel.FieldDegrees;
            write(side, field);
        }
        for (var i = 0; i < LampCount; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / LampCount);
            var lamp = Put(place, WheelPaintings.Lamp);
            lamp.Object.AddBox().Offset = new((WheelPaintings.Rim - 36) * sin, (WheelPaintings.Rim - 36) * cos);
            lamp.Opacity = i % 2;
            wheel.Lamps.Add(lamp);
        }
        var tongue = Put(place, WheelPaintings.Tongue);
        tongue.Object.AddBox().Pivot = new(0.5f, 0.65f);
        tongue.Object.AddBox().Offset = new(0, WheelPaintings.Rim - 2);
        wheel.Tongue = tongue.Object;
        return wheel;

        Image Put(SceneObject parent, Painting painting)
        {
            var picture = parent.Put<Image>(painting.Name).At(Side.Middle, 0, 0, painting.Width, painting.Height);
            (picture.Picture, picture.TakesHits) = (use(painting), false);
            return picture;
        }
    }
}
