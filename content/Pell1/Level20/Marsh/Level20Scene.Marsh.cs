using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level20;

// The salt marsh: boards that tip before she treads on them, and what makes a long arm.
public sealed partial class Level20Scene
{
    private void Marsh()
    {
        Air(marsh, MarshSounds.Air);
        Turns(marsh.Part(MarshRoom.Wheel, MarshRoom.Axle.X - 144, MarshRoom.Axle.Y - 144), 26);
        Morning();
        marsh.Area("mill", MarshRoom.MillAt).Says("Pell_L20_Mill");
        marsh.Area(MarshRoom.Sign).Says(Line(7));
        marsh.Collectable(Stone, MarshRoom.Stone, uses: 2);
        marsh.Collectable(Driftwood, MarshRoom.Driftwood);
        AtBoat();
        RopePanel();
        DriftwoodPanel();
        AtMooringPost();
        AcrossTheBoards();
    }

    /// <summary>The sun plays on the water, and seven curlews have the same way.</summary>
    private void Morning()
    {
        var glitter = marsh.Part(MarshRoom.Glitter);
        var plays = glitter.Object.Add<Animator>();
        plays.Entry = "plays";
        plays.Clip("plays", 3.4f).Looping().Fade(glitter, 0.1f, 0, 0).Fade(glitter, 1, 0, 1.2f, Ease.InOutSine).Fade(glitter, 0.3f, 1.2f, 2, Ease.InOutSine).Fade(glitter, 0.9f, 2, 2.6f, Ease.InOutSine).Fade(glitter, 0.1f, 2.6f, 3.4f, Ease.InOutSine);
        var birds = marsh.Part(MarshRoom.Birds, 1900, 190);
        var fly = birds.Object.Add<Animator>();
        fly.Entry = "fly";
        fly.Clip("fly", 64).Looping().Shift(birds, 0, 0, 0, 0).Shift(birds, -2300, 90, 4, 62, Ease.Linear);
    }

    /// <summary>Round and round, for no reason but the wind.</summary>
    /// <param name="seconds">For a whole turn.</param>
    private static void Turns(Thing wheel, float seconds)
    {
        var wind = wheel.Object.Add<Animator>();
        wind.Entry = "turns";
        wind.Clip("turns", seconds).Looping().Turn(wheel, 0, 0, 0).Turn(wheel, -360, 0, seconds, Ease.Linear);
    }
}
