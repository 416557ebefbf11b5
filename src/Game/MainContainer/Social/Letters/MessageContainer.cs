using System.Numerics;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// The letters of one friend, the newest at the foot. However many there are, only those in sight have slips; how high another is shows when
/// it comes into sight, and until then it is guessed.
/// </summary>
public sealed class MessageContainer : Component
{
    private const float Spacing = 12, Margin = 8, NearEnd = 40;
    private const float Letter = 13.5f, WideLetter = 26;
    private const char FirstWide = '\u2E80';

    private sealed class Row(Message message)
    {
        public Message Message => message;
        public MessagePresenter? Slip;
        public float Height = Guess(message);

        /// <summary>From the foot of the sheet up to its own.</summary>
        public float Foot;

        /// <summary>The next letter is another's.</summary>
        public bool IsLast;
    }

    private readonly List<Row> rows = [], shown = [];
    private readonly Stack<MessagePresenter> _messagePool = [], _ownerMessagePool = [];
    private PlayerRecord? writer;
    private float lastLow = float.NaN;

    public ScrollView? ScrollView;

    /// <summary>What slips are copies of: a friend's, and the player's own.</summary>
    public MessagePresenter? MessagePrefab, ChatOwnerMessagePrefab;

    /// <summary>The player throws one away. It is off the sheet already.</summary>
    public SceneEvent<Message> Deleted { get; } = new();

    [Runtime] public int Count => rows.Count;

    /// <summary>The newest in sight.</summary>
    public Message? LastVisible => shown.Count > 0 ? shown[0].Message : null;

    /// <summary>Other letters, with the newest in sight.</summary>
    public void Show(PlayerRecord friend, IEnumerable<Message> messages)
    {
        ClearMessages();
        writer = friend;
        rows.AddRange(messages.Select(message => new Row(message)));
        ShowEnd();
    }

    /// <summary>One more. Whoever reads old ones goes on reading, unless he wrote it himself.</summary>
    public void AddMessageUI(Message message)
    {
        var isAtEnd = Low < NearEnd || IsOwn(message);
        rows.Add(new(message));
        if (isAtEnd)
            ShowEnd();
        else
            Pile();
    }

    public void ClearMessages()
    {
        foreach (var row in shown)
            PutAway(row);
        shown.Clear();
        rows.Clear();
    }

    protected override void Created() => LocalizationManager.OnLocalizationChanged += Renew;

    protected override void Destroyed() => LocalizationManager.OnLocalizationChanged -= Renew;

    protected override void LateFrame()
    {
        if (Low != lastLow)
            ShowRows();
    }

    private static string Own => PellUserProfileManager.Own.Id;

    /// <summary>The window's lower edge over the foot of the sheet.</summary>
    private float Low => ScrollView!.Object.AddBox().Min.Y - Object.LocalPosition.Y;

    private static bool IsOwn(Message message) => message.Sender == Own;

    private void Renew()
    {
        foreach (var row in shown)
            PutAway(row);
        shown.Clear();
        ShowRows();
    }

    // What comes into sight may be higher than it was thought to be.
    private void ShowEnd()
    {
        for (var pass = 0; pass < 2; pass++)
        {
            Pile();
            ScrollView!.Position = ScrollView.Position with { Y = 0 };
            ShowRows();
        }
    }

    private void ShowRows()
    {
        var (low, high) = (Low, Low + ScrollView!.Object.AddBox().Height);
        foreach (var row in shown.Where(row => row.Foot > high || row.Foot + row.Height < low).ToList())
        {
            PutAway(row);
            shown.Remove(row);
        }
        var isGuessWrong = false;
        var index = rows.FindLastIndex(row => row.Foot + row.Height >= low);
        for (var foot = index < 0 ? 0 : rows[index].Foot; index >= 0 && foot <= high; index--)
        {
            var row = rows[index];
            if (row.Slip is null)
            {
                var height = TakeOut(row);
                isGuessWrong |= height != row.Height;
                row.Height = height;
            }
            foot += row.Height + Spacing;
        }
        shown.Sort((one, other) => one.Foot.CompareTo(other.Foot));
        if (isGuessWrong)
            Pile();
        else
            PlaceSlips();
        lastLow = low;
    }

    /// <summary>Lays all letters over each other from the foot of the sheet. What the player looks at stays where it is.</summary>
    private void Pile()
    {
        var held = shown.Count > 0 && Low >= NearEnd ? shown[^1] : null;
        var before = held?.Foot ?? 0;
        var foot = Margin;
        for (var i = rows.Count - 1; i >= 0; i--)
        {
            rows[i].Foot = foot;
            rows[i].IsLast = i == rows.Count - 1 || rows[i].Message.Sender != rows[i + 1].Message.Sender;
            foot += rows[i].Height + Spacing;
        }
        Object.AddBox().Height = foot - Spacing + Margin;
        if (held is not null && held.Foot != before)
            Object.LocalPosition -= new Vector2(0, held.Foot - before);
        PlaceSlips();
    }

    private void PlaceSlips()
    {
        foreach (var row in shown)
        {
            var box = row.Slip!.Object.AddBox();
            (box.SizeDelta, box.Offset) = (new(0, row.Height), new(0, row.Foot));
            row.Slip.Redraw(row.IsLast);
        }
    }

    private float TakeOut(Row row)
    {
        var (pool, template) = IsOwn(row.Message) ? (_ownerMessagePool, ChatOwnerMessagePrefab!) : (_messagePool, MessagePrefab!);
        if (!pool.TryPop(out var slip))
        {
            slip = template.Object.Copy(Object).Require<MessagePresenter>();
            slip.OnMessageDelete.Add(Delete);
        }
        row.Slip = slip;
        shown.Add(row);
        slip.Object.Show();
        return slip.Show(row.Message, IsOwn(row.Message) ? PellUserProfileManager.Own : writer!);
    }

    private void PutAway(Row row)
    {
        row.Slip!.Object.Hide();
        (IsOwn(row.Message) ? _ownerMessagePool : _messagePool).Push(row.Slip);
        row.Slip = null;
    }

    private void Delete(Message message)
    {
        var row = shown.Find(row => row.Message == message);
        if (row is null)
            return;
        PutAway(row);
        shown.Remove(row);
        rows.Remove(row);
        Pile();
        ScrollView!.Position = Vector2.Clamp(ScrollView.Position, default, Vector2.One);
        ShowRows();
        Deleted.Raise(message);
    }

    private static float Guess(Message message)
    {
        var width = 0f;
        foreach (var letter in message.Text)
            width += letter < FirstWide ? Letter : WideLetter;
        return MessagePresenter.Head + MessagePresenter.Foot + MessagePresenter.LineHeight * MathF.Ceiling(width / MessagePresenter.Widest);
    }
}
