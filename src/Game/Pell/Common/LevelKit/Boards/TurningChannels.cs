using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>
/// Ducts that turn by quarters. Several may travel through them: each that is there leaves them to the others. The board has them row by
/// row, and nothing else that turns.
/// </summary>
public class TurningChannels : DialBoard, IDuctBoard
{
    public int Columns { get; set; } = 4;

    public int Places => Pieces.Count(piece => piece is Channel);

    public IDuct? DuctAt(int place) => (Channel)Pieces[place];

    public Vector2 PlaceOf(int place) => Pieces[place].Object.LocalPosition;

    /// <summary>What leads nowhere has no reason to turn.</summary>
    protected override bool CanTurn(TurnPiece piece, int steps) => piece is Channel { Ends.Count: > 0 };

    protected override bool IsSolved() => Pieces.OfType<Traveller>().All(traveller => traveller.IsThere);
}

/// <summary>Leads from side to side. Without ends nothing leads through it.</summary>
public sealed class Channel : Dial, IDuct
{
    /// <summary>The two open sides as it stands at 0.</summary>
    public List<Compass> Ends = [];

    /// <summary>What runs in it.</summary>
    public Drawable? Water;

    public Channel() => StepDegrees = 90;

    public bool IsOpenTo(Compass side) => !IsMoving && Ends.Exists(end => (((int)end + At) % 4 + 4) % 4 == (int)side);
}
