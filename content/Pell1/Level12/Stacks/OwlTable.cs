/*
 * Sets up the brass owl: its spot in the room, the close-up of its table, the bead game and the
 * bow with which it gives up the date stamp. AtOwl first registers the close-up and the bow, then
 * creates the game on the beads and links its events to spoken lines and to script. OwlTable
 * paints the pictures that are swapped along the way.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtOwl()
    {
        var held = stacks.Part(StacksRoom.OwlsStamp);
        stacks.Area("owl at rest", 768, 524, 170, 200).Says("Pell_L12_OwlRests");
        var table = ZoomShot(9, stacks.Area("owl", 768, 524, 170, 200).AlsoTouchedAt(SKRectI.Create(716, 700, 284, 110)),
            OwlTable.Ground);
        var bow = StepsIn(6, table);
        var bird = table.Part(OwlTable.OwlItself).Says("Pell_L12_OwlRests");
        // Covers exactly the picture of the bird. Once the bow hides it, the bird's own line about
        // resting answers in its place.
        var awake = table.Area("owl that wants to play", OwlTable.OwlItself.Area).Says("Pell_L12_OwlWaits");
        var inClaw = table.Part(OwlTable.OwlWithStamp).Says("Pell_L12_OwlsStamp");
        var stamp = table.Collectable(DateStamp, OwlTable.StampHandedOver).Hidden();
        stamp.Hides(held);
        // Both bead pictures are drawn at the same spot by Beads. When the full set is hidden,
        // these few remain until the clip fades them out.
        var leftOver = table.Part(OwlTable.BeadsLeftOver);
        owl = table.Part(OwlTable.BeadsOfTheOwl);
        var laidOut = stacks.Part(StacksRoom.OwlsBeads);
        // The bird moves by -60 until 1.6, when its line is shown, and is back at 2.6. The stamp
        // leaves the claw by 2.6 as well, the moment the one to collect appears, so there are not
        // two to be seen.
        bow.Automatic().Sounds(HouseSounds.Owl)
            .Plays(3.4f, clip => clip.Shift(bird, 0, -60, 1, 1.6f, Ease.InOutSine)
                .Shift(bird, 0, 0, 2, 2.6f, Ease.InOutSine).At(1.6f, Hub.ShowAlphaText, Line(40)).Vanish(inClaw, 2.2f, 2.6f)
                .Vanish(leftOver, 1.6f, 2).Show(stamp, 2.6f))
            .Hides(owl, awake, laidOut);

        var board = new OwlBoard();
        var game = Puzzle(1, owl, OwlTable.Ground, board).Tips("Pell_L12_Hint_Owl", "Pell_L12_Hint_Owl_2").AsFound(owl)
            .AgainstTheClock(180, script.AskedForChallenge);
        // These events belong to the Manager that the board creates in Arrange, so they can be
        // hooked up only after Puzzle has been given the board.
        game.Says(game.Manager.OnPuzzleOpened, "Pell_L12_How_Owl").Says(board.Board.IsTaken, "Pell_L12_How_Owl")
            .Says(board.Board.SeesNothing, "Pell_L12_Owl_Nothing").Says(board.Board.OwlHasWon, "Pell_L12_Owl_Won")
            .Solved.Calls(script.Puzzle1Skip);
        script.puzzle_1_ChallengeScript = game.Limits;
    }
}

/// <summary>A brass owl with a date stamp in one claw. It has laid out the beads.</summary>
internal sealed class OwlTable() : CloseUp(LibraryLight.Stacks)
{
    private static readonly OwlTable View = new();
    public static Painting Ground { get; } = View.Background("owl-table");
    public static Painting OwlItself { get; } = View.Part("owl-itself");
    public static Painting OwlWithStamp { get; } = View.Part("owl-with-stamp");
    public static Painting BeadsOfTheOwl { get; } = View.Part("beads-of-the-owl");
    public static Painting BeadsLeftOver { get; } = View.Part("beads-left-over");
    public static Painting StampHandedOver { get; } = View.Part("stamp-handed-over");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Stacks(p);
            p.TableGround(560, Material.Walnut.Lit(0.1f));
        });
        s.Apart("owl-itself", p => p.PutAt(StacksClay.Owl, 630, 604, 13.4f));
        s.Apart("owl-with-stamp", p => p.Put(LibraryThings.DateStamp, 1016, 690, 190, Footing.Standing));
        s.Apart("beads-of-the-owl", p => Beads(p, isOver: false));
        s.Apart("beads-left-over", p => Beads(p, isOver: true));
        s.Apart("stamp-handed-over", p => p.Put(LibraryThings.DateStamp, 920, 790, 250, Footing.Standing));
    }

    private static void Beads(Painter p, bool isOver) => p.PutAt(StacksClay.Beads(isOver).Seen(0, 46), 630, 716, 14);
}
