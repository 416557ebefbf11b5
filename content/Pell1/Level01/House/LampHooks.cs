using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>One lamp, three dark rooms: each has the same hook for it.</summary>
internal static class LampHooks
{
    /// <summary>Adds the parts "room-hook", the empty hook, and "room-lamp", the same hook with the lamp on it.</summary>
    /// <param name="at">Where the hook is screwed in, in the picture.</param>
    public static void LampHook(this Scenery s, string room, SKPoint at, float z)
    {
        var place = s.Stage.FromPicture(Paths.Rect(at.X, at.Y, 0, 0), z).Location;
        var area = new SKRect(place.X - 220, place.Y - 20, place.X + 220, place.Y + 330);
        s.Apart($"{room}-hook", () => s.On(s.Stage.Facing(z), area, p => p.Hook(place.X, place.Y, 62)));
        s.Apart($"{room}-lamp", () => s.On(s.Stage.Facing(z), area, p =>
        {
            p.Hook(place.X, place.Y, 62);
            p.Put(Items.Lamp, place.X - 14, place.Y + 150, 110, Footing.Free);
            p.Later(q => q.Glow(place.X - 14, place.Y + 100, 150, new(255, 196, 110), 0.5f));
        }));
    }
}
