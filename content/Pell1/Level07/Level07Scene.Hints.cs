namespace BrindleCove.Content.Pell1.Level07;

// The hints, a list of deeds for each room. The way to them is found by itself.
public sealed partial class Level07Scene
{
    private void AllHints()
    {
        Hints(gatehouse,
            Deed(0, Step(4, 0)), Deed(2, Piece(Wool)), Deed(4, Step(1, 0)), Deed(5, Piece(Nightcap)), Deed(6, Step(2, 0)),
            Deed(7, Piece(Feather)), Deed(9, Step(3, 0)), Deed(10, Piece(PorterCard)), Deed(11, cord),
            Deed(14, Step(6, 0), first: [0, 4, 6, 9]), Deed(15, earLock), Deed(17, Step(0, 0)));
        Hints(control,
            Deed(20, Step(12, 0)), Deed(21, Piece(SleepRecorder)), Deed(23, Step(13, 0)), Hint(24, dormice),
            Deed(26, computerLock), Hint(28, think), Deed(103, clipsLock), Deed(109, Step(33, 0)), Deed(110, Step(33, 1)),
            Deed(112, Step(51, 0)), Deed(111, Step(33, 2)), Deed(31, Piece(FoldingChair)), Deed(32, Step(10, 0)), Deed(34, Piece(SecondCard)),
            Deed(36, Step(7, 0)), Deed(37, Step(7, 1)), Deed(38, Piece(SoupList)), Deed(40, Step(9, 0)), Deed(43, lockerLock),
            Deed(44, Step(8, 1)), Deed(45, Piece(Handle)), Deed(46, Piece(SongSheet)), Deed(48, Step(21, 0)),
            Deed(49, Piece(MusicCase)), Deed(52, caseLock), Deed(53, Piece(MusicRoll)), Deed(55, Step(14, 0)),
            Deed(56, Step(14, 1)), Deed(57, Step(14, 2)), Deed(58, Step(14, 3)));
        Hints(ward,
            Deed(61, Step(15, 0)), Deed(62, Piece(WindingKey)), Deed(64, Step(16, 0)), Deed(65, Step(16, 1)),
            Deed(67, Step(17, 0)), Deed(68, Step(17, 1)), Deed(71, pantryLock), Deed(72, Piece(Syringe)), Hint(73, search),
            Deed(75, Step(19, 0)), Deed(76, Step(19, 1)), Deed(108, Piece(FullSyringe)), Deed(107, Step(50, 0)),
            Deed(79, gateLock));
        Hints(records,
            Deed(82, Piece(RowCard)), Deed(86, Step(23, 0)), Deed(95, Step(29, 0)), Deed(84, Piece(ColumnCard)),
            Deed(88, Step(22, 0)), Deed(91, signsLock), Deed(92, Piece(Film)), Deed(94, Step(25, 0)), Hint(97, tubes),
            Hint(99, pieces), Deed(100, Step(27, 1)), Deed(104, Step(27, 2)), Deed(105, Step(27, 3)), Deed(106, Step(27, 4)),
            Deed(101, wayOut));
    }
}
