using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

// The hints, a list of deeds for each room. The way to them is found by itself.
public sealed partial class Level11Scene
{
    private void AllHints()
    {
        Hints(yard,
            Deed(1, Piece(Shears)), Hint(2, Zoom(3), Clue.Closes), Deed(4, Step(1, 0)), Deed(124, Step(3, 0)),
            Deed(10, Step(3, 1)), Deed(123, Step(28, 0)), Deed(12, nuts), Deed(13, Piece(BigBattery)),
            Deed(7, soups), Deed(9, Piece(Crowbar)), Deed(8, Piece(Spanner)), Deed(15, Step(9, 0)), Hint(16, heap),
            Deed(18, Piece(NailFile)), Deed(20, Step(5, 0)), Deed(21, Step(5, 1)), Deed(125, Step(5, 2)), Deed(22, Piece(ToyCar)),
            Deed(24, Step(6, 0)),
            Deed(26, Step(4, 0)), Deed(126, Step(4, 1)), Deed(27, Piece(Key)), Deed(29, Step(11, 0)), Deed(30, Step(7, 0)),
            Deed(32, Step(12, 0)), Deed(33, Step(12, 1)), Hint(34, lamps.OpensFrom));
        Hints(workshop,
            Deed(36, Piece(Spring)), Deed(38, Step(13, 0)), Deed(39, Piece(SuctionCup)), Deed(40, Piece(NightCard)),
            Deed(74, Step(18, 0)), Deed(50, windows),
            Deed(42, Piece(Wax)), Deed(44, Piece(Burner)), Deed(61, Step(17, 0)), Deed(62, Piece(SpoonOfWax)),
            Deed(46, Piece(Drawing)), Deed(76, Step(19, 0)),
            Deed(48, Piece(Fuse)), Deed(52, Step(20, 0)), Deed(54, Step(21, 0)),
            Deed(55, Piece(FirstWing)), Deed(56, Piece(FirstWing + 1)), Deed(57, Piece(FirstWing + 2)),
            Deed(58, Piece(FirstWing + 3)), Deed(59, Piece(Body)),
            Deed(64, Step(15, 0)), Deed(65, Step(15, 1)), Deed(66, Step(15, 2)), Deed(67, Step(15, 3)), Deed(68, Step(15, 4)),
            Deed(69, Step(15, 5)), Deed(70, Step(15, 6)),
            Deed(71, Step(15, 7)), Deed(72, Piece(Flier)));
        Hints(cloakroom,
            Deed(79, Piece(Knob)), Deed(81, Piece(BobbleHat)), Deed(83, Step(23, 0)), Deed(84, Piece(Knob, 1)),
            Deed(86, Step(27, 0)),
            Deed(128, Step(30, 0)), Deed(127, Step(30, 1)), Deed(88, knobs), Deed(89, Piece(Stethoscope)), Deed(91, Step(29, 0)),
            Deed(134, Step(36, 0)), Deed(135, Step(36, 1)), Deed(136, Step(36, 2)), Deed(93, Piece(TipBox)),
            Hint(92, Zoom(26), Clue.Closes), Deed(96, pictures), Deed(97, Piece(StaffCard)), Deed(99, Step(14, 0)),
            Hint(101, coats.OpensFrom));
        Hints(hall,
            Deed(103, Piece(MyNote)), Deed(105, jars), Deed(106, Piece(JarBottom)), Deed(109, swallow), Deed(110, Step(34, 1)),
            Deed(113, Step(33, 0)), Hint(117, Zoom(34), Clue.Closes), Deed(119, stars), Hint(115, snails.OpensFrom),
            Deed(116, Piece(AlarmKey)),
            Deed(121, Step(25, 0)), Deed(122, Step(26, 0)));
    }
}
