using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Above each wheel a track, on it six animals: gull, bear, hare, reindeer, fox and seal.</summary>
public sealed class TracksKeypad() : Keypad("1234", "L16Bg2AniSolComp", hint: 33)
{
    protected override Painting Plate { get; } = PlateOf("tracks-plate", Mood.Lamplight, Material.Steel, "bird-claw", "paw-print", "footsteps", "deer-track");

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("track-of", "fox", "seagull", "polar-bear", "rabbit", "deer", "juggling-seal");
}
