using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>
/// A code that is typed, by keys of its own or on the keyboard: each sign goes into the next place, and a full row is right or is cleared.
/// Places are cells that show nothing at first. Clip 0 is a key, clip 1 a wrong code.
/// </summary>
public class CodeBoard : Board
{
    private const float TypeSeconds = 0.08f, WrongSeconds = 0.7f;
    private const int WrongClip = 1;

    /// <summary>All signs are typed, and they are wrong.</summary>
    public SceneEvent Refused = new();

    protected override bool IsOneTry => true;

    /// <summary>The digits typed so far.</summary>
    public string Code => string.Concat(Pieces.Where(place => place.At != 0).Select(place => place.At - 1));

    /// <summary>The key of a keyboard that types the first sign; those after it type the others. Nothing, if no key shows them.</summary>
    protected virtual Key FirstKey => Key.D0;

    private int Signs => FirstKey == Key.None ? 0 : ((CycleCell)Pieces[0]).Looks.Count - 1;

    private int Typed => Pieces.Count(place => place.At != 0);

    private bool IsFull => Typed == Pieces.Count;

    /// <summary>The code is to be judged. On some boards the player says when.</summary>
    protected virtual bool IsDue => IsFull;

    internal void Type(int sign)
    {
        if (!IsReady || IsFull)
            return;
        Play(0);
        Move(Pieces[Typed], sign + 1, TypeSeconds);
    }

    public void Delete()
    {
        if (!IsReady || IsDue || Typed == 0)
            return;
        Play(0);
        Move(Pieces[Typed - 1], 0, TypeSeconds);
    }

    protected override void Frame()
    {
        if (Object.GetAbove<SolvingManager>() is { CanBePlayed: false })
            return;
        for (var sign = 0; sign < Signs; sign++)
            if (Host.Keyboard.WentDown(FirstKey + sign))
                Type(sign);
        if (Host.Keyboard.WentDown(Key.Backspace))
            Delete();
    }

    protected override void Changed()
    {
        if (!IsAtRest || !IsDue || IsSolved())
            return;
        Play(WrongClip);
        Refused.Raise();
        Pieces.ForEach(place => place.Refuse());
        After(WrongSeconds, ResetBoard);
    }

    protected override void LetGo()
    {
        base.LetGo();
        Cancel(ResetBoard);
    }
}

public sealed class CodeKey : Component, IPressHandler
{
    /// <summary>Its number among the signs, from 0.</summary>
    public int Sign;

    public void Pressed(PointerEvent pointer) => Object.GetAbove<CodeBoard>()!.Type(Sign);
}
