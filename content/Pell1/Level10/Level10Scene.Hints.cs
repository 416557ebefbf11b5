/*
 * Lists the hints of each room in the order in which things are to be done, tying a hint number to
 * a piece, a step, a close-up or a puzzle. Step takes the number of a sequence and a place in it,
 * counted from 0. The puzzles come from fields that the room methods fill, so AllHints has to run
 * after them.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level10;

// The hints, a list of deeds for each room. The way to them is found by itself.
public sealed partial class Level10Scene
{
    private void AllHints()
    {
        // The numbers are names and not an order: 3 stands before 0 here. What first holds are
        // numbers of other hints, as 5 for the telephone.
        Hints(bedroom,
            Deed(3, Piece(Carafe)), Deed(0, Step(38, 0)), Deed(4, Piece(Handkerchief)), Hint(5, Zoom(1), Clue.Closes),
            Hint(9, telephone, first: [5]), Deed(11, Piece(CoffeeTin)), Deed(6, Piece(RedCup)),
            Deed(13, Step(1, 0)), Deed(14, Step(1, 1)), Deed(15, Step(1, 2)), Deed(16, Step(1, 3)), Deed(17, Step(1, 4)),
            Deed(18, Piece(Pot)), Deed(21, Step(2, 0)), Deed(23, Step(21, 0)), Deed(24, Piece(WashedCup)));
        // Sequence 23 begins at step 1, because its step 0 runs by itself. Hint 47 stands before
        // 46, since butter goes on before jam.
        Hints(breakfast,
            Deed(150, Step(39, 0)), Deed(27, Piece(Butter)), Deed(29, Piece(Spoon)), Deed(31, Step(4, 0)), Deed(32, Piece(Bread)),
            Deed(33, Step(4, 1)), Deed(34, Piece(JamJar)), Deed(37, Step(5, 0)), Deed(39, Piece(Jam)),
            Deed(41, Step(6, 0)), Hint(43, sideboardLock), Deed(44, Step(23, 1)), Deed(45, Step(23, 2)), Deed(47, Step(23, 3)),
            Deed(46, Step(23, 4)),
            // for those who let Button sleep
            Deed(56, Step(41, 0)), Deed(57, Piece(StepStool)), Deed(59, Step(11, 0)), Deed(60, Piece(Screwdriver)));
        // Three batteries share one item; the first needs no index, the others are 1 and 2. Hint
        // 75 names 69 and 74 as its first.
        Hints(office,
            Hint(140, lens),
            Deed(49, Step(8, 0)), Deed(50, Piece(PowerCable)), Deed(51, Step(9, 0)), Deed(52, Piece(Sugar)),
            Deed(53, Step(10, 0)), Hint(134, planOnComputer), Deed(135, Step(22, 0)),
            Deed(55, Step(12, 0)), Hint(63, levers), Deed(64, Piece(Battery)), Deed(65, Piece(Battery, 1)),
            Deed(66, Piece(Battery, 2)), Deed(67, Piece(Laptop)), Deed(78, Step(14, 0)), Deed(79, Step(14, 1)),
            Deed(81, Step(15, 0)),
            Deed(70, Step(17, 0)), Deed(69, Step(20, 0)), Deed(71, Step(20, 1)), Deed(72, Step(20, 2)), Deed(73, Step(20, 3)),
            Deed(74, Step(20, 4)), Deed(75, Step(20, 5), first: [69, 74]), Hint(76, planOnLaptop), Deed(77, Step(40, 0)));
        // Step 2 of sequence 30 names both steps before it, 151 and 152.
        Hints(stairs,
            Deed(85, Step(24, 0)), Deed(86, Piece(Broomstick)), Hint(88, Zoom(27), Clue.Closes), Hint(91, linenLock),
            Deed(92, Piece(Shears)), Deed(98, Step(29, 0)), Deed(99, Piece(WashingLine)),
            Deed(151, Step(30, 0)), Deed(152, Step(30, 1)), Deed(137, Step(30, 2), first: [151, 152]), Deed(94, Step(25, 0)),
            Hint(96, laundry));
        Hints(cellar,
            Hint(100, Zoom(30), Clue.Closes), Hint(101, Zoom(32), Clue.Closes), Hint(104, coffeeLock),
            Deed(105, Piece(GoodCoffee)), Hint(106, Zoom(35), Clue.Closes), Deed(108, Step(31, 0)), Hint(109, valve),
            Deed(131, Step(32, 0)), Deed(155, Step(32, 1)), Deed(136, Step(32, 2)), Deed(139, Piece(SecondCup)),
            Deed(143, Step(33, 0)), Deed(144, Piece(KeyMachine)), Hint(146, shoes));
        // The four teeth are pieces 0 to 3 of one item, spread between the other deeds as they are
        // found.
        Hints(backDoor,
            Deed(153, Step(37, 0)), Deed(112, Piece(Tooth)), Deed(113, Piece(Tooth, 1)), Hint(117, gloves),
            Deed(118, Piece(Tooth, 2)), Deed(154, Step(36, 0)), Deed(129, Piece(Tooth, 3)),
            Deed(130, Step(34, 0)), Deed(122, Piece(OldKey)), Deed(124, Step(35, 0)), Deed(119, Step(35, 1)),
            Deed(120, Step(35, 2)), Deed(121, Step(35, 3)), Deed(128, Step(35, 4)),
            Deed(126, Step(28, 0)), Hint(127, heights), Deed(138, Step(27, 1)));
    }
}
