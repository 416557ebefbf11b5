using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace BrindleCove.Content.Kit;

// What all levels number in the same way: the keys of their texts, and the things that bear them.
public abstract partial class LevelScene
{
    /// <summary>Said while the player looks around.</summary>
    protected string Line(int number) => $"{TextPrefix}_Inter_{number}";

    /// <summary>Said in a conversation.</summary>
    protected string Said(int number) => $"{TextPrefix}_Dia_{number}";

    /// <summary>Something that can be carried. Its icon is called after its constant: ArchiveKey is archive-key-icon.</summary>
    /// <param name="turn">Degrees, clockwise: what is long fits better aslant.</param>
    protected void Item(int id, Prop thing, float turn = 0, [CallerArgumentExpression(nameof(id))] string name = "") =>
        Item(id, IconOf(name, thing, turn));

    /// <summary>The same for the bag. Its things are numbered from 0, in this order.</summary>
    protected void BagThing(int id, Prop thing, float turn = 0, [CallerArgumentExpression(nameof(id))] string name = "") =>
        BagThing($"{TextPrefix}_Bag_{id}", IconOf(name, thing, turn));

    private static Painting IconOf(string name, Prop thing, float turn) =>
        ItemIcon.Of($"{WordsOf().Replace(name, "-").ToLowerInvariant()}-icon", thing with { Turn = thing.Turn + turn });

    [GeneratedRegex("(?<=[a-z])(?=[A-Z0-9])")]
    private static partial Regex WordsOf();

    /// <summary>The tasks on the telephone, one after the other.</summary>
    protected void AllTasks(params IEnumerable<(Painting Open, Painting Done)> tasks)
    {
        foreach (var (task, (open, done)) in tasks.Index())
            Task($"{TextPrefix}_Task_{task}", open, done);
    }

    /// <summary>Pages of help, for locks to name by their numbers.</summary>
    protected void AllHelpPages(params IEnumerable<Painting?> pictures)
    {
        foreach (var (page, picture) in pictures.Index())
            HelpPage($"{TextPrefix}_Hint_{page}", picture);
    }
}
