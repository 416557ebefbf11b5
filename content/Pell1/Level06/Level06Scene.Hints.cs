/*
 * Lists the hints room by room, each tying a hint number to a step, a piece, a close-up or a
 * puzzle. The first number in Step is the one its Sequence was given, the second counts from 0, so
 * Step(3, 0) to Step(3, 6) are the seven steps of the engine repair. AllHints reads fields such as
 * airLock and fish at once, so it has to run after the rooms are built.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level06;

// The hints, a list of deeds for each room. The way to them is found by itself.
public sealed partial class Level06Scene
{
    private void AllHints()
    {
        // Zoom(7) is the enamel table, which AirCabinet builds with that number.
        Hints(station,
            Deed(1, Step(0, 0)), Deed(4, Piece(GateKey)), Deed(2, Step(0, 1)), Deed(7, Step(1, 0)),
            Deed(9, Step(3, 0)), Deed(10, Step(3, 1)), Deed(11, Step(3, 2)), Deed(12, Step(3, 3)), Deed(13, Step(3, 4)),
            Deed(14, Step(3, 5)), Deed(15, Step(3, 6)),
            Deed(17, Step(4, 0)), Deed(21, Step(4, 4)), Deed(22, Step(4, 5)),
            Hint(24, Zoom(7), Clue.Closes), Deed(26, airLock), Deed(27, Step(5, 0)), Deed(109, wake),
            Deed(29, Step(6, 0)), Deed(95, Step(6, 1)), Deed(96, Step(6, 2)), Deed(30, Step(6, 3)));
        Hints(scrapyard,
            Deed(32, Step(7, 0)), Deed(33, Piece(Brush)), Deed(35, Piece(Pliers)), Deed(37, Piece(ToolRoll)),
            Deed(51, Step(17, 0)), Deed(52, Piece(Spanner)),
            Deed(39, Piece(OilTin)), Deed(48, Step(15, 0)), Deed(49, Piece(Oil)), Deed(53, Piece(MarbleBox)),
            Hint(55, marbles.OpensFrom), Deed(56, Piece(Wrench)),
            Deed(105, Step(2, 0)), Deed(41, Piece(Canister)), Deed(45, Step(12, 0)), Deed(46, Piece(Water)),
            Deed(98, Step(8, 0)), Hint(99, search), Deed(101, Step(18, 0)), Deed(102, Piece(Coin)), Deed(43, Piece(ShedKey)),
            Deed(63, Step(11, 0)),
            Deed(58, Step(9, 0)), Deed(59, Step(9, 1)), Deed(60, Step(9, 2)), Deed(61, Piece(Wheel)), Deed(103, Step(9, 3)));
        Hints(shed, Deed(66, Piece(Jack)), Deed(68, Piece(Nozzle)), Hint(70, dominoes.OpensFrom), Deed(71, Piece(JackHandle)));
        Hints(camp,
            Deed(94, Step(10, 0)), Deed(75, Piece(Fat)), Deed(77, Piece(Crank)),
            Deed(85, Step(16, 0)), Deed(107, Step(16, 5)), Deed(108, Step(16, 6)), Deed(86, Step(16, 1)), Deed(93, Step(16, 2)),
            Deed(87, Step(16, 3)), Deed(88, Step(16, 4)));
        // The cord names hint 88 as coming first. That is Step(16, 4), the turn of the crank that
        // launches the boat, which belongs to the camp's list and not to this one.
        Hints(landing,
            Deed(83, Piece(BreadKnife)), Deed(104, Step(21, 0)), Hint(106, fish.OpensFrom), Deed(79, Piece(Propeller)),
            Deed(90, Step(19, 0)), Deed(91, Step(19, 1)), Hint(92, Step(19, 2), Clue.Last, first: [88]));
    }
}
