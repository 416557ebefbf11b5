/*
 * Sets a keypad lock into the close view of the safety box, and paints both. AtSafetyBox opens the
 * view, puts GullLock into it with the script's callback for the solution, and then adds its lines
 * and its clue.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_15;
using static BrindleCove.Content.Pell1.Level15.DeckThings;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    /// <summary>
    /// Filled by AtSafetyBox, and null before that.
    /// </summary>
    private Solving gulls = null!;

    private void AtSafetyBox()
    {
        var safety = ZoomShot(6, deck.Area(DeckRoom.SafetyBoxPlace), SafetyBoxView.Ground);
        safety.Trigger.SaysAfterwards("Pell_L15_Counted");
        gulls = Lock(2, safety, new GullLock(), script.BG_1_SG_3_ZS_10_solving_Completed, tips: 2).Refuses(Line(58)).Lacks(Line(58)).Recalls("Pell_L15_Recalls_Buoys");
        gulls.Clue(Step(22, 0)).KnownAs("BG_1_SG_3_ZS_10");
    }
}

/// <summary>Below a cone, a ball and a cross: how many gulls sit on each buoy?</summary>
public sealed class GullLock() : Keypad("326", LevelManager_15.GullsCounted, hint: 16)
{
    /// <summary>
    /// One place for each of the code's three digits, with the mark for that place above it: the 3
    /// must match the code's length. As an initializer it runs before the base constructor, so
    /// Keypad finds the plate ready.
    /// </summary>
    protected override Painting Plate { get; } = PlateOf("gulls-plate", ShipLight.Deck, Material.Brass.Lit(-0.08f), 3, (p, i, x, y) =>
        p.PutAt(new Sculpture(c => TopMark(c, i, Signal)), x, y, 5, Footing.Free), floor: new(120, 176, 196), relief: "anchor", body: KeypadBody.Corners);
}

/// <summary>An iron box, with a gull on it that doesn't count.</summary>
internal sealed class SafetyBoxView() : DeckView(1500, 570, centimetre: 10, above: 4, far: 240)
{
    private static readonly SafetyBoxView View = new();
    public static Painting Ground { get; } = View.Background("safety-box-view");

    protected override void Build(Set set) => set.Shape(c =>
    {
        // The front is at -16 + 24 / 2 = -4, just where the two hinges sit.
        c.Block(Slate, new(0, 0, -16), new(122, 84, 24), 5);
        for (var i = 0; i < 2; i++)
            c.Rod(Material.Steel, 3, 3, 0, new(-57, -30 + i * 46, -4), new(-57, -18 + i * 46, -4));
    });
}
