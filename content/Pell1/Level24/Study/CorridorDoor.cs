/*
 * Sets up the corridor door of the study: a close-up with a letter lock, a keyhole behind its
 * plate, and a way out that shows once the key has turned. AtCorridorDoor makes the parts in the
 * room, the close-up, the lock and the two steps that follow it. LettersBoard is the lock, and
 * CorridorDoorView paints the close-up. Board and painting share WindowAt and KeyAt, so that what
 * is clicked lies on what is painted.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_24;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    private Solving letters = null!;

    /// <summary>First the letters, as a swallow flies; behind them a keyhole. He is thorough.</summary>
    private void AtCorridorDoor()
    {
        var toCorridor = study.Way("into the corridor", corridor, 1530, 412, 205, 425).Hidden();
        var (shut, afar) = (study.Part(StudyRoom.Door), study.Part(StudyRoom.LetterPlate));
        var door = ZoomShot(14, study.Area("corridor door", StudyRoom.DoorAt), CorridorDoorView.Ground);
        var open = StepsIn(11, door, inOrder: true);
        var key = door.Part(CorridorDoorView.Key).Hidden();
        var keyhole = door.Spot("keyhole", 480, 300, 300, 330);
        var plate = door.Framed("plate slides up", SKRectI.Create(0, 0, CloseUp.Width, CloseUp.Height)).Part(CorridorDoorView.Plate);
        letters = Lock(2, door, new LettersBoard(), script.BG2_SolvingCompleted, tips: 1);
        letters.Clue(Zoom(8).Opened).KnownAs("BG 2 Solving Clue Viewed").Hides(letters.Area("letters without stars", 60, 40, 1140, 780).Says(Line(12)));
        door.Greets(Line(12), of: letters);
        // First the lock and its plate go, in 0.8 seconds; only then can the keyhole behind them
        // take the key. Afar is the plate as seen from the room, so it has to vanish with the near
        // one.
        open.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.8f, clip => clip.Hide(letters, 0).Shift(plate, 0, 900, 0, 0.8f)).Hides(letters, plate, afar).Started.Says(Line(3));
        // The key turns from 0.5 to 1, and the door is heard as the turn ends. After that the room
        // loses its shut door and gains the way into the corridor, which was made hidden above.
        open.Drop(CorridorKey, keyhole).Says(Line(3)).SaysFirst("Pell_L24_LettersFirst").Sounds(HouseSounds.KeyInLock)
            .Plays(1.7f, clip => clip.Show(key).Turn(key, -90, 0.5f, 1).At(1, Sound(HouseSounds.DoorOpen).Play)).Hides(door, shut, afar).Shows(toCorridor).ThenCloses().Started.Calls(script.BG2_AfterKeyDropped);
    }
}

/// <summary>Four letters: its windows lie as four of the stars do, on their side. Keys A to H, of porcelain.</summary>
public sealed class LettersBoard : SolvingDesign
{
    private const string Keys = "ABCDEFGH", Answer = "ADEF";

    private const int Window = 108, Key = 136;

    private static readonly IReadOnlyList<Painting> Signs = [.. $"-{Keys}".Select(letter => Cutout.Piece(letter == '-' ? "star-window-empty" : $"star-window-{letter}", Window, Window, p =>
    {
        if (letter == '-')
            p.Cut("round-star", Window / 2f, Window / 2f, 52, new(158, 176, 244));
        else
            p.Text($"{letter}", Window / 2f, Window * 0.76f, 80, new(255, 232, 140));
    }, brightness: 1))];

    private static readonly IReadOnlyList<Painting> KeyPictures = [.. Keys.Select(letter => Cutout.Piece($"porcelain-key-{letter}", Key, Key, p =>
        p.PutAt(new Sculpture(c => StudyClay.Letter(c, letter, default, 10)), Key / 2f, Key / 2f, 5.6f, Footing.Free), brightness: 0.94f))];

    protected override void Arrange()
    {
        Put(CorridorDoorView.Plate);
        var board = Field.Add<LetterSolving>();
        (board.Marker, board.Delay, board.AudioManager, board.WinSound) = (LevelManager_24.LettersBoardSolved, 1, Audio(StudySounds.LetterKey, InterfaceSounds.Refused), Use(HouseSounds.LockOpens));
        for (var i = 0; i < Answer.Length; i++)
        {
            var place = Spot($"place {i}", CorridorDoorView.WindowAt(i), Window).Add<CycleCell>();
            place.Looks = [.. Signs.Select(sign => Put(sign.Name, sign, new(Window / 2f, Window / 2f), on: place.Object))];
            // Look 0 is the empty window, hence the + 1: A, D, E and F become 1, 4, 5 and 6.
            // CodeKey.Sign below counts from 0 instead, so the two numbers for one letter differ
            // by one.
            place.Answer = Keys.IndexOf(Answer[i]) + 1;
        }
        Button(Knobs.Arrow("letters-delete", 76, 270), new(940, 350)).Clicked.Calls(board.Delete);
        foreach (var (i, _) in Keys.Index())
            Button(KeyPictures[i], CorridorDoorView.KeyAt(i)).Object.Add<CodeKey>().Sign = i;
    }
}

/// <summary>Iron, a plate with a swallow among stars, and behind it a keyhole.</summary>
internal sealed class CorridorDoorView() : StudyView(1600, 560, Unit, above: 0, far: 400)
{
    private const float Unit = 10;

    private static readonly Elevation Plan = new(Unit);

    private static readonly CorridorDoorView View = new();
    public static Painting Ground { get; } = View.Background("corridor-door-near");
    public static Painting Plate { get; } = View.Part("letters-plate");
    public static Painting Key { get; } = View.Part("key-in-the-corridor-door");

    /// <summary>As the stars of the chart lie, but on their side: there the swallow falls from the sky, here it flies.</summary>
    public static SKPoint WindowAt(int i)
    {
        // A quarter turn to the left: further down on the chart becomes further right here, and
        // further right becomes further up. A star 10 right of the first and 20 below it lands at
        // (444 + 108, 226 - 54) = (552, 172).
        const float size = 5.4f;
        var (first, star) = (StudyClay.Stars[0], StudyClay.Stars[i]);
        return new(444 + (star.Y - first.Y) * size, 226 - (star.X - first.X) * size);
    }

    /// <summary>
    /// Two rows of four about 630, by remainder and whole division. Key 6, the G, has column 2 and
    /// row 1: 630 + 0.5 * 172 = 716 and 500 + 142 = 642.
    /// </summary>
    public static SKPoint KeyAt(int i) => new(630 + (i % 4 - 1.5f) * 172, 500 + i / 4 * 142);

    protected override void Build(Set set)
    {
        var iron = Glaze(new(112, 136, 170)) with { Gloss = 0.25f };
        set.Shape(c =>
        {
            Plan.Slab(c, iron, new(110, -60, 1150, 920), -12, -5, 3);
            Plan.Slab(c, iron.Lit(0.1f), new(150, -60, 1110, 920), -6, -3.4f, 2);
            for (var i = 0; i < 5; i++)
                foreach (var x in new[] { 184f, 1076 })
                    c.Ball(iron.Lit(0.24f), Plan.At(x, 70 + i * 180, -3.2f), 1.6f);
            // The letters' plate spans 236 to 1024 and 60 to 740, and so covers this one with its
            // keyhole until it slides away.
            Plan.Slab(c, Brass.Lit(-0.1f), new(500, 250, 760, 660), -4, -1.6f, 3);
            Plan.Disc(c, Makings.Dark, 630, 400, 44, -2.4f, -1.1f);
            Plan.Slab(c, Makings.Dark, new(610, 410, 650, 520), -2.4f, -1.1f, 0.8f);
            Plan.Screws(c, new(500, 250, 760, 660), 30, 12, -1.6f);
            using (Plan.From(c, 630, 590, -1.6f, scale: 0.08f))
                c.Cut(Brass.Lit(0.3f), Engraving.SwallowOutline, 10, 3);
            foreach (var y in new[] { 120f, 640 })
                Plan.Hinge(c, Brass, 118, y, 110, -3);
        });
        set.Apart("key-in-the-corridor-door", new(c =>
        {
            using (c.At(0, 0, 12, nod: 76, scale: 1.4f))
                c.Put(StudyFinds.CorridorKey);
        }), 0, 0, 0);
        set.Apart("letters-plate", new(c =>
        {
            Plan.Slab(c, ClayPlates.Gold, new(236, 60, 1024, 740), -3, 0, 2);
            Plan.Slab(c, Glaze(new(62, 96, 190)), new(262, 84, 998, 416), -0.4f, 0.5f, 2);
            Plan.Screws(c, new(236, 60, 1024, 740), 15, 9, 0.3f);
            // The roll of -90 is the same quarter turn that WindowAt makes, so bird and stars keep
            // their bearing to each other.
            using (Plan.From(c, 334, 226, 0.6f, roll: -90, scale: 0.1f))
                c.Cut(StudyClay.Silver, Engraving.SwallowOutline, 10, 3);
            for (var i = 0; i < 4; i++)
            {
                var at = WindowAt(i);
                // Four windows need three seams; another would ask for a window after the last.
                if (i < 3)
                    c.Stitches(StudyClay.Silver, 6, Plan.At(at.X, at.Y, 1), Plan.At(WindowAt(i + 1).X, WindowAt(i + 1).Y, 1), 0.3f);
                Plan.Disc(c, ClayPlates.Gold.Lit(0.1f), at.X, at.Y, 62, 0.4f, 1.8f);
                Plan.Disc(c, Glaze(new(44, 52, 124)), at.X, at.Y, 52, 1, 2);
            }
            for (var i = 0; i < 8; i++)
                Plan.Disc(c, Makings.Dark, KeyAt(i).X, KeyAt(i).Y, 64, -0.2f, 0.3f);
        }), 0, 0, 0);
    }
}
