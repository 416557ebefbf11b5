using BrindleCove.Content.Kit;
using Pell_Common;

namespace BrindleCove.Content.Pell1.Level02;

// The hints, a list for each room. HintManager_2 knows when to leave their order.
public sealed partial class Level02Scene
{
    private void AllHints()
    {
        const Clue End = Clue.Last | Clue.Closes;
        Hints(drive,
            Hint(1, Piece(Pump), Clue.Last, ends: [1, 2]), Hint(2, Piece(Pump), Clue.Last, ends: [1, 2]),
            Hint(3, Piece(Secateurs), Clue.Last, ends: [3, 4]), Hint(4, Piece(Secateurs), Clue.Last, ends: [3, 4]),
            Hint(5, Zoom(0), next: 6), Hint(6, Piece(CarKeys), End, ends: [5, 6]),
            Hint(7, Zoom(1), next: 8), Hint(8, Step(0, 0), Clue.Last, next: 9), Hint(9, Piece(Stick), End, ends: [7, 9]),
            Hint(10, Zoom(2), next: 11), Hint(11, Step(1, 0), Clue.Last, next: 12),
            Hint(12, Piece(Wire), Clue.Last, next: 13), Hint(13, Piece(Cane), Clue.Last, next: 12),
            Hint(14, Panel(0), next: 15), Hint(15, Step(6, 0), Clue.Last, next: 16), Hint(16, Piece(Hook), End, ends: [14, 16]),
            Hint(17, Zoom(3), next: 18), Hint(18, Step(2, 0), Clue.Last, next: 19), Hint(19, Piece(Honey), End, ends: [17, 19]),
            Hint(20, Panel(1), next: 21), Hint(21, Step(9, 0), Clue.Last, next: 22), Hint(22, Piece(Tea), End, ends: [20, 22]),
            Hint(23, Panel(2), next: 24), Hint(24, Step(11, 0), Clue.Last, next: 25), Hint(25, Piece(StickyKey), End, ends: [23, 25]),
            Hint(26, Panel(3), next: 27), Hint(27, Step(12, 0), Clue.Last, next: 28), Hint(28, Piece(GarageKey), End, ends: [26, 28]),
            Hint(29, Zoom(4), next: 30), Hint(30, Step(36, 0), End, ends: [29, 30]),
            Hint(31, Zoom(9), next: 32), Hint(32, Zoom(6), next: 33, back: 31),
            Hint(33, Step(3, 0), Clue.Last, next: 170), Hint(170, Step(3, 1), Clue.Last, next: 34),
            Hint(34, Step(3, 2), Clue.Last, next: 35), Hint(35, Step(3, 3), Clue.Last, next: 36), Hint(36, Step(3, 4), Clue.Last, next: 37),
            Hint(37, Step(3, 5), Clue.Last, next: 38), Hint(38, Step(3, 6), Clue.Last, next: 39), Hint(39, Step(3, 7), Clue.Last, next: 40, ends: [32, 39, 40]),
            Hint(40, new(HintType.ZoomShot), next: 41), Hint(41, Step(5, 0), Clue.Last, next: 169), Hint(169, Step(5, 1), Clue.Last, next: 42),
            Hint(42, phoneScreen, next: 43), Hint(43, pattern, Clue.Last, next: 46),
            Hint(44, Panel(5), next: 45), Hint(45, bookPage, End, ends: [44, 45]),
            Hint(46, Piece(Phone), End, ends: [31, 46, 87]), Hint(47, toGarage));
        Hints(garage,
            Hint(49, Piece(Notepad), Clue.Last, ends: [49, 50]), Hint(50, Piece(Notepad), Clue.Last, ends: [49, 50]),
            Hint(51, Piece(PencilCase), Clue.Last, ends: [51, 52]), Hint(52, Piece(PencilCase), Clue.Last, ends: [51, 52]),
            Hint(53, Panel(6), next: 54), Hint(54, Step(16, 0), Clue.Last, next: 55), Hint(55, Piece(Pencil), Clue.Last, next: 56), Hint(56, Piece(Tweezers), Clue.Last, next: 55),
            Hint(156, Panel(7), next: 157), Hint(157, Step(17, 0), End, ends: [156, 157]),
            Hint(57, Piece(Cable), Clue.Last, ends: [57, 58]), Hint(58, Piece(Cable), Clue.Last, ends: [57, 58]),
            Hint(59, Zoom(13), next: 60), Hint(60, Step(7, 0), Clue.Last, next: 61), Hint(61, Step(7, 1), Clue.Last, next: 62),
            Hint(62, lamps.OpensFrom, next: 63), Hint(63, carSeat), Hint(158, new(HintType.Nothing)), Hint(159, new(HintType.Nothing)),
            Hint(64, Zoom(14), next: 65), Hint(65, Zoom(15), next: 66, back: 64), Hint(66, toolboxCode, Clue.Last, next: 67), Hint(67, Piece(Screwdriver), End, ends: [64, 67]),
            Hint(68, Zoom(16), next: 69), Hint(69, Step(13, 0), Clue.Last, next: 70), Hint(70, Step(13, 1), Clue.Last, next: 71), Hint(71, Step(13, 2), Clue.Last, next: 72),
            Hint(72, Piece(Ticket), End, ends: [68, 72]),
            Hint(73, Piece(XRay), Clue.Last, ends: [73, 74]), Hint(74, Piece(XRay), Clue.Last, ends: [73, 74]),
            Hint(75, Piece(Torch), Clue.Last, ends: [75, 76]), Hint(76, Piece(Torch), Clue.Last, ends: [75, 76]),
            Hint(85, Panel(8), next: 86), Hint(86, Step(18, 0), End, ends: [85, 86]),
            Hint(77, Zoom(18), next: 78), Hint(78, Zoom(19), next: 79, back: 77), Hint(79, drawerCode, Clue.Last, next: 80),
            Hint(80, Piece(Battery), Clue.Last, next: 81), Hint(81, Piece(Battery, 1), Clue.Last, next: 80),
            Hint(82, Zoom(20), next: 88), Hint(88, Step(14, 0), Clue.Last, next: 83), Hint(83, Piece(Battery, 2), Clue.Last, next: 84), Hint(84, Piece(Battery, 3), Clue.Last, next: 83),
            Hint(87, toDrive),
            Hint(90, Zoom(21), next: 91), Hint(91, Step(20, 0), Clue.Last, next: 92), Hint(92, Piece(Figure), End, ends: [90, 92]),
            Hint(93, Piece(EyeChart), Clue.Last, ends: [93, 95]), Hint(95, Piece(EyeChart), Clue.Last, ends: [93, 95]),
            Hint(103, Panel(9), Clue.Closes),
            Hint(96, Zoom(23), next: 97), Hint(97, Step(22, 0), Clue.Last, next: 98), Hint(98, Piece(WindUpKey), End, ends: [96, 98]),
            Hint(99, Zoom(24), next: 100), Hint(100, Step(23, 0), Clue.Last, next: 101), Hint(101, Piece(Figure, 1), Clue.Last, next: 102), Hint(102, Piece(Figure, 2), Clue.Last, next: 101),
            Hint(104, Zoom(25), next: 105), Hint(105, Step(15, 0), Clue.Last, next: 106), Hint(106, Step(15, 1), Clue.Last, next: 107), Hint(107, Step(15, 2), Clue.Last, next: 108),
            Hint(108, Zoom(26), next: 109, back: 104), Hint(109, phoneCode, Clue.Last, next: 111), Hint(111, Zoom(27), next: 112, back: 104), Hint(112, number, Clue.Last),
            Hint(113, toSurgery));
        Hints(surgery,
            Hint(114, Piece(DoctorsNote), Clue.Last, ends: [114, 116]), Hint(116, Piece(DoctorsNote), Clue.Last, ends: [114, 116]),
            Hint(117, Zoom(29), next: 118), Hint(118, Piece(Tablet), Clue.Last, next: 119), Hint(119, Piece(Pole), Clue.Last, next: 118),
            Hint(163, Panel(10), Clue.Last, next: 165), Hint(164, pedal, Clue.Last), Hint(165, airing, Clue.Last), Hint(166, kettle, Clue.Last),
            Hint(167, Piece(Cup), Clue.Last, ends: [163, 167, 168]), Hint(168, Piece(Cup), Clue.Last, ends: [163, 167, 168]),
            Hint(120, Zoom(31), next: 121), Hint(121, Step(28, 0), Clue.Last, next: 122), Hint(122, Piece(WatchKey), End, ends: [120, 122]),
            Hint(123, Zoom(32), next: 125), Hint(125, Step(29, 0), Clue.Last, next: 126), Hint(126, Step(29, 1), Clue.Last, next: 128), Hint(128, Piece(PenDrive), End, ends: [123, 128]),
            Hint(153, Panel(11), next: 154), Hint(154, Step(30, 0), Clue.Last, next: 155), Hint(155, Step(30, 1), End, ends: [153, 155]),
            Hint(129, Zoom(33), next: 130), Hint(130, Zoom(34), next: 160, back: 129), Hint(160, Step(31, 0), Clue.Last, next: 161), Hint(161, Step(31, 1), Clue.Last, next: 162),
            Hint(162, Step(31, 2), Clue.Last, next: 171), Hint(171, doors.OpensFrom, next: 131), Hint(131, Piece(Chest), End, ends: [129, 131]),
            Hint(140, Panel(12), next: 141), Hint(141, Piece(Drops), End, ends: [140, 141]),
            Hint(136, Piece(Tray), Clue.Last, ends: [136, 137]), Hint(137, Piece(Tray), Clue.Last, ends: [136, 137]),
            Hint(134, Piece(Cotton), Clue.Last, ends: [134, 135]), Hint(135, Piece(Cotton), Clue.Last, ends: [134, 135]),
            Hint(147, Piece(Needle), Clue.Last, ends: [147, 149]), Hint(149, Piece(Needle), Clue.Last, ends: [147, 149]),
            Hint(150, Zoom(36), next: 151), Hint(151, Step(33, 0), Clue.Last, next: 152), Hint(152, Piece(CleanNeedle), End, ends: [150, 152]),
            Hint(142, Panel(13), next: 143), Hint(143, Step(34, 0), Clue.Last, next: 144), Hint(144, Step(34, 1), Clue.Last, next: 145), Hint(145, Step(34, 2), Clue.Last, next: 146),
            Hint(146, Piece(Jab), End, ends: [142, 146]),
            Hint(138, Zoom(37), next: 133), Hint(133, Step(37, 0), Clue.Last, next: 139), Hint(139, Piece(Biscuit), End, ends: [138, 139]),
            Hint(132, Zoom(38), next: 127), Hint(127, Step(38, 0), Clue.Last, next: 124), Hint(124, Step(38, 1), End, ends: [132, 124]),
            Hint(110, Zoom(39), next: 89), Hint(89, Step(39, 0), Clue.Last, next: 173), Hint(173, Piece(Album), End, ends: [110, 173]),
            Hint(175, Panel(15), Clue.Closes),
            Hint(48, Zoom(40), next: 172), Hint(172, Piece(Envelope), End, ends: [48, 172]),
            Hint(174, Panel(14), Clue.Closes));
    }
}
