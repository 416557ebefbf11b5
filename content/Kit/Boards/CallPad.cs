using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Kit;

/// <summary>Digits, and a key that says when they are all there.</summary>
public abstract class CallPad(string code, string marker) : CodePad(code, marker)
{
    /// <summary>The last key.</summary>
    protected abstract Painting Call { get; }

    protected override CodeBoard AddBoard() => Field.Add<TelephoneSolving>();

    protected override void Arrange()
    {
        base.Arrange();
        var key = Button(Call, new(Call.Area.MidX, Call.Area.MidY));
        (key.Object.Name, key.Object.Require<Image>().HitMargin) = ("code-call", -KeyMargin);
        key.Clicked.Calls(Field.Require<TelephoneSolving>().CheckSolving);
    }
}
