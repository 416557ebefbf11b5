using System.Numerics;
using BrindleCove.Engine;
using Pell_Common;

namespace BrindleCove.Game.Toys;

/// <summary>
/// Cards lie face down, and the player turns two at a time: equal ones stay open, others turn back. The rules of both card toys.
/// </summary>
public abstract class PairTable : Component
{
    private const float CheckSeconds = 0.1f, ResetSeconds = 0.5f, WaveSeconds = 0.2f, DealSeconds = 0.4f;

    /// <summary>How long a wrong pair can be looked at. A touch ends it.</summary>
    private const float LookSeconds = 0.6f;

    /// <summary>How long a hard table shows its faces before the game, and how much longer for each card. A touch ends it.</summary>
    private const float FirstLook = 1.5f, LookForEach = 0.25f;

    /// <summary>
    /// So many mistakes are forgiven; after each further one two neighbours change places, before the player's eyes. In the first levels they
    /// don't.
    /// </summary>
    private const int Forgiven = 2, FriendlyLevels = 3;

    private const float ChangeSeconds = 1.2f;

    private const int FingerClip = 0, CardClip = 1, StampClip = 2;

    private bool isLooking;
    private int mistakes;

    /// <summary>Touched a little too early: it is turned as soon as that can be.</summary>
    private PairCard? next;

    // The cards of each table; two of them share a number
    public List<PairCard> PointsStage1 = [], PointsStage2 = [], PointsStage3 = [], PointsStage4 = [], PointsStage5 = [];
    public List<PairCard> PointsStage6 = [], PointsStage7 = [], PointsStage8 = [], PointsStage9 = [], PointsStage10 = [];

    /// <summary>What holds the cards of each table. Only one is shown.</summary>
    public List<SceneObject> ChangeObjs = [];

    /// <summary>How many cards each table has.</summary>
    public List<int> stages = [];

    [Runtime] public int stage, LevelId = 1;
    [Runtime] public PairCard? firstPoint, secondPoint;

    /// <summary>A card is turning, or a wrong pair turns back: the table waits.</summary>
    [Runtime] public bool isRotating, isReseting;

    /// <summary>A wrong pair closes the whole table. In return it shows all cards first.</summary>
    public bool isHard;

    [Runtime] public RandomCatagory randomCatagory;
    public List<Picture> NumberOnlySprites = [], ColorOnlySprites = [], NumberColorOnlySprites = [], SymbolOnlySprites = [], SymbolColorOnlySprites = [];

    public EarnedCoinsPuzzleManager? earnedCoinsPuzzleManager;

    public ToyFrame? Toy;

    /// <summary>A finger on a card, a card that turns, a postmark.</summary>
    public List<SoundClip> AudioClips = [];

    public AudioSource? audioSource;

    /// <summary>The back of every card.</summary>
    public Picture? defaut;

    /// <summary>Raised by a wrong pair.</summary>
    public SceneEvent Mistaken = new();

    private List<PairCard>[] Tables =>
    [
        PointsStage1, PointsStage2, PointsStage3, PointsStage4, PointsStage5,
        PointsStage6, PointsStage7, PointsStage8, PointsStage9, PointsStage10,
    ];

    internal List<PairCard> Cards => Tables[stage];

    private bool IsWon => Cards.Count(card => card.isOpened) == stages[stage];

    /// <summary>Makes a table the one that is played, and mixes its cards.</summary>
    public void SetStage(int id)
    {
        if (id < 0 || id >= ChangeObjs.Count)
        {
            Host.Log.Warning("Index out of range!");
            return;
        }
        stage = id;
        for (var i = 0; i < ChangeObjs.Count; i++)
            ChangeObjs[i].SelfShown = i == id;
        var places = Cards.Select(card => card.Object.LocalPosition).ToArray();
        Host.Random.Shuffle(places);
        for (var i = 0; i < places.Length; i++)
            Cards[i].Object.LocalPosition = places[i];
    }

    /// <summary>The reward was taken: on to the next level.</summary>
    public void ChangeState()
    {
        StopRoutines();
        isRotating = isReseting = isLooking = false;
        LevelId++;
        earnedCoinsPuzzleManager!.SaveCurrentEarnedCoinsPuzzleState(LevelId);
        LayOut();
    }

    /// <summary>Shows the back of every card of every table.</summary>
    public void Test()
    {
        foreach (var card in Tables.SelectMany(cards => cards))
            card.spriteRendenrer!.Picture = card.defaultSprite = defaut;
    }

    public void StartPlayingAudio(int index)
    {
        if (index >= 0 && index < AudioClips.Count)
            audioSource!.PlayOneShot(AudioClips[index]);
    }

    internal void Touch(PairCard card)
    {
        if (card.isOpened)
        {
            isLooking = false;
            return;
        }
        if (!isRotating && !isReseting)
        {
            Turn(card);
            return;
        }
        card.Nod();
        if (isLooking || (!isReseting && secondPoint is null))
            (next, isLooking) = (card, false);
    }

    protected override void Started()
    {
        var saved = earnedCoinsPuzzleManager!.GetCurrentEarnedCoinsPuzzleState();
        LevelId = saved < 2 ? 1 : saved;
        LayOut();
    }

    private void LayOut()
    {
        (firstPoint, secondPoint, next, mistakes) = (null, null, null, 0);
        SetStage((LevelId - 1) % ChangeObjs.Count);
        randomCatagory = PairFaces.Of(LevelId);
        Deal();
        Toy!.ShowLevel(LevelId);
        for (var i = 0; i < Cards.Count; i++)
            Cards[i].Lie(DealSeconds * i / Cards.Count, isFaceUp: isHard);
        if (isHard)
            Run(ShowFaces());
    }

    private IEnumerator<Wait> ShowFaces()
    {
        isReseting = true;
        yield return Wait.For(Look(DealSeconds + FirstLook + LookForEach * Cards.Count));
        yield return Wait.For(Close(Cards));
        isReseting = false;
        TurnNext();
    }

    /// <summary>Open cards can be looked at for so long, or until a touch ends it.</summary>
    private IEnumerator<Wait> Look(float seconds)
    {
        isLooking = true;
        var until = Clock.Seconds + seconds;
        yield return Wait.Until(() => !isLooking || Clock.Seconds >= until);
        isLooking = false;
    }

    /// <summary>From left to right, as if a hand went over them.</summary>
    private IEnumerator<Wait> Close(List<PairCard> cards)
    {
        StartPlayingAudio(CardClip);
        var (left, right) = (cards.Min(card => card.Object.LocalPosition.X), cards.Max(card => card.Object.LocalPosition.X));
        foreach (var card in cards)
            card.Close(cards.Count > 2 ? WaveSeconds * (card.Object.LocalPosition.X - left) / Math.Max(right - left, 1) : 0);
        yield return Wait.Seconds(ResetSeconds);
        yield return Wait.Until(() => cards.TrueForAll(card => !card.IsClosing));
    }

    private void Deal()
    {
        var faces = PairFaces.Draw(FacesOf(randomCatagory), stages[stage] / 2, Host.Random);
        if (faces.Count == 0)
            Host.Log.Warning("Number of sprites requested is more than the available sprites.");
        else
            Cards.ForEach(card => card.answerSprite = faces[card.id - 1]);
    }

    private List<Picture> FacesOf(RandomCatagory catagory) => catagory switch
    {
        RandomCatagory.NumberOnly => NumberOnlySprites,
        RandomCatagory.ColorOnly => ColorOnlySprites,
        RandomCatagory.NumberColorOnly => NumberColorOnlySprites,
        RandomCatagory.SymbolOnly => SymbolOnlySprites,
        _ => SymbolColorOnlySprites,
    };

    private void Turn(PairCard card)
    {
        StartPlayingAudio(FingerClip);
        if (firstPoint is null)
            firstPoint = card;
        else
            secondPoint = card;
        Run(Turning(card));
    }

    private IEnumerator<Wait> Turning(PairCard card)
    {
        isRotating = card.isOpened = true;
        StartPlayingAudio(CardClip);
        yield return Wait.For(card.Turn(isFaceUp: true));
        CheckPair();
        yield return Wait.Seconds(CheckSeconds);
        if (IsWon && !isReseting)
            Win();
        yield return Wait.Seconds(CheckSeconds);
        isRotating = false;
        TurnNext();
    }

    private void TurnNext()
    {
        if (next is not { isOpened: false } card || isRotating || isReseting)
            return;
        next = null;
        Turn(card);
    }

    private void CheckPair()
    {
        if (firstPoint is not { } first || secondPoint is not { } second)
            return;
        (firstPoint, secondPoint, next) = (null, null, null);
        if (first.id == second.id)
        {
            StartPlayingAudio(StampClip);
            first.Join(second);
            second.Join(first);
        }
        else
        {
            Run(Reset(first, second));
        }
    }

    private IEnumerator<Wait> Reset(PairCard first, PairCard second)
    {
        isReseting = true;
        Toy!.Knock();
        Mistaken.Raise();
        yield return Wait.For(Look(LookSeconds));
        yield return Wait.For(Close(isHard ? [.. Cards.Where(card => card.isOpened)] : [first, second]));
        if (isHard && LevelId > FriendlyLevels && ++mistakes > Forgiven)
        {
            var one = Cards[Host.Random.Next(Cards.Count)];
            var other = Cards.Where(card => card.id != one.id).MinBy(card => Vector2.Distance(card.Object.LocalPosition, one.Object.LocalPosition))!;
            var place = one.Object.LocalPosition;
            one.Steal(other.Object.LocalPosition, ChangeSeconds);
            other.Steal(place, ChangeSeconds);
            StartPlayingAudio(FingerClip);
            yield return Wait.Seconds(ChangeSeconds);
        }
        isReseting = isRotating = false;
        TurnNext();
    }

    private void Win()
    {
        foreach (var card in Cards)
            card.Cheer(WaveSeconds * 2 * Math.Clamp(card.Object.LocalPosition.X / 1200 + 0.5f, 0, 1));
        StartPlayingAudio(StampClip);
        earnedCoinsPuzzleManager!.ShowCoinCollectEffect(2);
    }
}
