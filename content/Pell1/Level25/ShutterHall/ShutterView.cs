using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>A place of the shutter hall from near, in the light of two headlights.</summary>
/// <param name="x">With <paramref name="y"/>: what the hall shows there.</param>
internal abstract class ShutterView(float x, float y, float centimetre, float above, float far = 200) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(200, 182, 190), new(160, 140, 170), new(255, 212, 146), new(44, 22, 72), 0.66f);

    private const float Nearer = 2.6f;

    /// <summary>The hall behind it.</summary>
    protected virtual Painting Hall => ShutterRoom.Ground;

    protected override void Behind(Painter p)
    {
        p.BlurredAround(Hall, x, y, Nearer);
        foreach (var part in new[] { ShutterRoom.Shutter, ShutterRoom.Shadows, ShutterRoom.Plates, ShutterRoom.Gap })
            p.Blurred(part, CloseUp.Width / 2 + (part.Area.Left - x) * Nearer, CloseUp.Height / 2 + (part.Area.Top - y) * Nearer, Nearer);
    }
}
