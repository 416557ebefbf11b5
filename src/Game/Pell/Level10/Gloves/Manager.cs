using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_10.Solving_02;

/// <summary>Two discs with a glove of each pair. The pair on the hook has to stand at the top of both; then the next one hangs there.</summary>
public sealed class Manager : DialBoard
{
    private const int PairClip = 1;
    private const float Seconds = 0.3f;

    public Hook Hook = null!;

    public Disk Disk1 = null!, Disk2 = null!;

    protected override bool IsSolved() => Hook.At == Hook.Answer;

    protected override void Changed()
    {
        if (!IsAtRest || IsSolved() || Disk1.Top != Hook.Wanted || Disk2.Top != Hook.Wanted)
            return;
        Play(PairClip);
        Move(Hook, Hook.At + 1, Seconds);
    }
}

/// <summary>Gloves in a circle, by what pair they are of. The first one is at the top.</summary>
public sealed class Disk : Dial
{
    public List<int> Cards = [];

    public Disk() => StandsAnywhere = true;

    /// <summary>The short way round.</summary>
    internal void Bring(int card)
    {
        var steps = ((-card - At) % Cards.Count + Cards.Count) % Cards.Count;
        ((DialBoard)Board).Push(this, steps > Cards.Count / 2 ? steps - Cards.Count : steps);
    }

    internal int Top => Cards[(Cards.Count - At % Cards.Count) % Cards.Count];
}

/// <summary>A touch brings it to the top.</summary>
public sealed class Glove : Component, IClickHandler
{
    public Disk Disk = null!;
    public int Card;

    public void Clicked(PointerEvent pointer) => Disk.Bring(Card);
}

/// <summary>Shows the wanted pair. What was found is gone from both discs.</summary>
public sealed class Hook : Piece
{
    /// <summary>Pairs, in their order.</summary>
    public List<int> Order = [];

    /// <summary>A picture for each of them.</summary>
    public List<Drawable> Pictures = [];

    /// <summary>The two gloves of each.</summary>
    public List<Drawable> Found = [];

    internal int Wanted => At < Order.Count ? Order[At] : -1;

    protected override void Stand()
    {
        foreach (var (thing, opacity) in Looks)
            thing.Opacity = opacity;
    }

    protected override Tween Travel(float seconds)
    {
        var change = Object.Sequence();
        foreach (var (thing, opacity) in Looks)
            change.Along(thing.FadeTo(opacity, seconds));
        return change;
    }

    private IEnumerable<(Drawable Thing, float Opacity)> Looks =>
        Pictures.Select((picture, i) => (picture, i == At ? 1f : 0)).Concat(Found.Select((glove, i) => (glove, i / 2 < At ? 0f : 1)));
}
