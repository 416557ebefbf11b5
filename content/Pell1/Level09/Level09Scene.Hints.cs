using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level09;

// The hints, a list of deeds for each room. The way to them is found by itself.
public sealed partial class Level09Scene
{
    private void AllHints()
    {
        Hints(garden,
            Deed(15, Step(6, 0)), Deed(28, Piece(Handle)), Deed(14, Step(8, 0)), Deed(2, Piece(Kite)),
            Hint(70, Panel(1), Clue.Closes),
            Deed(4, Piece(Saw)), Deed(6, Step(2, 0)), Deed(8, Step(3, 0)), Deed(10, Piece(Ladder)),
            Hint(18, Zoom(9), Clue.Closes),
            Hint(11, Zoom(7), Clue.Closes), Deed(17, Step(0, 0)), Deed(20, Piece(Enamel)), Deed(99, Step(28, 0)),
            Deed(22, Step(4, 0)), Deed(24, birds), Deed(25, Piece(Tag)), Deed(26, Piece(Rod)),
            Deed(30, Step(7, 0)), Deed(16, Step(7, 1)), Deed(101, prints, first: [18]), Deed(106, Step(29, 0)),
            Deed(43, Step(5, 0)), Deed(44, Step(5, 1)), Deed(45, Step(5, 2)));
        Hints(hall,
            Deed(33, Piece(Poker)), Deed(42, Piece(Basket)), Deed(48, Step(10, 0)),
            Deed(51, Piece(ArchiveKey)), Deed(50, Piece(Spanner)),
            Deed(53, Step(11, 0)), Deed(54, Piece(TinyKey)), Deed(102, Step(12, 0)),
            Deed(66, Piece(TinPlate)), Deed(67, Piece(Biscuits)),
            Deed(35, Piece(Paintbox)), Deed(69, Step(21, 0)), Hint(36, Zoom(22), Clue.Closes), Deed(47, Step(9, 0)),
            Deed(39, child), Deed(40, Piece(Crank)),
            Deed(56, Step(26, 0)), Hint(57, light.OpensFrom), Deed(59, Step(24, 0)),
            Deed(60, Step(14, 0)), Deed(62, Piece(Bulbs)));
        Hints(archive,
            Deed(71, Piece(Pole)), Hint(76, search), Deed(77, Step(13, 0)), Deed(78, Step(13, 1)),
            Deed(79, lens), Deed(80, Piece(Film)),
            Deed(73, Step(15, 0)), Deed(75, Step(16, 0)), Deed(82, Step(17, 0)), Deed(83, Step(17, 1)),
            Deed(84, Step(17, 2)), Deed(85, Step(17, 3)),
            Hint(87, geese.OpensFrom), Deed(109, Step(32, 0)), Deed(88, Piece(File48)),
            Deed(49, Step(18, 0)), Deed(103, marbles), Deed(91, Piece(CabinetKey)), Deed(93, Step(19, 0)),
            Deed(105, Step(22, 0), first: [93]), Deed(107, Step(30, 0)), Deed(94, Piece(NoonFile)), Deed(97, Step(23, 0)),
            Deed(98, Step(23, 1)), Deed(108, Step(31, 0)), Deed(104, Piece(Photo)));
    }
}
