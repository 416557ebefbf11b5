/*
 * Paints the close-up of the founder's portrait over a blurred, enlarged piece of the cloakroom
 * wall.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>The founder, painted at seven in the morning.</summary>
internal sealed class Portrait() : CloseUp(MuseumLight.Cloakroom)
{
    private static readonly Portrait View = new();
    public static Painting Ground { get; } = View.Background("portrait");

    protected override void Arrange(Scenery s)
    {
        const float near = 3.54f;
        var (there, here) = (Founder.InTheCloakroom, new SKPoint(248, -16));
        s.OnBack(p =>
        {
            // The shift brings the corner of the small portrait in the room to the corner of the
            // large one. Both use the same factor, so the wall about the frame fits the picture:
            // change near for both or for neither.
            p.Blurred(CloakroomRoom.Ground, here.X - there.Left * near, here.Y - there.Top * near, near);
            Founder.Portrait(p, SKRect.Create(here.X, here.Y, there.Width * near, there.Height * near), 46);
        });
    }
}
