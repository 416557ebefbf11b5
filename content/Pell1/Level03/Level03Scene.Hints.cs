using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level03;

// What has to be done in each room. Hints find the way there by themselves.
public sealed partial class Level03Scene
{
    private void AllHints()
    {
        Hints(yard,
            Deed(4, Piece(OldBag)), Deed(10, Step(1, 0)), Hint(11, insideOfBag), Deed(13, Step(2, 0)), Deed(14, Step(6, 0)),
            Deed(1, Step(0, 0)), Deed(2, Piece(Syringe)), Deed(3, Piece(Spirit)), Deed(6, Step(3, 0)), Deed(7, Step(3, 1)),
            Deed(18, Step(4, 0), first: [7]));
        Hints(passage,
            Deed(20, pushPlate), Hint(21, corner), Deed(33, Step(7, 0)), Hint(34, lamps),
            Deed(26, Step(5, 0)), Deed(27, Piece(Spanner)),
            Deed(23, Step(9, 0)), Deed(24, Piece(Wheel)));
        Hints(hall,
            Deed(36, Piece(TimeCard)), Deed(37, Piece(Handle)), Hint(16, woodWool), Deed(28, Step(10, 0)), Deed(30, Step(12, 0)),
            Deed(29, Step(11, 0)), Hint(123, chart));
        Hints(printRoom,
            Deed(126, Piece(LastPage)), Deed(49, Piece(Strips)), Deed(51, Step(15, 0)),
            Deed(52, Piece(HardDisk)), Deed(56, Piece(Cable)),
            Deed(54, Step(16, 0)), Deed(55, Piece(HardDisk, 1)));
        Hints(computers,
            Deed(41, Piece(Screwdriver)), Deed(67, Piece(HardDisk, 2)), Deed(43, Step(17, 0)),
            Deed(44, Step(17, 1)), Hint(45, compasses),
            Hint(124, strips), Deed(125, rackLock), Deed(60, Step(13, 0)), Deed(61, Step(13, 1)),
            Deed(62, Step(13, 2)), Deed(63, Step(13, 3)),
            Deed(64, rightName), Deed(65, printButton), Deed(66, Piece(Slip)), Hint(130, Panel(3)));
        Hints(records,
            Deed(71, Piece(HalfTurn)), Deed(73, Step(18, 0)), Deed(74, Piece(QuarterTurn)),
            Deed(78, Piece(MachineCard)), Hint(79, Panel(2)),
            Deed(76, Piece(Coin)), Deed(81, Step(21, 0)), Deed(82, Piece(ThreeEighths)), Deed(85, Step(22, 0)),
            Deed(86, Step(22, 1)), Deed(87, Step(22, 2)),
            Hint(128, machineButton), Deed(88, Piece(AccessCard)), Hint(89, Zoom(24), Clue.Closes), Deed(91, Step(20, 0)),
            Deed(127, flagLock), Deed(93, Piece(DeskKey)),
            Deed(95, Step(23, 0)));
        Hints(desk,
            Deed(104, Step(24, 0)), Deed(105, Piece(TicketWallet)), Deed(97, Piece(Capsule)), Deed(99, Step(25, 0)),
            Deed(101, Step(28, 0)), Deed(102, Step(28, 1)),
            Deed(103, Piece(BillFolder)),
            Deed(115, Step(29, 0)), Deed(116, Step(29, 1)), Deed(117, Step(29, 2)),
            Deed(118, Step(29, 3)), Deed(119, Step(29, 4)),
            Deed(120, tickets[0]), Deed(121, tickets[1]), Deed(122, tickets[2]),
            Deed(107, Step(30, 0)), Deed(108, Step(30, 1)), Deed(109, Step(30, 2)), Deed(110, Step(30, 3)), Deed(111, bills[0]),
            Deed(112, bills[1]), Deed(113, bills[2]));
    }
}
