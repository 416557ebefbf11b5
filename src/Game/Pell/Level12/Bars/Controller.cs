using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_12.Puzzle_1;

/// <summary>
/// Metal bars under screws, which go from hole to hole. A bar that one screw holds swings about it, and one that none holds falls. Clip 2
/// sounds when it does.
/// </summary>
public sealed class Controller : SlotBoard
{
    private const int FallClip = 2;
    private const float SwingSeconds = 0.9f, FallSeconds = 0.5f;

    public Controller() => (Marker, PutSeconds) = ("Puzzle3skip", 0.4f);

    private IEnumerable<MetalRod> Rods => Pieces.OfType<MetalRod>();

    protected override bool IsSolved() => Rods.All(rod => rod.IsGone);

    protected override void Changed()
    {
        if (!IsAtRest)
            return;
        foreach (var rod in Rods.Where(rod => !rod.IsGone).ToList())
        {
            var held = rod.Held.Where(hole => On(Nodes[hole]) is not null).ToList();
            if (held.Count == 0)
            {
                Play(FallClip);
                Move(rod, MetalRod.Gone, FallSeconds);
            }
            else if (held is [var only] && rod.At != only)
                Move(rod, only, SwingSeconds);
        }
    }
}
