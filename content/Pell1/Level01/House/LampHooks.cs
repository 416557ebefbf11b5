using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

// One lamp for three rooms without power. A hook waits for it in each.
public sealed partial class Level01Scene
{
    private const float LightSeconds = 0.9f;

    /// <summary>A room that lies in the dark unless the lamp hangs in it.</summary>
    /// <param name="ByLight">What can only be done by light.</param>
    /// <param name="Night">Lies over all that, and answers that it is too dark.</param>
    /// <param name="ByMoon">What the moon shows as well.</param>
    /// <param name="Look">The night itself.</param>
    private sealed record DarkRoom(Background Room, Place ByLight, Thing Night, Place ByMoon, Painting Look)
    {
        /// <summary>Hanging up the lamp.</summary>
        public Step Hang { get; set; } = null!;

        /// <summary>The lamp on its hook, to be taken along again.</summary>
        public Thing HungLamp { get; set; } = null!;

        /// <summary>Shines instead of it once the power is back.</summary>
        public Thing Bulb { get; set; } = null!;
    }

    private DarkRoom Room(Painting room, Painting night)
    {
        var background = Background(room);
        var byLight = background.Group("by light");
        var dark = background.Part(night).Says("Pell_L1_Dark", "Pell_L1_Dark_2", "Pell_L1_Dark_3");
        return new(background, byLight, dark, background.Group("by moonlight"), night);
    }

    /// <summary>The hook before everything in a room, and what replaces the lamp when the power is back.</summary>
    private OnPlayAnimation Hook(DarkRoom dark, Painting hook, Painting lamp, Painting electric,
        InteractionState lit, InteractionState unlit)
    {
        var room = dark.Room;
        var warmth = room.Part(LampHooks.Pool).Hidden();
        warmth.Object.Filling();
        var emptyHook = room.Part(hook);
        var spot = room.Area("hook", lamp.Place.X + lamp.Width / 2 - 60, lamp.Place.Y, 120, 200);
        var hung = room.Part(lamp).Hidden();
        dark.Bulb = room.Part(electric).Says("Pell_L1_Bulb").Hidden();
        Swings(hung);

        var light = room.Part(dark.Look);
        light.Object.Name = "light comes";
        light.Object.Get<Image>()!.Opacity = 0;
        var comes = light.Object.Add<Animator>();
        comes.Clip("comes", LightSeconds).Fade(light, 1, until: 0).Fade(light, 0);

        var steps = LooseSequence(spot).AlsoOn(dark.Night);
        dark.Hang = steps.Drop(Lamp).Says("Pell_L1_Inter_30").Sounds(HouseSounds.LampOn);
        dark.Hang.Completed.Calls(comes.Play, "comes");
        steps.Automatic();
        dark.HungLamp = room.Area("hung lamp", lamp.Place.X + lamp.Width / 2 - 60, lamp.Place.Y, 120, 250)
            .Refuses("Pell_L1_HungLamp").Sounds(HouseSounds.MetalClang).Hidden();

        Thing[] night = [dark.Night, emptyHook], byLamp = [dark.HungLamp, hung, warmth];
        lit.Hides(night).Shows(byLamp);
        unlit.Hides(byLamp).Shows(night);
        script.TurnOnAllLights.Hides([.. night, .. byLamp, spot]).Shows(dark.Bulb);
        return spot.Object.Get<OnPlayAnimation>()!;
    }
}

/// <summary>One lamp, three dark rooms: each has the same hook for it.</summary>
internal static class LampHooks
{
    /// <summary>What the lamp makes of a room when it hangs on its hook.</summary>
    public static Painting Pool { get; } = LampPool.Around("lamp-pool", new SKPoint(950, 240));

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
