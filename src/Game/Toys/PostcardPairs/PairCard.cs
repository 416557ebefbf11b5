using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace BrindleCove.Game.Toys;

/// <summary>
/// A card on its table, a little crooked. It rises while it turns, and so its shadow shrinks and moves away. Its object stays where it
/// is; only what is seen moves.
/// </summary>
public abstract class PairCard : Control
{
    /// <summary>Degrees to either side.</summary>
    private const float Crooked = 2;

    private const float DealSeconds = 0.35f, StampSeconds = 0.14f, HopSeconds = 0.32f, Together = 4, Detour = 90;

    private static readonly Vector2 shadowAway = new(4, -7), shadowMoves = new(16, -22);

    /// <summary>How far it rises under the pointer, and where the keys have come to.</summary>
    private const float UnderPointer = 0.3f, InFocus = 0.9f, RiseSeconds = 0.15f;

    private float turn, rise, hover;
    private Vector2 slide;

    /// <summary>The card as it is seen.</summary>
    public Sheet? spriteRendenrer;

    /// <summary>Its face in this level.</summary>
    [Runtime] public Picture? answerSprite;

    public Picture? defaultSprite;

    /// <summary>Seconds for half a turn.</summary>
    public float rotationDuration = 0.15f;

    public PairTable? manager;

    /// <summary>Two cards of a table have the same.</summary>
    public int id;

    /// <summary>Lies face up, or is about to.</summary>
    [Runtime] public bool isOpened;

    public Image? Shadow;

    /// <summary>Lands on the card when its pair is found.</summary>
    public Image? Mark;

    public bool IsResting => turn == 0 && slide == Vector2.Zero;

    /// <summary>Answers at the touch, not when the finger leaves.</summary>
    public override void Pressed(PointerEvent pointer)
    {
        base.Pressed(pointer);
        Press();
    }

    public override void Press() => manager!.Touch(this);

    /// <summary>Comes from the hand that deals.</summary>
    internal void Lie(float after, bool isFaceUp)
    {
        Object.KillTweens();
        StopRoutines();
        isOpened = IsClosing = false;
        (turn, rise, hover) = (0, 0, 0);
        Show(isFaceUp);
        spriteRendenrer!.Lift = 0;
        Mark!.Opacity = 0;
        Object.LocalAngle = Host.Random.NextSingle() * 2 * Crooked - Crooked;
        var way = Pace.IsCalm(Host) ? default : new Vector2(0, -900) - Object.LocalPosition;
        Slide(way);
        this.Change(1, 0, DealSeconds, share => Slide(way * share)).After(after);
    }

    internal IEnumerator<Wait> Turn(bool isFaceUp)
    {
        spriteRendenrer!.Lift = 0;
        yield return this.Change(0, 90, rotationDuration, Lean).With(Ease.Linear);
        Show(isFaceUp);
        yield return this.Change(-90, 0, rotationDuration, Lean).With(Ease.Linear);
    }

    internal bool IsClosing { get; private set; }

    internal void Close(float after)
    {
        IsClosing = true;
        Run(Closing(after));
    }

    /// <summary>Its pair is found: they move together, and the postmark falls.</summary>
    internal void Join(PairCard other)
    {
        var way = Vector2.Normalize(other.Object.LocalPosition - Object.LocalPosition) * Together;
        this.Change(0, 1, StampSeconds, share => Slide(way * share));
        var mark = Mark!.Object;
        mark.LocalAngle = Host.Random.NextSingle() * 24 - 12;
        mark.LocalScale = new(1.8f);
        mark.ScaleTo(1, StampSeconds).With(Ease.InQuad);
        Mark.FadeTo(1, StampSeconds).With(Ease.InQuad);
    }

    /// <summary>The whole table is found.</summary>
    internal void Cheer(float after)
    {
        this.Change(0, 180, HopSeconds, angle => Rise(MathF.Sin(angle * MathF.PI / 180))).With(Ease.Linear).After(after);
        Mark!.Object.PunchScale(0.35f, HopSeconds, 1).After(after);
    }

    /// <summary>Is lifted by a thief's hand, and laid down in another place. It makes way for the card that comes from there.</summary>
    internal void Steal(Vector2 place, float seconds)
    {
        Object.MoveToFront();
        var (start, way) = (Object.LocalPosition, place - Object.LocalPosition);
        var aside = Vector2.Normalize(new Vector2(way.Y, -way.X)) * Detour;
        this.Change(0, 180, seconds, angle =>
        {
            var (height, forth) = Angles.SinCos(angle);
            Object.LocalPosition = start + way * (1 - forth) / 2 + aside * height;
            Rise(1.6f * height);
        }).With(Ease.InOutSine);
    }

    /// <summary>Was touched too early.</summary>
    internal void Nod() => this.Change(1, 0, 0.15f, share => Rise(-0.35f * share));

    protected override void Frame()
    {
        var wanted = ShowsFocus ? InFocus : !isOpened && State == ControlState.Hover ? UnderPointer : 0;
        if (hover == wanted)
            return;
        hover = Motion.Towards(hover, wanted, Clock.Delta / RiseSeconds);
        Place();
    }

    private IEnumerator<Wait> Closing(float after)
    {
        yield return Wait.Seconds(after);
        Mark!.FadeTo(0, rotationDuration);
        yield return Wait.For(Turn(isFaceUp: false));
        isOpened = IsClosing = false;
        Slide(default);
    }

    private void Show(bool isFaceUp) =>
        (spriteRendenrer!.Picture, spriteRendenrer.Under) = isFaceUp ? (answerSprite, defaultSprite) : (defaultSprite, answerSprite);

    private void Rise(float height)
    {
        rise = height;
        Place();
    }

    private void Slide(Vector2 way)
    {
        slide = way;
        Place();
    }

    private void Lean(float degrees)
    {
        turn = degrees;
        Place();
    }

    private void Place()
    {
        var (sin, cos) = Angles.SinCos(turn);
        var height = hover + rise + MathF.Abs(sin);
        var card = spriteRendenrer!.Object;
        card.Tilt = new(14 * MathF.Abs(sin), turn);
        card.LocalScale = new(1 + 0.08f * height);
        card.LocalPosition = slide + new Vector2(0, 12 * height);
        var shadow = Shadow!.Object;
        shadow.LocalScale = new Vector2(cos, 1) * (1 - 0.1f * height);
        shadow.LocalPosition = slide + shadowAway + shadowMoves * height;
        Shadow.Opacity = 1 - 0.4f * Math.Clamp(height, 0, 1);
    }
}
