using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>Where a shadow flies: from the wheel round the hall, and out by the door. Places in the picture, and when it is there.</summary>
    private static readonly (int X, int Y, float Time)[] Flight = [(1340, 270, 0), (1000, 130, 0.8f), (560, 170, 1.7f), (260, 330, 2.5f), (420, 560, 3.3f), (860, 600, 4.2f), (1300, 500, 5.1f), (1650, 520, 6)];

    /// <summary>Warm air turns a wheel of tin, and a flock of shadows shows the way out.</summary>
    private void TinBirds()
    {
        var warm = StepsOn(41, hall.Spot("warm air", HallRoom.Door.Area));
        var shut = hall.Area("high door", HallRoom.Door.Area).Says(Line(61));
        var intoCourt = hall.Way("into the court", court, 1586, 330, 150, 440).Hidden();
        var door = hall.Shutter(HallRoom.Door);
        var fire = hall.Part(HallRoom.HighFire).Hidden();
        var (wheel, flock) = (Wheel(), Flock());
        warm.Automatic().Sounds(RuinSounds.TinWings)
            .Plays(9, clip => clip.At(0.1f, Sound(RuinSounds.FireCatches).Play).Appear(fire, 0.1f, 0.6f).Appear(wheel, 0.4f, 1.2f).Show(flock, 1).At(5.6f, Sound(RuinSounds.StoneMoves).Play).Raise(door, 5.6f, 8.4f))
            .Hides(shut, door).Shows(intoCourt, flock);
    }

    private Place Wheel()
    {
        const float step = 0.16f;
        var wheel = hall.Group("tin birds").Hidden();
        var looks = HallRoom.TinBirds.Select((look, i) => i == 0 ? wheel.Part(look) : wheel.Part(look).Hidden()).ToList();
        wheel.Area("birds over a fire", HallRoom.TinBirds[0].Area).AlsoTouchedAt(HallRoom.HighFire.Area).Says("Pell_L17_TinBirds");
        var turns = wheel.Object.Add<Animator>();
        turns.Entry = "turns";
        turns.Clip("turns", step * looks.Count).Looping().Hide(looks[^1], 0).Show(looks[0], 0).Frames(looks, step, step * looks.Count);
        return wheel;
    }

    private Place Flock()
    {
        const float apart = 0.42f, flap = 0.24f;
        var flock = hall.Group("their shadows").Hidden();
        var flies = flock.Object.Add<Animator>();
        flies.Entry = "flies";
        var clip = flies.Clip("flies", 11).Looping();
        for (var i = 0; i < 7; i++)
        {
            var bird = flock.Part(BirdShadow, Flight[0].X - 100, Flight[0].Y - 70);
            var (begin, aside) = (i * apart, i * 37 % 90 - 45);
            clip.Fade(bird, 0, 0, 0).Shift(bird, 0, 0, 0, 0).Fade(bird, 1, begin, begin + 0.5f);
            foreach (var ((x, y, time), before) in Flight.Skip(1).Zip(Flight))
                clip.Shift(bird, x - Flight[0].X + (x < 1500 ? aside : 0), Flight[0].Y - y + (x < 1500 ? aside * 0.6f : 0), begin + before.Time, begin + time, Ease.Linear);
            for (var beat = 0; beat * flap < 6; beat++)
                clip.Scale(bird, new System.Numerics.Vector2(x: beat * flap is > 0.4f and < 2.6f ? -1 : 1, y: beat % 2 == 0 ? 0.5f : 1.1f) * (beat * flap > 5.2f ? 0.6f : 1), begin + beat * flap, begin + (beat + 1) * flap, Ease.InOutSine);
            clip.Fade(bird, 0, begin + 5.6f, begin + 6);
        }
        return flock;
    }

    private static Painting BirdShadow { get; } = Cutout.Of("shadow-of-a-tin-bird", 200, 140, p =>
    {
        using var bird = Paths.Parse(HallClay.BirdOutline, 100, 76, 4.2f);
        p.SoftFill(bird, new SKColor(24, 10, 40).Fade(0.62f), 4);
    }, brightness: 1);
}
