using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_9.Puzzle_1;

/// <summary>
/// Glass tubes with a socket at each end, and cords with two plugs. As far as tubes hang together from the lamp on, light runs through
/// them. It is wanted in the eye of the door.
/// </summary>
public sealed class Manager : SlotBoard
{
    /// <summary>Until the light has run through a tube.</summary>
    private const float pipeWaitingSec = 0.25f;


    /// <summary>The first is the lamp, the last the eye.</summary>
    public List<Pipe> allPipes = [];

    protected override bool Accepts(Node place, Piece piece) => base.Accepts(place, piece) && ((Holder)place).HolderTypeIndex == ((Placer)piece).placerTypeIndex;

    protected override bool IsSolved() => Chain().Contains(allPipes[^1]);

    /// <summary>The light runs from tube to tube, and goes out at once.</summary>
    protected override void Frame()
    {
        var isBehindLit = true;
        var chain = Chain();
        foreach (var pipe in allPipes)
            if (!chain.Contains(pipe))
                pipe.Brightness = 0;
        foreach (var pipe in chain)
        {
            if (isBehindLit)
                pipe.Brightness = MathF.Min(1, pipe.Brightness + Clock.Delta / pipeWaitingSec);
            isBehindLit = pipe.Brightness == 1;
        }
    }

    /// <summary>All tubes that hang on the lamp, in the order in which they are reached.</summary>
    private List<Pipe> Chain()
    {
        List<Pipe> reached = [allPipes[0]];
        for (var i = 0; i < reached.Count; i++)
            foreach (var plug in Pieces.Cast<Placer>().Where(plug => !plug.IsMoving && !plug.PairedPlacer.IsMoving && PipeOf(plug) == reached[i]))
                if (PipeOf(plug.PairedPlacer) is var next && !reached.Contains(next))
                    reached.Add(next);
        return reached;
    }

    private Pipe PipeOf(Placer plug) => ((Holder)Nodes[plug.At]).pipeofPointer;
}

public sealed class Pipe : Component
{
    /// <summary>Shines as far as the light has come.</summary>
    public Drawable Light = null!;

    internal float Brightness { get => Light.Opacity; set => Light.Opacity = value; }
}

/// <summary>A socket. Plugs fit their own shape.</summary>
public sealed class Holder : Slot
{
    public int HolderTypeIndex;
    public Pipe pipeofPointer = null!;
}

/// <summary>One end of a cord.</summary>
public sealed class Placer : Card
{
    public int placerTypeIndex;
    public Placer PairedPlacer = null!;

    /// <summary>Only one of the two draws it.</summary>
    public Cord? ConnectedRod;

    protected override void LateFrame() => ConnectedRod?.Span(Object.LocalPosition, PairedPlacer.Object.LocalPosition);
}
