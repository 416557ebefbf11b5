using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Six pictures of light, each with its stars. They can be walked on.</summary>
internal sealed class SkyOnTheFloor() : CloseUp(MuseumLight.Hall)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Granite.Of(new(84, 98, 150)), 315, 215, 6, vary: 0.06f);
            p.Blend(Whole, new SKColor(18, 26, 78).Fade(0.55f), new SKColor(18, 26, 78).Fade(0.35f));
            p.Later(q =>
            {
                for (var i = 0; i < ClockHallRoom.Sky.Length; i++)
                    ClockHallRoom.StarPicture(q, i, new SKRect(50, 50, 1210, 810).Cell(i, 3, 2, 60).Shrink(26));
            });
        });
    }
}
