using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The last pages of the log: what the keeper did lately, and a drawing of the iron box with three flags below
/// it.</summary>
internal sealed class LogBookView : CloseUp
{
    private static readonly string[] Lines =
    [
        "Monday. Fog. Rang the bell.", "Tuesday. Fog. It rang back.", "Wednesday. Out of soup.", "Thursday. Locked the weight",
        "into the box, the box into", "the chest. Hid the number", "in the flags. Very clever.",
        "Friday. Forgot the number.", "The chart hangs upstairs.",
    ];

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.VelvetGround(Whole, new(36, 46, 80));
        var book = Whole.Shrink(120, 90);
        p.Shadow(book, 20, 0.8f);
        p.Shape(book.Shrink(-16), Material.Leather, 18);
        foreach (var page in new[] { book.Cell(0, 2, 1), book.Cell(1, 2, 1) })
        {
            p.Shape(page, Material.Parchment, 4, depth: 0.5f);
            p.Hollow(page, 16, 0.25f);
        }
        for (var i = 0; i < Lines.Length; i++)
            p.Text(Lines[i], book.Left + 48, book.Top + 92 + i * 64, 28, new(66, 42, 48), anchor: 0);
        var right = book.Cell(1, 2, 1);
        using (var ink = Paths.Parse("M-90 60L-90 -40L-70 -70L70 -70L90 -40L90 60ZM-90 -40L90 -40M-30 -10L30 -10L30 24L-30 24Z",
            right.MidX, right.Top + 210, 1.4f))
            p.Line(ink, new(66, 42, 48), 5);
        for (var i = 0; i < BoxKeypad.Code.Length; i++)
            p.SignalFlag(Paths.Rect(right.Left + 46 + i * 142, right.Top + 390, 122, 84), BoxKeypad.Code[i] - '0');
    });
}
