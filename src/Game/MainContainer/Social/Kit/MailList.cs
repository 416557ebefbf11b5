using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// What others have left for the player, a row for each. A row goes as soon as it is answered, and comes back when the answer was lost
/// on its way.
/// </summary>
public abstract class MailList<T> : Component where T : class, new()
{
    private readonly HashSet<string> answered = [];
    private IReadOnlyList<Document<T>> received = [], open = [];
    private IDisposable? listener;

    public PlayerList? Players;
    public PassingNote? Note;

    protected static string Own => PellUserProfileManager.Own.Id;

    protected abstract Mailbox<T> Mail { get; }

    /// <summary>Key of the sentence for an empty list.</summary>
    protected abstract string IfNone { get; }

    /// <summary>Shows what came by itself, as the pictures of the page do.</summary>
    public void Show(IReadOnlyList<Document<T>> letters)
    {
        // No game writes such a thing. It must not stand among what waits for ever.
        foreach (var letter in letters.Where(letter => SenderOf(letter.Content) is null && answered.Add(letter.Id)))
            _ = Mail.Remove(Own, letter.Id);
        received = letters;
        open = [.. received.Where(letter => !answered.Contains(letter.Id))];
        Players!.Show([.. open.Select(letter => SenderOf(letter.Content)!)], IfNone);
    }

    /// <summary>Null for what makes no sense.</summary>
    protected abstract PlayerRecord? SenderOf(T letter);

    /// <summary>Adds to a row what the letter brings.</summary>
    protected virtual void Dress(PlayerRow row, T letter) { }

    /// <summary>A button of a row was pressed.</summary>
    protected abstract void Choose(Document<T> letter, int button);

    /// <param name="deed">Tells whether the answer has arrived.</param>
    protected async void Answer(Document<T> letter, Func<Task<bool>> deed)
    {
        Hide(letter);
        if (await deed() || !this.Exists())
            return;
        answered.Remove(letter.Id);
        Show(received);
        Note!.Say("People_No_Answer");
    }

    protected void Hide(Document<T> letter)
    {
        answered.Add(letter.Id);
        Show(received);
    }

    protected override void Created()
    {
        Players!.Dress = (row, place) => Dress(row, open[place].Content);
        Players.Chosen = (place, button) => Choose(open[place], button);
        Players.Again!.Clicked.Add(Fetch);
    }

    protected override void Started()
    {
        Fetch();
        listener = Mail.Listen(Own, Show);
    }

    protected override void Destroyed() => listener?.Dispose();

    private async void Fetch()
    {
        Players!.Wait();
        var letters = await Mail.Load(Own);
        if (!this.Exists())
            return;
        if (letters is null)
            Players.Fail();
        else
            Show(letters);
    }
}
