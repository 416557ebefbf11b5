using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_20;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level20.VaultClay;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private Solving rings = null!;

    /// <summary>The light has loosened its rings. When they are at home, the door looks at her once more.</summary>
    /// <param name="light">In its eye.</param>
    private Place AtRingsOfTheDoor(Thing light)
    {
        var turning = vault.Group("rings that can be turned").Hidden();
        var door = ZoomShot(44, turning.Area("rings of the door", VaultRoom.DoorAt), DoorRings.Ground);
        rings = Lock(7, door, new DoorRings(), script.RingsAreHome, tips: 12);
        StepsOn(36, vault.Group("the door has made up its mind")).Automatic().Sounds(VaultSounds.RingStops)
            .Plays(1.4f, clip => clip.Scale(light, 1.3f, 0.1f, 0.6f).Scale(light, 1, 0.6f, 1.3f)).Hides(turning).Started.Calls(script.ShowTask3Completed);
        return turning;
    }
}

/// <summary>Three rings, each with a gold mark, and it's always noon here. Whoever turns one turns the next one back, as wheels do.</summary>
public sealed class DoorRings() : SolvingDesign
{
    private const int HoursOfTheClock = 12;

    /// <summary>Pixels of a centimetre.</summary>
    private const float Size = 3;

    private static readonly SKPoint Middle = new(630, 430);

    /// <summary>The hour of each mark at first, from the rim to the eye.</summary>
    private static readonly int[] Start = [8, 1, 10];

    public static Painting Ground { get; } = BoardPlate.Of("rings-of-the-last-door", Mood.Board, p =>
    {
        VaultRoom.Plates(p, SKRect.Create(-60, -150, 1400, 1100), 290);
        p.PutAt(Frame, Middle.X, Middle.Y, Size, Footing.Free);
        p.PutAt(EyeLit, Middle.X, Middle.Y, Size, Footing.Free);
    });

    private static readonly Painting[] Looks = [.. Enumerable.Range(0, Count).Select(i => Cutout.Piece($"ring-of-the-last-door-{i}", Wide(i), Wide(i), p => p.PutAt(Ring(i), Wide(i) / 2f, Wide(i) / 2f, Size, Footing.Free), brightness: 0.95f))];

    private static readonly Painting Glow = Cutout.Piece("gold-mark-shines", 130, 130, p => p.Later(q => q.Glow(65, 65, 62, new(255, 214, 120), 0.9f)), brightness: 1);

    protected override void Arrange()
    {
        var board = Field.Add<DialBoard>();
        (board.Marker, board.Delay, board.AudioManager, board.WinSound) = (LevelManager_20.DoorRingsHome, 1, Audio(HouseSounds.GearTurns), Use(VaultSounds.RingStops));
        Dial? outer = null;
        for (var i = 0; i < Count; i++)
        {
            var look = Put($"ring {i}", Looks[i], Middle, takesHits: true);
            look.IsRound = true;
            var ring = look.Object.Add<Dial>();
            (ring.StepDegrees, ring.Home) = (360f / HoursOfTheClock, Start[i]);
            look.Object.LocalAngle = -ring.StepDegrees * ring.Home;        // so it is seen from afar
            ring.RightShine = Unlit("noon", Glow, new(Wide(i) / 2f, Wide(i) / 2f - MarkAt(i) * Size), look.Object);
            outer?.TurnsBack.Add(ring);
            outer = ring;
        }
    }

    private static int Wide(int ring) => (int)(Outside(ring) * 2 * Size) + 8;
}
