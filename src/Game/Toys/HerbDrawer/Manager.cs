using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Toys;

namespace Pell_Common.ExtraHex;

/// <summary>
/// The herb drawer: the player lays down one thing after the other. Three that touch become one of the next kind, which may join others
/// in turn. It goes on until the drawer is full.
/// </summary>
public sealed class Manager : Component
{
    /// <summary>Kinds that come by themselves.</summary>
    private const int Lowest = 3;

    private const int Enough = 3;

    private const float ChainSeconds = 0.1f, CallSeconds = 0.12f, LookSeconds = 0.7f, LossSeconds = 0.5f, BeckonSeconds = 3;

    /// <summary>Notes a drawer that isn't full: stars, the thing that waits, then place and kind of all others in the order in which they came.</summary>
    private const string Drawer = "Drawer";

    private readonly List<Card> presentCards = [];

    private Card? SpwanedObject;

    /// <summary>The kind that comes after it, counted from 0: who sees it can plan.</summary>
    private int coming;
    private int bells;

    public EarnedCoinsPuzzleManager? earnedCoins;
    public ToyFrame? Toy;

    /// <summary>A group for each kind, the lowest first, with all cards of that kind in it.</summary>
    public List<SceneObject> Types = [];

    public List<Point> allPoints = [];

    /// <summary>A new card lies there.</summary>
    public SceneObject? spwanPoint;

    /// <summary>How near a card must be to a compartment to fall into it.</summary>
    public float Reach = 80;

    /// <summary>Seconds in which a group flies together, and how much it shakes.</summary>
    public float duration = 0.25f, shakeMagnitude = 4;

    /// <summary>Shows what comes next, by one of these.</summary>
    public Image? NextThing;

    public List<Picture> Looks = [];

    public AudioSource? Sound;

    /// <summary>A card is laid down.</summary>
    public SoundClip? Rustle;

    /// <summary>A step higher for each merge of a chain.</summary>
    public List<SoundClip> Bells = [];

    /// <summary>Slides over the drawer when it is full.</summary>
    public SceneObject? Lid;

    [Runtime] public bool canPlay { get; private set; }

    /// <summary>Merges of this game. Each has brought a star.</summary>
    [Runtime] public int CoinsCount { get; private set; }

    public void canplay(bool can) => canPlay = can;

    /// <summary>Empties the drawer and begins anew.</summary>
    public void resetGame()
    {
        StopRoutines();
        Toy!.Counter!.RunTo(CoinsCount = 0);
        foreach (var card in presentCards)
            card.Leave();
        presentCards.Clear();
        SpwanedObject?.Leave();
        coming = Host.Random.Next(Lowest);
        Lid!.MoveLocalTo(new(0, Lid!.Box!.Height), 0.3f);
        spwanObjects();
        canPlay = true;
        Run(Beckon());
    }

    /// <summary>The drawer is as the player has left it.</summary>
    protected override void Started()
    {
        resetGame();
        if (earnedCoins!.NoteOf(Drawer)?.Split(' ').Select(int.Parse).ToArray() is not [var stars, var waiting, .. var things])
            return;
        Toy!.Counter!.RunTo(CoinsCount = stars);
        earnedCoins.EarnCoinManager?.RunStars = stars;
        SpwanedObject!.Leave();
        spwanObjects(waiting);
        foreach (var thing in things.Chunk(2))
            Put(Spare(thing[1] - 1)!, allPoints[thing[0]]);
        if (presentCards.Count == 0)
            return;
        canPlay = false;
        searchMatches(isLaid: false);       // it may have been left between two bells
    }

    private void Put(Card card, Point point)
    {
        (card.CurrentPoint, point.card) = (point, card);
        presentCards.Add(card);
        (card.Object.LocalPosition, card.Object.LocalScale) = (point.Object.LocalPosition, Vector2.One);
        card.Object.Show();
    }

    private void Remember() => earnedCoins!.Note(Drawer, string.Join(' ',
        presentCards.SelectMany(card => new[] { allPoints.IndexOf(card.CurrentPoint!), card.value }).Prepend(SpwanedObject!.value).Prepend(CoinsCount)));

    // ---- one thing after the other

    private void spwanObjects(int value = 0)
    {
        SpwanedObject = Spare(value > 0 ? value - 1 : coming);
        coming = Host.Random.Next(Lowest);
        NextThing!.Picture = Looks[coming];
        NextThing.Object.PunchScale(0.2f, 0.25f, 1);
        SpwanedObject!.Object.LocalPosition = spwanPoint!.LocalPosition;
        SpwanedObject.Object.LocalScale = new(0.4f);
        SpwanedObject.Object.Show();
        SpwanedObject.Object.ScaleTo(1, 0.2f).With(Ease.OutBack);
    }

    private Card? Spare(int type) => Types[type].Children.FirstOrDefault(card => !card.SelfShown)?.Get<Card>();

    /// <summary>Until the first thing is laid down it hops towards the drawer.</summary>
    private IEnumerator<Wait> Beckon()
    {
        while (presentCards.Count == 0)
        {
            yield return Wait.Seconds(BeckonSeconds);
            if (presentCards.Count == 0 && SpwanedObject is { isDragging: false } card)
                card.Object.MoveLocalTo(card.Object.LocalPosition + new Vector2(20, 46), 0.22f).With(Ease.OutQuad).Then(card.Return);
        }
    }

    /// <summary>Shows where a thing would have company.</summary>
    internal void Lifted(Card card)
    {
        foreach (var point in allPoints.Where(point => point.isEmpty))
            point.Light!.FadeTo(point.Group(card.value).Count switch { 0 => 0, 1 => 0.45f, _ => 1 }, 0.12f);
    }

    internal void Dropped(Card card)
    {
        allPoints.ForEach(point => point.Light!.FadeTo(0, 0.12f));
        var near = allPoints.MinBy(point => Vector2.Distance(point.Object.LocalPosition, card.Object.LocalPosition))!;
        if (Vector2.Distance(near.Object.LocalPosition, card.Object.LocalPosition) > Reach)
        {
            card.Return();
        }
        else if (!near.isEmpty)
        {
            near.card!.Refuse();
            card.Return();
        }
        else
        {
            Lay(card, near, 0.06f);
        }
    }

    /// <summary>The player touches a compartment: the waiting thing comes.</summary>
    internal void Call(Point point)
    {
        if (!canPlay || SpwanedObject is not { isDragging: false } card)
            return;
        if (point.isEmpty)
            Lay(card, point, CallSeconds);
        else
            point.card!.Refuse();
    }

    private void Lay(Card card, Point point, float seconds)
    {
        (card.CurrentPoint, point.card) = (point, card);
        card.Object.KillTweens();
        card.Object.LocalScale = Vector2.One;
        card.Object.MoveLocalTo(point.Object.LocalPosition, seconds);
        presentCards.Add(card);
        Sound!.PlayOneShot(Rustle!);
        bells = 0;
        canPlay = false;
        After(seconds, () => searchMatches(isLaid: true));
    }

    // ---- three of a kind

    /// <param name="isLaid">By the player: another thing is due.</param>
    private void searchMatches(bool isLaid)
    {
        var last = presentCards[^1];
        var matched = last.CurrentPoint!.Group(last.value);
        matched.Add(last);
        if (matched.Count >= Enough)
        {
            Run(MoveAndScale([.. matched], last));
        }
        else if (allPoints.TrueForAll(point => !point.isEmpty))
        {
            Run(loose());
            return;
        }
        else
        {
            canPlay = true;
        }
        if (!isLaid)
            return;
        spwanObjects();
        Remember();
    }

    private IEnumerator<Wait> MoveAndScale(List<Card> matched, Card last)
    {
        Sound!.PlayOneShot(Bells[Math.Min(bells++, Bells.Count - 1)]);
        var goal = last.Object.LocalPosition;
        var starts = matched.ConvertAll(card => card.Object.LocalPosition);
        for (var elapsed = 0f; elapsed < duration;)
        {
            yield return Wait.Frame;
            elapsed += Clock.Delta;
            var share = Math.Clamp(elapsed / duration, 0, 1);
            for (var i = 0; i < matched.Count; i++)
            {
                var shake = new Vector2(Host.Random.NextSingle() - 0.5f, Host.Random.NextSingle() - 0.5f) * 2 * shakeMagnitude;
                matched[i].Object.LocalPosition = Vector2.Lerp(starts[i], goal, share) + shake;
                matched[i].Object.LocalScale = new(1 - share);
            }
        }
        var point = last.CurrentPoint!;
        foreach (var card in matched)
        {
            card.Leave();
            presentCards.Remove(card);
        }
        var made = last.value < Types.Count ? Spare(last.value) : null;
        if (made is not null)
        {
            Put(made, point);
            made.Object.LocalScale = new(0.3f);
            made.Object.ScaleTo(1, 0.18f).With(Ease.OutBack);
        }
        Toy!.Counter!.RunTo(++CoinsCount);
        earnedCoins!.GiveCoinsRuntime(1, point.Object);
        Remember();
        yield return Wait.Seconds(ChainSeconds);
        if (made is null)
            canPlay = true;
        else
            searchMatches(isLaid: false);
    }

    /// <summary>The drawer is full and slides shut.</summary>
    private IEnumerator<Wait> loose()
    {
        canPlay = false;
        earnedCoins!.Note(Drawer, null);
        yield return Wait.Seconds(LookSeconds);
        Lid!.MoveLocalTo(Vector2.Zero, 0.35f).With(Ease.InQuad);
        yield return Wait.Seconds(LossSeconds);
        earnedCoins!.ShowCurrentPuzzleRestartPanel();
    }
}
