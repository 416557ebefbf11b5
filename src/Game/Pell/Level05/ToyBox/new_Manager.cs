using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_5.Puzzle_1;

#pragma warning disable CS8981 // scenes know it by this name

/// <summary>The toy box: three rings with strips of pictures. What its middle shows is to be put together at the top, four pictures in turn.</summary>
public sealed class new_Manager : DialBoard
{
    private const int Strips = 6;
    private const float WholeTurn = 360, TurnSeconds = 0.5f;

    public new_Manager() => (Marker, StartsAnew) = ("puzzlecompleted", false);

    /// <summary>The pictures in their order.</summary>
    public List<RingPicture> Wanted = [];

    /// <summary>Stands at the number of pictures that were put together.</summary>
    public CycleCell Count = null!;

    /// <summary>The middle. It whirls round to the next picture.</summary>
    public SceneObject boxSprite = null!;

    protected override bool IsSolved()
    {
        if (!Wanted[Count.At].Steps.Select((step, ring) => (Pieces[ring].At - step) % Strips == 0).All(fits => fits))
            return false;
        Count.Put(Count.At + 1);
        if (Count.At == Wanted.Count)
            return true;
        Play(1);
        boxSprite.TurnBy(-WholeTurn, TurnSeconds);
        Changed();
        return false;
    }

    protected override void Changed()
    {
        var shown = Math.Min(Count.At, Wanted.Count - 1);
        for (var i = 0; i < Wanted.Count; i++)
            (Wanted[i].Middle.Opacity, Wanted[i].Done.Opacity) = (i == shown ? 1 : 0, i < Count.At ? 1 : 0);
    }
}

/// <summary>A picture that the rings can show.</summary>
public sealed class RingPicture
{
    /// <summary>Steps at which each ring shows it at the top, from the outermost.</summary>
    public List<int> Steps = [];

    /// <summary>Seen in the middle while it is wanted, and beside the box once it was put together.</summary>
    public Drawable Middle = null!, Done = null!;
}
