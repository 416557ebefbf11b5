using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>One letter on the sheet: a slip as large as its words, with a name and a time.</summary>
public sealed class MessagePresenter : Component
{
    public const float Widest = 620, LineHeight = 35;

    /// <summary>What a slip has above and below its words.</summary>
    public const float Head = 46, Foot = 16;

    /// <summary>From the side where its writer's portrait is.</summary>
    public const float Aside = 112;

    private const float Edge = 24, WidestName = 360, Gap = 28, Step = 24;

    public Label? Nickname, Content, SendTime;
    public PushButton? DeleteButton;
    public SceneObject? Note;

    /// <summary>On the last of several letters of one writer.</summary>
    public SceneObject? Tail, PortraitObject;
    public Avatar? PortraitImage;

    /// <summary>Its own are on the other side.</summary>
    public Side Side;

    [Runtime] public Message Message { get; private set; } = new();

    /// <summary>The player throws it away.</summary>
    public SceneEvent<Message> OnMessageDelete { get; } = new();

    /// <returns>The height that it takes.</returns>
    public float Show(Message message, PlayerRecord writer)
    {
        Message = message;
        (Nickname!.Text, PortraitImage!.Number) = (writer.Name, writer.Avatar);
        (Content!.Text, SendTime!.Text) = (message.Text, message.Time is { } sent ? Host.Language.Write(TimeOnly.FromDateTime(sent)) : "");
        var (name, time, words) = (Math.Min(WidestName, Width(Nickname)), Width(SendTime), Content.SizeIn(Widest));
        // Slips of one size share a picture.
        var width = MathF.Ceiling((Math.Max(words.X, name + Gap + time) + 1) / Step) * Step + 2 * Edge;
        var height = Head + words.Y + Foot;
        Note!.At(Side, Aside, 0, width, height);
        Nickname.At(Side.TopStart, Edge, 12, name + 1, 30);
        SendTime.At(Side.TopEnd, Edge, 12, time + 1, 30);
        Content.At(Side.Top, 0, Head, width - 2 * Edge, words.Y);
        return height;
    }

    public void Redraw(bool asLast) => Tail!.SelfShown = PortraitObject!.SelfShown = asLast;

    protected override void Created() => DeleteButton!.Clicked.Add(() => OnMessageDelete.Raise(Message));

    private static float Width(Label label) => MathF.Ceiling(label.SizeIn(float.PositiveInfinity).X);
}
