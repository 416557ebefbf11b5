namespace BrindleCove.Content.Kit;

// What all levels number in the same way: the keys of their texts, and the things that bear them.
public abstract partial class LevelScene
{
    /// <summary>Said while the player looks around.</summary>
    protected string Line(int number) => $"{TextPrefix}_Inter_{number}";

    /// <summary>Said in a conversation.</summary>
    protected string Said(int number) => $"{TextPrefix}_Dia_{number}";

    /// <summary>All that can be carried, numbered from 0.</summary>
    protected void AllItems(IEnumerable<Painting> icons)
    {
        foreach (var (item, icon) in icons.Index())
            Item(item, icon);
    }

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
