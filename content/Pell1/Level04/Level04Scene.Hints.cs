using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level04;

// The hints, a list of deeds for each room. The way to them is found by itself.
public sealed partial class Level04Scene
{
    private void AllHints()
    {
        Hints(reception,
            Deed(0, bell), Deed(3, Step(1, 0)), Deed(4, Piece(Scissors)), Hint(6, keys), Deed(8, Piece(Duster)),
            Deed(10, Step(3, 0)), Deed(11, Step(3, 1)), Deed(12, Step(3, 2)), Hint(13, Zoom(4), Clue.Closes),
            Hint(15, computerCode), Hint(18, cardLock), Deed(19, Piece(BlankCard)), Deed(7, Step(34, 0)), Deed(111, Step(34, 1)),
            Deed(112, Piece(GuestCard)), Deed(21, Step(6, 0)));
        Hints(lifts,
            Deed(27, Step(8, 0)), Deed(28, Piece(Coin)), Deed(30, Step(9, 0)), Deed(31, Piece(WindingKey)), Deed(22, Step(10, 0)),
            Deed(32, Step(10, 1)), Deed(108, Piece(Lever)),
            Hint(25, gates), Deed(33, Step(7, 1)));
        Hints(kitchen,
            Deed(37, apron), Hint(110, orders), Deed(38, Step(12, 0)), Deed(36, Step(12, 1)), Deed(40, Step(13, 0)),
            Deed(41, Piece(Wrench)), Deed(43, Step(15, 0)), Deed(45, Step(15, 1)), Deed(44, Piece(RubberRing)),
            Deed(47, Step(16, 0)), Deed(48, Step(16, 1)), Deed(53, mainSwitch), Hint(50, shafts),
            Deed(51, Piece(File)), Deed(114, Step(19, 0)));
        Hints(lounge,
            Deed(85, Step(22, 0)), Deed(86, Step(22, 1)), Hint(87, think), Deed(88, Step(23, 0)), Deed(57, Piece(Steak)),
            Deed(59, Step(21, 0)), Deed(60, Step(21, 1)),
            Deed(63, Step(24, 0)), Deed(62, Piece(PocketNet)), Deed(64, Piece(Cue)), Deed(66, Piece(CatchBook)),
            Hint(67, Zoom(29), Clue.Closes), Deed(69, Step(26, 0)), Hint(72, anglersLock), Deed(73, Piece(NetFrame)),
            Deed(75, Step(29, 0)), Deed(76, Step(29, 1)), Deed(77, Piece(LandingNet)),
            Deed(79, Step(30, 0)), Deed(80, Piece(RoomKey)),
            Hint(81, luggage), Deed(83, Step(20, 0)), Deed(84, Step(20, 1)));
        Hints(room,
            Deed(91, curtains), Hint(92, Zoom(34), Clue.Closes), Deed(104, Step(27, 0)), Deed(105, Step(27, 1)),
            Deed(106, Step(27, 2)), Deed(118, Step(27, 3)), Hint(98, Panel(3), Clue.Closes),
            Hint(95, wardrobeLock), Deed(96, Step(25, 1)), Hint(97, boxes), Deed(100, Step(32, 0)), Deed(101, Piece(Battery)),
            Deed(116, Step(33, 0)), Deed(117, Step(33, 1)), Hint(99, mobileCode), Hint(102, mobileCall));
    }
}
