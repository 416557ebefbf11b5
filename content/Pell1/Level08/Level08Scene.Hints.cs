/*
 * Ties the level's numbered hints to what the player has to do, with one call of Hints for each of
 * the four rooms. An entry pairs a number with a piece of the item bar, a step of a sequence, a
 * riddle, a clickable thing, or a signal such as Clue.Closes. AllHints runs last in Build, because
 * it reads fields like winchLock and liftLever that are null until the rooms have been built.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level08;

// The hints, a list of deeds for each room. The way to them is found by itself.
public sealed partial class Level08Scene
{
    private void AllHints()
    {
        // Step takes a sequence's number and the step's place in it, counted from 0. Sequence 6 is
        // the winch box: its step 0, the lid sliding away, plays by itself, so the entries begin
        // with Step(6, 1), the spanner on the nut. A step added in front of others shifts their
        // numbers, and these entries must then follow.
        Hints(tunnel,
            Deed(1, Piece(ShedKey)), Deed(3, Piece(Pincers)), Deed(4, Piece(Rags)), Hint(7, suitcase.OpensFrom),
            Deed(8, Piece(MotorKey)), Deed(9, Piece(Hammer)), Deed(11, Step(0, 0)), Hint(12, search), Deed(14, Step(7, 0)),
            Deed(15, Piece(Grease)), Deed(24, Step(3, 0)), Deed(30, Piece(HornBall)), Deed(25, Step(3, 1)), Deed(26, Step(3, 2)),
            Deed(27, Step(3, 3)), Deed(28, Step(3, 4)), Deed(29, Step(3, 5)), Deed(31, Step(3, 6)), Deed(32, Step(3, 7)),
            Hint(17, Zoom(6), Clue.Closes), Deed(18, Piece(Teapot)), Deed(44, Step(1, 0)), Deed(19, Piece(Rope)),
            Deed(57, Step(10, 0)), Deed(58, Piece(HookedRope)), Deed(21, Step(5, 0)), Deed(22, Piece(SparkPlug)),
            Deed(60, Step(5, 1)), Deed(61, Step(5, 2)), Deed(142, Step(5, 3)), Deed(62, Step(5, 4)), Deed(63, Piece(Smoker)),
            Deed(34, Step(30, 0)), Deed(35, Piece(Vine)), Deed(136, winchLock), Deed(38, Step(6, 1)),
            Deed(39, Step(6, 2)), Deed(40, Step(6, 3)), Deed(42, Step(8, 0)), Deed(43, Step(8, 1)), Deed(141, liftLever));
        Hints(court,
            Deed(46, Piece(Rake)), Deed(48, Piece(Matches)), Deed(50, Piece(Hat)), Deed(52, Piece(Cogwheel)),
            Deed(53, Step(9, 0)), Deed(55, Piece(IronHook)), Deed(138, Step(11, 0)), Deed(65, Step(11, 1)), Deed(66, Step(15, 0)),
            Deed(67, Step(39, 0)), Deed(68, Piece(WhiteKey)), Deed(70, Step(12, 0)), Deed(137, keyHooks, first: [17]),
            Deed(72, Step(13, 1)), Deed(73, Step(13, 2)));
        // Step(17, 0) and Step(17, 1) are the two nails of the bee sign, and Panel(4) is the sheet
        // as read from the bar.
        Hints(orchard,
            Deed(77, Piece(OldLadder)), Deed(79, Piece(Rungs)), Deed(81, Piece(Knob)), Deed(83, Step(17, 0)),
            Deed(84, Step(17, 1)), Deed(86, Piece(Sheet)), Deed(87, Piece(Nails)), Deed(89, Step(32, 0)), Deed(112, Step(32, 1)),
            Deed(90, Step(32, 2)), Deed(91, Step(32, 3)), Deed(92, Piece(Ladder)), Deed(93, Step(19, 0)),
            Hint(98, Panel(4), Clue.Closes), Deed(95, Step(16, 0)), Deed(97, flowers), Deed(100, Step(21, 0)),
            Deed(139, Step(20, 0)), Deed(101, Piece(Peach)));
        // The basket that ends this list is needed for Step(8, 1) in the tunnel's list: the lists
        // go by room, not by order of play.
        Hints(waterfall,
            Deed(104, Piece(Cheese)), Deed(106, Piece(Pattern)), Hint(108, plates.OpensFrom), Deed(109, Piece(CheeseKnife)),
            Deed(111, Step(25, 0)), Deed(114, Piece(CheeseSlice)), Deed(115, Step(26, 0)), Hint(116, Zoom(29), Clue.Closes),
            Deed(119, colours), Deed(120, Piece(Shears)), Deed(123, channels), Deed(124, Piece(Saw)), Deed(126, Step(27, 0)),
            Deed(127, Piece(Sticks)), Hint(128, Panel(6), Clue.Closes), Deed(130, Step(34, 0)), Deed(131, Step(38, 0)),
            Deed(132, weaving), Deed(133, Piece(Basket)));
    }
}
