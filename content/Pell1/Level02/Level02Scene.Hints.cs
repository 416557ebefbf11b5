using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level02;

// The hints, a list of deeds for each room. The way to them is found by itself.
public sealed partial class Level02Scene
{
    private void AllHints()
    {
        Hints(drive,
            Deed(1, Piece(Pump)), Deed(3, Piece(Secateurs)), Deed(6, Piece(CarKeys)), Deed(8, Step(0, 0)), Deed(9, Piece(Stick)),
            Deed(11, Step(1, 0)), Deed(12, Piece(Wire)), Deed(13, Piece(Cane)), Deed(15, Step(6, 0)), Deed(16, Piece(Hook)),
            Deed(18, Step(2, 0)), Deed(19, Piece(Honey)),
            Deed(21, Step(9, 0)), Deed(22, Piece(Tea)), Deed(24, Step(11, 0)), Deed(25, Piece(StickyKey)), Deed(27, Step(12, 0)),
            Deed(28, Piece(GarageKey)), Deed(30, Step(36, 0)),
            Deed(33, Step(3, 0)), Deed(170, Step(3, 1)), Deed(34, Step(3, 2)), Deed(35, Step(3, 3)), Deed(36, Step(3, 4)),
            Deed(37, Step(3, 5)), Deed(38, Step(3, 6)),
            Deed(41, Step(5, 0)), Deed(169, Step(5, 1)), Deed(45, bookPage), Deed(43, pattern), Deed(46, Piece(Phone)));
        Hints(garage,
            Deed(49, Piece(Notepad)), Deed(51, Piece(PencilCase)), Deed(54, Step(16, 0)), Deed(55, Piece(Pencil)),
            Deed(56, Piece(Tweezers)), Deed(157, Step(17, 0)),
            Deed(57, Piece(Cable)), Deed(60, Step(7, 0)), Deed(61, Step(7, 1)), Hint(62, lamps.OpensFrom), Hint(63, carSeat),
            Deed(66, toolboxCode), Deed(67, Piece(Screwdriver)), Deed(69, Step(13, 0)), Deed(70, Step(13, 1)),
            Deed(71, Step(13, 2)), Deed(72, Piece(Ticket)),
            Deed(73, Piece(XRay)), Deed(75, Piece(Torch)), Deed(86, Step(18, 0)), Deed(79, drawerCode),
            Deed(80, Piece(Battery)), Deed(81, Piece(Battery, 1)),
            Deed(88, Step(14, 0)), Deed(83, Piece(Battery, 2)), Deed(84, Piece(Battery, 3)),
            Deed(94, Step(24, 0)), Deed(91, Step(20, 0)), Deed(92, Piece(Figure)), Deed(93, Piece(EyeChart)),
            Hint(103, Panel(9), Clue.Closes),
            Deed(97, Step(22, 0)), Deed(98, Piece(WindUpKey)), Deed(100, Step(23, 0)),
            Deed(101, Piece(Figure, 1)), Deed(102, Piece(Figure, 2)),
            Deed(105, Step(15, 0)), Deed(106, Step(15, 1)), Deed(107, Step(15, 2)), Deed(109, phoneCode), Deed(112, number));
        Hints(surgery,
            Deed(114, Piece(DoctorsNote)), Hint(163, Panel(10), Clue.Last | Clue.Closes),
            Deed(118, Piece(Tablet)), Deed(119, Piece(Pole)),
            Deed(164, pedal), Deed(165, airing), Deed(166, kettle), Deed(167, Piece(Cup)),
            Deed(121, Step(28, 0)), Deed(122, Piece(WatchKey)),
            Deed(125, Step(29, 0)), Deed(126, Step(29, 1)), Deed(128, Piece(PenDrive)),
            Deed(154, Step(30, 0)), Deed(155, Step(30, 1)),
            Deed(160, Step(31, 0)), Deed(161, Step(31, 1)), Deed(162, Step(31, 2)), Hint(171, doors.OpensFrom),
            Deed(131, Piece(Chest)), Deed(141, Piece(Drops)),
            Deed(137, Piece(Tray)), Deed(135, Piece(Cotton)), Deed(149, Piece(Needle)), Deed(151, Step(33, 0)),
            Deed(152, Piece(CleanNeedle)),
            Deed(143, Step(34, 0)), Deed(144, Step(34, 1)), Deed(145, Step(34, 2)), Deed(146, Piece(Jab)),
            Deed(133, Step(37, 0)), Deed(139, Piece(Biscuit)), Deed(127, Step(38, 0)), Deed(124, Step(38, 1)),
            Deed(89, Step(39, 0)), Deed(173, Piece(Album)), Hint(175, Panel(15), Clue.Closes), Deed(172, Piece(Envelope)),
            Hint(174, Panel(14), Clue.Closes));
    }
}
