using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_11;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Two ivory knobs on a violet bag. The umbrellas in their stand tell the order.</summary>
public sealed class ClaspBoard : SolvingDesign
{
    private static readonly Painting Plate = BoardPlate.Of("clasp-board-plate", MuseumLight.Cloakroom, p =>
    {
        p.Shape(new SKRect(0, 0, 1260, 860), Material.Leather.Of(new(134, 84, 176)));
        p.Plate(new SKRect(140, 70, 1120, 790), Material.Brass, 50, 14);
        for (var i = 0; i < CloakroomRoom.HandlesUp.Length; i++)
        {
            var slot = Paths.Rect(PlaceOf(i).X - 52, PlaceOf(i).Y - 124, 104, 248);
            p.Fill(slot, new(104, 66, 40), 24);
            p.Hollow(slot, 18, 24);
        }
    });

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<OrderBoard>();
        (board.Marker, board.Order) = (LevelManager_11.ClaspBoardSolved, [.. CloakroomRoom.HandlesUp.Select(isUp => isUp ? 1 : 0)]);
        (board.AudioManager, board.WinSound) =
            (Audio(InterfaceSounds.SwitchDown, InterfaceSounds.SwitchUp, InterfaceSounds.Refused), Use(HouseSounds.LockOpens));
        for (var i = 0; i < CloakroomRoom.HandlesUp.Length; i++)
            board.Lamps.Add(Unlit($"umbrella {i}", Umbrella(i), PlaceOf(i)));
        foreach (var (i, name) in new[] { "down", "up" }.Index())
        {
            var place = new SKPoint(470 + i * 320, 570);
            var key = Put($"knob for {name}", Knob(name, turn: i == 0 ? 180 : 0), place, takesHits: true).Object.Add<OrderKey>();
            key.Right = Unlit($"right {name}", Knobs.Halo("clasp-board-right", 210, new(150, 255, 170)), place);
            key.Wrong = Unlit($"wrong {name}", Knobs.Halo("clasp-board-wrong", 210, new(255, 70, 50)), place);
        }
    }

    private static SKPoint PlaceOf(int umbrella) => new(310 + umbrella * 160, 250);

    /// <summary>As it stands in the cloakroom.</summary>
    private static Painting Umbrella(int number) => Cutout.Piece($"clasp-board-umbrella-{number}", 120, 250,
        p => CloakroomRoom.Umbrella(p, number, new(60, 125), 1.05f), brightness: 1);

    private static Painting Knob(string name, float turn) => Cutout.Piece($"clasp-board-{name}", 230, 230, p =>
    {
        MuseumThings.KnobFromTheFront(p, 115, 115, 104);
        using (p.At(115, 112, turn))
            p.Fill(Paths.Parse("M0 -52L42 6L16 6L16 50L-16 50L-16 6L-42 6Z"), new(104, 66, 40));
    }, brightness: 0.95f);
}
