using BrindleCove.Content.Kit;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_10;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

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
        (key.Object.Name, key.Object.Require<BrindleCove.Engine.Image>().HitMargin) = ("code-call", -KeyMargin);
        key.Clicked.Calls(Field.Require<TelephoneSolving>().CheckSolving);
    }
}

/// <summary>The telephone: the number below the steaming cup.</summary>
public sealed class TelephonePad() : CallPad(Code, "BG 1 Solving Custom Complete")
{
    internal const string Code = "5073";

    protected override Painting Plate => TelephoneView.Display;

    protected override Painting Call => TelephoneView.Call;

    protected override IReadOnlyList<Painting> Faces { get; } = FacesOf("telephone-digit", 64, TelephoneView.Ink);

    protected override IReadOnlyList<Painting> Keys => TelephoneView.Keys;

    protected override SKPoint Window(int number) => TelephoneView.Window(number);
}

/// <summary>The machine that cuts keys: how high each tooth is, from the bow to the tip.</summary>
public sealed class MachinePad() : CallPad(string.Concat(KeyPanel.Heights), "BG 6 Solving 2 Custom Complete")
{
    protected override Painting Plate => MachineView.Display;

    protected override Painting Call => MachineView.Cut;

    protected override IReadOnlyList<Painting> Faces { get; } = FacesOf("machine-digit", 90, MachineView.Light);

    protected override IReadOnlyList<Painting> Keys => MachineView.Keys;

    protected override SKPoint Window(int number) => MachineView.Window(number);
}
