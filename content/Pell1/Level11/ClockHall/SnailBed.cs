/*
 * Sets up the snail puzzle as a sculpted garden bed with the alarm key behind it. AtSnailBed wires
 * the view, the puzzle and the opening step much as AtSlate does, and fills the same snails field.
 * SnailBed models the box, the hook and the board in centimetres, while the key is drawn flat in
 * pixels.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtSnailBed(Place open, Thing empty)
    {
        var bed = ZoomShot(36, open.Area("slate with snails", 1436, 430, 190, 376), SnailBed.Ground);
        bed.Opened.Calls(script.SeeSnails);
        var turn = StepsIn(24, bed);
        var key = bed.Collectable(AlarmKey, SnailBed.HookAlarmKey).Hidden().Shows(empty);
        var board = bed.Part(SnailBed.Board);
        turn.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Show(key).Vanish(board));
        // The board is about 84 by 61 centimetres; at 13 pixels to the centimetre that is 1092 by
        // 793, so this rect covers nearly all of it.
        var shells = bed.Area("four snails", 90, 40, 1080, 780);
        snails = Puzzle(3, shells, SnailBed.Ground, new SnailsBoard()).Tips("Pell_L11_Hint_Snails", "Pell_L11_Hint_Snails_2");
        snails.Says(snails.Manager.OnPuzzleOpened, "Pell_L11_Rule_Snails");
        snails.Solved.Calls(script.BG4PuzzleHasCompleted);
        script.Bg4PuzzleHasCompleted.Hides(shells);
    }
}

/// <summary>Four snails in a garden bed, and a hook behind it.</summary>
internal sealed class SnailBed() : SmallSet(MuseumLight.Hall, centimetre: 13, above: 3, far: 200)
{
    private static readonly SnailBed View = new();
    public static Painting Ground { get; } = View.Background("slate");
    public static Painting HookAlarmKey { get; } = View.Part("hook-alarm-key");
    public static Painting Board { get; } = View.Part("slate-board");

    protected override void Build(Set set)
    {
        var iron = Material.Iron.Of(new(84, 92, 126));
        set.Shape(c =>
        {
            // The box is open to the front, with walls from depth -24 to 8. They leave 88 by 63
            // inside, so the board, about 84 by 61 and set at depth 4, just fits between them.
            c.Block(iron.Lit(-0.25f), new(0, 0, -24), new(110, 80, 4), 0.6f);
            foreach (var side in new[] { -1, 1 })
            {
                c.Block(iron, new(side * 47, 0, -8), new(6, 80, 32), 1);
                c.Block(iron.Lit(-0.1f), new(0, side * 34, -10), new(96, 5, 30), 1);
            }
            c.Block(Material.Brass, new(0, -22, -21), new(9, 7, 2), 0.9f);
            // The hook is modelled here, but its key is placed in Air, so the two must be moved
            // together.
            c.Bend(Material.Brass, 0.9f, 0.9f, 0, new(0, -22, -20), new(0, -19, -14), new(0, -16.6f, -12), new(0, -18.4f, -9.4f));
            c.Web(new(-43, -31, -18), 16, 1, 1);
        });
        set.Put(MuseumClay.Spider, -31, -21, -17);
        set.Put(Finds.OilCan, 32, 31, -14, turn: -20, scale: 0.7f);
        set.Apart("slate-board", new(c =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                c.Block(Material.Oak, new(0, side * 28, 0), new(84, 5, 4), 0.9f);
                c.Block(Material.Oak, new(side * 39.6f, 0, 0), new(5, 60, 4.2f), 0.9f);
            }
            c.Block(new(new(98, 74, 60), Grain.Stone), new(0, 0, -1), new(78, 54, 2), 0.3f);
            // The turn comes from x, so the leaves lie unevenly yet the same each time: -31 gives
            // -217 and 12 gives 84.
            foreach (var (x, y) in new[] { (-31f, 19f), (-33, -16), (-12, -20), (12, 21), (33, 18), (33, -22) })
                c.Leaf(Makings.Green, new(x, y, 0.6f), 6, roll: x * 7);
            for (var i = 0; i < 4; i++)
            {
                // The snails sit at (-29, 15), (-12, 0), (5, 15) and (22, 0). Down is positive, so
                // the second and fourth are higher.
                var (x, y) = (i * 17 - 29f, i % 2 * -15 + 15f);
                c.Bend(new(new(190, 206, 216), Grain.None, 1, 0, 1) { Clear = 0.55f }, 0.9f, 0.5f, 0, new(x + 7, y - 0.8f, 0), new(x + 12, y - 5, 0),
                    new(x + 9, y - 11, 0), new(x + 13, y - 17, 0));
                using (c.At(x, y, 2, scale: 0.86f))
                    c.Put(MuseumClay.Snail(i));
            }
        }), 0, 0, 4);
    }

    protected override void Air(Scenery s) =>
        s.Apart("hook-alarm-key", p => p.Put(new Prop(MuseumThings.AlarmKey) { Turn = 84 }, 630, 530, 290, Footing.Hanging));
}
