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
        marsh.Area(MarshRoom.Sign).Says(Line(7));
        marsh.Collectable(Stone, MarshRoom.Stone, uses: 2);
        marsh.Collectable(Driftwood, MarshRoom.Driftwood);
        AtBoat();
        RopePanel();
        DriftwoodPanel();
        AtMooringPost();
        AcrossTheBoards();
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
