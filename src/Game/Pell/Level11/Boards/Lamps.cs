using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Level_11.puzzle_2;

#pragma warning disable CS8981 // scenes know it by this name

/// <summary>Three dials with three tips each. A lamp shines while some tip rests on one of its sockets; all six have to.</summary>
public sealed class manager : DialBoard
{
    public manager() => (Marker, StartsAnew) = ("BG1PuzzleOneHasCompleted", false);

    /// <summary>By their numbers.</summary>
    public List<Drawable> Lamps = [];

    protected override bool IsSolved() => Enumerable.Range(0, Lamps.Count).All(IsLit);

    protected override void Changed()
    {
        for (var lamp = 0; lamp < Lamps.Count; lamp++)
            Lamps[lamp].Opacity = IsLit(lamp) ? 1 : 0;
        foreach (var dial in Pieces.Cast<Drag_rotate>())
            dial.ShowContacts();
    }

    private bool IsLit(int lamp) => Pieces.Cast<Drag_rotate>().Any(dial => dial.Lights(lamp));
}

public sealed class Drag_rotate : Dial
{
    public const int Places = 21;

    /// <summary>Places of its tips as long as it isn't turned, clockwise from the top.</summary>
    public List<int> Tips = [];

    /// <summary>The lamp of each place of its ring; -1 is none.</summary>
    public List<int> Sockets = [];

    /// <summary>A light for each socket, clockwise: a tip rests on it.</summary>
    public List<Drawable> Contacts = [];

    internal bool Lights(int lamp) => !IsMoving && Tips.Exists(tip => Sockets[PlaceOf(tip)] == lamp);

    internal void ShowContacts()
    {
        var sockets = Enumerable.Range(0, Places).Where(place => Sockets[place] >= 0).ToList();
        for (var i = 0; i < Contacts.Count; i++)
            Contacts[i].Opacity = !IsMoving && Tips.Exists(tip => PlaceOf(tip) == sockets[i]) ? 1 : 0;
    }

    private int PlaceOf(int tip) => ((tip + At) % Places + Places) % Places;
}
