using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level11;

public static class Level11Paintings
{
    /// <summary>The tasks: open, and done.</summary>
    internal static IReadOnlyList<(Painting Open, Painting Done)> Tasks { get; } =
    [
        (ItemIcon.Of("lens-task", Lenses.Borrowed(hasLabel: false)), ItemIcon.Of("borrowed-task", Lenses.Borrowed())),
        (ItemIcon.Of("pencil-task", Finds.FountainPen), ItemIcon.Of("note-task", MuseumThings.MyNote)),
    ];
}
