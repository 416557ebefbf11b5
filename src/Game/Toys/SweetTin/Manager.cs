using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys;
using Pell_Common;

namespace Pell.ExtraPuzzle_2;

/// <summary>
/// The sweet tin: the player turns the whole tin, and everything in it falls. Three sweets of a kind melt. No sweet may be left when the
/// turns are used up.
/// </summary>
public sealed class Manager : Component
{
    private const float WinSeconds = 1, LossSeconds = 2, MostMoveSeconds = 1.2f;

    private static readonly Dictionary<char, string> signs = new() { ['L'] = Signs.Again, ['R'] = Signs.Clockwise, ['F'] = Signs.Over };

    private MiniGameFlow flow = null!;
    private WalkthroughUnlock walkthroughs = null!;
    private TinGrid tin = null!;
    private readonly List<Colors> pieces = [];
    private Routine? move;
    private char next;

    /// <summary>Turns that were added to those of the level.</summary>
    private int earned;

    public EarnedCoinsPuzzleManager? earnedCoinsManager;
    public ToyFrame? Toy;

    /// <summary>The tin itself, with all that lies in it. It turns.</summary>
    public SceneObject? board;

    /// <summary>Inside the tin, from side to side.</summary>
    public float Width = 560;

    /// <summary>All sweets and nuts that a level may need.</summary>
    public List<Colors> allcolors = [];

    public List<string> Levels = [], walkThrough = [];

    /// <summary>Seconds of a turn, and of a sweet that melts.</summary>
    public float duration = 0.45f, fadeOutDuration = 0.25f;

    /// <summary>Units in a second, for whoever falls.</summary>
    public float fallSpeed = 1300;

    public AudioSource? Sound;

    /// <summary>The tin turns, a sweet lands, sweets crack.</summary>
    public SoundClip? TurnClip, RattleClip, CrackClip;

    /// <summary>A little sugar dust for each sweet that melts.</summary>
    public List<Particles> Dust = [];

    /// <summary>A move can be made.</summary>
    [Runtime] public bool canPlay { get; private set; }

    [Runtime] public int CurrentMove { get; private set; }

    /// <summary>Nobody has turned this tin yet.</summary>
    public bool IsUntouched => canPlay && flow.Level == 0 && CurrentMove == MovesOf(0);

    internal bool IsMoving => move is { IsRunning: true };

    protected override void Started()
    {
        flow = new(Toy!, Levels.Count, Lay);
        walkthroughs = new(Toy!, flow, level => $"P2_Walk{level}");
        Toy!.Solution!.SignOf = turn => signs[turn[0]];
        flow.Begin();
    }

    // ---- what the scene calls

    /// <summary>A level that is won stays so, and one that nobody has touched needs no other beginning.</summary>
    public void resetGame()
    {
        if (!tin.IsWon && CurrentMove < MovesOf(flow.Level) + earned)
            flow.Again();
    }

    public void nextLevel() => flow.Next();

    /// <summary>More turns were earned.</summary>
    public void addMove(int n)
    {
        flow.GoOn();
        earned += n;
        Show(CurrentMove + n);
    }

    /// <summary>Sells the solution and shows it, with the tin as it was at first.</summary>
    public void showWalk()
    {
        if (!IsMoving && !tin.IsWon)
            walkthroughs.Open(flow.Level, walkThrough[flow.Level].Select(turn => turn.ToString()), BeginAnew);
    }

    /// <summary>What was earned stays.</summary>
    private void BeginAnew()
    {
        var kept = earned;
        Lay(flow.Level);
        addMove(kept);
    }

    public void TurnLeft() => Play('L');
    public void TurnRight() => Play('R');
    public void TurnOver() => Play('F');

    /// <summary>Turns the tin. Who is too quick is not forgotten.</summary>
    public void Play(char turn)
    {
        if (IsMoving)
            next = turn;
        else if (canPlay && CurrentMove > 0)
            move = Run(Turn(turn));
        else
            Toy!.Knock();
    }

    // ---- a move

    private IEnumerator<Wait> Turn(char turn)
    {
        Toy!.Solution!.Follow(turn.ToString());
        Show(CurrentMove - 1);
        Sound!.PlayOneShot(TurnClip!);
        if (turn == 'F')
            yield return this.Change(board!.Tilt.X, 180, duration, angle => board.Tilt = new(angle, 0)).With(Ease.InOutQuad);
        else
            yield return board!.TurnTo(turn == 'L' ? 90 : -90, duration).With(Ease.InOutQuad);
        tin.Turn(turn);
        StandUpright(turn);
        do
        {
            tin.Fall();
            yield return Wait.Seconds(FallAll());
        }
        while (Melt());
        yield return Wait.Seconds(tin.IsWon || CurrentMove == 0 ? 0 : fadeOutDuration / 2);
        End();
    }

    /// <summary>The tin stands as at first, and the sweets where they have come to: nobody sees a difference.</summary>
    private void StandUpright(char turn)
    {
        (board!.Tilt, board.LocalAngle) = (default, 0);
        for (var piece = 0; piece < pieces.Count; piece++)
        {
            var item = pieces[piece].Object;
            if (tin.PlaceOf(piece) is not { } place)
                continue;
            item.LocalPosition = PlaceOf(place);
            item.LocalAngle = turn switch { 'L' => 90, 'R' => -90, _ => 180 };
        }
    }

    private float FallAll()
    {
        var longest = 0f;
        for (var piece = 0; piece < pieces.Count; piece++)
            if (tin.PlaceOf(piece) is { } place)
                longest = Math.Max(longest, pieces[piece].FallTo(PlaceOf(place), fallSpeed));
        if (longest > 0)
            After(longest, () => Sound!.PlayOneShot(RattleClip!));
        return Math.Min(longest, MostMoveSeconds) + 0.08f;
    }

    private bool Melt()
    {
        var melted = tin.Melt();
        if (melted.Count == 0)
            return false;
        Sound!.PlayOneShot(CrackClip!);
        foreach (var (piece, dust) in melted.Zip(Dust))
        {
            dust.Object.Position = pieces[piece].Object.Position;
            dust.Play();
        }
        melted.ForEach(piece => pieces[piece].FadeOut(fadeOutDuration));
        return true;
    }

    private void End()
    {
        if (tin.IsWon)
        {
            canPlay = false;
            After(WinSeconds, flow.Win);
        }
        else if (CurrentMove == 0)
        {
            After(LossSeconds, AskForMore);
        }
        else if (next != '\0')
        {
            var turn = next;
            next = '\0';
            move = Run(Turn(turn));
        }
    }

    private void AskForMore()
    {
        if (CurrentMove > 0 || tin.IsWon)
            return;
        flow.Fail();
        earnedCoinsManager!.ShowCurrentPuzzleOutOfMovesPanel();
    }

    // ---- a level

    private void Lay(int level)
    {
        StopRoutines();
        Cancel(AskForMore);
        board!.KillTweens();
        (board!.Tilt, board.LocalAngle, next, move) = (default, 0, '\0', null);
        tin = new(Levels[level]);
        pieces.Clear();
        allcolors.ForEach(piece => piece.Object.Hide());
        for (var piece = 0; piece < tin.Pieces; piece++)
        {
            pieces.Add(allcolors.First(spare => spare.ColorCode == tin.ColorOf(piece) && !pieces.Contains(spare)));
            pieces[piece].Lie(PlaceOf(tin.PlaceOf(piece)!.Value), Cell / Colors.Size);
        }
        earned = 0;
        Show(MovesOf(level));
        walkthroughs.ShowPrice(level);
        canPlay = true;
    }

    /// <summary>What the solution needs, and some to spare.</summary>
    private int MovesOf(int level) => walkThrough[level].Length + 2 + walkThrough[level].Length / 3;

    private void Show(int moves) => Toy!.Counter!.RunTo(CurrentMove = moves);

    private float Cell => Width / tin.Size;

    private Vector2 PlaceOf((int Column, int Row) place) => new Vector2(place.Column - (tin.Size - 1) / 2f, (tin.Size - 1) / 2f - place.Row) * Cell;
}
